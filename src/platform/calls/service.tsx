// Everything that uses the call service's library, @stream-io/video-react-native-sdk. Android only.
import { AndroidImportance, AndroidVisibility } from '@notifee/react-native';
import {
  CallingState,
  firebaseDataHandler,
  hasVideo,
  onAndroidNotifeeEvent,
  type Call as SdkCall,
  StreamCall,
  StreamVideo,
  StreamVideoClient,
  StreamVideoRN,
  useCallStateHooks,
  VideoRenderer,
} from '@stream-io/video-react-native-sdk';
import { StyleSheet, View } from 'react-native';
import { createStore } from 'zustand';
import { CALL_TYPE, callIdOf } from './callIds';
import './callNotifications';
import { inItsTurn, isUnderWay } from './oneAtATime';
import { phoneAudio } from './phoneAudio';
import type {
  Call,
  CallClient,
  CallEvents,
  CallPhase,
  CallPushConfig,
  CallService,
  CallState,
  ClientState,
} from './types';

const PHASES: Partial<Record<CallingState, CallPhase>> = {
  [CallingState.UNKNOWN]: 'idle',
  [CallingState.IDLE]: 'idle',
  [CallingState.RINGING]: 'ringing',
  [CallingState.JOINING]: 'joining',
  [CallingState.JOINED]: 'joined',
  [CallingState.LEFT]: 'left',
};

function stateOf(
  { state, microphone, camera, isCreatedByMe, currentUserId: own = '' }: SdkCall,
  isAnsweredHere: boolean,
  mayBeElsewhere: boolean,
): CallState {
  const other = isCreatedByMe ? state.members.find(({ user_id }) => user_id !== own)?.user : state.createdBy;
  const startedAt = state.session?.started_at;
  return {
    phase: PHASES[state.callingState] ?? 'reconnecting',
    isOwn: Boolean(isCreatedByMe),
    isElsewhere: !isAnsweredHere && (mayBeElsewhere || Boolean(state.session?.accepted_by[own])),
    other: other && { id: other.id, name: other.name },
    startedAt: startedAt ? Date.parse(startedAt) : undefined,
    isMicrophoneOn: microphone.state.optimisticStatus === 'enabled',
    isCameraOn: camera.state.optimisticStatus === 'enabled',
  };
}

/**
 * Whether a call rings, or has rung and was not left yet. In video-react-native-sdk 1.31, a call that was over before
 * the client heard of it stays in the state "ringing".
 */
function isGoingOn({ ringing, state, currentUserId: own = '' }: SdkCall): boolean {
  const { callingState, createdBy, endedAt, session } = state;
  if (!ringing || callingState === CallingState.IDLE) return false;
  if (callingState !== CallingState.RINGING) return true;
  const isGivenUp = session?.rejected_by[createdBy?.id ?? ''];
  const isDealtWith = session?.accepted_by[own] || session?.rejected_by[own] || session?.missed_by[own];
  return !(endedAt || session?.ended_at || isGivenUp || isDealtWith);
}

class ServiceCall implements Call {
  readonly id;
  readonly state;
  private isAnsweredHere = false;
  private isGivenUp = false;
  private mayBeElsewhere = false;

  constructor(readonly sdk: SdkCall) {
    this.id = sdk.id;
    this.state = createStore(() => stateOf(sdk, this.isAnsweredHere, this.mayBeElsewhere));
    // An incoming call gets microphone and camera only when it is joined. video-react-native-sdk 1.31 would request
    // their permissions before the call rings, and delay the ringing.
    const { applyDeviceConfig, join, leave } = sdk;
    sdk.applyDeviceConfig = async (settings, isJoined, skipsSpeaker) => {
      if (isJoined || sdk.isCreatedByMe) await applyDeviceConfig(settings, isJoined, skipsSpeaker);
    };
    // video-react-native-sdk 1.31 also joins calls on its own, for example after a press on a notification.
    sdk.join = async (options) => {
      if (!phoneAudio.isFreeFor(this)) throw new Error('Another call is under way');
      await join(options);
    };
    // video-react-native-sdk 1.31 declines a call that has rung for too long. If this phone was offline, it may not know
    // yet that the user has answered on another one, and declining would end the call there. If it still is offline, the
    // call is only left, because Android ends an app that goes on ringing.
    sdk.leave = async (options) => {
      if (options?.reason !== 'timeout') return leave(options);
      // The user may have answered here in the meantime.
      const isRinging = () => sdk.state.callingState === CallingState.RINGING;
      try {
        await sdk.get();
        if (isRinging()) await leave(options);
      } catch {
        // Otherwise the screen would end the call for all, as soon as there is a connection.
        this.mayBeElsewhere = !sdk.isCreatedByMe;
        if (isRinging()) await leave({ reject: false });
      }
    };
    // video-react-native-sdk 1.31 would listen to a microphone that is off, for a "you are muted" hint that we do not
    // show.
    sdk.microphone.disableSpeakingWhileMutedNotification();
    const sources: { subscribe(onChange: () => void): unknown }[] = [
      sdk.state.callingState$,
      sdk.state.createdBy$,
      sdk.state.members$,
      sdk.state.session$,
      sdk.microphone.state.optimisticStatus$,
      sdk.camera.state.optimisticStatus$,
    ];
    this.state.subscribe((state, before) => {
      if (state.phase === before.phase) return;
      // video-react-native-sdk 1.31 does not stop a join when the call is left, and it would go on without a screen.
      if (this.isGivenUp && state.phase === 'joined') this.leave().catch(() => {});
      if (isUnderWay(state) && !this.isGivenUp) phoneAudio.take(this);
      else phoneAudio.release(this);
    });
    const update = () => {
      this.isAnsweredHere ||= sdk.state.callingState === CallingState.JOINING;
      this.state.setState(stateOf(sdk, this.isAnsweredHere, this.mayBeElsewhere));
    };
    // No unsubscribing is needed, because these observables belong to the call and are released with it.
    for (const source of sources) source.subscribe(update);
  }

