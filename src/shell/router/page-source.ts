import type { ComponentType } from 'react';
import type { PageLoader } from '../pages';

/** The code of one page: fetched once for all callers, and asked for anew after a failure. */
export class PageSource {
  Page?: ComponentType;
  private pending?: Promise<ComponentType>;

  constructor(private readonly loader: PageLoader) {}

  load(): Promise<ComponentType> {
    return (this.pending ??= this.loader().then(
      (page) => (this.Page = page),
      (error: unknown) => {
        this.pending = undefined;
        throw error;
      },
    ));
  }

  /** Ahead of need; a failure shows when the page is opened. */
  preload() {
    this.load().catch(() => {});
  }
}
