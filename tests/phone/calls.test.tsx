// Runs the Android half of `src/platform/calls` with the real @stream-io/video-react-native-sdk.
import { inspect } from 'node:util';
import notifee, { AndroidForegroundServiceType, EventType } from '@notifee/react-native';
import { setBackgroundMessageHandler } from '@react-native-firebase/messaging';
import type { CallingState, Call as SdkCall } from '@stream-io/video-react-native-sdk';
import { configure, render, waitFor } from '@testing-library/react-native/pure';
import { AppState, NativeModules } from 'react-native';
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
  created_by_display_name: 'Hugo <b>',
};
const token = `a.${Buffer.from('{"user_id":"71"}').toString('base64url')}.c`;

/** The notifications that reach notifee. `src/platform/calls` may replace the function itself when it loads the SDK. */
const shown = jest.spyOn(notifee, 'displayNotification').mockResolvedValue('');

let client: CallClient;

async function connect() {
  client = callService.connect({ apiKey: 'key', user: { id: '71' }, token });
  await waitFor(() => expect(client.state.getState().status).toBe('connected'));
  return client;
}

function callAt(index: number): Call {
  const call = client.state.getState().calls[index];
  if (!call) throw new Error('There is no such call');
  return call;
}

// On Android, every `Call` contains the corresponding call of the SDK.
const sdkOf = (call: Call) => (call as unknown as { sdk: SdkCall }).sdk;

/**
 * Sets the states of a join by hand, because there is no media server here to join. The SDK starts the audio when a
 * call is joined, and so does this function.
 */
function become(call: Call, state: 'joining' | 'joined') {
  sdkOf(call).state.setCallingState(state as CallingState);
  if (state === 'joined') globalThis.streamRNVideoSDK?.callManager.start();
}

const returnToForeground = () => {
  for (const [event, listener] of jest.mocked(AppState.addEventListener).mock.calls)
    if (event === 'change') listener('active');
};

const push = (data: object) => jest.mocked(setBackgroundMessageHandler).mock.lastCall?.[1]({ data } as never);

afterEach(async () => {
  jest.useRealTimers();
  await client?.disconnect();
  shown.mockClear();
  callWire.requests = [];
  callWire.refused = undefined;
  callWire.fate = {};
  callWire.ringsForMs = 0;
});

it('loads the SDK only for the push of a call, which rings and can be declined from its notification', async () => {
  NativeModules.NotifeeApiModule.getNotificationSettings = async () => ({ authorizationStatus: 1 });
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
    title: 'From Hugo &#60;b>',
    android: { channelId: 'stream_incoming_call_v9', sound: 'ringtone' },
  });
  const [call] = client.state.getState().calls;
  expect(call?.state.getState()).toMatchObject({ phase: 'ringing', isOwn: false });
  expect(call?.state.getState().other).toEqual({ id: '72', name: 'Hugo Haddad' });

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

