import { Calendar } from '@/core/calendar';
import { SingleConfig } from '@/core/config-table';
import { DAY_MS } from '@/core/time-units';
import { AssetType } from '@/proto-enums';
import { type Cmd, cmdDelItem, cmdDiamond } from '@/rules/commands';

export const GUILD_COIN = 10_004;
/** What guilds are paid with. */
export const GUILD_CURRENCIES = [
  { type: AssetType.item, cfgId: GUILD_COIN },
  AssetType.diamond,
  AssetType.gold,
] as const;

export const NOTICE_WIDTH = 200;
/** The highest combat power that a guild can ask of new members. */
export const HIGHEST_MIN_CP = 10_000_000;

interface GuildSettings {
  createCost: readonly Cmd[];
  changeNameCost: readonly Cmd[];
  buffResetCost: readonly Cmd[];
  shopRefreshCost: readonly Cmd[];
  /** Of each attempt at the guild boss on one day. */
  challengeCosts: readonly (readonly Cmd[])[];
  /** The contribution from which a boss reward costs nothing. */
  freeClaimLimit: number;
  /** After the day on which it began. */
  electionPeriod: number;
  /** After so many days without the leader, members may run for the place. */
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

  /** When an election ends that began at a time. */
  electionEnd = (createdAt: number) => Calendar.endOfDay(createdAt) + this.cfg.electionPeriod;
}
