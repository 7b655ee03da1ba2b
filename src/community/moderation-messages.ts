/*
 * Declares the messages for moderating posts, bug reports and feature requests, and the one for
 * claiming the reward of a bug report. Most responses contain the changed post, so a caller can
 * show the new state without asking for it again. This module and `./messages` import each other.
 * If `./messages` is imported first, the classes below are created before `CommunityPostPb`
 * exists, and `() => CommunityPostPb` delays the access until the class is ready. Passing the
 * class directly would throw a ReferenceError at startup.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import { CmdPb } from '@/alias/commands';
import { boolean, number, record, records, request, response, text } from '@/net/record';
import type { CommunityBoard, FeatureRequestStatus, PinScope, Severity } from '@/proto-enums';
import { CommunityBugPb, CommunityPostPb } from './messages';

/**
 * `pinExpireAt` has the same meaning as in `CommunityPostPb`, so a request without it pins the
 * post until somebody unpins it.
 */
export class CommunityPostPinRequest extends request('CommunityPostPinRequest', '/api/community/post/pin', {
  postId: text('a'),
  pinScope: number<PinScope>('b'),
  pinExpireAt: number('c'),
}) {}
export class CommunityPostPinResponse extends response('CommunityPostPinResponse', {
  post: record('a', () => CommunityPostPb),
}) {}

export class CommunityPostUnpinRequest extends request(
  'CommunityPostUnpinRequest',
  '/api/community/post/unpin',
  { postId: text('a') },
) {}
export class CommunityPostUnpinResponse extends response('CommunityPostUnpinResponse', {
  post: record('a', () => CommunityPostPb),
}) {}

/**
 * Contains the wanted state instead of toggling it. A repeated request with `featured: true` asks
 * for the same result, unlike a repeated like. Locking and hiding work the same way.
 */
export class CommunityPostFeatureRequest extends request(
  'CommunityPostFeatureRequest',
  '/api/community/post/feature',
  { postId: text('a'), featured: boolean('b') },
) {}
export class CommunityPostFeatureResponse extends response('CommunityPostFeatureResponse', {
  post: record('a', () => CommunityPostPb),
}) {}

export class CommunityPostLockRequest extends request(
  'CommunityPostLockRequest',
  '/api/community/post/lock',
  { postId: text('a'), locked: boolean('b') },
) {}
export class CommunityPostLockResponse extends response('CommunityPostLockResponse', {
  post: record('a', () => CommunityPostPb),
}) {}

/**
 * `hidden: false` shows the post again. `CommunityPostPb` has no `hidden` field: the result is
 * visible in its `status`, which is compared with `ContentState.hidden`.
 */
export class CommunityPostHideRequest extends request(
  'CommunityPostHideRequest',
  '/api/community/post/hide',
  { postId: text('a'), hidden: boolean('b') },
) {}
export class CommunityPostHideResponse extends response('CommunityPostHideResponse', {
  post: record('a', () => CommunityPostPb),
}) {}

export class CommunityPostMoveRequest extends request(
  'CommunityPostMoveRequest',
  '/api/community/post/move',
  { postId: text('a'), boardType: number<CommunityBoard>('b') },
) {}
export class CommunityPostMoveResponse extends response('CommunityPostMoveResponse', {
  post: record('a', () => CommunityPostPb),
}) {}

export class CommunityBugConfirmRequest extends request(
  'CommunityBugConfirmRequest',
  '/api/community/bug/confirm',
  {
    postId: text('a'),
    severity: number<Severity>('b'),
    rewards: records('c', () => CmdPb),
  },
) {}
/**
 * Returns both records, because the review concerns the bug as well as the post. Rejecting a
 * report or marking it as a duplicate returns just the post.
 */
export class CommunityBugConfirmResponse extends response('CommunityBugConfirmResponse', {
  post: record('a', () => CommunityPostPb),
  bug: record('b', () => CommunityBugPb),
}) {}

export class CommunityBugRejectRequest extends request(
  'CommunityBugRejectRequest',
  '/api/community/bug/reject',
  { postId: text('a') },
) {}
export class CommunityBugRejectResponse extends response('CommunityBugRejectResponse', {
  post: record('a', () => CommunityPostPb),
}) {}

/**
 * The order of the ids matters: `postId` is the report that gets marked, and `canonicalPostId` is
 * the one that stays. Both are plain texts, so TypeScript can't notice if they are swapped.
 */
export class CommunityBugDuplicateRequest extends request(
  'CommunityBugDuplicateRequest',
  '/api/community/bug/duplicate',
  { postId: text('a'), canonicalPostId: text('b') },
) {}
export class CommunityBugDuplicateResponse extends response('CommunityBugDuplicateResponse', {
  post: record('a', () => CommunityPostPb),
}) {}

export class CommunityBugClaimRequest extends request(
  'CommunityBugClaimRequest',
  '/api/community/bug/claim',
  { postId: text('a') },
) {}
/**
 * `results` holds the outcome of the reward commands and `post` the state of the report, so a
 * caller has to process both.
 */
export class CommunityBugClaimResponse extends response('CommunityBugClaimResponse', {
  results: record('a', () => CmdResultsPb),
  post: record('b', () => CommunityPostPb),
}) {}

export class CommunityBugStatusRequest extends request(
  'CommunityBugStatusRequest',
  '/api/community/bug/status',
  { postId: text('a') },
) {}
/**
 * A list although the request names one post, so callers have to handle an empty list.
 */
export class CommunityBugStatusResponse extends response('CommunityBugStatusResponse', {
  bugs: records('a', () => CommunityBugPb),
}) {}

/**
 * One request covers all statuses, while bug reports have a separate request for each decision.
 * `canonicalPostId` belongs to the status `duplicate` and is left out for the others.
 */
export class CommunityFeatureRequestUpdateStatusRequest extends request(
  'CommunityFeatureRequestUpdateStatusRequest',
  '/api/community/feature-request/update-status',
  {
    postId: text('a'),
    status: number<FeatureRequestStatus>('b'),
    canonicalPostId: text('c'),
  },
) {}
export class CommunityFeatureRequestUpdateStatusResponse extends response(
  'CommunityFeatureRequestUpdateStatusResponse',
  { post: record('a', () => CommunityPostPb) },
) {}
