/*
 * Follows a bounty quest from the board to its reward. One test checks who may be sent, that these
 * heroes stay busy, that a refresh keeps the running quest, and that waiting the full time costs
 * nothing. The random board is overwritten first, so that the outcome doesn't depend on which
 * quests were drawn.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { resolve } from '@/core/container';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { ErrorCode } from '@/proto-enums';
import * as m from '@/quests/bounty/messages';
import { BountyConfig } from '@/quests/bounty/tables/bounty-config';
import { BountyQuestConfig } from '@/quests/bounty/tables/bounty-quests';
import { heroes } from '../../rules/owned';
import { createWorldWithPlayer } from '../../testing';

// Only Date is faked, so real timers keep working for the asynchronous requests. The clock stands
// still until the test moves it.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

const refused = (code: ErrorCode) => expect.objectContaining({ code });

async function createPlayer() {
  const { player, send } = await createWorldWithPlayer('Hunter');
  // A high level and ample funds keep feature locks and costs from interfering with the rules
  // under test.
  Object.assign(player.profile, { level: 100, diamond: 10_000, bountyPoint: 5000 });
  const data = () => send<m.BountyDataResponse>(m.BountyDataRequest.create({}));
  const refresh = () => send<m.BountyRefreshResponse>(m.BountyRefreshRequest.create({ diamond: true }));
  const start = (id: string, heroIds: string[]) =>
    send<m.BountyStartResponse>(m.BountyStartRequest.create({ id, heroIds }));
  const claim = (id: string) => send<m.BountyClaimResponse>(m.BountyClaimRequest.create({ id }));
  return { player, data, refresh, start, claim };
}

test('a quest needs heroes of its faction, and they are unavailable until its reward is claimed', async () => {
  const { player, data, refresh, start, claim } = await createPlayer();
  const cfgOf = (cfgId: number) => resolve(HeroConfigService).cfg(cfgId);
  // The hero with the most stars goes first, as it is the likeliest to meet a quest's star limit.
  const [best, ...others] = Object.values(heroes(player)).toSorted(
    (a, b) => cfgOf(b.cfgId).star - cfgOf(a.cfgId).star,
  );
  const { faction } = cfgOf(best!.cfgId);
  const unfit = others.find(({ cfgId }) => cfgOf(cfgId).faction !== faction)!;
  const cfg = resolve(BountyQuestConfig).cfgs.find(({ factionCount }) => factionCount === 1)!;
  // Loading the data creates the board, which the next line reads from the player's saved parts.
  await data();
  const board = (player.parts.bounty as { quests: m.BountyQuestPb[] }).quests;
  // These are the saved quests themselves, so the server sees the changes. All now need one hero
  // of the best hero's faction.
  for (const quest of board) Object.assign(quest, { cfgId: cfg.id, factions: [faction] });
  const [id, next] = board.map((quest) => quest.id!) as [string, string];

  await expect(claim(id)).rejects.toEqual(refused(ErrorCode.BOUNTY_QUEST_NOT_STARTED));
  // The star limit is checked before the faction, so this error also shows that the hero had
  // enough stars.
  await expect(start(id, [unfit.id])).rejects.toEqual(refused(ErrorCode.BOUNTY_HERO_FACTION_NOT_MATCH));
  await start(id, [best!.id]);
  // The second quest has the same requirements, so only the hero's absence can be the reason.
  await expect(start(next, [best!.id])).rejects.toEqual(refused(ErrorCode.BOUNTY_HERO_IS_UNAVAILABLE));

  expect((await refresh()).quests).toHaveLength(resolve(BountyConfig).cfg.questCount);
  // The refresh replaced the quests that weren't started, but this one is running and stays.
  expect((await data()).quests!.map((quest) => quest.id)).toContain(id);

  const { diamond } = player.profile;
  // Exactly the duration has passed, so the time left is 0 and there is no price for speeding up.
  vi.setSystemTime(Date.now() + cfg.duration);
  const { results } = await claim(id);
  expect(results!.results).not.toEqual([]);
  expect(player.profile.diamond).toBeGreaterThanOrEqual(diamond);
  // A claimed quest leaves the board, so a second claim no longer finds it.
  await expect(claim(id)).rejects.toEqual(refused(ErrorCode.BOUNTY_QUEST_NOT_FOUND));
});
