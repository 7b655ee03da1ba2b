import { runInAction } from 'mobx';
import { CmdAddItemResultPb, CmdDelItemResultPb } from '@/alias/cmd-results';
import { attentionKeys } from '@/player/attention-keys';
import { attentionService } from '@/player/attention-service';
import { AssetType, CmdType, CondType, type Quality, UseResultType } from '@/proto-enums';
import { enterHeldCount } from '@/rules/assets/held-counts';
import { enterCondValue } from '@/rules/cond-readers';
import { eventBus } from '@/shell/event-bus';
import { FeatureModule } from '@/shell/feature-module';
import { logger } from '@/shell/logger';
import { observed } from '@/shell/observed';
import { type RecordAdapter, mergeRecordsById, replaceRecords } from '@/shell/record-list';
import { enterTier } from '@/shell/store-tiers';
import { ItemRecord } from './item-record';
import { ItemService } from './item-service';
import type { ItemPb } from './messages';

const { heroShard, factionShard, trinketShard } = UseResultType;
/** They have lists of their own in the bag. */
export const SHARD_ITEM_TYPES: readonly UseResultType[] = [heroShard, factionShard, trinketShard];
const STARTER_CHEST = 20_025;

export const compareItemsByQuality = ({ cfg: a }: ItemRecord, { cfg: b }: ItemRecord) =>
  b.quality - a.quality || b.type - a.type || b.id - a.id;
/** Shards of a faction before those of a hero. */
const compareItemsByType = (a: ItemRecord, b: ItemRecord) =>
  b.cfg.type - a.cfg.type || compareItemsByQuality(a, b);

/** Whether the shards make at least one hero or trinket. */
const isComplete = ({ cfg, count }: ItemRecord) =>
  count >= (cfg.cost?.find(({ type }) => type === CmdType.delItem)?.count ?? 0);

function fromPb(record: ItemPb) {
  const item = ItemRecord.fromPb(record);
  if (!item) logger.warn('Nothing is known of an item', record);
  return item;
}

const adapter: RecordAdapter<ItemRecord, ItemPb, string> = {
  getEntityId: ({ id }) => id,
  getPbId: ({ id }) => id!,
  update: (item, { count }) => item.setCount(count ?? 0),
  fromPb,
};

/** The stacks of the player's bag. */
export class ItemStore extends FeatureModule {
  /** In the order of their arrival. */
  records: ItemRecord[] = [];
  /** Null: any. */
  qualities: readonly Quality[] | null = null;

  constructor() {
    super({ eager: true });
    observed(this, 'records', 'qualities');
  }

  /** The plain list of the bag. */
  get filtered() {
    const { qualities } = this;
    return this.records
      .filter(
        ({ cfg }) => !SHARD_ITEM_TYPES.includes(cfg.type) && (!qualities || qualities.includes(cfg.quality)),
      )
      .sort(compareItemsByQuality);
  }

  get heroShards() {
    return this.records
      .filter(({ cfg }) => cfg.type === heroShard || cfg.type === factionShard)
      .sort(compareItemsByType);
  }
  get heroShardSummonable() {
    return this.heroShards.some(isComplete);
  }
  get heroAttention() {
    return !attentionService.isIgnored(attentionKeys.heroShard) && this.heroShardSummonable;
  }

  get trinketShards() {
    return this.records.filter(({ cfg }) => cfg.type === trinketShard);
  }
  get trinketAttention() {
    return this.trinketShards.some(isComplete);
  }

  get hasStarterChest() {
    return (this.findByCfgId(STARTER_CHEST)?.count ?? 0) > 0;
  }

  protected override onInitialize() {
    return [
      eventBus.on('cmds', ({ results }) => {
        for (const result of results ?? []) {
          if (result instanceof CmdAddItemResultPb) this.addOrUpdate([result.item]);
          else if (result instanceof CmdDelItemResultPb) this.remove(result.cfgId!, result.count ?? 0);
        }
      }),
    ];
  }

  protected override async onFetchData() {
    const records = await ItemService.list();
    if (records) runInAction(() => (this.records = replaceRecords(this.records, records, adapter)));
  }

  protected override onDispose() {
    this.records = [];
    this.qualities = null;
  }

  addOrUpdate(records: readonly (ItemPb | null | undefined)[]) {
    runInAction(() => (this.records = mergeRecordsById(this.records, records, adapter).records));
  }

  remove(cfgId: number, count: number) {
    const item = this.findByCfgId(cfgId);
    if (!item) return;
    runInAction(() => {
      item.setCount(item.count - count);
      if (item.count <= 0) this.records = this.records.filter((record) => record !== item);
    });
  }

  findByCfgId(cfgId?: number | null) {
    return this.records.find((record) => record.cfgId === cfgId);
  }

  setQualities(qualities?: readonly Quality[] | null) {
    runInAction(() => (this.qualities = qualities?.length ? qualities : null));
  }
}

export const itemStore = enterTier('itemStore', new ItemStore());
enterHeldCount(AssetType.item, (cfgId) => itemStore.findByCfgId(cfgId)?.count);
enterCondValue(CondType.item, ({ cfgId }) => itemStore.findByCfgId(cfgId)?.count);
