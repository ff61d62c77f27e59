import { useTranslation } from '@/i18n';
import { ButtonIcon } from '@/ui/kit';
import type { TradeTriggerProps } from '../trade';

export function TradeTrigger({ onPress, disabled }: TradeTriggerProps) {
  const { t } = useTranslation('home');
  return (
    <ButtonIcon
      iconName="TrendingUp"
      variant="accountButton"
      size="md"
      flex={1}
      disabled={disabled}
      onPress={onPress}
    >
      {t('tradeButtonText')}
    </ButtonIcon>
  );
}
