import { useEffect } from 'react';
import { crashReporter } from '@/platform/crash-reporter';

/** For screens on which the user enters a secret by touch. A session replay must not show the touches. */
export const useUnrecordedTouches = () => useEffect(() => crashReporter.lookAway(), []);
