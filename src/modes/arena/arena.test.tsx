// @vitest-environment jsdom
import '@/hero/register';
import '@/inventory/register';
import '@/player/register';
import { afterEach, beforeEach, expect, it, test, vi } from 'vitest';
import { CmdAddItemResultPb, CmdResultsPb } from '@/alias/cmd-results';
import { provide } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { registerStoreStarter } from '@/core/store-tiers';
import { MINUTE_MS } from '@/core/time-units';
import { Lineup } from '@/hero/lineup/lineup';
import { lineupStore } from '@/hero/lineup/lineup-store';
import { currentTranslation } from '@/i18n-shared';
import { DialogContainer } from '@/kit/dialog-container';
import { dialogManager } from '@/kit/dialog-manager';
import { mount, settle } from '@/kit/testing/mount';
import { RsocketClient } from '@/net/rsocket-client';
import { playerStore } from '@/player/player-store';
import { AssetType, ErrorCode, LineupType } from '@/proto-enums';
import { registerHeldCount } from '@/rules/assets/held-counts';
import { ArenaService } from './arena-service';
import { arenaStore } from './arena-store';
import { ArenaDataRequest, ArenaPb, ArenaReplayPb } from './messages';
import { NpcOpponent } from './npc-opponent';
import { ArenaPage } from './screens/arena-page';
import { openArenaReplaysDialog } from './screens/arena-replays';
import { ArenaOpponentEntry } from './screens/opponent-entry';

// Spreads the real module first, so that `SoundId` and the other exports stay real and only
// `playSound` turns into a no-op.
vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

/**
 * Months start at 0 in `Date.UTC`, so this is noon on 5 May 2026.
 */
const NOW = Date.UTC(2026, 4, 5, 12);
/**
 * Must be a mob group in the config with at least one mob, because a test below expects a combat
 * power above 0.
 */
const MOB = 10_020;
/**
 * `fields` come last and replace whole defaults: `{ roles: [] }` removes the opponent, and `{
 * seasonId: 0 }` stands for a player who hasn't joined.
 */
const season = (fields: object = {}) =>
  ArenaPb.create({ seasonId: 3, score: 1000, roles: [{ index: 0, mobId: MOB, score: 1050 }], ...fields });
/**
 * `request` reads this variable at each call, so a test can change the answer even after it has
 * mounted a component.
 */
let response: (request: object) => object | null;
const request = vi.fn(async (sent: object) => response(sent));

// Fakes only `Date`, so real timers and promises still run while the clock stands at `NOW`.
// `mockClear` forgets the recorded calls but keeps the implementation.
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: NOW });
  request.mockClear();
  response = () => ({ arena: season() });
  provide(RsocketClient, { request } as unknown as RsocketClient);
  // The replay test uses the id '777' to mark the player's side of a fight.
  Object.assign(playerStore, { id: '777', level: 18 });
  // All tests share this store instance, so the season of the previous test must not remain in it.
  arenaStore.dispose();
});
afterEach(() => void vi.useRealTimers());

// The scores 1050, 1200 and 1050 have the indexes 0, 1 and 2. Index 1 moves to the front, and the
// equal scores keep 0 before 2.
test('sorts opponents by score and keeps the order of the server for equal scores', () => {
  const roles = [1050, 1200, 1050].map((score, index) => ({ index, score }));
  arenaStore.update(season({ roles }));
  expect(arenaStore.roles.map(({ index }) => index)).toEqual([1, 0, 2]);
  // With both lists missing from the message, the store must still give empty arrays, because the
  // screens map over them.
  arenaStore.update(ArenaPb.create({ seasonId: 3 }));
  expect([arenaStore.roles, arenaStore.questClaimed]).toEqual([[], []]);
});

