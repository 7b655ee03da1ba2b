/** Something that comes back one by one over time. */
interface RegeneratingTimes {
  times: number;
  /** Since when the next one is on its way; 0 while none is. */
  regenAt: number;
}

interface Pace {
  /** So many come back by themselves. */
  maxTimes: number;
  timesRegen: number;
}

/** Adds what has come back by now. */
export function regenerateTimes<T extends RegeneratingTimes>(own: T, { maxTimes, timesRegen }: Pace): T {
  if (!own.regenAt) return own;
  const gained = Math.floor((Date.now() - own.regenAt) / timesRegen);
  own.times = Math.min(own.times + gained, maxTimes);
  own.regenAt = own.times < maxTimes ? own.regenAt + gained * timesRegen : 0;
  return own;
}

/** Uses some, or gives some beyond what comes back. */
export function changeTimes(own: RegeneratingTimes, change: number, pace: Pace) {
  regenerateTimes(own, pace).times += change;
  own.regenAt = own.times < pace.maxTimes ? own.regenAt || Date.now() : 0;
}
