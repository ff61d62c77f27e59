import { scriptBackend } from '@/core/http/scriptedBackend';
import { setFxToken } from '@/core/stores/auth';
import { initCalls } from './initCalls';
import { useCallsAuthentication } from './useCallsAuthentication';

const identity = () => useCallsAuthentication.getState();

it('leaves nobody with the identity of whose session expired before theirs', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  let hasTokens = false;
  scriptBackend(({ path }) => {
    if (path.includes('getCurrentUserInfo')) return { body: { id: 2, firstName: 'Ben', lastName: 'Lee' } };
    if (path.includes('rights')) return { body: { featureRights: { allowCalls: true } } };
    return hasTokens ? { body: { token: 'of Ben' } } : { status: 500 };
  });
  identity().signIn('1', 'Ann Kay', 'of Ann');
  setFxToken('session of Ben');

  await initCalls();
  expect(identity()).toMatchObject({ userId: null, token: null });
  hasTokens = true;
  await initCalls();
  expect(identity()).toMatchObject({ userId: '2', userName: 'Ben Lee', token: 'of Ben' });
});
