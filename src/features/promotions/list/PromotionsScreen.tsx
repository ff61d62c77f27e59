import { useState } from 'react';
import { api, type BonusProgram, type BonusProgramToUser } from '@/api';
import { invalidate } from '@/core/http/queryClient';
import { useListResetKey } from '@/core/stores/listResets';
import { logNavigation } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, combineQueries, EmptyState, Icon, List, OutdatedNotice, QueryView, Tab } from '@/ui/kit';
import { TabScreen } from '@/ui/sheets';
import { lightTheme, UNITS } from '@/ui/theme';
import { bonusLists, isVoucher, useOfferedProgrammes, useUserBonuses } from '../queries';
import { ApplyPromo } from './ApplyPromo';
import { BonusListItem } from './BonusListItem';
import { VoucherListItem } from './VoucherListItem';

const TABS = [
  ['active', 'Active'],
  ['archived', 'Archived'],
] as const;

type BonusTab = (typeof TABS)[number][0];

const asOffer = (bonusProgram: BonusProgram): BonusProgramToUser => ({
  status: 'active',
  bonusProgram,
  bonusCreatedAt: bonusProgram.start,
  bonusFinishAt: bonusProgram.finish,
});

const Gap = () => <Box height={UNITS.s20} />;

export const PromotionsScreen = () => (
  <Promotions key={useListResetKey(api.user.bonus.program.getRangeUrl)} />
);

function Promotions() {
  const { t } = useTranslation('promotions');
  const [tab, setTab] = useState<BonusTab>('active');
  const own = useUserBonuses();
  const offers = useOfferedProgrammes();

  const joined = offers.data ? [...(own.data ?? []), ...offers.data.map(asOffer)] : [];
  const shown = joined.filter(({ status }) => (status === 'archived') === (tab === 'archived'));

  return (
    <TabScreen title={t('headerTitle')}>
      <List
        data={shown}
        keyExtractor={({ bonusProgram, voucher }, index) => `${bonusProgram.id} ${voucher?.id} ${index}`}
        getItemType={(item) => (isVoucher(item) ? 'voucher' : 'bonus')}
        renderItem={({ item }) =>
          isVoucher(item) ? <VoucherListItem item={item} /> : <BonusListItem item={item} />
        }
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={
          <>
            <ApplyPromo />
            <BonusesTabs currentTab={tab} onChangeTab={setTab} />
            <OutdatedNotice paths={bonusLists()} />
          </>
        }
        // Shows a spinner or an error while a part of the list is missing, and the empty state if the whole list is
        // empty.
        ListFooterComponent={
          <QueryView query={combineQueries(own, offers)}>
            {() => shown.length === 0 && <NoBonuses />}
          </QueryView>
        }
        contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: UNITS.s24 }}
        maintainVisibleContentPosition={{ disabled: true }}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        refreshing={false}
        onRefresh={() => invalidate(...bonusLists())}
      />
    </TabScreen>
  );
}

function NoBonuses() {
  const { t } = useTranslation('payments');
  return (
    <EmptyState
      paddingVertical="0"
      picture={<Icon name="NoRewards" />}
      text={t('promo.no_bonuses_available')}
    />
  );
}

interface BonusesTabsProps {
  currentTab: BonusTab;
  onChangeTab: (tab: BonusTab) => void;
}

const RESTING_TAB = { borderBottomWidth: 1, borderColor: lightTheme.colors.stroke, marginBottom: 1 };

function BonusesTabs({ currentTab, onChangeTab }: BonusesTabsProps) {
  const { t } = useTranslation('promotions');
  return (
    <Box role="tablist" flexDirection="row" marginVertical="s20">
      {TABS.map(([tab, analyticsName]) => (
        <Tab
          key={tab}
          title={t(`tabs.${tab}`)}
          isActive={tab === currentTab}
          tabStyle={tab === currentTab ? undefined : RESTING_TAB}
          onPress={() => {
            logNavigation('main', 'Promotions', analyticsName);
            onChangeTab(tab);
          }}
        />
      ))}
    </Box>
  );
}
