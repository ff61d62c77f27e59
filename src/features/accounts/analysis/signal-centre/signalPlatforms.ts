import { env } from '@/core/env';
import type { TextPath } from '@/i18n';
import type { IconName } from '@/ui/kit';

export interface SignalPlatform {
  title: TextPath<'analysis'>;
  heading: TextPath<'analysis'>;
  description: TextPath<'analysis'>;
  step1: 'analysisTabs.telegramMT4.step1Description' | 'analysisTabs.telegramMT5.step1Description';
  step2Picture: IconName;
  step3: TextPath<'analysis'>;
  /** Returns the download address of the vendor's plug-in. */
  installer: () => string;
}

function installer(path: string, query: Record<string, string> = {}) {
  const address = new URL(env.ANALYSIS_VENDOR_URL + path);
  address.search = new URLSearchParams({
    apiKey: env.ANALYSIS_VENDOR_KEY,
    isFull: 'true',
    ...query,
  }).toString();
  return address.href;
}

export const signalPlatforms: SignalPlatform[] = [
  {
    title: 'analysisTabs.telegramMT5.mt4',
    heading: 'analysisTabs.telegramMT4.analysisInsideMT4',
    description: 'analysisTabs.telegramMT4.unlockPowerfulInsightsDescription',
    step1: 'analysisTabs.telegramMT4.step1Description',
    step2Picture: 'Settings',
    step3: 'analysisTabs.telegramMT4.step3Description',
    installer: () => installer('/metatrader/DownloadMt4Installer'),
  },
  {
    title: 'analysisTabs.telegramMT5.mt5',
    heading: 'analysisTabs.telegramMT5.analysisInsideMT5',
    description: 'analysisTabs.telegramMT5.unlockPowerfulInsightsDescription',
    step1: 'analysisTabs.telegramMT5.step1Description',
    step2Picture: 'FilterSliders',
    step3: 'analysisTabs.telegramMT5.step3Description',
    installer: () => installer('/metatrader/downloadmt5installer', { locale: 'en-GB' }),
  },
];
