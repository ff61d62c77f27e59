import { useState } from 'react';
import { areAwaited, useParams } from '@/core/hooks';
import { convertAmount, formatMoney, formatWithCode, getUnitCurrency, isAccount } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, Button, Disc, Icon, Pill, Screen } from '@/ui/kit';
import { SelectUnit } from '@/ui/sheets';
import { RV, useTheme } from '@/ui/theme';
import { CurrencyInput } from '../components/CurrencyInput';
import { AmountCaption, ServerDownCaption } from '../components/parts';
import { isOwnUnit, isServerDown, type OwnUnit, useFreshUnit } from '../units';
import { useConversionRate, withoutMissingRate } from '../useConversionRate';
import { PaymentScreenContainer } from '../wizard/PaymentScreenContainer';
import { needsRate, orderOf, pick, quickAmounts, type Sides, swap, transferErrors } from './transferRules';
import { useTransferAction } from './useTransferAction';

const currencyOf = (unit?: OwnUnit) => (unit ? getUnitCurrency(unit) : 'USD');

export function InternalTransferScreen() {
  const { t } = useTranslation('internalTransfer');
  const { colors } = useTheme();
  const { unit } = useParams('InternalTransfer');
  const [picked, setPicked] = useState<Sides>({ from: isOwnUnit(unit) ? unit : undefined });
  /** `undefined` until the user has touched the field. */
  const [entered, setEntered] = useState<number | null>();

  const sides = { from: useFreshUnit(picked.from), to: useFreshUnit(picked.to) };
  const { from, to } = sides;
  const amount = entered ?? null;
  const rate = useConversionRate(currencyOf(from), currencyOf(to));
  const errors = transferErrors(sides, amount, rate.data);
  const order = orderOf(sides, amount, rate.data);
  const rates = needsRate(to) ? [rate] : withoutMissingRate([rate]);
  // After a transfer, only the target is still chosen. A rate that cannot be read would look like a failed transfer.
  const termsQueries = from && to ? rates : [];

  const action = useTransferAction(order, areAwaited(...termsQueries), () => {
    setPicked((before) => ({ to: before.to }));
    setEntered(undefined);
  });
  const change = (next: Sides) => {
    action.forgetConfirmations();
    setPicked(next);
  };

  const picker = (side: keyof Sides) => (
    <SelectUnit
      operationType="transaction"
      direction={side}
      label={t(side)}
      skipRefetch={side === 'to'}
      selectedUnit={sides[side]}
      onUnitSelect={(chosen) => isOwnUnit(chosen) && change(pick(sides, side, chosen))}
      error={errors[side]}
      caption={<SideCaption unit={sides[side]} />}
    />
  );

  return (
    <Screen title="Internal Transfer" edgeToEdge>
      <PaymentScreenContainer
        followsKeyboard
        button={{ label: t('transfer'), disabled: !order, onPress: action.press }}
        termsQueries={termsQueries}
        isSending={action.isBusy}
      >
        <Box gap="s4">
          {picker('from')}
          <Button alignSelf="center" accessibilityLabel={t('swap')} onPress={() => change(swap(sides))}>
            <Disc size={RV(44)} backgroundColor="card">
              <Icon name="Direction" height={RV(22)} color={colors.green} />
            </Disc>
          </Button>
          {picker('to')}
        </Box>
        <Box gap="s8">
          <CurrencyInput
            label={t('amount')}
            currency={currencyOf(from)}
            value={amount}
            error={entered === undefined ? undefined : errors.amount}
            onChange={setEntered}
            onBlur={() => setEntered((before) => before ?? null)}
          />
          {from && to && currencyOf(from) !== currencyOf(to) && (
            <AmountCaption
              label={t('in_unit_currency', {
                unit: t(isAccount(to) ? 'common:units.account' : 'common:units.wallet').toLowerCase(),
              })}
              amount={formatMoney(convertAmount(amount ?? 0, rate.data ?? Number.NaN), {
                currency: currencyOf(to),
              })}
            />
          )}
        </Box>
        {from && from.balance >= 0.01 && <AmountPercentages unit={from} onSelect={setEntered} />}
        {action.sheets}
      </PaymentScreenContainer>
    </Screen>
  );
}

function SideCaption({ unit }: { unit?: OwnUnit }) {
  const { t } = useTranslation('funds');
  if (!unit) return null;
  return (
    <>
      <AmountCaption label={t('overview.balance')} amount={formatWithCode(unit.balance, currencyOf(unit))} />
      {isServerDown(unit) && <ServerDownCaption of="transfer" />}
    </>
  );
}

function AmountPercentages({ unit, onSelect }: { unit: OwnUnit; onSelect: (amount: number) => void }) {
  const { t } = useTranslation('common');
  const { all, parts } = quickAmounts(unit.balance);
  const whole = (amount: number) => `${formatMoney(amount, { maxFractionDigits: 0 })} ${currencyOf(unit)}`;
  const chips = [{ share: 1, amount: all }, ...parts];
  return (
    <Box flexDirection="row" flexWrap="wrap" gap="s8">
      {chips.map(({ share, amount }) => (
        <Button key={share} onPress={() => onSelect(amount)}>
          <Pill
            paddingHorizontal="s14"
            paddingVertical="s8"
            text={share === 1 ? t('all') : whole(amount)}
            color="darkGreenTag"
            backgroundColor="darkGreenTagBackground"
          />
        </Button>
      ))}
    </Box>
  );
}
