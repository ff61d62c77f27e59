import { env } from '@/core/env';
import { crashReporter } from '@/platform/crash-reporter';
import { withoutSecrets } from './withoutSecrets';

/** To be called before anything is drawn. Without an address nothing is reported. */
export function startCrashReporter(): void {
  if (env.CRASH_REPORT_DSN) crashReporter.start({ dsn: env.CRASH_REPORT_DSN, clean: withoutSecrets });
}
