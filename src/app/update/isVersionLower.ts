/** "1.9.9" is lower than "1.10"; what is missing at the end counts as 0, and a part that is no number not at all. */
export function isVersionLower(version: string, bound: string): boolean {
  const parts = version.split('.').map(Number);
  const bounds = bound.split('.').map(Number);
  for (let place = 0; place < Math.max(parts.length, bounds.length); place += 1) {
    const { [place]: part = 0 } = parts;
    const { [place]: limit = 0 } = bounds;
    if (part < limit) return true;
    if (part > limit) return false;
  }
  return false;
}
