import { type Cond, suffixValueId } from '@/rules/conditions';
import type { Gain, StageCfg } from './event-cfg';

/** The stages get the ids 1, 2, 3 and so on. */
export const stages = (...rows: (readonly [cond: Cond, ...gain: Gain])[]): StageCfg[] =>
  rows.map(([cond, ...gain], index) => ({ id: index + 1, cond, gain }));

/** Like `stages`, but the progress of these stages has a separate counter. */
export const scopedStages = (counterName: string, ...rows: Parameters<typeof stages>) =>
  stages(...rows).map((stage) => ({ ...stage, cond: suffixValueId(stage.cond, counterName) }));
