import { expect, it } from 'vitest';
import { createEventBus } from './event-bus';

it('calls listeners by their order, each after the one before has finished', async () => {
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
  listen('first', -1, 10);
  const running = bus.emit('navigateBack');
  removeMiddle();
  await running;
  expect(calls).toEqual(['first', 'middle', 'second middle', 'last']);
  await bus.emit('navigateBack');
  expect(calls.slice(4)).toEqual(['first', 'second middle', 'last']);
});

it('stops one emission at a listener that fails', async () => {
  const bus = createEventBus();
  const calls: number[] = [];
  bus.on('navigateBack', () => {
    if (!calls.length) {
      calls.push(1);
      throw new Error('broken');
    }
  });
  bus.on('navigateBack', () => calls.push(2));
  await expect(bus.emit('navigateBack')).rejects.toThrow('broken');
  await bus.emit('navigateBack');
  expect(calls).toEqual([1, 2]);
});
