import { Calendar } from '@/core/calendar';
import { DAY_MS } from '@/core/time-units';
import { ARENA_TICKET_LIMIT, type ArenaMilestones, type arenaTerms } from '@/modes/arena-terms';
import { vipValue } from '@/player/vip/vip-value';
import { type CmdSource, ErrorCode, PrivilegeType } from '@/proto-enums';
import { multiplyCmds } from '@/rules/commands';
import { validCount } from '../../rules/amounts';
import { apply } from '../../rules/engine';
import { beforePlayerRequest } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, world, defineWorldData } from '../../world/world';

const WEEK_MS = 7 * DAY_MS;

/** Seasons last a week; the first one is that in which the world began. */
export const seasonId = () =>
  1 + (Calendar.startOfWeek(Date.now()) - Calendar.startOfWeek(world().startedAt)) / WEEK_MS;

/** What a player has done in an arena today and in the season. */
interface ArenaCounts {
  /** 0: the player has joined no season yet. */
  seasonId: number;
  day: number;
  dailyTimes: number;
  seasonTimes: number;
  /** Milestones whose reward was taken. */
  questClaimed: number[];
}

export const newCounts = (): ArenaCounts => ({
  seasonId: 0,
  day: 0,
  dailyTimes: 0,
  seasonTimes: 0,
  questClaimed: [],
});

/** Every season begins at nothing, every day with its free challenges. */
export function renewCounts<T extends ArenaCounts>(own: T): T {
  if (own.seasonId !== seasonId()) Object.assign(own, newCounts());
  const day = Calendar.startOfDay(Date.now());
  if (own.day !== day) Object.assign(own, { day, dailyTimes: 0 });
  return own;
}

/** What the next challenge costs. */
export function challengeCostOf(
  { profile }: Player,
  { dailyTimes }: ArenaCounts,
  { dailyFreeTimes, challengeCost }: ReturnType<typeof arenaTerms>,
) {
  const free = vipValue(profile.vipLevel, PrivilegeType.arenaFreeTimes, dailyFreeTimes);
  return dailyTimes < free ? [] : challengeCost;
}

export function buyArenaTickets(
  player: Player,
  source: CmdSource,
  { buyCmds }: ReturnType<typeof arenaTerms>,
  count?: number | null,
) {
  if (validCount(count) > ARENA_TICKET_LIMIT) refuse(ErrorCode.BAD_REQUEST);
  return apply(player, source, multiplyCmds(buyCmds, count!));
}

interface MilestoneRefusals {
  notFound: ErrorCode;
  claimed: ErrorCode;
  tooFew: ErrorCode;
}

/** Gives what a number of challenges has earned. */
export function claimMilestone(
  player: Player,
  source: CmdSource,
  own: ArenaCounts,
  milestone: ReturnType<ArenaMilestones['tryCfg']>,
  refusals: MilestoneRefusals,
) {
  if (!milestone) return refuse(refusals.notFound);
  if (own.questClaimed.includes(milestone.id)) refuse(refusals.claimed);
  if (own.seasonTimes < milestone.cond.target!) refuse(refusals.tooFew);
  own.questClaimed.push(milestone.id);
  return apply(player, source, milestone.gain);
}

interface Periods {
  /** Called before the first look at the clock. */
  onStart?: () => void;
  /** Ranks pay at the end of every day. Learns the day's last moment, as `onSeason` does. */
  onDay?: (endedAt: number) => void;
  onSeason: (endedAt: number) => void;
}

/**
 * A clock of all players. A look at it ends all days that have passed since the last one; a season that has ended
 * begins anew only once. Once somebody has looked, days also end before whatever request comes first.
 */
export function seasonClock(name: string, { onStart, onDay, onSeason }: Periods) {
  const clock = defineWorldData(name, () => ({ day: 0 }));
  function settleDays() {
    const state = clock();
    const today = Calendar.startOfDay(Date.now());
    if (!state.day) onStart?.();
    state.day ||= today;
    while (state.day < today) {
      const endedAt = Calendar.endOfDay(state.day);
      onDay?.(endedAt);
      state.day += DAY_MS;
      if (Calendar.startOfWeek(state.day) !== state.day) continue;
      onSeason(endedAt);
      state.day = today;
    }
  }
  beforePlayerRequest(() => clock().day && settleDays());
  return settleDays;
}

/** What a fight moves between two scores: about half of the stake, more when the weaker side wins. */
export function scoreChange(winner: number, loser: number, stake = 20) {
  const expected = 1 / (1 + 10 ** ((loser - winner) / 400));
  return Math.max(1, Math.round(stake * (1 - expected)));
}
