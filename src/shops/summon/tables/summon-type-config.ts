/*
 * Builds the config row of each summon type from a few shared kinds. `kindOf` maps a type to its
 * kind by its numeric value, so a single summon and its tenfold variant share costs, gains and
 * conditions. `createConfig` then fills in the defaults and derives the number of heroes from the
 * name of the enum member. Both the order and the names in `SummonType` therefore matter.
 */
import { ConfigTable } from '@/core/config-table';
import { DAY_MS, HOUR_MS } from '@/core/time-units';
import { lootCmds } from '@/inventory/loot/loot-table';
import { CmdSource, SummonType } from '@/proto-enums';
import { type Cmd, cmdAddItem, cmdDelItem, cmdDiamond, cmdSummonShard } from '@/rules/commands';
import { type Cond, condAlways, condLevel, condVipLevel } from '@/rules/conditions';
import {
  BASIC_TOKEN,
  PREMIUM_SCROLL,
  PREMIUM_SUMMON_BONUS_CMDS,
  REPLACEMENT_ESSENCE,
  SEER_RELIC,
  SEER_SIGIL,
} from './summon-items';

/** Costs and gains are for one summon. */
interface Kind {
  source: CmdSource;
  /**
   * A function, so the loot is looked up when a row is built and not when this module loads.
   */
  gain: () => readonly Cmd[];
  /** Replaces `gain` if a good hero is guaranteed. The server decides when. */
  special?: () => readonly Cmd[];
  cost1: readonly Cmd[];
  /** Pays for the remaining summons if the player doesn't have enough for `cost1`. */
  cost2?: readonly Cmd[];
  cond?: Cond;
  /** Time between two free summons, in ms. Without it, the summon is never free. */
  freeCd?: number;
}

/**
 * Costs and gains still apply to one summon. Callers multiply them by `count`, as
 * `splitSummonCost` does.
 */
export interface SummonTypeCfg {
  type: SummonType;
  source: CmdSource;
  /** Number of heroes: 1 or 10. */
  count: number;
  /**
   * In ms. 0 means that the summon is never free.
   */
  freeCd: number;
  gain: readonly Cmd[];
  special: readonly Cmd[];
  cost1: readonly Cmd[];
  cost2: readonly Cmd[];
  cond: Cond;
}

/**
 * The seer pools follow each other from `firstSeer`: index 4 uses 102,008.
 */
const POOL = { anyHero: 102_001, goodHero: 102_002, star5: 102_003, firstSeer: 102_004 };

const basic: Kind = {
  source: CmdSource.SUMMON_BASIC,
  gain: () => [cmdSummonShard(1), ...lootCmds(POOL.anyHero)],
  cost1: [cmdDelItem(BASIC_TOKEN)],
  freeCd: 8 * HOUR_MS,
};
const premium: Kind = {
  source: CmdSource.SUMMON_PREMIUM,
  gain: () => [...PREMIUM_SUMMON_BONUS_CMDS, ...lootCmds(POOL.goodHero)],
  special: () => [...PREMIUM_SUMMON_BONUS_CMDS, ...lootCmds(POOL.star5)],
  cost1: [cmdDelItem(PREMIUM_SCROLL)],
  cost2: [cmdDiamond(-200)],
  freeCd: DAY_MS,
};
const point: Kind = {
  source: CmdSource.SUMMON_SHARD,
  gain: () => lootCmds(POOL.star5),
  cost1: [cmdSummonShard(-1000)],
  cond: condVipLevel(3),
};
/** `index`: 0 = undead, 1 = arcane, 2 = demon, 3 = nature, 4 = light and shadow. */
const seer = (index: number): Kind => ({
  source: CmdSource.SUMMON_SEER,
  gain: () => [
    cmdAddItem(REPLACEMENT_ESSENCE, 20),
    cmdAddItem(SEER_RELIC),
    ...lootCmds(POOL.firstSeer + index),
  ],
  cost1: [cmdDelItem(SEER_SIGIL)],
  cond: condLevel(25),
});

/**
 * Relies on the order of the enum. Seer types come in pairs, so offsets 0 and 1 from `seerUndead`
 * give index 0, and offsets 2 and 3 give index 1.
 */
function kindOf(type: SummonType) {
  if (type <= SummonType.basic10) return basic;
  if (type <= SummonType.premium10) return premium;
  return type === SummonType.point ? point : seer(Math.floor((type - SummonType.seerUndead) / 2));
}

export class SummonTypeConfig extends ConfigTable<SummonType, SummonTypeCfg> {
  protected createKeys() {
    // A numeric enum also contains its names as values, which the filter removes.
    return Object.values(SummonType).filter((type) => typeof type === 'number');
  }

  protected createConfig(type: SummonType): SummonTypeCfg {
    const { source, gain, special, cost1, cost2 = [], cond = condAlways(), freeCd = 0 } = kindOf(type);
    // Indexing the enum by number returns the name, such as `premium10`. Tenfold summons are never
    // free, even if their kind has a `freeCd`.
    const tenfold = SummonType[type].endsWith('10');
    return {
      type,
      source,
      count: tenfold ? 10 : 1,
      freeCd: tenfold ? 0 : freeCd,
      gain: gain(),
      special: special?.() ?? [],
      cost1,
      cost2,
      cond,
    };
  }
}
