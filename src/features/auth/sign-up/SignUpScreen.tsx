import { useNavigation } from '@react-navigation/native';
import { AuthStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { FormPage, Text } from '@/ui/kit';
import { LogoHeader } from '../components/Logo';
import { ScreenTitle } from '../components/ScreenTitle';
import { SignUpForm } from './SignUpForm';

export function SignUpScreen() {
  const { t } = useTranslation('signUp');
  const { navigate } = useNavigation();
  return (
    <FormPage bottomOffset={300}>
      <LogoHeader />
      <ScreenTitle title={t('signup')} subtitle={t('i_already_have_account')}>
        <Text
          variant="secondary17-400"
          color="greenTextButton"
          accessibilityRole="link"
          onPress={() => navigate(AuthStackScreens.SignIn, undefined, { pop: true })}
        >
          {t('signIn:signIn')}
        </Text>
      </ScreenTitle>
      <SignUpForm />
    </FormPage>
  );
}
