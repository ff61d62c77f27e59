import { act, renderHook } from '@testing-library/react';
import { useValidatedForm } from './useValidatedForm';

it('submits once, however often the button is pressed before the request has finished', async () => {
  const answers: (() => void)[] = [];
  const send = () => new Promise<void>((resolve) => answers.push(resolve));
  const { result } = renderHook(() => useValidatedForm((values) => ({ values, errors: {} })));
  const press = () => act(async () => void result.current.handleSubmit(send)());

  await act(async () => {
    const submit = result.current.handleSubmit(send);
    submit();
    submit();
  });
  await press();
  expect(answers).toHaveLength(1);

  await act(async () => answers[0]?.());
  await press();
  expect(answers).toHaveLength(2);
});
