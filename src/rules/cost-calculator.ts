/*
 * Converts goods into a price in given currencies by comparing their values in diamonds. The total
 * value of the gains is divided by the value of one unit of each currency, and the rounded result
 * becomes the count in every cost command. The amounts in the given costs only show which
 * currencies to use and don't affect the price. Commands are copied, not changed.
 */
import { resolve } from '@/core/container';
import { AssetType, CmdType } from '@/proto-enums';
import { assetTable } from './assets/asset-tables';
import { AssetTypeConfigService } from './assets/asset-type-table';
import { type Cmd, PLAYER_AMOUNTS } from './commands/cmd';

/**
 * Commands that add or remove an asset lead to the same table, so goods and costs are valued
 * alike.
 */
const ASSET_TYPES: { readonly [type in CmdType]?: AssetType } = {
  [CmdType.addHero]: AssetType.hero,
  [CmdType.delHero]: AssetType.hero,
  [CmdType.addGear]: AssetType.gear,
  [CmdType.delGear]: AssetType.gear,
  [CmdType.addTrinket]: AssetType.trinket,
  [CmdType.delTrinket]: AssetType.trinket,
  [CmdType.addItem]: AssetType.item,
  [CmdType.delItem]: AssetType.item,
  [CmdType.addMount]: AssetType.mount,
};

/**
 * Turns the exact count into a whole number. `calcCost` also uses it to apply its factor before
 * rounding.
 */
type RoundCount = (count: number) => number;
const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);

/** Calculates prices from the value of the goods. */
export const CostCalculator = {
  /** Returns the value of one unit of the asset, in diamonds. */
  getWorth(cmd: Cmd): number {
    const assetType = ASSET_TYPES[cmd.type!];
    if (assetType !== undefined) return assetTable(assetType).getWorth(cmd.cfgId!);
    // Uses the first amount that isn't 0, so a command that changes several amounts is valued by
    // just one of them. The field name must also be the name of an `AssetType`.
    const amount = cmd.type === CmdType.changePlayer && PLAYER_AMOUNTS.find((field) => cmd[field]);
    return amount ? resolve(AssetTypeConfigService).cfg(AssetType[amount]).worth : 0;
  },

  // An explicit count comes first. A mount without one counts as a single unit, while
  // `changePlayer` commands hold the number in the field of the currency. Anything else counts as
  // 0 and adds nothing to the price.
  getCount(cmd: Cmd): number {
    if (cmd.count != null) return cmd.count;
    if (cmd.type === CmdType.addMount) return 1;
    const amount = cmd.type === CmdType.changePlayer && PLAYER_AMOUNTS.find((field) => cmd[field] != null);
    return amount ? cmd[amount]! : 0;
  },

  withCount(cost: Cmd, count: number): Cmd {
    if (cost.count != null) return { ...cost, count };
    if (cost.type !== CmdType.changePlayer) throw new Error(`Unhandled cmd.type: ${cost.type}`);
    // Fields that are 0 or missing aren't part of the cost and stay as they are.
    const paid = PLAYER_AMOUNTS.filter((field) => cost[field]);
    // In `changePlayer` commands, costs are negative numbers.
    return { ...cost, ...Object.fromEntries(paid.map((field) => [field, -count])) };
  },

  /**
   * Calculates the price of `gains`. If `costs` contains several currencies, the player pays the same number of each,
   * for example 50 gold and 50 diamonds.
   */
  calcCosts(costs: readonly Cmd[], gains: readonly Cmd[], round: RoundCount = Math.round): Cmd[] {
    if (!costs.length) return [];
    const costWorth = sum(costs.map(CostCalculator.getWorth));
    const gainWorth = sum(gains.map((gain) => CostCalculator.getCount(gain) * CostCalculator.getWorth(gain)));
    const count = round(gainWorth / costWorth);
    // The first check catches 0 and NaN, the second a division by a currency worth nothing. Goods
    // of so little value that the count is rounded to 0 also end here, so nothing is given away
    // for free.
    if (!count || !Number.isFinite(count))
      throw new Error(
        `Count is 0, cost: ${JSON.stringify(costs)} => ${costWorth}, gain: ${JSON.stringify(gains)} => ${gainWorth}`,
      );
    return costs.map((cost) => CostCalculator.withCount(cost, count));
  },

  // The factor is applied to the exact count, so the price is rounded only once. One cost always
  // gives one price, which is why the first element exists.
  calcCost: (cost: Cmd, gain: Cmd, factor = 1): Cmd =>
    CostCalculator.calcCosts([cost], [gain], (count) => Math.round(count * factor))[0]!,
};
