// A slow phone, which is the same on every machine. All times are processor time of the page's own thread, which other
// programs on the machine can't stretch.

/** Milliseconds that the phone takes for `work`. */
const PHONE_MS = 200;

/** What the client does most: makes records, finds, orders, writes and reads them. */
function work() {
  const things = Array.from({ length: 60_000 }, (_, index) => ({
    id: String((index * 7919) % 100_003),
    power: (index * 104_729) % 99_991,
  }));
  const byId = new Map(things.map((thing) => [thing.id, thing]));
  const ordered = things.toSorted((a, b) => b.power - a.power || (a.id < b.id ? -1 : 1));
  return JSON.parse(JSON.stringify(ordered)).every(({ id }) => byId.has(id));
}

function time() {
  const start = performance.now();
  work();
  return performance.now() - start;
}

/** How many times slower the phone is than this machine, whose own speed changes with what else it does. */
export const slowness = () => PHONE_MS / Math.min(...Array.from({ length: 10 }, time));

/** Opens the counters of a page. */
export async function openMeters(context, page) {
  const session = await context.newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });

  async function metric(name) {
    const { metrics } = await session.send('Performance.getMetrics');
    return metrics.find((one) => one.name === name).value;
  }
  return {
    /** Milliseconds that a phone is busy with the work. */
    async busy(kind, work) {
      const before = await metric(kind);
      const result = await work();
      return { result, time: ((await metric(kind)) - before) * 1000 * slowness() };
    },
    /** What is still there after a clean-up. */
    async left() {
      await session.send('HeapProfiler.collectGarbage');
      return {
        heapMb: (await metric('JSHeapUsedSize')) / 2 ** 20,
        nodes: await metric('Nodes'),
        listeners: await metric('JSEventListeners'),
      };
    },
    /** How many objects hold a field, as each subscription of a store does with `observing_`. */
    async holders(field) {
      const { result: prototype } = await session.send('Runtime.evaluate', {
        expression: 'Object.prototype',
      });
      const { objects } = await session.send('Runtime.queryObjects', {
        prototypeObjectId: prototype.objectId,
      });
      const { result } = await session.send('Runtime.callFunctionOn', {
        objectId: objects.objectId,
        functionDeclaration: `function () { return this.filter((one) => Object.hasOwn(one, '${field}')).length; }`,
        returnByValue: true,
      });
      await session.send('Runtime.releaseObject', { objectId: objects.objectId });
      return result.value;
    },
  };
}

/** Milliseconds of the longest piece of work meanwhile, during which nothing moves and no tap is answered. */
export async function longestTask(browser, page, work) {
  await browser.startTracing(page, { categories: ['toplevel', '__metadata'] });
  await work();
  const { traceEvents } = JSON.parse((await browser.stopTracing()).toString());
  const thread = ({ pid, tid }) => `${pid} ${tid}`;
  const main = traceEvents.filter(
    ({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain',
  );
  const mainThreads = new Set(main.map(thread));
  const tasks = traceEvents.filter(
    (event) => event.name.endsWith('RunTask') && mainThreads.has(thread(event)),
  );
  // The clock of a thread may advance in jumps of milliseconds; no work takes longer than the time that passed.
  const times = tasks.map(({ dur = 0, tdur = 0 }) => Math.min(dur, tdur));
  return (Math.max(...times) / 1000) * slowness();
}
