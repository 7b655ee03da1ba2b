// @vitest-environment jsdom
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { waitTwoFrames } from '@/core/timing';
import { dialogManager } from './dialog-manager';
import { awaitAnswer, onContentShown, endTap, ignoreStrayTaps } from './stray-taps';

ignoreStrayTaps();

/** What stands under the finger; a press on the first thing brings the second one. */
let shown: HTMLElement;
/**
 * Ids of what a click has reached, in order. Stray clicks are stopped in the capture phase, before
 * the listeners that fill this list.
 */
let pressed: string[];
/**
 * Start time of the current test. The last press outlives a test, so each one begins 10 seconds
 * later, beyond the limits that press has set.
 */
let now = 0;

beforeEach(async () => {
  // The dialogs of the test before have gone.
  await waitTwoFrames();
  document.body.innerHTML =
    '<button id="opens"></button><button id="opened"></button><input id="box" type="checkbox" /><label for="box" id="label"></label><p id="dimmed"></p>';
  pressed = [];
  now += 10_000;
  // jsdom does no layout, so the place of the last press holds whatever `shown` is now.
  document.elementFromPoint = () => shown;
  for (const thing of document.body.children)
    thing.addEventListener('click', () => {
      pressed.push(thing.id);
      if (thing.id === 'opens') shown = find('opened');
    });
  shown = find('opens');
});
const find = (id: string) => document.getElementById(id)!;

/**
 * `detail` must not be 0, which `onMouse` takes for a key or a program. The constructor accepts no
 * `timeStamp`, so it is defined on the finished event.
 */
function send(type: string, at: number, pointerType = 'touch', clientY = 0) {
  const options = { bubbles: true, cancelable: true, detail: 1, pointerType, isPrimary: true, clientY };
  const event = new (type === 'pointerdown' ? PointerEvent : MouseEvent)(type, options);
  Object.defineProperty(event, 'timeStamp', { value: now + at });
  shown.dispatchEvent(event);
}
const come = (at: number, pointerType?: string, y?: number) => send('pointerdown', at, pointerType, y);
const go = (at: number) => ['mousedown', 'click'].forEach((type) => send(type, at));

// A press blocks what it brought for 300 ms, and each stray tap starts that time anew. In the
// burst the limit moves from 300 to 550 and 800, so the tap at 750 is still stray. In the retry it
// ends at 500, so 600 gets through.
test.each<[string, () => void, string[]]>([
  ['a double tap', () => [come(0), go(40), come(300), go(340)], ['opens']],
  ['one that a busy phone tells late', () => [come(0), come(120), go(40), go(160)], ['opens']],
  ['one that a busy iPhone tells late', () => [come(0), come(120), go(300), go(310)], ['opens']],
  ['a burst of taps', () => [0, 250, 500, 750].forEach((at) => [come(at), go(at + 40)]), ['opens']],
  [
    'a tap that did nothing, tried again',
    () => [0, 200, 600].forEach((at) => [come(at), go(at + 40)]),
    ['opens', 'opened'],
  ],
  ['two taps', () => [come(0), go(40), come(600), go(640)], ['opens', 'opened']],
  ['a double click', () => [come(0, 'mouse'), go(40), come(120, 'mouse'), go(160)], ['opens', 'opened']],
  [
    'one that closes a menu, and one after it',
    () => [come(0), endTap(), go(400), come(1000), go(1040)],
    ['opens'],
  ],
  ['a tap and a key', () => [come(0), go(40), come(120), shown.click()], ['opens', 'opened']],
])('%s', (_, act, expected) => {
  act();
  expect(pressed).toEqual(expected);
});

test.each([
  ['going back page by page', 'each', ['Back', 'Back']],
  ['claiming in a row', 'claim', ['100 Gold', '5 Diamonds']],
])('%s, each tap takes what has come up', (_, taps, names) => {
  // The second tap comes within the limit and passes only because `nameOf` gives the same result
  // for both buttons: the text with `each`, but one fixed name with `claim`, whatever the text.
  for (const [index, button] of document.querySelectorAll('button').entries())
    Object.assign(button, { textContent: names[index] }).dataset.taps = taps;
  for (const at of [0, 300]) {
    come(at);
    go(at + 40);
  }
  expect(pressed).toEqual(['opens', 'opened']);
});

