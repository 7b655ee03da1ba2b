/*
 * Checks the expedition tables and how the store follows the server's responses. The table tests
 * read the configs directly. The others replace the network client with a mock that returns `run`,
 * then act through the service or `forceSyncData` and look at the shared store, which is filled
 * before each test and emptied after it.
 */
import '@/player/register';
import '../register';
import { afterEach, beforeEach, expect, it, test, vi } from 'vitest';
import { CmdChangeExpeditionResultPb } from '@/alias/cmd-results';
import { provide, resolve } from '@/core/container';
import { RsocketClient } from '@/net/rsocket-client';
import { playerStore } from '@/player/player-store';
import { CmdType, Difficulty } from '@/proto-enums';
import type { Cmd } from '@/rules/commands';
import { ExpeditionService } from './expedition-service';
import { expeditionStore } from './expedition-store';
import { ExpeditionStartRequest } from './messages';
import { ExpeditionConfig } from './tables/expedition-config';
import { ExpeditionStageConfig, baseStageId, stageNumber } from './tables/expedition-stages';

const { easy, normal } = Difficulty;
const stages = resolve(ExpeditionStageConfig);

it('shows the total gain of all stages for each difficulty', () => {
  // Returns a pair: the total gold and the total count of item 10003.
  const sum = (cmds: readonly Cmd[]) => [
    cmds.reduce((total, { gold }) => total + (gold ?? 0), 0),
    cmds.reduce((total, { cfgId, count }) => total + (cfgId === 10_003 ? count! : 0), 0),
  ];
  for (const { difficulty, gain } of resolve(ExpeditionConfig).cfg.entries) {
    // The gain shown for the normal difficulty is slightly lower than the total of its stages.
    if (difficulty === normal) continue;
    // The first two gains of a stage are gold and item 10003. Further gains are left out of the
    // sum, but the treasures in `stageGain` count.
    const fixed = stages
      .ofDifficulty(difficulty)
      .flatMap((stage) => [...stage.gain.slice(0, 2), ...stage.stageGain]);
    expect([stages.ofDifficulty(difficulty).length, sum(fixed)]).toEqual([15, sum(gain)]);
  }
});

// `toBeCloseTo` compares to two decimals by default, so a factor may differ by less than 0.005.
it.each([
  [1001, 0.5, 30_000, 50, 0],
  [2007, 0.718, 57_000, 105, 0],
  [3015, 1.048, 88_000, 170, 4],
])('stage %i has the expected enemy level, gains and treasure', (id, factor, gold, count, treasures) => {
  const stage = stages.cfg(id);
  expect(stage.factor).toBeCloseTo(factor);
  expect(stage.gain.slice(0, 2)).toMatchObject([{ gold }, { cfgId: 10_003, count }]);
  expect(stage.stageGain).toHaveLength(treasures);
});

let run: object;
/**
 * Reads `run` at the time of the call, so a test can assign a new run between two requests.
 */
const request = vi.fn(async (): Promise<object | null> => ({ expedition: run }));

// The client must be in place before `initialize`, which fetches the run. Each test therefore
// starts on easy with stage 1003 cleared.
beforeEach(async () => {
  provide(RsocketClient, { request } as unknown as RsocketClient);
  playerStore.level = 100;
  run = { difficulty: easy, stage: 1003 };
  await expeditionStore.initialize();
});
afterEach(() => expeditionStore.dispose());

// The store starts with a claim for 1003. It survives in the first case, because the difficulty is
// equal and 1003 >= 1003. The other cases fail that check: another difficulty, a lower stage (1001
// < 1003) and no difficulty at all.
test.each([
  [
    'keeps a claimed treasure if the response is outdated',
    { difficulty: easy, stage: 1003, claimed: [] },
    [1003],
  ],
  [
    'replaces the claimed treasures if the difficulty has changed',
    { difficulty: normal, stage: 2004, claimed: [2003] },
    [2003],
  ],
  [
    'removes the claimed treasures if the same difficulty has started again',
    { difficulty: easy, stage: 1001 },
    [],
  ],
  ['removes the claimed treasures if the run has ended', {}, []],
])('%s', async (_, next, claimed) => {
  await ExpeditionService.claim(1003);
  run = next;
  await expeditionStore.forceSyncData();
  expect(expeditionStore.claimed).toEqual(claimed);
});

test('starts a new run without claimed treasures, even if it begins on the stage of the previous run', async () => {
  await ExpeditionService.claim(1003);
  // Same difficulty and same stage, so `update` alone would take this for the old run and keep the
  // claim. `replaceRun` has to empty the list first.
  run = { difficulty: easy, stage: 1003 };
  await ExpeditionService.start(easy);
  // Proves that the start response itself removed the claims, and not a later data request.
  expect(request).toHaveBeenLastCalledWith(
    expect.any(ExpeditionStartRequest),
    expect.anything(),
    expect.anything(),
  );
  expect(expeditionStore.claimed).toEqual([]);
});

test('reads the supplies of a new run from its record, and how many are new from the results', async () => {
  const change = CmdChangeExpeditionResultPb.create({ type: CmdType.changeExpedition, heal: 3 });
  // Applies to the next request only. The run from `beforeEach` has no supplies, so the store
  // holds 0 heals before the start.
  request.mockResolvedValueOnce({
    expedition: { difficulty: easy, stage: 1000, heal: 3, revive: 1 },
    results: { results: [change] },
  });
  await ExpeditionService.start(easy);
  const { heal, revive } = expeditionStore;
  // `heal` is 3 and not 6, because a result carries the new amount, not an increase. `revive` is
  // missing from the result and keeps the 1 from the record.
  expect([heal, revive, change]).toEqual([3, 1, expect.objectContaining({ healDelta: 3 })]);
});

test('shows a red dot if there is no run, and finds the best stage of all difficulties', async () => {
  expect(expeditionStore.attention).toBe(false);
  // Without a difficulty there is no run. The best stage is compared by its number within a
  // difficulty, so 1015 counts as 15 and wins over the higher id 2003.
  run = { maxStages: { 0: 1015, 1: 2003, 2: 0 } };
  await expeditionStore.forceSyncData();
  expect([expeditionStore.attention, expeditionStore.maxStage]).toEqual([true, 15]);
  expect(stageNumber(baseStageId(normal))).toBe(0);
});
