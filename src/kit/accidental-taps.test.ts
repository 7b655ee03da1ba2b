// @vitest-environment jsdom
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { waitTwoFrames } from '@/core/timing';
import {
  guardTapsDuringRequest,
  onContentShown,
  ignoreRestOfTap,
  ignoreAccidentalTaps,
} from './accidental-taps';
import { dialogManager } from './dialog-manager';

// Registers the listeners on `window` once for all tests. They survive the new `innerHTML` in
// `beforeEach` and run in the capture phase, before the listeners on the elements.
ignoreAccidentalTaps();

/**
 * Receives the simulated events and is also what `elementFromPoint` reports by default, so
 * assigning it changes the page under the finger.
 */
let underFinger: HTMLElement;
/** Ids of the clicked elements. */
let clicked: string[];
/** Time of the simulated events in ms. Must be later than the real `performance.now()`, even on a slow computer. */
let now = 1_000_000;

beforeEach(async () => {
  // Wait until the dialogs of the previous test are gone.
  await waitTwoFrames();
  document.body.innerHTML =
    '<button id="opens"></button><button id="opened"></button><input id="box" type="checkbox" /><label for="box" id="label"></label><p id="dimmed"></p>';
  clicked = [];
  // The last taps stay in the module between tests. This jump is longer than the guards that a
  // test leaves behind.
  now += 10_000;
  document.elementFromPoint = () => underFinger;
  for (const element of document.body.children)
    element.addEventListener('click', () => {
      clicked.push(element.id);
      // A click on the first button replaces it with the second one.
      if (element.id === 'opens') underFinger = find('opened');
    });
  underFinger = find('opens');
});
const find = (id: string) => document.getElementById(id)!;

/**
 * `detail` is 1 because `onMouse` lets events with `detail` 0 pass as clicks by a key or script.
 * `timeStamp` is read-only and would hold the real time, so an own property hides it.
 */
function send(type: string, at: number, pointerType = 'touch', clientY = 0) {
  const options = { bubbles: true, cancelable: true, detail: 1, pointerType, isPrimary: true, clientY };
  const event = new (type === 'pointerdown' ? PointerEvent : MouseEvent)(type, options);
  Object.defineProperty(event, 'timeStamp', { value: now + at });
  underFinger.dispatchEvent(event);
}
const touch = (at: number, pointerType?: string, y?: number) => send('pointerdown', at, pointerType, y);
/**
 * `mousedown` must come first: `onMouse` decides there, and `click` reuses the decision.
 */
const release = (at: number) => ['mousedown', 'click'].forEach((type) => send(type, at));

// The guard includes its last millisecond: after a tap at 0 it ends at 300, so a tap at 300 is
// still ignored. An ignored tap extends it from its own time. In the burst, the tap at 250 moves
// the end to 550, and the tap at 500 moves it to 800, which covers 750.
test.each<[string, () => void, string[]]>([
  ['a double tap', () => [touch(0), release(40), touch(300), release(340)], ['opens']],
  [
    'a double tap that a busy phone reports late',
    () => [touch(0), touch(120), release(40), release(160)],
    ['opens'],
  ],
  [
    'a double tap that a busy iPhone reports late',
    () => [touch(0), touch(120), release(300), release(310)],
    ['opens'],
  ],
  ['a burst of taps', () => [0, 250, 500, 750].forEach((at) => [touch(at), release(at + 40)]), ['opens']],
  [
    'a double tap and a later tap',
    () => [0, 200, 600].forEach((at) => [touch(at), release(at + 40)]),
    ['opens', 'opened'],
  ],
  ['two slow taps', () => [touch(0), release(40), touch(600), release(640)], ['opens', 'opened']],
  [
    'a double click with a mouse',
    () => [touch(0, 'mouse'), release(40), touch(120, 'mouse'), release(160)],
    ['opens', 'opened'],
  ],
  [
    'a long tap that closes a menu, and a later tap',
    () => [touch(0), ignoreRestOfTap(), release(400), touch(1000), release(1040)],
    ['opens'],
  ],
  [
    'a tap and a click by the keyboard',
    () => [touch(0), release(40), touch(120), underFinger.click()],
    ['opens', 'opened'],
  ],
])('ignores only accidental taps: %s', (_, act, expected) => {
  act();
  expect(clicked).toEqual(expected);
});

test.each([
  ['goes back page by page', 'each', ['Back', 'Back']],
  ['claims one reward after another', 'claim', ['100 Gold', '5 Diamonds']],
])('accepts each fast tap while the player %s', (_, taps, names) => {
  for (const [index, button] of document.querySelectorAll('button').entries())
    Object.assign(button, { textContent: names[index] }).dataset.fastTaps = taps;
  // The tap at 300 is still guarded. It counts because both buttons belong to the same series:
  // equal text for `each`, the shared attribute for `claim`.
  for (const at of [0, 300]) {
    touch(at);
    release(at + 40);
  }
  expect(clicked).toEqual(['opens', 'opened']);
});

