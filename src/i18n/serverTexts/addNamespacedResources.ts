import { groupTexts } from '../groupTexts';
import { i18nInstance, resourceCode } from '../runtime';

/** Lays the backend's texts over those in use; keys that they lack keep their texts. */
export function addNamespacedResources(data: object, code: string): void {
  for (const [namespace, texts] of groupTexts(data)) {
    i18nInstance.addResourceBundle(resourceCode(code), namespace, texts, true, true);
  }
}