// The columns are the changed season fields, the minutes that pass after the update, and the
// expected number of requests.
it.each([
  ["doesn't reload the season before the player has joined", { seasonId: 0 }, 60, 0],
  ["doesn't reload the season within four minutes", {}, 3, 0],
  ['reloads the season after four minutes', {}, 5, 1],
  ['reloads the season immediately if it has no opponents', { roles: [] }, 0, 1],
])('%s', async (_, fields, minutes, times) => {
  // The update must come before the clock moves, so that the data is exactly `minutes` old when
  // the store checks it.
  arenaStore.update(season(fields));
  vi.setSystemTime(NOW + minutes * MINUTE_MS);
  await arenaStore.checkAndRefresh();
  expect(request).toHaveBeenCalledTimes(times);
});

test('shows the join button only after the server has confirmed that the player has not joined', async () => {
  // A promise that never resolves keeps the season unknown, which is different from a known
  // `seasonId` of 0.
  response = () => new Promise(() => {});
  const { find } = await mount(<ArenaPage />);
  const hasJoinButton = () => !!find('[data-testid=arena-join]');
  expect(hasJoinButton()).toBe(false);
  response = () => ({ arena: season({ seasonId: 0 }) });
  await settle(() => arenaStore.checkAndRefresh());
  expect(hasJoinButton()).toBe(true);
});

// The old score is 1000, so 1016 gives +16 and 990 gives -10. A change of 0 has no sign and counts
// as red.
it.each([
  [1016, '1016(+16)', 'green'],
  [990, '990(-10)', 'red'],
  [1000, '1000(0)', 'red'],
])('shows the new score %i as %s in %s', async (score, text, color) => {
  arenaStore.update(season());
  // At least one gain is needed: `showArenaResult` opens no dialog if the gains are empty.
  const results = CmdResultsPb.create({
    results: [CmdAddItemResultPb.create({ item: { id: '1', cfgId: 10_001, count: 10 }, delta: 10 })],
  });
  // If `fightForScore` read the old score after this update, it would compare 1016 with 1016 and
  // show a change of 0.
  response = () => {
    // Simulates a reload of the store during the fight.
    arenaStore.update(season({ score }));
    // The reload above leaves one opponent and this answer has none, so the empty `roles` at the
    // end prove that the store took over the answer.
    return { arena: season({ score, roles: [] }), results };
  };
  await mount(<DialogContainer />);
  await settle(() => ArenaService.challenge(0));
  const dialog = document.querySelector('[data-testid=rewards-dialog]')!;
  expect(dialog.textContent).toContain(`Score${text}`);
  expect(dialog.querySelector('[data-testid=score-change]')!.className).toContain(color);
  expect(arenaStore.roles).toEqual([]);
  // `dialogManager` is shared, so an open dialog would still be there in the next test.
  await settle(() => dialogManager.dismissAll());
});

// The columns are the fights already fought today, the tickets held, whether the price is shown,
// and whether the button is disabled.
it.each([
  ['is free for the second fight of the day', 1, 0, false, false],
  ['is disabled if the player has no ticket for the third fight', 2, 0, false, true],
  ['shows the price of the third fight', 2, 3, true, false],
])('the challenge button %s', async (_, dailyTimes, tickets, price, closed) => {
  arenaStore.update(season({ dailyTimes }));
  registerHeldCount(AssetType.item, () => tickets);
  await mount(<ArenaOpponentEntry opponent={arenaStore.roles[0]!} />);
  const button = document.querySelector<HTMLButtonElement>('[data-testid=arena-challenge]')!;
  // A disabled button must show the price too, hence `price || closed`: the row without tickets
  // expects `[true, true]`.
  expect([!!button.querySelector('.asset-price'), button.disabled]).toEqual([price || closed, closed]);
});

