import { fireEvent, render } from '@testing-library/react';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { inApp } from '@/ui/inApp';
import { FormPage } from './FormPage';

jest.mock('react-native-keyboard-controller', () => ({ KeyboardAwareScrollView: jest.fn(() => null) }));

const HEADER = 80;
const FIELD_WITH_LABEL = 80;
const KEYBOARD = 300;

it.each([
  ['small phone', 640, 100],
  ['usual phone', 800, 300],
  ['split screen', 400, 0],
])('on a %s of %i points, the focused field lies below the header', (_, height, leastOffset) => {
  jest.spyOn(document.documentElement, 'clientHeight', 'get').mockReturnValue(height);
  fireEvent(window, new Event('resize'));
  render(inApp(<FormPage bottomOffset={300} />));

  const { bottomOffset = 0 } = jest.mocked(KeyboardAwareScrollView).mock.lastCall?.[0] ?? {};
  expect(bottomOffset).toBeGreaterThanOrEqual(leastOffset);
  // In a split screen, there is no room for all three.
  const room = Math.max(height - KEYBOARD - HEADER - FIELD_WITH_LABEL, 0);
  expect(bottomOffset).toBeLessThanOrEqual(room);
});
