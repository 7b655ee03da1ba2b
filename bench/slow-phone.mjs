// A phone whose processor is four times slower than this machine's. All times are processor time of the page's
// own thread, which other programs on the machine can't stretch.
const SLOWED = 4;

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
      return { result, time: ((await metric(kind)) - before) * 1000 * SLOWED };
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
  return (Math.max(...times) / 1000) * SLOWED;
}
