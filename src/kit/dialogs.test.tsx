// @vitest-environment jsdom
import { runInAction } from 'mobx';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { locationStore } from '@/core/location-store';
import { logger } from '@/core/logger';
import { BackButtonRegistry, backButtonRegistry } from './back-button';
import { Dialog, DialogContent, DialogFooter, DialogTabs, DialogTitle } from './dialog';
import { DialogContainer } from './dialog-container';
import { DIALOG_EXIT_MS, DialogManager, dialogManager } from './dialog-manager';
import { DrawerContent, DrawerModal, DrawerTitle } from './drawer';
import { layerStack } from './layer-stack';
import { openDialogForResult, openDialogInGroup } from './open-dialog';
import { OverlayPanel } from './overlay-panel';
import { Popover, PopoverTrigger } from './popover';
import { mount, settle } from './testing/mount';

// Only these two timers are fake, so promises still settle normally. jsdom has no `matchMedia`;
// the stub has no `matches`, so a media query counts as not matching.
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  vi.stubGlobal('matchMedia', () => ({ addEventListener() {}, removeEventListener() {} }));
});
// The tests share one `dialogManager`. The 1000 ms exceed `DIALOG_EXIT_MS`, so closed entries are
// gone before the next test. This must happen before the real timers return, because pending fake
// timers would not fire after that.
afterEach(async () => {
  await settle(() => {
    dialogManager.dismissAll();
    vi.advanceTimersByTime(1000);
  });
  vi.useRealTimers();
});

const Sample = ({ name }: { name: string }) => (
  <Dialog>
    <DialogContent>
      <DialogTitle>{name}</DialogTitle>
    </DialogContent>
  </Dialog>
);
/**
 * Simulates a page change by assigning the path in the store, inside a MobX action.
 */
const goTo = (pathname: string) => settle(() => runInAction(() => (locationStore.pathname = pathname)));

// `nextKey` runs before `open`, so the first key takes 1 and the uid takes 2. The second pair
// takes 3 and 4.
test('creates keys and ids from the same counter', () => {
  const manager = new DialogManager();
  manager.open(() => null, manager.nextKey());
  manager.open(() => null, manager.nextKey());
  expect(manager.dialogs.map(({ groupKey, uid }) => [groupKey, uid])).toEqual([
    ['dialog-1', 2],
    ['dialog-3', 4],
  ]);
});

test('removes a dismissed dialog after half a second, or when another dialog of its group opens', () => {
  const manager = new DialogManager();
  manager.open(() => null, 'map');
  manager.dialogs[0]!.dismiss();
  // One millisecond before `DIALOG_EXIT_MS`, the entry is still in the list for its closing
  // animation.
  vi.advanceTimersByTime(499);
  expect(manager.dialogs).toHaveLength(1);
  vi.advanceTimersByTime(1);
  expect(manager.dialogs).toHaveLength(0);

  // The second `open` replaces the first entry at once, without a timer, so the length is 1 and
  // not 2.
  manager.open(() => null, 'map');
  manager.open(() => null, 'map');
  expect(manager.dialogs).toHaveLength(1);
});

test('the back button closes the overlay with the highest priority, or the newest if several have it', () => {
  const registry = new BackButtonRegistry();
  const closed: string[] = [];
  const open = (name: string, priority: number) => {
    // Each callback unregisters itself, as a closing overlay does. The `while` loop below relies
    // on this to end.
    const remove = registry.register(priority, () => {
      closed.push(name);
      remove();
    });
  };
  open('popover', 5);
  open('dialog', 10);
  open('second dialog', 10);
  open('panel', 11);
  while (registry.tryCloseTop());
  expect(closed).toEqual(['panel', 'second dialog', 'dialog', 'popover']);
});

test('the back button closes the upper of two dialogs, which returns null', async () => {
  await mount(<DialogContainer />);
  // Kept outside `settle`, because the promise stays pending until the dialog closes.
  let upper: Promise<unknown>;
  await settle(() => {
    openDialogInGroup('lower', () => <Sample name="lower" />);
  });
  await settle(() => {
    upper = openDialogForResult(() => <Sample name="upper" />);
  });
  await settle(() => backButtonRegistry.tryCloseTop());
  expect(await upper!).toBeNull();
  // No fake time has passed, so the upper dialog is still in the list, marked as dismissed.
  expect(dialogManager.dialogs.map(({ dismissed }) => dismissed)).toEqual([false, true]);

  // The lower dialog works even while the upper one is still closing.
  await settle(() => document.querySelector<HTMLElement>('[data-testid=dialog-close]')!.click());
  // The click reached the lower dialog because its close button comes first in the document.
  expect(dialogManager.dialogs.map(({ dismissed }) => dismissed)).toEqual([true, true]);
});

// The popover gets no `open` prop, so its state is visible only in `aria-expanded` of the trigger.
test('the back button closes an uncontrolled popover', async () => {
  const { host } = await mount(
    <Popover>
      <PopoverTrigger>Help</PopoverTrigger>
    </Popover>,
  );
  const trigger = host.querySelector('button')!;
  // Nothing is registered before the popover opens, so the back button has nothing to close.
  expect(backButtonRegistry.tryCloseTop()).toBe(false);
  await settle(() => trigger.click());
  expect(trigger.ariaExpanded).toBe('true');
  await settle(() => backButtonRegistry.tryCloseTop());
  expect(trigger.ariaExpanded).toBe('false');
  expect(backButtonRegistry.hasOpenOverlay).toBe(false);
});

