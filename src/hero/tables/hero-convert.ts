import { ConfigTable } from '@/core/config-table';
import { resolve } from '@/core/container';
import { type Cmd, cmdDelItem, heroStarId } from '@/rules/commands';
import { HeroBaseRules, HeroBaseTable } from './hero-base';
import { type HeroMaterialSpec, sameHero } from './hero-materials';

const CONVERSION_ESSENCE = 10_020;
const FIRST_STAR = 6;
/** Costs of converting a hero with 6, 7, 8 … stars: [5-star copies of the new hero, conversion essence]. */
const COSTS = [
  [2, 100],
  [2, 150],
  [2, 300],
  [3, 500],
  [5, 1000],
  [6, 1500],
  [7, 2000],
  [9, 2500],
  [11, 3000],
  [13, 4000],
] as const;

interface HeroConvertRow {
  id: number;
  cost: readonly Cmd[];
  materials: readonly HeroMaterialSpec[];
}

/** The cost of converting a hero into another one of the same star, by the id of the new hero. */
export class HeroConvertConfig extends ConfigTable<number, HeroConvertRow> {
  protected createKeys() {
    return resolve(HeroBaseTable).cfgs.flatMap(({ id, maxStar, worth }) =>
      worth < 0 || maxStar < FIRST_STAR
        ? []
        : COSTS.slice(0, maxStar - FIRST_STAR + 1).map((_, index) => heroStarId(id, FIRST_STAR + index)),
    );
  }

  protected createConfig(id: number): HeroConvertRow {
    const [copies, essence] = COSTS[(id % 100) - FIRST_STAR]!;
    const copy = heroStarId(HeroBaseRules.toBaseId(id), 5);
    return { id, cost: [cmdDelItem(CONVERSION_ESSENCE, essence)], materials: [sameHero(copy, copies)] };
  }
}
