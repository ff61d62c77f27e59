import { act, renderHook } from '@testing-library/react';
import type { UserInfo } from '@/api';
import { queryClient } from '@/core/http/queryClient';
import { setAccounts, useAccountsStore } from '@/core/stores/accounts';
import { getFxToken, setFxToken, useAuth } from '@/core/stores/auth';
import { getUser, setUser } from '@/core/stores/userInfo';
import { push } from '@/platform/push';
import { useBiometrics } from './useBiometrics';
import { useCreateLinkWithToken } from './useCreateLinkWithToken';
import { useLogout } from './useLogout';

it("useLogout clears the user's data, but the PIN only on request", () => {
  push.start('app');
  push.login('1');
  setFxToken('token');
  useAuth.getState().setPin('1234');
  setUser({ id: 1 } as UserInfo);
  setAccounts([]);
  queryClient.setQueryData(['/api.x'], 'cached');
  const [logout] = renderHook(useLogout).result.current;

  logout();
  expect([getFxToken(), getUser(), queryClient.getQueryCache().getAll()]).toEqual([null, null, []]);
  expect([useAccountsStore.getState().accounts, globalThis.device.push.externalId]).toEqual([[], null]);
  expect(useAuth.getState().pin).toBe('1234');
  logout(true);
  expect(useAuth.getState().pin).toBeNull();
});

it('useBiometrics prompts the user only if the device supports biometrics', async () => {
  const ask = async () => {
    const { result } = renderHook(useBiometrics);
    await act(async () => {});
    return [result.current.biometricType, await result.current.promptBiometric()];
  };
  const errors = globalThis.device.errors.length;
  expect(await ask()).toEqual([null, { success: false, error: 'Biometric authentication failed' }]);
  globalThis.device.biometrics = { kind: 'face', answer: true };
  expect(await ask()).toEqual(['FaceID', { success: true }]);
  expect(globalThis.device.errors).toHaveLength(errors);
  globalThis.device.biometrics = { kind: 'fingerprint', answer: false };
  expect(await ask()).toEqual(['TouchID', { success: false, error: 'User cancelled biometric prompt' }]);
  expect(globalThis.device.errors.at(-1)?.attributes).toEqual({ namespace: 'useBiometrics' });
});

it('useCreateLinkWithToken returns links with the current session token', () => {
  act(() => setFxToken('a b'));
  const link = (request: Parameters<typeof useCreateLinkWithToken>[0]) =>
    renderHook(() => useCreateLinkWithToken(request)).result;
  expect(link({ baseUrl: '/api.x/42', queryParams: { bonusProgramId: 7 } }).current).toBe(
    `${location.origin}/api.x/42?bonusProgramId=7&token=a%20b`,
  );
  expect(link({ baseUrl: '/api.x/{area}/id', pathParams: { area: 'a/b', id: 'a b' } }).current).toBe(
    `${location.origin}/api.x/a%2Fb/a%20b?token=a%20b`,
  );
  expect(link({ baseUrl: '.elsewhere.example/' }).current).toBeNull();
  const following = link({ baseUrl: '/api.x' });
  act(() => setFxToken('renewed'));
  expect(following.current).toBe(`${location.origin}/api.x?token=renewed`);
  act(() => useAuth.getState().clearFxToken());
  expect(following.current).toBeNull();
});
