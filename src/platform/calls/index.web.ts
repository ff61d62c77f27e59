import { createStore } from 'zustand';
import { extendDevice, type VirtualDevice } from '../virtualDevice';
import { inItsTurn } from './oneAtATime';
import type {
  AppMinimize,
  Call,
  CallClient,
  CallEvents,
  CallParty,
  CallPush,
  CallPushConfig,
  CallPushes,
  CallService,
  CallState,
  ClientState,
  RingtonePlayer,
} from './types';

export type * from './types';

type Step = 'connect' | 'ring' | 'join' | 'end' | 'addDevice' | 'removeDevice' | 'disconnect';

declare module '../virtualDevice' {
  interface VirtualDevice {
    readonly calls: {
      /** Somebody calls the connected user. */
      ring(caller?: CallParty): void;
      /** What happens to the newest call: the other side answers, declines or hangs up, or the call is missed. */
      answer(): void;
      decline(): void;
      end(): void;
      miss(): void;
      /** The user answers the newest call on another phone. */
      answerElsewhere(): void;
      /** A push arrives. "call.ring" announces a new call, and every other type is about the newest call. */
      push(type: string, caller?: CallParty, receiverId?: string): Promise<void>;
      /** The phone gets a new push token. */
      renewToken(token: string): void;
      /** How long the other side takes to answer a call that the user starts. With `null` it waits for `answer()`. */
      answersAfterMs: number | null;
      /** The steps that the service refuses. */
      failing: Step[];
      /** All clients and calls so far, the newest last. */
      readonly clients: (CallParty & { token: string; status: ClientState['status'] })[];
      readonly placed: (CallState & { id: string })[];
      /** The provider name of each registered push token, by user id. */
      devices: Record<string, Record<string, string>>;
      /** The titles of the visible notifications, by call id. */
      notifications: Record<string, string>;
      /** How often the app has sent itself to the background. */
      minimizings: number;
      speaker: boolean;
      beep: 'off' | 'earpiece' | 'speaker';
    };
  }
}

const SOMEBODY = { id: '72', name: 'Hugo Haddad' };

const clients: PlayedClient[] = [];
const placed: PlayedCall[] = [];
const tokenListeners = new Set<(token: string) => void>();
let pushToken = 'preview-push-token';
let pushConfig: CallPushConfig | undefined;
let onPush: ((push: CallPush) => Promise<void>) | undefined;
let isBeepOnSpeaker = false;

/** Resolves or rejects asynchronously, because the real service never responds within the same tick. */
async function ask(step: Step) {
  await Promise.resolve();
  if (played.failing.includes(step)) throw new Error(`The call service refuses to ${step}`);
}

/** Reports the call to the backend, as the real service does. Resolves to the name of the called user. */
async function tellBackend(id: string, from: string, to: string): Promise<string | undefined> {
  try {
    const response = await fetch(`/outside/calls/created?${new URLSearchParams({ id, from, to })}`);
    return (await response.json()).calledName;
  } catch {
    return undefined;
  }
}

class PlayedCall implements Call {
  readonly state = createStore<CallState>(() => ({
    phase: 'idle',
    isOwn: true,
    isElsewhere: false,
    isMicrophoneOn: true,
    // The real service's calls also start with the camera on.
    isCameraOn: true,
  }));

  /** Whether the call has ended on every phone. */
  hasEnded = false;

  constructor(
    readonly id: string,
    readonly client: PlayedClient,
  ) {}

  get phase() {
    return this.state.getState().phase;
  }

  begin(isOwn: boolean, other: CallParty) {
    this.state.setState({ phase: 'ringing', isOwn, other });
    placed.push(this);
    this.client.state.setState(({ calls }) => ({ calls: [...calls, this] }));
  }

  /** Sends the event to the app's listeners. The real service notifies both sides of a call. */
  tell(name: keyof CallEvents) {
    const { isOwn, other = SOMEBODY } = this.state.getState();
    const event = { callId: this.id, caller: isOwn ? this.client.user : other, at: new Date().toISOString() };
    for (const [heard, listener] of [...this.client.listeners]) if (heard === name) listener(event);
  }

  async ring([from = '', to = '']: string[]) {
    await ask('ring');
    this.begin(true, { id: to, name: await tellBackend(this.id, from, to) });
    if (played.answersAfterMs !== null) setTimeout(() => this.join().catch(() => {}), played.answersAfterMs);
  }

  async join() {
    await ask('join');
    if (this.phase !== 'ringing') return;
    this.state.setState({ phase: 'joining' });
    await new Promise((resolve) => setTimeout(resolve, 200));
    this.state.setState(({ phase }) =>
      phase === 'joining' ? { phase: 'joined', startedAt: Date.now() } : {},
    );
  }

  decline = () => this.leave();

  async leave() {
    this.state.setState({ phase: 'left' });
    this.client.state.setState(({ calls }) => ({ calls: calls.filter((call) => call !== this) }));
  }

  async endForAll() {
    await ask('end');
    this.hasEnded = true;
    this.state.setState({ isElsewhere: false });
    this.tell('call.ended');
    await this.leave();
  }

  setMicrophone = async (isMicrophoneOn: boolean) => this.state.setState({ isMicrophoneOn });
  setCamera = async (isCameraOn: boolean) => this.state.setState({ isCameraOn });
  flipCamera = async () => {};
}

