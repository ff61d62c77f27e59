// The Android half of the calls on the service's real library.
import { inspect } from 'node:util';
import notifee, { EventType } from '@notifee/react-native';
import { setBackgroundMessageHandler } from '@react-native-firebase/messaging';
import type { CallingState, Call as SdkCall } from '@stream-io/video-react-native-sdk';
import { configure, render, waitFor } from '@testing-library/react-native/pure';
import { NativeModules } from 'react-native';
import { type Call, type CallClient, callPushes, callService } from '@/platform/calls';
import { microphone } from '@/platform/microphone';
import { callWire } from './callWire';
import { callAudio } from './nativeModules';

jest.setTimeout(120_000);
configure({ asyncUtilTimeout: 20_000 });
jest.mock('@react-native-firebase/app', () => ({ getApps: () => [{ name: '[DEFAULT]' }] }));
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: jest.fn(),
  onMessage: jest.fn(),
  setBackgroundMessageHandler: jest.fn(),
}));

const RING = {
  sender: 'stream.video',
  type: 'call.ring',
  call_cid: 'default:brimora-1',
  receiver_id: '71',
  created_by_display_name: 'Hugo',
};
const token = `a.${Buffer.from('{"user_id":"71"}').toString('base64url')}.c`;

let client: CallClient;

async function connect() {
  client = callService.connect({ apiKey: 'key', user: { id: '71' }, token });
  await waitFor(() => expect(client.state.getState().status).toBe('connected'));
  return client;
}

function callAt(place: number): Call {
  const call = client.state.getState().calls[place];
  if (!call) throw new Error('There is no such call');
  return call;
}

// On Android each call has the library's.
const sdkOf = (call: Call) => (call as unknown as { sdk: SdkCall }).sdk;

/** No media server answers here, so the steps of a join are taken by hand. With the last one the library starts the audio. */
function become(call: Call, state: 'joining' | 'joined') {
  sdkOf(call).state.setCallingState(state as CallingState);
  if (state === 'joined') globalThis.streamRNVideoSDK?.callManager.start();
}

const push = (data: object) => jest.mocked(setBackgroundMessageHandler).mock.lastCall?.[1]({ data } as never);

afterEach(async () => {
  await client?.disconnect();
  callWire.requests = [];
  callWire.refused = undefined;
  callWire.fate = {};
});

it('loads nothing for the pushes of others, rings for a call, and declines from the notification', async () => {
  const shown = jest.spyOn(notifee, 'displayNotification').mockResolvedValue('');
  jest.spyOn(notifee, 'getNotificationSettings').mockResolvedValue({ authorizationStatus: 1 } as never);
  const onEvent = jest.spyOn(notifee, 'onBackgroundEvent');
  const heard: string[] = [];
  callPushes.configure({
    providerName: 'Ours',
    title: (name) => `From ${name}`,
    body: 'Tap',
    getClient: async () => client ?? connect(),
  });
  callPushes.listen(({ type, callId, receiverId, handle }) => {
    heard.push(`${type} ${callId} ${receiverId}`);
    return handle();
  });
  await push({ custom: '{"u":"brimora://contests"}' });
  expect('RTCPeerConnection' in globalThis).toBe(false);
  await push(RING);
  expect('RTCPeerConnection' in globalThis).toBe(true);
  expect(new URL('https://Pay.Example/').host).toBe('pay.example');
  expect(heard).toEqual(['call.ring brimora-1 71']);
  const notification = shown.mock.lastCall?.[0];
  expect(notification).toMatchObject({
    id: RING.call_cid,
    title: 'From Hugo',
    android: { channelId: 'stream_incoming_call_v9', sound: 'ringtone' },
  });
  const [call] = client.state.getState().calls;
  expect(call?.state.getState()).toMatchObject({
    phase: 'ringing',
    isOwn: false,
    other: { name: 'Hugo Haddad' },
  });

  await onEvent.mock.lastCall?.[0]({
    type: EventType.ACTION_PRESS,
    detail: { notification, pressAction: { id: 'decline' } },
  });
  expect(callWire.requests.at(-1)).toMatchObject({
    path: '/call/default/brimora-1/reject',
    body: { reason: 'decline' },
  });
  expect(client.state.getState().calls).toEqual([]);
});

