/** Attempts regenerate one after the other. */
interface RegeneratingAttempts {
  times: number;
  /** Start time of the current regeneration. 0 if the player has the maximum number of attempts. */
  regenAt: number;
}

interface Regeneration {
  /** Attempts only regenerate up to this number. */
  maxTimes: number;
  /** How long it takes to regenerate one attempt, in ms. */
  timesRegen: number;
}

/** Adds the attempts that have regenerated since the last call. */
export function regenerateAttempts<T extends RegeneratingAttempts>(
  attempts: T,
  { maxTimes, timesRegen }: Regeneration,
): T {
  if (!attempts.regenAt) return attempts;
  const gained = Math.floor((Date.now() - attempts.regenAt) / timesRegen);
  attempts.times = Math.min(attempts.times + gained, maxTimes);
  attempts.regenAt = attempts.times < maxTimes ? attempts.regenAt + gained * timesRegen : 0;
  return attempts;
}

/** Adds `change` to the number of attempts. The result can exceed `maxTimes`, e.g. if the player buys attempts. */
export function changeAttempts(attempts: RegeneratingAttempts, change: number, settings: Regeneration) {
  regenerateAttempts(attempts, settings).times += change;
  attempts.regenAt = attempts.times < settings.maxTimes ? attempts.regenAt || Date.now() : 0;
}
