import { navigateTo } from '@/core/navigation';
import type { HeroNavigation } from '@/hero/ui/hero-switcher';

/** Moves to the previous or next item by changing the id in the URL. */
export class HeroBrowseNavigator<T extends { id: string | number }> implements HeroNavigation {
  private readonly position: number;

  constructor(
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

  private async step(by: number) {
    const { pathname, search } = location;
    // Use the id in the URL: `this.position` is outdated if the player taps again before the page has changed.
    const position = this.positionOf(new URLSearchParams(search).get('id'));
    const { id } = (position >= 0 && this.candidates[position + by]) || {};
    // `replace` keeps earlier items out of the browser's history, so that the back button skips them.
    if (id !== undefined) await navigateTo(pathname, { id, action: 'replace' });
  }
}
