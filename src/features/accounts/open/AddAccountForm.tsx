import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { Controller, useWatch } from 'react-hook-form';
import { api, type MetaAccountType } from '@/api';
import { needsSpecialSymbol } from '@/core/forms/tradingPassword';
import { useValidatedForm } from '@/core/forms/useValidatedForm';
import { useAction } from '@/core/hooks';
import { BottomTabsScreens, resetToMainBottomTabs } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Box, Button, FormInput, FormNewPassword, InputLock, Select, Text } from '@/ui/kit';
import { type AddAccountValues, createAddAccountFormResolver, toNewAccount } from './newAccount';
import { minimumDepositOf } from './openableTypes';

interface AddAccountFormProps {
  accountType: MetaAccountType;
  /** Whether the conditions of the type are still being fetched. */
  isAwaited: boolean;
}

export function AddAccountForm({ accountType, isAwaited }: AddAccountFormProps) {
  const { t } = useTranslation('addAccount');
  const navigation = useNavigation();
  const resolver = useMemo(() => createAddAccountFormResolver(accountType), [accountType]);
  const { control, handleSubmit, recheck } = useValidatedForm(resolver, {
    currency: accountType.currencies[0],
  });
  const [traderPassword, chosen] = useWatch({ control, name: ['traderPassword', 'currency'] });
  const currency = accountType.currencies.find((one) => one.currency === chosen?.currency);
  const enableSpecialCharacterRule = needsSpecialSymbol(accountType.platform);

  const creation = useAction({
    name: 'AddAccountForm',
    key: accountType.id,
    perform: async (values: AddAccountValues) => {
      const created = await api.user.meta.account.create(toNewAccount(accountType, values));
      if (!created?.server) throw new Error('The new account has no trade server');
    },
    advice: t('common:commonToastsErrors.checkAccounts'),
    invalidates: [api.user.meta.getInfoUrl, api.user.meta.account.getAllUrl],
    onward: () =>
      resetToMainBottomTabs(navigation, {
        screen: BottomTabsScreens.Home,
        params: { accountKind: accountType.isDemo ? 'demo' : 'real' },
      }),
  });

  return (
    <Box gap="s20">
      <InputLock when={creation.isBusy}>
        <FormInput
          control={control}
          name="name"
          label={t('addAccountForm.accountNameInput.title')}
          placeholder={t('addAccountForm.accountNameInput.placeholder')}
        />
        {accountType.isDemo ? (
          <FormInput
            control={control}
            name="startingBalance"
            inputMode="decimal"
            label={t('addAccountForm.startingBalanceInput.title')}
            placeholder={t('addAccountForm.startingBalanceInput.placeholder')}
          />
        ) : null}
        <Controller
          control={control}
          name="currency"
          render={({ field, fieldState }) => (
            <Box gap="s8">
              <Select
                label={t('addAccountForm.accountCurrencyInput.title')}
                placeholder={t('addAccountForm.accountCurrencyInput.placeholder')}
                data={accountType.currencies}
                value={field.value}
                onChange={field.onChange}
                onBlur={field.onBlur}
                getOptionLabel={({ currency }) => currency}
                getOptionValue={({ currency }) => currency}
                errorText={fieldState.error?.message}
              />
              <Text variant="secondary14-400">
                {`${t('minimumDeposit')} `}
                <Text variant="secondary14-400" color="green">
                  {currency ? minimumDepositOf(currency) : '-'}
                </Text>
              </Text>
            </Box>
          )}
        />
        <FormNewPassword
          control={control}
          name="traderPassword"
          autoComplete="off"
          label={t('addAccountForm.traderPasswordInput.title')}
          placeholder={t('addAccountForm.traderPasswordInput.placeholder')}
          tipText={t('traderPasswordTip')}
          enableSpecialCharacterRule={enableSpecialCharacterRule}
          onChangeText={() => recheck('investorPassword')}
        />
        <FormNewPassword
          control={control}
          name="investorPassword"
          autoComplete="off"
          label={t('addAccountForm.investorPasswordInput.title')}
          placeholder={t('addAccountForm.investorPasswordInput.placeholder')}
          tipText={t('investorPasswordTip')}
          optional
          enableSpecialCharacterRule={enableSpecialCharacterRule}
          compareField={{ name: t('addAccountForm.traderPasswordInput.title'), value: traderPassword }}
        />
        <FormInput
          control={control}
          name="referralCode"
          autoCorrect={false}
          label={t('addAccountForm.referralCodeInput.title')}
          placeholder={t('addAccountForm.referralCodeInput.placeholder')}
        />
      </InputLock>
      <Button
        variant="primary"
        size="lg"
        loading={isAwaited || creation.isBusy}
        onPress={handleSubmit(creation.run)}
      >
        {t('addAccountForm.create')}
      </Button>
    </Box>
  );
}
