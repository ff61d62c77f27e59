import { useNavigation } from '@react-navigation/native';
import type { BonusProgram } from '@/api';
import { useLocalizable, useRegulation } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { formatMoney } from '@/core/utils';
import { getRequiredLots, getValidityText } from '@/features/promotions';
import { useTranslation } from '@/i18n';
import { Box, Card, Icon, InfoItem, Separator, Text, TierBonus } from '@/ui/kit';
import { RV, useTheme } from '@/ui/theme';
import { Link, Note } from '../components/parts';
import { getBonusCredit, getMinDepositToGetCredited } from './bonusRules';

interface BonusInfoBlockProps {
  bonus: BonusProgram;
  /** The amount that arrives in the account. */
  amount: number;
  /** If `false`, the reason stands beside the button below. */
  isBonusAvailableForPsp: boolean;
}

export function BonusInfoBlock({ bonus, amount, isBonusAvailableForPsp }: BonusInfoBlockProps) {
  const { t } = useTranslation('payments');
  const { kycStatus } = useRegulation();
  const credit = getBonusCredit(amount, bonus);
  const threshold = getMinDepositToGetCredited(bonus) ?? 0;
  const { currency } = bonus;
  return (
    <>
      {kycStatus !== 'verified' && <Note>{t('complete_kyc_for_bonus')}</Note>}
      <BonusCard bonus={bonus} toBeCredited={credit} />
      <InfoItem name={t('promo.to_be_credited')} value={formatMoney(credit, { currency })} />
      {isBonusAvailableForPsp && amount < threshold && (
        <Note>{t('promo.deposit_should_be_bigger', { amount: formatMoney(threshold, { currency }) })}</Note>
      )}
    </>
  );
}

function BonusCard({ bonus, toBeCredited }: { bonus: BonusProgram; toBeCredited: number }) {
  const { t } = useTranslation('promotions');
  const { colors } = useTheme();
  const { navigate } = useNavigation();
  const localize = useLocalizable();
  const { value, workOffAmountPerLot, leverage, maxNumberOfActivations } = bonus;
  const money = (amount?: number) => amount && formatMoney(amount, { currency: bonus.currency });

  const flatValue = bonus.tiersBased ? undefined : value;
  const isRepeatable = !bonus.purchasedInMarket && (maxNumberOfActivations ?? 0) > 1;
  const rows = [
    bonus.transactionValueType === 'fixedAmount'
      ? { name: t('bonus_amount'), value: money(flatValue) }
      : { name: t('bonus_percentage'), value: flatValue && `${flatValue}%` },
    {
      name: t('funds:overview.bonusAdditionalInfo.lotsToTrade'),
      value: workOffAmountPerLot && String(getRequiredLots({ value: toBeCredited, workOffAmountPerLot })),
    },
    { name: t('bonus_validity'), value: getValidityText(bonus) },
    { name: t('min_deposit'), value: money(getMinDepositToGetCredited(bonus)) },
    { name: t('getBonus.fixedLeverage'), value: leverage && `1:${leverage}` },
    { name: t('max_credit_value'), value: money(bonus.maxCreditValue) },
    {
      name: t('bonus_claimed'),
      value: isRepeatable && `${bonus.currentNumberOfActivations ?? 0}/${maxNumberOfActivations}`,
    },
  ];

  return (
    <Card gap="s12">
      <Box flexDirection="row" alignItems="center" gap="s10">
        <Icon name="BonusCircle" height={RV(28)} color={colors.green} />
        <Text flex={1} variant="secondary17-600" numberOfLines={2}>
          {localize(bonus.displayName)}
        </Text>
      </Box>
      <Separator />
      {bonus.tiersBased && (
        <>
          <TierBonus bonus={bonus} variant="card" />
          <Separator />
        </>
      )}
      {rows.map((row) =>
        row.value ? <InfoItem key={row.name} name={row.name} value={String(row.value)} /> : null,
      )}
      <Link
        onPress={() =>
          navigate(MainStackScreens.BonusDetails, { bonus: { bonusProgram: bonus, status: 'active' } })
        }
      >
        {t('common:learn_more')}
      </Link>
    </Card>
  );
}
