import type { LpOrder } from '@/api';
import { useTranslation } from '@/i18n';
import type { IconName } from '@/ui/kit';
import { Pill } from '@/ui/kit';
import type { ColorToken } from '@/ui/theme';

const LOOKS: Record<LpOrder['state'], [IconName, ColorToken]> = {
  none: ['CheckCircle', 'inactiveStepsBackground'],
  created: ['CheckCircle', 'inactiveStepsBackground'],
  processing: ['ClockBackward', 'lightOrange'],
  preparingForShipping: ['OrderApprove', 'lilac'],
  shipped: ['Truck', 'centChipBackground'],
  delivered: ['Package', 'standartChipBackground'],
  rejected: ['XMarkCircle', 'dangerButtonBackground'],
  canceled: ['XMarkSquared', 'orange200'],
};

export function OrderHistoryStateChip({ state }: Pick<LpOrder, 'state'>) {
  const { t } = useTranslation('loyaltyProgram');
  if (!Object.hasOwn(LOOKS, state)) {
    return (
      <Pill text={t('promotions:getBonus.statusTexts.unknown')} backgroundColor="inactiveStepsBackground" />
    );
  }
  const [icon, background] = LOOKS[state];
  return (
    <Pill
      text={t(`coinsTab.marketTab.ordersHistoryItem.orderStatus.${state}`)}
      icon={icon}
      backgroundColor={background}
    />
  );
}
