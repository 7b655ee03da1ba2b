import { sendRequest, changeWithResponse, performWithResponse, change } from '@/core/requests';
import { currentTranslation } from '@/i18n-shared';
import { ignoreError } from '@/net/ignore-error';
import {
  type CommunityBoard,
  type CommunityPostType,
  type CommunityTargetType,
  ErrorCode,
} from '@/proto-enums';
import type { ShareTarget } from '@/social/share/share-target';
import { communityStore } from './community-store';
import { mediaRequests } from './media/media-requests';
import { uploadImagePairsToTempPath } from './media/upload';
import {
  CommunityBugClaimRequest,
  CommunityBugClaimResponse,
  CommunityBugStatusRequest,
  CommunityBugStatusResponse,
  CommunityCommentCreateRequest,
  CommunityCommentCreateResponse,
  CommunityCommentListRequest,
  CommunityCommentListResponse,
  CommunityFavoriteToggleRequest,
  CommunityFavoriteToggleResponse,
  CommunityLikeToggleRequest,
  CommunityLikeToggleResponse,
  CommunityMeRequest,
  CommunityMeResponse,
  CommunityPostCreateRequest,
  CommunityPostCreateResponse,
  CommunityPostDeleteRequest,
  CommunityPostDeleteResponse,
  CommunityPostGetRequest,
  CommunityPostGetResponse,
  CommunityPostListRequest,
  CommunityPostListResponse,
  CommunityShareCreateRequest,
  CommunityShareCreateResponse,
  CommunityTranslateRequest,
  CommunityTranslateResponse,
} from './messages';
import { moderationRequests } from './moderation-requests';

export interface PostQuery {
  /** All boards, when absent. */
  boardType?: CommunityBoard;
  /** The last post held; the first page without one. */
  after?: { id?: string | null; createdAt?: number | null };
  q?: string;
  mine?: boolean;
  favorited?: boolean;
  featuredOnly?: boolean;
  feedbackKind?: CommunityPostType;
}

interface NewPost {
  boardType: CommunityBoard;
  content: string;
  shareIds?: string[];
  mediaIds?: string[];
  clientInfo?: string;
  feedbackKind?: CommunityPostType;
}

/** A post that is gone needs no notice: its page tells it. */
const errorHandler = ignoreError(ErrorCode.COMMUNITY_POST_NOT_FOUND);

/** What the community's server is asked. Each answers null or false after the failure has been reported. */
export const CommunityService = {
  ...mediaRequests,
  ...moderationRequests,
  uploadImagePairsToTempPath,

  listPosts({ after, q, mine, favorited, featuredOnly = false, ...query }: PostQuery) {
    const request = CommunityPostListRequest.create({
      ...query,
      featuredOnly,
      cursorId: after?.id ?? '',
      createdAt: after?.createdAt ?? 0,
      q: q || undefined,
      mine: mine || undefined,
      favorited: favorited || undefined,
    });
    return sendRequest(request, CommunityPostListResponse);
  },

  getPost: (postId: string, onGone?: () => void) =>
    sendRequest(CommunityPostGetRequest.create({ postId }), CommunityPostGetResponse, {
      errorHandler,
      onFailure({ code }) {
        if (code === ErrorCode.COMMUNITY_POST_NOT_FOUND) onGone?.();
      },
    }),

  async createPost({ shareIds = [], mediaIds, ...draft }: NewPost) {
    const request = CommunityPostCreateRequest.create({
      ...draft,
      shareIds,
      mediaIds: mediaIds?.length ? JSON.stringify(mediaIds) : undefined,
    });
    return changeWithResponse(
      request,
      CommunityPostCreateResponse,
      ({ enableAt }) => communityStore.startPostCooldown(enableAt),
      { repeatable: true },
    );
  },

  /** Answers whether the post is gone now, which it may have been before. */
  async deletePost(postId: string) {
    let gone = false;
    const request = CommunityPostDeleteRequest.create({ postId });
    const done = await change(request, CommunityPostDeleteResponse, undefined, {
      errorHandler,
      onFailure: ({ code }) => void (gone = code === ErrorCode.COMMUNITY_POST_NOT_FOUND),
    });
    return done || gone;
  },

  listComments: (postId: string, cursorId = '', createdAt = 0) =>
    sendRequest(
      CommunityCommentListRequest.create({ postId, cursorId, createdAt }),
      CommunityCommentListResponse,
      {
        errorHandler,
      },
    ),

  async createComment(postId: string, content: string, parentId?: string, shareIds: string[] = []) {
    const request = CommunityCommentCreateRequest.create({
      postId,
      content,
      shareIds,
      parentId: parentId || undefined,
    });
    return changeWithResponse(
      request,
      CommunityCommentCreateResponse,
      ({ enableAt }) => communityStore.startCommentCooldown(enableAt),
      { repeatable: true },
    );
  },

  /** The player's role, and when they may write again. */
  me: () => sendRequest(CommunityMeRequest.create({}), CommunityMeResponse),

  toggleLike: (postId: string) =>
    changeWithResponse(CommunityLikeToggleRequest.create({ postId }), CommunityLikeToggleResponse),

  toggleFavorite: (postId: string) =>
    changeWithResponse(CommunityFavoriteToggleRequest.create({ postId }), CommunityFavoriteToggleResponse),

  /** Into the language of the interface, unless another is named. */
  async translate(targetType: CommunityTargetType, targetId: string, locale = currentTranslation.locale) {
    if (!locale) return null;
    const request = CommunityTranslateRequest.create({ targetType, targetId, locale });
    const response = await sendRequest(request, CommunityTranslateResponse);
    return (
      response && { content: response.content || undefined, sourceLocale: response.sourceLocale || undefined }
    );
  },

  /** Takes the reward of a confirmed report. */
  claimBug: (postId: string) =>
    performWithResponse(CommunityBugClaimRequest.create({ postId }), CommunityBugClaimResponse, 'auto'),

  bugStatus: (postId: string) =>
    sendRequest(CommunityBugStatusRequest.create({ postId }), CommunityBugStatusResponse),

  /** Makes a thing of the player's one that a post may show. */
  createShare: ({ type, refId, cfgId }: ShareTarget) =>
    sendRequest(CommunityShareCreateRequest.create({ type, refId, cfgId }), CommunityShareCreateResponse),
};
