import type { BonusProgramToUser } from '@/api';
import { useTranslation } from '@/i18n';
import { Pill } from '@/ui/kit';
import { isBonusVisibleButNotStarted } from '../bonuses';

export const GREEN_GRADIENT = ['#30B987', '#23A175'] as const;

const STATUSES = ['active', 'inProgress', 'archived', 'workedOff'] as const;
const LOOK = { color: 'darkGreenTag', textVariant: 'secondary15-500' } as const;

interface ChipProps {
  bonus: BonusProgramToUser;
}

/** `forcedTitle` replaces the text of the status. The colour stays that of the status. */
export function BonusStatusChip({ bonus: { status }, forcedTitle }: ChipProps & { forcedTitle?: string }) {
  const { t } = useTranslation('promotions');
  const known = STATUSES.find((one) => one === status) ?? 'unknown';
  return (
    <Pill
      {...LOOK}
      text={forcedTitle ?? t(`getBonus.statusTexts.${known}`)}
      backgroundColor={known === 'active' || known === 'inProgress' ? 'greenTag' : 'stroke'}
    />
  );
}

export const VoucherChip = BonusStatusChip;

export function BonusQjclusiveChip({ bonus }: ChipProps) {
  const { t } = useTranslation('promotions');
  if (!bonus.bonusProgram.purchasedInMarket) return null;
  return <Pill {...LOOK} text={t('qjclusive')} color="mainBackground" gradient={GREEN_GRADIENT} />;
}

export function BonusCominSoonChip({ bonus }: ChipProps) {
  const { t } = useTranslation('contests');
  if (!isBonusVisibleButNotStarted(bonus.bonusProgram)) return null;
  return <Pill {...LOOK} text={t('statuses.comingSoon')} gradient={['#FFE5AC', '#FFD9B7']} />;
}
