// @vitest-environment jsdom
import '@/player/register';
import '../register';
import { runInAction } from 'mobx';
import { afterEach, beforeEach, describe, expect, it, test, vi } from 'vitest';
import { provide, resolve } from '@/core/container';
import { ServerClock } from '@/core/server-clock';
import { HOUR_MS } from '@/core/time-units';
import { RsocketClient } from '@/net/rsocket-client';
import { playerStore } from '@/player/player-store';
import { AssetType, Difficulty, Quality } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { conditionStore } from '@/rules/condition-store';
import { condAlways, condCampaignLevel, condLevel } from '@/rules/conditions';
import { CampaignRules } from './campaign-rules';
import { campaignStore } from './campaign-store';
import { CampaignAreaIndex } from './tables/campaign-areas';
import { campaignGearTier, stageLootIds } from './tables/campaign-loot';
import { CampaignQuestConfig } from './tables/campaign-quest';
import { CampaignStageConfigTable } from './tables/campaign-stage';

const stages = resolve(CampaignStageConfigTable);
/**
 * Lists the counts in the order of `AssetList.gain`. For the idle gains of stage 100, the second
 * number is gold.
 */
const amounts = (cmds: Parameters<typeof CampaignRules.idleGain>[0]) =>
  new AssetList(cmds).gain.map(({ count }) => count);

describe('stages', () => {
  // The gains for clearing grow in proportion to the stage: 500 at stage 1 becomes 500 * 80 =
  // 40,000 at stage 80. The idle gains grow more slowly. Areas are numbered anew for each
  // difficulty, so stage 100 is in area 2 of `normal`.
  it.each([
    [1, 1, Difficulty.easy, Quality.common, condAlways(), [500, 240, 300], [2, 20, 1, 1]],
    [80, 8, Difficulty.easy, Quality.common, condLevel(33), [40_000, 19_200, 24_000], [34, 36, 29, 1]],
    [100, 2, Difficulty.normal, Quality.uncommon, condLevel(43), [50_000, 24_000, 30_000], [42, 40, 36, 1]],
    [180, 2, Difficulty.hard, Quality.rare, condLevel(81), [90_000, 43_200, 54_000], [74, 56, 63, 1]],
    [
      640,
      8,
      Difficulty.hell,
      Quality.artifact,
      condLevel(300),
      [320_000, 153_600, 192_000],
      [258, 148, 225, 1],
    ],
  ])('stage %i has the expected gains', (id, area, difficulty, quality, cond, clearGain, idleGain) => {
    const cfg = stages.cfg(id);
    expect(cfg).toMatchObject({ area, difficulty, quality, cond, mob: 10_000 + id });
    expect([amounts(cfg.clearGain), amounts(cfg.idleGain)]).toEqual([clearGain, idleGain]);
  });

  // Stages 90 and 91 pin a boundary: the first table changes while the second stays the same.
  it.each([
    [30, [210_001]],
    [90, [210_002, 220_001]],
    [91, [210_004, 220_001]],
    [100, [210_003, 220_001]],
    [330, [210_003, 220_006]],
  ])('stage %i uses the loot tables %j', (id, tables) => expect(stageLootIds(id)).toEqual(tables));

  it('each slot except the last gets better gear one stage after the previous slot', () => {
    // Collects the stages whose tier is higher than at the stage before. Stage 1 is compared with
    // stage 0, and its absence from the lists below means that no rise is counted there.
    const risesOf = (slot: number) =>
      stages.keys.filter((id) => campaignGearTier(id, slot) > campaignGearTier(id - 1, slot));
    const first = [122, 172, 222, 272, 322, 372, 412, 452, 482, 512, 542, 572, 602, 622];
    expect(risesOf(0)).toEqual(first);
    // Slot 8 follows slot 0 by eight stages: its first rise is at 122 + 8 = 130.
    expect(risesOf(8)).toEqual(first.map((id) => id + 8));
    // No constant shift fits the last slot, so its stages are written out. Its first rise comes
    // one stage before that of slot 0 (121 and 122), its second nine stages after (181 and 172).
    expect(risesOf(9)).toEqual([121, 181, 221, 271, 331, 371, 411, 451, 481, 521, 551, 571, 601, 621]);
  });

  it('the gear tier rises from 11 directly to 13, and finally to 15', () => {
    // Stage 572 is where slot 0 skips a tier. Its two later rises, at 602 and 622, lead from 13 to
    // 15.
    expect([571, 572, 640].map((id) => campaignGearTier(id, 0))).toEqual([11, 13, 15]);
  });

  it('stage 1 gives gear of the lowest tier for all slots', () => {
    expect(stages.cfg(1).idleLoot[0]!.cmds!.map(({ cfgId }) => cfgId)).toEqual([
      1001, 2001, 3001, 4001, 11_001, 12_001, 13_001, 14_001, 15_001, 16_001,
    ]);
  });

  it('there are 78 milestones, sorted by stage', () => {
    const quests = resolve(CampaignQuestConfig).cfgs;
    expect([quests.length, quests.at(-1)!.level]).toEqual([78, 640]);
    // This tenth milestone is also the next one after `claimedQuest: 9` in the store test below.
    expect(quests[9]).toMatchObject({ level: 60, cond: condCampaignLevel(60) });
    expect(quests[9]!.gain.map(({ cfgId }) => cfgId)).toEqual([1032, 3032]);
    // The first milestone has no predecessor, so it is compared with 0. Equal levels would fail
    // too.
    expect(quests.every(({ level }, index) => level > (quests[index - 1]?.level ?? 0))).toBe(true);
  });
});

