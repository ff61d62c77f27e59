import { act, render } from '@testing-library/react';
import { createStore } from 'zustand';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { type Call, type CallPhase, type CallState, callService } from '@/platform/calls';
import { CallManagerSync, CallTimesSync } from './callSync';
import { SpeakerMgr } from './SpeakerMgr';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function ringOut(Sync: typeof CallManagerSync) {
  const state = createStore<CallState>(() => ({
    phase: 'ringing',
    isOwn: true,
    isElsewhere: false,
    isCameraOn: false,
    isMicrophoneOn: true,
  }));
  // `Sync` reads only the id and the state of the call.
  const { unmount } = render(<Sync call={{ id: 'brimora-1', state } as unknown as Call} />);
  const become = async (phase: CallPhase) => {
    act(() => state.setState({ phase }));
    await jest.advanceTimersByTimeAsync(1);
  };
  return { become, unmount };
}

it.each(['joining', 'joined', 'left', 'idle', 'closed'] as const)(
  'the beep stops once the call is %s',
  async (end) => {
    SpeakerMgr.requestSpeakerChange(true);
    const { become, unmount } = ringOut(CallManagerSync);
    expect(device.calls.beep).toBe('earpiece');
    await (end === 'closed' ? unmount() : become(end));
    expect(device.calls.beep).toBe('off');
  },
);

it.each([
  ['joined', [true, true]],
  ['left', [true]],
] as const)(
  'a speaker choice made while ringing is applied on joining, and again shortly after unless the call has ended: %s',
  async (then, routes) => {
    const { become } = ringOut(CallManagerSync);
    SpeakerMgr.requestSpeakerChange(true);
    expect(device.calls.beep).toBe('speaker');
    const route = jest.spyOn(callService, 'setSpeaker').mockClear();
    await become('joined');
    await become(then);
    await jest.advanceTimersByTimeAsync(500);
    expect(route.mock.calls.flat()).toEqual(routes);
    expect(SpeakerMgr.getRingSpeakerPreference()).toBeUndefined();
  },
);

it('follows audio routes that the phone has changed, but only during a joined call', () => {
  SpeakerMgr.reset();
  const heard = jest.fn();
  const unsubscribe = SpeakerMgr.subscribe(heard);
  SpeakerMgr.handleAudioRouteChanged(true);
  expect(SpeakerMgr.getSpeakerState()).toBe(false);
  SpeakerMgr.setCallActive(true);
  for (const on of [false, true, true]) SpeakerMgr.handleAudioRouteChanged(on);
  unsubscribe();
  SpeakerMgr.requestSpeakerChange(false);
  SpeakerMgr.reset();
  expect(heard.mock.calls).toEqual([[true, 'handleAudioRouteChanged']]);
});

it('retries a failed report of the start at the next change, and reports the start only once', async () => {
  const requests = scriptBackend(() => ({ status: requests.length === 1 ? 500 : 200 }));
  const { become } = ringOut(CallTimesSync);
  for (const phase of ['joined', 'reconnecting', 'joined', 'reconnecting', 'joined', 'left'] as const)
    await become(phase);
  expect(requests.map(({ body }) => Object.keys(body as object)[1])).toEqual(['startedAt', 'startedAt']);
});