  async ring(memberIds: string[]) {
    await this.sdk.getOrCreate({ ring: true, data: { members: memberIds.map((user_id) => ({ user_id })) } });
  }

  join = () => this.sdk.join();

  // video-react-native-sdk 1.31 stays in the call when its request to decline fails.
  decline = () => this.sdk.leave({ reject: true, reason: 'decline' }).finally(() => this.leave());

  async leave() {
    this.isGivenUp = true;
    phoneAudio.release(this);
    if (this.sdk.state.callingState !== CallingState.LEFT) await this.sdk.leave({ reject: false });
  }

  async endForAll() {
    await this.sdk.endCall();
  }

  setMicrophone = (on: boolean) => (on ? this.sdk.microphone.enable() : this.sdk.microphone.disable());
  setCamera = (on: boolean) => (on ? this.sdk.camera.enable() : this.sdk.camera.disable());
  flipCamera = () => this.sdk.camera.flip();
}

const calls = new WeakMap<SdkCall, ServiceCall>();

function callOf(sdk: SdkCall): Call {
  const call = calls.get(sdk) ?? new ServiceCall(sdk);
  calls.set(sdk, call);
  return call;
}

const ANSWER_TIMEOUT_MS = 15_000;

/**
 * Gives up if the service does not answer. React Native 0.86 would wait without a limit, and all requests of
 * video-react-native-sdk 1.31 with it.
 */
class ServiceSocket extends WebSocket {
  constructor(url: string | URL) {
    super(url);
    const timer = setTimeout(() => {
      // If the service still answers before the next attempt, video-react-native-sdk 1.31 would keep this connection
      // without its id, and no request would succeed.
      this.onopen = () => this.close();
      this.onmessage = null;
      this.onclose?.({ code: 1006 } as CloseEvent);
    }, ANSWER_TIMEOUT_MS);
    for (const event of ['message', 'close']) this.addEventListener(event, () => clearTimeout(timer));
  }
}

class ServiceClient implements CallClient {
  readonly sdk;
  readonly state = createStore<ClientState>(() => ({ status: 'connecting', calls: [] }));

  constructor({ apiKey, user, token }: Parameters<CallService['connect']>[0]) {
    const { setState } = this.state;
    // Not `getOrCreateInstance`: in video-react-native-sdk 1.31 it can return a client that has failed, with the
    // token that it failed with.
    this.sdk = new StreamVideoClient({
      apiKey,
      user,
      token,
      options: {
        logLevel: 'error',
        // Only the message: video-react-native-sdk 1.31 also passes the whole failed request, token included.
        logger: (_level, message) => console.warn('[Call service]', message),
        onConnectUserError: () => setState({ status: 'failed' }),
        WebSocketImpl: ServiceSocket,
      },
    });
    // In video-react-native-sdk 1.31, a request that waits for a connection would wait for good if that one fails. After
    // the rejection it waits for the next one.
    const { streamClient } = this.sdk;
    const { _setupConnectionIdPromise: awaitConnection, disconnectUser } = streamClient;
    const giveUp = () => streamClient.rejectConnectionId?.(new Error('The connection has failed'));
    streamClient._setupConnectionIdPromise = () => {
      giveUp();
      awaitConnection();
    };
    streamClient.disconnectUser = (timeout) => {
      giveUp();
      return disconnectUser(timeout);
    };
    this.sdk.state.connectedUser$.subscribe((connected) => {
      if (connected) setState({ status: 'connected' });
    });
    this.sdk.state.calls$.subscribe((all) => {
      const over = all.filter((call) => call.ringing && !isGoingOn(call)).map(callOf);
      for (const call of over) call.leave().catch(() => {});
      const goingOn = new Set(all.filter(isGoingOn).map(callOf));
      // Keeps the calls in the order in which they came. The library's list starts with the newest.
      setState(({ calls }) => ({
        calls: [...new Set([...calls, ...goingOn])].filter((call) => goingOn.has(call)),
      }));
    });
    this.sdk.on('connection.changed', ({ online }) => {
      if (online) this.lookAfterRinging();
    });
  }

