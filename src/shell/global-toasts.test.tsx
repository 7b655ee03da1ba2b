// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest';
import { toPlainText } from '@/i18n-shared';
import { mount } from '@/kit/testing/mount';
import { maintenancePoller } from '@/net/maintenance-poller';
import { ErrorCode } from '@/proto-enums';
import { AudioService } from '@/audio';
import { provide } from '@/core/container';
import { type AppEvents, type NotifierLevel, eventBus } from '@/core/event-bus';
import { GlobalToasts } from './global-toasts';

const { toast } = vi.hoisted(() => ({
  toast: Object.assign(vi.fn(), { info: vi.fn(), error: vi.fn(), success: vi.fn() }),
}));
vi.mock('sonner', () => ({ toast, Toaster: () => null }));
const play = vi.fn();

beforeEach(async () => {
  vi.clearAllMocks();
  provide(AudioService, { play } as unknown as AudioService);
  await mount(<GlobalToasts />);
});

/** What was shown, as "level: text". */
const shown = () =>
  Object.entries({ plain: toast, info: toast.info, error: toast.error, success: toast.success }).flatMap(
    ([level, show]) => show.mock.calls.map(([text]) => `${level}: ${toPlainText(text)}`),
  );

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

test('a maintenance hides what only says that there is no connection', async () => {
  maintenancePoller.setActive(true);
  await eventBus.emit('error', ErrorCode.REQUEST_TIMEOUT);
  expect([shown(), play.mock.calls]).toEqual([[], []]);
  maintenancePoller.setActive(false);
  await eventBus.emit('error', ErrorCode.REQUEST_TIMEOUT);
  expect(shown()).toEqual(['error: Request timed out. Please try again later.']);
});

test.each<[NotifierLevel, string | number, string]>([
  ['info', 'Saved', 'info: Saved'],
  ['success', ErrorCode.OK, 'success: Success'],
  ['warning' as NotifierLevel, 'Look', 'plain: Look'],
  ['info', 'See the [enum:shopType.arena]', 'info: See the Arena Shop'],
  ['info', 'constructor', 'info: constructor'],
])('the notice %s %s shows "%s"', async (level, message, text) => {
  await eventBus.emit('notifier', level, message);
  expect(shown()).toEqual([text]);
});