class PlayedClient implements CallClient {
  readonly state = createStore<ClientState>(() => ({ status: 'connecting', calls: [] }));
  readonly listeners = new Set<[keyof CallEvents, (event: CallEvents['call.missed']) => void]>();

  constructor(
    readonly user: CallParty & { image?: string },
    readonly token: string,
  ) {
    clients.push(this);
    ask('connect').then(
      () => this.state.setState({ status: 'connected' }),
      () => this.state.setState({ status: 'failed' }),
    );
  }

  newCall = (id: string) => new PlayedCall(id, this);

  on<Name extends keyof CallEvents>(name: Name, listener: (event: CallEvents[Name]) => void) {
    const entry: [Name, (event: CallEvents['call.missed']) => void] = [name, listener];
    this.listeners.add(entry);
    return () => void this.listeners.delete(entry);
  }

  async addDevice(token: string, providerName: string) {
    await ask('addDevice');
    played.devices[this.user.id] = { ...played.devices[this.user.id], [token]: providerName };
  }

  devices = async () => Object.keys(played.devices[this.user.id] ?? {});

  async removeDevice(token: string) {
    await ask('removeDevice');
    if (this.state.getState().status === 'closed') throw new Error('The client is disconnected');
    delete played.devices[this.user.id]?.[token];
  }

  async disconnect() {
    await ask('disconnect');
    for (const call of this.state.getState().calls) await call.leave();
    this.state.setState({ status: 'closed' });
  }
}

function callFrom(caller: CallParty, id: string): PlayedCall {
  const client = clients.findLast(({ state }) => state.getState().status !== 'closed');
  if (!client) throw new Error('Nobody is connected to the call service');
  const call = client.newCall(id);
  call.begin(false, caller);
  tellBackend(id, caller.id, client.user.id);
  return call;
}

const newId = () => `brimora-${Date.now()}${placed.length}`;

function finishNewest(event: keyof CallEvents) {
  const call = placed.at(-1);
  call?.tell(event);
  // The real library stays in a missed call until its own timer runs out.
  if (event !== 'call.missed') call?.leave();
}

const played: VirtualDevice['calls'] = {
  ring: (caller = SOMEBODY) => callFrom(caller, newId()).tell('call.ring'),
  answer: () => void placed.at(-1)?.join(),
  decline: () => void placed.at(-1)?.leave(),
  end: () => finishNewest('call.ended'),
  miss: () => finishNewest('call.missed'),
  answerElsewhere: () => {
    const call = placed.at(-1);
    if (!call || call.hasEnded) throw new Error('There is no call to answer');
    call.state.setState({ isElsewhere: true });
    call.leave();
  },
  push: async (type, caller = SOMEBODY, receiverId?) => {
    const callId = type === 'call.ring' ? newId() : (placed.at(-1)?.id ?? '');
    const handle = async () => {
      if (type !== 'call.ring' || !pushConfig) return;
      const title = pushConfig.title(caller.name ?? caller.id);
      const show = async () => {
        played.notifications[callId] = title;
      };
      const { getClient } = pushConfig;
      const client = await getClient();
      // The real library shows the notification even without a client.
      if (!client) return show();
      const call = callFrom(caller, callId);
      await inItsTurn(getClient, client, callId, async () => {
        if (call.phase === 'ringing') await show();
      });
    };
    await onPush?.({ type, callId, receiverId, handle });
  },
  renewToken: (token) => {
    pushToken = token;
    for (const listener of tokenListeners) listener(token);
  },
  answersAfterMs: 3000,
  failing: [],
  get clients() {
    return clients.map(({ user, token, state }) => ({ ...user, token, status: state.getState().status }));
  },
  get placed() {
    return placed.map(({ id, state }) => ({ id, ...state.getState() }));
  },
  devices: {},
  notifications: {},
  minimizings: 0,
  speaker: false,
  beep: 'off',
};

extendDevice({ calls: played });

export const callService: CallService = {
  connect: ({ user, token }) => new PlayedClient(user, token),
  setSpeaker: (on) => {
    played.speaker = on;
  },
  requestHeadset: async () => {},
  ClientScope: ({ children }) => children,
  CallScope: ({ children }) => children,
  Video: () => null,
};

export const callPushes: CallPushes = {
  configure: (config) => {
    pushConfig = config;
  },
  listen: (listener) => {
    onPush = listener;
  },
  requestPermission: async () => {},
  token: async () => pushToken,
  onTokenChange: (listener) => {
    tokenListeners.add(listener);
    return () => tokenListeners.delete(listener);
  },
  cancelNotification: async (callId) => {
    delete played.notifications[callId];
  },
  cancelAllNotifications: async () => {
    played.notifications = {};
  },
};

export const ringtonePlayer: RingtonePlayer = {
  playCallBeep: () => {
    played.beep = isBeepOnSpeaker ? 'speaker' : 'earpiece';
  },
  stopCallBeep: () => {
    played.beep = 'off';
  },
  setBeepSpeakerOn: (on) => {
    isBeepOnSpeaker = on;
    if (played.beep !== 'off') ringtonePlayer.playCallBeep();
  },
};

export const appMinimize: AppMinimize = {
  minimize: () => {
    played.minimizings += 1;
    globalThis.device.background();
  },
};
