import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import { expandFactions } from '@/hero/factions';
import type { Hero } from '@/hero/hero';
import { isHeroLockedForUse } from '@/hero/hero-lock';
import { lineupSorter, materialSorter } from '@/hero/hero-sorters';
import { heroStore } from '@/hero/hero-store';
import { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import { type HeroMaterialSpec, matchesMaterial } from '@/hero/tables/hero-materials';
import { FactionType } from '@/proto-enums';
import { AscendMaterialIndex } from './material-index';

const MAX_PRESELECTED_STAR = 5;

/** One requirement of a recipe, such as two 5-star heroes, and the heroes selected for it. */
export class MaterialRequirement {
  private selection: readonly Hero[] = [];

  constructor(readonly cfg: HeroMaterialSpec) {
    makeFieldsObservable(this, 'selection');
  }

  /** The selected heroes that the player still owns. */
  get heroes() {
    return this.selection.filter(({ id }) => heroStore.findById(id));
  }
  /** The selected heroes that the recipe can use. A locked hero only counts if the recipe doesn't consume it. */
  get available() {
    return this.cfg.keptBase ? this.heroes : this.heroes.filter((hero) => !isHeroLockedForUse(hero));
  }
  get anyLocked() {
    return this.heroes.some(isHeroLockedForUse);
  }
  /** True if enough heroes are selected, but the recipe can't consume some of them because they are locked. */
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
    runInAction(() => (this.selection = heroes));
  }
}

/** The requirements of a fusion, star upgrade or conversion. */
export class RecipeMaterials {
  readonly materials: readonly MaterialRequirement[];
  readonly materialCnt: number;
  /** Number of heroes that the last automatic selection found. */
  private matchedCnt = 0;

  constructor(
    specs: readonly HeroMaterialSpec[],
    /** Ids of heroes that are never selected, such as the hero that is upgraded. */
    private readonly excludes: readonly string[] = [],
  ) {
    this.materials = specs.map((spec) => new MaterialRequirement(spec));
    this.materialCnt = specs.reduce((sum, { count }) => sum + count, 0);
  }

  /** All selected heroes, in the order of the recipe: a fusion keeps the first hero and consumes the others. */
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

  /** Preselects heroes, except for those with many stars. */
  initialize() {
    this.fill(heroStore.heroes.filter(({ cfg }) => cfg.star <= MAX_PRESELECTED_STAR));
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

  /** Offers all suitable heroes that aren't selected for another requirement. */
  getSelectStore({ cfg, heroes }: MaterialRequirement) {
    const usedElsewhere = this.selected.filter((hero) => !heroes.includes(hero)).map(({ id }) => id);
    const taken = new Set([...this.excludes, ...usedElsewhere]);
    return new HeroSelectionStore()
      .setOptional(true)
      .setCandidates(heroStore.heroes.filter((hero) => !taken.has(hero.id) && matchesMaterial(hero, cfg)))
      .setSelected(heroes)
      .setMaxCount(cfg.count)
      .setFactionCandidates(cfg.faction === FactionType.basic ? expandFactions(cfg.faction) : [])
      .setSorter(cfg.keptBase ? lineupSorter : materialSorter)
      .setCheckDisabled((hero) => !cfg.keptBase && isHeroLockedForUse(hero));
  }
}
