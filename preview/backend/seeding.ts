/** What the areas write their starting records with. */
export const HOUR_MS = 3_600_000;
export const DAY_MS = 24 * HOUR_MS;

export const hoursAgo = (hours: number) => new Date(Date.now() - hours * HOUR_MS).toISOString();
export const daysAgo = (days: number) => hoursAgo(24 * days);
export const inDays = (days: number) => daysAgo(-days);

/** A localizable text that has no other language. */
export const english = (en: string) => ({ translations: { en } });