test.each([
  ['who is on the way to the next row', 1 / 3, [0, 300, 900]],
  ['who goes on in their rhythm when nothing is left', 0, [0, 600, 1500]],
])('claiming one row after the other, %s does not hit what has moved up', (_, speed, times) => {
  const claim = find('opens');
  const other = find('opened');
  document.body.dataset.scrollContainer = '';
  claim.dataset.taps = 'claim';
  claim.addEventListener('click', () => (shown = other));
  // At a third of a pixel per ms, the tap at 300 lands 100 px away, yet in the same list, so it is
  // stray and moves the limit to 600. In one place the limit is 700, so 600 is stray too, and 1500
  // passes.
  for (const at of times) {
    come(at, 'touch', at * speed);
    go(at + 40);
  }
  // Replacing `innerHTML` leaves the body's own attributes, so this one would last into later
  // tests.
  delete document.body.dataset.scrollContainer;
  expect(pressed).toEqual(['opens', 'opened']);
});

test('a double tap opens one sheet, also where that leaves the button in reach', () => {
  shown = find('box');
  const open = () => dialogManager.open(() => null, dialogManager.nextKey());
  shown.addEventListener('click', open);
  // 350 is past the limit of 300, but no frame has been drawn since the dialog opened, so
  // `undrawn` still makes the second tap stray.
  for (const at of [0, 350]) {
    come(at);
    go(at + 40);
  }
  expect(dialogManager.dialogs).toHaveLength(1);
  dialogManager.dismissAll();
});

const openLate = () => dialogManager.open(() => null, 'late');

test.each([
  ['a dialog that comes late', 1200, () => {}, openLate],
  ['a dialog that takes long to draw', 100, () => {}, openLate],
  ['what a dialog that goes late has covered', 1200, openLate, () => dialogManager.dismissAll()],
  ['a page that comes late', 1200, () => {}, onContentShown],
])('%s takes no tap meant for what was there before', async (_, time, prepare, change) => {
  const clock = vi.spyOn(performance, 'now');
  shown = find('box');
  prepare();
  await waitTwoFrames();
  come(0);
  go(40);
  clock.mockReturnValue(now + time);
  change();
  // `letBeSeen` reads the clock after its two frames, so 1200 counts in each row, whenever the
  // change began. The limit becomes 1500: the tap at 1100 is stray, the one at 1700 is not.
  clock.mockReturnValue(now + 1200);
  await waitTwoFrames();
  shown = find('opened');
  for (const at of [1100, 1700]) {
    come(at);
    go(at + 40);
  }
  expect(pressed).toEqual(['box', 'opened']);
  clock.mockRestore();
  dialogManager.dismissAll();
});

test.each([
  ['a double click beside a dialog closes it and does not press what was under it', ['dimmed']],
  ['who has closed a dialog by its button may go on at once', ['box', 'opened']],
])('%s', async (_, expected) => {
  dialogManager.open(() => null, 'clicked');
  // Opening the dialog can count as an undrawn change too. Once its frames have passed, only the
  // closing can make the second click stray.
  await waitTwoFrames();
  shown = find(expected[0]!);
  shown.addEventListener('click', () => {
    dialogManager.dismissAll();
    shown = find('opened');
  });
  const time = vi.spyOn(performance, 'now').mockReturnValue(now + 30);
  for (const at of [0, 150]) {
    come(at, 'mouse');
    go(at + 20);
  }
  expect(pressed).toEqual(expected);
  time.mockRestore();
});

test.each(['ariaPressed', 'ariaChecked', 'ariaExpanded'] as const)(
  'a double tap on what has %s does not undo the choice, nor one on its label',
  (state) => {
    const choice = find('opened');
    find('label').setAttribute('for', 'opened');
    choice[state] = 'false';
    choice.addEventListener('click', () => (choice[state] = String(choice[state] !== 'true')));
    // The first tap on each place flips the state: true at 0, false at 1000. The label's tap also
    // sends a click to the button, which must share the first click's verdict or it would be
    // stray.
    for (const [at, place] of [
      [0, 'opened'],
      [300, 'opened'],
      [1000, 'label'],
      [1300, 'label'],
    ] as const) {
      shown = find(place);
      come(at);
      go(at + 40);
      expect(choice[state]).toBe(String(at < 1000));
    }
  },
);

test('a tap on a label reaches its field, each time', () => {
  shown = find('label');
  for (const at of [0, 200]) {
    come(at);
    go(at + 40);
  }
  expect(pressed).toEqual(['label', 'box', 'label', 'box']);
});

