import { ConfigTable } from '@/core/config-table';
import { resolve } from '@/core/container';
import { FactionType } from '@/proto-enums';
import { type Cmd, cmdDelItem, heroStarId } from '@/rules/commands';
import { HeroBaseRules, HeroBaseTable } from './hero-base';
import { type HeroMaterialSpec, anyHero, factionMaterialGroup, sameHero } from './hero-materials';

const COURAGE_BADGE = 10_005;
const FIRST_STAR = 6;

/** Cost of a star upgrade. `copies` are 5-star copies of the upgraded hero. */
type Step = readonly [badges: number, copies: number, ...others: (readonly [star: number, count: number])[]];
const STEPS: readonly Step[] = [
  [2000, 0, [5, 6]],
  [3000, 0, [6, 1], [5, 6]],
  [4000, 2, [6, 2], [5, 2]],
  [10_000, 3, [9, 1], [6, 1]],
  [10_000, 2, [9, 1], [6, 1]],
  [15_000, 2, [9, 1], [6, 1]],
  [20_000, 3, [10, 1], [6, 2]],
  [25_000, 3, [10, 1], [9, 1]],
  [30_000, 3, [10, 1], [9, 1]],
];
/** Materials with at least this star can have any faction. */
const MIXED_STAR = 9;

function materialsOf(id: number, [, copies, ...others]: Step) {
  const group = factionMaterialGroup(HeroBaseRules.toFaction(id));
  const own = sameHero(heroStarId(HeroBaseRules.toBaseId(id), 5), copies);
  const rest = others.map(([star, count]) =>
    anyHero(star >= MIXED_STAR ? FactionType.mixed : group, star, count),
  );
  return copies ? [own, ...rest] : rest;
}

interface HeroStarUpRow {
  id: number;
  /** `cfgId` of the hero with one more star. */
  nextId: number;
  materialCnt: number;
  cost: readonly Cmd[];
  materials: readonly HeroMaterialSpec[];
}

/** Costs of the next star for heroes with 6 or more stars. Heroes with fewer stars need a fusion. */
export class HeroStarUpConfig extends ConfigTable<number, HeroStarUpRow> {
  protected createKeys() {
    return resolve(HeroBaseTable).cfgs.flatMap(({ id, maxStar }) =>
      Array.from({ length: Math.max(0, maxStar - FIRST_STAR) }, (_, index) =>
        heroStarId(id, FIRST_STAR + index),
      ),
    );
  }

  protected createConfig(id: number): HeroStarUpRow {
    const step = STEPS[(id % 100) - FIRST_STAR];
    const materials = step ? materialsOf(id, step) : [];
    return {
      id,
      nextId: id + 1,
      materialCnt: materials.reduce((sum, { count }) => sum + count, 0),
      cost: step ? [cmdDelItem(COURAGE_BADGE, step[0])] : [],
      materials,
    };
  }
}
