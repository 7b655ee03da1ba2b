import type { Cmd } from '../commands/cmd';

/** A reward for reaching `value`. */
export interface RewardStep {
  id: number;
  value: number;
  cmds: readonly Cmd[];
}

/** Returns the filled part of the progress bar, from 0 to 1. The steps are evenly spaced, whatever their values. */
export function trackFraction(steps: readonly Pick<RewardStep, 'value'>[], value: number) {
  const next = steps.findIndex((step) => step.value > value);
  if (!steps.length || value <= 0) return 0;
  if (next < 0) return 1;
  const from = steps[next - 1]?.value ?? 0;
  return (next + (value - from) / (steps[next]!.value - from)) / steps.length;
}
