/*
 * Turns the JSON of a mail into typed data and finds the rewards to show for it. `parseMailData`
 * checks each field and accepts only mail types that `GAINS` knows. `mailRewardCmds` then uses the
 * same table to get the rewards, which come from the mail itself, from config tables by rank or
 * boss, or from a fixed list.
 */
import { toCmdRecord } from '@/alias/commands';
import { SingleConfig } from '@/core/config-table';
import { resolve } from '@/core/container';
import { TreasureBossConfig } from '@/modes/treasure/tables/treasure-bosses';
import { AuctionCurrency, MailType } from '@/proto-enums';
import { type Cmd, cmdAddHero, cmdAddItem, cmdCrystal, cmdGold, cmdHeroExp } from '@/rules/commands';
import {
  ArenaDailyMailRewards,
  ArenaSeasonMailRewards,
  TeamArenaDailyMailRewards,
  TeamArenaSeasonMailRewards,
  TreasureBossSeasonMailRewards,
} from './rank-rewards';

/** Which fields a mail has depends on its `type`. */
export interface MailData {
  /** Undefined if this version of the client doesn't support the mail. */
  type?: MailType;
  title?: string;
  content?: string;
  /**
   * Selects the rewards of the daily and season mails.
   */
  rank?: number;
  bossId?: number;
  currency?: AuctionCurrency;
  /**
   * Amount that an `auctionSold` mail pays out in `currency`.
   */
  gain?: number;
  /**
   * Rewards of an `adminSent` mail, the one type that carries its own list.
   */
  cmds?: readonly Cmd[];
}

export class MailConfig extends SingleConfig<{ starterGain: readonly Cmd[] }> {
  protected createConfig() {
    const starterGain = [
      cmdAddHero(111_105),
      cmdHeroExp(10_000),
      cmdAddItem(10_005, 500),
      cmdGold(100_000),
      cmdAddItem(20_025, 1),
    ];
    return { starterGain };
  }
}

type Gain = (data: MailData) => readonly Cmd[] | undefined;

/**
 * The `Record` type demands an entry for each mail type. The keys also decide which types
 * `parseMailData` accepts, so a type without rewards needs an entry, too, as `userSent` has.
 */
const GAINS: Readonly<Record<MailType, Gain>> = {
  [MailType.adminSent]: ({ cmds }) => cmds,
  [MailType.arenaDaily]: ({ rank = 0 }) => resolve(ArenaDailyMailRewards).cfg(rank).gain,
  [MailType.arenaSeason]: ({ rank = 0 }) => resolve(ArenaSeasonMailRewards).cfg(rank).gain,
  [MailType.starterReward]: () => resolve(MailConfig).cfg.starterGain,
  // For a boss that the table lacks, the result is undefined and the mail shows no rewards.
  [MailType.treasureBossKiller]: ({ bossId = 0 }) => resolve(TreasureBossConfig).tryCfg(bossId)?.killGain,
  [MailType.treasureBossOwner]: ({ bossId = 0 }) => resolve(TreasureBossConfig).tryCfg(bossId)?.ownerGain,
  [MailType.treasureBossSeason]: ({ rank = 0 }) => resolve(TreasureBossSeasonMailRewards).cfg(rank).gain,
  [MailType.userSent]: () => undefined,
  // Gold with a gain of 250 becomes `cmdGold(250)`. Any other currency, even a missing one, counts
  // as crystal.
  [MailType.auctionSold]: ({ currency, gain = 0 }) => [
    currency === AuctionCurrency.gold ? cmdGold(gain) : cmdCrystal(gain),
  ],
  [MailType.teamArenaDaily]: ({ rank = 0 }) => resolve(TeamArenaDailyMailRewards).cfg(rank).gain,
  [MailType.teamArenaSeason]: ({ rank = 0 }) => resolve(TeamArenaSeasonMailRewards).cfg(rank).gain,
};

/** Only for display: the server adds the rewards when the player claims them. */
export const mailRewardCmds = (data: MailData): readonly Cmd[] =>
  (data.type !== undefined && GAINS[data.type](data)) || [];

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');
const numberOf = (value: unknown) => (typeof value === 'number' ? value : 0);

/** Invalid data becomes a mail without text, which the player can still delete. */
export function parseMailData(json?: string | null): MailData {
  try {
    // Valid JSON can also be `null`, hence the optional access below. Text that can't be parsed
    // throws and ends in the catch block.
    const data = JSON.parse(json ?? '') as { [name in keyof MailData]?: unknown } | null;
    // `mailRewardCmds` calls the entry for a type without checking that it exists, so unknown
    // numbers must be dropped here.
    if (typeof data?.type !== 'number' || !Object.hasOwn(GAINS, data.type)) return {};
    // A field of the wrong type gets a default instead of spoiling the whole mail: a rank of "5"
    // as text becomes 0. Entries of `cmds` that aren't objects, such as null, are left out before
    // the conversion.
    return {
      type: data.type,
      title: textOf(data.title),
      content: textOf(data.content),
      rank: numberOf(data.rank),
      bossId: numberOf(data.bossId),
      currency: numberOf(data.currency),
      gain: numberOf(data.gain),
      cmds: Array.isArray(data.cmds)
        ? data.cmds.filter((cmd) => cmd instanceof Object).map((cmd: object) => toCmdRecord(cmd) as Cmd)
        : [],
    };
  } catch {
    return {};
  }
}
