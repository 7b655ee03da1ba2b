/*
 * Holds the player's item stacks and derives the shard lists and attention flags from them. The
 * options given to StackStore tell it how to load, list and sort stacks and how to read changes
 * out of action results. The getters work on all records, so they also see the shards that the
 * main list leaves out.
 */
import { CmdAddItemResultPb, CmdDelItemResultPb } from '@/alias/cmd-results';
import { attentionKeys } from '@/attention/attention-keys';
import { attentionService } from '@/attention/attention-service';
import { registerStore } from '@/core/store-tiers';
import { CmdType, UseResultType } from '@/proto-enums';
import type { Stack } from '../stack';
import { StackStore } from '../stack-store';
import { type ItemCfg, tryItemCfg } from './item-cfg';
import { ItemListRequest, ItemListResponse } from './messages';

const { heroShard, factionShard, trinketShard } = UseResultType;
/** The main item list of the bag leaves out items of these types. */
export const SHARD_ITEM_TYPES: readonly UseResultType[] = [heroShard, factionShard, trinketShard];
const STARTER_CHEST = 20_025;

export type ItemRecord = Stack<ItemCfg>;

/**
 * Quality, type and id each count from high to low, and a difference of 0 falls through to the
 * next one. Of two basic items with equal quality, 10005 comes before 10001.
 */
const byQuality = (a: ItemCfg, b: ItemCfg) => b.quality - a.quality || b.type - a.type || b.id - a.id;
/** Faction shards first, then hero shards. */
const byType = ({ cfg: a }: ItemRecord, { cfg: b }: ItemRecord) => b.type - a.type || byQuality(a, b);

/** The number of shards for one hero or trinket. */
export const shardsNeeded = ({ cost }: ItemCfg) =>
  cost?.find(({ type }) => type === CmdType.delItem)?.count ?? 0;
/**
 * An item without a delItem cost needs 0 shards and would be complete at any count, so this is
 * meant for shard types only.
 */
const isComplete = ({ cfg, count }: ItemRecord) => count >= shardsNeeded(cfg);

export class ItemStore extends StackStore<ItemCfg> {
  constructor() {
    super({
      tryCfg: tryItemCfg,
      isListed: ({ type }) => !SHARD_ITEM_TYPES.includes(type),
      sortCfg: byQuality,
      loadStacks: async (sendRequest) =>
        (await sendRequest(ItemListRequest.create({}), ItemListResponse)).items,
      // The stack in the result carries the new total, not the amount added: a result with count
      // 12 turns a stack of 5 into 12.
      getIncreasedStack: (result) => (result instanceof CmdAddItemResultPb ? result.item : null),
      getRemovedPieces: (result) => (result instanceof CmdDelItemResultPb ? result : null),
    });
  }

  get heroShards() {
    // filter returns a new array, so the in-place sort doesn't reorder the records.
    return this.records.filter(({ cfg }) => cfg.type === heroShard || cfg.type === factionShard).sort(byType);
  }
  /** The first stack of shards that is enough to summon a hero. */
  get completeHeroShard() {
    return this.heroShards.find(isComplete);
  }
  get heroShardSummonable() {
    return this.completeHeroShard !== undefined;
  }
  /**
   * Ignoring the reminder hides only this flag; heroShardSummonable stays true.
   */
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
}

export const itemStore = registerStore('itemStore', new ItemStore());
