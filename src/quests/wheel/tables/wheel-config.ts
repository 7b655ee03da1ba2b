import { ConfigTable, SingleConfig } from '@/core/config-table';
import { lootCmds } from '@/inventory/loot/loot-table';
import { type Cmd, cmdAddItem, cmdDelItem, cmdDiamond, cmdGold } from '@/rules/commands';
import { type Cond, condWheelTimes } from '@/rules/conditions';

/**
 * Silver coins pay for the basic wheel, gold coins for the premium wheel, and wheel points for goods in the wheel shop.
 */
export const SILVER_COIN = 10_008;
export const GOLD_COIN = 10_009;
const WHEEL_POINT = 10_016;

/** Values of `type` in `WheelCfg`. */
export const BASIC_WHEEL = 1;
export const PREMIUM_WHEEL = 2;

type PrizeRow = readonly [weight: number, limit?: number];
const BASIC_PRIZES: readonly PrizeRow[] = [[340], [260], [169], [130], [65, 1], [15, 1], [20, 1], [1, 1]];
const PREMIUM_PRIZES: readonly PrizeRow[] = [[1650], [115, 1], [850], [670], [420], [4000], [2250], [55, 1]];

/** Minimum player levels of the basic wheels, which have the ids 1 to 5. The premium wheel has the id 6. */
const BASIC_LEVELS = [1, 41, 81, 111, 141];

export interface WheelCfg {
  id: number;
  type: number;
  /** Minimum level of the player. */
  level: number;
  refreshCost: readonly Cmd[];
  oneCost: readonly Cmd[];
  /** Number of spins for `multiCost`. */
  multiNum: number;
  multiCost: readonly Cmd[];
  /** An additional reward for every spin. */
  extraGain: readonly Cmd[];
  /** `limit` is how often a prize can be won. -1 means no limit. */
  items: readonly { id: number; gain: readonly Cmd[]; weight: number; limit: number }[];
}

const createPrizes = (wheel: number, prizes: readonly PrizeRow[]) =>
  prizes.map(([weight, limit = -1], index) => {
    const id = 101_001 + wheel * 100 + index;
    return { id, gain: lootCmds(id), weight, limit };
  });

export class WheelConfig extends ConfigTable<number, WheelCfg> {
  protected createKeys() {
    return [...BASIC_LEVELS, 1].map((_, index) => index + 1);
  }

  protected createConfig(id: number): WheelCfg {
    const level = BASIC_LEVELS[id - 1];
    return level === undefined
      ? {
          id,
          type: PREMIUM_WHEEL,
          level: 1,
          refreshCost: [cmdDiamond(-100)],
          oneCost: [cmdDelItem(GOLD_COIN, 1)],
          multiNum: 12,
          multiCost: [cmdDelItem(GOLD_COIN, 10)],
          extraGain: [],
          items: createPrizes(id, PREMIUM_PRIZES),
        }
      : {
          id,
          type: BASIC_WHEEL,
          level,
          refreshCost: [cmdDiamond(-50)],
          oneCost: [cmdDelItem(SILVER_COIN, 1)],
          multiNum: 15,
          multiCost: [cmdDelItem(SILVER_COIN, 12)],
          extraGain: [cmdAddItem(WHEEL_POINT, 10)],
          items: createPrizes(id, BASIC_PRIZES),
        };
  }

  ofLevel(type: number, level: number) {
    return this.cfgs.findLast((cfg) => cfg.type === type && cfg.level <= level);
  }
}

interface WheelQuestCfg {
  id: number;
  cond: Cond;
  gain: readonly Cmd[];
}

/** Rewards for the number of spins in a week. */
const QUESTS: readonly (readonly [spins: number, gain: Cmd])[] = [
  [5, cmdGold(50_000)],
  [10, cmdAddItem(10_005, 50)],
  [20, cmdAddItem(10_006, 100)],
  [30, cmdAddItem(10_012, 1)],
  [50, cmdAddItem(GOLD_COIN, 1)],
];

export class WheelQuestConfig extends ConfigTable<number, WheelQuestCfg> {
  protected createKeys() {
    return QUESTS.map((_, index) => index + 1);
  }

  protected createConfig(id: number): WheelQuestCfg {
    const [spins, gain] = QUESTS[id - 1]!;
    return { id, cond: condWheelTimes(spins), gain: [gain] };
  }
}

interface WheelShopSettings {
  /** What the player pays and gets when buying one coin, by wheel type. Premium coins aren't for sale. */
  buyCmds: Readonly<Record<number, readonly Cmd[]>>;
  shopRefreshCost: readonly Cmd[];
}

export class WheelShopConfig extends SingleConfig<WheelShopSettings> {
  protected createConfig(): WheelShopSettings {
    return {
      buyCmds: { [BASIC_WHEEL]: [cmdDiamond(-50), cmdAddItem(SILVER_COIN, 1)], [PREMIUM_WHEEL]: [] },
      shopRefreshCost: [cmdDelItem(WHEEL_POINT, 1000)],
    };
  }
}
