/*
 * Derives the status of a reward from its condition and its saved state, and merges, sorts and
 * labels such statuses. Lists of objects are reduced to plain statuses first, so the rules for
 * merging and sorting each exist once.
 */
import type { Translator } from '@/i18n-shared';
import { ClaimStatus } from '@/proto-enums';

/**
 * Lower numbers come first. Equal numbers leave the order of the list unchanged, because
 * `toSorted` is stable.
 */
const ORDERS: Record<ClaimStatus, number> = {
  [ClaimStatus.claimable]: 0,
  [ClaimStatus.acceptable]: 1,
  [ClaimStatus.active]: 2,
  [ClaimStatus.claimed]: 3,
  [ClaimStatus.failed]: 3,
};

interface WithStatus {
  status: ClaimStatus;
}

export const ClaimStatusRules = {
  text: (t: Translator, status: ClaimStatus): string => t.enum.claimStatus[status],

  /** Returns the text of the claim button. `exchange` is true if the reward costs something. */
  actionText(t: Translator, status: ClaimStatus, exchange = false): string {
    // `exchange` has no effect on other statuses, which show their normal text.
    if (status !== ClaimStatus.claimable) return ClaimStatusRules.text(t, status);
    return exchange ? t.ui.word.exchange : t.ui.word.claim;
  },

  // Accepts either a claimed flag or a status.
  status(isConditionMet: boolean, claimedOrStatus?: boolean | ClaimStatus | null): ClaimStatus {
    // The strict comparison matters: a status is a number and must not be taken for a flag.
    if (claimedOrStatus === true) return ClaimStatus.claimed;
    if (claimedOrStatus == null || claimedOrStatus === false || claimedOrStatus === ClaimStatus.active)
      return isConditionMet ? ClaimStatus.claimable : ClaimStatus.active;
    return claimedOrStatus;
  },

  // The array is in order of priority: one claimable status outweighs several active ones.
  mergeStatus: (statuses: readonly ClaimStatus[]) =>
    [ClaimStatus.claimable, ClaimStatus.active].find((status) => statuses.includes(status)) ??
    ClaimStatus.claimed,
  merge: (items: readonly WithStatus[]) => ClaimStatusRules.mergeStatus(items.map(({ status }) => status)),

  /** Compares two statuses for sorting. `claimable` is first. */
  sortStatus: (a: ClaimStatus, b: ClaimStatus) => ORDERS[a] - ORDERS[b],
  sort: <T>(items: readonly T[], statusOf: (item: T) => ClaimStatus) =>
    items.toSorted((a, b) => ClaimStatusRules.sortStatus(statusOf(a), statusOf(b))),
  sortByStatus: <T extends WithStatus>(items: readonly T[]) =>
    ClaimStatusRules.sort(items, ({ status }) => status),
};
