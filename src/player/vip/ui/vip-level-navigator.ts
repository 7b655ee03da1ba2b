/*
 * Holds the VIP level on display and moves it within the first and last level of the table. The
 * level is observable, so observers that read it or its row follow each change.
 */
import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { makeFieldsObservable } from '@/core/observable-fields';
import { VipLevelConfig } from '../../tables/vip-level';

export class VipLevelNavigator {
  private readonly table = resolve(VipLevelConfig);

  constructor(public level: number) {
    makeFieldsObservable(this, 'level');
  }

  get cfg() {
    return this.table.ofLevel(this.level);
  }

  setLevel(level: number) {
    runInAction(() => (this.level = level));
  }

  /**
   * These are arrow functions because the buttons get them as bare click handlers and would
   * otherwise lose the instance.
   */
  hasPrev = () => this.level > this.table.minKey;
  hasNext = () => this.level < this.table.maxKey;
  prev = () => this.hasPrev() && this.setLevel(this.level - 1);
  next = () => this.hasNext() && this.setLevel(this.level + 1);
}
