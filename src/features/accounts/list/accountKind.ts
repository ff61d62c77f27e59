import type { TextPath } from '@/i18n';
import type { IconName } from '@/ui/kit';
import type { ColorToken } from '@/ui/theme';

export type AccountKind = 'real' | 'demo';

interface Look {
  value: AccountKind;
  title: TextPath<'home'>;
  subtitle: TextPath<'home'>;
  icon: IconName;
  iconColor: ColorToken;
}

/** The kinds of accounts in display order. */
export const accountKinds: Look[] = [
  {
    value: 'real',
    title: 'accounts.realTitle',
    subtitle: 'accounts.realSubtitle',
    icon: 'TrendingUp',
    iconColor: 'green',
  },
  {
    value: 'demo',
    title: 'accounts.demoTitle',
    subtitle: 'accounts.demoSubtitle',
    icon: 'Logo',
    iconColor: 'primaryButtonBackground',
  },
];
