import type { ComponentType, ReactNode } from 'react';
import type { StoreApi } from 'zustand';

type Watched<State> = Pick<StoreApi<State>, 'getState' | 'getInitialState' | 'subscribe'>;

export interface CallParty {
  id: string;
  name?: string;
}

export type CallPhase = 'idle' | 'ringing' | 'joining' | 'joined' | 'reconnecting' | 'left';

export interface CallState {
  phase: CallPhase;
  /** Whether this phone's user started the call. */
  isOwn: boolean;
  /**
   * Whether this phone's user has answered the call on another phone, where it goes on. Also true if this phone could not
   * find out before the call stopped ringing.
   */
  isElsewhere: boolean;
  other?: CallParty;
  /** In milliseconds, by the service's clock. */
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
  /** Declines and leaves the call, even if the service does not receive the refusal. */
  decline(): Promise<void>;
  /** Leaves the call on this phone only, and releases microphone and camera. Does nothing if already left. */
  leave(): Promise<void>;
  endForAll(): Promise<void>;
  setMicrophone(on: boolean): Promise<void>;
  setCamera(on: boolean): Promise<void>;
  flipCamera(): Promise<void>;
}

export interface CallEvents {
  'call.ring': { callId: string };
  'call.ended': { callId: string };
  /** The caller receives this event too. */
  'call.missed': { callId: string; caller: CallParty; at: string };
}

export interface ClientState {
  /** A client that has failed does not try again. */
  status: 'connecting' | 'connected' | 'failed' | 'closed';
  /** The calls that ring, or have rung and were not left yet, the oldest first. The app shows one at a time. */
  calls: readonly Call[];
}

export interface CallClient {
  readonly state: Watched<ClientState>;
  /** Creates a call object. The service does not know the call before `ring`. */
  newCall(id: string): Call;
  /** Returns the function that unsubscribes. */
  on<Name extends keyof CallEvents>(name: Name, listener: (event: CallEvents[Name]) => void): () => void;
  addDevice(pushToken: string, providerName: string): Promise<void>;
  /** The push tokens of all phones of the user. */
  devices(): Promise<string[]>;
  removeDevice(pushToken: string): Promise<void>;
  disconnect(): Promise<void>;
}

export interface CallPush {
  /** For example "call.ring". */
  type: string;
  callId: string;
  /** The id of the user for whom the push was sent. */
  receiverId?: string;
  /**
   * Passes the push to the service's library. The notification of a ringing call appears only when the calls before
   * it are over.
   */
  handle(): Promise<void>;
}

export interface CallPushConfig {
  providerName: string;
  title(callerName: string): string;
  body: string;
  /** Called when a push, or a press on its notification, needs the service. */
  getClient(): Promise<CallClient | undefined>;
}

/** The external service that carries calls. Its code is loaded only when a client or a push needs it. */
export interface CallService {
  /** Creates a client, which starts to connect. */
  connect(given: { apiKey: string; user: CallParty & { image?: string }; token: string }): CallClient;
  /** With `on` false, the call is heard in the headset or, without one, in the earpiece. */
  setSpeaker(on: boolean): void;
  /** Requests the permission for wireless headsets. Calls work without it. */
  requestHeadset(): Promise<void>;
  /** While mounted, the client follows the network state and handles presses on notifications. */
  ClientScope: ComponentType<{ client: CallClient; children: ReactNode }>;
  /** While mounted, the call goes on when the app is in the background. */
  CallScope: ComponentType<{ call: Call; children: ReactNode }>;
  /** Fills its parent with the pictures of the cameras that are on. Must be rendered inside a `CallScope`. */
  Video: ComponentType;
}

/** The pushes by which a call reaches a phone on which the app is not open. */
export interface CallPushes {
  configure(config: CallPushConfig): void;
  /** Receives the pushes of the call service and no others, even when the app runs without a screen. */
  listen(onPush: (push: CallPush) => Promise<void>): void;
  requestPermission(): Promise<void>;
  /** `undefined` in a build that receives no pushes. */
  token(): Promise<string | undefined>;
  onTokenChange(listener: (token: string) => void): () => void;
  cancelNotification(callId: string): Promise<void>;
  /** Removes the notifications of all calls, and stops the foreground service that keeps a call alive. */
  cancelAllNotifications(): Promise<void>;
}

/** The beep that the caller hears until the other side answers. */
export interface RingtonePlayer {
  playCallBeep(): void;
  stopCallBeep(): void;
  setBeepSpeakerOn(on: boolean): void;
}

export interface AppMinimize {
  /** Sends the app to the background, like the home button. */
  minimize(): void;
}
