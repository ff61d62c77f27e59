export { KeyboardAvoidingContainer } from './KeyboardAvoidingContainer';
export { KeyboardStickyContainer } from './KeyboardStickyContainer';
