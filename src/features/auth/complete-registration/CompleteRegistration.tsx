import { useUserInfo } from '@/core/stores/userInfo';
import { CompleteRegistrationModal } from './CompleteRegistrationModal';

/** Covers the home screen as long as the person has only been registered by others. */
export function CompleteRegistration() {
  const isPreRegistered = useUserInfo(({ user }) => user?.preRegistration === true);
  return isPreRegistered ? <CompleteRegistrationModal /> : null;
}
