/**
 * The backend's texts by namespace and key; what is not under both is dropped. Names from outside never become
 * members of a plain object, where "__proto__" would reach every other one.
 */
export function groupTexts(texts: unknown): Map<string, Record<string, string>> {
  const groups = new Map<string, Record<string, string>>();
  if (typeof texts !== 'object' || texts === null) return groups;
  for (const [fullKey, text] of Object.entries(texts)) {
    const colon = fullKey.indexOf(':');
    const namespace = fullKey.slice(0, Math.max(colon, 0));
    const key = fullKey.slice(colon + 1);
    if (!namespace || !key || namespace === '__proto__' || typeof text !== 'string') continue;
    const group = groups.get(namespace) ?? Object.create(null);
    group[key] = text;
    groups.set(namespace, group);
  }
  return groups;
}
