/*
 * Ignores accidental taps. A finger often taps twice by mistake. If "Buy" opens a dialog, for example, the second tap
 * would hit "Confirm", which has just appeared under the finger.
 *
 * The attribute `data-fast-taps` of a control defines what several fast taps do:
 * - Without the attribute: every tap on the same control counts, unless the control is a switch.
 * - `once`: only the first tap counts.
 * - `each`: every tap counts, even if a button with the same label has replaced the first one.
 * - `claim`: every tap counts, even if another `claim` button has replaced the first one.
 *
 * A tap is accidental if it soon follows the last accepted tap, at the same place, and if one of these is true:
 * - A dialog has opened.
 * - Another control has appeared there, apart from the exceptions for `each` and `claim`.
 * - The control must not react twice, because it is a switch or has the value `once`.
 *
 * Accidental taps send no `mousedown` and `click` events. The default of `pointerdown` is prevented: controls that react
 * to pointer events must check `defaultPrevented`, as `Slider` and the Radix controls do. Drags always work.
 */
import { reaction } from 'mobx';
import { waitTwoFrames } from '@/core/timing';
import { dialogManager } from './dialog-manager';

/** Players need this long to notice a change. Earlier taps were meant for the old content. */
export const REACTION_MS = 300;
/** Maximum time between two taps of a player who is tapping quickly. */
const FAST_TAP_INTERVAL_MS = 700;
/**
 * If no response to a request arrives, players often tap again and again. These taps are ignored until the player has
 * paused for this long.
 */
const LOST_RESPONSE_PAUSE_MS = 1000;
/** If a request starts within this time after a tap, the tap has caused it. */
const REQUEST_WITHIN_MS = 1000;
const SAME_PLACE_PX = 30;

/** Fast taps trigger these controls only once: the second tap would repeat a request or undo a choice. */
const SINGLE_TAP_CONTROLS =
  '[data-fast-taps=once], [aria-pressed], [aria-checked], [aria-expanded]:not(input, textarea)';
/** Players tap these buttons several times in a row on purpose, for example to close two dialogs. */
const REPEATED_TAP_BUTTONS = '[data-fast-taps=each], [data-close-button]';
/** Players tap these buttons quickly, one after another, to claim several rewards. */
const CLAIM_BUTTONS = '[data-fast-taps=claim]';
const CONTROLS =
  'a[href], button, input, label, textarea, .slider, [role=button], [role=option], [role^=menuitem], [data-fast-taps]';

interface Tap {
  /** Time of the `pointerdown` event in ms. */
  at: number;
  /** Until this time, check whether another tap at the same place is accidental. 0 (no check) for a mouse. */
  guardedUntil: number;
  x: number;
  y: number;
  /** The control under the finger or, if there is none, the element there. */
  control: Element | null;
  isAccidental?: boolean;
}

/** An accepted tap, with the state of the page at that time. */
interface AcceptedTap extends Tap {
  /**
   * Identifies similar controls, such as all "Claim" buttons. If the player quickly taps one after another, every tap
   * counts.
   */
  series: string | null;
  seriesList: Element | null;
  dialogId: number;
  isResponseLost: boolean;
}

/**
 * The last two taps, the newest first. A busy phone can report a second tap before the click of the first one, so the
 * first tap is still needed.
 */
let taps: readonly Tap[] = [];
let lastAccepted: AcceptedTap | undefined;
/** Number of changes to the page that the browser might not have drawn yet. */
let undrawnChanges = 0;

const topDialogId = () => dialogManager.top?.uid ?? 0;

function controlOf(target: EventTarget | null) {
  if (!(target instanceof Element)) return null;
  const control = target.closest(CONTROLS) ?? target;
  return control instanceof HTMLLabelElement ? (control.control ?? control) : control;
}
const currentControlAt = ({ x, y }: Tap) => controlOf(document.elementFromPoint(x, y));
const isSamePlace = (a: Tap, b: Tap) => Math.hypot(a.x - b.x, a.y - b.y) <= SAME_PLACE_PX;

function seriesOf(control: Element | null) {
  if (control?.matches(CLAIM_BUTTONS)) return CLAIM_BUTTONS;
  return control?.matches(REPEATED_TAP_BUTTONS)
    ? (control.getAttribute('aria-label') ?? control.textContent)
    : null;
}

