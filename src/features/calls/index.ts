// Whole, not by name: it must have run before a logout, whatever else of the calls was used by then.
import './forgetIdentityOnLogout';

export { initCalls } from './initCalls';
export { PENDING_CALL_KEY, takePendingCall } from './pendingCall';
export { requestMicrophonePermission } from './requestMicrophonePermission';
export { syncCallsUser } from './syncCallsUser';
