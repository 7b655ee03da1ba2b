/*
 * Finds the reward for a final rank. Each subclass passes a table to the base class, which numbers
 * the rows and looks up the one that covers a rank. Both arena tables are shared by two exported
 * classes, so changing a table affects both.
 */
import { type Cmd, cmdAddItem, cmdDiamond, cmdGold } from '@/rules/commands';

const ARENA_COIN = 10_001;
const TREASURE_TOKEN = 10_017;

interface RankRewardCfg {
  id: number;
  /** The first rank that gets this reward. If the next row has the `rank` 10, rank 9 is the last one. */
  rank: number;
  gain: readonly Cmd[];
}

/**
 * The first element is the rank, and all others are the gains, so a row can have any number of
 * them.
 */
type Row = readonly [rank: number, ...gain: Cmd[]];

/** Rewards that are sent by mail when a ranking ends. */
export abstract class RankMailRewards {
  readonly cfgs: readonly RankRewardCfg[];

  /**
   * Ids follow the position, starting at 1. Inserting a row therefore changes the ids of all rows
   * after it.
   */
  constructor(rows: readonly Row[]) {
    this.cfgs = rows.map(([rank, ...gain], index) => ({ id: index + 1, rank, gain }));
  }

  /**
   * Needs at least one row, and rows in ascending order of rank. For rank 60 in the treasure
   * table, the last row that starts at or before it is the one for 50, which gives 160 diamonds.
   * The last row has no upper limit, and ranks before the first row get the first reward.
   */
  cfg(rank: number): RankRewardCfg {
    return this.cfgs.findLast((row) => row.rank <= rank) ?? this.cfgs[0]!;
  }
}

const arena = (rank: number, diamonds: number, coins: number): Row => [
  rank,
  cmdDiamond(diamonds),
  cmdAddItem(ARENA_COIN, coins),
];
const treasure = (rank: number, diamonds: number, gold: number, tokens: number): Row => [
  rank,
  cmdDiamond(diamonds),
  cmdGold(gold),
  cmdAddItem(TREASURE_TOKEN, tokens),
];

class ArenaDayRewards extends RankMailRewards {
  constructor() {
    super([
      arena(1, 240, 200),
      arena(2, 220, 180),
      arena(3, 200, 160),
      arena(5, 180, 140),
      arena(10, 160, 120),
      arena(20, 140, 100),
      arena(50, 120, 80),
    ]);
  }
}
class ArenaSeasonRewards extends RankMailRewards {
  constructor() {
    super([
      arena(1, 420, 560),
      arena(2, 390, 520),
      arena(3, 360, 480),
      arena(5, 330, 440),
      arena(10, 300, 400),
      arena(20, 270, 360),
      arena(50, 240, 320),
    ]);
  }
}

export class ArenaDailyMailRewards extends ArenaDayRewards {}
export class TeamArenaDailyMailRewards extends ArenaDayRewards {}
export class ArenaSeasonMailRewards extends ArenaSeasonRewards {}
export class TeamArenaSeasonMailRewards extends ArenaSeasonRewards {}

export class TreasureBossSeasonMailRewards extends RankMailRewards {
  constructor() {
    super([
      treasure(1, 500, 2_000_000, 80),
      treasure(2, 400, 1_600_000, 60),
      treasure(3, 350, 1_400_000, 50),
      treasure(10, 300, 1_200_000, 40),
      treasure(20, 250, 1_000_000, 30),
      treasure(30, 200, 800_000, 25),
      treasure(40, 180, 700_000, 22),
      treasure(50, 160, 600_000, 19),
      treasure(70, 140, 500_000, 16),
      treasure(100, 120, 400_000, 13),
      treasure(200, 100, 300_000, 10),
      treasure(500, 80, 250_000, 9),
      treasure(1000, 70, 200_000, 8),
    ]);
  }
}