/**
 * Whether a tap on `control` was meant for `button`. Busy buttons ignore the pointer, so the tap hits the element
 * behind them. The finger can also slip to a text beside the button.
 */
function isMeantForBusyButton(control: Element | null, button: Element | null) {
  if (!control || !button?.matches('[aria-busy=true]')) return false;
  return (
    control.contains(button) || (!control.matches(CONTROLS) && !!button.parentElement?.contains(control))
  );
}

function isAccidental(tap: Tap, control: Element | null) {
  if (!lastAccepted) return false;
  const isNear = isSamePlace(tap, lastAccepted);
  // Claiming a reward can move the other buttons of its list, so check taps anywhere in the list.
  const isInList = !!lastAccepted.seriesList?.contains(control);
  if (!isNear && !isInList) return false;
  if (isNear && isMeantForBusyButton(control, lastAccepted.control)) return true;

  // Players who claim several rewards often keep tapping after the last one, so ignore their taps for longer.
  const guardedUntil =
    isNear && isInList
      ? Math.max(lastAccepted.guardedUntil, lastAccepted.at + FAST_TAP_INTERVAL_MS)
      : lastAccepted.guardedUntil;
  if (tap.at > guardedUntil && !undrawnChanges) return false;

  if (lastAccepted.isResponseLost) return true;
  // A higher id means a newer dialog.
  const hasDialogOpened = topDialogId() > lastAccepted.dialogId;
  if (hasDialogOpened) return true;
  const isStillThere = currentControlAt(lastAccepted) === lastAccepted.control;
  if (isStillThere) return control === lastAccepted.control && !!control?.matches(SINGLE_TAP_CONTROLS);
  return !lastAccepted.series || seriesOf(control) !== lastAccepted.series;
}

function setLastAccepted(tap: Tap) {
  const { control } = tap;
  const series = seriesOf(control);
  const seriesList = series ? control!.closest('[data-scroll-container]') : null;
  lastAccepted = { ...tap, series, seriesList, dialogId: topDialogId(), isResponseLost: false };
  // Count `REACTION_MS` from now instead of from `pointerdown`, because the tap changes the page only now.
  if (tap.guardedUntil) extendGuard(lastAccepted, REACTION_MS);
}

function extendGuard(tap: AcceptedTap, ms: number, from = performance.now()) {
  tap.guardedUntil = Math.max(tap.guardedUntil, from + ms);
}

function onPointerDown(event: PointerEvent) {
  const { isPrimary, pointerType, target, timeStamp, clientX, clientY } = event;
  if (!isPrimary) return;
  const control = controlOf(target);
  // A finger hides what appears under it, so the next tap can be accidental. A mouse pointer doesn't hide it.
  const guardedUntil = pointerType === 'mouse' ? 0 : timeStamp + REACTION_MS;
  const tap = { at: timeStamp, guardedUntil, x: clientX, y: clientY, control };
  taps = [tap, ...taps.slice(0, 1)];
  const accidental = isAccidental(tap, control);
  // A control that will ignore the tap must not look pressed.
  document.documentElement.toggleAttribute('data-accidental-tap', accidental);
  // No `stopPropagation`: this touch can still become a drag.
  if (accidental) event.preventDefault();
  if (!lastAccepted || !accidental) return;
  const reactionMs = isMeantForBusyButton(control, lastAccepted.control) ? FAST_TAP_INTERVAL_MS : REACTION_MS;
  extendGuard(lastAccepted, lastAccepted.isResponseLost ? LOST_RESPONSE_PAUSE_MS : reactionMs, timeStamp);
}

/** Stops the `mousedown` and `click` events that browsers send after an accidental tap. */
function onMouse(event: MouseEvent) {
  const tap = taps.find(({ at }) => at <= event.timeStamp);
  const isFromKeyOrScript = !event.detail;
  if (!tap || isFromKeyOrScript) return;
  const target = controlOf(event.target);
  // A busy iPhone can send the mouse events of two taps only after the second tap. Both then share the same `tap`, so
  // don't reuse the result of the first: check again at each `mousedown`.
  if (event.type === 'mousedown') tap.isAccidental = undefined;
  // Don't check again at `click`: a tap on a label also clicks its input, which could look like a double tap.
  tap.isAccidental ??= isAccidental(tap, target);
  if (tap.isAccidental) {
    event.preventDefault();
    event.stopImmediatePropagation();
  } else if (event.type === 'click') {
    // A busy button ignores `pointerdown`, but can be ready again at `click`. In this case, use the target of `click`.
    setLastAccepted({ ...tap, control: tap.control?.matches(CONTROLS) ? tap.control : target });
  }
}

