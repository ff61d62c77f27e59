import { act, renderHook } from '@testing-library/react';
import type { CompleteScreenStrategy } from '../providers/strategies';
import { useMoneyRequest } from './useMoneyRequest';

test('an answer that its provider cannot read does not leave the person at a button that pays again', async () => {
  const finish = jest.fn();
  // Its texts are read only for a person who has left.
  const { result } = renderHook(() => useMoneyRequest({} as CompleteScreenStrategy, finish));
  await act(async () => result.current.send({ perform: async () => '<', onward: JSON.parse }));
  expect(finish.mock.calls).toEqual([[{ status: 'error', isUncertain: true }]]);
});
