/*
 * A finger often taps twice where once was meant, and a busy phone shows late what a tap has done. So the last press is
 * kept in mind for a while: a tap at its place that would hit what it has opened, moved up or changed is stray, and does
 * nothing. When "Buy" opens a dialog, the second half of a double tap does not press the "Confirm" that has come under
 * the finger.
 */
import { reaction } from 'mobx';
import { waitTwoFrames } from '@/core/timing';
import { dialogManager } from './dialog-manager';

/**
 * Nobody has seen yet what has changed this short a time ago, so taps at the same place were meant for what was there
 * before, as the second half of a double tap.
 */
export const UNSEEN_MS = 300;
/** Whoever taps on while they wait, or claims in a row, goes on in their rhythm: they would buy again, or press "Go". */
const RHYTHM_MS = 700;
/** Whoever taps on after a lost answer has to pause first. */
const PAUSE_MS = 1000;
const FINGER_PX = 30;

/**
 * Controls take fast taps while they stay in their place. `data-taps` tells other ways: `once` is for what asks the
 * server, which would do it twice, and for what a second tap would close; with `each` the player means every tap, also
 * one on the next control of the same name that has come under the finger, and with `claim` one on the next reward. What
 * stays pressed, checked or open takes one tap too: the second would undo the choice.
 */
const ONCE = '[data-taps=once], [aria-pressed], [aria-checked], [aria-expanded]:not(input, textarea)';
const EACH = '[data-taps=each], [data-close-button]';
const CLAIM = '[data-taps=claim]';
const CONTROLS =
  'a[href], button, input, label, textarea, [role=button], [role=option], [role^=menuitem], [data-taps]';

interface Tap {
  /** Milliseconds, as events tell them. */
  at: number;
  /** Until then, taps at the same place were meant for the same control. */
  until: number;
  x: number;
  y: number;
  /** The control under the finger, or whatever else is there. */
  control: Element | null;
  stray?: boolean;
}

/** A tap that did something, and what it found. */
interface Press extends Tap {
  /** Only where each tap is meant. */
  name: string | null;
  /** What scrolls with the control, where each tap is meant. */
  list: Element | null;
  dialog: number;
  /** The server's answer was lost. */
  lost: boolean;
}

/** The newest first. A busy phone tells of a finger that comes down before it tells what the tap before has pressed. */
let taps: readonly Tap[] = [];
let last: Press | undefined;
/** Changes that nobody can have seen yet. */
let undrawn = 0;

/** Later dialogs have greater numbers. */
const openDialog = () => dialogManager.top?.uid ?? 0;

function controlOf(target: EventTarget | null) {
  if (!(target instanceof Element)) return null;
  const control = target.closest(CONTROLS) ?? target;
  return control instanceof HTMLLabelElement ? (control.control ?? control) : control;
}
const controlAt = ({ x, y }: Tap) => controlOf(document.elementFromPoint(x, y));
const isNear = (one: Tap, other: Tap) => Math.hypot(one.x - other.x, one.y - other.y) <= FINGER_PX;

function nameOf(control: Element | null) {
  if (control?.matches(CLAIM)) return CLAIM;
  return control?.matches(EACH) ? (control.getAttribute('aria-label') ?? control.textContent) : null;
}

/** A busy button lets the finger through to what it stands on, and a finger may slip to the text beside it. */
function isAroundBusy(control: Element | null, button: Element | null) {
  if (!control || !button?.matches('[aria-busy=true]')) return false;
  return (
    control.contains(button) || (!control.matches(CONTROLS) && !!button.parentElement?.contains(control))
  );
}

function isStray(tap: Tap, control: Element | null) {
  if (!last) return false;
  const near = isNear(tap, last);
  const inList = !!last.list?.contains(control);
  // Whoever claims row by row is on the way to the next one when the answer moves it up, and "Go" comes in its place.
  if (!near && !inList) return false;
  if (near && isAroundBusy(control, last.control)) return true;
  // When nothing is left to claim, "Go" comes too, and they tap on in their rhythm.
  const until = near && inList ? Math.max(last.until, last.at + RHYTHM_MS) : last.until;
  if (tap.at > until && !undrawn) return false;
  // A sheet leaves in reach what looks out of the one below it.
  if (last.lost || openDialog() > last.dialog) return true;
  // What is still in its place takes the next tap, unless one was enough.
  if (controlAt(last) === last.control) return control === last.control && !!control?.matches(ONCE);
  return !last.name || nameOf(control) !== last.name;
}

/** Keeps a tap in mind as the last press. */
function keep(tap: Tap) {
  const { control } = tap;
  const name = nameOf(control);
  const list = name ? control!.closest('[data-scroll-container]') : null;
  last = { ...tap, name, list, dialog: openDialog(), lost: false };
  // The finger may have stayed for a while, and a busy phone tells late that it has left.
  if (tap.until) remember(last, UNSEEN_MS);
}

