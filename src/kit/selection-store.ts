import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import { FilterSortPipeline } from './filter-sort-pipeline';

interface Selectable {
  id?: string | number;
}

type CheckDisabled<T> = ((item: T) => boolean) | null;

export class SelectionStore<T extends Selectable> {
  /** Whether the selection can be empty. Only `HeroSelectionStore` checks this. */
  optional = false;
  /** 0 or less means no limit. If the limit is 1, another selection replaces the first one. */
  maxCount = -1;
  /** All candidates, before filtering. */
  original: readonly T[] = [];
  /** The filtered and sorted candidates. */
  candidates: readonly T[] = [];
  readonly filterAndSorter = new FilterSortPipeline<T>();
  /** Sorted by the time of selection. */
  selected: readonly T[] = [];
  checkDisabled: CheckDisabled<T> = null;

  constructor() {
    makeFieldsObservable(this, 'optional', 'maxCount', 'original', 'candidates', 'selected', 'checkDisabled');
  }

  /** True if no more items can be added to the selection. */
  get disabled() {
    return this.maxCount > 0 && this.selected.length >= this.maxCount;
  }

  get validCandidates(): readonly T[] {
    const { checkDisabled } = this;
    return checkDisabled ? this.candidates.filter((item) => !checkDisabled(item)) : this.candidates;
  }

  get checkedState(): boolean | 'indeterminate' {
    if (!this.selected.length) return false;
    const ids = this.selectedIds;
    const valid = this.validCandidates;
    return this.disabled || (valid.length > 0 && valid.every(({ id }) => ids.has(id))) || 'indeterminate';
  }

  private get selectedIds() {
    return new Set(this.selected.map(({ id }) => id));
  }

  isSelected(item: T) {
    return this.selected.includes(item);
  }

  toggle(item: T) {
    if (this.isSelected(item)) this.deselect(item);
    else this.select(item);
  }

  select(item: T) {
    if (this.checkDisabled?.(item)) return;
    if (this.maxCount === 1) this.change([item]);
    else if (!this.disabled && !this.isSelected(item)) this.change([...this.selected, item]);
  }

  deselect({ id }: T) {
    this.change(this.selected.filter((item) => item.id !== id));
  }

  selectAll() {
    this.change(this.limited(this.validCandidates));
  }

  deselectAll() {
    this.change([]);
  }

  invertSelect() {
    const ids = this.selectedIds;
    this.change(this.limited(this.validCandidates.filter(({ id }) => !ids.has(id))));
  }

  filterAndSort() {
    runInAction(() => {
      this.candidates = this.filterAndSorter.process(this.original);
    });
  }

  /** Sets which items are disabled, and deselects them. */
  setCheckDisabled(checkDisabled: CheckDisabled<T>) {
    return this.set(() => {
      this.checkDisabled = checkDisabled;
      if (checkDisabled) this.selected = this.selected.filter((item) => !checkDisabled(item));
    });
  }

  /** Replaces the list, and deselects the items that aren't in the new list. */
  setCandidates(list: readonly T[]) {
    return this.set(() => {
      const known = new Set(list);
      this.original = list;
      this.selected = this.selected.filter((item) => known.has(item));
      this.filterAndSort();
    });
  }

  setMaxCount(maxCount: number) {
    return this.set(() => (this.maxCount = maxCount));
  }

  setOptional(optional: boolean) {
    return this.set(() => (this.optional = optional));
  }

  setSorter(sorter: (a: T, b: T) => number) {
    this.filterAndSorter.addSorter(sorter, 'sorter');
    return this.set(() => this.filterAndSort());
  }

  private limited(list: readonly T[]) {
    return this.maxCount > 0 ? list.slice(0, this.maxCount) : [...list];
  }

  private change(selected: readonly T[]) {
    runInAction(() => {
      this.selected = selected;
    });
  }

  private set(change: () => void): this {
    runInAction(change);
    return this;
  }
}
