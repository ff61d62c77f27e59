import Toast from 'react-native-toast-message';
import { getFxToken, onSessionEnd } from '@/core/stores/auth';
import { appState } from '@/platform/app-state';
import { foreground } from '@/platform/foreground';
import { screenReader } from '@/platform/screen-reader';
import { RV } from '@/ui/theme';

export type ToastType = 'success' | 'error' | 'info';

/** The toast stays when its button is pressed. */
export interface ToastButton {
  buttonText?: string;
  onButtonPress?: () => void;
}

interface ToastRequest extends ToastButton {
  type: ToastType;
  title: string;
  subtitle?: string;
}

/** The owner of the toast in front, and the owner of toasts that are shown at the moment. */
let shownFor: string | undefined;
let showingFor: string | undefined;

/** Calls `show` and marks a toast that it shows as the toast of `owner`. */
export function showFor(owner: string | undefined, show: () => void) {
  showingFor = owner;
  try {
    show();
  } finally {
    showingFor = undefined;
  }
}

/** Hides the last toast of `owner`, unless another toast has replaced it. */
export function hideToastOf(owner: string) {
  if (shownFor === owner) Toast.hide();
}

/** Whether the toast in front stays until the user closes it. */
let staysOpen = false;

onSessionEnd(() => {
  // It was not meant for the next user.
  if (staysOpen) Toast.hide();
});

export function showToastMessage(toast: ToastRequest) {
  const owner = showingFor;
  // In the background, the time of the toast would run out before the user has seen it.
  if (appState.current !== 'active') {
    foreground().then(() => showFor(owner, () => showToastMessage(toast)));
    return;
  }
  const { type, title, subtitle, buttonText, onButtonPress } = toast;
  shownFor = owner;
  // With a screen reader, it takes longer to hear the text and to find the button. If the session has ended in the
  // background, nothing would hide the toast before the next user signs in.
  staysOpen = !!buttonText && screenReader.isOn && !!getFxToken();
  screenReader.say([title, subtitle].filter(Boolean).join('. '));
  Toast.show({
    type,
    text1: title,
    text2: subtitle,
    // The user has to read the text before deciding about its button.
    visibilityTime: buttonText ? 15_000 : 8000,
    autoHide: !staysOpen,
    topOffset: RV(60),
    props: { buttonText, onButtonPress },
  });
}
