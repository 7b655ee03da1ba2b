// Converts measured times into those of a slow phone, so that results are the same on every machine. All times are
// processor time of the page's main thread, which other programs don't affect.

/** Time in ms that a slow phone needs for `simulateClientWork`. */
const PHONE_MS = 200;

function simulateClientWork() {
  const records = Array.from({ length: 60_000 }, (_, index) => ({
    id: String((index * 7919) % 100_003),
    power: (index * 104_729) % 99_991,
  }));
  const byId = new Map(records.map((record) => [record.id, record]));
  const ordered = records.toSorted((a, b) => b.power - a.power || (a.id < b.id ? -1 : 1));
  return JSON.parse(JSON.stringify(ordered)).every(({ id }) => byId.has(id));
}

function measureClientWork() {
  const start = performance.now();
  simulateClientWork();
  return performance.now() - start;
}

/** Measures this machine and returns how many times as long a phone needs for the same work. */
export const measureSlowness = () => PHONE_MS / Math.min(...Array.from({ length: 10 }, measureClientWork));

export async function openMeters(context, page) {
  const session = await context.newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });

  async function metric(name) {
    const { metrics } = await session.send('Performance.getMetrics');
    return metrics.find((metric) => metric.name === name).value;
  }
  return {
    /**
     * Returns the result of `work` and the time in ms that it would take on a slow phone. `kind` is the name of a
     * counter such as `ScriptDuration`.
     */
    async measure(kind, work) {
      const before = await metric(kind);
      const result = await work();
      return { result, time: ((await metric(kind)) - before) * 1000 * measureSlowness() };
    },
    /** Memory, DOM nodes and listeners that remain after a garbage collection. */
    async remaining() {
      await session.send('HeapProfiler.collectGarbage');
      return {
        heapMb: (await metric('JSHeapUsedSize')) / 2 ** 20,
        nodes: await metric('Nodes'),
        listeners: await metric('JSEventListeners'),
      };
    },
    /** Returns how many objects in memory have this field. For example, each MobX subscription has `observing_`. */
    async countObjectsWith(field) {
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

/**
 * Runs `work` and returns how long the longest task of the page would take on a slow phone, in ms. During a task, the
 * page can't react to taps.
 */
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
  // `tdur` is the processor time of a task. It is imprecise: it can be longer than `dur`, the elapsed time.
  const times = tasks.map(({ dur = 0, tdur = 0 }) => Math.min(dur, tdur));
  return (Math.max(...times) / 1000) * measureSlowness();
}
