/*
 * Lets moderators manage posts, bug reports and feature requests, and lets authors claim the
 * reward for a confirmed bug. `moderatorRoute` holds the steps that most of these requests share:
 * check the right, find the post, change it and return it. A bug can be confirmed while it is
 * open, rejected or a duplicate, then becomes claimable and finally claimed. Posts are changed
 * directly in the shared community data, so the checks must come before the first change.
 */
import * as m from '@/community/messages';
import type { RecordClass } from '@/net/record';
import {
  BugStatus,
  CmdSource,
  CommunityBoard,
  CommunityPostType,
  ContentState,
  ErrorCode,
  FeatureRequestStatus,
  PinScope,
  Severity,
} from '@/proto-enums';
import { cmdDiamond } from '@/rules/commands';
import { apply } from '../../rules/engine';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import type { Player } from '../../world/world';
import { bugRecord, community, requireModerator, findPost, postRecord } from './board';
import { dailyCounts } from './check-draft';
import type { Bug, Post } from './post';

/**
 * Counts per moderator and day, using the count that `dailyCounts` resets.
 */
const DAILY_CONFIRMATIONS = 30;
/**
 * The amounts are diamonds. The amount is copied to the bug on confirmation, so a change here does
 * not affect bugs that are already confirmed.
 */
const REWARDS: Readonly<Record<Severity, number>> = {
  [Severity.low]: 50,
  [Severity.medium]: 100,
  [Severity.high]: 200,
  [Severity.critical]: 500,
};

interface AboutPost {
  postId?: string | null;
}
type PostResponse = { post?: m.CommunityPostPb | null };

/** Registers a route for moderators that changes a post. The response contains the changed post. */
function moderatorRoute<Q extends AboutPost, R extends PostResponse>(
  request: RecordClass<Q>,
  response: RecordClass<R>,
  act: (post: Post, request: Q, player: Player) => void,
) {
  // `act` refuses by throwing, and then no response is built. The record is created after `act`,
  // so it shows the changed post.
  route(request, (player, message) => {
    requireModerator(player);
    const post = findPost(player, message.postId);
    act(post, message, player);
    return response.create({ post: postRecord(player, post) } as R);
  });
}

moderatorRoute(m.CommunityPostPinRequest, m.CommunityPostPinResponse, (post, { pinScope, pinExpireAt }) => {
  // `PinScope.none` is refused too, because removing a pin has its own request.
  if (pinScope !== PinScope.board && pinScope !== PinScope.global) return refuse(ErrorCode.BAD_REQUEST);
  Object.assign(post, { pinScope, pinExpireAt: pinExpireAt ?? 0 });
});
moderatorRoute(m.CommunityPostUnpinRequest, m.CommunityPostUnpinResponse, (post) => {
  post.pinScope = PinScope.none;
});
moderatorRoute(m.CommunityPostFeatureRequest, m.CommunityPostFeatureResponse, (post, { featured }) => {
  // A request without a value counts as false and removes the mark.
  post.featured = featured ?? false;
});
moderatorRoute(m.CommunityPostLockRequest, m.CommunityPostLockResponse, (post, { locked }) => {
  post.locked = locked ?? false;
});

/**
 * Announcements can be neither hidden nor moved to another board.
 */
const requirePlayersBoard = ({ boardType }: Post) => {
  if (boardType === CommunityBoard.announcement) refuse(ErrorCode.COMMUNITY_BOARD_FORBIDDEN, 403);
};

moderatorRoute(m.CommunityPostHideRequest, m.CommunityPostHideResponse, (post, { hidden }) => {
  requirePlayersBoard(post);
  post.status = hidden ? ContentState.hidden : ContentState.visible;
});

// Any player's post can move to the general board. The feedback board takes only posts that have a
// `feedbackKind`, so a normal post can't become feedback this way. Moving to the announcement
// board is refused as well.
moderatorRoute(m.CommunityPostMoveRequest, m.CommunityPostMoveResponse, (post, { boardType }) => {
  requirePlayersBoard(post);
  const fits =
    boardType === CommunityBoard.general ||
    (boardType === CommunityBoard.feedback && post.feedbackKind !== undefined);
  if (!fits) return refuse(ErrorCode.COMMUNITY_BOARD_FORBIDDEN, 403);
  post.boardType = boardType;
});

/**
 * Returns the stored bug, so callers can change it directly. Claimable and claimed bugs are
 * refused, which keeps a promised or paid reward from being changed or given again.
 */
function requireUnconfirmedBug({ bug }: Post): Bug {
  if (!bug) return refuse(ErrorCode.COMMUNITY_BUG_NOT_FOUND);
  const { open, rejected, duplicate } = BugStatus;
  return [open, rejected, duplicate].includes(bug.status)
    ? bug
    : refuse(ErrorCode.COMMUNITY_BUG_INVALID_STATUS);
}

