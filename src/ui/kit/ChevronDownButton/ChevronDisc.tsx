import { COLORS, RV } from '@/ui/theme';
import { Box } from '../Box';
import { Icon } from '../Icon';

export interface ChevronDiscProps {
  size: number;
  isExpanded?: boolean;
}

/** The disc alone, for a control that is pressed as a whole. */
export function ChevronDisc({ size, isExpanded = false }: ChevronDiscProps) {
  return (
    <Box
      width={size}
      height={size}
      alignItems="center"
      justifyContent="center"
      backgroundColor="secondaryButtonBackground"
      borderRadius={50}
    >
      <Icon
        name="ChevronDownSmall"
        width={RV(14)}
        height={RV(14)}
        color={COLORS.primaryText}
        transform={[{ rotate: isExpanded ? '180deg' : '0deg' }]}
      />
    </Box>
  );
}
