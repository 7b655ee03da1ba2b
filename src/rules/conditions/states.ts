/*
 * Creates conditions on states, such as a role, a guild or the status of a quest, and joins
 * conditions with "not", "and" and "or". The functions only build plain `Cond` objects and
 * evaluate nothing. Quest conditions list the statuses that they accept, and the more complex ones
 * are put together from the simple ones.
 */
import { ClaimStatus, CondType } from '@/proto-enums';
import type { Cond } from './cond';
import { makeValueId } from './value-id';

/**
 * The negated condition goes into `cond`, not `conds`. `flattenCond` relies on this to add it as
 * one part without splitting it.
 */
export const condNot = (cond: Cond): Cond => ({ type: CondType.not, cond });
export const condAlways = (): Cond => ({ type: CondType.always });

/**
 * The first signature spares callers a check for undefined when they pass at least one condition.
 */
interface Combine {
  (first: Cond, ...others: Cond[]): Cond;
  /** Without arguments, returns undefined, which counts as always met. */
  (...conds: Cond[]): Cond | undefined;
}
/**
 * A single condition is returned as it is, without a wrapper. The cast is needed because the type
 * inferred for the arrow function doesn't tell the two signatures apart.
 */
const combined = (type: CondType) =>
  ((...conds: Cond[]) => (conds.length > 1 ? { type, conds } : conds[0])) as Combine;

export const condAnd = combined(CondType.and);
export const condOr = combined(CondType.or);

/**
 * If both conditions are `always`, the result is `b`. Only the outermost types are compared, so an
 * `always` inside a nested condition stays.
 */
export function condAndSkipAlways(a: Cond, b: Cond) {
  if (a.type === CondType.always) return b;
  return b.type === CondType.always ? a : condAnd(a, b);
}

/**
 * The role isn't part of the `valueId`, so conditions for different roles share it and differ only
 * in `role`.
 */
export const condHasRole = (role: string): Cond => ({
  type: CondType.hasRole,
  role,
  valueId: makeValueId(CondType.hasRole),
});
export const condIsPlayer = () => condHasRole('player');
export const condHasGuild = (): Cond => ({
  type: CondType.hasGuild,
  valueId: makeValueId(CondType.hasGuild),
});
export const condAuthed = (): Cond => ({ type: CondType.authed, valueId: makeValueId(CondType.authed) });
export const condRegionOpen = (regionId: number): Cond => ({ type: CondType.regionOpen, cfgId: regionId });

const { acceptable, active, claimable, failed, claimed } = ClaimStatus;
/**
 * The three lists are nested: every claimed status is also a finished one, and every finished
 * status is also a started one. A failed quest counts as started and finished.
 */
export const QUEST_STARTED_STATUSES: readonly ClaimStatus[] = [active, claimable, failed, claimed];
export const QUEST_FINISHED_STATUSES: readonly ClaimStatus[] = [claimable, failed, claimed];
export const QUEST_CLAIMED_STATUSES: readonly ClaimStatus[] = [claimed];

export const condQuest = (questId: number, statuses: readonly ClaimStatus[]): Cond => ({
  type: CondType.quest,
  cfgId: questId,
  statuses,
});
export const condQuestAcceptable = (questId: number) => condQuest(questId, [acceptable]);
export const condQuestActive = (questId: number) => condQuest(questId, [active]);
export const condQuestStarted = (questId: number) => condQuest(questId, QUEST_STARTED_STATUSES);
export const condQuestFinished = (questId: number) => condQuest(questId, QUEST_FINISHED_STATUSES);
export const condQuestClaimed = (questId: number) => condQuest(questId, QUEST_CLAIMED_STATUSES);
/**
 * Also covers quests that are still acceptable, active, claimable or failed.
 */
export const condQuestNotClaimed = (questId: number) => condNot(condQuestClaimed(questId));
export const condQuestStartedNotOther = (questId: number, otherId: number) =>
  condAnd(condQuestStarted(questId), condNot(condQuestStarted(otherId)));
/**
 * The other quest may be active or not yet started, but not claimable, failed or claimed.
 */
export const condQuestClaimedOtherUnfinished = (questId: number, otherId: number) =>
  condAnd(condQuestClaimed(questId), condNot(condQuestFinished(otherId)));
