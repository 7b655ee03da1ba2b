import { locationStore } from '@/core/location-store';
import { navigateTo } from '@/core/navigation';
import type { HeroTraverse } from '@/hero/ui/hero-switcher';

/** Where a record stands among others, and the way to its neighbours. The page's address names the record. */
export class HeroBrowseNavigator<T extends { id: string | number }> implements HeroTraverse {
  private readonly position: number;

  constructor(
    /** In the order in which they are looked at. */
    readonly candidates: readonly T[],
    id: string,
  ) {
    this.position = candidates.findIndex((candidate) => String(candidate.id) === id);
  }

  get current() {
    return this.candidates[this.position];
  }
  /** From 1 on. */
  get index() {
    return Math.max(0, this.position) + 1;
  }
  get total() {
    return this.candidates.length;
  }
  get hasPrev() {
    return this.position > 0;
  }
  get hasNext() {
    return this.position >= 0 && this.position < this.total - 1;
  }

  prev() {
    return this.step(this.hasPrev ? -1 : 0);
  }
  next() {
    return this.step(this.hasNext ? 1 : 0);
  }

  /** Replaces the page, so that a long look around leaves nothing to go back through. */
  private async step(by: number) {
    const { id } = this.candidates[this.position + by] ?? {};
    if (id !== undefined) await navigateTo(locationStore.pathname, { id, action: 'replace' });
  }
}
