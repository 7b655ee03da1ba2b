/*
 * Checks the treasure hunt through its requests: summoning a boss, sharing it with friends,
 * fighting it until it is defeated, spending attempts, and being paid for a week's points.
 * treasurePlayer wraps a test player with one function per request, and several players can join
 * the same world. Inventories, contacts and attempts are written straight into the player's data,
 * and rewards are recognized by the types of the mails received.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { DAY_MS } from '@/core/time-units';
import { LeaderboardDataRequest, type LeaderboardDataResponse } from '@/modes/leaderboard/messages';
import {
  TreasureAttackRequest,
  type TreasureAttackResponse,
  TreasureDataRequest,
  type TreasureDataResponse,
  TreasureHuntRequest,
  type TreasureHuntResponse,
  TreasureSummonBossRequest,
  type TreasureSummonBossResponse,
} from '@/modes/treasure/messages';
import { toTreasureBoss } from '@/modes/treasure/treasure-boss';
import { ContactType, ErrorCode, LeaderboardType, MailType } from '@/proto-enums';
import { heroes, items } from '../../rules/owned';
import { type TestPlayer, addTestPlayer, createWorldWithPlayer } from '../../testing';

// Only the last test fakes the clock. Restoring it here works even if that test fails halfway.
afterEach(() => void vi.useRealTimers());

const refused = (code: ErrorCode) => expect.objectContaining({ code });

async function treasurePlayer(playerPromise: Promise<TestPlayer>) {
  const { player, send } = await playerPromise;
  player.profile.level = 22;
  return {
    player,
    send,
    data: () => send<TreasureDataResponse>(TreasureDataRequest.create({})),
    hunt: () => send<TreasureHuntResponse>(TreasureHuntRequest.create({})),
    summon: () => send<TreasureSummonBossResponse>(TreasureSummonBossRequest.create({})),
    attack: (bossId: string) => send<TreasureAttackResponse>(TreasureAttackRequest.create({ bossId })),
  };
}
/**
 * The content of a mail is stored as JSON text, so its type can be read only after parsing.
 */
const mailTypes = ({ parts }: { parts: Record<string, unknown> }) =>
  (parts.mail as { mails: { data: string }[] }).mails.map(
    ({ data }) => (JSON.parse(data) as object)['type' as never],
  );

test('friends can fight the same boss, and its defeat rewards the finder and the winner', async () => {
  const ann = await treasurePlayer(createWorldWithPlayer('Anna'));
  const ben = await treasurePlayer(addTestPlayer('Benno'));
  const eve = await treasurePlayer(addTestPlayer('Evelyn'));
  // Exactly the price of one summons. The check below finds none left and still 10 attempts,
  // because a summons is paid with items and not with an attempt.
  items(ann.player)[10_017] = 100;
  const { boss } = await ann.summon();
  expect([items(ann.player)[10_017] ?? 0, (await ann.data()).treasure!.times]).toEqual([0, 10]);
  // A player can own one boss at a time, so the hunt is refused while the summoned one lives.
  await expect(ann.hunt()).rejects.toEqual(refused(ErrorCode.TREASURE_BOSS_EXISTS));
  // Evelyn is neither a friend nor in the guild, and gets the same error as for a boss that does
  // not exist.
  await expect(eve.attack(boss!.id!)).rejects.toEqual(refused(ErrorCode.TREASURE_BOSS_NOT_FOUND));

  // Contacts are stored per player, so the friendship has to be entered on both sides.
  ann.player.parts.contacts = { [ben.player.id]: { type: ContactType.FRIEND } };
  ben.player.parts.contacts = { [ann.player.id]: { type: ContactType.FRIEND } };
  const [seen] = (await ben.data()).bosses!;
  expect(seen!.id).toBe(boss!.id);
  const full = toTreasureBoss(seen!);
  // A new boss has full health in each of its six slots.
  expect([full.healthSum, full.members.map(({ healthRatio }) => healthRatio)]).toEqual([
    full.totalHealth,
    [1, 1, 1, 1, 1, 1],
  ]);

  const hurt = toTreasureBoss((await ann.attack(boss!.id!)).boss!);
  expect(hurt.healthSum).toBeLessThan(full.healthSum);
  // Both players see the same health, because the boss is stored once in the world and not per
  // player.
  expect(toTreasureBoss((await ben.data()).bosses![0]!).healthSum).toBe(hurt.healthSum);

  // The high level lets Benno win within a few fights. The limit of nine stays within his ten
  // attempts and ends the loop if the boss does not fall.
  for (const hero of Object.values(heroes(ben.player))) hero.level = 300;
  let left = hurt.healthSum;
  for (let fights = 0; left && fights < 9; fights++)
    left = toTreasureBoss((await ben.attack(boss!.id!)).boss!).healthSum;
  // A defeated boss disappears from the list, even for its finder.
  expect([left, (await ann.data()).bosses]).toEqual([0, []]);
  expect(mailTypes(ann.player)).toContain(MailType.treasureBossOwner);
  expect(mailTypes(ben.player)).toContain(MailType.treasureBossKiller);
});

test('a hunt costs an attempt, and is refused without one', async () => {
  const { player, data, hunt } = await treasurePlayer(createWorldWithPlayer('Anna'));
  // Creates the stored treasure record that the next line changes.
  await data();
  // With regenAt set to now, no waiting time has passed, so the attempts really stay at 0.
  Object.assign(player.parts.treasure!, { times: 0, regenAt: Date.now() });
  await expect(hunt()).rejects.toEqual(refused(ErrorCode.TREASURE_TIMES_INSUFFICIENT));
  Object.assign(player.parts.treasure!, { times: 1 });
  expect((await hunt()).treasure!.times).toBe(0);
});

test('battles earn points, and the best players of a week get rewards by mail', async () => {
  // Starts ten minutes into a Monday in UTC, so the attack and the first ranking fall in the same
  // week.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.UTC(2026, 0, 5, 0, 10) });
  const ann = await treasurePlayer(createWorldWithPlayer('Anna'));
  const points = async () => {
    const request = LeaderboardDataRequest.create({ type: LeaderboardType.treasure });
    const { ranks } = await ann.send<LeaderboardDataResponse>(request);
    return ranks!.find(({ id }) => id === ann.player.id)?.value;
  };
  items(ann.player)[10_017] = 100;
  const { boss } = await ann.summon();
  await ann.attack(boss!.id!);
  // An attack earns ten points per boss number, so boss 3 would give 30, whether or not it is
  // defeated.
  expect(await points()).toBe(boss!.cfgId! * 10);
  vi.setSystemTime(Date.now() + 7 * DAY_MS);
  expect(await points()).toBeUndefined();
  // This request also triggers the weekly payment if it is still due. Exactly one mail shows that
  // the week is not paid twice.
  await ann.data();
  expect(mailTypes(ann.player).filter((type) => type === MailType.treasureBossSeason)).toHaveLength(1);
});
