/*
 * Builds item configs from compact row lists and from the hero data. KINDS pairs each row list
 * with an item type and a function that expands one row, and createConfig uses the first kind that
 * has the id. Hero shards have no rows; they are computed from an id whose last two digits are the
 * stars.
 */
import { ConfigTable } from '@/core/config-table';
import { resolve } from '@/core/container';
import { HeroBaseRules, HeroBaseTable } from '@/hero/tables/hero-base';
import { HeroCategoryTable } from '@/hero/tables/hero-categories';
import { HeroCategory, UseResultType } from '@/proto-enums';
import { SummonCounts, cmdAddHero, cmdAddItem, cmdDelItem } from '@/rules/commands';
import { lootCmds } from '../../loot/loot-table';
import type { ItemCfg } from '../item-cfg';
import { BASIC_ITEMS, CHESTS, CHOICE_BOXES, FACTION_SHARDS, QUEST_ITEMS, TRINKET_SHARDS } from './item-rows';

/** Enough shards for one hero with five stars. */
const SHARDS_PER_BOX = 50;

/**
 * Leaves out the fields that createConfig fills in itself. The icon is optional because there is a
 * default made from the id.
 */
type Expand = (id: number) => Omit<ItemCfg, 'id' | 'type' | 'icon' | 'price'> & { icon?: string };
const KINDS: readonly (readonly [rows: object, type: UseResultType, expand: Expand])[] = [
  [
    BASIC_ITEMS,
    UseResultType.basic,
    (id) => {
      // A row may end early; its route and tags then fall back to empty values.
      const [quality, worth, route = '', tags = []] = BASIC_ITEMS[id]!;
      return { quality, worth, route, tags };
    },
  ],
  [
    FACTION_SHARDS,
    UseResultType.factionShard,
    (id) => {
      const [quality, worth, icon, star, faction, pieces] = FACTION_SHARDS[id]!;
      // Using the item consumes pieces of the item itself, so the cost names its own id.
      const cost = [cmdDelItem(id, pieces)];
      return { quality, worth, icon, star, faction, cost, gain: lootCmds(id) };
    },
  ],
  [
    CHESTS,
    UseResultType.gain,
    (id) => {
      // Pieces is taken out of the row so that it turns into the cost and isn't copied into the
      // config. The gain is a function, called only when the config is created.
      const { pieces = 1, gain, ...row } = CHESTS[id]!;
      return { ...row, cost: [cmdDelItem(id, pieces)], gain: gain() };
    },
  ],
  [
    CHOICE_BOXES,
    UseResultType.select,
    (id) => {
      const [quality, worth, heroes] = CHOICE_BOXES[id]!;
      // Each hero in the row becomes one reward of 50 shards, in the order of the row.
      const gain = heroes.map((hero) => cmdAddItem(hero, SHARDS_PER_BOX));
      return { quality, worth, cost: [cmdDelItem(id)], gain };
    },
  ],
  [
    TRINKET_SHARDS,
    UseResultType.trinketShard,
    (id) => {
      const [quality, worth, pieces] = TRINKET_SHARDS[id]!;
      return { quality, worth, cost: [cmdDelItem(id, pieces)], gain: lootCmds(id) };
    },
  ],
  [QUEST_ITEMS, UseResultType.quest, (id) => ({ quality: QUEST_ITEMS[id]![0], worth: 0 })],
];

const { star1, star2, star3, star4, star5 } = HeroCategory;
const SHARD_STARS = 5;

/** A hero shard has the same id as the hero that it summons. */
function heroShard(id: number): ItemCfg {
  // Relies on isHeroShard having accepted the id. The stars alone decide the count: 110705 ends in
  // 5 and needs 50 shards, 110404 ends in 4 and needs 30.
  const count = SummonCounts.getSummonCount(id % 100)!;
  // This is the worth of the whole hero. The quality is taken from it before it is divided among
  // the shards, so a shard has the quality of its hero.
  const worth = HeroBaseRules.getWorth(id);
  return {
    id,
    type: UseResultType.heroShard,
    price: 0,
    quality: HeroBaseRules.worthToQuality(worth),
    worth: Math.round(worth / count),
    icon: `hero-${id}`,
    cost: [cmdDelItem(id, count)],
    gain: [cmdAddHero(id)],
  };
}

/**
 * For 110704 the star is 4 and the base hero is 1107, so it is accepted. The star is checked
 * first, which turns away 110706 without a lookup.
 */
function isHeroShard(id: number) {
  const star = id % 100;
  return star >= 1 && star <= SHARD_STARS && resolve(HeroBaseTable).contains(HeroBaseRules.toBaseId(id));
}

export class ItemConfigService extends ConfigTable<number, ItemCfg> {
  /**
   * Filled by cfgByType on first use. Callers share these arrays, so they must not change them.
   */
  private readonly types = new Map<UseResultType, readonly ItemCfg[]>();

  /**
   * Object.keys gives strings, which have to become numbers to match the hero ids and the key
   * type.
   */
  protected createKeys() {
    return [
      ...KINDS.flatMap(([rows]) => Object.keys(rows).map(Number)),
      ...resolve(HeroCategoryTable)
        .getCfgs(star1, star2, star3, star4, star5)
        .map(({ id }) => id),
    ];
  }

  protected createConfig(id: number): ItemCfg {
    // Rows are searched before the hero rule, so an id with a row never becomes a hero shard.
    const kind = KINDS.find(([rows]) => id in rows);
    if (kind) {
      const [, type, expand] = kind;
      // The order matters: the default icon comes before the spread so that a row can replace it,
      // as 20026 does with item-20025, while id, type and price come after it and can't be
      // replaced.
      return { icon: `item-${id}`, ...expand(id), id, type, price: 0 };
    }
    if (!isHeroShard(id)) throw new Error(`No item has the id ${id}`);
    return heroShard(id);
  }

  /** Also finds hero shards that aren't in `keys`, such as the four-star shards of a five-star hero. */
  override tryCfg(id?: number | null) {
    // Null, undefined and unknown ids give null here, so they don't reach the error in
    // createConfig.
    return id != null && (this.contains(id) || isHeroShard(id)) ? this.cfg(id) : null;
  }

  /** Sorted by id. */
  cfgByType(type: UseResultType) {
    let cfgs = this.types.get(type);
    // An empty list is stored too and counts as found next time, so the filter runs once for each
    // type.
    if (!cfgs) this.types.set(type, (cfgs = this.cfgs.filter((cfg) => cfg.type === type)));
    return cfgs;
  }
}
