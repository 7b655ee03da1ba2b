import { isImpatient, isNear, type Press } from './awaited-presses';
import { dialogManager } from './dialog-manager';

/** Two taps this close together, at one place, were meant as one. */
const DOUBLE_TAP_MS = 500;

/**
 * Controls take fast taps while they stay in their place. An attribute tells other ways: `once` is for what asks the
 * server, which would do it twice, and for what a second tap would close; `quick` takes that back where the player
 * means each tap; and after `back` there may be another of its kind, which is meant as well. What stays pressed, as a
 * chosen hero, takes one tap too: the second would undo the choice.
 */
const ONCE = '[data-taps=once], [aria-pressed]';
const BACK = '[data-taps=back]';
const CONTROLS =
  'a[href], button, input, label, textarea, [role=button], [role=option], [role^=menuitem], [data-taps]';

interface Tap extends Press {
  stray?: boolean;
}

/** The newest first. A busy phone tells of a finger that comes down before it tells what the tap before has pressed. */
let taps: readonly Tap[] = [];
/** The last one that did something, with the dialog it was made in. */
let last: (Tap & { dialog: number }) | undefined;

/** Later dialogs have greater numbers. */
const openDialog = () => dialogManager.top?.uid ?? 0;

const controlOf = (element: EventTarget | null) =>
  element instanceof Element ? (element.closest(CONTROLS) ?? element) : null;

/**
 * Whether a tap is the second half of a double tap, and would hit what has opened, moved up or changed its meaning
 * since the first half.
 */
function isStray(tap: Tap, hit: Element | null) {
  if (!last || tap.at - last.at > DOUBLE_TAP_MS || !isNear(tap, last)) return false;
  if (hit?.matches(BACK) && last.hit?.matches(BACK)) return false;
  // A sheet leaves in reach what looks out of the one below it.
  if (openDialog() > last.dialog) return true;
  if (controlOf(document.elementFromPoint(last.x, last.y)) !== last.hit) return true;
  return hit === last.hit && !!hit?.matches(ONCE);
}

function onPointerDown({ isPrimary, pointerType, target, timeStamp, clientX, clientY }: PointerEvent) {
  if (!isPrimary) return;
  const tap: Tap = { at: timeStamp, x: clientX, y: clientY, hit: controlOf(target) };
  if (isImpatient(tap)) tap.stray = true;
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
  } else if (event.type === 'click') last = { ...tap, dialog: openDialog() };
}

/** Keeps the second half of each double tap from what the first half has brought under the finger. */
export function ignoreStrayTaps() {
  addEventListener('pointerdown', onPointerDown, true);
  addEventListener('mousedown', onMouse, true);
  addEventListener('click', onMouse, true);
}
