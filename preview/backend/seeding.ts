export const HOUR_MS = 3_600_000;
export const DAY_MS = 24 * HOUR_MS;

export const hoursAgo = (hours: number) => new Date(Date.now() - hours * HOUR_MS).toISOString();
export const daysAgo = (days: number) => hoursAgo(24 * days);
export const inDays = (days: number) => daysAgo(-days);

/** Returns a localizable text that has only an English version. */
export const english = (en: string) => ({ translations: { en } });
