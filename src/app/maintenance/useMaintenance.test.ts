import { act, renderHook } from '@testing-library/react';
import axios, { AxiosHeaders } from 'axios';
import { useMaintenance } from './useMaintenance';

it('uses the response to the newest request, in whatever order the responses arrive', async () => {
  const answers: ((title: string) => void)[] = [];
  axios.defaults.adapter = (config) =>
    new Promise((resolve) => {
      answers.push((title) =>
        resolve({
          status: 200,
          statusText: '',
          headers: new AxiosHeaders(),
          config,
          data: `<title>${title}</title>`,
        }),
      );
    });
  const answer = (question: number, title: string) => act(async () => answers[question]?.(title));

  const { result } = renderHook(useMaintenance);
  await act(async () => {
    globalThis.device.background();
    globalThis.device.foreground();
  });
  await answer(1, 'Brimora Under Maintenance');
  expect(result.current).toBe(true);
  await answer(0, 'Brimora');
  expect(result.current).toBe(true);
});
