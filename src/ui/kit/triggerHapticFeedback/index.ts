export { triggerHapticFeedback } from './triggerHapticFeedback';
