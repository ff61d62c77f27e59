export { NotificationsListScreen } from './inbox/NotificationsListScreen';
export { AddVoiceMessageScreen } from './partner/AddVoiceMessageScreen';
export { VoiceMessageDetailsScreen } from './partner/VoiceMessageDetailsScreen';
export { VoiceMessagesScreen } from './partner/VoiceMessagesScreen';
