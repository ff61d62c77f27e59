export { StreamVideoProvider } from './layers/StreamVideoProvider';
export { setupCalls } from './service/callPushes';
export { initCalls, requestMicrophoneEarly, syncCallsUser } from './service/initCalls';
export { PENDING_CALL_KEY, takePendingCall } from './service/pendingCall';
export { hasCall, useIsInCall } from './service/useIsInCall';
