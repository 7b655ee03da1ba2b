/*
 * Turns the calls of the community pages into typed request messages, and sends them through the
 * shared request helpers together with the response type that belongs to each. Creating a post or
 * a comment also passes the server's `enableAt` to `communityStore`, which starts the matching
 * cooldown. The store in turn loads its data through this object, so the two modules import each
 * other and must use one another only inside functions, not while they are being loaded. The media
 * and moderation requests are spread into the same object, so callers find them all in one place.
 */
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
  /** Default: all boards. */
  boardType?: CommunityBoard;
  /** The last post of the previous page. Missing for the first page. */
  after?: { id?: string | null; createdAt?: number | null };
  /**
   * An empty text is treated like a missing one: the request then contains no search.
   */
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
  /**
   * Ids stay strings, because a large id would be rounded as a JavaScript number.
   */
  mediaIds?: string[];
  clientInfo?: string;
  feedbackKind?: CommunityPostType;
}

/** Don't report deleted posts as errors: the pages handle them. */
const errorHandler = ignoreError(ErrorCode.COMMUNITY_POST_NOT_FOUND);

/** The functions return null or false if the request fails. The error has already been reported. */
export const CommunityService = {
  ...mediaRequests,
  ...moderationRequests,
  uploadImagePairsToTempPath,

  // The id and the creation time of the last post form the cursor and must come from the same
  // post. Without `after`, they are '' and 0. `boardType` and `feedbackKind` pass through `query`
  // unchanged.
  listPosts({ after, q, mine, favorited, featuredOnly = false, ...query }: PostQuery) {
    // `|| undefined` leaves out an empty search and flags that are false, while `featuredOnly` is
    // sent as a definite true or false.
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

  getPost: (postId: string, onDeleted?: () => void) =>
    sendRequest(CommunityPostGetRequest.create({ postId }), CommunityPostGetResponse, {
      errorHandler,
      // Needed besides `errorHandler`: that one only keeps the error from being reported, this one
      // lets the page react to the deletion.
      onFailure({ code }) {
        if (code === ErrorCode.COMMUNITY_POST_NOT_FOUND) onDeleted?.();
      },
    }),

  async createPost({ shareIds = [], mediaIds, ...draft }: NewPost) {
    // The server takes the image ids as JSON text, so ['5', '6'] is sent as '["5","6"]'. An empty
    // list is left out instead of being sent as '[]'.
    const request = CommunityPostCreateRequest.create({
      ...draft,
      shareIds,
      mediaIds: mediaIds?.length ? JSON.stringify(mediaIds) : undefined,
    });
    // The cooldown starts with the response, so callers don't have to start it themselves.
    return changeWithResponse(
      request,
      CommunityPostCreateResponse,
      ({ enableAt }) => communityStore.startPostCooldown(enableAt),
      { repeatable: true },
    );
  },

  /** Also returns true if the post had already been deleted. */
  async deletePost(postId: string) {
    // `onFailure` sets this while `change` is awaited, so it may only be read afterwards.
    let isDeleted = false;
    const request = CommunityPostDeleteRequest.create({ postId });
    const done = await change(request, CommunityPostDeleteResponse, undefined, {
      errorHandler,
      onFailure: ({ code }) => void (isDeleted = code === ErrorCode.COMMUNITY_POST_NOT_FOUND),
    });
    // For a post that is already gone, `done` is false and `isDeleted` is true, so the caller can
    // remove it from the page. With any other error both are false.
    return done || isDeleted;
  },

  // The defaults load the first page. For a later page, pass both the id and the time, as in
  // `listPosts`.
  listComments: (postId: string, cursorId = '', createdAt = 0) =>
    sendRequest(
      CommunityCommentListRequest.create({ postId, cursorId, createdAt }),
      CommunityCommentListResponse,
      {
        errorHandler,
      },
    ),

  // An empty `parentId` counts as none. Comments have a cooldown of their own, separate from the
  // one for posts.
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

  /** Loads the player's role and the times at which the player can write the next post and the next comment. */
  me: () => sendRequest(CommunityMeRequest.create({}), CommunityMeResponse),

  // The request doesn't say whether to like or unlike, so the caller has to take the new state
  // from the response.
  toggleLike: (postId: string) =>
    changeWithResponse(CommunityLikeToggleRequest.create({ postId }), CommunityLikeToggleResponse),

  toggleFavorite: (postId: string) =>
    changeWithResponse(CommunityFavoriteToggleRequest.create({ postId }), CommunityFavoriteToggleResponse),

  // The default is read at each call, so it follows a change of language.
  async translate(targetType: CommunityTargetType, targetId: string, locale = currentTranslation.locale) {
    // Without a target language nothing is sent, and the caller gets null, as after a failed
    // request.
    if (!locale) return null;
    const request = CommunityTranslateRequest.create({ targetType, targetId, locale });
    const response = await sendRequest(request, CommunityTranslateResponse);
    // Empty strings become undefined, so a translation with an unknown source language is still a
    // result. Only a failed request gives null.
    return (
      response && { content: response.content || undefined, sourceLocale: response.sourceLocale || undefined }
    );
  },

  /** Claims the reward for a confirmed bug report. */
  claimBug: (postId: string) =>
    performWithResponse(CommunityBugClaimRequest.create({ postId }), CommunityBugClaimResponse, 'auto'),

  bugStatus: (postId: string) =>
    sendRequest(CommunityBugStatusRequest.create({ postId }), CommunityBugStatusResponse),

  /** Creates a snapshot of an asset, such as a hero, for a post. */
  createShare: ({ type, refId, cfgId }: ShareTarget) =>
    sendRequest(CommunityShareCreateRequest.create({ type, refId, cfgId }), CommunityShareCreateResponse),
};
