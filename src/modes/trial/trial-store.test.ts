// @vitest-environment jsdom
import '@/player/register';
import { expect, it } from 'vitest';
import { playerStore } from '@/player/player-store';
import { TRIAL_TYPES } from './tables/trial-config';
import { trialStore } from './trial-store';

it.each([
  [19, [101, 201, 301], [false, false, false]],
  [20, [101, 201, 301], [true, false, false]],
  [60, [103, 202, 302], [true, true, true]],
  [160, [108, 208, 308], [true, true, true]],
])('offers players of level %i the stages %o', (level, ids, open) => {
  playerStore.level = level;
  const stages = TRIAL_TYPES.map((type) => trialStore.pickStage(type));
  expect(stages.map(({ cfg }) => cfg.id)).toEqual(ids);
  expect(stages.map(({ enabled }) => enabled)).toEqual(open);
});

it('adds purchased attempts to the free ones', () => {
  trialStore.update({ times1: 2, times2: 1, buyTimes1: 1 });
  expect([trialStore.timesLeft(1), trialStore.purchasesLeft(1), trialStore.totalTimesUsed]).toEqual([
    1, 1, 3,
  ]);
});
