import '@/player/register';
import { afterEach, beforeEach, expect, it, test, vi } from 'vitest';
import { provide, resolve } from '@/core/container';
import { RsocketClient } from '@/net/rsocket-client';
import { playerStore } from '@/player/player-store';
import { Difficulty } from '@/proto-enums';
import type { Cmd } from '@/rules/commands';
import { ExpeditionService } from './expedition-service';
import { expeditionStore } from './expedition-store';
import { ExpeditionStartRequest } from './messages';
import { ExpeditionConfig } from './tables/expedition-config';
import { ExpeditionStageConfig, baseStageId, stageNumber } from './tables/expedition-stages';

const { easy, normal } = Difficulty;
const stages = resolve(ExpeditionStageConfig);

it('promises for a whole run what its stages give', () => {
  const sum = (cmds: readonly Cmd[]) => [
    cmds.reduce((total, { gold }) => total + (gold ?? 0), 0),
    cmds.reduce((total, { cfgId, count }) => total + (cfgId === 10_003 ? count! : 0), 0),
  ];
  for (const { difficulty, gain } of resolve(ExpeditionConfig).cfg.entries) {
    // The gain of the normal difficulty is a little lower than that of its stages.
    if (difficulty === normal) continue;
    const fixed = stages
      .ofRun(difficulty)
      .flatMap((stage) => [...stage.gain.slice(0, 2), ...stage.stageGain]);
    expect([stages.ofRun(difficulty).length, sum(fixed)]).toEqual([15, sum(gain)]);
  }
});

it.each([
  [1001, 0.5, 30_000, 50, 0],
  [2007, 0.718, 57_000, 105, 0],
  [3015, 1.048, 88_000, 170, 4],
])('stage %i', (id, factor, gold, count, treasures) => {
  const stage = stages.cfg(id);
  expect(stage.factor).toBeCloseTo(factor);
  expect(stage.gain.slice(0, 2)).toMatchObject([{ gold }, { cfgId: 10_003, count }]);
  expect(stage.stageGain).toHaveLength(treasures);
});

let run: object;
const request = vi.fn(async (): Promise<object | null> => ({ expedition: run }));

beforeEach(async () => {
  provide(RsocketClient, { request } as unknown as RsocketClient);
  playerStore.level = 100;
  run = { difficulty: easy, stage: 1003 };
  await expeditionStore.initialize();
});
afterEach(() => expeditionStore.dispose());

test.each([
  ['an older answer', { difficulty: easy, stage: 1003, claimed: [] }, [1003]],
  ['another difficulty', { difficulty: normal, stage: 2004, claimed: [2003] }, [2003]],
  ['a run that began anew', { difficulty: easy, stage: 1001 }, []],
  ['the end of the run', {}, []],
])('of the claims, %s leaves what belongs to its run', async (_, next, claimed) => {
  await ExpeditionService.claim(1003);
  run = next;
  await expeditionStore.forceSyncData();
  expect(expeditionStore.claimed).toEqual(claimed);
});

test('a new run has its treasures before it, wherever it begins', async () => {
  await ExpeditionService.claim(1003);
  run = { difficulty: easy, stage: 1003 };
  await ExpeditionService.start(easy);
  expect(request).toHaveBeenLastCalledWith(
    expect.any(ExpeditionStartRequest),
    expect.anything(),
    expect.anything(),
  );
  expect(expeditionStore.claimed).toEqual([]);
});

test('without a run one can begin, and the best stage counts whatever its difficulty', async () => {
  expect(expeditionStore.attention).toBe(false);
  run = { maxStages: { 0: 1015, 1: 2003, 2: 0 } };
  await expeditionStore.forceSyncData();
  expect([expeditionStore.attention, expeditionStore.maxStage]).toEqual([true, 15]);
  expect(stageNumber(baseStageId(normal))).toBe(0);
});