// The last column counts the cleared stages in the first, second and ninth area. With 13 cleared,
// the second area starts at stage 11 and has 13 - 11 + 1 = 3. The first is capped at 10, and the
// ninth would be negative, so it has 0. A completed area moves the index on: 10 cleared stages
// already give 1.
test.each([
  [0, 0, [0, 0, 0]],
  [10, 1, [10, 0, 0]],
  [13, 1, [10, 3, 0]],
  [80, 8, [10, 10, 0]],
  [640, 64, [10, 10, 10]],
])('with stage %i cleared, the player is in area %i', (clearedId, index, counts) => {
  const table = resolve(CampaignAreaIndex);
  expect(table.progressIndex(clearedId)).toBe(index);
  const [first, second, normal] = [table.areas[0]!, table.areas[1]!, table.areas[8]!];
  expect(normal).toMatchObject({ areaId: 1, difficulty: Difficulty.normal });
  expect([first, second, normal].map((area) => CampaignRules.getClearedCount(area, clearedId))).toEqual(
    counts,
  );
});

describe('idle rewards', () => {
  const { idleGain } = stages.cfg(100);
  const gold = { cfgId: 1, idleBonusType: 'gold', idleBonusPct: 5, expireAt: 0 } as const;

  it('a fast reward covers two hours and includes bonuses', () => {
    // The limit of 8 hours is longer than a fast reward, so it doesn't shorten it. Two hours with
    // 1440 gains make one gain every 5 seconds.
    const { gainCount, lootCount } = CampaignRules.fastLootCounts(8 * HOUR_MS);
    expect([gainCount, lootCount]).toEqual([1440, 24]);
    const plain = CampaignRules.idleGain(idleGain, gainCount, { vipLevel: 0 });
    // Stage 100 gives 42, 40, 36 and 1 per interval, each multiplied by 1440.
    expect(amounts(plain)).toEqual([60_480, 57_600, 51_840, 1440]);
    // The 5% bonus applies to gold alone: 57,600 + 2880 = 60,480. That this equals the first
    // number is a coincidence.
    const blessed = CampaignRules.idleGain(idleGain, gainCount, { vipLevel: 0, bonuses: [gold] });
    expect(amounts(blessed)).toEqual([60_480, 60_480, 51_840, 1440]);
    // Without any interval the result is an empty list, not commands with zero amounts.
    expect(CampaignRules.idleGain(idleGain, 0, { vipLevel: 0 })).toEqual([]);
  });

  it('applies each bonus to the result of the one before and drops fractions', () => {
    const raised = CampaignRules.idleGain([{ ...idleGain[1], gold: 1999 }], 1, {
      vipLevel: 0,
      bonuses: [gold, { ...gold, idleBonusType: 'heroExp' }, gold],
    });
    // The first gold bonus adds 99 of 99.95 and gives 2098, the second adds 104 of 104.9 and gives
    // 2202. The `heroExp` bonus between them is skipped for gold. A single bonus of 10% would give
    // 2198.
    expect(raised).toMatchObject([{ gold: 2202 }]);
  });
});

