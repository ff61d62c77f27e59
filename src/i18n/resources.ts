import { en } from './en';

/**
 * The app's own texts by language code: `await resources.ar`. Only English is loaded at once, because the runtime
 * takes the other languages from the backend.
 */
export const resources = {
  en,
  get es() {
    return import('./locales/es');
  },
  get ar() {
    return import('./locales/ar');
  },
  get id() {
    return import('./locales/id');
  },
  get ms() {
    return import('./locales/ms');
  },
  get th() {
    return import('./locales/th');
  },
  get vi() {
    return import('./locales/vi');
  },
  get pt() {
    return import('./locales/pt');
  },
  get tw() {
    return import('./locales/tw');
  },
  ru: {},
  fr: {},
};
