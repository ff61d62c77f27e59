import { ThemeProvider } from '@shopify/restyle';
import { act, render, screen } from '@testing-library/react';
import { lightTheme } from '@/ui/theme';
import { Avatar } from './Avatar';

const avatar = (image: string) => (
  <ThemeProvider theme={lightTheme}>
    <Avatar image={image} fullName="Vera Lind" />
  </ThemeProvider>
);

test('shows the initials for a picture that fails, and tries the next picture', () => {
  // The picture is fetched by an element that stands outside the page.
  const fetched: HTMLImageElement[] = [];
  jest.spyOn(window, 'Image').mockImplementation(() => {
    const element = document.createElement('img');
    fetched.push(element);
    return element;
  });

  const { rerender } = render(avatar('/old.png'));
  expect(screen.queryByText('VL')).toBeNull();
  act(() => fetched.at(-1)?.onerror?.('failed'));
  expect(screen.getByText('VL')).toBeTruthy();
  rerender(avatar('/new.png'));
  expect(screen.queryByText('VL')).toBeNull();
});
