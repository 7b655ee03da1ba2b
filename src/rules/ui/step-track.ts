import type { Cmd } from '../commands/cmd';

/** A reward that a counter earns at a value. */
export interface RewardStep {
  id: number;
  value: number;
  cmds: readonly Cmd[];
}

/** How much of a track with evenly spaced steps is filled, 0 to 1: exactly up to each step that is reached. */
export function trackFraction(steps: readonly Pick<RewardStep, 'value'>[], value: number) {
  const next = steps.findIndex((step) => step.value > value);
  if (!steps.length || value <= 0) return 0;
  if (next < 0) return 1;
  const from = steps[next - 1]?.value ?? 0;
  return (next + (value - from) / (steps[next]!.value - from)) / steps.length;
}
