/*
 * Defines the offers of the gold shop and works out what an offer gives to a particular player.
 * The table holds the base gain and a price calculated from it, the same for all players.
 * `goldOfferGain` then applies the level and the VIP bonus.
 */
import { ConfigTable } from '@/core/config-table';
import { addVipBonus } from '@/player/vip/vip-bonus';
import { PrivilegeType } from '@/proto-enums';
import { type Cmd, cmdDiamond, cmdGold, cmdHeroExp } from '@/rules/commands';
import { CostCalculator } from '@/rules/cost-calculator';

/** Each player level above 1 adds `factor` to the gain. */
type Row = readonly [factor: number, gain: Cmd, limit: number, free?: true];
const ROWS: readonly Row[] = [
  [300, cmdGold(10_000), 2, true],
  [600, cmdGold(20_000), 10],
  [1500, cmdGold(50_000), 10],
  [500, cmdHeroExp(50_000), 10],
];

export interface GoldOffer {
  id: number;
  factor: number;
  gain: Cmd;
  cost: readonly Cmd[];
  limit: number;
}

export class GoldShopConfig extends ConfigTable<number, GoldOffer> {
  protected createKeys() {
    return ROWS.map((_, index) => index + 1);
  }

  protected createConfig(id: number): GoldOffer {
    const [factor, gain, limit, free] = ROWS[id - 1]!;
    // A free offer has an empty cost list, not a price of 0.
    return { id, factor, gain, limit, cost: free ? [] : CostCalculator.calcCosts([cmdDiamond(-1)], [gain]) };
  }
}

interface Buyer {
  level: number;
  vipLevel: number;
}

/** The gain grows with the player's level and VIP level. The price stays the same. */
export function goldOfferGain({ gain, factor }: GoldOffer, { level, vipLevel }: Buyer): Cmd {
  // At level 11, the offer of 20,000 gold grows by 600 * 10 to 26,000. The VIP bonus is applied to
  // this grown amount.
  const grown = (amount: number) => Math.floor(amount + factor * (level - 1));
  // A gain without gold is taken to be hero experience. Another kind of gain would need its own
  // branch.
  return gain.gold
    ? cmdGold(addVipBonus(vipLevel, PrivilegeType.buyGoldBonus, grown(gain.gold)))
    : cmdHeroExp(addVipBonus(vipLevel, PrivilegeType.buyHeroExpBonus, grown(gain.heroExp!)));
}