  /**
   * Fetches the ringing calls again. The service sends no late event for a call that ended while the connection was
   * down or the phone asleep.
   */
  async lookAfterRinging() {
    const ringing = this.sdk.state.calls.filter(({ state }) => state.callingState === CallingState.RINGING);
    await Promise.all(ringing.map((call) => call.get().catch(() => {})));
  }

  newCall = (id: string) => callOf(this.sdk.call(CALL_TYPE, id));

  on<Name extends keyof CallEvents>(name: Name, listener: (event: CallEvents[Name]) => void) {
    return this.sdk.on<keyof CallEvents>(name, ({ call_cid, call, created_at }) => {
      const event: CallEvents['call.missed'] = {
        callId: callIdOf(call_cid),
        caller: call.created_by,
        at: created_at,
      };
      listener(event);
    });
  }

  async addDevice(pushToken: string, providerName: string) {
    await this.sdk.addDevice(pushToken, 'firebase', providerName);
  }

  devices = async () => (await this.sdk.getDevices()).devices.map(({ id }) => id);

  async removeDevice(pushToken: string) {
    await this.sdk.removeDevice(pushToken);
  }

  disconnect = () => this.sdk.disconnectUser().finally(() => this.state.setState({ status: 'closed' }));
}

// On Android, all clients and calls are instances of the classes above.
const serviceClientOf = (client: CallClient) => client as ServiceClient;
const sdkClientOf = (client: CallClient) => serviceClientOf(client).sdk;
const sdkCallOf = (call: Call) => (call as ServiceCall).sdk;

export const connect: CallService['connect'] = (given) => new ServiceClient(given);
export const { setSpeaker } = phoneAudio;
export const handleEvent = onAndroidNotifeeEvent;

let getClientForPush: CallPushConfig['getClient'] = async () => undefined;

export async function handlePush(data: Parameters<typeof firebaseDataHandler>[0]): Promise<void> {
  const client = data?.type === 'call.ring' ? await getClientForPush() : undefined;
  if (!client) return firebaseDataHandler(data);
  // Without this refetch, an earlier call that was missed could still count as ringing, and this call would wait for
  // it.
  await serviceClientOf(client).lookAfterRinging();
  const call = await sdkClientOf(client).onRingingCall(String(data?.call_cid));
  await inItsTurn(getClientForPush, client, call.id, async () => {
    // The push may arrive after the call has ended, and its notification would ring for a minute.
    if (isGoingOn(call) && call.state.callingState === CallingState.RINGING) await firebaseDataHandler(data);
  });
}

const LOUD = { importance: AndroidImportance.HIGH, visibility: AndroidVisibility.PUBLIC };

export function setPushConfig({ providerName, title, body, getClient }: CallPushConfig): void {
  getClientForPush = getClient;
  StreamVideoRN.setPushConfig({
    isExpo: true,
    ios: { pushProviderName: 'voip' },
    android: {
      pushProviderName: providerName,
      smallIcon: 'ic_stat_onesignal_default',
      // Android keeps a notification channel as it was first created, so another sound needs another id.
      incomingCallChannel: {
        ...LOUD,
        id: 'stream_incoming_call_v9',
        name: 'Incoming Calls',
        sound: 'ringtone',
        vibration: true,
        vibrationPattern: [300, 500],
      },
      callChannel: { ...LOUD, id: 'stream_call_notifications', name: 'Call Notifications' },
      incomingCallNotificationTextGetters: {
        // notifee 9.1 reads the title as HTML, and the caller's phone can set any name.
        getTitle: (name) => title(name).replace(/[&<]/g, (sign) => `&#${sign.charCodeAt(0)};`),
        getBody: () => body,
      },
    },
    createStreamVideoClient: async () => {
      const client = await getClient();
      return client && sdkClientOf(client);
    },
  });
}

/** video-react-native-sdk 1.31 lays out with `StyleSheet.absoluteFillObject`, which React Native 0.86 lacks. */
const FILL = StyleSheet.absoluteFill;
const FILLING = { videoRenderer: { container: FILL, videoStream: FILL } };

export const ClientScope: CallService['ClientScope'] = ({ client, children }) => (
  // The theme type of video-react-native-sdk 1.31 does not accept styles with string values.
  <StreamVideo client={sdkClientOf(client)} style={FILLING as never}>
    {children}
  </StreamVideo>
);

export const CallScope: CallService['CallScope'] = ({ call, children }) => (
  <StreamCall call={sdkCallOf(call)}>{children}</StreamCall>
);

export function Video() {
  const { useLocalParticipant, useRemoteParticipants } = useCallStateHooks();
  const own = useLocalParticipant();
  const other = useRemoteParticipants().find(hasVideo);
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none">
      {other && <VideoRenderer participant={other} ParticipantVideoFallback={null} />}
      {own && hasVideo(own) && (
        <View style={styles.own}>
          <VideoRenderer participant={own} ParticipantVideoFallback={null} videoZOrder={1} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  own: { position: 'absolute', end: 16, bottom: 16, width: 96, height: 144 },
});
