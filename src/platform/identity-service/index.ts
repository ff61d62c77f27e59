import { crashReporter } from '../crash-reporter';
import type { IdentityService } from './types';

/** @sumsub/react-native-mobilesdk-module 1.46 has no types of its own. */
interface Builder {
  withLocale(locale: string): Builder;
  withTheme(theme: { universal: { colors: Record<string, string> } }): Builder;
  withDebug(isOn: boolean): Builder;
  build(): { launch(): Promise<{ success: boolean; status: string; errorMsg?: string | null }> };
}

interface Library {
  init(token: string, renewToken: () => Promise<string>): Builder;
}

export const identityService: IdentityService = {
  launch: async ({ token, renewToken, locale, colors }) => {
    const library: Library = require('@sumsub/react-native-mobilesdk-module');
    const service = library
      .init(token, renewToken)
      .withLocale(locale)
      .withTheme({ universal: { colors } })
      .withDebug(false)
      .build();
    // The service's screens show faces and passports. They are part of the app, so the crash reporter's replay would
    // record them.
    const lookBack = crashReporter.lookAway();
    const { success, status, errorMsg } = await service.launch().finally(lookBack);
    return success ? { status } : { status, failure: errorMsg || status };
  },
};
