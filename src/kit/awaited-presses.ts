/** Who waits for an answer presses on, though not as fast as in a double tap. */
const IMPATIENT_MS = 1000;
const FINGER_PX = 30;

export interface Press {
  /** Milliseconds, as events tell them. */
  at: number;
  x: number;
  y: number;
  /** The control under the finger, or whatever else is there. */
  hit: Element | null;
}

export const isNear = (one: Press, other: Press) => Math.hypot(one.x - other.x, one.y - other.y) <= FINGER_PX;

interface Awaited extends Press {
  begun: number;
  lost?: boolean;
  over?: boolean;
}

let latest: Press | undefined;
/** Presses that the server has to answer, with the time of the last one at the same place. */
let awaited: readonly Awaited[] = [];

/**
 * Hears of each press. True when it only repeats one whose answer was slow or lost: what has come under the finger
 * meanwhile was not meant.
 */
export function isImpatient(press: Press) {
  latest = press;
  const repeats = ({ at }: Press) => press.at - at < IMPATIENT_MS;
  awaited = awaited.filter((each) => !each.over || repeats(each));
  const near = awaited.filter((each) => isNear(each, press));
  const impatient = near.some(
    (each) =>
      repeats(each) && (each.lost || (press.at - each.begun > IMPATIENT_MS && press.hit !== each.hit)),
  );
  for (const each of near) each.at = press.at;
  return impatient;
}

/** For a question to the server, which the last press has asked unless that was long ago. */
export function awaitAnswer() {
  const recent = latest && performance.now() - latest.at < IMPATIENT_MS;
  const own: Awaited | undefined = recent ? { ...latest!, begun: latest!.at } : undefined;
  if (own) awaited = [...awaited, own];
  return {
    lose() {
      if (own) own.lost = true;
    },
    end() {
      if (!own) return;
      own.over = true;
      const quick = !own.lost && performance.now() - own.begun < IMPATIENT_MS;
      if (quick) awaited = awaited.filter((each) => each !== own);
    },
  };
}
