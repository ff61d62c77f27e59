import { groupTexts } from '../groupTexts';
import { i18nInstance, resourceCode } from '../runtime';

/** Adds the backend's texts to the loaded ones and overrides those with the same key. */
export function addNamespacedResources(data: object, code: string): void {
  for (const [namespace, texts] of groupTexts(data)) {
    i18nInstance.addResourceBundle(resourceCode(code), namespace, texts, true, true);
  }
}
