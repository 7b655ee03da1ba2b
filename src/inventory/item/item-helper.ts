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

/** From here on ids are those of heroes. */
const FIRST_HERO_SHARD = 100_000;
const heroName = (t: Translator, id: number) => t.cfg.heroBase[HeroBaseRules.toBaseId(id)] ?? '';

export const ItemHelper = {
  /** Empty for an item that this version does not know. */
  getName(t: Translator, id: number): string {
    if (id <= FIRST_HERO_SHARD) return t.cfg.item[id]?.name ?? '';
    const hero = heroName(t, id);
    return hero && toPlainText(t.ui.item.heroShard.name(hero));
  },

  getDesc: (t: Translator, id: number): ReactNode =>
    id > FIRST_HERO_SHARD
      ? t.ui.item.heroShard.desc(SummonCounts.getSummonCount(id % 100), heroName(t, id))
      : t.cfg.item[id]?.desc,

  useType: (type: UseResultType) => USE_TYPES[type] ?? ItemUseType.none,
  useLabel: (t: Translator, type: UseResultType) => t.enum.itemUseType[ItemHelper.useType(type)],

  /** Heroes need room. */
  grantsHero: (type: UseResultType) => type === heroShard || type === factionShard,
};
