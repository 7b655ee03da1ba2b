/*
 * Wraps the requests of moderators in functions with plain parameters. Each function creates the
 * request and passes it to `change` together with the class of the matching response, and this is
 * where the two are paired. Nothing is checked here: the drawers and the menu have to make sure
 * that an id isn't blank and that an action fits the post.
 */
import type { CmdPb } from '@/alias/commands';
import { change } from '@/core/requests';
import type { CommunityBoard, FeatureRequestStatus, PinScope, Severity } from '@/proto-enums';
import {
  CommunityBugConfirmRequest,
  CommunityBugConfirmResponse,
  CommunityBugDuplicateRequest,
  CommunityBugDuplicateResponse,
  CommunityBugRejectRequest,
  CommunityBugRejectResponse,
  CommunityFeatureRequestUpdateStatusRequest,
  CommunityFeatureRequestUpdateStatusResponse,
  CommunityPostFeatureRequest,
  CommunityPostFeatureResponse,
  CommunityPostHideRequest,
  CommunityPostHideResponse,
  CommunityPostLockRequest,
  CommunityPostLockResponse,
  CommunityPostMoveRequest,
  CommunityPostMoveResponse,
  CommunityPostPinRequest,
  CommunityPostPinResponse,
  CommunityPostUnpinRequest,
  CommunityPostUnpinResponse,
} from './moderation-messages';

/**
 * The functions don't use `this`, so they still work when they are taken out of the object or
 * copied into another one.
 */
export const moderationRequests = {
  /** Without `pinExpireAt`, the post stays pinned. */
  pinPost: (postId: string, pinScope: PinScope, pinExpireAt?: number) =>
    change(CommunityPostPinRequest.create({ postId, pinScope, pinExpireAt }), CommunityPostPinResponse),

  unpinPost: (postId: string) =>
    change(CommunityPostUnpinRequest.create({ postId }), CommunityPostUnpinResponse),

  // `featured` is the wanted state, not the current one. For a featured post, the menu passes
  // `false`. The same goes for `locked` and `hidden` below.
  featurePost: (postId: string, featured: boolean) =>
    change(CommunityPostFeatureRequest.create({ postId, featured }), CommunityPostFeatureResponse),

  lockPost: (postId: string, locked: boolean) =>
    change(CommunityPostLockRequest.create({ postId, locked }), CommunityPostLockResponse),

  hidePost: (postId: string, hidden: boolean) =>
    change(CommunityPostHideRequest.create({ postId, hidden }), CommunityPostHideResponse),

  movePost: (postId: string, boardType: CommunityBoard) =>
    change(CommunityPostMoveRequest.create({ postId, boardType }), CommunityPostMoveResponse),

  // Without `rewards`, an empty list is sent. The review drawer relies on this, because it passes
  // just the post and the severity.
  confirmBug: (postId: string, severity: Severity, rewards: CmdPb[] = []) =>
    change(CommunityBugConfirmRequest.create({ postId, severity, rewards }), CommunityBugConfirmResponse),

  rejectBug: (postId: string) =>
    change(CommunityBugRejectRequest.create({ postId }), CommunityBugRejectResponse),

  /** `canonicalPostId` is the first report of the same bug. */
  duplicateBug: (postId: string, canonicalPostId: string) =>
    change(CommunityBugDuplicateRequest.create({ postId, canonicalPostId }), CommunityBugDuplicateResponse),

  // Leave out `canonicalPostId` unless the status is `duplicate`. The drawer passes `undefined`
  // for the others, even if an id was typed before.
  updateFeatureRequestStatus: (postId: string, status: FeatureRequestStatus, canonicalPostId?: string) =>
    change(
      CommunityFeatureRequestUpdateStatusRequest.create({ postId, status, canonicalPostId }),
      CommunityFeatureRequestUpdateStatusResponse,
    ),
};
