import { useState } from 'react';
import { type CtPosition, MuPositionTypeEnumOptions } from '@/api';
import { formatDateUtc } from '@/core/dates/formatDate';
import { formatMoney } from '@/core/money/formatMoney';
import { useTranslation } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { ChevronDisc } from '@/ui/kit/ChevronDownButton';
import { InfoItem } from '@/ui/kit/InfoItem';
import { Pressable } from '@/ui/kit/Pressable';
import { Text } from '@/ui/kit/Text';
import { RV } from '@/ui/theme';
import { TradeTypeIcon } from './TradeTypeIcon';

/** An open position, which unfolds to its details. */
export function OpenTradesItem({ position }: { position: CtPosition }) {
  const { t } = useTranslation('copyTrading');
  const [isExpanded, setIsExpanded] = useState(false);
  const { id, symbol, type, size, price, profit, openTime } = position;
  const isBuy = type === MuPositionTypeEnumOptions.buy;
  const isProfit = profit > 0;
  const color = isProfit ? 'green' : 'dangerTextColor';

  return (
    <Pressable
      padding="s16"
      gap="s16"
      borderRadius={RV(16)}
      backgroundColor="settingsButtonColor"
      aria-expanded={isExpanded}
      onPress={() => setIsExpanded(!isExpanded)}
    >
      <Box flexDirection="row" alignItems="center" gap="s12">
        <TradeTypeIcon isBuy={isBuy} isProfit={isProfit} />
        <Text variant="secondary17-600" flex={1}>
          {symbol}
        </Text>
        <Text variant="secondary17-600" color={color}>
          {formatMoney(Math.abs(profit), { currency: 'USD', forcedSign: isProfit ? '+' : '-' })}
        </Text>
        <ChevronDisc size={RV(24)} isExpanded={isExpanded} />
      </Box>
      {isExpanded ? (
        <Box gap="s12">
          <InfoItem name="ID" value={String(id)} />
          <InfoItem
            name={t('strategyDetails.openTime')}
            value={formatDateUtc(openTime, 'DD.MM.YYYY HH:mm:ss')}
          />
          <InfoItem name="Type" value={t(isBuy ? 'strategyDetails.buy' : 'strategyDetails.sell')} />
          <InfoItem name="Lots" value={size.toFixed(6)} />
          <InfoItem
            name={t('strategyDetails.openPrice')}
            value={formatMoney(price ?? 0, { currency: 'USD', maxFractionDigits: 6 })}
          />
          <InfoItem
            name={t('strategyDetails.profit')}
            value={formatMoney(profit, { currency: 'USD' })}
            textColorValue={color}
          />
        </Box>
      ) : null}
    </Pressable>
  );
}
