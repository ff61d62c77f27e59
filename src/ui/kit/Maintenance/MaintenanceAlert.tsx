import { Trans } from '@/i18n';
import { COLORS } from '@/ui/theme';
import { Box, type BoxProps } from '../Box';
import { Icon } from '../Icon';
import { Text, type TextVariant } from '../Text';

type Subject =
  | 'account'
  | 'transfer'
  | 'copytrading'
  | 'bonus'
  | 'disconnectFromStrategy'
  | 'deleteStrategy'
  | 'disconnectInverstor';

interface MaintenanceAlertProps extends BoxProps {
  translationKey: `common:maintenanceAlerts.${Subject}`;
  textVariant?: TextVariant;
}

/** Explains beside a disabled action that its trading server is under maintenance. */
export function MaintenanceAlert({
  translationKey,
  textVariant = 'secondary14-400',
  ...box
}: MaintenanceAlertProps) {
  return (
    <Box flexDirection="row" alignItems="center" marginTop="s30" {...box}>
      <Box width={22}>
        <Icon name="SettingsAlert" width={16} height={16} color={COLORS.orangeDark} />
      </Box>
      <Text variant={textVariant} color="gray900" flexShrink={1}>
        <Trans
          i18nKey={translationKey}
          components={{ orange: <Text variant={textVariant} color="orangeDark" /> }}
        />
      </Text>
    </Box>
  );
}
