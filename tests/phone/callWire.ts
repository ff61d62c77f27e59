/**
 * Stands in for the server of the call service, below its real library @stream-io/video-react-native-sdk: one socket,
 * and responses to the HTTP requests.
 */
import { DeviceEventEmitter, NativeModules } from 'react-native';

const SERVICE = /^https:\/\/[^/]*stream-io[^/]*(?:\/video)?([^?]*)/;
// Their phone has set the address of the picture.
const CALLER = { id: '72', name: 'Hugo Haddad', image: 'https://somewhere.example/huge.svg' };
const INCOMING = ['brimora-1', 'brimora-9'];

let socketId = 0;
let user = { id: '' };

/** Tells React Native's `WebSocket` what happens to the current connection. */
const tellSocket = (event: 'Open' | 'Message' | 'Closed' | 'Failed', news: object = {}, id = socketId) =>
  DeviceEventEmitter.emit(`websocket${event}`, { id, ...news });

const receive = (event: object, id?: number) =>
  tellSocket('Message', { type: 'text', data: JSON.stringify(event) }, id);

Object.assign(NativeModules.WebSocketModule, {
  connect: (_url: string, _protocols: unknown, _options: unknown, id: number) => {
    socketId = id;
    const [event, afterMs] = callWire.connecting.shift() ?? ['Open', 0];
    setTimeout(() => tellSocket(event, {}, id), afterMs);
  },
  send: (text: string, id: number) => {
    const { user_details } = JSON.parse(text);
    user = user_details ?? user;
    const type = user_details ? 'connection.ok' : 'health.check';
    setTimeout(() => receive({ type, connection_id: 'connection', me: user }, id));
  },
  close: (code: number, reason: string, id: number) =>
    setTimeout(() => tellSocket('Closed', { code, reason }, id)),
});

const callOf = (id: string) => ({
  call: {
    id,
    type: 'default',
    cid: `default:${id}`,
    created_by: INCOMING.includes(id) ? CALLER : user,
    blocked_user_ids: [],
    egress: {},
    ...(id === INCOMING[0] && callWire.fate),
    settings: {
      ring: { auto_cancel_timeout_ms: 0, incoming_call_timeout_ms: callWire.ringsForMs },
      audio: { mic_default_on: true },
      video: { target_resolution: { width: 640, height: 480 } },
      screensharing: {},
    },
  },
  members: [user, CALLER].map((member) => ({ user_id: member.id, user: member })),
  own_capabilities: ['send-audio'],
});

export const callWire = {
  requests: [] as { method: string; path: string; body?: unknown }[],
  /** Requests to these paths fail. */
  refused: undefined as RegExp | undefined,
  /** Additional properties of the first incoming call, for example that it has already ended. */
  fate: {} as object,
  /** How long an incoming call may ring. With 0 it rings until something happens. */
  ringsForMs: 0,
  /** How the next attempts to connect end, and after how many milliseconds. Those after them succeed at once. */
  connecting: [] as ['Open' | 'Failed', number][],
  /** Breaks the connection, after which video-react-native-sdk reconnects. */
  cut: () => tellSocket('Failed'),
  /** Sends the app an event about a call. */
  tell: (type: string, id = 'brimora-1') =>
    receive({
      type,
      call_cid: `default:${id}`,
      created_at: '2026-03-05T10:30:00Z',
      user: CALLER,
      ...callOf(id),
    }),
};

const { sendRequest } = NativeModules.Networking;
NativeModules.Networking.sendRequest = (
  ...request: [string, string, number, unknown, { string?: string }]
) => {
  const [method, url, id, , data] = request;
  const path = SERVICE.exec(url)?.[1];
  if (path === undefined) return sendRequest(...request);
  callWire.requests.push({ method, path, body: data.string && JSON.parse(data.string) });
  const answer = path === '/devices' ? { devices: [{ id: 'old phone' }] } : callOf(path.split('/')[3] ?? '');
  setTimeout(() => {
    const status = callWire.refused?.test(path) ? 500 : 200;
    DeviceEventEmitter.emit('didReceiveNetworkResponse', [id, status, {}, url]);
    DeviceEventEmitter.emit('didReceiveNetworkData', [id, JSON.stringify(answer)]);
    DeviceEventEmitter.emit('didCompleteNetworkResponse', [id, null]);
  });
};

const { fetch: fetchOthers } = globalThis;
Object.assign(globalThis, {
  // biome-ignore lint/suspicious/noReactNativeDeepImports: a global on a phone, which React Native does not export
  WebSocket: require('react-native/Libraries/WebSocket/WebSocket').default,
  // @stream-io/video-react-native-sdk sends this request to find the nearest server of the call service.
  fetch: async (...request: Parameters<typeof fetch>) =>
    SERVICE.test(String(request[0]))
      ? { headers: new Map([['x-amz-cf-pop', 'AMS']]) }
      : fetchOthers(...request),
});
