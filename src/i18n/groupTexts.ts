/**
 * Groups the backend's texts by namespace and key, and drops those that lack either. The groups have no prototype,
 * because a key such as "__proto__" would otherwise change every object of the app.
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
