// @vitest-environment jsdom
import '@/player/register';
import { runInAction } from 'mobx';
import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { CmdAddArtifactResultPb, CmdResultsPb } from '@/alias/cmd-results';
import { provide, resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { RsocketClient } from '@/net/rsocket-client';
import { playerStore } from '@/player/player-store';
import { ClaimStatus } from '@/proto-enums';
import { artifactQuestStore } from './artifact-quest-store';
import { ArtifactService } from './artifact-service';
import { artifactStore } from './artifact-store';
import { ArtifactLevelConfig, ArtifactTierConfig, artifactResetGain } from './tables/artifact-growth';
import { ArtifactQuestConfig } from './tables/artifact-quests';

describe('costs and attributes', () => {
  // The rows sit at the edges of the three level ranges, 30/31 and 100/101, and at the highest
  // level, 150, which has no further cost. Artifact 4 has no bias, so its rows show the plain
  // formulas.
  it.each([
    [1, 1, [856, 26], 39_004, 48],
    [5, 1, [734, 30], 39_004, 48],
    [4, 30, [15_983, 521], 706_091, 541],
    [4, 31, [18_144, 592], 736_102, 563],
    [3, 100, [183_978, 4941], 2_806_861, 2081],
    [4, 101, [173_590, 5702], 2_818_969, 2213],
    [4, 149, [477_766, 15_830], 31_635_817, 76_661],
    [5, 150, [435_692, 17_645], null, null],
  ])('artifact %d at level %d has the expected attributes and cost', (id, level, attrs, gold, ingots) => {
    const row = resolve(ArtifactLevelConfig).of(id, level);
    expect(row.attrs.map(({ value }) => value)).toEqual(attrs);
    expect(row.cost).toMatchObject(gold ? [{ gold: -gold }, { count: ingots }] : []);
  });

  // Tiers 11 and 12 lie on both sides of the change of formula. Tier 31 is above the highest one:
  // its required level still grows, but it keeps the skill of tier 30 and costs nothing.
  it.each([
    [0, 5, 10_100, 200_000, 73],
    [11, 60, 10_111, 2_289_869, 1592],
    [12, 65, 10_112, 2_289_870, 1593],
    [29, 150, 10_129, 33_808_193, 23_336],
    [30, 155, 10_130, null, null],
    [31, 160, 10_130, null, null],
  ])('tier %d has the expected level, skill and cost', (tier, level, skillId, gold, ingots) => {
    const row = resolve(ArtifactTierConfig).of(1, tier);
    expect([row.level, row.skillId]).toEqual([level, skillId]);
    expect(row.cost).toMatchObject(gold ? [{ gold: -gold }, { count: ingots }] : []);
  });

  // A new artifact has cost no ingots, so its refund is empty. For level 31 and tier 2, the refund
  // is 73 + 140 gold ingots and the silver of 30 level steps.
  it.each([
    [1, 0, []],
    [31, 2, [213, 8835]],
    [150, 30, [174_815, 1_462_644]],
  ])('resetting level %d and tier %d refunds %o', (level, tier, counts) =>
    expect(artifactResetGain({ level, tier }).map(({ count }) => count)).toEqual(counts),
  );
});

describe('artifacts', () => {
  const request = vi.fn();
  // The service and the store run for real; just the network client is replaced.
  beforeAll(() => void provide(RsocketClient, { request } as unknown as RsocketClient));
  beforeEach(() => {
    request.mockReset();
    // The store is shared by the tests, so its artifacts and quest statuses must be cleared.
    artifactStore.dispose();
  });

  it('artifacts show a red dot while a reward can be claimed or an artifact can be activated', async () => {
    const ids = resolve(ArtifactQuestConfig)
      .cfgs.filter(({ artifactId }) => artifactId === 1)
      .map(({ id }) => id);
    // Quest 99 has no configuration and must be ignored. The reply also lacks `artifacts`, which
    // has to count as an empty list.
    request.mockResolvedValueOnce({ quests: [{ cfgId: 99, status: ClaimStatus.claimed }] });
    await artifactStore.initialize();
    expect(artifactStore.featureAttention).toBe(false);
    // Level 5 fulfils a quest condition, so a reward becomes claimable although the server has
    // sent no new status.
    runInAction(() => (playerStore.level = 5));
    expect([artifactStore.featureAttention, artifactQuestStore.getSorted(1)[0]!.status]).toEqual([
      true,
      ClaimStatus.claimable,
    ]);
    // With every reward claimed, the dot stays for another reason: the artifact can now be
    // activated.
    for (const cfgId of ids) artifactQuestStore.update({ cfgId, status: ClaimStatus.claimed });
    expect(artifactStore.tabAttention(1)).toBe(true);
    const artifact = { id: '7', cfgId: 1, level: 1, tier: 0 };
    const batch = CmdResultsPb.create({ results: [CmdAddArtifactResultPb.create({ artifact })] });
    // Delivers the new artifact as a command result, the way the store receives it after the first
    // fetch. Owning it clears the dot.
    await eventBus.emit('cmds', batch, 'none');
    expect(artifactStore.tabAttention(1)).toBe(false);
  });

  it('an artifact has its new level before the results are applied, and keeps its level if the request fails', async () => {
    artifactStore.addOrUpdate([{ id: '7', cfgId: 1, level: 3, tier: 0 }]);
    const seen: number[] = [];
    // Notes the level at the moment the results are announced, which shows whether the raise came
    // first.
    const stop = eventBus.on('cmds', () => void seen.push(artifactStore.findById('7')!.level));
    // The first request succeeds with empty results; the second gets no reply and counts as
    // failed.
    request.mockResolvedValueOnce({ results: CmdResultsPb.create({}) }).mockResolvedValueOnce(null);
    expect([await ArtifactService.levelUp('7'), await ArtifactService.levelUp('7')]).toEqual([true, false]);
    stop();
    // A single entry shows that the failed request announced nothing. A raise made before sending
    // would have left level 5 here.
    expect([seen, artifactStore.findById('7')!.level]).toEqual([[4], 4]);
  });
});
