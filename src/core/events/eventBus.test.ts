/*
 * Runs one bus through adding, emitting and removing, so each count builds on the calls before it.
 */
import { CustomEventEmitter } from './eventBus';

it("calls each handler once per event, with the event's data, until it is removed", () => {
  const bus = new CustomEventEmitter();
  const handler = jest.fn();
  const other = jest.fn();
  const takeOff = bus.on('continue', handler);
  // Adding the same handler again has no effect, because the handlers of an event form a set.
  bus.on('continue', handler);
  bus.on('other', other);
  bus.emit('continue');
  bus.emit('continue', { id: 1 });
  // Without data the handler gets no argument at all, not `undefined`.
  expect(handler.mock.calls).toEqual([[], [{ id: 1 }]]);
  takeOff();
  bus.emit('continue');
  expect(handler).toHaveBeenCalledTimes(2);

  bus.on('continue', handler);
  bus.removeAllListeners('other');
  bus.emit('other');
  bus.emit('continue');
  expect([handler.mock.calls.length, other.mock.calls.length]).toEqual([3, 0]);
  bus.removeAllListeners();
  // Removing a handler that is already gone must do no harm.
  takeOff();
  bus.emit('continue');
  expect(handler).toHaveBeenCalledTimes(3);
});
