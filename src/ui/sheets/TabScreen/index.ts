export { DefaultAvatar } from './DefaultAvatar';
export { NotificationsButton } from './NotificationsButton';
export { TabScreen } from './TabScreen';