describe('the store', () => {
  let campaign: object | null;
  beforeEach(async () => {
    vi.useFakeTimers();
    runInAction(() => Object.assign(playerStore, { level: 1, vipLevel: 0 }));
    // Reads `campaign` at each request, so a test can change the answer after the setup.
    provide(RsocketClient, { request: async () => campaign && { campaign } } as unknown as RsocketClient);
    // Nine hours are more than the limit without VIP, so the tests start with full idle rewards.
    campaign = { clearedId: 5, claimedAt: Date.now() - 9 * HOUR_MS };
    ServerClock.initialize(0, 0);
    await campaignStore.initialize();
  });
  afterEach(() => {
    campaignStore.dispose();
    ServerClock.dispose();
    vi.useRealTimers();
  });

  it('counts the idle time up to a limit, which VIP levels extend', () => {
    const { idleDuration, idleTimes, idleFull } = campaignStore;
    // The 9 hours are cut to 8, which are 28,800,000 ms or 5760 gains of 5000 ms.
    expect([idleDuration, idleTimes, idleFull]).toEqual([28_800_000, 5760, true]);
    // The extended limit is now above the 9 hours since the claim. `idleFull` must be read from
    // the store again, as the destructured values don't change.
    runInAction(() => (playerStore.vipLevel = 10));
    expect(campaignStore.idleFull).toBe(false);
    campaignStore.update({ clearedId: 5, claimedAt: Date.now() });
    vi.advanceTimersByTime(5000);
    expect([campaignStore.idleTimes, campaignStore.idleDuration]).toEqual([1, 5000]);
    // A claim time one hour ahead must count as no idle time, not as a negative one.
    campaignStore.update({ clearedId: 5, claimedAt: Date.now() + HOUR_MS });
    expect(campaignStore.idleDuration).toBe(0);
    // Leaving out `claimedAt` sets it to 0, which means that nothing accumulates, so the rewards
    // can't be full.
    campaignStore.update({ clearedId: 5 });
    expect([campaignStore.idleDuration, campaignStore.idleFull]).toEqual([0, false]);
  });

  it('has a next stage and a next milestone until all are cleared', () => {
    expect([campaignStore.hasNextBattle, campaignStore.questClaimable]).toEqual([true, true]);
    expect(conditionStore.satisfy(condCampaignLevel(6))).toBe(false);
    // Stage 51 exists, but its condition isn't met. The next milestone needs stage 60, and just 50
    // are cleared.
    campaignStore.update({ clearedId: 50, claimedQuest: 9 });
    expect([campaignStore.hasNextBattle, campaignStore.questClaimable]).toEqual([false, false]);
    // Past the last stage and milestone, both lookups give null, which must count as not available
    // and not throw.
    campaignStore.update({ clearedId: 640, claimedQuest: 78 });
    const { hasNextBattle, nextStage, nextQuest, questClaimable } = campaignStore;
    expect([hasNextBattle, nextStage, nextQuest, questClaimable]).toEqual([false, null, null, false]);
  });

  // A price appears as a negative count. The next reward is free if its cost is empty and the
  // daily limit isn't reached.
  it.each([
    [0, true, []],
    [1, false, [{ type: AssetType.diamond, count: -50 }]],
    [7, false, [{ type: AssetType.diamond, count: -200 }]],
  ])('after %i fast rewards, the next one is free: %s', (fastLoot, free, cost) => {
    campaignStore.update({ fastLoot });
    expect(campaignStore.fastLootFreeAvailable).toBe(free);
    expect(new AssetList(campaignStore.fastLootCost).cost).toMatchObject(cost);
  });

  it('keeps its data if a reload fails', async () => {
    // An empty answer makes the reload fail before `update` runs, so stage 5 from the setup
    // remains.
    campaign = null;
    await expect(campaignStore.forceSyncData()).rejects.toThrow();
    expect(campaignStore.clearedId).toBe(5);
  });
});
