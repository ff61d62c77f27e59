import { ThemeProvider } from '@shopify/restyle';
import { fireEvent, render, screen } from '@testing-library/react';
import { lightTheme } from '@/ui/theme';
import { Avatar } from './Avatar';

const avatar = (image: string) => (
  <ThemeProvider theme={lightTheme}>
    <Avatar image={image} fullName="Vera Lind" />
  </ThemeProvider>
);

test('shows the initials when the picture fails to load, and tries a new picture', () => {
  const { container, rerender } = render(avatar('/old.png'));
  expect(screen.queryByText('VL')).toBeNull();
  for (const picture of container.querySelectorAll('img')) fireEvent.error(picture);
  expect(screen.getByText('VL')).toBeTruthy();
  rerender(avatar('/new.png'));
  expect(screen.queryByText('VL')).toBeNull();
});
