export { SettingsScreen } from './menu/SettingsScreen';
export { EmailSettingsScreen } from './notifications/EmailSettingsScreen';
export { NotificationsSettingsScreen } from './notifications/NotificationsSettingsScreen';
export { ProfileInfoScreen } from './profile-info/ProfileInfoScreen';
export { ChangePasswordScreen } from './profile-settings/ChangePasswordScreen';
export { ClearCacheScreen } from './profile-settings/ClearCacheScreen';
export { ProfileSettingsScreen } from './profile-settings/ProfileSettingsScreen';
