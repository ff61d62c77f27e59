import { getAccountBadgeColor } from '@/core/units/accountRules';
import { RV } from '@/ui/theme';
import { Box } from '../Box';
import { Text } from '../Text';

interface AccountTypeChipProps {
  accountType?: string | null;
  /** Shown in place of the type's name; the colour stays that of the type. */
  title?: string;
}

export function AccountTypeChip({ accountType, title }: AccountTypeChipProps) {
  if (!title && !accountType) return null;
  return (
    <Box
      paddingHorizontal="s12"
      paddingVertical="s3"
      borderRadius={RV(40)}
      style={{ backgroundColor: getAccountBadgeColor(accountType ?? '') }}
    >
      <Text variant="secondary15-500" color="darkGreenTag">
        {title || accountType}
      </Text>
    </Box>
  );
}
