import { api } from '@/api';
import { invalidate } from '@/core/http/invalidate';
import type { FinancialUnit } from '@/core/utils';
import { PaymentHistory } from '@/features/payments';
import { UNITS } from '@/ui/theme';
import type { OverviewBodyProps } from './OverviewItemContent';

const AT_TOP = { paddingVertical: UNITS.s40 };

export function OverviewPaymentHistory({
  unit,
  headerHeight,
  scrollY,
}: OverviewBodyProps & { unit: FinancialUnit }) {
  return (
    <PaymentHistory
      unit={unit}
      emptyListStyle={AT_TOP}
      contentContainerStyle={{ paddingTop: headerHeight, paddingHorizontal: UNITS.s16 }}
      progressViewOffset={headerHeight}
      showsVerticalScrollIndicator={false}
      onScroll={({ nativeEvent }) => scrollY.set(nativeEvent.contentOffset.y)}
      onRefresh={() => invalidate(api.user.wallet.getAllUrl)}
    />
  );
}
