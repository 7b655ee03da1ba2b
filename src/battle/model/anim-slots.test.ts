/*
 * Tests both reactions to a lack of free slots: `run` lets work wait in a queue, while
 * `createAnim` skips the effect. All layers share the slots of the module, so each case must close
 * its layers. Otherwise, the next case would start with fewer free slots.
 */
import { expect, it } from 'vitest';
import { deferred } from '@/core/deferred';
import { VfxType } from '../vfx/vfx-type';
import { AnimLayer, MAX_CONCURRENT_POPUPS, MAX_CONCURRENT_VFX } from './anim-layer';
import { AnimSlots } from './anim-slots';

const speed = () => 1;

it('gives a free slot to the task that has waited longest', async () => {
  const slots = new AnimSlots(2);
  const order: string[] = [];
  const tasks = ['a', 'b', 'c', 'd'].map((name) => ({ name, end: deferred<void>() }));
  const runs = tasks.map(({ name, end }) =>
    slots.run(async () => {
      order.push(name);
      await end.promise;
    }),
  );
  await Promise.resolve();
  expect(order).toEqual(['a', 'b']);
  tasks[0]!.end.resolve();
  // The slot is released before this promise resolves, so "c" has started by the time the test
  // continues.
  await runs[0];
  // The freed slot already belongs to "c".
  expect(slots.take()).toBeUndefined();
  expect(order).toEqual(['a', 'b', 'c']);
  for (const { end } of tasks) end.resolve();
  await Promise.all(runs);
  // Once the queue is empty, a release lowers the count again instead of passing the slot on.
  expect(slots.take()).toBeDefined();
});

it.each([
  ['sprite', 'prefab', MAX_CONCURRENT_VFX],
  ['popup', 'dmg', MAX_CONCURRENT_POPUPS],
] as const)('omits a %s beyond the limit instead of waiting for a free slot', async (_, kind, limit) => {
  const layer = new AnimLayer();
  const make = () => layer.createAnim(kind, speed, { animType: VfxType.hitRed1, value: 1 });
  const shown = Array.from({ length: limit }, make);
  // Resolves only because the effect was skipped. A shown effect would stay pending until `finish`
  // or `dispose`, and the test would time out.
  await make().done;
  expect(layer.animations).toHaveLength(limit);
  // A finished effect might still be visible, so it keeps its slot.
  shown[0]!.finish();
  await make().done;
  expect(layer.animations).toHaveLength(limit);
  shown[0]!.dispose();
  // The second call frees nothing, because each release function works only once.
  shown[0]!.dispose();
  make();
  expect(layer.animations).toHaveLength(limit);
  layer.close();
  await make().done;
  expect(layer.animations).toHaveLength(0);
  // Uses the same slots as the first layer, so its effect appears only if `close` has freed them.
  const other = new AnimLayer();
  other.createAnim(kind, speed, {});
  expect(other.animations).toHaveLength(1);
  other.close();
});
