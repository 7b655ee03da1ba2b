import { Calendar } from '@/core/calendar';
import { SingleConfig } from '@/core/config-table';
import { DAY_MS } from '@/core/time-units';
import { AssetType } from '@/proto-enums';
import { type Cmd, cmdDelItem, cmdDiamond } from '@/rules/commands';

export const GUILD_COIN = 10_004;
export const GUILD_CURRENCIES = [
  { type: AssetType.item, cfgId: GUILD_COIN },
  AssetType.diamond,
  AssetType.gold,
] as const;

export const MAX_NOTICE_LENGTH = 200;
/** The highest combat power that a guild can require from new members. */
export const HIGHEST_MIN_CP = 10_000_000;

interface GuildSettings {
  createCost: readonly Cmd[];
  changeNameCost: readonly Cmd[];
  buffResetCost: readonly Cmd[];
  shopRefreshCost: readonly Cmd[];
  /** The cost of each daily attempt against the guild boss, one entry per attempt. */
  challengeCosts: readonly (readonly Cmd[])[];
  /**
   * Members who joined after the defeat of a boss must pay for its reward, unless they have contributed at least this
   * much.
   */
  freeClaimLimit: number;
  /** How long an election continues after the end of its first day, in milliseconds. */
  electionPeriod: number;
  /** Members can become candidates for leader if the leader was offline for this many days. */
  leaderAbsence: number;
}

export class GuildConfig extends SingleConfig<GuildSettings> {
  protected createConfig() {
    return {
      createCost: [cmdDiamond(-100)],
      changeNameCost: [cmdDiamond(-200)],
      buffResetCost: [cmdDiamond(-50)],
      shopRefreshCost: [cmdDelItem(GUILD_COIN, 20_000)],
      challengeCosts: [[], [], [cmdDiamond(-20)], [cmdDiamond(-40)], [cmdDiamond(-80)]],
      freeClaimLimit: 20_000,
      electionPeriod: 2 * DAY_MS,
      leaderAbsence: 3,
    };
  }

  electionEnd = (createdAt: number) => Calendar.endOfDay(createdAt) + this.cfg.electionPeriod;
}
