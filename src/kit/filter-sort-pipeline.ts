type Predicate<T> = (item: T) => boolean;
type Comparator<T> = (a: T, b: T) => number;
interface Keyed<F> {
  run: F;
  key?: string;
}

/** Adds a filter or sorter, or replaces the one with the same key. Without `run`, removes the entry with this key. */
function register<F>(entries: readonly Keyed<F>[], run?: F | null, key?: string): readonly Keyed<F>[] {
  if (!run) return key === undefined ? entries : entries.filter((entry) => entry.key !== key);
  if (key !== undefined && entries.some((entry) => entry.key === key)) {
    return entries.map((entry) => (entry.key === key ? { run, key } : entry));
  }
  return [...entries, { run, key }];
}

/**
 * Filters and sorts a list. Items must pass all filters. Each sorter only orders items that are equal for the previous
 * sorters.
 */
export class FilterSortPipeline<T> {
  filters: readonly Keyed<Predicate<T>>[] = [];
  sorters: readonly Keyed<Comparator<T>>[] = [];

  /** Adds a filter, or replaces the one with the same key. Without `filter`, removes the one with this key. */
  addFilter(filter?: Predicate<T> | null, key?: string) {
    this.filters = register(this.filters, filter, key);
  }

  removeFilter(key: string) {
    this.addFilter(null, key);
  }

  addSorter(sorter?: Comparator<T> | null, key?: string) {
    this.sorters = register(this.sorters, sorter, key);
  }

  removeSorter(key: string) {
    this.addSorter(null, key);
  }

  process(list: readonly T[]): T[] {
    const kept = list.filter((item) => this.filters.every(({ run }) => run(item)));
    return kept.sort((a, b) => {
      for (const { run } of this.sorters) {
        const order = run(a, b);
        if (order) return order;
      }
      return 0;
    });
  }
}
