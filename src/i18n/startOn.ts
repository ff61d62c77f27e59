/** For tests: loads the text runtime from scratch on a device with these stored records. */
export function startOn(stored: Record<string, string | object>) {
  jest.resetModules();
  sessionStorage.clear();
  const { GlobalStorageInstance } =
    require('@/core/storage/globalStorage') as typeof import('@/core/storage/globalStorage');
  for (const [key, value] of Object.entries(stored)) {
    if (typeof value === 'string') GlobalStorageInstance.set(key, value);
    else GlobalStorageInstance.setMap(key, value);
  }
  const { translate } = require('./translate') as typeof import('./translate');
  return { GlobalStorageInstance, translate };
}
