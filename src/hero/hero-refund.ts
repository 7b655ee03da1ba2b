/*
 * Rebuilds the refund from the hero's current state: what it wears, plus the `revert` commands of
 * each step it has passed.
 */
import { resolve } from '@/core/container';
import { GemConfig } from '@/inventory/gem/gem-table';
import { type Cmd, cmdAddGear, cmdAddTrinket, sumCmds } from '@/rules/commands';
import type { HeroBuild } from './hero-attrs';
import { GemRefineConfig } from './tables/gem-refine';
import { HeroLevelCostConfig } from './tables/hero-level-cost';

const upTo = (count: number) => Array.from({ length: Math.max(0, count) }, (_, index) => index);

/** What the player gets back when a hero is consumed. */
export function heroRefund(hero: HeroBuild): Cmd[] {
  const { level, gem, gemAttr, gemRefine, trinket } = hero;
  const costs = resolve(HeroLevelCostConfig);
  const gems = resolve(GemConfig);
  const refines = resolve(GemRefineConfig);
  // Rows are looked up by the step that was left, so the current one isn't included. Level 3
  // returns rows 1 and 2, refinement 2 returns rows 0 and 1, and gem level 1 returns nothing.
  return sumCmds([
    ...hero.getGears().map((cfgId) => ({ ...cmdAddGear(cfgId), skipCond: true })),
    ...(trinket ? [cmdAddTrinket(trinket)] : []),
    ...upTo(level - 1).flatMap((index) => costs.cfg(index + 1).revert),
    ...(gemAttr ? upTo(gemRefine).flatMap((refine) => refines.of(gemAttr, refine).revert) : []),
    ...upTo(gem - 1).flatMap((index) => gems.tryCfg(index + 1)?.revert ?? []),
  ]);
}
