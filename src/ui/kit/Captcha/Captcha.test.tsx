import { ThemeProvider } from '@shopify/restyle';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { API_INSTANCE } from '@/core/http/apiInstance';
import { queryClient } from '@/core/http/queryClient';
import { lightTheme } from '@/ui/theme';
import { Captcha, type CaptchaProps } from './Captcha';

let asked = 0;
const onEnterCaptcha = jest.fn();
const onReloadCaptcha = jest.fn();

API_INSTANCE.defaults.adapter = async (config) => {
  asked += 1;
  return {
    status: 200,
    data: { id: `captcha ${asked}`, imageBase64: '' },
    headers: {},
    config,
    statusText: '',
  };
};

const captcha = (props: Partial<CaptchaProps> = {}, key = '') => (
  <QueryClientProvider client={queryClient}>
    <ThemeProvider theme={lightTheme}>
      <Captcha
        key={key}
        email=""
        onEnterCaptcha={onEnterCaptcha}
        onReloadCaptcha={onReloadCaptcha}
        {...props}
      />
    </ThemeProvider>
  </QueryClientProvider>
);

const type = async (code: string) => {
  await waitFor(() => expect(screen.getByRole('textbox').hasAttribute('readonly')).toBe(false));
  fireEvent.change(screen.getByRole('textbox'), { target: { value: code } });
  return onEnterCaptcha.mock.lastCall?.[0];
};

beforeEach(() => {
  asked = 0;
  jest.clearAllMocks();
});

test('a code goes with the captcha on screen, and a new field has a captcha of its own', async () => {
  const first = render(captcha({}, 'a@b.c'));
  expect(await type('123')).toEqual({ code: '123', id: 'captcha 1', filled: false });
  expect(await type('1234')).toEqual({ code: '1234', id: 'captcha 1', filled: true });

  // In one drawing the old field goes and the new one comes.
  first.rerender(captcha({}, 'd@e.f'));
  expect(await type('5678')).toEqual({ code: '5678', id: 'captcha 2', filled: true });
});

test('a raised count asks for a new captcha once', async () => {
  const { rerender } = render(captcha({ refreshCount: 3 }));
  await type('1');
  expect([asked, onReloadCaptcha.mock.calls.length]).toEqual([1, 0]);
  for (const refreshCount of [4, 4, 2]) rerender(captcha({ refreshCount }));
  await act(() => new Promise((answered) => setTimeout(answered, 50)));
  expect(await type('12')).toMatchObject({ id: 'captcha 2' });
  expect([asked, onReloadCaptcha.mock.calls.length]).toEqual([2, 1]);
});
