export const sleep = (milliseconds: number) => new Promise<void>((done) => setTimeout(done, milliseconds));

export const nextFrame = () => new Promise<unknown>((done) => requestAnimationFrame(done));

/** After two frames, a dialog that was just opened is on screen. */
export async function waitTwoFrames() {
  await nextFrame();
  await nextFrame();
}

const IDLE_CHECK_MS = 50;

/** Resolves when the browser is idle, or after `timeout` ms. */
export async function whenIdle(timeout: number) {
  if ('requestIdleCallback' in globalThis)
    return new Promise<void>((done) => requestIdleCallback(() => done(), { timeout }));
  // Safari has no `requestIdleCallback`, but its timers fire late while it is busy.
  const end = performance.now() + timeout;
  let start: number;
  do {
    start = performance.now();
    await sleep(IDLE_CHECK_MS);
  } while (performance.now() - start > 2 * IDLE_CHECK_MS && performance.now() < end);
}

/** Rejects with "timeout" if the work takes longer. The work itself isn't cancelled. */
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
