import { runInAction } from 'mobx';
import { containsFaction } from '@/hero/factions';
import type { Hero } from '@/hero/hero';
import type { FactionType, Quality } from '@/proto-enums';
import { observed } from '@/shell/observed';

type Chosen<T> = readonly T[] | null;
const chosen = <T>(list?: Chosen<T>): Chosen<T> => (list?.length ? list : null);
export type CheckedState = boolean | 'indeterminate';

/**
 * Heroes to choose from: filtered, sorted, and those that are chosen. Setters give the store back, so that a
 * screen sets it up in one go.
 */
export class HeroSelectionStore {
  /** All that are offered, before the filters. */
  original: readonly Hero[] = [];
  /** In the order of choosing. */
  selected: readonly Hero[] = [];
  /** Below 0: as many as there are. */
  maxCount = -1;
  /** Whether the last one can be taken back. */
  optional = false;
  /** Null: any. */
  factions: Chosen<FactionType> = null;
  stars: Chosen<number> = null;
  qualities: Chosen<Quality> = null;
  /** What the filters offer. */
  factionCandidates: readonly FactionType[] = [];
  starCandidates: readonly number[] = [];
  predicate: ((hero: Hero) => boolean) | null = null;
  sorter: ((a: Hero, b: Hero) => number) | null = null;
  /** Shown, but not to be chosen. */
  isBarred: ((hero: Hero) => boolean) | null = null;

  constructor() {
    observed(
      this,
      'original',
      'selected',
      'maxCount',
      'optional',
      'factions',
      'stars',
      'qualities',
      'factionCandidates',
      'starCandidates',
      'predicate',
      'sorter',
      'isBarred',
    );
  }

  get candidates(): readonly Hero[] {
    const { factions, stars, qualities, predicate, sorter } = this;
    const passing = this.original.filter(
      (hero) =>
        (!predicate || predicate(hero)) &&
        (!factions || factions.some((filter) => containsFaction(filter, hero.cfg.faction))) &&
        (!stars || stars.includes(hero.cfg.star)) &&
        (!qualities || qualities.includes(hero.cfg.quality)),
    );
    return sorter ? passing.sort(sorter) : passing;
  }

  get validCandidates() {
    return this.candidates.filter((hero) => !this.isDisabled(hero));
  }

  /** No further hero can be added. */
  get disabled() {
    return this.maxCount >= 0 && this.selected.length >= this.maxCount;
  }

  get checkedState(): CheckedState {
    const { length } = this.selected;
    if (!length) return false;
    return length === this.maxCount || length === this.validCandidates.length || 'indeterminate';
  }

  isDisabled(hero: Hero) {
    return this.isBarred?.(hero) ?? false;
  }

  isSelected(hero: Hero) {
    return this.selected.includes(hero);
  }

  toggle(hero: Hero) {
    return this.isSelected(hero) ? this.deselect(hero) : this.select(hero);
  }

  /** Where only one can be chosen, the new choice takes the place of the old one. */
  select(hero: Hero) {
    if (this.isSelected(hero)) return this;
    if (!this.disabled) return this.set({ selected: [...this.selected, hero] });
    return this.maxCount === 1 ? this.set({ selected: [hero] }) : this;
  }

  deselect({ id }: Pick<Hero, 'id'>) {
    const left = this.selected.filter((hero) => hero.id !== id);
    return left.length || this.optional ? this.set({ selected: left }) : this;
  }

  selectAll() {
    const all = this.validCandidates;
    return this.set({ selected: this.maxCount < 0 ? all : all.slice(0, this.maxCount) });
  }
  deselectAll() {
    return this.set({ selected: [] });
  }

  setSelected(heroes: readonly Hero[]) {
    return this.set({ selected: heroes.filter((hero) => !this.isDisabled(hero)) });
  }
  setCheckDisabled(isBarred: ((hero: Hero) => boolean) | null) {
    return this.set({ isBarred }).setSelected(this.selected);
  }

  setCandidates(heroes: readonly Hero[]) {
    const ids = new Set(heroes.map(({ id }) => id));
    return this.set({ original: heroes, selected: this.selected.filter(({ id }) => ids.has(id)) });
  }

  setMaxCount(maxCount: number) {
    return this.set({ maxCount });
  }
  /** Takes back what is too much. */
  applyMaxCount(maxCount: number) {
    return this.set({
      maxCount,
      selected: maxCount < 0 ? this.selected : this.selected.slice(0, maxCount),
    });
  }
  setOptional(optional: boolean) {
    return this.set({ optional });
  }

  setPredicate(predicate: ((hero: Hero) => boolean) | null) {
    return this.set({ predicate });
  }
  setSorter(sorter: ((a: Hero, b: Hero) => number) | null) {
    return this.set({ sorter });
  }

  setFactions(factions?: Chosen<FactionType>) {
    return this.set({ factions: chosen(factions) });
  }
  setStars(stars?: Chosen<number>) {
    return this.set({ stars: chosen(stars) });
  }
  setQualities(qualities?: Chosen<Quality>) {
    return this.set({ qualities: chosen(qualities) });
  }
  setFactionCandidates(factionCandidates: readonly FactionType[]) {
    return this.set({ factionCandidates, factions: null });
  }
  setStarCandidates(starCandidates: readonly number[]) {
    return this.set({ starCandidates, stars: null });
  }

  private set(fields: object) {
    runInAction(() => Object.assign(this, fields));
    return this;
  }
}
