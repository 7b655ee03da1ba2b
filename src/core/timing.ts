export const sleep = (milliseconds: number) => new Promise<void>((done) => setTimeout(done, milliseconds));

export const nextFrame = () => new Promise<unknown>((done) => requestAnimationFrame(done));

/** By then a dialog that was just opened is on screen. */
export async function waitTwoFrames() {
  await nextFrame();
  await nextFrame();
}

/** Settles when the browser has nothing more urgent to do, at the latest after the given time. */
export const quietMoment = (latest: number) =>
  new Promise<void>((done) => {
    if ('requestIdleCallback' in globalThis) requestIdleCallback(() => done(), { timeout: latest });
    else setTimeout(done, latest);
  });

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
