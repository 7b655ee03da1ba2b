import type { Hero } from '@/hero/hero';
import { isHeroLockedForUse } from '@/hero/hero-lock';
import { lineupSorter, materialSorter } from '@/hero/hero-sorters';
import { type HeroMaterialSpec, matchesMaterial } from '@/hero/tables/hero-materials';

type ByStar = ReadonlyMap<number, readonly Hero[]>;

function groupByStar(heroes: readonly Hero[]): ByStar {
  const groups = new Map<number, Hero[]>();
  for (const hero of heroes) {
    const { star } = hero.cfg;
    groups.set(star, [...(groups.get(star) ?? []), hero]);
  }
  return groups;
}

/** Locked heroes come last. */
const consumptionSorter = (a: Hero, b: Hero) =>
  Number(isHeroLockedForUse(a)) - Number(isHeroLockedForUse(b)) || materialSorter(a, b);

/** Sorts the heroes only once, so that many recipes can be checked quickly. */
export class AscendMaterialIndex {
  private readonly candidatesToKeep: ByStar;
  private readonly candidatesToConsume: ByStar;

  constructor(heroes: readonly Hero[]) {
    this.candidatesToKeep = groupByStar(heroes.toSorted(lineupSorter));
    this.candidatesToConsume = groupByStar(heroes.toSorted(consumptionSorter));
  }

  /** Returns heroes for each requirement, none of them twice. Includes locked heroes if there aren't enough others. */
  getMaterials(specs: readonly HeroMaterialSpec[], taken: Set<string> = new Set()) {
    return specs.map((spec) => this.take(spec, taken, false));
  }

  /**
   * Number of required heroes that the player can provide. Locked heroes only count if the recipe doesn't consume them.
   */
  getMaterialCount(specs: readonly HeroMaterialSpec[]) {
    const taken = new Set<string>();
    for (const spec of specs) this.take(spec, taken, !spec.keptBase);
    return taken.size;
  }

  private take(spec: HeroMaterialSpec, taken: Set<string>, onlyFree: boolean) {
    const star = spec.id === undefined ? spec.star! : spec.id % 100;
    const heroes: Hero[] = [];
    for (const hero of (spec.keptBase ? this.candidatesToKeep : this.candidatesToConsume).get(star) ?? []) {
      if (heroes.length === spec.count) break;
      if (taken.has(hero.id) || !matchesMaterial(hero, spec) || (onlyFree && isHeroLockedForUse(hero)))
        continue;
      heroes.push(hero);
      taken.add(hero.id);
    }
    return heroes;
  }
}
