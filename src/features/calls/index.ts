export { initCalls } from './initCalls';
export { PENDING_CALL_KEY, takePendingCall } from './pendingCall';
export { requestMicrophonePermission } from './requestMicrophonePermission';
export { syncCallsUser } from './syncCallsUser';
