import { z } from 'zod';
import type { CtCreateStrategyRequest, MFileRef } from '@/api';
import { typedAmount } from '@/core/forms/rules';
import { translate } from '@/i18n';

const TOO_SHORT = { error: () => translate('common:forms.errors.too_short') };
const TOO_LONG = { error: () => translate('common:forms.errors.too_long') };
const OVER_100 = { error: () => translate('common:forms.errors.amount_should_not_exceed', { amount: 100 }) };

const description = z.string().min(2, TOO_SHORT).max(256, TOO_LONG);

const whole = z
  .string()
  .regex(/^[1-9]\d*$/, { error: () => translate('payments:field_errors.amount_must_be_integer') });

const isAtMost100 = (text: string) => !(Number(text) > 100);

/**
 * A part of the form with its own switch. Its fields are validated only while the switch is on, and are dropped from
 * the result while it is off.
 */
const section = <Fields extends z.ZodObject<{ isOn: z.ZodLiteral<true> }>>(on: Fields) =>
  z.discriminatedUnion('isOn', [z.object({ isOn: z.literal(false) }), on]);

const isOn = z.literal(true);

export const createStrategySchema = z.object({
  strategyName: z
    .string()
    .min(2, TOO_SHORT)
    .max(16, TOO_LONG)
    .regex(/^[\u0600-\u06FFa-zA-Z\d\s.!@#$%^&*(){}<>?/]*$/, {
      error: () => translate('common:forms.errors.symbol_disallowed'),
    }),
  widthdrawalPolicy: z.enum(['onlyProfit', 'noLimit']),
  tradingAccount: z.number(),
  tradesHistoryForm: z.string().min(1),
  strategyAvailability: z.enum(['all', 'onlyReferrals']),
  minInvestment: typedAmount(/^(0|[1-9]\d*)(\.\d+)?$/),
  strategyCoefficient: z.array(z.number()).min(1),
  allowClosingOfOpenTrades: z.boolean(),
  showOpenTradesForInvestors: z.boolean(),
  strategyDescription: description,
  password: section(
    z.object({
      isOn,
      // No message, because the list of password rules below the field already shows what is missing.
      password: z.string().min(8, { error: '' }),
      numberOfActivations: whole,
      passwordDescription: description,
    }),
  ),
  performanceFee: section(z.object({ isOn, percentage: whole, partnerShareInPercentage: whole })),
  subscriptionFee: section(
    z.object({
      isOn,
      period: z.enum(['week', 'month']),
      amountInUsd: whole,
      partnerShareInPercentage: whole,
    }),
  ),
  entryFee: section(
    z
      .object({
        isOn,
        type: z.enum(['amountInUsd', 'percentage']),
        amount: whole,
        partnerShareInPercentage: whole.refine(isAtMost100, OVER_100),
      })
      .refine(({ type, amount }) => type === 'amountInUsd' || isAtMost100(amount), {
        ...OVER_100,
        path: ['amount'],
      }),
  ),
});

export type CreateStrategyFormValues = z.infer<typeof createStrategySchema>;

/** The values of each section after its switch has been turned on or off. */
export const BLANK_SECTIONS = {
  password: { isOn: false, password: '', numberOfActivations: '', passwordDescription: '' },
  performanceFee: { isOn: false, percentage: '', partnerShareInPercentage: '' },
  subscriptionFee: { isOn: false, period: 'month', amountInUsd: '', partnerShareInPercentage: '' },
  entryFee: { isOn: false, type: 'amountInUsd', amount: '', partnerShareInPercentage: '' },
} as const;

export const FIRST_VALUES: Partial<CreateStrategyFormValues> = {
  strategyName: '',
  widthdrawalPolicy: 'noLimit',
  strategyAvailability: 'all',
  minInvestment: '',
  strategyCoefficient: [0.5, 1, 2],
  allowClosingOfOpenTrades: false,
  showOpenTradesForInvestors: false,
  strategyDescription: '',
  ...BLANK_SECTIONS,
};

/** Builds the request, which contains zeros for the fees that are switched off. */
export function toRequest(values: CreateStrategyFormValues, logo: MFileRef): CtCreateStrategyRequest {
  const { password, performanceFee, entryFee, subscriptionFee } = values;
  const agentsPart = (fee: { isOn: false } | { isOn: true; partnerShareInPercentage: string }) => ({
    partnerShareInPercentage: fee.isOn ? Number(fee.partnerShareInPercentage) : 0,
  });

  return {
    calc: {
      minInvestment: Number(values.minInvestment),
      startedAt: values.tradesHistoryForm,
      performanceFee: {
        percentage: performanceFee.isOn ? Number(performanceFee.percentage) : 0,
        ...agentsPart(performanceFee),
      },
      entryFee: {
        amount: entryFee.isOn ? Number(entryFee.amount) : 0,
        ...agentsPart(entryFee),
        type: entryFee.isOn ? entryFee.type : 'none',
      },
      subscriptionFee: {
        amountInUsd: subscriptionFee.isOn ? Number(subscriptionFee.amountInUsd) : 0,
        ...agentsPart(subscriptionFee),
        period: subscriptionFee.isOn ? subscriptionFee.period : 'none',
      },
    },
    name: values.strategyName,
    allowClosingOfOpenTrades: values.allowClosingOfOpenTrades,
    showOpenTradesForInvestors: values.showOpenTradesForInvestors,
    access: password.isOn ? 'protected' : 'public',
    coefficients: values.strategyCoefficient,
    description: values.strategyDescription,
    ...(password.isOn && {
      password: { password: password.password, maxNumberOfUsages: Number(password.numberOfActivations) },
      passwordDescription: password.passwordDescription,
    }),
    withdrawalPolicy: values.widthdrawalPolicy,
    id: values.tradingAccount,
    logo,
    area: values.strategyAvailability,
    startedAt: new Date().toISOString(),
  };
}
