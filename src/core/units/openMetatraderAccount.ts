import type { MetaAccount } from '@/api';
import { env } from '@/core/env';
import { warn } from '@/core/errors/logError';
import { links } from '@/platform/links';

/** Opens the account in the MetaTrader app, or the app's page in the store if the app is not installed. */
export async function openMetatraderAccount({
  platform,
  server,
  login,
}: Pick<MetaAccount, 'platform' | 'server' | 'login'>): Promise<void> {
  const [scheme, store] =
    platform === 'meta4'
      ? ['metatrader4', env.METATRADER_4_STORE_URL]
      : ['metatrader5', env.METATRADER_5_STORE_URL];
  const trade = `server=${encodeURIComponent(server)}&login=${encodeURIComponent(login)}`;
  try {
    await links.open(`${scheme}://trade?${trade}`).catch(() => links.open(store));
  } catch (error) {
    warn('Neither MetaTrader nor its store page opens:', error);
  }
}
