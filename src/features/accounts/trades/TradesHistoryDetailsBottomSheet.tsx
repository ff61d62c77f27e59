/*
 * Shows one deal of the history in a full-screen sheet. The outer component carries the ref and
 * the title, so the sheet can be mounted before a deal is chosen; the content is rendered once
 * there is an `operation`. The content first builds a list of rows from the deal and then draws
 * those that apply to it.
 */
import type { Ref } from 'react';
import { Crm_Model_Domain_Meta_DbMetaDirectionEnumOptions, type MetaAccountDeal } from '@/api';
import { capitalize, formatMoney, transformApiDate } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { type BottomSheetRef, Box, DashedLine, InfoItem, Text } from '@/ui/kit';
import { FullScreenBottomSheet } from '@/ui/sheets';

interface TradesHistoryDetailsBottomSheetProps {
  ref: Ref<BottomSheetRef>;
  /**
   * Undefined until a deal has been selected; the sheet then has a title and no content.
   */
  operation?: MetaAccountDeal;
  currency: string;
}

export function TradesHistoryDetailsBottomSheet({
  ref,
  operation,
  currency,
}: TradesHistoryDetailsBottomSheetProps) {
  const { t } = useTranslation('funds');
  return (
    <FullScreenBottomSheet ref={ref} title={t('trades_history')}>
      {operation ? <TradesHistoryDetailsContent operation={operation} currency={currency} /> : null}
    </FullScreenBottomSheet>
  );
}

/**
 * Day before month, on a 24-hour clock: half past two in the afternoon ends in 14:30.
 */
const MOMENT = 'DD.MM.YYYY, HH:mm';

interface TradesHistoryDetailsContentProps {
  operation: MetaAccountDeal;
  /** The account's currency. */
  currency: string;
}

function TradesHistoryDetailsContent({ operation, currency }: TradesHistoryDetailsContentProps) {
  // The text `trade.trade_id` includes the text `id` of the `common` namespace.
  const { t } = useTranslation(['funds', 'common']);
  const { id, params } = operation;
  const { type, symbol, direction, volume, openTime, closeTime, totalProfit, reasonEnum, comment } = params;
  // Formatted once, because the headline and the result row show the same text.
  const result = formatMoney(totalProfit, { currency });
  // Deals that only move money have neither lots nor a reason.
  const isTrade = direction !== Crm_Model_Domain_Meta_DbMetaDirectionEnumOptions.none;

  // A row without `isShown` is shown, by the default in the filter below. `name` is also the React
  // key, so two rows must not have the same label.
  const rows: { name: string; value: string; isShown?: boolean }[] = [
    { name: t('trade.trade_id'), value: String(id) },
    { name: t('trade.symbol'), value: symbol, isShown: !!symbol },
    { name: t('trade.lots'), value: String(volume), isShown: isTrade },
    { name: t('common:type'), value: capitalize(type) },
    { name: t('trade.trade_open'), value: transformApiDate(openTime).format(MOMENT) },
    { name: t('trade.trade_close'), value: transformApiDate(closeTime).format(MOMENT) },
    { name: t('trade.result'), value: result },
    { name: t('trade.reason'), value: reasonEnum, isShown: isTrade },
    { name: t('trade.comment'), value: comment },
  ];

  // The headline takes the danger colour below zero, so a result of exactly 0 is green.
  return (
    <Box gap="s20" paddingTop="s20">
      <Text variant="primary27-500" textAlign="center" color={totalProfit < 0 ? 'dangerTextColor' : 'green'}>
        {result}
      </Text>
      <DashedLine />
      <Text variant="primary20-600">{t('details')}</Text>
      <DashedLine />
      {rows
        .filter(({ isShown = true }) => isShown)
        .map(({ name, value }) => (
          <InfoItem key={name} name={name} value={value} textVariant="secondary17-500" />
        ))}
    </Box>
  );
}
