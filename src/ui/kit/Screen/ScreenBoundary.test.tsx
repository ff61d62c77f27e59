import { fireEvent, render, screen } from '@testing-library/react';
import { inApp } from '@/ui/inApp';
import { Text } from '../Text';
import { screenLayout } from './ScreenBoundary';

let isBroken = true;
function Row() {
  if (isBroken) throw new Error('A bad row');
  return <Text>The row</Text>;
}

it('an error in a screen does not affect other screens, and the user can retry', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    inApp(
      <>
        {screenLayout({ children: <Text>The screen beneath</Text> })}
        {screenLayout({ children: <Row /> })}
      </>,
    ),
  );
  screen.getByText('The screen beneath');

  isBroken = false;
  fireEvent.click(screen.getByRole('button', { name: 'Retry' }));
  screen.getByText('The row');
});