// With speed 1/3, the tap at 300 is 100 px away and is checked only because both buttons share a
// scroll container. It moves the guard to 600, so 900 counts. With speed 0, the same place in the
// same list stretches the guard to 700, so 600 is ignored and 1500 counts.
test.each([
  ['the finger is on the way to the next row', 1 / 3, [0, 300, 900]],
  ['the player keeps tapping in the same rhythm', 0, [0, 600, 1500]],
])('ignores a tap on another kind of button that moves up after a claim, while %s', (_, speed, times) => {
  const claim = find('opens');
  const other = find('opened');
  document.body.dataset.scrollContainer = '';
  claim.dataset.fastTaps = 'claim';
  claim.addEventListener('click', () => (underFinger = other));
  for (const at of times) {
    touch(at, 'touch', at * speed);
    release(at + 40);
  }
  // The attribute is on `body` itself, so the new `innerHTML` in `beforeEach` wouldn't remove it.
  delete document.body.dataset.scrollContainer;
  expect(clicked).toEqual(['opens', 'opened']);
});

test('a double tap opens only one drawer, even if its button stays visible', () => {
  underFinger = find('box');
  const open = () => dialogManager.open(() => null, dialogManager.nextKey());
  underFinger.addEventListener('click', open);
  // 350 is after the 300 ms guard. The second tap is still ignored, because no frame passes in
  // this synchronous loop and the new dialog counts as not drawn yet.
  for (const at of [0, 350]) {
    touch(at);
    release(at + 40);
  }
  expect(dialogManager.dialogs).toHaveLength(1);
  dialogManager.dismissAll();
});

const openLate = () => dialogManager.open(() => null, 'late');

test.each([
  ['a dialog that opens late', 1200, () => {}, openLate],
  ['a dialog that is drawn slowly', 100, () => {}, openLate],
  ['a page after its dialog has closed late', 1200, openLate, () => dialogManager.dismissAll()],
  ['a page that appears late', 1200, () => {}, onContentShown],
])('on %s, ignores taps that were meant for the previous content', async (_, time, prepare, change) => {
  const clock = vi.spyOn(performance, 'now');
  underFinger = find('box');
  prepare();
  await waitTwoFrames();
  touch(0);
  release(40);
  clock.mockReturnValue(now + time);
  change();
  // The change is drawn at 1200, so the guard ends at 1500: the tap at 1100 is ignored and the one
  // at 1700 counts. If the guard started at the change, a change at 100 would guard only until 400
  // and let the tap at 1100 through.
  clock.mockReturnValue(now + 1200);
  await waitTwoFrames();
  underFinger = find('opened');
  for (const at of [1100, 1700]) {
    touch(at);
    release(at + 40);
  }
  expect(clicked).toEqual(['box', 'opened']);
  clock.mockRestore();
  dialogManager.dismissAll();
});

test.each([
  ['a double click beside a dialog closes the dialog, but clicks nothing below', ['dimmed']],
  ['the mouse can click immediately after a button has closed a dialog', ['box', 'opened']],
])('%s', async (_, expected) => {
  dialogManager.open(() => null, 'clicked');
  await waitTwoFrames();
  // The first expected id is also the element that closes the dialog. The paragraph is no control,
  // so closing starts a guard even for a mouse. The checkbox is a control and starts none.
  underFinger = find(expected[0]!);
  underFinger.addEventListener('click', () => {
    dialogManager.dismissAll();
    underFinger = find('opened');
  });
  const time = vi.spyOn(performance, 'now').mockReturnValue(now + 30);
  for (const at of [0, 150]) {
    touch(at, 'mouse');
    release(at + 20);
  }
  expect(clicked).toEqual(expected);
  time.mockRestore();
});

test.each(['ariaPressed', 'ariaChecked', 'ariaExpanded'] as const)(
  'a double tap on a control with %s, or on its label, changes the control once',
  (state) => {
    const choice = find('opened');
    find('label').setAttribute('for', 'opened');
    choice[state] = 'false';
    choice.addEventListener('click', () => (choice[state] = String(choice[state] !== 'true')));
    for (const [at, place] of [
      [0, 'opened'],
      [300, 'opened'],
      [1000, 'label'],
      [1300, 'label'],
    ] as const) {
      underFinger = find(place);
      touch(at);
      release(at + 40);
      // The taps at 0 and 1000 change the state to `true` and back to `false`. The taps 300 ms
      // later must change nothing.
      expect(choice[state]).toBe(String(at < 1000));
    }
  },
);

test('each tap on a label also clicks its input', () => {
  underFinger = find('label');
  for (const at of [0, 200]) {
    touch(at);
    release(at + 40);
  }
  expect(clicked).toEqual(['label', 'box', 'label', 'box']);
});