it('registers the phone and places a call as the service wants them', async () => {
  await connect();
  await client.addDevice('this phone', 'android');
  const call = client.newCall('brimora-2');
  await call.setCamera(false);
  await call.ring(['71', '72']);

  expect(callWire.requests).toMatchObject([
    {
      path: '/devices',
      body: { id: 'this phone', push_provider: 'firebase', push_provider_name: 'android' },
    },
    {
      path: '/call/default/brimora-2',
      body: { ring: true, data: { members: [{ user_id: '71' }, { user_id: '72' }] } },
    },
  ]);
  expect(await client.devices()).toEqual(['old phone']);
  expect(client.state.getState().calls).toEqual([call]);
  expect(call.state.getState()).toMatchObject({
    phase: 'ringing',
    isOwn: true,
    other: { id: '72' },
    isCameraOn: false,
  });
});

it('leaves again when a join comes through after the call was left', async () => {
  const call = (await connect()).newCall('brimora-3');
  await call.ring(['71', '72']);
  await call.leave();
  become(call, 'joined');
  await waitFor(() => expect(call.state.getState().phase).toBe('left'));
});

it('leaves a declined call although the service does not hear of it, and prints no token', async () => {
  await connect();
  callWire.tell('call.ring');
  await waitFor(() => expect(callWire.requests).toHaveLength(1));
  const [call] = client.state.getState().calls;
  callWire.refused = /reject$/;
  const logs = (['error', 'warn', 'info'] as const).map((level) =>
    jest.spyOn(console, level).mockImplementation(),
  );

  await expect(call?.decline()).rejects.toThrow();
  expect(call?.state.getState().phase).toBe('left');
  await call?.leave();
  const printed = inspect(
    logs.map(({ mock }) => mock.calls),
    { depth: 12 },
  );
  expect(printed).not.toContain(token);
});

const LATE = '2026-03-05T10:31:00Z';
const session = {
  accepted_by: {},
  rejected_by: {},
  missed_by: {},
  participants: [],
  participants_count_by_role: {},
};

it.each([
  ['ended', { ended_at: LATE }],
  ['deserted', { session: { ...session, ended_at: LATE } }],
  ['given up by its caller', { session: { ...session, rejected_by: { 72: LATE } } }],
  ['missed', { session: { ...session, missed_by: { 71: LATE } } }],
])('a call that was %s before its push came does not ring', async (_, fate) => {
  const shown = jest.spyOn(notifee, 'displayNotification').mockResolvedValue('').mockClear();
  await connect();
  callWire.fate = fate;
  await push(RING);
  expect(client.state.getState().calls).toEqual([]);
  callWire.tell('call.ring');
  await waitFor(() => expect(callWire.requests.length).toBeGreaterThan(1));
  expect(client.state.getState().calls).toEqual([]);
  expect(shown).not.toHaveBeenCalled();
});

it('a call that ends while the connection is down does not go on ringing', async () => {
  await connect();
  callWire.tell('call.ring');
  await waitFor(() => expect(client.state.getState().calls).toHaveLength(1));
  callWire.fate = { ended_at: LATE };
  callWire.cut();
  await waitFor(() => expect(client.state.getState().calls).toEqual([]));
});

it('does not ring for a call that was taken before its push came', async () => {
  const shown = jest.spyOn(notifee, 'displayNotification').mockResolvedValue('').mockClear();
  await connect();
  callWire.tell('call.ring');
  await waitFor(() => expect(client.state.getState().calls).toHaveLength(1));
  const call = callAt(0);
  become(call, 'joined');
  await push(RING);
  expect(shown).not.toHaveBeenCalled();
  expect(client.state.getState().calls).toEqual([call]);
});

