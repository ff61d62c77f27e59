import { render } from '@testing-library/react';
import { inApp } from '@/ui/inApp';
import { Picture } from './Picture';

it('stays the same picture while only its session token differs', () => {
  const { container, rerender } = render(null);
  const show = (path: string, token: string) => {
    rerender(inApp(<Picture source={{ uri: `https://b.example/${path}?v=1&token=${token}` }} />));
    return container.querySelector('img')?.getAttribute('src')?.slice('https://b.example/'.length);
  };
  expect(show('logo', 'a')).toBe('logo?v=1&token=a');
  expect(show('logo', 'b')).toBe('logo?v=1&token=a');
  expect(show('other', 'b')).toBe('other?v=1&token=b');
});
