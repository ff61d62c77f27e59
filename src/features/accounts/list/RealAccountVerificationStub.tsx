import { useNavigation } from '@react-navigation/native';
import { useRegulation } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { analyticsLogEvent } from '@/core/utils';
import { Trans, useTranslation } from '@/i18n';
import { Stub, Text } from '@/ui/kit';
import { CardsPicture } from './CardsPicture';
import { TextLink } from './TextLink';

/** Says what is missing before the person may trade with real money. */
export function RealAccountVerificationStub({ onDemoLinkPressed }: { onDemoLinkPressed: () => void }) {
  const { t } = useTranslation('home');
  const { navigate } = useNavigation();
  const { isVerified, regulation } = useRegulation();
  const missing = isVerified ? 'kyc' : regulation === 'SVG' ? 'verification' : 'verification_and_kyc';

  const verify = () => {
    analyticsLogEvent('profile_verification', { action: 'open' });
    navigate(MainStackScreens.PersonalDetailsVerification);
  };

  return (
    <Stub image={<CardsPicture />}>
      <Text variant="secondary16-400" color="grayTitles" textAlign="center">
        <Trans
          i18nKey="home:accounts.one_step_away"
          values={{ verificationType: t(`accounts.verificationType.${missing}`) }}
          components={{
            verificationLink: <TextLink onPress={verify} />,
            demoAccountLink: <TextLink onPress={onDemoLinkPressed} />,
          }}
        />
      </Text>
    </Stub>
  );
}
