import { UNITS } from './units';

export const spacing = { ...UNITS, '0': 0, auto: 'auto' } as const;
