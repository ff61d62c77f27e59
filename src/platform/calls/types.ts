import type { ComponentType, ReactNode } from 'react';
import type { StoreApi } from 'zustand';

type Watched<State> = Pick<StoreApi<State>, 'getState' | 'getInitialState' | 'subscribe'>;

export interface CallParty {
  id: string;
  name?: string;
  image?: string;
}

export type CallPhase = 'idle' | 'ringing' | 'joining' | 'joined' | 'reconnecting' | 'left';

export interface CallState {
  phase: CallPhase;
  /** Whether this phone's user has started the call. */
  isOwn: boolean;
  other?: CallParty;
  /** By the service's clock, in milliseconds. */
  startedAt?: number;
  isMicrophoneOn: boolean;
  isCameraOn: boolean;
}

export interface Call {
  readonly id: string;
  readonly state: Watched<CallState>;
  /** Creates the call at the service and lets it ring for its members. */
  ring(memberIds: string[]): Promise<void>;
  join(): Promise<void>;
  /** Leaves the call, also when the service cannot be told that it was declined. */
  decline(): Promise<void>;
  /** Only this phone goes, and gives up microphone and camera. Harmless when it has gone already. */
  leave(): Promise<void>;
  endForAll(): Promise<void>;
  setMicrophone(on: boolean): Promise<void>;
  setCamera(on: boolean): Promise<void>;
  flipCamera(): Promise<void>;
}

export interface CallEvents {
  'call.ring': { callId: string };
  'call.ended': { callId: string };
  'call.rejected': { callId: string };
  /** Reaches the caller too. */
  'call.missed': { callId: string; caller: CallParty; at: string };
}

export interface ClientState {
  /** A client that has failed does not try again. */
  status: 'connecting' | 'connected' | 'failed' | 'closed';
  /** The calls that ring, or have rung and are not left yet, as they came. Only the first one is handled. */
  calls: readonly Call[];
}

export interface CallClient {
  readonly state: Watched<ClientState>;
  /** A call that does not exist at the service yet. */
  newCall(id: string): Call;
  /** Gives the function that ends it. */
  on<Name extends keyof CallEvents>(name: Name, listener: (event: CallEvents[Name]) => void): () => void;
  addDevice(pushToken: string, providerName: string): Promise<void>;
  /** The push tokens of all the user's phones. */
  devices(): Promise<string[]>;
  removeDevice(pushToken: string): Promise<void>;
  disconnect(): Promise<void>;
}

export interface CallPush {
  /** As "call.ring". */
  type: string;
  callId: string;
  /** The user for whom it was sent. */
  receiverId?: string;
  /**
   * Hands the push to the service's own code. The notification of a call that rings shows when the calls before it
   * are over.
   */
  handle(): Promise<void>;
}

export interface CallPushConfig {
  providerName: string;
  title(callerName: string): string;
  body: string;
  /** Asked when a push or a press on its notification needs the service. */
  getClient(): Promise<CallClient | undefined>;
}

/** The outside service that carries calls. None of its code is loaded before a client or a push needs it. */
export interface CallService {
  /** Makes a new client, which begins to connect. */
  connect(given: { apiKey: string; user: CallParty; token: string }): CallClient;
  /** Off, a call is heard in the headset, or else in the earpiece. */
  setSpeaker(on: boolean): void;
  /** Asks for what lets calls reach a wireless headset. They work without it. */
  requestHeadset(): Promise<void>;
  /** While it stands, the client follows the network and what was pressed on a notification. */
  ClientScope: ComponentType<{ client: CallClient; children: ReactNode }>;
  /** While it stands, the call lives on when the app leaves the screen. */
  CallScope: ComponentType<{ call: Call; children: ReactNode }>;
  /** Fills its parent with what the cameras show, if any is on. Stands inside a `CallScope`. */
  Video: ComponentType;
}

/** How a call reaches a phone on which the app is not open. */
export interface CallPushes {
  configure(config: CallPushConfig): void;
  /** Hears the call service's pushes and no others, with or without a screen. */
  listen(onPush: (push: CallPush) => Promise<void>): void;
  requestPermission(): Promise<void>;
  /** None in a build that gets no pushes. */
  token(): Promise<string | undefined>;
  onTokenChange(listener: (token: string) => void): () => void;
  cancelNotification(callId: string): Promise<void>;
  /** Also stops the service that keeps a call alive. */
  cancelAllNotifications(): Promise<void>;
}

/** What the caller hears until the other side answers. */
export interface RingtonePlayer {
  playCallBeep(): void;
  stopCallBeep(): void;
  setBeepSpeakerOn(on: boolean): void;
}

export interface AppMinimize {
  /** As the home button does. */
  minimize(): void;
}
