import { i18nInstance } from './runtime';
import type { Lookup } from './texts';

/**
 * Looks up a text outside components. Components use `useTranslation`, which also re-renders them on
 * `languageChanged`.
 */
export const translate = i18nInstance.t as unknown as Lookup; // i18next does not know the app's keys.
