export { initCalls } from './initCalls';
export { requestMicrophonePermission } from './requestMicrophonePermission';
export { syncCallsUser } from './syncCallsUser';
