import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect } from 'react';
import { z } from 'zod';
import { api, type Wallet } from '@/api';
import { requiredText, typedAmount } from '@/core/forms/rules';
import { useValidatedForm } from '@/core/forms/useValidatedForm';
import { useAction } from '@/core/hooks';
import { showToastMessage } from '@/core/utils';
import { translate, useTranslation } from '@/i18n';
import {
  BottomSheetCustom,
  Button,
  FormInput,
  Icon,
  InputLock,
  SheetContent,
  SubmitButton,
  Text,
  useSheet,
} from '@/ui/kit';
import { COLORS } from '@/ui/theme';

const createWithdrawToWalletFormSchema = (commission: number) =>
  z.object({
    amount: typedAmount(/^-?\d+\.?\d*$/, requiredText('settings:partnershipSection.amountInUsd'))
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

/** Moves commission into the primary wallet. The button is disabled until the available amount has loaded. */
export function WithdrawToWallet({ availableToWithdraw }: { availableToWithdraw?: number }) {
  const { t } = useTranslation('settings');
  const sheet = useSheet();
  const { control, handleSubmit, getValues, trigger } = useValidatedForm(
    zodResolver(createWithdrawToWalletFormSchema(availableToWithdraw ?? 0)),
    { amount: '' },
  );
  // The entered amount stays in the form, so it is validated again when the balance has changed.
  useEffect(() => {
    if (availableToWithdraw !== undefined && getValues('amount')) trigger('amount');
  }, [availableToWithdraw, getValues, trigger]);

  const withdraw = useAction({
    name: 'WithdrawToWallet',
    key: 'commission',
    movesMoney: true,
    perform: async (amountInUsd: number) => {
      // Fetched again, because the commission wallet may be newer than the cached list of wallets.
      const wallets = await api.user.wallet.getAll();
      const [from, to] = [idOf(wallets, 'commission'), idOf(wallets, 'primary')];
      return api.user.funds.fromWalletToWallet(from, to, { amountInUsd });
    },
    onSuccess: () =>
      showToastMessage({ type: 'success', title: t('partnershipSection.withdrawToWalletSuccess') }),
    onward: () => sheet.current?.dismiss(),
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
          <InputLock when={withdraw.isBusy}>
            <FormInput
              asBottomSheet
              control={control}
              name="amount"
              label={t('partnershipSection.amountInUsd')}
              placeholder={t('partnershipSection.amount')}
              keyboardType="decimal-pad"
            />
            <SubmitButton control={control} onPress={handleSubmit(({ amount }) => withdraw.run(amount))}>
              {t('partnershipSection.submit')}
            </SubmitButton>
          </InputLock>
        </SheetContent>
      </BottomSheetCustom>
    </>
  );
}
