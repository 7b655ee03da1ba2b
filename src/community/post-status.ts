/*
 * Derives what the status of a post looks like: whether it is pinned, and the text and badge
 * classes for bug reports and feature requests. A missing status counts as `open` for bugs and as
 * `underReview` for feature requests, in the text as well as in the color. The text and class
 * functions use the status as given, so a caller that wants to hide a claim has to apply
 * `displayBugStatus` first.
 */
import type { Translator } from '@/i18n-shared';
import { BugStatus, FeatureRequestStatus } from '@/proto-enums';
import type { CommunityPostPb } from './messages';

type Status<T> = T | null | undefined;

/**
 * Without an expiry time, a pin doesn't end. With `pinExpireAt` 1000, the post is pinned at 999
 * but no longer at 1000.
 */
export const isPostPinned = (
  { pinScope, pinExpireAt }: Pick<CommunityPostPb, 'pinScope' | 'pinExpireAt'>,
  now = Date.now(),
) => !!pinScope && (!pinExpireAt || pinExpireAt > now);

/** Whether the author gets a reward for the bug report. */
export const isBugRewardStatus = (status: Status<BugStatus>) =>
  status === BugStatus.claimable || status === BugStatus.claimed;

/** Returns the status that all players see. It doesn't reveal whether the author has claimed the reward. */
export const displayBugStatus = <T extends Status<BugStatus>>(status: T) =>
  isBugRewardStatus(status) ? BugStatus.confirmed : status;

/**
 * The enum turns the number into its member name, which is the key of the text. An unknown number
 * gives no name and falls back to `open`.
 */
export const bugStatusText = (t: Translator, status: Status<BugStatus>) =>
  t.ui.community.bugStatus[BugStatus[status ?? BugStatus.open]] ?? t.ui.community.bugStatus.open;

export const featureRequestStatusText = (t: Translator, status: Status<FeatureRequestStatus>) => {
  const texts = t.ui.community.featureRequestStatus;
  return texts[FeatureRequestStatus[status ?? FeatureRequestStatus.underReview]] ?? texts.underReview;
};

/**
 * Tailwind finds classes by scanning the source text, so the names must be written out in full,
 * not assembled at run time.
 */
const COLORS = {
  slate: 'border-slate-400/60 text-slate-300',
  blue: 'border-blue-400/60 text-blue-300',
  violet: 'border-violet-400/60 text-violet-300',
  emerald: 'border-emerald-400/60 text-emerald-300',
  teal: 'border-teal-400/60 text-teal-300',
  rose: 'border-rose-400/60 text-rose-300',
  orange: 'border-orange-400/60 text-orange-300',
};

const BUG_STATUS_CLASSES: Readonly<Record<BugStatus, string>> = {
  [BugStatus.open]: COLORS.slate,
  [BugStatus.confirmed]: COLORS.blue,
  [BugStatus.claimable]: COLORS.emerald,
  [BugStatus.claimed]: COLORS.teal,
  [BugStatus.rejected]: COLORS.rose,
  [BugStatus.duplicate]: COLORS.orange,
};

const FEATURE_REQUEST_STATUS_CLASSES: Readonly<Record<FeatureRequestStatus, string>> = {
  [FeatureRequestStatus.open]: COLORS.slate,
  [FeatureRequestStatus.underReview]: COLORS.blue,
  [FeatureRequestStatus.planned]: COLORS.violet,
  [FeatureRequestStatus.shipped]: COLORS.emerald,
  [FeatureRequestStatus.rejected]: COLORS.rose,
  [FeatureRequestStatus.duplicate]: COLORS.orange,
};

export const bugStatusBadgeClass = (status: Status<BugStatus>) =>
  BUG_STATUS_CLASSES[status ?? BugStatus.open] ?? COLORS.slate;

export const featureRequestStatusBadgeClass = (status: Status<FeatureRequestStatus>) =>
  FEATURE_REQUEST_STATUS_CLASSES[status ?? FeatureRequestStatus.underReview] ?? COLORS.blue;
