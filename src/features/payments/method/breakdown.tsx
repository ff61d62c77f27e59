import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import Decimal from 'decimal.js';
import { useRef } from 'react';
import { colorShade, formatMoney } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { BottomSheetCustom, type BottomSheetRef, Box, QueryView, type Read, Text, Tooltip } from '@/ui/kit';
import { Link } from '../components/parts';

interface ChipProps {
  breakdown: number;
  color?: string;
  currency: string;
  /** Only keeps the room for the chip. */
  isInvisible?: boolean;
}

export function PaymentChannelBreakdownChip({ breakdown, color, currency, isInvisible = false }: ChipProps) {
  const { t } = useTranslation('payments');
  return (
    <Box
      aria-hidden={isInvisible}
      opacity={isInvisible ? 0 : 1}
      paddingHorizontal="s10"
      paddingVertical="s4"
      borderRadius={50}
      backgroundColor="darkGreenTagBackground"
      style={color ? { backgroundColor: colorShade(0.8, color) } : undefined}
    >
      <Text
        variant="secondary13-500"
        color="darkGreenTag"
        style={color ? { color: colorShade(-0.8, color) } : undefined}
      >
        {t('up_to', { amount: formatMoney(breakdown, { currency }) })}
      </Text>
    </Box>
  );
}

interface BreakdownProps {
  /** The queries from which `breakdowns` come. The link is there before they have loaded. */
  read: Read<unknown>;
  breakdowns: { name: string; color?: string; breakdown: number }[];
  currency: string;
}

/** The link that opens a sheet with the withdrawal limits of all categories. */
export function PaymentChannelsBreakdown({ read, breakdowns, currency }: BreakdownProps) {
  const { t } = useTranslation('payments');
  const sheet = useRef<BottomSheetRef>(null);
  const total = Decimal.sum(0, ...breakdowns.map(({ breakdown }) => breakdown)).toNumber();
  const title = t('payment_channels_breakdown');

  return (
    <>
      <Link onPress={() => sheet.current?.present()}>{title}</Link>
      <BottomSheetCustom ref={sheet} header={title}>
        <BottomSheetScrollView>
          <QueryView query={read}>
            {() => (
              <Box gap="s12" paddingHorizontal="s16" paddingBottom="s48">
                <Box flexDirection="row" alignItems="center" gap="s6">
                  <Text variant="secondary15-400" color="grayTitles" flexShrink={1}>
                    {t('payment_channel_withdrawal_limits')}
                  </Text>
                  <Tooltip
                    iconName="ExclamationCircle"
                    tooltipText={t('payment_channel_withdrawal_limits_description')}
                  />
                </Box>
                <Text variant="primary27-500" color="green">
                  {formatMoney(total, { currency })}
                </Text>
                <Text variant="secondary15-400" color="grayTitles" marginTop="s8">
                  {title}
                </Text>
                <Box flexDirection="row" flexWrap="wrap" gap="s16">
                  {breakdowns.map(({ name, ...chip }) => (
                    <Box key={name} alignItems="flex-start" gap="s4">
                      <PaymentChannelBreakdownChip {...chip} currency={currency} />
                      <Text variant="secondary14-400">{name}</Text>
                    </Box>
                  ))}
                </Box>
              </Box>
            )}
          </QueryView>
        </BottomSheetScrollView>
      </BottomSheetCustom>
    </>
  );
}
