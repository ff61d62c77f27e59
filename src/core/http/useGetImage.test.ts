import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { act, renderHook } from '@testing-library/react';
import { clearToken, setFxToken } from '@/core/stores/auth';
import { isConnectionFailure } from './failures';
import { useGetImage } from './useGetImage';

let server: Server;
let origin: string;

beforeAll(async () => {
  server = createServer(({ url }, response) => {
    if (url === '/silence') return;
    response.writeHead(url === '/document' ? 200 : 404, {
      'Access-Control-Allow-Origin': '*',
      'Content-Type': 'application/octet-stream',
    });
    response.end('page');
  });
  await new Promise<void>((listening) => server.listen(0, listening));
  origin = `http://localhost:${(server.address() as AddressInfo).port}`;
});
afterAll(() => server.close());

it('gives up when a document does not arrive within a minute', async () => {
  setFxToken('token');
  const { result } = renderHook(() => useGetImage());
  jest.useFakeTimers();
  const isGivenUp = await act(async () => {
    const outcome = result.current.getImageBlob(`${origin}/silence`).catch(isConnectionFailure);
    await jest.advanceTimersByTimeAsync(60_000);
    return outcome;
  });
  jest.useRealTimers();
  expect([isGivenUp, result.current.loading]).toEqual([true, false]);
});

it('reads a document without a type as a PDF, and rejects an error page', async () => {
  const onSize = jest.fn();
  const { result } = renderHook(() => useGetImage(onSize));
  const get = (path: string) => act(() => result.current.getImageBlob(origin + path));

  clearToken();
  expect(await get('/document')).toEqual({ image: null, imageFileSize: 0 });
  setFxToken('token');
  expect(await get('/document')).toEqual({
    image: `data:application/pdf;base64,${btoa('page')}`,
    imageFileSize: 4,
  });
  await expect(get('/missing')).rejects.toThrow('404');
  expect(onSize.mock.calls).toEqual([[4]]);
  expect(result.current).toMatchObject({ loading: false, imageSize: 4 });
});
