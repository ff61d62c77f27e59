/*
 * Checks that errors keep a useful message while queries, recovery links, request headers and
 * bodies stay out of them. The word "secret" stands in the places that must not get through.
 */
import { AxiosError, AxiosHeaders } from 'axios';
import { describeFailure } from './describeFailure';

const config = {
  url: '/api.x?pin=1234',
  headers: new AxiosHeaders({ 'FX-Token': 'secret' }),
  data: 'secret',
};

it.each([
  [new AxiosError('Network Error', 'ERR_NETWORK', config), '/api.x ERR_NETWORK Network Error'],
  [{ type: 'Bad', data: { message: 'Too short' }, pin: '1234' }, 'Bad: Too short'],
  ['502 Bad Gateway', '502 Bad Gateway'],
  [
    new Error('No file at https://a.example/api.x/7?token=secret&a=1'),
    'No file at https://a.example/api.x/7',
  ],
  ["/api.x?id=7&password=it's+secret failed", '/api.x failed'],
  ['brimora://guest/recovery-password/12/secret', 'brimora://guest/recovery-password'],
  [{ pin: '1234' }, 'Unknown failure'],
])('describes %s as "%s"', (failure, message) => {
  const error = describeFailure(failure);
  expect(error.message).toBe(message);
  // `JSON.stringify` would show a request attached to the error, but it omits the stack, which is
  // not enumerable and is therefore added.
  expect(JSON.stringify(error) + error.stack).not.toContain('secret');
});

it('returns an error without secrets unchanged', () => {
  const error = new TypeError('x is not a function');
  // The same object must come back, which keeps its type and its original stack.
  expect(describeFailure(error)).toBe(error);
});
