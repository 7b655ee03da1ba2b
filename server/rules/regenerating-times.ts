/** Attempts that regenerate over time, one after the other. */
interface RegeneratingTimes {
  times: number;
  /** Start of the current regeneration. 0 if the maximum is reached. */
  regenAt: number;
}

interface Regeneration {
  /** Regeneration stops at this number. */
  maxTimes: number;
  /** Milliseconds until one attempt has regenerated. */
  timesRegen: number;
}

/** Adds the attempts that have regenerated since the last call. */
export function regenerateTimes<T extends RegeneratingTimes>(
  own: T,
  { maxTimes, timesRegen }: Regeneration,
): T {
  if (!own.regenAt) return own;
  const gained = Math.floor((Date.now() - own.regenAt) / timesRegen);
  own.times = Math.min(own.times + gained, maxTimes);
  own.regenAt = own.times < maxTimes ? own.regenAt + gained * timesRegen : 0;
  return own;
}

/** The result can exceed `maxTimes`, e.g. if the player buys attempts. */
export function changeTimes(own: RegeneratingTimes, change: number, settings: Regeneration) {
  regenerateTimes(own, settings).times += change;
  own.regenAt = own.times < settings.maxTimes ? own.regenAt || Date.now() : 0;
}
