/** Small components that the wizard's steps, the providers and the transfer share. */
import type { ReactNode } from 'react';
import { formatWithCode } from '@/core/utils';
import { Trans } from '@/i18n';
import { Box, Button, Card, Icon, MaintenanceAlert, Text, type TextProps } from '@/ui/kit';
import { type ColorToken, RV, useTheme } from '@/ui/theme';

export function Note({ color = 'warning', children }: { color?: ColorToken; children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <Box flexDirection="row" gap="s8">
      <Icon name="ExclamationCircle" width={RV(20)} height={RV(20)} color={colors.warning} />
      {/* Without `minWidth={0}`, a browser would not wrap a long wallet address. */}
      <Text flex={1} minWidth={0} variant="secondary15-400" color={color} selectable>
        {children}
      </Text>
    </Box>
  );
}

/** Advice on the summary, in its own card. */
export const Hint = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <Card
    variant="overview"
    backgroundColor="depositAmountHintBg"
    flexDirection="row"
    alignItems="center"
    gap="s12"
  >
    {icon}
    <Text flex={1} variant="secondary14-400" color="depositAmountHintText">
      {children}
    </Text>
  </Card>
);

export const Green = (text: TextProps) => <Text variant="secondary14-400" color="green" {...text} />;

export const AmountCaption = ({ label, amount }: { label: string; amount: string }) => (
  <Text variant="secondary14-400">
    {label} <Green>{amount}</Green>
  </Text>
);

export const AvailableCaption = ({ amount, currency }: { amount?: number; currency: string }) => (
  <Text variant="secondary14-400">
    <Trans
      i18nKey="payments:available_for_withdrawal"
      values={{ amount: formatWithCode(amount, currency) }}
      components={{ green: <Green /> }}
    />
  </Text>
);

export const ServerDownCaption = ({ of = 'account' }: { of?: 'account' | 'transfer' }) => (
  <MaintenanceAlert translationKey={`common:maintenanceAlerts.${of}`} marginTop="0" />
);

interface LinkProps {
  children: string;
  alignSelf?: 'flex-start' | 'flex-end';
  onPress: () => void;
}

export const Link = ({ children, alignSelf = 'flex-start', onPress }: LinkProps) => (
  <Button alignSelf={alignSelf} hitSlop={12} onPress={onPress}>
    <Green variant="secondary15-400" textDecorationLine="underline">
      {children}
    </Green>
  </Button>
);
