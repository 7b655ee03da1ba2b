/*
 * Checks that `EventBus` runs its listeners by order, one at a time, and that a failing one
 * doesn't stop the rest.
 */
import { expect, it, vi } from 'vitest';
import { createEventBus } from './event-bus';
import { logger } from './logger';

it('calls listeners in order and awaits each one', async () => {
  const bus = createEventBus();
  const calls: string[] = [];
  const listen = (name: string, order?: number, wait = 0) =>
    bus.on(
      'navigateBack',
      () => new Promise<void>((done) => setTimeout(() => done(void calls.push(name)), wait)),
      order,
    );
  listen('last', Number.MAX_SAFE_INTEGER);
  const removeMiddle = listen('middle', 0, 5);
  listen('second middle');
  // Has the longest wait but must still finish first, which works only if `emit` awaits it before
  // starting the next.
  listen('first', -1, 10);
  const running = bus.emit('navigateBack');
  // Removal stores a new array, while the running `emit` still walks the old one. So `middle` runs
  // this time and is absent from the second `emit`.
  removeMiddle();
  await running;
  expect(calls).toEqual(['first', 'middle', 'second middle', 'last']);
  await bus.emit('navigateBack');
  expect(calls.slice(4)).toEqual(['first', 'second middle', 'last']);
});

it('calls the remaining listeners if one fails', async () => {
  const report = vi.spyOn(logger, 'error').mockImplementation(() => {});
  const bus = createEventBus();
  const calls: string[] = [];
  const broken = new Error('broken');
  bus.on('navigateBack', () => {
    throw broken;
  });
  bus.on('navigateBack', () => calls.push('second'));
  // A rejected promise must be handled like the synchronous throw above.
  bus.on('navigateBack', () => Promise.reject(broken));
  bus.on('navigateBack', () => calls.push('last'));
  await bus.emit('navigateBack');
  expect(calls).toEqual(['second', 'last']);
  expect(report.mock.calls.map(([, error]) => error)).toEqual([broken, broken]);
});
