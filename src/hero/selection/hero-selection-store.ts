import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import { SelectionStore } from '@/kit/selection-store';
import type { FactionType, Quality } from '@/proto-enums';
import { containsFaction } from '../factions';
import type { Hero } from '../hero';
import { type Filter, emptyToNull } from './hero-cfg-filters';

type Test = ((hero: Hero) => boolean) | null;

/** Setters return the store, so that calls can be chained. */
export class HeroSelectionStore extends SelectionStore<Hero> {
  /** Null means no filter. */
  factions: Filter<FactionType> = null;
  stars: Filter<number> = null;
  qualities: Filter<Quality> = null;
  /** The options that the filters offer. */
  factionCandidates: readonly FactionType[] = [];
  starCandidates: readonly number[] = [];

  constructor() {
    super();
    makeFieldsObservable(this, 'factions', 'stars', 'qualities', 'factionCandidates', 'starCandidates');
  }

  /**
   * True if the player can't select another hero. A `maxCount` of 0 allows no heroes, for example because training
   * dummies fill all slots of a lineup. In the base class, 0 means no limit.
   */
  override get disabled() {
    return this.maxCount >= 0 && this.selected.length >= this.maxCount;
  }

  override selectAll() {
    if (this.maxCount === 0) this.deselectAll();
    else super.selectAll();
  }

  /** At least one hero stays selected unless `optional` is set. */
  override deselect(hero: Hero) {
    if (this.optional || this.selected.length !== 1) super.deselect(hero);
  }

  setSelected(heroes: readonly Hero[]) {
    return this.put({ selected: heroes.filter((hero) => !this.checkDisabled?.(hero)) });
  }

  /** Unlike `setMaxCount`, this also deselects heroes above the new limit. */
  applyMaxCount(maxCount: number) {
    return this.put({
      maxCount,
      selected: maxCount < 0 ? this.selected : this.selected.slice(0, maxCount),
    });
  }

  setPredicate(test: Test) {
    return this.filter('predicate', test);
  }
  setFactions(factions?: Filter<FactionType>) {
    const filters = emptyToNull(factions);
    this.put({ factions: filters });
    return this.filter(
      'faction',
      filters && (({ cfg }) => filters.some((filter) => containsFaction(filter, cfg.faction))),
    );
  }
  setStars(stars?: Filter<number>) {
    const filters = emptyToNull(stars);
    return this.put({ stars: filters }).filter('star', filters && (({ cfg }) => filters.includes(cfg.star)));
  }
  setQualities(qualities?: Filter<Quality>) {
    const filters = emptyToNull(qualities);
    this.put({ qualities: filters });
    return this.filter('quality', filters && (({ cfg }) => filters.includes(cfg.quality)));
  }

  /** Also removes the player's filter, because it might contain other factions. */
  setFactionCandidates(factionCandidates: readonly FactionType[]) {
    return this.put({ factionCandidates }).setFactions();
  }
  setStarCandidates(starCandidates: readonly number[]) {
    return this.put({ starCandidates }).setStars();
  }

  private filter(key: string, test: Test) {
    this.filterAndSorter.addFilter(test, key);
    this.filterAndSort();
    return this;
  }

  private put(fields: object) {
    runInAction(() => Object.assign(this, fields));
    return this;
  }
}
