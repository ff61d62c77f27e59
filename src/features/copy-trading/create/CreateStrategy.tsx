import { zodResolver } from '@hookform/resolvers/zod';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Controller, useWatch } from 'react-hook-form';
import { api } from '@/api';
import { isRequired } from '@/core/forms/messages';
import { useValidatedForm } from '@/core/forms/useValidatedForm';
import { useAction } from '@/core/hooks';
import { BottomTabsScreens, MainStackScreens } from '@/core/navigation/routes';
import { dateKit, type Photo, pickPhoto, showToastMessage } from '@/core/utils';
import { type TextKey, Trans, useTranslation } from '@/i18n';
import {
  Box,
  DatePickerInput,
  FormInput,
  FormPage,
  InputLock,
  Separator,
  SubmitButton,
  Text,
  useSheet,
} from '@/ui/kit';
import { SwitchOption } from '@/ui/sheets';
import { TermsLink } from '../components/TermsLink';
import { ChoiceField } from './ChoiceField';
import {
  type CreateStrategyFormValues,
  createStrategySchema,
  FIRST_VALUES,
  toRequest,
} from './createStrategySchema';
import { MyStrategiesSheet } from './MyStrategiesSheet';
import { SelectStrategyCoefficient, SelectTradingAccount, StrategyLogoSelect } from './pickers';
import {
  DESCRIPTION_FIELD,
  EntryFeeInputs,
  PasswordProtectedInputs,
  PerformanceFeeInputs,
  type StrategyForm,
  SubscriptionFeeInputs,
} from './sections';

const resolver = zodResolver(createStrategySchema);

const MANAGER_TAB = { screen: BottomTabsScreens.CopyTrade, params: { targetTabId: 3 } };

/** Turns one of the user's trading accounts into a strategy. */
export function CreateStrategy() {
  const { t } = useTranslation('copyTrading');
  const { navigate } = useNavigation();
  const form = useValidatedForm<CreateStrategyFormValues, CreateStrategyFormValues>(resolver, FIRST_VALUES);
  const [logo, setLogo] = useState<Photo>();
  const pickLogo = useAction({
    name: 'StrategyLogoSelect',
    perComponent: true,
    takesItsTime: true,
    perform: () => pickPhoto(),
    onSuccess: (photo) => photo && setLogo(photo),
  });

  const strategies = useSheet();
  const showManagerTab = () => navigate(MainStackScreens.MainBottomTabs, MANAGER_TAB, { pop: true });
  const create = useAction({
    name: 'CreateStrategy',
    perform: (values: CreateStrategyFormValues, logo: Photo) =>
      api.user.ct.manager.convertExistingAccount(toRequest(values, logo.file)),
    addsTo: api.user.ct.manager.getAllUrl,
    lookUp: {
      label: t('forMoneyManager.myStrategies'),
      // The message may come after the user has left the form.
      open: () => (strategies.current ? strategies.current.present() : showManagerTab()),
    },
    invalidates: [api.user.ct.manager.getAllUrl, api.user.meta.account.getAllUrl],
    onward: showManagerTab,
  });
  const handleCreateStrategy = form.handleSubmit((values) =>
    logo
      ? create.run(values, logo)
      : showToastMessage({ type: 'error', title: t('forMoneyManager.logoError') }),
  );

  return (
    <FormPage title={t('forMoneyManager.createStrategy')} backgroundColor="mainBackground" bottomOffset={20}>
      <Box gap="s20" paddingVertical="s16">
        <InputLock when={create.isBusy}>
          <StrategyLogoSelect logo={logo} isLoading={pickLogo.isBusy} onPress={pickLogo.run} />
          <Text variant="primary21-600" accessibilityRole="header">
            {t('strategyDetails.connectToStrategySheet.basic')}
          </Text>
          <BasicInputs form={form} />
          <Separator />
          <PasswordProtectedInputs form={form} />
          <Separator />
          <PerformanceFeeInputs form={form} />
          <SubscriptionFeeInputs form={form} />
          <EntryFeeInputs form={form} />
          <Separator />
          <Text variant="secondary13-400">
            <Trans
              i18nKey="copyTrading:forMoneyManager.termsCoditionsConfirmation"
              components={{ 1: <TermsLink /> }}
            />
          </Text>
          <Obstacle form={form} />
          <InputLock when={pickLogo.isBusy}>
            <SubmitButton control={form.control} onPress={handleCreateStrategy}>
              {t('forMoneyManager.createStrategy')}
            </SubmitButton>
          </InputLock>
        </InputLock>
      </Box>
      <MyStrategiesSheet ref={strategies} />
    </FormPage>
  );
}

