import { ask } from '@/core/requests';
import type { CommunityBoard, FeatureRequestStatus, PinScope, Severity } from '@/proto-enums';
import type { CmdPb } from '@/alias/commands';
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

/** What only moderators may ask for. */
export const moderationRequests = {
  /** Without a time the post stays pinned. */
  pinPost: (postId: string, pinScope: PinScope, pinExpireAt?: number) =>
    ask(CommunityPostPinRequest.create({ postId, pinScope, pinExpireAt }), CommunityPostPinResponse),

  unpinPost: (postId: string) =>
    ask(CommunityPostUnpinRequest.create({ postId }), CommunityPostUnpinResponse),

  featurePost: (postId: string, featured: boolean) =>
    ask(CommunityPostFeatureRequest.create({ postId, featured }), CommunityPostFeatureResponse),

  lockPost: (postId: string, locked: boolean) =>
    ask(CommunityPostLockRequest.create({ postId, locked }), CommunityPostLockResponse),

  hidePost: (postId: string, hidden: boolean) =>
    ask(CommunityPostHideRequest.create({ postId, hidden }), CommunityPostHideResponse),

  movePost: (postId: string, boardType: CommunityBoard) =>
    ask(CommunityPostMoveRequest.create({ postId, boardType }), CommunityPostMoveResponse),

  confirmBug: (postId: string, severity: Severity, rewards: CmdPb[] = []) =>
    ask(CommunityBugConfirmRequest.create({ postId, severity, rewards }), CommunityBugConfirmResponse),

  rejectBug: (postId: string) =>
    ask(CommunityBugRejectRequest.create({ postId }), CommunityBugRejectResponse),

  /** The report repeats an older one. */
  duplicateBug: (postId: string, canonicalPostId: string) =>
    ask(CommunityBugDuplicateRequest.create({ postId, canonicalPostId }), CommunityBugDuplicateResponse),

  updateFeatureRequestStatus: (postId: string, status: FeatureRequestStatus, canonicalPostId?: string) =>
    ask(
      CommunityFeatureRequestUpdateStatusRequest.create({ postId, status, canonicalPostId }),
      CommunityFeatureRequestUpdateStatusResponse,
    ),
};