test.each([
  ['auto', 200],
  ['off', 0],
] as const)('with the page animation "%s", a dialog closes %d ms after its page', async (page, delay) => {
  await goTo('/a');
  await mount(<DialogContainer />, { animation: { page } });
  await settle(() => openDialogInGroup('x', () => <Sample name="x" />));
  await goTo('/b');
  // With "auto", the dialog is still open after 199 ms and closes at 200. With "off", it must
  // already be closed after `goTo`, without any timer.
  if (delay) {
    await settle(() => vi.advanceTimersByTime(delay - 1));
    expect(dialogManager.dialogs[0]!.dismissed).toBe(false);
    await settle(() => vi.advanceTimersByTime(1));
  }
  // Checks the flag, not the length of the list, because the entry stays for another
  // `DIALOG_EXIT_MS`.
  expect(dialogManager.dialogs[0]!.dismissed).toBe(true);
});

test("a tap on the handle does not close a drawer that isn't dismissible", async () => {
  const { find } = await mount(<DialogContainer />);
  await settle(() =>
    openDialogInGroup('drawer', () => (
      <DrawerModal dismissible={false}>
        <DrawerContent>
          <DrawerTitle>Letter</DrawerTitle>
        </DrawerContent>
      </DrawerModal>
    )),
  );
  await settle(() => find('.drawer-handle')!.click());
  // Long enough for a delayed close to show up. A dismissed entry would have been removed after
  // 500 ms, which would leave an empty list.
  await settle(() => vi.advanceTimersByTime(1000));
  expect(dialogManager.dialogs.map(({ dismissed }) => dismissed)).toEqual([false]);
});

test('shows the buttons of the footer beside the tabs, outside the panel', async () => {
  const { find } = await mount(<DialogContainer />);
  await settle(() =>
    openDialogInGroup('x', () => (
      <Dialog>
        <DialogContent>
          <DialogTitle>x</DialogTitle>
          <DialogTabs>tabs</DialogTabs>
          <DialogFooter>
            <b>save</b>
          </DialogFooter>
        </DialogContent>
      </Dialog>
    )),
  );
  // `splitDialogChildren` takes the button out of the footer, and `DialogContent` renders it in
  // the bottom row.
  expect(find('[data-testid=dialog-bottom] b')).toBeDefined();
  // The wrapper of `DialogFooter` itself must not appear, or the buttons would be shown twice or
  // in the wrong place.
  expect(find('[data-slot=dialog-footer]')).toBeUndefined();
});

test('a dialog that fails to render closes, and the page stays', async () => {
  // React and the error boundary both report the error, which would clutter the test output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(logger, 'error').mockImplementation(() => {});
  const { host } = await mount(
    <>
      <p>screen</p>
      <DialogContainer />
    </>,
  );
  const result = openDialogForResult(() => {
    throw new Error('broken');
  });
  // Gives the container time to render the entry, fail and dismiss it.
  await settle(() => {});
  expect(await result).toBeNull();
  // The paragraph is still there and the dialog adds no text, so the error didn't get past its
  // boundary.
  expect(host.textContent).toBe('screen');
});

test('opening and closing dialogs leaves no listeners, elements or layers behind', async () => {
  const live = new Map<string, number>();
  // Returns a replacement for `addEventListener` or `removeEventListener` that counts calls per
  // event type on `document` and `window`, then calls the real method. It must be a `function`,
  // because `this` is the event target.
  const count = (step: number) =>
    function (this: EventTarget, ...args: Parameters<EventTarget['addEventListener']>) {
      if (this === document || this === window) live.set(args[0], (live.get(args[0]) ?? 0) + step);
      return (step > 0 ? add : remove).apply(this, args);
    };
  // Saved before the spies are installed; otherwise the replacements would call themselves.
  const { addEventListener: add, removeEventListener: remove } = EventTarget.prototype;
  await mount(<DialogContainer />);
  const round = async () => {
    await settle(() => openDialogInGroup('dialog', () => <Sample name="dialog" />));
    await settle(() => openDialogInGroup('panel', () => <OverlayPanel title="panel" onClose={() => {}} />));
    await settle(() => dialogManager.dismissAll());
    // Removes the dismissed entries, so that each round starts with an empty list.
    await settle(() => vi.advanceTimersByTime(DIALOG_EXIT_MS));
  };
  // The first round isn't counted, since listeners and elements that are created once and then
  // kept are no leak.
  await round();
  vi.spyOn(EventTarget.prototype, 'addEventListener').mockImplementation(count(1));
  vi.spyOn(EventTarget.prototype, 'removeEventListener').mockImplementation(count(-1));
  const elements = document.querySelectorAll('*').length;
  // Ten rounds let even a single leftover per round add up.
  for (let i = 0; i < 10; i++) await round();
  vi.restoreAllMocks();

  // A count can be negative if a listener from before the spies is removed, so only positive
  // counts matter.
  expect([...live].filter(([, left]) => left > 0)).toEqual([]);
  expect(document.querySelectorAll('*').length).toBe(elements);
  expect([layerStack.layers, backButtonRegistry.hasOpenOverlay]).toEqual([[], false]);
});
