import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useRef } from 'react';
import { z } from 'zod';
import { api, type Wallet } from '@/api';
import { requiredText } from '@/core/forms/rules';
import { useValidatedForm } from '@/core/forms/useValidatedForm';
import { useAction } from '@/core/hooks';
import { processError, showToastMessage } from '@/core/utils';
import { translate, useTranslation } from '@/i18n';
import {
  BottomSheetCustom,
  Button,
  FormInput,
  Icon,
  SheetContent,
  Standstill,
  SubmitButton,
  Text,
  useSheet,
} from '@/ui/kit';
import { COLORS } from '@/ui/theme';

/** The whole text must be the number: read only as far as its comma, "1,200" would send 1. */
const DECIMAL = /^\s*-?(\d+\.?\d*|\.\d+)\s*$/;

const createWithdrawToWalletFormSchema = (commission: number) =>
  z.object({
    amount: requiredText('settings:partnershipSection.amountInUsd')
      .regex(DECIMAL, { error: () => translate('common:forms.errors.invalid_number_format') })
      .transform(Number)
      .refine((amount) => amount <= commission, {
        error: () => translate('settings:partnershipSection.withdrawToWalletErrorFunds', { commission }),
        abort: true,
      })
      .refine((amount) => amount > 0, {
        error: () => translate('common:forms.errors.amount_should_be_greater', { amount: 0 }),
      }),
  });

function idOf(wallets: Wallet[], type: Wallet['type']) {
  const wallet = wallets.find((one) => one.type === type);
  if (!wallet) throw new Error(`There is no ${type} wallet`);
  return wallet.id;
}

/** Moves commission into the primary wallet; not before it is known how much there is. */
export function WithdrawToWallet({ availableToWithdraw }: { availableToWithdraw?: number }) {
  const { t } = useTranslation('settings');
  const sheet = useSheet();
  const { control, handleSubmit, getValues, trigger } = useValidatedForm(
    zodResolver(createWithdrawToWalletFormSchema(availableToWithdraw ?? 0)),
    { amount: '' },
  );
  // The amount stays in the form, and the balance may have fallen below it.
  useEffect(() => {
    if (availableToWithdraw !== undefined && getValues('amount')) trigger('amount');
  }, [availableToWithdraw, getValues, trigger]);

  const isMoneyAskedFor = useRef(false);
  const withdraw = useAction({
    name: 'WithdrawToWallet',
    key: 'commission',
    movesMoney: true,
    perform: async (amountInUsd: number) => {
      isMoneyAskedFor.current = false;
      // Asked anew: the commission wallet may be younger than the list that the app holds.
      const wallets = await api.user.wallet.getAll();
      const [from, to] = [idOf(wallets, 'commission'), idOf(wallets, 'primary')];
      isMoneyAskedFor.current = true;
      return api.user.funds.fromWalletToWallet(from, to, { amountInUsd });
    },
    onSuccess: () =>
      showToastMessage({ type: 'success', title: t('partnershipSection.withdrawToWalletSuccess') }),
    onward: () => sheet.current?.dismiss(),
    onFailure: (failure) => {
      if (isMoneyAskedFor.current) return false;
      // Nothing has moved, so there is no history to look at first.
      processError(failure);
      return true;
    },
  });

  return (
    <>
      <Button
        variant="primary"
        size="md"
        gap="s8"
        disabled={availableToWithdraw === undefined}
        onPress={() => sheet.current?.present()}
      >
        <Icon name="VerticalArrowDown" width={18} color={COLORS.white} />
        <Text variant="secondary15-500" color="textInverted">
          {t('partnershipSection.withdrawToWallet')}
        </Text>
      </Button>
      <BottomSheetCustom ref={sheet} header={t('partnershipSection.enterAmount')}>
        <SheetContent gap="s24">
          <Standstill when={withdraw.isBusy}>
            <FormInput
              asBottomSheet
              control={control}
              name="amount"
              label={t('partnershipSection.amountInUsd')}
              placeholder={t('partnershipSection.amount')}
              keyboardType="number-pad"
            />
            <SubmitButton control={control} onPress={handleSubmit(({ amount }) => withdraw.run(amount))}>
              {t('partnershipSection.submit')}
            </SubmitButton>
          </Standstill>
        </SheetContent>
      </BottomSheetCustom>
    </>
  );
}
