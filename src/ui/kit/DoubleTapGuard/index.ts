export { DOUBLE_TAP_TIME, DoubleTapGuard } from './DoubleTapGuard';
