import { resolve } from '@/core/container';
import { FactionType, HeroCategory } from '@/proto-enums';
import { type Cmd, cmdDelItem, cmdRandomHero, cmdWeightedHero } from '@/rules/commands';
import { HeroCategoryTable } from './hero-categories';

const REPLACEMENT_ESSENCE = 10_013;

const { undead, arcane, demon, nature } = FactionType;
const CATEGORIES: {
  readonly [faction in FactionType]?: readonly [star4: HeroCategory, star5: HeroCategory];
} = {
  [undead]: [HeroCategory.star4Undead, HeroCategory.star5Undead],
  [arcane]: [HeroCategory.star4Arcane, HeroCategory.star5Arcane],
  [demon]: [HeroCategory.star4Demon, HeroCategory.star5Demon],
  [nature]: [HeroCategory.star4Nature, HeroCategory.star5Nature],
};

interface FactionExchange {
  cost: readonly Cmd[];
  /** A random hero of the faction. */
  gain: readonly Cmd[];
}

/** Cost and gain of exchanging a hero for a random one of the same faction and star. */
export class FactionShardExchangeConfig {
  /** Returns null if such heroes can't be exchanged. */
  cfg(faction: FactionType, star: number): FactionExchange | null {
    const category = CATEGORIES[faction]?.[star - 4];
    if (category === undefined) return null;
    const heroes = resolve(HeroCategoryTable).cfg(category);
    return star === 4
      ? { cost: [cmdDelItem(REPLACEMENT_ESSENCE, 20)], gain: [cmdRandomHero(heroes)] }
      : { cost: [cmdDelItem(REPLACEMENT_ESSENCE, 100)], gain: [cmdWeightedHero(heroes)] };
  }
}
