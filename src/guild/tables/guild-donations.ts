/*
 * Builds one config row per guild donation tier from a small table of costs and coin amounts, with
 * the same guild experience for each tier.
 */
import { ConfigTable } from '@/core/config-table';
import { type Cmd, cmdAddItem, cmdDiamond, cmdGold, cmdGuildExp } from '@/rules/commands';
import { GUILD_COIN } from './guild-config';

const TIERS: { readonly [id: number]: readonly [cost: Cmd, coins: number] } = {
  1: [cmdGold(-10_000), 100],
  2: [cmdDiamond(-100), 250],
  3: [cmdDiamond(-300), 800],
};
const GUILD_EXP = 10;

export interface GuildDonationCfg {
  id: number;
  cost: readonly Cmd[];
  gain: readonly Cmd[];
}

export class GuildDonationConfig extends ConfigTable<number, GuildDonationCfg> {
  protected createKeys() {
    // Object keys are strings, so `Number` turns them back into the numeric ids.
    return Object.keys(TIERS).map(Number);
  }

  protected createConfig(id: number): GuildDonationCfg {
    const [cost, coins] = TIERS[id]!;
    return { id, cost: [cost], gain: [cmdAddItem(GUILD_COIN, coins), cmdGuildExp(GUILD_EXP)] };
  }
}
