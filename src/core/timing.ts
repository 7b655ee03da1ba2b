export const sleep = (milliseconds: number) => new Promise<void>((done) => setTimeout(done, milliseconds));

export const nextFrame = () => new Promise<unknown>((done) => requestAnimationFrame(done));

/** By then a dialog that was just opened is on screen. */
export async function waitTwoFrames() {
  await nextFrame();
  await nextFrame();
}

const ON_TIME_MS = 50;

/** Settles when the browser has nothing more urgent to do, at the latest after the given time. */
export async function quietMoment(latest: number) {
  if ('requestIdleCallback' in globalThis)
    return new Promise<void>((done) => requestIdleCallback(() => done(), { timeout: latest }));
  // Safari doesn't tell, but its timers are late while it is busy.
  const end = performance.now() + latest;
  let start: number;
  do {
    start = performance.now();
    await sleep(ON_TIME_MS);
  } while (performance.now() - start > 2 * ON_TIME_MS && performance.now() < end);
}

/** Fails with "timeout" when the work takes longer; the work itself goes on. */
export async function withTimeout<T>(
  milliseconds: number,
  work: Promise<T> | (() => Promise<T>),
): Promise<T> {
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('timeout')), milliseconds);
  });
  try {
    return await Promise.race([typeof work === 'function' ? work() : work, late]);
  } finally {
    clearTimeout(timer!);
  }
}
