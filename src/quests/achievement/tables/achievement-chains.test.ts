/*
 * Checks the step ids, the links between steps and the growth of the targets, without the real
 * conditions and rewards.
 */
import { expect, test } from 'vitest';
import {
  AchievementConfigBase,
  achievementIds,
  achievementStages,
  achievementTarget,
} from './achievement-chains';

/**
 * Uses the step number as the target, so a row reveals which step the base class has passed.
 */
class Steps extends AchievementConfigBase {
  protected chainStep(_: number, step: number) {
    return [{ target: step }, []] as const;
  }
}

test('creates the ids of all steps', () => {
  const ids = achievementIds();
  expect([ids.length, ids[0], ids[1], ids.at(-1)]).toEqual([307, 101_001, 101_002, 115_001]);
  const table = new Steps();
  expect(table.cfg(102_417)).toMatchObject({ chainId: 102_400, nextId: 102_418, cond: { target: 17 } });
  expect(table.cfg(102_418).nextId).toBe(0);
});

test('calculates the targets of a chain from its stages', () => {
  // Steps 1 to 8 cover each change of the growth. Step 18 adds ten more increases of 50 to 300.
  const targets = [1, 2, 3, 4, 5, 6, 7, 8, 18].map((step) =>
    achievementTarget(30, achievementStages(102_400), step),
  );
  expect(targets).toEqual([30, 50, 80, 120, 160, 200, 250, 300, 800]);
});
