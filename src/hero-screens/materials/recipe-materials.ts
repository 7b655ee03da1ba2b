import { runInAction } from 'mobx';
import { observed } from '@/core/observed';
import { expandFactions } from '@/hero/factions';
import type { Hero } from '@/hero/hero';
import { lineupSorter, materialSorter } from '@/hero/hero-sorters';
import { heroStore } from '@/hero/hero-store';
import { isHeroLockedForUse } from '@/hero/hero-use';
import { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import { type HeroMaterialSpec, matchesMaterial } from '@/hero/tables/hero-materials';
import { FactionType } from '@/proto-enums';
import { AscendMaterialIndex } from './material-index';

/** Heroes from here on are proposed only when the player asks for it. */
const PRECIOUS_STAR = 6;

/** One kind of hero that a recipe asks for, and the heroes that are to serve. */
export class MaterialRequirement {
  private chosen: readonly Hero[] = [];

  constructor(readonly cfg: HeroMaterialSpec) {
    observed(this, 'chosen');
  }

  /** The chosen heroes that the player still owns. */
  get heroes() {
    return this.chosen.filter(({ id }) => heroStore.findById(id));
  }
  /** Locked heroes serve only where they survive. */
  get available() {
    return this.cfg.keptBase ? this.heroes : this.heroes.filter((hero) => !isHeroLockedForUse(hero));
  }
  get anyLocked() {
    return this.heroes.some(isHeroLockedForUse);
  }
  /** A locked hero would complete the recipe if the player unlocked it. */
  get needsUnlockAttention() {
    return this.heroes.length >= this.cfg.count && this.available.length < this.cfg.count;
  }
  get enough() {
    const { heroes, available, cfg } = this;
    return (
      heroes.length === cfg.count &&
      available.length === cfg.count &&
      heroes.every((hero) => matchesMaterial(hero, cfg))
    );
  }

  setHeroes(heroes: readonly Hero[]) {
    runInAction(() => (this.chosen = heroes));
  }
}

/** The heroes that a recipe takes. */
export class RecipeMaterials {
  readonly materials: readonly MaterialRequirement[];
  readonly materialCnt: number;
  /** How many the last automatic choice found. */
  private matchedCnt = 0;

  constructor(
    specs: readonly HeroMaterialSpec[],
    /** Never chosen, as the hero that grows. */
    private readonly excludes: readonly string[] = [],
  ) {
    this.materials = specs.map((spec) => new MaterialRequirement(spec));
    this.materialCnt = specs.reduce((sum, { count }) => sum + count, 0);
  }

  /** In the order of the recipe. */
  get selected() {
    return this.materials.flatMap(({ heroes }) => heroes);
  }
  get enough() {
    return this.materials.every(({ enough }) => enough);
  }
  get checkedState(): boolean | 'indeterminate' {
    const { length } = this.selected;
    if (!length) return false;
    return length === this.materialCnt || length === this.matchedCnt || 'indeterminate';
  }

  /** Chooses the heroes that a player would give without a second thought. */
  initialize() {
    this.fill(heroStore.heroes.filter(({ cfg }) => cfg.star < PRECIOUS_STAR));
    return this;
  }
  autoSelect() {
    this.fill(heroStore.heroes);
  }
  reset() {
    for (const material of this.materials) material.setHeroes([]);
  }

  private fill(heroes: readonly Hero[]) {
    const found = new AscendMaterialIndex(heroes).getMaterials(
      this.materials.map(({ cfg }) => cfg),
      new Set(this.excludes),
    );
    runInAction(() => this.materials.forEach((material, index) => material.setHeroes(found[index]!)));
    this.matchedCnt = this.selected.length;
  }

  /** To choose by hand among all that no other place has taken. */
  getSelectStore({ cfg, heroes }: MaterialRequirement) {
    const elsewhere = this.selected.filter((hero) => !heroes.includes(hero)).map(({ id }) => id);
    const taken = new Set([...this.excludes, ...elsewhere]);
    return (
      new HeroSelectionStore()
        .setOptional(true)
        .setCandidates(heroStore.heroes.filter((hero) => !taken.has(hero.id) && matchesMaterial(hero, cfg)))
        .setSelected(heroes)
        .setMaxCount(cfg.count)
        .setFactionCandidates(cfg.faction === FactionType.basic ? expandFactions(cfg.faction) : [])
        .setSorter(cfg.keptBase ? lineupSorter : materialSorter)
        // The last one, since it lets go of locked heroes.
        .setCheckDisabled((hero) => !cfg.keptBase && isHeroLockedForUse(hero))
    );
  }
}
