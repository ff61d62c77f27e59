import type { Restart } from './types';

export const restart: Restart = { now: () => location.reload() };
