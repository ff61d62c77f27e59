import { useNavigation } from '@react-navigation/native';
import { AuthStackScreens } from '@/core/navigation/routes';

type Exit = 'SignIn' | 'ForgotPassword';

/** There is no way back into a recovery that was left. */
export function useLeaveRecovery() {
  const navigation = useNavigation();
  return (to: Exit) => navigation.reset({ index: 0, routes: [{ name: AuthStackScreens[to] }] });
}
