// @vitest-environment jsdom
import { observable, runInAction } from 'mobx';
import type { ReactNode } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { AudioService } from '@/audio';
import { provide } from '@/core/container';
import { type AppEvents, type NotifierLevel, eventBus } from '@/core/event-bus';
import { setStoresReady } from '@/core/store-tiers';
import { toPlainText } from '@/i18n-shared';
import { pressProps } from '@/kit/press-props';
import { mount, settle } from '@/kit/testing/mount';
import { authState } from '@/net/auth-state';
import { ConnectionManager } from '@/net/connection-manager';
import { maintenancePoller } from '@/net/maintenance-poller';
import { serverFullState } from '@/net/server-full';
import { ErrorCode } from '@/proto-enums';
import { GlobalToasts } from './global-toasts';
import { AppInitializer } from './start/app-initializer';

/**
 * Vitest moves vi.mock calls above the imports, so the mocks its factory returns must be created
 * in a hoisted block. GlobalToasts copies toast.info, toast.error and toast.success into a table
 * when its module loads, so these function objects must exist by then and must not be replaced
 * later.
 */
const { toast } = vi.hoisted(() => {
  const open = () => vi.fn((_text: ReactNode) => 'id');
  const getToasts = vi.fn((): { title: ReactNode }[] => []);
  return { toast: Object.assign(open(), { info: open(), error: open(), success: open(), getToasts }) };
});
/**
 * Needs no hoisting, because it is read only when the mocked Toaster renders.
 */
const openDetails = vi.fn();
vi.mock('sonner', () => ({ toast, Toaster: () => <div {...pressProps(openDetails)} /> }));
const play = vi.fn();

// Clears the recorded calls but keeps mock implementations. With loading set to false, an error
// shows at once instead of waiting for the start.
beforeEach(async () => {
  vi.clearAllMocks();
  provide(AudioService, { play } as unknown as AudioService);
  provide(AppInitializer, { loading: false } as AppInitializer);
  await mount(<GlobalToasts />);
});

/** Returns all toasts as "level: text". */
const shown = () =>
  Object.entries({ plain: toast, info: toast.info, error: toast.error, success: toast.success }).flatMap(
    ([level, show]) => show.mock.calls.map(([text]) => `${level}: ${toPlainText(text)}`),
  );

// Each row holds the arguments of one error event. A status counts only for ErrorCode.ERROR and
// then wins over the message, so 503 with 'text' shows the status text, while 400 with
// BAD_CREDENTIAL is ignored. Status 520 and code 9999 have no translation and fall back to the
// general error.
test.each<[AppEvents['error'], string]>([
  [[ErrorCode.ERROR, 503, 'text'], 'error: 503: Service Unavailable'],
  [[ErrorCode.ERROR, undefined, 'text'], 'error: text'],
  [[ErrorCode.ERROR], 'error: Internal server error'],
  [[ErrorCode.BAD_CREDENTIAL, 400], 'error: Incorrect account or password'],
  [[ErrorCode.OK], 'success: Success'],
  [[ErrorCode.ERROR, 520], 'error: Internal server error'],
  [[9999 as ErrorCode], 'error: Internal server error'],
])('the error %o shows "%s"', async (failure, text) => {
  await eventBus.emit('error', ...failure);
  expect(shown()).toEqual([text]);
});

test('shows an error that happens during the start only after the first page has loaded', async () => {
  // Must be observable, or the pending `when` in showError would never notice that loading has
  // ended.
  const start = observable({ loading: true });
  provide(AppInitializer, start as AppInitializer);
  await eventBus.emit('error', ErrorCode.BAD_REFRESH_TOKEN);
  expect(shown()).toEqual([]);
  runInAction(() => (start.loading = false));
  expect(shown()).toEqual(['error: Token expired. Please log in again.']);
});

/**
 * The prop is an object that is new in each element, so two equal messages are found only by
 * comparing props structurally, not by identity.
 */
