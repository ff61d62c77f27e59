import { i18nInstance } from './runtime';
import type { Lookup } from './texts';

/** A text outside components; inside them `useTranslation` also notices when the texts change. */
export const translate = i18nInstance.t as unknown as Lookup; // The library's own types know no texts.
