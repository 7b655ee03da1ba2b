/*
 * Checks that a store ends up with the server's level however its requests overlap, and that it
 * doesn't reload too often while changes keep coming. The first test opens gates one by one to
 * force every order of steps on a fake server, then compares the two levels. The second counts
 * loads on a fake clock.
 */
import { expect, test, vi } from 'vitest';
import type { CmdResultsPb } from '@/alias/cmd-results';
import type { RecordClass } from '@/net/record';
import { type Deferred, deferred } from './deferred';
import { eventBus } from './event-bus';
import { FeatureModule } from './feature-module';
import { change, registerRequestClient } from './requests';

interface Reply {
  level: number;
  results: CmdResultsPb;
}
const Reply = { CLASS: 'Reply' } as RecordClass<Reply>;

class Store extends FeatureModule {
  level = 0;

  constructor() {
    super({ eager: true });
  }
  protected override onInitialize() {
    // The fake server puts the level straight into the first result, hence the cast.
    return [this.onResults(([result]) => (this.level = (result as unknown as Reply).level))];
  }
  protected override async onFetchData() {
    this.level = (await this.sendRequest({ name: 'load' }, Reply)).level;
  }
}

/** All orders in which the steps of two requests can be interleaved. */
const interleave = (a: readonly string[], b: readonly string[]): string[][] =>
  a.length && b.length
    ? [
        ...interleave(a.slice(1), b).map((rest) => [a[0]!, ...rest]),
        ...interleave(a, b.slice(1)).map((rest) => [b[0]!, ...rest]),
      ]
    : [[...a, ...b]];

const steps = (name: string, ...of: string[]) => of.map((step) => `${name} ${step}`);
const LOAD = steps('load', 'sent', 'handled', 'responded');
const FIGHT = steps('fight', 'sent', 'handled', 'responded', 'applied');
/** Two changes need no 'responded' step: their responses always arrive in the order of the 'handled' steps. */
const CHANGES = ['fight', 'purchase'].map((name) => steps(name, 'sent', 'handled', 'applied'));

// A load with 3 steps and a change with 4 can be interleaved in 35 ways, two changes with 3 steps
// each in 20. The `client` case is sensitive to double counting: if a load already brings level 1
// and the change then adds 1, the store shows 2.
test.each([
  ['a load, and a change whose results contain the new level', LOAD, FIGHT, 'results'],
  ['a load, and a change after which the client increases the level', LOAD, FIGHT, 'client'],
  ['two changes with results', CHANGES[0]!, CHANGES[1]!, 'results'],
])('overlapping requests leave the store correct in every order: %s', async (_, a, b, source) => {
  const wrong: string[] = [];
  for (const order of interleave(a, b)) {
    const gates = new Map<string, Deferred<void>>();
    // A step without a gate passes at once. The initial load relies on this, and so do the changes
    // that have no 'responded' step.
    const reached = (step: string) => gates.get(step)?.promise;
    let level = 0;
    registerRequestClient(async (request) => {
      const { name } = request as { name: string };
      await reached(`${name} handled`);
      if (name !== 'load') level++;
      // The level is captured when the request is handled, so a response held back at the next
      // gate can be out of date when it arrives.
      const response = { level, results: { results: [{ level }] } };
      await reached(`${name} responded`);
      return response as never;
    });
    const store = new Store();
    await store.initialize();
    // All gates must exist before the first step, or a request would run straight through its
    // later steps.
    for (const step of order) gates.set(step, deferred());
    for (const step of order) {
      const name = step.split(' ')[0]!;
      if (step === 'load sent') void store.forceSyncData();
      else if (step.endsWith('sent'))
        void change({ name }, Reply, async ({ results }) => {
          await reached(`${name} applied`);
          if (source === 'results') await eventBus.emit('cmds', results, 'none');
          else store.level++;
        });
      gates.get(step)!.resolve();
      // A timer fires after the waiting promise callbacks, so this step has its effects before the
      // next gate opens.
      await new Promise((done) => setTimeout(done));
    }
    // Collects the failing orders instead of stopping at the first, so that the report names each
    // of them.
    if (store.level !== level) wrong.push(`${order.join(', ')}: ${store.level} instead of ${level}`);
    store.dispose();
  }
  expect(wrong).toEqual([]);
});

test('while a player makes many quick changes, a store reloads only a few times, and once more soon afterwards', async () => {
  vi.useFakeTimers();
  let loads = 0;
  registerRequestClient(async (request) => {
    const isLoad = (request as { name: string }).name === 'load';
    if (isLoad) loads++;
    // A load takes longer than the 110 ms between two changes, so one that starts in the loop
    // overlaps with further changes.
    await new Promise((done) => setTimeout(done, isLoad ? 150 : 100));
    return {} as never;
  });
  const store = new Store();
  void store.initialize();
  for (let i = 0; i < 30; i++) {
    void change({ name: `change ${i}` }, Reply);
    // The asynchronous variant also lets promise callbacks run between timers. Each change is
    // answered after 100 ms, before the next one starts.
    await vi.advanceTimersByTimeAsync(110);
  }
  const during = loads;
  await vi.advanceTimersByTimeAsync(3000);
  vi.useRealTimers();
  expect(during).toBeLessThan(10);
  // The last reload may come only after the changes have stopped; exactly one is expected within 3
  // seconds.
  expect(loads).toBe(during + 1);
});
