/** Two taps this close together, at one place, were meant as one. */
const DOUBLE_TAP_MS = 500;
const FINGER_PX = 30;
/** Who gets no answer presses on, though not as fast. */
const IMPATIENT_MS = 1000;

/**
 * Controls take fast taps while they stay in their place. An attribute tells other ways: `once` is for what asks the
 * server, which would do it twice; `quick` takes that back where the player means each tap; and after `back` there may
 * be another of its kind, which is meant as well.
 */
const ONCE = '[data-taps=once]';
const BACK = '[data-taps=back]';
const CONTROLS =
  'a[href], button, input, label, textarea, [role=button], [role=option], [role^=menuitem], [data-taps]';

interface Place {
  at: number;
  x: number;
  y: number;
}

interface Tap extends Place {
  /** What the finger came down on. */
  hit: Element | null;
  stray?: boolean;
}

/** The newest first. A busy phone tells of a finger that comes down before it tells what the tap before has pressed. */
let taps: readonly Tap[] = [];
/** The last one that did something. */
let last: Tap | undefined;
/** The last press, by a mouse as well. */
let press: Place | undefined;
/** Where answers were lost, with the time of the last press there. */
let vain: readonly (Place & { over?: boolean })[] = [];

const controlOf = (element: EventTarget | null) =>
  element instanceof Element ? (element.closest(CONTROLS) ?? element) : null;

const isNear = (one: Place, other: Place) => Math.hypot(one.x - other.x, one.y - other.y) <= FINGER_PX;

/**
 * Whether a tap is the second half of a double tap, and would hit what has opened, moved up or changed its meaning
 * since the first half.
 */
function isStray(tap: Tap, hit: Element | null) {
  if (!last || tap.at - last.at > DOUBLE_TAP_MS || !isNear(tap, last)) return false;
  if (hit?.matches(BACK) && last.hit?.matches(BACK)) return false;
  if (controlOf(document.elementFromPoint(last.x, last.y)) !== last.hit) return true;
  return hit === last.hit && !!hit?.matches(ONCE);
}

/** Whether a press repeats one whose answer was lost: what it hits may have come with the next connection. */
function isInVain(next: Place) {
  const repeats = ({ at }: Place) => next.at - at < IMPATIENT_MS;
  vain = vain.filter((place) => !place.over || repeats(place));
  const near = vain.filter((place) => isNear(place, next));
  const inVain = near.some(repeats);
  for (const place of near) place.at = next.at;
  return inVain;
}

/**
 * For what a press has begun. Once its answer is lost, call the result: who presses on at that place does nothing
 * until they pause, and at least until `over`.
 */
export function guardPress() {
  const first = press;
  return () => {
    const place = { ...first!, over: false };
    if (first && press && isNear(first, press)) place.at = press.at;
    if (first) vain = [...vain, place];
    return () => void (place.over = true);
  };
}

function onPointerDown({ isPrimary, pointerType, target, timeStamp, clientX, clientY }: PointerEvent) {
  if (!isPrimary) return;
  press = { at: timeStamp, x: clientX, y: clientY };
  const tap: Tap = { ...press, hit: controlOf(target) };
  if (isInVain(press)) tap.stray = true;
  // A mouse is exact, and its owner sees where it points.
  const byFinger = pointerType !== 'mouse';
  taps = byFinger || tap.stray ? [tap, ...taps.slice(0, 1)] : [];
  // A control that will ignore the tap must not look pressed.
  document.documentElement.toggleAttribute(
    'data-stray-tap',
    tap.stray ?? (byFinger && isStray(tap, tap.hit)),
  );
}

/** Browsers send a mouse's events after each tap, and none after a drag. */
function onMouse(event: MouseEvent) {
  const tap = taps.find(({ at }) => at <= event.timeStamp);
  // Keys and programs press without a pointer.
  if (!tap || (event.type === 'click' && !event.detail)) return;
  // Told once: a click on a label is followed by one on its field.
  tap.stray ??= isStray(tap, controlOf(event.target));
  if (tap.stray) {
    event.preventDefault();
    event.stopImmediatePropagation();
  } else if (event.type === 'click') last = tap;
}

/** Keeps the second half of each double tap from what the first half has brought under the finger. */
export function ignoreStrayTaps() {
  addEventListener('pointerdown', onPointerDown, true);
  addEventListener('mousedown', onMouse, true);
  addEventListener('click', onMouse, true);
}
