import type { ComponentType } from 'react';
import type { AuthStackScreens } from '@/core/navigation/routes';
import { PlaceholderScreen } from './PlaceholderScreen';

/** What a signed-out person sees under each route. The first one is where every entry begins. */
export const authScreens: Record<keyof typeof AuthStackScreens, ComponentType> = {
  Welcome: PlaceholderScreen,
  SignIn: PlaceholderScreen,
  SignUp: PlaceholderScreen,
  ForgotPassword: PlaceholderScreen,
  CheckYourEmail: PlaceholderScreen,
  NewPasswordSetting: PlaceholderScreen,
  PasswordResetResult: PlaceholderScreen,
};
