import { ConfigTable } from '@/core/config-table';
import {
  type AttrDelta,
  attackBonus,
  blockBonus,
  critBonus,
  damageBonus,
  defBreakBonus,
  dmgCritBonus,
  expertiseBonus,
  healthBonus,
  speedFlat,
  withSource,
} from '@/hero/attributes/attr-delta';
import { AttrSource, CLASS_TYPE_LIST, ClassType } from '@/proto-enums';
import { type Cmd, cmdDelItem, cmdGold, revertCmds } from '@/rules/commands';
import { type Cond, condAlways, condGuildBuff } from '@/rules/conditions';
import { GUILD_COIN } from '../tables/guild-config';

/** Raising a buff from level n - 1 to level n costs `step * n + start`. */
type LinearPrice = readonly [step: number, start: number];

/** One row for each of the eight buffs of a class. */
const PRICES: readonly (readonly [maxLevel: number, gold: LinearPrice, coins: LinearPrice])[] = [
  [60, [5000, 4950], [10, 10]],
  [50, [6000, 29_500], [12, 50]],
  [40, [7500, 59_000], [14, 100]],
  [30, [10_000, 98_000], [18, 160]],
  [20, [20_000, 145_000], [30, 240]],
  [20, [30_000, 195_000], [100, 800]],
  [20, [30_000, 294_000], [160, 1000]],
  [20, [50_000, 395_000], [200, 1400]],
];

const health = healthBonus(0.005);
const attack = attackBonus(0.005);
const crit = critBonus(0.005);
const block = blockBonus(0.005);
const expertise = expertiseBonus(0.005);
const damage = damageBonus(0.01);

/** The bonuses per level for buffs 1 to 6. Buffs 7 and 8 are the same for all classes. */
const ATTRS: Readonly<Record<ClassType, readonly (readonly AttrDelta[])[]>> = {
  [ClassType.warrior]: [[health], [attack], [crit], [block], [damage], [speedFlat(4)]],
  [ClassType.mage]: [[health], [attack], [crit], [expertise], [damage], [speedFlat(4)]],
  [ClassType.priest]: [[health], [attack], [crit], [speedFlat(2)], [damage], [speedFlat(1), health]],
  [ClassType.assassin]: [
    [health],
    [dmgCritBonus(0.005)],
    [crit],
    [defBreakBonus(0.005)],
    [damage],
    [speedFlat(4)],
  ],
  [ClassType.ranger]: [[health], [attack], [block], [expertise], [damage], [speedFlat(4)]],
};
const LAST_ATTRS = [
  [healthBonus(0.01), attackBonus(0.01)],
  [healthBonus(0.01), damage],
];

export interface GuildBuffCfg {
  /** `(classType + 1) * 1000 + position`. For example, 1002 is the second buff of warriors. */
  id: number;
  classType: ClassType;
  /** To raise this buff, the player needs level 10 of the previous buff of the same class. */
  cond: Cond;
  icon: string;
  maxLevel: number;
  /** Each level of the buff adds these bonuses. */
  attrs: readonly AttrDelta[];
  /** The price of raising the buff to this level. */
  cost(level: number): Cmd[];
  revert(level: number): Cmd[];
}

export class GuildBuffConfig extends ConfigTable<number, GuildBuffCfg> {
  protected createKeys() {
    return CLASS_TYPE_LIST.flatMap((type) => PRICES.map((_, index) => (type + 1) * 1000 + index + 1));
  }

  protected createConfig(id: number): GuildBuffCfg {
    const classType: ClassType = Math.floor(id / 1000) - 1;
    const place = (id % 1000) - 1;
    const [maxLevel, gold, coins] = PRICES[place]!;
    const at = ([step, start]: LinearPrice, level: number) => step * level + start;
    const cost = (level: number) => [cmdGold(-at(gold, level)), cmdDelItem(GUILD_COIN, at(coins, level))];
    return {
      id,
      classType,
      cond: place ? condGuildBuff(id - 1, 10) : condAlways(),
      icon: `guild-buff-${id}`,
      maxLevel,
      attrs: withSource(AttrSource.guild, [...ATTRS[classType], ...LAST_ATTRS][place]!),
      cost,
      revert: (level) => revertCmds(cost(level)),
    };
  }

  cfgByClassType(classType: ClassType) {
    return this.cfgs.filter((cfg) => cfg.classType === classType);
  }
}
