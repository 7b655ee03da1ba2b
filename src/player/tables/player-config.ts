/*
 * Provides the fixed settings for players; only the portrait list is derived, from the hero table.
 */
import { SingleConfig } from '@/core/config-table';
import { resolve } from '@/core/container';
import { HeroBaseTable } from '@/hero/tables/hero-base';
import { type Cmd, cmdDiamond, cmdGold, heroStarId } from '@/rules/commands';

const MAX_AVATAR_STAR = 3;

interface PlayerSettings {
  /** Every player can use the portraits of these heroes. */
  avatarIds: readonly number[];
  /**
   * Costs are negative amounts, here -200 diamonds, while gains such as `respectGain` are
   * positive.
   */
  changeNameCost: readonly Cmd[];
  /** Diamonds per crystal. */
  crystalToDiamondRate: number;
  respectGain: readonly Cmd[];
}

export class PlayerConfig extends SingleConfig<PlayerSettings> {
  /**
   * Heroes with a maximum of 3 stars or fewer qualify, each with the portrait for its maximum
   * star.
   */
  protected createConfig() {
    return {
      avatarIds: resolve(HeroBaseTable)
        .cfgs.filter(({ maxStar }) => maxStar <= MAX_AVATAR_STAR)
        .map(({ id, maxStar }) => heroStarId(id, maxStar)),
      changeNameCost: [cmdDiamond(-200)],
      crystalToDiamondRate: 10,
      respectGain: [cmdGold(20_000)],
    };
  }
}
