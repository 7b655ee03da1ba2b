import { ConfigTable } from '@/core/config-table';
import { lootCmds } from '@/inventory/loot/loot-table';
import { type Cmd, cmdAddItem, cmdDelItem, cmdDiamond } from '@/rules/commands';
import type { Cond } from '@/rules/conditions';

const HONOR_POINTS = 10_001;
export const ARENA_TICKET = 10_007;
/** Tickets in one purchase. */
export const ARENA_TICKET_LIMIT = 10;

/** What a challenge costs and brings, alone and in a team: the tickets serve for both arenas. */
export const arenaTerms = () => ({
  /** One ticket. */
  buyCmds: [cmdDiamond(-20), cmdAddItem(ARENA_TICKET, 1)],
  /** Once the free challenges of the day are used. */
  challengeCost: [cmdDelItem(ARENA_TICKET, 1)],
  challengeGain: [cmdAddItem(HONOR_POINTS, 10), ...lootCmds(100_001)],
  /** A day; VIP levels raise it. */
  dailyFreeTimes: 2,
  initScore: 1000,
});

export interface ArenaMilestone {
  id: number;
  /** So many challenges in the season. */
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

/** What the challenges of a season bring beside the rank. */
export abstract class ArenaMilestones extends ConfigTable<number, ArenaMilestone> {
  /** Counts the challenges of one arena. */
  protected abstract condOf(challenges: number): Cond;

  protected createKeys() {
    return ROWS.map((_, index) => index + 1);
  }

  protected createConfig(id: number): ArenaMilestone {
    return { id, cond: this.condOf(id * CHALLENGES_PER_ROW), gain: [cmdAddItem(...ROWS[id - 1]!)] };
  }
}
