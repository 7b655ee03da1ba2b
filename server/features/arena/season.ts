import { Calendar } from '@/core/calendar';
import { DAY_MS } from '@/core/time-units';
import {
  MAX_TICKETS_PER_PURCHASE,
  type ArenaMilestones,
  type sharedArenaSettings,
} from '@/modes/shared-arena-settings';
import { addVipBonus } from '@/player/vip/vip-bonus';
import { type CmdSource, ErrorCode, PrivilegeType } from '@/proto-enums';
import { multiplyCmds } from '@/rules/commands';
import { requireValidCount } from '../../rules/amounts';
import { apply } from '../../rules/engine';
import { beforePlayerRequest } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, world, defineWorldData } from '../../world/world';

const WEEK_MS = 7 * DAY_MS;

/** Seasons are calendar weeks. Season 1 is the week of the world's `startedAt`. */
export const seasonId = () =>
  1 + (Calendar.startOfWeek(Date.now()) - Calendar.startOfWeek(world().startedAt)) / WEEK_MS;

interface ArenaCounts {
  /** 0 if the player hasn't joined this season. */
  seasonId: number;
  day: number;
  dailyTimes: number;
  seasonTimes: number;
  /** Ids of claimed milestones. The protocol calls them quests. */
  questClaimed: number[];
}

export const newCounts = (): ArenaCounts => ({
  seasonId: 0,
  day: 0,
  dailyTimes: 0,
  seasonTimes: 0,
  questClaimed: [],
});

/** Resets the counts if a new season or a new day has begun. */
export function renewCounts<T extends ArenaCounts>(counts: T): T {
  if (counts.seasonId !== seasonId()) Object.assign(counts, newCounts());
  const day = Calendar.startOfDay(Date.now());
  if (counts.day !== day) Object.assign(counts, { day, dailyTimes: 0 });
  return counts;
}

export function challengeCostOf(
  { profile }: Player,
  { dailyTimes }: ArenaCounts,
  { dailyFreeTimes, challengeCost }: ReturnType<typeof sharedArenaSettings>,
) {
  const free = addVipBonus(profile.vipLevel, PrivilegeType.arenaFreeTimes, dailyFreeTimes);
  return dailyTimes < free ? [] : challengeCost;
}

export function buyArenaTickets(
  player: Player,
  source: CmdSource,
  { buyCmds }: ReturnType<typeof sharedArenaSettings>,
  count?: number | null,
) {
  if (requireValidCount(count) > MAX_TICKETS_PER_PURCHASE) refuse(ErrorCode.BAD_REQUEST);
  return apply(player, source, multiplyCmds(buyCmds, count!));
}

interface MilestoneRefusals {
  notFound: ErrorCode;
  claimed: ErrorCode;
  tooFew: ErrorCode;
}

/** Claims the reward for reaching a certain number of battles this season. */
export function claimMilestone(
  player: Player,
  source: CmdSource,
  counts: ArenaCounts,
  milestone: ReturnType<ArenaMilestones['tryCfg']>,
  refusals: MilestoneRefusals,
) {
  if (!milestone) return refuse(refusals.notFound);
  if (counts.questClaimed.includes(milestone.id)) refuse(refusals.claimed);
  if (counts.seasonTimes < milestone.cond.target!) refuse(refusals.tooFew);
  counts.questClaimed.push(milestone.id);
  return apply(player, source, milestone.gain);
}

interface PeriodCallbacks {
  /** Called once, when the first player uses the feature. */
  onStart?: () => void;
  /** `endedAt` is the last millisecond of the day. */
  onDay?: (endedAt: number) => void;
  onWeek: (endedAt: number) => void;
}

/** Returns a function that calls `onDay` and `onWeek` if a day or a week has ended since the previous call. */
export function createPeriodHandler(name: string, { onStart, onDay, onWeek }: PeriodCallbacks) {
  const saved = defineWorldData(name, () => ({ day: 0 }));
  function handleEndedPeriods() {
    const state = saved();
    const today = Calendar.startOfDay(Date.now());
    if (!state.day) onStart?.();
    state.day ||= today;
    while (state.day < today) {
      const endedAt = Calendar.endOfDay(state.day);
      onDay?.(endedAt);
      state.day += DAY_MS;
      if (Calendar.startOfWeek(state.day) !== state.day) continue;
      onWeek(endedAt);
      // Skip the days until today. Nothing has happened on them, because no player has sent a request.
      state.day = today;
    }
  }
  // Pay the rewards of ended days and weeks before a request, not during it: a refused request would undo them.
  beforePlayerRequest(() => saved().day && handleEndedPeriods());
  return handleEndedPeriods;
}

/**
 * Points that the winner takes from the loser: half of `maxChange` for equal scores, more if the winner's score was
 * lower.
 */
export function scoreChange(winner: number, loser: number, maxChange = 20) {
  const expected = 1 / (1 + 10 ** ((loser - winner) / 400));
  return Math.max(1, Math.round(maxChange * (1 - expected)));
}
