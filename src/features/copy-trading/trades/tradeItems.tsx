import { useState } from 'react';
import type { CtDeal, CtPosition } from '@/api';
import { formatDate, formatDateUtc, formatMoney, formatUsd } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, ChevronDisc, Disc, Icon, InfoItem, Pressable, Text } from '@/ui/kit';
import { COLORS, RV } from '@/ui/theme';

const MOMENT = 'DD.MM.YYYY HH:mm:ss';

const priceText = (price?: number) => formatMoney(price ?? 0, { currency: 'USD', maxFractionDigits: 6 });

export function OpenTradesItem({ position }: { position: CtPosition }) {
  const { t } = useTranslation('copyTrading');
  const { id, symbol, type, size, price, profit, openTime } = position;
  const isBuy = type === 'buy';
  return (
    <TradeCard
      symbol={symbol}
      isBuy={isBuy}
      profit={profit}
      details={[
        ['ID', String(id)],
        [t('strategyDetails.openTime'), formatDateUtc(openTime, MOMENT)],
        ['Type', t(isBuy ? 'strategyDetails.buy' : 'strategyDetails.sell')],
        ['Lots', size.toFixed(6)],
        [t('strategyDetails.openPrice'), priceText(price)],
      ]}
    />
  );
}

/** A closed deal. Its times are in the device's time zone, unlike those of an open position, which are in UTC. */
export function TradeItem({ item: { params } }: { item: CtDeal }) {
  const { t } = useTranslation('copyTrading');
  return (
    <TradeCard
      symbol={params.symbol}
      isBuy={params.direction === 'buy'}
      profit={params.profit}
      details={[
        [t('strategyDetails.openTime'), formatDate(params.openTime, MOMENT)],
        [t('strategyDetails.openPrice'), priceText(params.openPrice)],
        [t('strategyDetails.closeTime'), formatDate(params.closeTime, MOMENT)],
        [t('strategyDetails.closePrice'), priceText(params.closePrice)],
        [t('strategyDetails.volume'), String(params.volume)],
      ]}
    />
  );
}

interface TradeCardProps {
  symbol: string;
  isBuy: boolean;
  profit: number;
  details: [name: string, value: string][];
}

/** A trade whose details are shown after a press. */
function TradeCard({ symbol, isBuy, profit, details }: TradeCardProps) {
  const { t } = useTranslation('copyTrading');
  const [isExpanded, setIsExpanded] = useState(false);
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
        <Box flex={1} alignItems="flex-start">
          <Text variant="secondary17-600">{symbol}</Text>
        </Box>
        <Text variant="secondary17-600" color={color}>
          {formatMoney(Math.abs(profit), { currency: 'USD', forcedSign: isProfit ? '+' : '-' })}
        </Text>
        <ChevronDisc size={RV(24)} isExpanded={isExpanded} />
      </Box>
      {isExpanded ? (
        <Box gap="s12">
          {details.map(([name, value]) => (
            <InfoItem key={name} name={name} value={value} />
          ))}
          <InfoItem name={t('strategyDetails.profit')} value={formatUsd(profit)} textColorValue={color} />
        </Box>
      ) : null}
    </Pressable>
  );
}

/** The arrow shows whether the trade was a buy or a sell, the colour whether it made a profit. */
const TradeTypeIcon = ({ isBuy, isProfit }: { isBuy: boolean; isProfit: boolean }) => (
  <Disc size={RV(28)} backgroundColor={isProfit ? 'darkGreenTagBackground' : 'red01'}>
    <Icon
      name={isBuy ? 'TrendingUp' : 'TrendingDown'}
      width={14}
      height={14}
      color={isProfit ? COLORS.mainGreen : COLORS.mainRed}
    />
  </Disc>
);
