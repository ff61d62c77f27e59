import { useTranslation } from '@/i18n';
import { Button } from '../Button';
import { ChevronDisc, type ChevronDiscProps } from './ChevronDisc';

interface ChevronDownButtonProps extends ChevronDiscProps {
  onPress?: () => void;
}

export function ChevronDownButton({ size, isExpanded = false, onPress }: ChevronDownButtonProps) {
  const { t } = useTranslation('common');
  return (
    <Button
      accessibilityLabel={t(isExpanded ? 'show_less' : 'show_more')}
      aria-expanded={isExpanded}
      hitSlop={12}
      onPress={onPress}
    >
      <ChevronDisc size={size} isExpanded={isExpanded} />
    </Button>
  );
}
