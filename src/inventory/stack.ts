import { runInAction } from 'mobx';
import { observed } from '@/core/observed';
import type { Quality } from '@/proto-enums';

/** What every row of things that are only counted has. */
export interface StackCfg {
  id: number;
  quality: Quality;
}

/** All that the player holds of one kind. */
export class Stack<C extends StackCfg = StackCfg> {
  constructor(
    readonly id: string,
    readonly cfg: C,
    public count: number,
  ) {
    observed(this, 'count');
  }

  get cfgId() {
    return this.cfg.id;
  }

  setCount(count: number) {
    runInAction(() => (this.count = count));
  }
}