// The first change keeps the index and the score, so only the comparison of `mobId` can notice the
// new opponent.
test.each([
  ['a reload has replaced the opponent', { roles: [{ index: 0, mobId: MOB + 1, score: 1050 }] }],
  ['the season has ended', { seasonId: 0 }],
])('closes the lineup editor if %s', async (_, change) => {
  registerStoreStarter(async () => true);
  lineupStore.update(new Lineup(LineupType.attack));
  arenaStore.update(season());
  const { find } = await mount(
    <>
      <DialogContainer />
      <ArenaOpponentEntry opponent={arenaStore.roles[0]!} />
    </>,
  );
  await settle(() => find('[data-testid=arena-challenge]')!.click());
  // This reload creates new role objects with equal values. The editor must stay open, so
  // opponents can't be compared by identity.
  await settle(() => arenaStore.update(season({ score: 1001 })));
  expect(dialogManager.top?.dismissed).toBe(false);
  await settle(() => arenaStore.update(season(change)));
  // `top` is undefined once the manager has removed the dialog, which also counts as closed.
  expect(dialogManager.top?.dismissed ?? true).toBe(true);
});

test('shows a mob group as a player whose name, level and power never change', () => {
  // The empty `playerId` is falsy and leads to the invented player.
  const look = () => NpcOpponent.getPlayerOrMob(currentTranslation.t, '', MOB);
  const { name, level, combatPower, avatarId } = look();
  vi.setSystemTime(NOW + MINUTE_MS);
  // The clock is one minute further and the connection time is five minutes before it, which gives
  // `NOW` minus 4 minutes.
  expect(look()).toMatchObject({ name, level, combatPower, avatarId, connectedAt: NOW - 4 * MINUTE_MS });
  expect([name.length > 4, combatPower > 0]).toEqual([true, true]);
});

test('shows an opponent whose mob group only a newer client knows', async () => {
  // `tryCfg` finds no group for this id, so the view has level 0, no avatar and a combat power of
  // 0, but must still render.
  arenaStore.update(season({ roles: [{ index: 4, mobId: 60_001, score: 1050 }] }));
  const { find } = await mount(<ArenaOpponentEntry opponent={arenaStore.roles[0]!} />);
  expect(find('[data-testid=arena-challenge]')).toBeDefined();
});

test('shows no combat power and online status of an opponent who is still loading', async () => {
  response = () => new Promise(() => {});
  const { host } = await mount(
    <ArenaOpponentEntry opponent={{ index: 0, playerId: '88888', mobId: 0, score: 990 }} />,
  );
  expect(host.textContent).not.toMatch(/Combat Power|ago/);
});

test("shows replays from the player's point of view, newest first", async () => {
  // `createdAt` equals the id, so a higher id means a newer fight.
  const replay = (id: string, fields: object) =>
    ArenaReplayPb.create({ id, createdAt: Number(id), ...fields });
  response = (sent) =>
    sent instanceof ArenaDataRequest
      ? null
      : {
          replays: [
            replay('1', { attackerId: '777', mobId: MOB, attackerScore: 16, defenderScore: -16 }),
            replay('2', { attackerId: '888', defenderId: '777', attackerScore: 9, defenderScore: -9 }),
            replay('3', { attackerId: '777', attackerScore: 5 }),
          ],
        };
  await mount(<DialogContainer />);
  await settle(openArenaReplaysDialog);
  const rows = [...document.querySelectorAll('[data-testid=arena-replay]')].map(
    ({ textContent }) => textContent,
  );
  // Replay 3 has neither a defender nor a mob group and gets no row. Replay 2 is newer and shows
  // the defender's -9, and replay 1 shows the attacker's +16.
  expect(rows).toEqual([expect.stringMatching(/Defend-9$/), expect.stringMatching(/Attack\+16$/)]);
});

test('reports a replay that the server has deleted, so that the list stays open', async () => {
  const report = vi.fn();
  const stop = eventBus.on('error', report);
  // The answer has no `data`, so there is nothing to play: `replay` gives false and reports the
  // error on the event bus.
  response = () => ({});
  expect(await ArenaService.replay('1')).toBe(false);
  expect(report).toHaveBeenCalledWith(ErrorCode.BATTLE_NOT_FOUND);
  stop();
});
