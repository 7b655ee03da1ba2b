import { runInAction } from 'mobx';
import { observed } from '@/shell/observed';
import { type ItemCfg, tryItemCfg } from './item-cfg';
import type { ItemPb } from './messages';

/** All that the player holds of one item. */
export class ItemRecord {
  count = 0;

  private constructor(
    readonly id: string,
    readonly cfg: ItemCfg,
  ) {
    observed(this, 'count');
  }

  /** Null for an item that this version does not know. */
  static fromPb({ id, cfgId, count }: ItemPb) {
    const cfg = tryItemCfg(cfgId);
    if (!cfg) return null;
    const record = new ItemRecord(id!, cfg);
    record.setCount(count ?? 0);
    return record;
  }

  get cfgId() {
    return this.cfg.id;
  }

  setCount(count: number) {
    runInAction(() => (this.count = count));
  }
}
