/*
 * Builds the list of heroes for each category from the category's enum name. The name yields a
 * star and an optional faction, which then filter the base table.
 */
import { ConfigTable } from '@/core/config-table';
import { resolve } from '@/core/container';
import { FactionType, HeroCategory } from '@/proto-enums';
import { type HeroCategoryEntry, heroCategoryEntry } from '@/rules/commands';
import { HeroBaseTable } from './hero-base';

/** Splits names such as "star5" and "star5Light" into star and faction. */
function parseCategory(category: HeroCategory) {
  const [, star, faction] = /^star(\d)(.*)$/.exec(HeroCategory[category])!;
  const name = faction!.toLowerCase() as keyof typeof FactionType;
  // Null stands for all factions. The filter below must compare with null, because a faction can
  // have the value 0.
  return { star: Number(star), faction: faction ? FactionType[name] : null };
}

/** Heroes by category. Summons, hero shards and enemy teams use random heroes of a category. */
export class HeroCategoryTable extends ConfigTable<HeroCategory, readonly HeroCategoryEntry[]> {
  protected createKeys() {
    // A numeric enum also contains its names as values, which the filter drops.
    return Object.values(HeroCategory).filter((value) => typeof value === 'number');
  }

  protected createConfig(category: HeroCategory) {
    const { star, faction } = parseCategory(category);
    // Below 5 stars, only heroes that start at that star match. From 5 on, reaching it is enough:
    // hero 1104 with 4 to 5 stars is in both "star4" and "star5".
    return resolve(HeroBaseTable)
      .cfgs.filter(
        (base) =>
          base.worth >= 0 &&
          (star < 5 ? base.minStar === star : base.maxStar >= star) &&
          (faction === null || base.faction === faction),
      )
      .map((base) => heroCategoryEntry(base, star));
  }

  getCfgs(...categories: HeroCategory[]) {
    return categories.flatMap((category) => this.cfg(category));
  }
}
