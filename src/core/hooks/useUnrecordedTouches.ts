import { useEffect } from 'react';
import { crashReporter } from '@/platform/crash-reporter';

/** For a screen on which a secret is entered by touch: no replay may show where. */
export const useUnrecordedTouches = () => useEffect(() => crashReporter.lookAway(), []);
