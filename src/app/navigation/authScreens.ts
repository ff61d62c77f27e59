import type { ComponentType } from 'react';
import type { AuthStackScreens } from '@/core/navigation/routes';
import * as auth from '@/features/auth/screens';

/** The screens for signed-out users. The first one is the initial route. */
export const authScreens: Record<keyof typeof AuthStackScreens, () => ComponentType> = {
  Welcome: () => auth.WelcomeScreen,
  SignIn: () => auth.SignInScreen,
  SignUp: () => auth.SignUpScreen,
  ForgotPassword: () => auth.ForgotPasswordScreen,
  CheckYourEmail: () => auth.CheckYourEmail,
  NewPasswordSetting: () => auth.NewPasswordSettingScreen,
  PasswordResetResult: () => auth.PasswordResetResultScreen,
};