test.each([
  ['Enter', 'opens', 1],
  [' ', 'opens', 1],
  [' ', 'box', 3],
])('the key "%s" that is held on #%s counts %i times', (key, id, times) => {
  let heard = 0;
  find(id).addEventListener('keydown', () => heard++);
  // Two repeats follow the real press. On the button they are stopped before its listener; Space
  // on the checkbox is not in `PRESSED_BY`, so all three arrive.
  for (const repeat of [false, true, true])
    find(id).dispatchEvent(new KeyboardEvent('keydown', { key, repeat, bubbles: true }));
  expect(heard).toBe(times);
});

describe('who presses on while the server does not answer', () => {
  // Taps are timed by their events, but answers by `performance.now`, so both clocks move
  // together.
  const tap = (at: number, pointerType?: string) => {
    vi.spyOn(performance, 'now').mockReturnValue(now + at);
    come(at, pointerType);
    go(at + 40);
  };
  let answer: ReturnType<typeof awaitAnswer>;
  beforeEach(() => {
    shown = find('box');
    tap(0);
    answer = awaitAnswer();
  });

  test('does nothing after a loss until they pause', () => {
    // This tap passes and becomes the lost one. The loss blocks until 1700, and each further tap
    // adds a second from its own time: 1400 gives 2400, 2100 gives 3100, 2800 gives 3800. So 3900
    // passes.
    tap(700);
    answer.lose();
    tap(1400);
    answer.end();
    tap(2100);
    tap(2800, 'mouse');
    expect(pressed).toHaveLength(2);
    tap(3900);
    expect(pressed).toHaveLength(3);
  });

  test.each([
    ['slow', 1300],
    ['quick', 300],
  ])('hits after a %s answer only what they can have seen', (_, time) => {
    // A busy button lets the finger through.
    shown.ariaBusy = 'true';
    shown = document.body;
    // A tap around the busy button blocks for 700 ms: from 1300 until 2000, so 1500 is stray and
    // 2200 passes.
    tap(time);
    answer.end();
    shown = find('opened');
    tap(time + 200);
    tap(time + 900);
    expect(pressed).toEqual(['box', 'opened']);
  });

  test.each([
    ['what it has moved up takes no tap at first', 'box', ['box', 'opened']],
    ['what was there before takes each', 'opened', ['box', 'opened', 'opened']],
  ])('when the answer comes, %s', (_, there, expected) => {
    shown = find(there);
    vi.spyOn(performance, 'now').mockReturnValue(now + 1200);
    answer.end();
    shown = find('opened');
    tap(1400);
    tap(1900);
    expect(pressed).toEqual(expected);
  });

  test('can use a switch somewhere else twice, even if the response arrives in between', () => {
    document.elementFromPoint = (_, y) => find(y ? 'opened' : 'box');
    shown = find('opened');
    shown.ariaPressed = 'false';
    for (const at of [600, 1150]) {
      vi.spyOn(performance, 'now').mockReturnValue(now + at);
      come(at, 'touch', 100);
      go(at + 40);
      vi.spyOn(performance, 'now').mockReturnValue(now + 1000);
      // The last press is now the switch, so the answer to the other control must not extend its
      // limit of 900. Otherwise the tap at 1150 would be stray.
      answer.end();
    }
    expect(pressed).toEqual(['box', 'opened', 'opened']);
  });

  test.each<[string, string | undefined, number]>([
    ['who only waits buys again at once', undefined, 1],
    ['who taps on buys again after a pause', 'box', 0],
    ['who taps on beside the button, too', 'beside', 0],
  ])('%s', (_, tapped, more) => {
    const button = find('box');
    button.dataset.taps = 'once';
    button.ariaBusy = 'true';
    button.insertAdjacentHTML('afterend', '<b id="beside"></b>');
    if (tapped) {
      // A busy button lets the finger through.
      shown = tapped === 'box' ? document.body : find(tapped);
      tap(1100);
    }
    shown = button;
    if (tapped === 'beside') document.elementFromPoint = () => find(tapped);
    button.ariaBusy = null;
    vi.spyOn(performance, 'now').mockReturnValue(now + 1200);
    // Alone, the answer blocks until 1500, so 1600 buys. A tap at 1100 while the button was busy
    // has already blocked until 1800, so 1600 is stray and 2400 buys.
    answer.end();
    tap(1600);
    expect(pressed).toHaveLength(1 + more);
    tap(2400);
    expect(pressed).toHaveLength(2 + more);
  });
});
