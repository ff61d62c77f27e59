import { env } from '@/core/env';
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

it('makes a client only when the stale one has gone, and none for who was overtaken', async () => {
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

it('gives the next person a client although the service never answers the one before', async () => {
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

it('replaces a client that could not connect', async () => {
  device.calls.failing = ['connect'];
  await connect();
  device.calls.failing = [];
  await connect();
  expect(open()).toMatchObject([{ status: 'connected' }]);
});

it('makes up for a refused registration, and leaves this phone as the only one', async () => {
  device.calls.devices = { 1: { 'old phone': 'android' } };
  const client = await connect();
  device.calls.failing = ['addDevice'];
  await bootstrapCallsPush(client);
  expect(device.calls.devices[1]).toEqual({ 'old phone': 'android' });
  device.calls.failing = [];
  await bootstrapCallsPush(client);
  expect(device.calls.devices[1]).toEqual({ 'preview-push-token': 'android' });
});

it('leaves no device behind when the session ends during the registration', async () => {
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

it('leaves nothing of a ring that comes later than the end of its call', async () => {
  const client = await connect();
  await bootstrapCallsPush(client);
  // As the service's library does with a call that is over when it hears of it.
  client.state.subscribe(({ calls }) => void calls[0]?.leave());
  await device.calls.push('call.ring');
  expect([device.calls.notifications, takePendingCall()]).toEqual([{}, false]);
});

it('lets no call ring that waited for one when the session ended', async () => {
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
