// Corrects how the call service's library, @stream-io/video-react-native-sdk, shows notifications and requests
// permissions. Android only.
import notifee, {
  AndroidForegroundServiceType,
  AuthorizationStatus,
  type Notification,
} from '@notifee/react-native';
import { PermissionsAndroid } from 'react-native';
import { foreground } from '../foreground';
import { askPermission } from '../permissions';
import { phoneAudio } from './phoneAudio';

const RECORD_AUDIO = 'android.permission.RECORD_AUDIO';

/** The notification of the service that keeps a call alive, while that service cannot use the microphone. */
let withoutMicrophone: Notification | undefined;

/**
 * Shows the notification again, so that it names the microphone. Otherwise Android would cut the microphone off as soon
 * as another app is open. Android 14 ends an app that does this in the background.
 */
async function addMicrophone() {
  if (withoutMicrophone) await foreground();
  if (withoutMicrophone) await notifee.displayNotification(withoutMicrophone);
}

// react-native-webrtc 137.2 requests permissions itself, and must wait its turn like every other request.
PermissionsAndroid.request = async (permission) => {
  const answer = await askPermission(permission);
  // During a call, the user often allows the microphone only after the service has started.
  if (permission === RECORD_AUDIO && answer === 'granted')
    addMicrophone().catch((error) => console.warn('[Call service]', error));
  return answer;
};

// video-react-native-sdk 1.31 rings through a foreground service. Android forbids it if the battery use of the app is
// restricted, or if the push came with a lowered priority, and notifee 9.1 then shows nothing.
const { displayNotification, getNotificationSettings, stopForegroundService } = notifee;
notifee.displayNotification = async (notification) => {
  const { data } = notification;
  let { android } = notification;
  // Only the notification of the service that keeps a call alive has no data.
  if (android?.asForegroundService && !data) {
    const hasMicrophone = await PermissionsAndroid.check(RECORD_AUDIO);
    // The service starts a little later than the call, and nothing would stop it if the call has ended by then.
    if (!phoneAudio.isInUse()) return '';
    // Otherwise the service would run the task of the last call that rang in the background, which stops it.
    notifee.registerForegroundService(() => new Promise(() => {}));
    withoutMicrophone = hasMicrophone ? undefined : notification;
    if (hasMicrophone) {
      const { FOREGROUND_SERVICE_TYPE_MICROPHONE } = AndroidForegroundServiceType;
      const types = new Set(android.foregroundServiceTypes).add(FOREGROUND_SERVICE_TYPE_MICROPHONE);
      android = { ...android, foregroundServiceTypes: [...types] };
    }
  }
  return displayNotification({ ...notification, android }).catch((error) => {
    if (!android?.asForegroundService) throw error;
    return displayNotification({ ...notification, android: { ...android, asForegroundService: false } });
  });
};

notifee.stopForegroundService = () => {
  withoutMicrophone = undefined;
  return stopForegroundService();
};

// If the user has refused notifications, video-react-native-sdk 1.31 starts no foreground service for a call, and
// Android cuts off its microphone as soon as another app is open. Android itself only hides the service's notification.
notifee.getNotificationSettings = async () => {
  const settings = await getNotificationSettings();
  return phoneAudio.isInUse()
    ? { ...settings, authorizationStatus: AuthorizationStatus.AUTHORIZED }
    : settings;
};
