export { DefaultAvatar } from './DefaultAvatar';
export { NotificationsButton } from './NotificationsButton';
export { TabHeader } from './TabHeader';
