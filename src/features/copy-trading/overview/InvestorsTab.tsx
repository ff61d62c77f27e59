import { useState } from 'react';
import { api, type CtManagerInvestor, type CtManagerInvestorFilter, type CtManagerStrategy } from '@/api';
import { asSeen } from '@/core/forms/typedText';
import { useAction } from '@/core/hooks';
import { invalidate } from '@/core/http/queryClient';
import { formatDateUtc, formatUsd } from '@/core/utils';
import { useTranslation } from '@/i18n';
import {
  Box,
  ButtonIcon,
  CalendarBottomSheet,
  ColumnTable,
  FetchingOverlay,
  Icon,
  QueryView,
  SearchInput,
  Text,
  useSheetFor,
} from '@/ui/kit';
import { COLORS } from '@/ui/theme';
import { NoData } from '../components/emptyStates';
import { SectionHead } from '../components/lists';
import { RemovalSheet } from '../components/RemovalSheet';
import { useInvestors } from './queries';

const DAY = 'DD.MM.YYYY';

/** The investors who follow the strategy now. */
export function InvestorsTab({ strategy }: { strategy: CtManagerStrategy }) {
  const { t } = useTranslation('copyTrading');
  const everybody: CtManagerInvestorFilter = {
    managerId: strategy.id,
    type: 'attached',
    hideEmptyFee: false,
  };
  const [filter, setFilter] = useState(everybody);
  const query = useInvestors(filter);
  const { login, attachedFromAt, attachedToAt } = filter;

  const search = (text: string) => {
    if (text === '') setFilter(everybody);
    else if (/^\d{1,15}$/.test(asSeen(text))) setFilter({ ...filter, login: Number(asSeen(text)) });
  };

  return (
    <>
      <Box paddingHorizontal="s16" gap="s16">
        <SearchInput
          placeholder={t('forMoneyManager.searchByAccountNumber')}
          value={login?.toString() ?? ''}
          onSearch={search}
        />
        <SectionHead title={t('strategyDetails.investors')}>
          <CalendarBottomSheet
            component={
              <Box flexDirection="row" alignItems="center" gap="s8" paddingVertical="s8" paddingStart="s16">
                {attachedFromAt && attachedToAt ? (
                  <Text variant="secondary14-400">
                    {formatDateUtc(attachedFromAt, DAY)} – {formatDateUtc(attachedToAt, DAY)}
                  </Text>
                ) : null}
                <Icon name="Calendar" color={COLORS.mainGreen} />
              </Box>
            }
            onChange={({ from, to }) =>
              setFilter({ ...filter, attachedFromAt: from.toISOString(), attachedToAt: to.toISOString() })
            }
          />
        </SectionHead>
      </Box>
      <QueryView query={query}>
        {({ items }) => (
          <Box>
            <InvestorsList investors={items} strategy={strategy} />
            <FetchingOverlay isVisible={query.isFetching && !query.isError} />
          </Box>
        )}
      </QueryView>
    </>
  );
}

function InvestorsList({
  investors,
  strategy,
}: {
  investors: CtManagerInvestor[];
  strategy: CtManagerStrategy;
}) {
  const { t } = useTranslation('copyTrading');
  const heads = 'forMoneyManager.investorsTable';
  const { manager } = api.user.ct;
  // All rows share one sheet, because a row is unmounted when its investor is disconnected.
  const [sheet, opened, open] = useSheetFor<CtManagerInvestor>();
  const chosen = investors.find(({ id }) => id === opened?.id) ?? opened;
  const detach = useAction({
    name: 'DetachInvestor',
    key: chosen?.id,
    perform: async () => chosen && manager.investor.detach(chosen.id),
    advice: true,
    invalidates: [manager.investor.getRangeUrl, manager.getSingleUrl, manager.getAllUrl],
  });

  const detachButton = (investor: CtManagerInvestor) => (
    <ButtonIcon
      iconName="DeleteInvestor"
      iconColor="dangerTextColor"
      hitSlop={10}
      accessibilityLabel={`${t('forMoneyManager.disconnectInvestor')} ${investor.login}`}
      onPress={() => {
        open(investor);
        // The maintenance may have ended.
        invalidate(manager.investor.getRangeUrl, manager.getAllUrl);
      }}
    />
  );

  return (
    <>
      <ColumnTable
        rows={investors}
        columns={[
          { label: t(`${heads}.email`), width: 220, cell: (row) => row.email },
          { label: t(`${heads}.accountNumber`), width: 150, cell: (row) => row.login },
          // In UTC, because the calendar above filters by days in UTC.
          {
            label: t(`${heads}.connectionDate`),
            width: 150,
            cell: (row) => formatDateUtc(row.attachedAt, DAY),
          },
          { label: t(`${heads}.totalFee`), width: 150, cell: (row) => formatUsd(row.paidFeeInUsd) },
          { label: '', width: 50, cell: detachButton },
        ]}
        empty={<NoData picture="EmptyInvestors" />}
      />
      <RemovalSheet
        ref={sheet}
        title={t('forMoneyManager.disconnectInvestor')}
        question={t('forMoneyManager.disconnectInvestorSubtitle')}
        confirmText={t('investmentResults.disconnect')}
        action={detach}
        isUnderMaintenance={!chosen?.metaServerEnabled || !strategy.metaServerEnabled}
        maintenanceText="common:maintenanceAlerts.disconnectInverstor"
      />
    </>
  );
}
