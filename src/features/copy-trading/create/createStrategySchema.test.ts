import { createStrategySchema, FIRST_VALUES, toRequest } from './createStrategySchema';

const FILLED = {
  ...FIRST_VALUES,
  strategyName: 'Calm Seas',
  tradingAccount: 101,
  tradesHistoryForm: '2024-03-15T00:00:00.000Z',
  minInvestment: '250',
  strategyDescription: 'Slow and steady',
};

const WHOLE = 'Amount must be a whole number';
const OVER_100 = 'Amount should not exceed 100';

const performanceFee = (percentage: string, isOn = true) => ({
  performanceFee: { isOn, percentage, partnerShareInPercentage: '5' },
});
const entryFee = (type: string, amount: string, partnerShareInPercentage = '5') => ({
  entryFee: { isOn: true, type, amount, partnerShareInPercentage },
});

test.each<[object, string | undefined]>([
  [{ strategyName: 'ذهب Gold #1?' }, undefined],
  [{ strategyName: 'A' }, 'strategyName: Field content is too short'],
  [{ strategyName: 'calm-seas' }, 'strategyName: Symbol disallowed'],
  [{ minInvestment: '0.5' }, undefined],
  [{ minInvestment: '01' }, 'minInvestment: Invalid number format'],
  [{ minInvestment: '1.' }, 'minInvestment: Invalid number format'],
  [{ minInvestment: '1.000' }, 'minInvestment: Invalid number format'],
  [performanceFee('0'), `performanceFee.percentage: ${WHOLE}`],
  [performanceFee('2.5'), `performanceFee.percentage: ${WHOLE}`],
  [performanceFee('2.5', false), undefined],
  [entryFee('amountInUsd', '150'), undefined],
  [entryFee('percentage', '100'), undefined],
  [entryFee('percentage', '101'), `entryFee.amount: ${OVER_100}`],
  [entryFee('amountInUsd', '5', '101'), `entryFee.partnerShareInPercentage: ${OVER_100}`],
])('the error for %j is: %s', (change, expected) => {
  const issue = createStrategySchema.safeParse({ ...FILLED, ...change }).error?.issues[0];
  expect(issue && `${issue.path.join('.')}: ${issue.message}`).toBe(expected);
});

test('sends zeros for sections that are switched off, and no password', () => {
  const values = createStrategySchema.parse({
    ...FILLED,
    minInvestment: ',5',
    showOpenTradesForInvestors: true,
    ...performanceFee('20', false),
    password: { isOn: false, password: 'Follow123', numberOfActivations: '3', passwordDescription: 'Ask' },
  });
  const request = toRequest(values, { fileName: 'logo.png', type: 'image/png', data: 'AA==' });

  expect(request.calc).toEqual({
    minInvestment: 0.5,
    startedAt: '2024-03-15T00:00:00.000Z',
    performanceFee: { percentage: 0, partnerShareInPercentage: 0 },
    entryFee: { amount: 0, partnerShareInPercentage: 0, type: 'none' },
    subscriptionFee: { amountInUsd: 0, partnerShareInPercentage: 0, period: 'none' },
  });
  expect(request).toMatchObject({
    access: 'public',
    allowClosingOfOpenTrades: false,
    showOpenTradesForInvestors: true,
  });
  expect(Object.keys(request).filter((key) => key.startsWith('password'))).toEqual([]);
});
