import { act, fireEvent, render } from '@testing-library/react';
import { retryFailedQueries } from '@/core/http/queryClient';
import { inApp } from '@/ui/inApp';
import { Text } from '../Text';
import { Picture } from './Picture';

it('does not reload while only the session token in its address changes', () => {
  const { container, rerender } = render(null);
  const picture = () => container.querySelector('img') as HTMLImageElement;
  const shown = () => picture().src.slice('https://b.example/'.length);
  const show = (path: string, token: string) => {
    rerender(inApp(<Picture source={{ uri: `https://b.example/${path}?v=1&token=${token}` }} />));
    return shown();
  };
  expect(show('logo', 'a')).toBe('logo?v=1&token=a');
  expect(show('logo', 'b')).toBe('logo?v=1&token=a');
  expect(show('other', 'b')).toBe('other?v=1&token=b');
  expect(show('other', 'c')).toBe('other?v=1&token=b');
  fireEvent.error(picture());
  act(() => retryFailedQueries());
  expect(shown()).toBe('other?v=1&token=c');
});

it.each([
  ['when failed requests are retried', () => retryFailedQueries()],
  ['after a while', () => jest.advanceTimersByTime(90_000)],
])('retries %s, gives a picture up after three attempts, and tries again for another one', (_, goOn) => {
  jest.useFakeTimers();
  const { container, rerender } = render(null);
  const show = (uri: string) => rerender(inApp(<Picture source={{ uri }} fallback={<Text>Nothing</Text>} />));
  const fail = () => fireEvent.error(container.querySelector('img') as HTMLImageElement);
  const isGivenUp = () => container.textContent === 'Nothing';

  show('https://b.example/missing');
  for (const _ of ['first', 'second', 'third']) {
    expect(isGivenUp()).toBe(false);
    fail();
    expect(isGivenUp()).toBe(true);
    act(() => void goOn());
  }
  expect(isGivenUp()).toBe(true);
  show('https://b.example/other');
  expect(isGivenUp()).toBe(false);
  jest.useRealTimers();
});