it('brings no missed call back when the app is opened', async () => {
  await connect();
  const data = { ...RING, call_cid: 'default:brimora-4' };
  const event = { type: EventType.DELIVERED, detail: { notification: { id: data.call_cid, data } } };
  await jest.spyOn(notifee, 'onBackgroundEvent').mock.lastCall?.[0](event);
  const { unmount } = render(<callService.ClientScope client={client}>{null}</callService.ClientScope>);
  await new Promise((resolve) => setTimeout(resolve, 100));
  unmount();
  expect(callWire.requests.map(({ path }) => path)).not.toContain('/call/default/brimora-4');
});

it('opens the microphone for an incoming call when it is taken, not while it rings', async () => {
  const opened = jest.spyOn(NativeModules.WebRTCModule, 'getUserMedia');
  await connect();
  await push(RING);
  const sdk = sdkOf(callAt(0));
  expect(opened).not.toHaveBeenCalled();

  if (sdk.state.settings) sdk.applyDeviceConfig(sdk.state.settings, true, true);
  await waitFor(() => expect(opened).toHaveBeenCalled());
});

it.each<[string, (call: Call) => unknown]>([
  ['nobody takes', (call) => call.leave()],
  ['the other side ends', () => callWire.tell('call.ended', 'brimora-5')],
  [
    'is left while it connects',
    async (call) => {
      become(call, 'joining');
      await call.leave();
      become(call, 'joined');
    },
  ],
])('a call that %s gives the phone back', async (_, end) => {
  const call = (await connect()).newCall('brimora-5');
  await call.ring(['71', '72']);
  callService.setSpeaker(true);
  await waitFor(() => expect(callAudio).toMatchObject({ isInCall: true, device: 'Speaker' }));
  await end(call);
  await waitFor(() => expect(call.state.getState().phase).toBe('left'));
  callService.setSpeaker(false);
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(callAudio.isInCall).toBe(false);
});

it('changes the device only for another choice, and goes back to the headset', async () => {
  const call = (await connect()).newCall('brimora-6');
  await call.ring(['71', '72']);
  callAudio.choices = [];
  for (const on of [false, false, true, true, false]) {
    callService.setSpeaker(on);
    await new Promise((resolve) => setTimeout(resolve));
  }
  expect(callAudio.choices).toEqual(['Speaker', 'Buds']);
});

it('lets a second call wait: it neither rings nor is joined, and its end takes nothing from the first', async () => {
  const shown = jest.spyOn(notifee, 'displayNotification').mockResolvedValue('').mockClear();
  const second = { ...RING, call_cid: 'default:brimora-9' };
  const ringing = () => shown.mock.calls.map(([{ id }]) => id);
  await connect();
  await push(RING);
  const first = callAt(0);
  become(first, 'joined');

  await push(second);
  await expect(callAt(1).join()).rejects.toThrow();
  await callAt(1).leave();
  expect(callAudio.isInCall).toBe(true);

  await push(second);
  expect(ringing()).toEqual([RING.call_cid]);
  await first.leave();
  await waitFor(() => expect(ringing()).toEqual([RING.call_cid, second.call_cid]));
});

it('a call that was over without a word keeps no other from ringing', async () => {
  const shown = jest.spyOn(notifee, 'displayNotification').mockResolvedValue('').mockClear();
  await connect();
  callWire.tell('call.ring');
  await waitFor(() => expect(client.state.getState().calls).toHaveLength(1));
  callWire.fate = { ended_at: LATE };
  await push({ ...RING, call_cid: 'default:brimora-9' });
  expect(shown.mock.calls).toMatchObject([[{ id: 'default:brimora-9' }]]);
});

it('keeps no microphone open while it is off', async () => {
  const call = (await connect()).newCall('brimora-7');
  await call.ring(['71', '72']);
  await call.setMicrophone(false);
  const opened = jest.spyOn(NativeModules.WebRTCModule, 'getUserMedia').mockClear();
  become(call, 'joined');
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(opened).not.toHaveBeenCalled();
});

it('asks for one permission at a time, whoever asks', async () => {
  await connect();
  const answers = [
    microphone.requestPermission(),
    callService.requestHeadset(),
    callPushes.requestPermission(),
    navigator.mediaDevices.getUserMedia({ audio: true, video: true }),
  ];
  expect(await Promise.all(answers)).toMatchObject(['granted', undefined, undefined, { id: 'stream' }]);
});