/** The headings of the fields and sections that can be missing or wrong, by their names in the form. */
const HEADINGS: Record<string, TextKey> = {
  strategyName: 'copyTrading:forMoneyManager.strategyName',
  tradingAccount: 'copyTrading:forMoneyManager.tradingAccount',
  tradesHistoryForm: 'copyTrading:forMoneyManager.tradesHistoryForm',
  minInvestment: 'copyTrading:forMoneyManager.minInvestment',
  strategyDescription: 'copyTrading:forMoneyManager.strategyDescription',
  password: 'copyTrading:forMoneyManager.passwordProtected',
  performanceFee: 'copyTrading:strategyDetails.connectToStrategySheet.perf_fee',
  subscriptionFee: 'copyTrading:strategyDetails.connectToStrategySheet.subscription_fee',
  entryFee: 'copyTrading:strategyDetails.connectToStrategySheet.entry_fee',
};

/**
 * Says why the button below is disabled. The form is so long that the field may be out of sight, and a field that the
 * user has passed over shows no error.
 */
function Obstacle({ form: { control } }: { form: StrategyForm }) {
  const { t } = useTranslation();
  const values: Record<string, unknown> = useWatch({ control });
  const issue = createStrategySchema.safeParse(values).error?.issues[0];
  const field = String(issue?.path[0]);
  const heading = HEADINGS[field];
  if (!issue || !heading) return null;
  return (
    <Text variant="secondary13-400" color="grayTitles">
      {!values[field]
        ? isRequired(heading)
        : // Only the password has no message, because its field shows a list of rules.
          `${t(heading)}: ${issue.message || t('common:forms.errors.too_short')}`}
    </Text>
  );
}

function BasicInputs({ form: { control, setValue } }: { form: StrategyForm }) {
  const { t } = useTranslation('copyTrading');
  return (
    <>
      <FormInput
        control={control}
        name="strategyName"
        label={t('forMoneyManager.strategyName')}
        placeholder={t('forMoneyManager.strategyName')}
        maxLength={16}
      />
      <Controller
        control={control}
        name="widthdrawalPolicy"
        render={({ field: { value, onChange } }) => (
          <ChoiceField
            label={t('forMoneyManager.widthdrawalPolicy')}
            header={t('forMoneyManager.selectWithdrawalPolicy')}
            tooltipText={t('forMoneyManager.tooltips.withdrawalPolicy')}
            options={[
              { value: 'onlyProfit', title: t('forMoneyManager.withdrawalPoliciesOptions.onlyProfit') },
              { value: 'noLimit', title: t('forMoneyManager.withdrawalPoliciesOptions.noLimit') },
            ]}
            value={value}
            onChange={onChange}
          />
        )}
      />
      <Controller
        control={control}
        name="tradingAccount"
        render={({ field: { value, onChange } }) => (
          <SelectTradingAccount value={value} onChange={onChange} />
        )}
      />
      <DatePickerInput
        title={t('forMoneyManager.tradesHistoryForm')}
        label={t('forMoneyManager.tradesHistoryForm')}
        placeholder="DD.MM.YYYY"
        tooltipText={t('forMoneyManager.tooltips.tradesHistoryFrom')}
        maximumDate={dateKit().subtract(1, 'day').toDate()}
        onChangeText={(day) => setValue('tradesHistoryForm', day, { shouldValidate: true })}
      />
      <Controller
        control={control}
        name="strategyAvailability"
        render={({ field: { value, onChange } }) => (
          <ChoiceField
            label={t('forMoneyManager.strategyAvailability')}
            tooltipText={t('forMoneyManager.tooltips.strategyAvailability')}
            options={[
              { value: 'all', title: t('forMoneyManager.strategyAvailabilityOptions.allUsers') },
              { value: 'onlyReferrals', title: t('forMoneyManager.strategyAvailabilityOptions.myNetwork') },
            ]}
            value={value}
            onChange={onChange}
          />
        )}
      />
      <FormInput
        control={control}
        name="minInvestment"
        label={t('forMoneyManager.minInvestment')}
        placeholder={t('forMoneyManager.minInvestment')}
        keyboardType="decimal-pad"
      />
      <Controller
        control={control}
        name="strategyCoefficient"
        render={({ field: { value, onChange } }) => (
          <SelectStrategyCoefficient value={value} onChange={onChange} />
        )}
      />
      {(['allowClosingOfOpenTrades', 'showOpenTradesForInvestors'] as const).map((name) => (
        <Controller
          key={name}
          control={control}
          name={name}
          render={({ field: { value, onChange } }) => (
            <SwitchOption label={t(`forMoneyManager.${name}`)} value={value} onChangeValue={onChange} />
          )}
        />
      ))}
      <FormInput
        {...DESCRIPTION_FIELD}
        control={control}
        name="strategyDescription"
        label={t('forMoneyManager.strategyDescription')}
        placeholder={t('forMoneyManager.description')}
      />
    </>
  );
}
