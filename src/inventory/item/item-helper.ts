/*
 * Turns item ids and types into texts and use modes for the UI. Names and descriptions depend on
 * the id: up to 100,000 the item's own text is read, and above that it is built from the hero's
 * name.
 */
import type { ReactNode } from 'react';
import { HeroBaseRules } from '@/hero/tables/hero-base';
import { type Translator, toPlainText } from '@/i18n-shared';
import { ItemUseType, UseResultType } from '@/proto-enums';
import { SummonCounts } from '@/rules/commands';

const { heroShard, factionShard, trinketShard, gain, select } = UseResultType;

const USE_TYPES: { readonly [type in UseResultType]?: ItemUseType } = {
  [gain]: ItemUseType.use,
  [select]: ItemUseType.use,
  [heroShard]: ItemUseType.summon,
  [factionShard]: ItemUseType.summon,
  [trinketShard]: ItemUseType.assemble,
};

/** Items with higher ids are hero shards. Their id is that of the hero. */
const LAST_NORMAL_ITEM = 100_000;
const heroName = (t: Translator, id: number) => t.cfg.heroBase[HeroBaseRules.toBaseId(id)] ?? '';

export const ItemHelper = {
  /** Empty for an unknown item. */
  getName(t: Translator, id: number): string {
    // Id 110705 is above the limit, so its name is built from base hero 1107.
    if (id <= LAST_NORMAL_ITEM) return t.cfg.item[id]?.name ?? '';
    const hero = heroName(t, id);
    return hero && toPlainText(t.ui.item.heroShard.name(hero));
  },

  // The last two digits of a shard id are the hero's stars, which decide the number of shards:
  // 110705 % 100 is 5.
  getDesc: (t: Translator, id: number): ReactNode =>
    id > LAST_NORMAL_ITEM
      ? t.ui.item.heroShard.desc(SummonCounts.getSummonCount(id % 100), heroName(t, id))
      : t.cfg.item[id]?.desc,

  // Basic and quest items have no entry in USE_TYPES and get none.
  useType: (type: UseResultType) => USE_TYPES[type] ?? ItemUseType.none,
  useLabel: (t: Translator, type: UseResultType) => t.enum.itemUseType[ItemHelper.useType(type)],

  /** Whether using the item gives heroes, which need free space. */
  grantsHero: (type: UseResultType) => type === heroShard || type === factionShard,
};
