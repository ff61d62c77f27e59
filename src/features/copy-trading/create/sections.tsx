import type { ReactNode } from 'react';
import { type FieldPath, useController } from 'react-hook-form';
import type { useValidatedForm } from '@/core/forms/useValidatedForm';
import { useTranslation } from '@/i18n';
import { FormInput, FormNewPassword, RadioGroupFormItem } from '@/ui/kit';
import { SwitchOption } from '@/ui/sheets';
import { ChoiceField } from './ChoiceField';
import { BLANK_SECTIONS, type CreateStrategyFormValues as Values } from './createStrategySchema';

export type StrategyForm = ReturnType<typeof useValidatedForm<Values, Values>>;

interface InForm {
  form: StrategyForm;
}

export const DESCRIPTION_FIELD = {
  multiline: true,
  maxLength: 256,
  autoCapitalize: 'sentences',
  style: { height: 88 },
} as const;

interface SectionProps extends InForm {
  name: keyof typeof BLANK_SECTIONS;
  label: string;
  children: ReactNode;
}

/** A switch that shows its fields while it is on. Turning the switch clears the fields. */
function Section({ form, name, label, children }: SectionProps) {
  const { field } = useController({ control: form.control, name: `${name}.isOn` });
  const turn = (isOn: boolean) => {
    form.setValue(name, { ...BLANK_SECTIONS[name] });
    form.clearErrors(name);
    field.onChange(isOn);
  };
  return (
    <>
      <SwitchOption label={label} value={field.value} onChangeValue={turn} />
      {field.value ? children : null}
    </>
  );
}

const WholeNumber = ({ form, name, label }: InForm & { name: FieldPath<Values>; label: string }) => (
  <FormInput control={form.control} name={name} label={label} placeholder={label} keyboardType="number-pad" />
);

export function PasswordProtectedInputs({ form }: InForm) {
  const { t } = useTranslation('copyTrading');
  const texts = 'forMoneyManager.passwordProtectedInputs';
  return (
    <Section form={form} name="password" label={t('forMoneyManager.passwordProtected')}>
      <FormNewPassword
        optional
        control={form.control}
        name="password.password"
        autoComplete="off"
        label={t(`${texts}.password`)}
        placeholder={t(`${texts}.password`)}
      />
      <WholeNumber
        form={form}
        name="password.numberOfActivations"
        label={t(`${texts}.passwordNumActivations`)}
      />
      <FormInput
        {...DESCRIPTION_FIELD}
        control={form.control}
        name="password.passwordDescription"
        label={t(`${texts}.passwordDescription`)}
        placeholder={t(`${texts}.passwordDescription`)}
        tipText={t(`${texts}.tooltip`)}
      />
    </Section>
  );
}

export function PerformanceFeeInputs({ form }: InForm) {
  const { t } = useTranslation('copyTrading');
  const texts = 'forMoneyManager.performanceFeeInputs';
  return (
    <Section form={form} name="performanceFee" label={t('strategyDetails.connectToStrategySheet.perf_fee')}>
      <WholeNumber form={form} name="performanceFee.percentage" label={t(`${texts}.perfFee`)} />
      <WholeNumber
        form={form}
        name="performanceFee.partnerShareInPercentage"
        label={t(`${texts}.agentFee`)}
      />
    </Section>
  );
}

export function SubscriptionFeeInputs({ form }: InForm) {
  const { t } = useTranslation('copyTrading');
  const texts = 'forMoneyManager.subscriptionFeeInputs';
  const { field: period } = useController({ control: form.control, name: 'subscriptionFee.period' });
  return (
    <Section
      form={form}
      name="subscriptionFee"
      label={t('strategyDetails.connectToStrategySheet.subscription_fee')}
    >
      <ChoiceField
        label={t(`${texts}.period`)}
        options={[
          { value: 'week', title: t(`${texts}.periods.weekly`) },
          { value: 'month', title: t(`${texts}.periods.monthly`) },
        ]}
        value={period.value}
        onChange={period.onChange}
      />
      <WholeNumber form={form} name="subscriptionFee.amountInUsd" label={t(`${texts}.amountInUsd`)} />
      <WholeNumber
        form={form}
        name="subscriptionFee.partnerShareInPercentage"
        label={t(`${texts}.agentFee`)}
      />
    </Section>
  );
}

export function EntryFeeInputs({ form }: InForm) {
  const { t } = useTranslation('copyTrading');
  const texts = 'forMoneyManager.entryFeeInputs';
  const { field: type } = useController({ control: form.control, name: 'entryFee.type' });
  return (
    <Section form={form} name="entryFee" label={t('strategyDetails.connectToStrategySheet.entry_fee')}>
      <RadioGroupFormItem
        radioButtons={[
          { id: 'amountInUsd', label: t('forMoneyManager.subscriptionFeeInputs.entryFeeTypes.inUSD') },
          { id: 'percentage', label: t('forMoneyManager.subscriptionFeeInputs.entryFeeTypes.inPercentage') },
        ]}
        selectedId={type.value}
        onPress={(chosen) => {
          type.onChange(chosen);
          form.recheck('entryFee.amount');
        }}
      />
      <WholeNumber
        form={form}
        name="entryFee.amount"
        label={t(`${texts}.${type.value === 'percentage' ? 'percent' : 'amount'}`)}
      />
      <WholeNumber form={form} name="entryFee.partnerShareInPercentage" label={t(`${texts}.agentFee`)} />
    </Section>
  );
}