const Level = ({ from }: { from: { level: number } }) => from.level;
test.each([
  ['error codes', () => eventBus.emit('error', ErrorCode.REQUEST_TIMEOUT)],
  ['React elements', () => eventBus.emit('notifier', 'error', <Level from={{ level: 21 }} />)],
])('shows equal messages only once at a time: %s', async (_, send) => {
  await send();
  // Feeds the title just shown back as a visible toast, so the next send is a duplicate.
  toast.getToasts.mockReturnValue([{ title: toast.error.mock.lastCall![0] }]);
  await send();
  await eventBus.emit('notifier', 'error', <Level from={{ level: 30 }} />);
  // The first send and the message with level 30 count; the repeated send adds neither a toast nor
  // a sound.
  expect([toast.error.mock.calls.length, play.mock.calls.length]).toEqual([2, 2]);
  toast.getToasts.mockReturnValue([]);
  await send();
  expect(toast.error).toHaveBeenCalledTimes(3);
});

type Outcome = 'shows' | 'hides';
// The last row shows that a lost connection alone doesn't hide an error: the code matters too.
test.each<[Outcome, keyof typeof ErrorCode, string, Partial<ConnectionManager>, () => void]>([
  ['shows', 'CONNECT_FAILED', 'while connected', { connected: true }, () => {}],
  ['hides', 'CONNECT_FAILED', 'after the connection is lost', { retryCount: 1 }, () => {}],
  ['hides', 'CONNECT_FAILED', 'during a start without a connection', {}, () => setStoresReady(false)],
  [
    'hides',
    'CONNECT_FAILED',
    'during maintenance',
    { connected: true },
    () => maintenancePoller.setActive(true),
  ],
  ['hides', 'SERVER_FULL', 'if the server is full', {}, () => serverFullState.notifyServerFull()],
  ['shows', 'PLAYER_NAME_EXISTS', 'after the connection is lost', { retryCount: 1 }, () => {}],
])('%s the error %s %s', async (outcome, code, _, connection, begin) => {
  // Only the middle part of the token, the payload, is filled; it signs the user in as a player.
  authState.update({ accessToken: `.${btoa(JSON.stringify({ uid: 1, pid: 2, rls: ['player'] }))}.` });
  provide(ConnectionManager, { connected: false, retryCount: 0, ...connection } as ConnectionManager);
  // Must come before begin(), because one row sets the stores back to not ready.
  setStoresReady(true);
  begin();
  await eventBus.emit('error', ErrorCode[code]);
  expect(shown()).toHaveLength(outcome === 'shows' ? 1 : 0);
  // These states are module-wide and would leak into the following tests.
  authState.dispose();
  maintenancePoller.setActive(false);
  serverFullState.clear();
});

test('shows signed-out users that the server is closed for maintenance', async () => {
  maintenancePoller.setActive(true);
  // The maintenance check comes first in showErrorText, so neither the status nor the code's own
  // text appears.
  await eventBus.emit('error', ErrorCode.ERROR_NETWORK, 503);
  expect(shown()).toEqual(['error: The server is closed for maintenance.']);
  maintenancePoller.setActive(false);
});

// A level without its own toast function falls back to the plain toast. The word "constructor"
// must stay as it is, although the lookup of `enum.error.constructor` could hit an inherited
// property.
test.each<[NotifierLevel, string | number, string]>([
  ['info', 'Saved', 'info: Saved'],
  ['success', ErrorCode.OK, 'success: Success'],
  ['warning' as NotifierLevel, 'Look', 'plain: Look'],
  ['info', 'See the [enum:shopType.arena]', 'info: See the Arena Shop'],
  ['info', 'constructor', 'info: constructor'],
])('a notification of the level "%s" with the message "%s" shows "%s"', async (level, message, text) => {
  await eventBus.emit('notifier', level, message);
  expect(shown()).toEqual([text]);
});

test('a tap on a reward opens its details', async () => {
  const reward = document.querySelector('[role=button]')!;
  // The event has to bubble to reach the handler on the wrapping div, and clickWithoutMouse
  // ignores events that aren't cancelable.
  await settle(() => reward.dispatchEvent(new Event('touchend', { bubbles: true, cancelable: true })));
  expect(openDetails).toHaveBeenCalledOnce();
});
