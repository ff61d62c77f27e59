import { COLORS, RV } from '@/ui/theme';
import { Disc } from '../Disc';
import { Icon } from '../Icon';

export interface ChevronDiscProps {
  size: number;
  isExpanded?: boolean;
}

/** The disc without a press handler, for use in a control that is pressed as a whole. */
export function ChevronDisc({ size, isExpanded = false }: ChevronDiscProps) {
  return (
    <Disc size={size} backgroundColor="secondaryButtonBackground">
      <Icon
        name="ChevronDownSmall"
        width={RV(14)}
        height={RV(14)}
        color={COLORS.primaryText}
        transform={[{ rotate: isExpanded ? '180deg' : '0deg' }]}
      />
    </Disc>
  );
}