/** For so long at least: whoever taps on has not seen yet what has changed. */
function remember(press: Press, ms: number, from = performance.now()) {
  press.until = Math.max(press.until, from + ms);
}

function onPointerDown({ isPrimary, pointerType, target, timeStamp, clientX, clientY }: PointerEvent) {
  if (!isPrimary) return;
  const control = controlOf(target);
  // A mouse is exact, and its owner sees where it points, unless they press on while they wait.
  const until = pointerType === 'mouse' ? 0 : timeStamp + UNSEEN_MS;
  const tap = { at: timeStamp, until, x: clientX, y: clientY, control };
  taps = [tap, ...taps.slice(0, 1)];
  const stray = isStray(tap, control);
  // A control that will ignore the tap must not look pressed.
  document.documentElement.toggleAttribute('data-stray-tap', stray);
  if (!last || !stray) return;
  const rest = isAroundBusy(control, last.control) ? RHYTHM_MS : UNSEEN_MS;
  remember(last, last.lost ? PAUSE_MS : rest, timeStamp);
}

/** Browsers send a mouse's events after each tap, and none after a drag. */
function onMouse(event: MouseEvent) {
  const tap = taps.find(({ at }) => at <= event.timeStamp);
  // Keys and programs press without a pointer.
  if (!tap || !event.detail) return;
  const target = controlOf(event.target);
  // Decided once a tap, since a click on a label is followed by one on its field. But a busy iPhone tells of two taps
  // before it sends the mouse's events of both, which then all find the second one.
  if (event.type === 'mousedown') tap.stray = undefined;
  tap.stray ??= isStray(tap, target);
  if (tap.stray) {
    event.preventDefault();
    event.stopImmediatePropagation();
  } else if (event.type === 'click') {
    // A button may have been busy when the finger came down.
    keep({ ...tap, control: tap.control?.matches(CONTROLS) ? tap.control : target });
  }
}

/**
 * Ignores the rest of the current tap. Call it if a control reacts before the tap has ended, and something else can then
 * be under the finger.
 */
export function endTap() {
  const [tap] = taps;
  if (tap) keep({ ...tap, until: Math.max(tap.until, tap.at), control: null });
}

/** For a question to the server, which the last press has asked unless that was long ago. */
export function awaitAnswer() {
  const asking = last && performance.now() - last.at < PAUSE_MS ? last : undefined;
  return {
    lose() {
      if (!last || last.control !== asking?.control) return;
      last.lost = true;
      remember(last, PAUSE_MS);
    },
    end() {
      // If the request has already replaced the control, the player doesn't wait for the response.
      if (!last?.until || !asking || !controlAt(asking)?.contains(asking.control)) return;
      const isInSameList = !!last.list && last.list === asking.list;
      if (last.control === asking.control || isInSameList) remember(last, UNSEEN_MS);
    },
  };
}

/** A busy phone takes a while to draw what has changed, and only then tells of a tap on what was there before. */
async function letBeSeen(press: Press) {
  undrawn++;
  await waitTwoFrames();
  undrawn--;
  remember(press, UNSEEN_MS);
}

/** For a page, which may come long after the press that it answers. */
export function onContentShown() {
  if (last?.until) void letBeSeen(last);
}

/**
 * The same for a dialog. When it goes, a mouse may be in the middle of a double click beside it. Whoever has pressed its
 * cross, or with a mouse any of its buttons, knows what that does and may go on at once.
 */
function onDialogChange() {
  if (!last || last.name) return;
  const beside = openDialog() < last.dialog && !last.control?.matches(CONTROLS);
  if (last.until || beside) void letBeSeen(last);
}

/** What each key presses or closes. Elsewhere it writes or scrolls, as long as it is held. */
const PRESSED_BY: Partial<Record<string, string>> = {
  Enter: ':not(textarea)',
  Escape: '*',
  ' ': 'button, [role=button], [role=option], [role^=menuitem]',
};

/** A key that is held would press again and again, and also what the first press has opened. */
function onKeyDown(event: KeyboardEvent) {
  const pressed = PRESSED_BY[event.key];
  if (!event.repeat || !pressed || !(event.target as Element).matches(pressed)) return;
  event.preventDefault();
  event.stopImmediatePropagation();
}

export function ignoreStrayTaps() {
  addEventListener('pointerdown', onPointerDown, true);
  addEventListener('mousedown', onMouse, true);
  addEventListener('click', onMouse, true);
  addEventListener('keydown', onKeyDown, true);
  reaction(openDialog, onDialogChange);
}
