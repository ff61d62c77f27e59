export { StreamVideoProvider } from './layers/StreamVideoProvider';
export { setupCalls } from './service/callPushes';
export { initCalls, requestMicrophonePermission, syncCallsUser } from './service/initCalls';
export { PENDING_CALL_KEY, takePendingCall } from './service/pendingCall';
export { useIsInCall } from './service/useIsInCall';
