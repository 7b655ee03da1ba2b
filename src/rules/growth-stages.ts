/** A number to add to a value, or a function that returns the new value. */
type Step = number | ((index: number, indexInStage: number) => number);

/**
 * How the numbers in a series grow, from index `start` until the next stage starts. For example, `[2, 30]` adds 30 at
 * index 2, another 30 at index 3, and so on.
 */
export type GrowthStage = readonly [start: number, step: Step];

export function assertStep(step: Step) {
  if (typeof step === 'number' && !(Number.isInteger(step) && step > 0))
    throw new Error(`step must be a positive integer, got ${step}`);
}

export function assertStages(stages: readonly GrowthStage[]) {
  if (!stages.length) throw new Error('stages must not be empty');
  if (stages[0]![0] !== 0) throw new Error('first stage must start at index 0');
  let previous = -1;
  for (const [start, step] of stages) {
    if (!Number.isInteger(start) || start < 0)
      throw new Error(`stage index must be a non-negative integer, got ${start}`);
    assertStep(step);
    if (start <= previous)
      throw new Error(`stage index must be strictly increasing, got ${start} after ${previous}`);
    previous = start;
  }
}

export const stageAt = (stages: readonly GrowthStage[], index: number): GrowthStage =>
  stages.findLast(([start]) => start <= index) ?? stages[0]!;

/** Returns the value at index `n` of a series that starts with `base` and grows as `stages` defines. */
export function stagedValue(base: number, stages: readonly GrowthStage[], n: number) {
  if (!Number.isInteger(n) || n < 0) throw new Error(`index must be a non-negative integer, got ${n}`);
  assertStages(stages);
  let value = base;
  for (let index = 1; index <= n; index++) {
    const [start, step] = stageAt(stages, index);
    value = typeof step === 'number' ? value + step : step(index, index - start);
  }
  return value;
}
