import { en } from './locales/en';

/**
 * The app's own texts by language code, to be awaited: `await resources.ar`. The runtime takes other languages
 * than English from the backend, so theirs load only when they are asked for.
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
