import type { SharedValue } from 'react-native-reanimated';
import { type FinancialUnit, isAccount } from '@/core/utils';
import { unitKey } from '../unitKey';
import { AccountOverview } from './AccountOverview';
import { OverviewContentSkeleton } from './OverviewContentSkeleton';
import { OverviewPaymentHistory } from './OverviewPaymentHistory';

export interface OverviewBodyProps {
  /** The room above the content, over which the header lies. */
  headerHeight: number;
  /** Takes how far the content is scrolled. */
  scrollY: SharedValue<number>;
}

/** What lies under the header: all about an account, or the movements of a wallet's money. */
export function OverviewItemContent({ unit, ...body }: OverviewBodyProps & { unit?: FinancialUnit }) {
  if (!unit) return <OverviewContentSkeleton headerHeight={body.headerHeight} />;
  // The key makes each unit begin at the top.
  const key = unitKey(unit);
  if (isAccount(unit)) return <AccountOverview key={key} account={unit} {...body} />;
  return <OverviewPaymentHistory key={key} unit={unit} {...body} />;
}
