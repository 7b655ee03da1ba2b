import type { ComponentType } from 'react';
import type { PageLoader } from '../pages';

/** Loads the code of a component once for all callers. After a failure, the next call retries. */
export class LazyComponent {
  Component?: ComponentType;
  private pending?: Promise<ComponentType>;

  constructor(private readonly loader: PageLoader) {}

  load(): Promise<ComponentType> {
    return (this.pending ??= this.loader().then(
      (component) => (this.Component = component),
      (error: unknown) => {
        this.pending = undefined;
        throw error;
      },
    ));
  }
}
