import { api, type BonusProgram } from '@/api';
import { formatMoney } from '@/core/money/formatMoney';
import { useTranslation } from '@/i18n';
import { THIN_SPACE } from '@/ui/constants/spaces';
import { Notification } from './Notification';

function sumOf({ currency = 'USD', value, valueUsd, amountInUsd }: BonusProgram) {
  const amount = currency === 'USD' ? (valueUsd ?? amountInUsd ?? value) : value;
  return amount ? formatMoney(amount, { currency, currencyPosition: 'right', separator: THIN_SPACE }) : '';
}

/** Offers the verification that earns a bonus. */
export function KycBonusNotification(press: { onPress: () => void; isDisabled: boolean }) {
  const { t } = useTranslation('common');
  const { data: bonus } = api.user.bonus.program.useGetBonusForKycProgramDetailsQuery();
  const type = bonus?.type === 'metaAccount' ? 'welcome' : 'deposit';
  return (
    <Notification
      {...press}
      icon="Bonus"
      title={t('verification_info.completeBonusKyc')}
      subtitle={t('verification_info.completeBonusKycSubtitle', {
        bonusSum: bonus ? sumOf(bonus) : '',
        bonusType: bonus ? t(`verification_info.bonusTypes.${type}`) : '',
      })}
    />
  );
}
