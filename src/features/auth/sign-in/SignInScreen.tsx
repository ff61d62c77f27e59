import { useTranslation } from '@/i18n';
import { FormPage } from '../components/FormPage';
import { LogoHeader } from '../components/LogoHeader';
import { ScreenTitle } from '../components/ScreenTitle';
import { SignInForm } from './SignInForm';

export function SignInScreen() {
  const { t } = useTranslation('signIn');
  return (
    <FormPage>
      <LogoHeader />
      <ScreenTitle title={t('signIn')} subtitle={t('subtitle')} />
      <SignInForm />
    </FormPage>
  );
}
