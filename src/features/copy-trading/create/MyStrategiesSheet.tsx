import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { api } from '@/api';
import { useTranslation } from '@/i18n';
import { BottomSheetCustom, type BottomSheetRef, Box, QueryView } from '@/ui/kit';
import { NoData } from '../components/emptyStates';
import { StrategyItemHeader } from '../manager/ManagerItem';

/**
 * The user's current strategies, above the form for a new one. The list itself is a bottom tab, and the form would be
 * lost on the way there.
 */
export function MyStrategiesSheet({ ref }: { ref: Ref<BottomSheetRef> }) {
  const { t } = useTranslation('copyTrading');
  return (
    <BottomSheetCustom ref={ref} header={t('forMoneyManager.myStrategies')}>
      <BottomSheetScrollView>
        <MyStrategies />
      </BottomSheetScrollView>
    </BottomSheetCustom>
  );
}

/** Mounted only while the sheet is open, so the list is refetched each time. */
function MyStrategies() {
  const { t } = useTranslation('copyTrading');
  const query = api.user.ct.manager.useGetAllQuery({ query: { staleTime: 0 } });
  // In an older list, the new strategy would seem not to exist.
  const latest = query.isFetching || query.isError ? undefined : query.data;
  return (
    <Box gap="s20" paddingHorizontal="s16" paddingBottom="s32">
      <QueryView
        query={{ ...query, data: latest?.filter(({ deletedAt }) => !deletedAt) }}
        empty={<NoData text={t('forMoneyManager.emptyListCurrent')} />}
      >
        {(strategies) =>
          strategies.map((strategy) => (
            <Box key={strategy.id} flexDirection="row" alignItems="center" gap="s10">
              <StrategyItemHeader item={strategy} showOpen={false} />
            </Box>
          ))
        }
      </QueryView>
    </Box>
  );
}
