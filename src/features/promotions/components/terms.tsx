import type { BonusProgram, BonusProgramToUser, BonusVoucher } from '@/api';
import { formatUsd } from '@/core/utils';
import { translate, useTranslation } from '@/i18n';
import { Box, InfoItem, Picture } from '@/ui/kit';
import { getBonusAmount, getVoucherRequiredLots } from '../bonuses';
import { useProgrammePicture } from '../queries';

export const isPercent = ({ transactionValueType }: BonusProgram) => transactionValueType === 'percent';

export const inDollars = (amount?: number) => formatUsd(amount ?? 0);

export function getLotsText(voucher: BonusVoucher) {
  const lots = getVoucherRequiredLots(voucher);
  return translate('funds:trade.lotsWithCount', { count: lots, lots });
}

interface TermProps {
  name: string;
  /** The row is rendered only if this is a string. */
  value: string | false | 0 | null | undefined;
  large?: boolean;
}

/** A row in the terms of a bonus. */
export const Term = ({ name, value, large }: TermProps) =>
  typeof value === 'string' ? (
    <InfoItem name={name} value={value} textVariant={large ? 'secondary17-400' : undefined} />
  ) : null;

/** The amount or percentage of a bonus without tiers. */
export function BonusValue({ bonus, large }: { bonus: BonusProgramToUser; large?: boolean }) {
  const { t } = useTranslation('promotions');
  const { currency, value } = bonus.bonusProgram;
  if (isPercent(bonus.bonusProgram)) {
    return <Term large={large} name={t('getBonus.bonusPercent')} value={`${value ?? '–'} %`} />;
  }
  return (
    <>
      <Term large={large} name={t('getBonus.bonusAmount')} value={getBonusAmount(bonus, true)} />
      <Term
        large={large}
        name={t('payments:in_account_currency')}
        value={!!currency && currency !== 'USD' && getBonusAmount(bonus)}
      />
    </>
  );
}

export function ProgrammePicture({ programme, height }: { programme: BonusProgram; height: number }) {
  const uri = useProgrammePicture(programme);
  return (
    <Box height={height} backgroundColor="greyCards">
      {uri ? <Picture source={{ uri }} width="100%" height={height} fit="cover" /> : null}
    </Box>
  );
}
