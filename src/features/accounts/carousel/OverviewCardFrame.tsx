import type { ReactNode } from 'react';
import { formatMoney } from '@/core/utils';
import { Box, Text } from '@/ui/kit';

export const CARD_WIDTH = 220;

interface OverviewCardFrameProps {
  selected: boolean;
  /** The icon of a wallet, or the platform and type of an account. */
  mark: ReactNode;
  title: string | number;
  /** Shown after the title. */
  note?: ReactNode;
  amount: number;
  currency: string;
}

/** The common layout of the small cards of wallets and accounts. */
export function OverviewCardFrame({ selected, mark, title, note, amount, currency }: OverviewCardFrameProps) {
  return (
    <Box
      width={CARD_WIDTH}
      borderRadius={14}
      padding="s16"
      gap="s8"
      alignItems="flex-start"
      backgroundColor={selected ? 'green' : 'card'}
    >
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="s8" minHeight={28}>
        {mark}
      </Box>
      <Box flexDirection="row" alignItems="center" gap="s6">
        <Text variant="secondary15-500" color={inkOf(selected)} numberOfLines={1} flexShrink={1}>
          {title}
        </Text>
        {note}
      </Box>
      <Text variant="primary20-600" color={inkOf(selected)} numberOfLines={1} adjustsFontSizeToFit>
        {formatMoney(amount, { currency })}
      </Text>
    </Box>
  );
}

export const inkOf = (selected: boolean) => (selected ? 'activeOverviewCardText' : 'overviewCardText');
