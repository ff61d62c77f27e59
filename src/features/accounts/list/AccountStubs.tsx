import { useNavigation } from '@react-navigation/native';
import { Circle, G, Path, Rect, Svg } from 'react-native-svg';
import { api } from '@/api';
import { useRegulation } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { useCompleteKycPress } from '@/features/kyc';
import { Trans, useTranslation } from '@/i18n';
import { Button, Stub, Text, type TextProps } from '@/ui/kit';
import { COLORS, RV } from '@/ui/theme';

export function CreateAccountStub({ isDemo }: { isDemo: boolean }) {
  const { t } = useTranslation('home');
  const { navigate } = useNavigation();
  const { data: info } = api.user.meta.useGetInfoQuery();

  const openForm = () => {
    const types = info?.accountTypes?.filter(({ currencies }) => currencies?.length > 0) ?? [];
    const accountType =
      (isDemo && types.find((type) => type.isDemo)) ||
      types.find((type) => !type.isDemo && type.type === 'Standard');
    if (accountType) navigate(MainStackScreens.AddAccount, { accountType });
    // The `AddAccountType` screen loads missing types and lets the user choose one.
    else navigate(MainStackScreens.AddAccountType);
  };

  return (
    <Stub image={<CardsPicture />}>
      <Text variant="secondary16-400" color="grayTitles" textAlign="center">
        {t('accounts.no_account', { account_type: t(isDemo ? 'accounts.demo' : 'accounts.real') })}
      </Text>
      <Button variant="primary" size="md" paddingHorizontal="s32" onPress={openForm}>
        {t('accounts.create_account')}
      </Button>
    </Stub>
  );
}

/** Tells the user which verification is missing before a real account can be opened. */
export function RealAccountVerificationStub({ onDemoLinkPressed }: { onDemoLinkPressed: () => void }) {
  const { t } = useTranslation('home');
  const { isVerified, regulation } = useRegulation();
  const { handleCompleteKycPress, isLoading } = useCompleteKycPress();
  const missing = isVerified ? 'kyc' : regulation === 'SVG' ? 'verification' : 'verification_and_kyc';

  return (
    <Stub image={<CardsPicture />}>
      <Text variant="secondary16-400" color="grayTitles" textAlign="center">
        <Trans
          i18nKey="home:accounts.one_step_away"
          values={{ verificationType: t(`accounts.verificationType.${missing}`) }}
          components={{
            verificationLink: <TextLink onPress={isLoading ? undefined : handleCompleteKycPress} />,
            demoAccountLink: <TextLink onPress={onDemoLinkPressed} />,
          }}
        />
      </Text>
    </Stub>
  );
}

const TextLink = (props: TextProps) => (
  <Text variant="secondary16-500" color="greenTextButton" accessibilityRole="link" {...props} />
);

const SIZE = RV(100);

const CardsPicture = () => (
  <Svg width={SIZE} height={SIZE} viewBox="0 0 100 100">
    <Circle cx="50" cy="50" r="46" fill={COLORS.gray100} />
    <G transform="rotate(-10 50 46)">
      <Rect x="20" y="24" width="60" height="38" rx="6" fill={COLORS.gray300} />
    </G>
    <Rect x="18" y="36" width="64" height="40" rx="6" fill={COLORS.white} stroke={COLORS.gray200} />
    <Rect x="25" y="43" width="18" height="7" rx="3.5" fill={COLORS.greenTag} />
    <Rect x="25" y="55" width="30" height="5" rx="2.5" fill={COLORS.gray300} />
    <Rect x="25" y="64" width="20" height="4" rx="2" fill={COLORS.gray200} />
    <Circle cx="76" cy="72" r="11" fill={COLORS.mainGreen} stroke={COLORS.white} strokeWidth="2.5" />
    <Path d="M76 67v10M71 72h10" stroke={COLORS.white} strokeWidth="2" strokeLinecap="round" />
  </Svg>
);
