import { beforeLogout } from '@/core/hooks/beforeLogout';
import { useCallsAuthentication } from './useCallsAuthentication';

beforeLogout(async () => useCallsAuthentication.getState().signOut());
