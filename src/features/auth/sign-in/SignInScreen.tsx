import { useTranslation } from '@/i18n';
import { FormPage } from '@/ui/kit';
import { LogoHeader } from '../components/Logo';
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
