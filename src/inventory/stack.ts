import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import type { Quality } from '@/proto-enums';

export interface StackCfg {
  id: number;
  quality: Quality;
}

/** How many of an asset the player owns, for example 5 summon scrolls. */
export class Stack<C extends StackCfg = StackCfg> {
  constructor(
    readonly id: string,
    readonly cfg: C,
    public count: number,
  ) {
    makeFieldsObservable(this, 'count');
  }

  get cfgId() {
    return this.cfg.id;
  }

  setCount(count: number) {
    runInAction(() => (this.count = count));
  }
}
