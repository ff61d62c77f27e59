import { env } from '@/core/env';

export const isDebugBuild = env.ENV !== 'prod';
