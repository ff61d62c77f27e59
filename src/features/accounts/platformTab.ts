import { DbMetaTypeEnumOptions, type MetaAccount } from '@/api';
import type { PlatformTab } from '@/ui/kit/PlatformTabs';

/** The tab that lists the account, if any does: those that follow a strategy have one of their own. */
export function platformTabOf({ type, platform }: Pick<MetaAccount, 'type' | 'platform'>) {
  if (type === 'Investor') return 'investor' satisfies PlatformTab;
  return platform === DbMetaTypeEnumOptions.none ? undefined : platform;
}
