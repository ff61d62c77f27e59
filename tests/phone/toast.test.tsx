import { render, screen } from '@testing-library/react-native';
import { Toast } from '@/ui/kit/Toast';

test('the buttons of a toast do not leave their press to the swipe that closes it', () => {
  render(<Toast icon="CheckCircle" text1="Saved" hide={() => {}} props={{ buttonText: 'Undo' }} />);
  const answers = screen.getAllByRole('button').map(({ props }) => props.onResponderTerminationRequest());
  expect(answers).toEqual([false, false]);
});
