import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';

let server: Server;
let page = { status: 200, html: '' };

beforeAll(async () => {
  server = createServer(({ method, headers }, response) => {
    response.writeHead(method === 'OPTIONS' ? 204 : page.status, {
      'Access-Control-Allow-Origin': '*',
      'Access-Control-Allow-Headers': headers['access-control-request-headers'] ?? '*',
    });
    response.end(page.html);
  });
  await new Promise<void>((listening) => server.listen(0, listening));
});
afterAll(() => server.close());

function check(address: string): Promise<boolean> {
  globalThis.settings = { API_URL: address };
  let answer = Promise.resolve(false);
  jest.isolateModules(() => {
    answer = (require('./checkMaintenance') as typeof import('./checkMaintenance')).checkMaintenance();
  });
  return answer;
}

it.each([
  [200, '<TITLE> Sorry: Brimora Under Maintenance </TITLE>', true],
  [200, '<title>Brimora</title>Brimora Under Maintenance', false],
  [200, '<title>Brimora Under Maintenance\n</title>', false],
  [503, '<title>Brimora Under Maintenance</title>', false],
])('reads status %i with %s as maintenance: %s', async (status, html, isMaintenance) => {
  jest.spyOn(console, 'warn').mockImplementation();
  page = { status, html };
  const { port } = server.address() as AddressInfo;
  expect(await check(`http://localhost:${port}`)).toBe(isMaintenance);
});

it('reports maintenance if no backend is configured, but not if the backend cannot be reached', async () => {
  expect(await check('')).toBe(true);
  jest.spyOn(console, 'error').mockImplementation();
  expect(await check('http://localhost:1')).toBe(false);
});
