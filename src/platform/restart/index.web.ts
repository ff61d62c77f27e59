import type { Restart } from './types';

export const restart: Restart = { now: async () => location.reload() };
