import { ConfigTable } from '@/core/config-table';
import { lootCmds } from '@/inventory/loot/loot-table';
import { type Cmd, cmdAddItem, cmdDelItem, cmdDiamond } from '@/rules/commands';
import type { Cond } from '@/rules/conditions';

const HONOR_POINTS = 10_001;
export const ARENA_TICKET = 10_007;
export const MAX_TICKETS_PER_PURCHASE = 10;

/** The arena and the team arena share these settings, because both use the same tickets. */
export const sharedArenaSettings = () => ({
  buyCmds: [cmdDiamond(-20), cmdAddItem(ARENA_TICKET, 1)],
  /** Charged after the free challenges of the day. */
  challengeCost: [cmdDelItem(ARENA_TICKET, 1)],
  challengeGain: [cmdAddItem(HONOR_POINTS, 10), ...lootCmds(100_001)],
  /** Free challenges per day. VIP levels increase the number. */
  dailyFreeTimes: 2,
  initScore: 1000,
});

interface ArenaMilestone {
  id: number;
  /** Requires a number of challenges in the season, e.g. 20. */
  cond: Cond;
  gain: readonly Cmd[];
}

const ROWS: readonly (readonly [itemId: number, count: number])[] = [
  [10_015, 5],
  [10_011, 1],
  [10_011, 1],
  [10_026, 1],
  [10_009, 1],
  [10_012, 1],
];
const CHALLENGES_PER_ROW = 20;

/** Rewards for the number of challenges in a season, regardless of the rank. */
export abstract class ArenaMilestones extends ConfigTable<number, ArenaMilestone> {
  protected abstract createCond(challenges: number): Cond;

  protected createKeys() {
    return ROWS.map((_, index) => index + 1);
  }

  protected createConfig(id: number): ArenaMilestone {
    return { id, cond: this.createCond(id * CHALLENGES_PER_ROW), gain: [cmdAddItem(...ROWS[id - 1]!)] };
  }
}