it('registers the phone and places a call with the requests that the service expects', async () => {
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

it('leaves a call again if its join completes after the user has left', async () => {
  const call = (await connect()).newCall('brimora-3');
  await call.ring(['71', '72']);
  await call.leave();
  become(call, 'joined');
  await waitFor(() => expect(call.state.getState().phase).toBe('left'));
});

it('leaves a declined call although the request fails, and logs no token', async () => {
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
  ['left by everybody', { session: { ...session, ended_at: LATE } }],
  ['cancelled by its caller', { session: { ...session, rejected_by: { 72: LATE } } }],
  ['missed', { session: { ...session, missed_by: { 71: LATE } } }],
])('does not ring for a call that was %s before its push arrived', async (_, fate) => {
  await connect();
  callWire.fate = fate;
  await push(RING);
  expect(client.state.getState().calls).toEqual([]);
  callWire.tell('call.ring');
  await waitFor(() => expect(callWire.requests.length).toBeGreaterThan(1));
  expect(client.state.getState().calls).toEqual([]);
  expect(shown).not.toHaveBeenCalled();
});

it('stops ringing for a call that ends while the connection is down', async () => {
  await connect();
  callWire.tell('call.ring');
  await waitFor(() => expect(client.state.getState().calls).toHaveLength(1));
  callWire.fate = { ended_at: LATE };
  callWire.cut();
  await waitFor(() => expect(client.state.getState().calls).toEqual([]));
});

it.each<[string, 'Open' | 'Failed', number, () => unknown, number]>([
  ['is sent after an attempt that fails', 'Failed', 1000, () => {}, 1],
  ['is sent after an attempt that is never answered', 'Open', 600_000, () => {}, 1],
  ['is sent after an attempt that is answered too late', 'Open', 15_500, () => {}, 1],
  ['ends when the client disconnects', 'Open', 600_000, () => client.disconnect(), 0],
])(
  'places a call while the connection is being restored: the request %s',
  async (_, event, afterMs, act, sent) => {
    await connect();
    jest.useFakeTimers();
    callWire.connecting = [[event, afterMs]];
    callWire.cut();
    await waitFor(() => expect(callWire.connecting).toEqual([]));
    const settled = jest.fn();
    client.newCall('brimora-8').ring(['71', '72']).then(settled, settled);
    await jest.advanceTimersByTimeAsync(100);
    act();
    // Not `waitFor`: it lets timers expire together before any promise of the SDK goes on, as no phone does.
    await jest.advanceTimersByTimeAsync(40_000);
    expect(settled).toHaveBeenCalled();
    expect(callWire.requests).toHaveLength(sent);
  },
);

it.each([
  ['at once', () => callWire.tell('call.accepted')],
  ['only when the ringing times out', () => {}],
])('leaves a call that was answered on another phone, and learns that %s', async (_, tell) => {
  await connect();
  callWire.ringsForMs = 500;
  callWire.tell('call.created');
  callWire.tell('call.ring');
  await waitFor(() => expect(client.state.getState().calls).toHaveLength(1));
  const call = callAt(0);
  callWire.fate = { session: { ...session, accepted_by: { 71: LATE } } };
  tell();
  await waitFor(() => expect(call.state.getState()).toMatchObject({ phase: 'left', isElsewhere: true }));
  expect(callWire.requests.map(({ path }) => path)).not.toContain('/call/default/brimora-1/reject');
});

it.each([
  ['everything', /brimora-1/, ['']],
  ['the decline', /reject$/, ['', '/reject']],
])('stops ringing in time although %s fails', async (_, refused, requests) => {
  await connect();
  callWire.ringsForMs = 500;
  callWire.refused = refused;
  callWire.tell('call.created');
  callWire.tell('call.ring');
  await waitFor(() => expect(client.state.getState().calls).toHaveLength(1));
  const call = callAt(0);
  await waitFor(() => expect(client.state.getState().calls).toEqual([]));
  // The user may have answered on another phone, and the screen must not end the call there.
  expect(call.state.getState()).toMatchObject({ phase: 'left', isElsewhere: true });
  expect(callWire.requests.map(({ path }) => path)).toEqual(
    requests.map((request) => `/call/default/brimora-1${request}`),
  );
});

it('keeps a call that is answered here while its ringing times out', async () => {
  await connect();
  callWire.ringsForMs = 500;
  callWire.tell('call.created');
  callWire.tell('call.ring');
  await waitFor(() => expect(client.state.getState().calls).toHaveLength(1));
  const call = callAt(0);
  const look = jest.spyOn(sdkOf(call), 'get').mockImplementation(async () => become(call, 'joined') as never);
  await waitFor(() => expect(look).toHaveBeenCalled());
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(call.state.getState().phase).toBe('joined');
});

it('does not ring for a call that was accepted here before its push arrived', async () => {
  await connect();
  callWire.tell('call.ring');
  await waitFor(() => expect(client.state.getState().calls).toHaveLength(1));
  const call = callAt(0);
  become(call, 'joining');
  callWire.fate = { session: { ...session, accepted_by: { 71: LATE } } };
  callWire.tell('call.accepted');
  become(call, 'joined');
  await push(RING);
  expect(shown).not.toHaveBeenCalled();
  expect(client.state.getState().calls).toEqual([call]);
  expect(call.state.getState().isElsewhere).toBe(false);
});

it('rings without a foreground service when Android forbids it', async () => {
  await connect();
  shown.mockRejectedValueOnce(new Error('startForegroundService() not allowed'));
  await push(RING);
  expect(shown.mock.calls).toMatchObject([
    [{ android: { asForegroundService: true } }],
    [{ id: RING.call_cid, android: { asForegroundService: false, loopSound: true } }],
  ]);
});

it('does not bring back a missed call when the app is opened', async () => {
  await connect();
  const data = { ...RING, call_cid: 'default:brimora-4' };
  const event = { type: EventType.DELIVERED, detail: { notification: { id: data.call_cid, data } } };
  await jest.spyOn(notifee, 'onBackgroundEvent').mock.lastCall?.[0](event);
  const { unmount } = render(<callService.ClientScope client={client}>{null}</callService.ClientScope>);
  await new Promise((resolve) => setTimeout(resolve, 100));
  unmount();
  expect(callWire.requests.map(({ path }) => path)).not.toContain('/call/default/brimora-4');
});

it('opens the microphone when an incoming call is accepted, not while it rings', async () => {
  const opened = jest.spyOn(NativeModules.WebRTCModule, 'getUserMedia');
  await connect();
  await push(RING);
  const sdk = sdkOf(callAt(0));
  expect(opened).not.toHaveBeenCalled();

  if (sdk.state.settings) sdk.applyDeviceConfig(sdk.state.settings, true, true);
  await waitFor(() => expect(opened).toHaveBeenCalled());
});

it.each<[string, (call: Call) => unknown]>([
  ['nobody answers', (call) => call.leave()],
  ['the other side ends', () => callWire.tell('call.ended', 'brimora-5')],
  [
    'is left while it connects',
    async (call) => {
      become(call, 'joining');
      await call.leave();
      become(call, 'joined');
    },
  ],
])("ends the phone's call mode after a call that %s", async (_, end) => {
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

it('switches the audio device only for a different choice, and returns to the headset', async () => {
  const call = (await connect()).newCall('brimora-6');
  await call.ring(['71', '72']);
  callAudio.choices = [];
  for (const on of [false, false, true, true, false]) {
    callService.setSpeaker(on);
    await new Promise((resolve) => setTimeout(resolve));
  }
  expect(callAudio.choices).toEqual(['Speaker', 'Buds']);
});

it('restores the audio of a call when Android has replaced the activity', async () => {
  const call = (await connect()).newCall('brimora-8');
  await call.ring(['71', '72']);
  // What video-react-native-sdk 1.31 does when the activity is destroyed.
  NativeModules.StreamInCallManager.stop();
  returnToForeground();
  expect(callAudio).toMatchObject({ isInCall: true, device: 'Buds' });

  await call.leave();
  // What remains of a call that ends without an activity, because `stop` needs one.
  NativeModules.StreamInCallManager.start();
  returnToForeground();
  expect(callAudio.isInCall).toBe(false);
});

it('neither rings for nor joins a second call until the first has ended', async () => {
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

it('rings for a new call although the end of the previous one was never reported', async () => {
  await connect();
  callWire.tell('call.ring');
  await waitFor(() => expect(client.state.getState().calls).toHaveLength(1));
  callWire.fate = { ended_at: LATE };
  await push({ ...RING, call_cid: 'default:brimora-9' });
  expect(shown.mock.calls).toMatchObject([[{ id: 'default:brimora-9' }]]);
});

it('does not open the microphone when a muted call is joined', async () => {
  const call = (await connect()).newCall('brimora-7');
  await call.ring(['71', '72']);
  await call.setMicrophone(false);
  const opened = jest.spyOn(NativeModules.WebRTCModule, 'getUserMedia').mockClear();
  become(call, 'joined');
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(opened).not.toHaveBeenCalled();
});

it('requests permissions one after another, whichever library needs them', async () => {
  await connect();
  const answers = [
    microphone.requestPermission(),
    callService.requestHeadset(),
    callPushes.requestPermission(),
    navigator.mediaDevices.getUserMedia({ audio: true, video: true }),
  ];
  expect(await Promise.all(answers)).toMatchObject(['granted', undefined, undefined, { id: 'stream' }]);
});

it('removes the notifications of calls and leaves those of the push service', async () => {
  // The push service gives its notifications numbers.
  let shade = [RING.call_cid, '1987'];
  const clear = async () => {
    // What notifee 9.1 does without ids: `NotificationManager.cancelAll()`.
    shade = [];
  };
  Object.assign(NativeModules.NotifeeApiModule, {
    stopForegroundService: async () => {},
    getDisplayedNotifications: async () => shade.map((id) => ({ id })),
    cancelDisplayedNotifications: clear,
    cancelAllNotifications: clear,
    cancelAllNotificationsWithIds: async (ids: string[]) => {
      shade = shade.filter((id) => !ids.includes(id));
    },
  });
  await callPushes.cancelAllNotifications();
  expect(shade).toEqual(['1987']);
});

it.each<[string, number, (call: Call) => unknown, object[]]>([
  [
    'keeps a call alive in the background although the user has refused notifications',
    0,
    () => {},
    [[{ android: { asForegroundService: true } }]],
  ],
  ['keeps no service for a call that ends before the service starts', 1, (call) => call.leave(), []],
])('%s', async (_, authorizationStatus, act, notifications) => {
  NativeModules.StreamVideoReactNative.isCallAliveConfigured = async () => true;
  NativeModules.NotifeeApiModule.getNotificationSettings = async () => ({ authorizationStatus });
  const call = (await connect()).newCall('brimora-10');
  await call.ring(['71', '72']);
  const { unmount } = render(<callService.CallScope call={call}>{null}</callService.CallScope>);
  returnToForeground();
  await act(call);
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(shown.mock.calls).toMatchObject(notifications);
  unmount();
});

it('keeps the microphone on in the background if the user allows it only during the call', async () => {
  NativeModules.StreamVideoReactNative.isCallAliveConfigured = async () => true;
  let allow: ((answer: string) => void) | undefined;
  const { PermissionsAndroid } = NativeModules;
  const mayRecord = jest.spyOn(PermissionsAndroid, 'checkPermission').mockResolvedValue(false);
  const dialog = jest.spyOn(PermissionsAndroid, 'requestPermission').mockReturnValue(
    new Promise((resolve) => {
      allow = resolve;
    }),
  );
  const { FOREGROUND_SERVICE_TYPE_MICROPHONE } = AndroidForegroundServiceType;
  const services = () =>
    shown.mock.calls
      .filter(([{ id }]) => id === 'default:brimora-11')
      .map(([{ android }]) => android?.foregroundServiceTypes?.includes(FOREGROUND_SERVICE_TYPE_MICROPHONE));
  const call = (await connect()).newCall('brimora-11');
  const placed = call.ring(['71', '72']);
  await waitFor(() => expect(call.state.getState().phase).toBe('ringing'));
  const { unmount } = render(<callService.CallScope call={call}>{null}</callService.CallScope>);
  returnToForeground();
  // Android would end an app that names the microphone without the permission.
  await waitFor(() => expect(services()).toEqual([false]));

  mayRecord.mockResolvedValue(true);
  allow?.('granted');
  await placed;
  await waitFor(() => expect(services()).toEqual([false, true]));
  await navigator.mediaDevices.getUserMedia({ audio: true });
  expect(services()).toHaveLength(2);
  mayRecord.mockRestore();
  dialog.mockRestore();
  unmount();
});

it('keeps a second call alive too, although it rang in the background', async () => {
  const tasks = jest.spyOn(notifee, 'registerForegroundService');
  const stop = jest.spyOn(notifee, 'stopForegroundService');
  const settle = () => new Promise((resolve) => setTimeout(resolve, 100));
  NativeModules.StreamVideoReactNative.isCallAliveConfigured = async () => true;
  NativeModules.NotifeeApiModule.getNotificationSettings = async () => ({ authorizationStatus: 1 });
  await connect();
  for (const call_cid of [RING.call_cid, 'default:brimora-9']) {
    await push({ ...RING, call_cid });
    const call = callAt(0);
    become(call, 'joined');
    const { unmount } = render(<callService.CallScope call={call}>{null}</callService.CallScope>);
    shown.mockClear();
    returnToForeground();
    await waitFor(() => expect(shown).toHaveBeenCalled());
    // The service runs the task that was registered last.
    tasks.mock.lastCall?.[0]({});
    await settle();
    stop.mockClear();
    callWire.tell('call.updated', call.id);
    await settle();
    expect(stop).not.toHaveBeenCalled();
    unmount();
    await call.leave();
  }
});
