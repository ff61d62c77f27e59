import { logError } from '@/core/errors/logError';
import type { ApiFailure } from '@/core/http/types';
import type { TextKey } from '@/i18n/texts';
import { translate } from '@/i18n/translate';
import { showToastMessage, type ToastButton } from './showToastMessage';

const WRONG_CREDENTIALS = ['InvalidCredentials', 'UserNotFound'];

/** The backend's messages that the app translates. */
const KNOWN_MESSAGES = new Map<string, TextKey>([
  ['The phone number has already been used', 'common:commonToastsErrors.phoneUsed'],
  ['Phone number and pin are mismatched', 'common:commonToastsErrors.phoneNumberMismatch'],
  ['FILE_TOO_LARGE', 'common:commonToastsErrors.fileTooLarge'],
]);

/** Returns the backend's message about a failed request, or the default text if there is none. */
export function messageOf(error: unknown): string {
  const { data } = (error ?? {}) as Partial<ApiFailure>;
  const message = typeof data?.message === 'string' ? data.message : '';
  const key = message ? KNOWN_MESSAGES.get(message) : 'common:commonToastsErrors.defaultErrorText';
  return key ? translate(key) : message;
}

/**
 * Explains a failed request to the user in a toast. `error` is whatever was thrown, and `advice` appears on a
 * separate line, with a button for it.
 */
export function processError(error?: unknown, advice?: string, button?: ToastButton): void {
  const { type = '' } = (error ?? {}) as Partial<ApiFailure>;
  const isAboutCredentials = WRONG_CREDENTIALS.includes(type);
  const text = isAboutCredentials
    ? translate('common:commonToastsErrors.invalidCredentialsSubtitle')
    : messageOf(error);
  showToastMessage({
    type: 'error',
    title: translate(
      `common:commonToastsErrors.${isAboutCredentials ? 'invalidCredentialsTitle' : 'errorTitle'}`,
    ),
    subtitle: [text, advice].filter(Boolean).join('\n'),
    ...button,
  });
}

/**
 * For a failed request of the user: records the failure for the developers under `namespace` and explains it to the
 * user.
 */
export function reportFailure(namespace: string, failure: unknown): void {
  logError({ namespace, errorObject: failure });
  processError(failure);
}
