import type { StoreApi } from 'zustand';
import { env } from '@/core/env';
import type { ClientState } from '@/platform/calls';
import { getHeld, obtainClient, releaseClient } from './callClient';
import { bootstrapCallsPush, setupCalls, unsubscribeCallsPush } from './callPushes';
import { takePendingCall } from './pendingCall';

Object.assign(env, { CALL_SERVICE_KEY: 'key', AVATAR_SERVICE_URL: 'https://avatars.example' });
jest.spyOn(console, 'warn').mockImplementation();

const ANN = { id: '1', name: 'Ann Lee', token: 'first' };
const wanted = () => true;
const open = () => device.calls.clients.filter(({ status }) => status !== 'closed');

async function connect() {
  const client = await obtainClient(ANN, wanted);
  if (!client) throw new Error('There is no client.');
  return client;
}

beforeAll(setupCalls);

afterEach(async () => {
  device.calls.failing = [];
  await unsubscribeCallsPush();
});

it('creates a client only after the old one is disconnected, and only if it is still wanted', async () => {
  const stale = await connect();
  let letGo = () => {};
  releaseClient(() => new Promise((resolve) => (letGo = resolve)));
  const overtaken = obtainClient({ ...ANN, token: 'second' }, () => false);
  const both = [1, 2].map(() => obtainClient({ ...ANN, token: 'third' }, wanted));
  await new Promise((resolve) => setTimeout(resolve));
  expect(open()).toMatchObject([{ token: 'first' }]);

  letGo();
  expect(await Promise.all([overtaken, ...both])).toEqual([undefined, getHeld()?.client, getHeld()?.client]);
  expect(stale.state.getState().status).toBe('closed');
  expect(open()).toMatchObject([
    { token: 'third', image: 'https://avatars.example/9.x/initials/png?seed=Ann%20Lee' },
  ]);
});

it("creates the next user's client even if the service never responds to the previous one", async () => {
  const stale = await connect();
  stale.devices = () => new Promise(() => {});
  jest.useFakeTimers();
  unsubscribeCallsPush();
  const next = obtainClient({ id: '2', token: 'of Ben' }, wanted);
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  await next;
  expect(open()).toMatchObject([{ token: 'of Ben' }]);
});

it('replaces a client that has failed to connect', async () => {
  device.calls.failing = ['connect'];
  await connect();
  device.calls.failing = [];
  await connect();
  expect(open()).toMatchObject([{ status: 'connected' }]);
});

it("retries a failed registration, which makes this phone the user's only device", async () => {
  device.calls.devices = { 1: { 'old phone': 'android' } };
  const client = await connect();
  device.calls.failing = ['addDevice'];
  await bootstrapCallsPush(client);
  expect(device.calls.devices[1]).toEqual({ 'old phone': 'android' });
  device.calls.failing = [];
  await bootstrapCallsPush(client);
  expect(device.calls.devices[1]).toEqual({ 'preview-push-token': 'android' });
});

it('removes the device if the session ends during its registration', async () => {
  const client = await connect();
  const add = client.addDevice.bind(client);
  const ended = new Promise((resolve) => {
    client.addDevice = async (...device) => {
      resolve(unsubscribeCallsPush());
      await new Promise((slowly) => setTimeout(slowly));
      await add(...device);
    };
  });
  await Promise.all([bootstrapCallsPush(client), ended]);
  expect(device.calls.devices[1]).toEqual({});
});

it('dismisses a ring that arrives after its call has ended', async () => {
  const client = await connect();
  await bootstrapCallsPush(client);
  // When the call service's library learns that a call is over, it leaves the call too.
  client.state.subscribe(({ calls }) => void calls[0]?.leave());
  await device.calls.push('call.ring');
  expect([device.calls.notifications, takePendingCall()]).toEqual([{}, false]);
});

it('a waiting call does not ring after the session has ended', async () => {
  const client = await connect();
  await bootstrapCallsPush(client);
  for (const name of ['Cem', 'Dee']) await device.calls.push('call.ring', { id: name, name });
  const [first, second] = client.state.getState().calls;
  expect(Object.keys(device.calls.notifications)).toEqual([first?.id]);
  expect(second).toBeDefined();
  const ended = unsubscribeCallsPush();
  await first?.leave();
  await ended;
  expect(device.calls.notifications).toEqual({});
});

it('leaves the app open when it only learns there that a call from the background is long over', async () => {
  const client = await connect();
  await bootstrapCallsPush(client);
  device.background();
  await device.calls.push('call.ring');
  device.foreground();
  // The client removes such a call from its list before it has left the call.
  (client.state as StoreApi<ClientState>).setState({ calls: [] });
  expect(device.calls.minimizings).toBe(0);
});