/** The duplicate and its original must be two posts of the same kind, for example two bug reports. */
function findOriginal(
  player: Player,
  duplicate: Post,
  originalId: string | null | undefined,
  notFoundCode: ErrorCode,
) {
  // The moderator must be able to find the original, and a missing or unknown id is refused here
  // with the general error for posts.
  const original = findPost(player, originalId);
  // The comparison by identity works because `findPost` returns the stored object. It keeps a post
  // from being its own duplicate.
  const fits = original !== duplicate && original.feedbackKind === duplicate.feedbackKind;
  return fits ? original : refuse(notFoundCode);
}

/** The severity determines the reward. `rewards` in the request is ignored. */
route(m.CommunityBugConfirmRequest, (player, { postId, severity }) => {
  requireModerator(player);
  const post = findPost(player, postId);
  const bug = requireUnconfirmedBug(post);
  // An unknown or missing severity has no entry and is refused here, before it can use up one of
  // the day's confirmations.
  const reward = REWARDS[severity!] ?? refuse(ErrorCode.BAD_REQUEST);
  const own = dailyCounts(player);
  if (own.confirmed >= DAILY_CONFIRMATIONS) refuse(ErrorCode.COMMUNITY_BUG_DAILY_CONFIRM_CAP);
  own.confirmed++;
  // A bug once marked as a duplicate can still be confirmed. Its link to the original is cleared,
  // so it no longer appears among the repeats of that post.
  post.bug = { ...bug, status: BugStatus.claimable, severity: severity!, reward, canonicalPostId: undefined };
  return m.CommunityBugConfirmResponse.create({ post: postRecord(player, post), bug: bugRecord(post) });
});

moderatorRoute(m.CommunityBugRejectRequest, m.CommunityBugRejectResponse, (post) => {
  requireUnconfirmedBug(post).status = BugStatus.rejected;
});

moderatorRoute(m.CommunityBugDuplicateRequest, m.CommunityBugDuplicateResponse, (post, request, player) => {
  const bug = requireUnconfirmedBug(post);
  // The original is looked up before the status changes, so a refusal leaves the bug as it was.
  bug.canonicalPostId = findOriginal(
    player,
    post,
    request.canonicalPostId,
    ErrorCode.COMMUNITY_BUG_NOT_FOUND,
  ).id;
  bug.status = BugStatus.duplicate;
});

// This route is for the author, not for moderators, so it does not use `moderatorRoute`.
route(m.CommunityBugClaimRequest, (player, { postId }) => {
  const post = findPost(player, postId);
  const { bug } = post;
  if (!bug) return refuse(ErrorCode.COMMUNITY_BUG_NOT_FOUND);
  if (post.authorId !== player.id) refuse(ErrorCode.COMMUNITY_BUG_NOT_AUTHOR, 403);
  if (bug.status !== BugStatus.claimable) refuse(ErrorCode.COMMUNITY_BUG_INVALID_STATUS);
  // The reward is given first. If that fails with an error, the bug stays claimable and the author
  // can try again. Afterwards the new status makes a second claim fail.
  const results = apply(player, CmdSource.COMMUNITY_BUG_CLAIM, cmdDiamond(bug.reward));
  Object.assign(bug, { status: BugStatus.claimed, claimedAt: Date.now() });
  return m.CommunityBugClaimResponse.create({ results, post: postRecord(player, post) });
});

route(m.CommunityBugStatusRequest, (player, { postId }) => {
  const post = findPost(player, postId);
  if (!post.bug) refuse(ErrorCode.COMMUNITY_BUG_NOT_FOUND);
  // The answer starts with the post itself, followed by the posts marked as its duplicates. A post
  // without duplicates gives a list of one.
  const repeats = community().posts.filter(({ bug }) => bug?.canonicalPostId === post.id);
  return m.CommunityBugStatusResponse.create({ bugs: [post, ...repeats].map(bugRecord) });
});

moderatorRoute(
  m.CommunityFeatureRequestUpdateStatusRequest,
  m.CommunityFeatureRequestUpdateStatusResponse,
  (post, { status, canonicalPostId }, player) => {
    // Bug reports and normal posts are refused, so only feature requests can get one of these
    // statuses.
    if (post.feedbackKind !== CommunityPostType.featureRequest)
      refuse(ErrorCode.COMMUNITY_FEATURE_REQUEST_NOT_FOUND);
    // 0 is the initial status, which moderators can't restore.
    if (!status || !(status in FeatureRequestStatus))
      return refuse(ErrorCode.COMMUNITY_FEATURE_REQUEST_INVALID_STATUS);
    if (status === FeatureRequestStatus.duplicate)
      findOriginal(player, post, canonicalPostId, ErrorCode.COMMUNITY_FEATURE_REQUEST_NOT_FOUND);
    post.featureRequestStatus = status;
  },
);