/**
 * Ignores the remaining events of the current tap, and fast taps after it. For example, a tap beside a menu closes the
 * menu, but must not also click the button at that place.
 */
export const ignoreRestOfTap = () => acceptTap(null);

/** Like `ignoreRestOfTap`, but further fast taps on `control` still count. */
export function acceptTap(control: Element | null) {
  const [tap] = taps;
  if (tap) setLastAccepted({ ...tap, guardedUntil: Math.max(tap.guardedUntil, tap.at), control });
}

/**
 * Prevents taps just after a response from hitting a control that has just appeared. Call this before the request, and
 * `end` after the response.
 */
export function guardTapsDuringRequest() {
  const cause =
    lastAccepted && performance.now() - lastAccepted.at < REQUEST_WITHIN_MS ? lastAccepted : undefined;
  return {
    markResponseLost() {
      if (!lastAccepted || lastAccepted.control !== cause?.control) return;
      lastAccepted.isResponseLost = true;
      extendGuard(lastAccepted, LOST_RESPONSE_PAUSE_MS);
    },
    end() {
      // If the tapped control is gone, don't extend the guard: it would also block taps on the controls that replaced
      // it.
      if (!lastAccepted?.guardedUntil || !cause || !currentControlAt(cause)?.contains(cause.control)) return;
      const isInSameList = !!lastAccepted.seriesList && lastAccepted.seriesList === cause.seriesList;
      if (lastAccepted.control === cause.control || isInSameList) extendGuard(lastAccepted, REACTION_MS);
    },
  };
}

/** Ignores accidental taps until the browser has drawn the new content, and for `REACTION_MS` after that. */
async function guardUntilDrawn(tap: AcceptedTap) {
  undrawnChanges++;
  await waitTwoFrames();
  undrawnChanges--;
  extendGuard(tap, REACTION_MS);
}

/** Call this when new content appears. Taps that were meant for the old content are then ignored. */
export function onContentShown() {
  if (lastAccepted?.guardedUntil) void guardUntilDrawn(lastAccepted);
}

/** Ignores accidental taps for a short time after a dialog has opened or closed. */
function onDialogChange() {
  // Don't ignore taps that are quick on purpose, for example when a player closes several dialogs in a row.
  if (!lastAccepted || lastAccepted.series) return;
  // A click beside a dialog closes it. The second click of a double click would then hit the page.
  const isClosedFromOutside =
    topDialogId() < lastAccepted.dialogId && !lastAccepted.control?.matches(CONTROLS);
  if (lastAccepted.guardedUntil || isClosedFromOutside) void guardUntilDrawn(lastAccepted);
}

/**
 * For each key, a CSS selector of the elements that react only once while the key is held. For example, a held space
 * bar clicks a button only once, but types many spaces into an input.
 */
const KEYS_WITHOUT_REPEAT: Partial<Record<string, string>> = {
  Enter: ':not(textarea)',
  Escape: '*',
  ' ': 'button, [role=button], [role=option], [role^=menuitem]',
};

/**
 * Ignores the repeated events of a held key. They would trigger a button again, or a button in a dialog that has just
 * opened.
 */
function ignoreRepeatedKey(event: KeyboardEvent) {
  const targets = KEYS_WITHOUT_REPEAT[event.key];
  if (!event.repeat || !targets || !(event.target as Element).matches(targets)) return;
  event.preventDefault();
  event.stopImmediatePropagation();
}

export function ignoreAccidentalTaps() {
  addEventListener('pointerdown', onPointerDown, true);
  addEventListener('mousedown', onMouse, true);
  addEventListener('click', onMouse, true);
  addEventListener('keydown', ignoreRepeatedKey, true);
  reaction(topDialogId, onDialogChange);
}
