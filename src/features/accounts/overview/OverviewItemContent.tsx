import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { api, type FundsTransaction } from '@/api';
import { invalidate } from '@/core/http/queryClient';
import { useListResetKey } from '@/core/stores/listResets';
import { type FinancialUnit, isAccount, unitKey } from '@/core/utils';
import { Box, Card, type HistoryListEntry, SkeletonLoader } from '@/ui/kit';
import { OldBalancesNotice, PaymentHistory } from '@/ui/sheets';
import { RV, UNITS } from '@/ui/theme';
import { AccountOverview } from './AccountOverview';

export interface OverviewBodyProps {
  /** The padding above the content, which the header covers. */
  headerHeight: number;
  /** Receives the scroll offset of the content. */
  scrollY: SharedValue<number>;
}

/** The part below the header: the details of an account, or the payment history of a wallet. */
export function OverviewItemContent({ unit, ...body }: OverviewBodyProps & { unit?: FinancialUnit }) {
  if (!unit) return <OverviewContentSkeleton headerHeight={body.headerHeight} />;
  // The key remounts the view, so that each account starts at the top. The payment history has no key, so that it
  // keeps its filters when the user selects another wallet.
  if (isAccount(unit)) return <AccountOverview key={unitKey(unit)} account={unit} {...body} />;
  return <OverviewPaymentHistory unit={unit} {...body} />;
}

const AT_TOP = { paddingVertical: UNITS.s40 };

function OverviewPaymentHistory({
  unit,
  headerHeight,
  scrollY,
}: OverviewBodyProps & { unit: FinancialUnit }) {
  const list = useRef<FlashListRef<HistoryListEntry<FundsTransaction>>>(null);
  const resetKey = useListResetKey(api.user.funds.trans.getRangeUrl);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another wallet and a new payment both scroll the list to the top
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
    scrollY.set(0);
  }, [unit.id, resetKey]);

  return (
    <PaymentHistory
      ref={list}
      unit={unit}
      ListHeaderComponent={<OldBalancesNotice />}
      emptyListStyle={AT_TOP}
      contentContainerStyle={{ paddingTop: headerHeight, paddingHorizontal: UNITS.s16 }}
      progressViewOffset={headerHeight}
      showsVerticalScrollIndicator={false}
      onScroll={({ nativeEvent }) => scrollY.set(nativeEvent.contentOffset.y)}
      onRefresh={() => invalidate(api.user.wallet.getAllUrl)}
    />
  );
}

const CARDS = ['first', 'second', 'third', 'fourth'];

/** Shown until the selected unit is known. */
const OverviewContentSkeleton = ({ headerHeight }: { headerHeight: number }) => (
  <Box paddingHorizontal="s16" gap="s12" style={{ paddingTop: headerHeight + RV(16) }}>
    <SkeletonLoader>
      <Box gap="s8">
        <Bar width={140} height={22} />
        <Bar width={90} height={18} />
      </Box>
    </SkeletonLoader>
    {CARDS.map((card) => (
      <OverviewAccountInfoCardSkeleton key={card} />
    ))}
  </Box>
);

const OverviewAccountInfoCardSkeleton = () => (
  <Card variant="overview">
    <SkeletonLoader>
      <Box flexDirection="row" alignItems="center" gap="s12">
        <Bar width={RV(28)} height={RV(28)} />
        <Box gap="s6">
          <Bar width={120} height={20} />
          <Bar width={80} height={16} />
        </Box>
      </Box>
    </SkeletonLoader>
  </Card>
);

const Bar = ({ width, height }: { width: number; height: number }) => (
  <Box width={width} height={height} borderRadius={50} backgroundColor="card" />
);
