// @vitest-environment jsdom
import '../register';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { logger } from '@/core/logger';
import { currentTranslation, RichText } from '@/i18n-shared';
import { DialogContainer } from '@/kit/dialog-container';
import { dialogManager } from '@/kit/dialog-manager';
import { mount, settle } from '@/kit/testing/mount';
import { RsocketClient } from '@/net/rsocket-client';
import { PlayerPb, PlayerViewPb } from '@/player/messages';
import { playerStore } from '@/player/player-store';
import { ContactType } from '@/proto-enums';
import { contactStore } from '../contact/contact-store';
import { ContactPb } from '../contact/messages';
import { openReportDialog } from '../report/report-dialog';
import { playerActionRows } from './player-actions';
import { PlayerViewRecord } from './player-cache';
import { PlayerEntry } from './player-entry';
import { PlayerText } from './player-text';
import { formatLastSeen, presenceOf } from './presence';

// Vitest moves this mock above the imports, so modules that import the member actions get these
// three stubs. Their number shows how the actions are split into rows: "a b" fills one row and "c"
// starts the next.
vi.mock('@/guild/members/member-actions', () => ({
  memberActions: () => ['a', 'b', 'c'].map((key) => ({ key, icon: () => null, label: key, onClick() {} })),
}));

/**
 * The id lies above 10000, so entries and mentions treat it as the id of a player.
 */
const ME = '90000';
const HOUR = 3_600_000;
/**
 * Months count from 0, so this is 1:00 on 10 May in local time. So soon after midnight, 23 hours
 * ago is already the previous calendar day, and 30 hours ago is 19:00 on 8 May, two calendar days
 * back.
 */
const NOW = new Date(2026, 4, 10, 1).getTime();

// Only `Date` is faked. Real timers keep running, so waiting for rendering still works. The client
// answers requests with an empty list of players, so the only known player is the own one from the
// store.
beforeEach(() => {
  vi.useFakeTimers({ now: NOW, toFake: ['Date'] });
  provide(RsocketClient, { request: async () => ({ players: [] }) } as unknown as RsocketClient);
  playerStore.update(PlayerPb.create({ id: ME, name: 'Ann' }));
});
// The stores are shared by the whole module, so a contact added by one test would change the
// actions listed in the next.
afterEach(async () => {
  await settle(() => [playerStore, contactStore].forEach((store) => store.dispose()));
  vi.useRealTimers();
});

// The numbers are hours before `NOW`, and `Infinity` means that no disconnection was recorded. In
// the last row, 240 and 250 hours ago both lie before the limit of 72 hours, so the limit wins and
// gives "3 days ago".
test.each([
  ['is online 23 hours after connecting', 23, Infinity, true, 'Today'],
  ['is offline 30 hours after connecting, even without a disconnection', 30, Infinity, false, '2 days ago'],
  ['is offline after disconnecting', 2, 1, false, 'Today'],
  ['was last seen "3 days ago", even after ten days', 250, 240, false, '3 days ago'],
])('a player %s', async (_, connected, gone, online, text) => {
  await mount(null);
  // Without a disconnection the time is 0, which is below any connection time here, so only the
  // age of the connection decides.
  const disconnectedAt = gone === Infinity ? 0 : NOW - gone * HOUR;
  const presence = presenceOf({ connectedAt: NOW - connected * HOUR, disconnectedAt }, NOW);
  expect([presence.online, formatLastSeen(currentTranslation.t, presence.lastSeen, NOW)]).toEqual([
    online,
    text,
  ]);
});

// The two ids lie on both sides of the limit: 10000 is still a system id, 10001 is the first that
// gets an entry.
test('shows an entry only for ids of players, not for system ids such as 10000', async () => {
  const { host } = await mount(
    <>
      <PlayerEntry playerId="10000" />
      <PlayerEntry playerId="10001" />
    </>,
  );
  expect(host.querySelectorAll('[data-testid=player-entry]')).toHaveLength(1);
});

// A `bdi` element isolates the direction of the name from the text around it, so the test looks
// for that element in the title.
test('the title of the player menu keeps the punctuation of a name in place in Arabic', async () => {
  const { find } = await mount(
    <>
      <DialogContainer />
      <PlayerEntry playerId={ME} />
    </>,
  );
  // The click opens the menu, which appears inside the `DialogContainer` mounted next to the
  // entry.
  await settle(() => find('[data-testid=player-entry] [role=button]')!.click());
  expect(find('[role=dialog] h2 bdi')?.textContent).toBe('Ann');
});

test("players can mention each other, but can't use other tags or long gaps", async () => {
  const text = `[at:${ME}] [at:] [at:x]\n[me]\n\n \n\n[skill:x] <b>`;
  const { host } = await mount(<PlayerText text={text} />);
  expect(host.textContent).toBe('@Ann [at:] [at:x]\n[me]\n\n[skill:x] <b>');
});

test('shows a player tag without an id as plain text', async () => {
  // Both spies keep messages about the invalid tag out of the test output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(logger, 'warn').mockImplementation(() => {});
  const { host } = await mount(<RichText tpl={`[player:] and [player:${ME}]`} />);
  expect(host.textContent).toBe('[player:] and Ann');
});

// The expected text joins the keys of a row with spaces and the rows with "|", so it checks the
// grouping and the order as well as the presence of actions.
test.each([
  ['the player', ME, null, {}, 'view'],
  ['a stranger', '20000', null, {}, 'view add|chat mail|report block'],
  ['a friend', '20000', ContactType.FRIEND, {}, 'view|chat mail|report block'],
  ['a blocked player', '20000', ContactType.BLOCKED, {}, 'view|chat mail|report block'],
  [
    'a guild member in the list of members',
    '20000',
    null,
    { guild: true },
    'view add|chat mail|a b|c|report block',
  ],
])('lists the possible actions for %s', async (_, id, type, context, expected) => {
  await mount(null);
  // A stranger is a player without a contact record, so nothing is added to the store for `null`.
  if (type !== null) contactStore.addOrUpdate([ContactPb.create({ id: 'c', toId: id, initiator: ME, type })]);
  const player = PlayerViewRecord.fromPb(PlayerViewPb.create({ id, name: 'Bob' }));
  const rows = playerActionRows(currentTranslation.t, player, context);
  expect(rows.map((row) => row.map(({ key }) => key).join(' ')).join('|')).toBe(expected);
});

test.each([
  ['opens for a player with a name and a message', 'Bob', 'Rubbish', 1],
  ['opens for a player with only a name', 'Bob', '', 1],
  ['does not open without a name and a message', '', '', 0],
])('the report dialog %s', async (_, name, message, dialogs) => {
  // The spy still calls the real method. It is restored at the end, because the manager is shared
  // and the next row must count from zero.
  const open = vi.spyOn(dialogManager, 'open');
  await settle(() => openReportDialog({ id: '20000', name }, message));
  expect(open).toHaveBeenCalledTimes(dialogs);
  open.mockRestore();
});