test.each([
  ['Enter', 'opens', 1],
  [' ', 'opens', 1],
  [' ', 'box', 3],
])('while the key "%s" is held on #%s, the element receives %i of 3 key presses', (key, id, times) => {
  let received = 0;
  find(id).addEventListener('keydown', () => received++);
  for (const repeat of [false, true, true])
    find(id).dispatchEvent(new KeyboardEvent('keydown', { key, repeat, bubbles: true }));
  expect(received).toBe(times);
});

describe('during a request', () => {
  const tap = (at: number, pointerType?: string) => {
    // Sets the clock to the time of the tap, because guards that start at a click or a response
    // use `performance.now()` instead of an event time.
    vi.spyOn(performance, 'now').mockReturnValue(now + at);
    touch(at, pointerType);
    release(at + 40);
  };
  let request: ReturnType<typeof guardTapsDuringRequest>;
  beforeEach(() => {
    underFinger = find('box');
    tap(0);
    request = guardTapsDuringRequest();
  });

  test('ignores taps after a lost response until the player has stopped tapping for a second', () => {
    // This tap counts, and the lost response then guards until 1700. The ignored taps at 1400,
    // 2100 and 2800 move the end to 2400, 3100 and 3800, so 3900 counts. The mouse tap is checked
    // too, because the guard belongs to the last accepted tap.
    tap(700);
    request.markResponseLost();
    tap(1400);
    request.end();
    tap(2100);
    tap(2800, 'mouse');
    expect(clicked).toHaveLength(2);
    tap(3900);
    expect(clicked).toHaveLength(3);
  });

  test.each([
    ['slow', 1300],
    ['quick', 300],
  ])('ignores taps shortly after a %s response', (_, time) => {
    // A busy button ignores the pointer, so the tap hits the element behind it.
    underFinger.ariaBusy = 'true';
    underFinger = document.body;
    // A tap meant for the busy button guards for 700 ms instead of 300. After the slow response,
    // the guard ends at 2000: 1500 is ignored and 2200 counts.
    tap(time);
    request.end();
    underFinger = find('opened');
    tap(time + 200);
    tap(time + 900);
    expect(clicked).toEqual(['box', 'opened']);
  });

  test.each([
    ['ignores the first tap on a control that has moved under the finger', 'box', ['box', 'opened']],
    ['counts each tap on a control that was already under the finger', 'opened', ['box', 'opened', 'opened']],
  ])('after the response, %s', (_, there, expected) => {
    underFinger = find(there);
    vi.spyOn(performance, 'now').mockReturnValue(now + 1200);
    // If the tapped button is still there, the guard moves to 1500 and covers the tap at 1400.
    // Otherwise it stays at 300.
    request.end();
    underFinger = find('opened');
    tap(1400);
    tap(1900);
    expect(clicked).toEqual(expected);
  });

  test('accepts two taps on a switch far from the button that sent the request, even if the response arrives between the taps', () => {
    document.elementFromPoint = (_, y) => find(y ? 'opened' : 'box');
    underFinger = find('opened');
    underFinger.ariaPressed = 'false';
    for (const at of [600, 1150]) {
      vi.spyOn(performance, 'now').mockReturnValue(now + at);
      touch(at, 'touch', 100);
      release(at + 40);
      vi.spyOn(performance, 'now').mockReturnValue(now + 1000);
      // The last accepted tap hit the switch, not the button that sent the request, so its guard
      // stays at 900. Extended to 1300, it would swallow the tap at 1150.
      request.end();
    }
    expect(clicked).toEqual(['box', 'opened', 'opened']);
  });

  test.each<[string, string | undefined, number]>([
    ['who only waits can buy again immediately', undefined, 1],
    ['who continues to tap can buy again after a pause', 'box', 0],
    ['who continues to tap beside the button can buy again after a pause', 'beside', 0],
  ])('a player %s', (_, tapped, more) => {
    const button = find('box');
    button.dataset.fastTaps = 'once';
    button.ariaBusy = 'true';
    button.insertAdjacentHTML('afterend', '<b id="beside"></b>');
    if (tapped) {
      // A busy button ignores the pointer, so the tap hits the element behind it.
      underFinger = tapped === 'box' ? document.body : find(tapped);
      tap(1100);
    }
    underFinger = button;
    if (tapped === 'beside') document.elementFromPoint = () => find(tapped);
    button.ariaBusy = null;
    vi.spyOn(performance, 'now').mockReturnValue(now + 1200);
    request.end();
    // For a player who only waited, the guard ends at 1500 and this tap counts. Otherwise the tap
    // at 1100 has moved the end to 1800, so this one is ignored and moves it to 1900, still before
    // 2400.
    tap(1600);
    expect(clicked).toHaveLength(1 + more);
    tap(2400);
    expect(clicked).toHaveLength(2 + more);
  });
});
