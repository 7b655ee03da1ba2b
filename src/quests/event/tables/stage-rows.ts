import { type Cond, suffixValueId } from '@/rules/conditions';
import type { Gain, StageCfg } from './event-cfg';

/** Stages are numbered in their order, from 1. */
export const stages = (...rows: (readonly [cond: Cond, ...gain: Gain])[]): StageCfg[] =>
  rows.map(([cond, ...gain], index) => ({ id: index + 1, cond, gain }));

/** With counters of the event's own. */
export const scopedStages = (scope: string, ...rows: Parameters<typeof stages>) =>
  stages(...rows).map((stage) => ({ ...stage, cond: suffixValueId(stage.cond, scope) }));
