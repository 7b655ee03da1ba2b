/*
 * Defines how many steps each achievement chain has and how its targets grow, and builds the
 * config rows from that. The ids of all steps come from the chain table. For each id, the base
 * class splits off the step number, asks the subclass for condition and reward, and links the row
 * to the next step. Ids reserve two digits for the step, so a chain can't have more than 99 steps.
 */
import { ConfigTable } from '@/core/config-table';
import type { Cmd } from '@/rules/commands';
import type { Cond } from '@/rules/conditions';
import { type GrowthStage, stagedValue } from '@/rules/growth-stages';

/**
 * For each chain: the number of steps, then the growth of the target. `[2, 30]` means that from the third step (index 2)
 * on, each target is 30 higher than the previous one.
 */
const ACHIEVEMENT_CHAINS: { readonly [chainId: number]: readonly [steps: number, ...stages: GrowthStage[]] } =
  {
    101_000: [33, [0, 5]],
    102_400: [18, [0, 20], [2, 30], [3, 40], [6, 50]],
    102_500: [12, [0, 5], [2, 10], [3, 20]],
    102_600: [14, [0, 2], [2, 2], [3, 5], [4, 5], [6, 10]],
    102_900: [1],
    103_000: [21, [0, 20], [2, 50]],
    104_300: [11, [0, 5], [2, 10]],
    104_400: [11, [0, 5], [2, 10]],
    104_500: [11, [0, 5], [2, 10]],
    105_000: [22, [0, 15], [3, 50]],
    106_000: [5, [0, 100]],
    107_300: [12, [0, 10], [2, 20], [3, 50]],
    107_400: [12, [0, 10], [2, 20], [3, 50]],
    107_500: [11, [0, 5], [2, 10]],
    107_600: [11, [0, 5], [2, 10]],
    108_000: [13, [0, 2], [2, 2], [3, 5], [4, 10], [5, 10]],
    109_000: [5],
    110_000: [13, [0, 2], [2, 2], [3, 5], [4, 10], [5, 10]],
    111_000: [22, [0, 10], [2, 30], [3, 50]],
    112_000: [17, [0, 50], [2, 100], [3, 200]],
    113_000: [17, [0, 50], [2, 100], [3, 200]],
    114_000: [14, [0, 50], [2, 200], [3, 200], [4, 250], [5, 250]],
    115_000: [1],
  };

/** An achievement id is the id of its chain plus the number of the step. */
export const splitAchievementId = (id: number) => ({
  chainId: Math.floor(id / 100) * 100,
  index: id % 100,
});

/**
 * Drops the number of steps in front of the stages. The result is empty for an unknown chain and
 * for one without stages, such as 109_000, and the caller then needs its own rule for the targets.
 */
export const achievementStages = (chainId: number): readonly GrowthStage[] =>
  (ACHIEVEMENT_CHAINS[chainId] ?? [0]).slice(1) as GrowthStage[];

/** `step` starts at 1. */
export const achievementTarget = (base: number, stages: readonly GrowthStage[], step: number) =>
  stagedValue(base, stages, step - 1);

/**
 * Object.entries returns the chain ids as strings, so they must become numbers before the
 * addition. Steps count from 1: chain 101_000 with 33 steps gives 101_001 to 101_033.
 */
export const achievementIds = () =>
  Object.entries(ACHIEVEMENT_CHAINS).flatMap(([chainId, [steps]]) =>
    Array.from({ length: steps }, (_, index) => Number(chainId) + index + 1),
  );

export interface AchievementRow {
  id: number;
  chainId: number;
  /** 0 for the last step. */
  nextId: number;
  cond: Cond;
  gain: readonly Cmd[];
}

export abstract class AchievementConfigBase extends ConfigTable<number, AchievementRow> {
  /**
   * Returns the condition and the reward of a step. `step` starts at 1.
   */
  protected abstract chainStep(chainId: number, step: number): readonly [cond: Cond, gain: readonly Cmd[]];

  protected createKeys() {
    return achievementIds();
  }

  /**
   * The id must belong to a chain of the table, or the lookup of its step count throws. Chain
   * 102_400 has 18 steps, so 102_417 links to 102_418, and 102_418 gets 0.
   */
  protected createConfig(id: number): AchievementRow {
    const { chainId, index } = splitAchievementId(id);
    const [cond, gain] = this.chainStep(chainId, index);
    return { id, chainId, nextId: index < ACHIEVEMENT_CHAINS[chainId]![0] ? id + 1 : 0, cond, gain };
  }
}
