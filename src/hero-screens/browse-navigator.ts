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
    this.position = this.positionOf(id);
  }

  private positionOf(id: string | null) {
    return this.candidates.findIndex((candidate) => String(candidate.id) === id);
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
    return this.step(-1);
  }
  next() {
    return this.step(1);
  }

  /**
   * Replaces the page, so that a long look around leaves nothing to go back through. The address is ahead of what a slow
   * phone has drawn when the next tap comes.
   */
  private async step(by: number) {
    const { pathname, search } = location;
    const position = this.positionOf(new URLSearchParams(search).get('id'));
    const { id } = (position >= 0 && this.candidates[position + by]) || {};
    if (id !== undefined) await navigateTo(pathname, { id, action: 'replace' });
  }
}
