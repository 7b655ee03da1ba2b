/*
 * Declares the records and the request and response pairs with which the community feature talks
 * to the server about posts, comments, likes, favorites, shares and translations. A request class
 * binds its fields to a path, but nothing here links it to its response, so the caller has to name
 * both, as `moderationRequests` does. Callers use the property names, while the letters are the
 * keys given to the field helpers. A letter has a meaning only within its own message: `content`
 * is 'e' in a post and 'f' in a comment. The exports at the end make the media and moderation
 * messages available from here too.
 */
import { CmdPb } from '@/alias/commands';
import { boolean, number, struct, record, records, request, response, text, texts } from '@/net/record';
import type {
  BugStatus,
  CommunityBoard,
  CommunityPostType,
  CommunityRole,
  CommunityTargetType,
  ContentState,
  FeatureRequestStatus,
  PinScope,
  Severity,
  ShareType,
} from '@/proto-enums';

/**
 * The enums are imported as types, so `number<ContentState>` narrows the type for TypeScript but
 * can't check at runtime that a received number is a member. `feedbackKind` has to be read
 * together with `boardType`: a post on another board can also have the kind `bug`, and
 * `moderationItems` then offers no bug review.
 */
export class CommunityPostPb extends struct('CommunityPostPb', {
  id: text('a'),
  boardType: number<CommunityBoard>('b'),
  /** "0" for official posts. */
  authorId: text('c'),
  authorName: text('d'),
  content: text('e'),
  /** A JSON list of ids. Some are too large for a JavaScript number. */
  mediaIds: text('f'),
  /** A JSON list of the heroes, gear etc. that are attached to the post. */
  shareRefs: text('g'),
  status: number<ContentState>('h'),
  locked: boolean('i'),
  featured: boolean('j'),
  pinScope: number<PinScope>('k'),
  /** The time at which the post is unpinned. If 0 or missing, it stays pinned. */
  pinExpireAt: number('l'),
  likeCount: number('m'),
  commentCount: number('n'),
  liked: boolean('o'),
  createdAt: number('p'),
  editedAt: number('q'),
  bugStatus: number<BugStatus>('r'),
  featureRequestStatus: number<FeatureRequestStatus>('s'),
  feedbackKind: number<CommunityPostType>('t'),
  favorited: boolean('u'),
  appReleaseId: text('v'),
  rewards: records('w', () => CmdPb),
  title: text('x'),
}) {}

/**
 * Shares many property names with `CommunityPostPb` but not the letters: `status` is 'h' there and
 * 'i' here. Data in the short form of one record can't be read as the other.
 */
export class CommunityCommentPb extends struct('CommunityCommentPb', {
  id: text('a'),
  postId: text('b'),
  parentId: text('c'),
  authorId: text('d'),
  authorName: text('e'),
  content: text('f'),
  mediaIds: text('g'),
  shareRefs: text('h'),
  status: number<ContentState>('i'),
  createdAt: number('j'),
  editedAt: number('k'),
}) {}

/**
 * Has no id of its own and is identified by `postId`. The status exists here and as `bugStatus` in
 * the post, so code that holds both records has to refresh both after a change.
 */
export class CommunityBugPb extends struct('CommunityBugPb', {
  postId: text('a'),
  status: number<BugStatus>('b'),
  severity: number<Severity>('c'),
  canonicalPostId: text('d'),
  claimedAt: number('e'),
  rewards: records('f', () => CmdPb),
}) {}

/**
 * Images and shares are passed in different forms: `mediaIds` is one text that contains JSON,
 * while `shareIds` is a real list of texts. The created post returns its attachments as the JSON
 * text `shareRefs`, so they can't be copied back into `shareIds` unchanged.
 */
export class CommunityPostCreateRequest extends request(
  'CommunityPostCreateRequest',
  '/api/community/post/create',
  {
    boardType: number<CommunityBoard>('a'),
    content: text('b'),
    /** A JSON list of ids. */
    mediaIds: text('c'),
    shareIds: texts('d'),
    clientInfo: text('e'),
    feedbackKind: number<CommunityPostType>('f'),
  },
) {}
export class CommunityPostCreateResponse extends response('CommunityPostCreateResponse', {
  post: record('a', () => CommunityPostPb),
  enableAt: number('b'),
}) {}

export class CommunityPostGetRequest extends request('CommunityPostGetRequest', '/api/community/post/get', {
  postId: text('a'),
}) {}
export class CommunityPostGetResponse extends response('CommunityPostGetResponse', {
  post: record('a', () => CommunityPostPb),
}) {}

/**
 * A position in the list consists of an id and a creation time. The response has no cursor, so the
 * values for the next page have to come from posts that were already received.
 */
export class CommunityPostListRequest extends request(
  'CommunityPostListRequest',
  '/api/community/post/list',
  {
    boardType: number<CommunityBoard>('a'),
    featuredOnly: boolean('b'),
    cursorId: text('c'),
    createdAt: number('d'),
    pageSize: number('e'),
    q: text('f'),
    mine: boolean('g'),
    feedbackKind: number<CommunityPostType>('h'),
    favorited: boolean('i'),
  },
) {}
/**
 * `more` tells whether another page exists. The length of `posts` alone can't show that, because
 * the last page can be exactly full.
 */
export class CommunityPostListResponse extends response('CommunityPostListResponse', {
  posts: records('a', () => CommunityPostPb),
  more: boolean('b'),
}) {}

/**
 * An empty `shareIds` alone could mean "remove the attachments" or "leave them alone", and
 * `replaceShareIds` tells the two apart. There is no field for images, so an edit can't send new
 * ones.
 */
export class CommunityPostEditRequest extends request(
  'CommunityPostEditRequest',
  '/api/community/post/edit',
  {
    postId: text('a'),
    content: text('b'),
    shareIds: texts('c'),
    replaceShareIds: boolean('d'),
  },
) {}
export class CommunityPostEditResponse extends response('CommunityPostEditResponse', {
  post: record('a', () => CommunityPostPb),
}) {}

export class CommunityPostDeleteRequest extends request(
  'CommunityPostDeleteRequest',
  '/api/community/post/delete',
  { postId: text('a') },
) {}
/**
 * Has no fields, but it still exists as a class because a request is sent together with the class
 * of its response. The caller has to remember which post it deleted.
 */
export class CommunityPostDeleteResponse extends response('CommunityPostDeleteResponse', {}) {}

export class CommunityCommentCreateRequest extends request(
  'CommunityCommentCreateRequest',
  '/api/community/comment/create',
  {
    postId: text('a'),
    parentId: text('b'),
    content: text('c'),
    /** A JSON list of ids. */
    mediaIds: text('d'),
    shareIds: texts('e'),
  },
) {}
export class CommunityCommentCreateResponse extends response('CommunityCommentCreateResponse', {
  comment: record('a', () => CommunityCommentPb),
  enableAt: number('b'),
}) {}

/**
 * Unlike the list of posts, this request has no page size, so the caller can't choose how many
 * comments arrive.
 */
export class CommunityCommentListRequest extends request(
  'CommunityCommentListRequest',
  '/api/community/comment/list',
  { postId: text('a'), cursorId: text('b'), createdAt: number('c') },
) {}
export class CommunityCommentListResponse extends response('CommunityCommentListResponse', {
  comments: records('a', () => CommunityCommentPb),
  more: boolean('b'),
}) {}

export class CommunityCommentDeleteRequest extends request(
  'CommunityCommentDeleteRequest',
  '/api/community/comment/delete',
  { commentId: text('a') },
) {}
export class CommunityCommentDeleteResponse extends response('CommunityCommentDeleteResponse', {}) {}

/**
 * Contains no player id, so the answer is about the player who sends it.
 */
export class CommunityMeRequest extends request('CommunityMeRequest', '/api/community/me', {}) {}
export class CommunityMeResponse extends response('CommunityMeResponse', {
  role: number<CommunityRole>('a'),
  postEnableAt: number('b'),
  commentEnableAt: number('c'),
}) {}

export class CommunityShareCreateRequest extends request(
  'CommunityShareCreateRequest',
  '/api/community/share/create',
  { type: number<ShareType>('a'), refId: text('b'), cfgId: number('c') },
) {}
export class CommunityShareCreateResponse extends response('CommunityShareCreateResponse', {
  shareId: text('a'),
  expireAt: number('b'),
}) {}

/**
 * Doesn't say which state is wanted, so sending it twice undoes the like. Use `liked` and
 * `likeCount` from the response instead of guessing the result, above all after a repeated
 * request.
 */
export class CommunityLikeToggleRequest extends request(
  'CommunityLikeToggleRequest',
  '/api/community/like/toggle',
  { postId: text('a') },
) {}
export class CommunityLikeToggleResponse extends response('CommunityLikeToggleResponse', {
  liked: boolean('a'),
  likeCount: number('b'),
}) {}

/**
 * A toggle like `CommunityLikeToggleRequest`, with the same effect if it is repeated. The response
 * has no count.
 */
export class CommunityFavoriteToggleRequest extends request(
  'CommunityFavoriteToggleRequest',
  '/api/community/favorite/toggle',
  { postId: text('a') },
) {}
export class CommunityFavoriteToggleResponse extends response('CommunityFavoriteToggleResponse', {
  favorited: boolean('a'),
}) {}

/**
 * `targetId` alone is ambiguous, because posts and comments both have ids, so `targetType` has to
 * say which of them is meant.
 */
export class CommunityTranslateRequest extends request(
  'CommunityTranslateRequest',
  '/api/community/translate',
  {
    targetType: number<CommunityTargetType>('a'),
    targetId: text('b'),
    locale: text('c'),
  },
) {}
export class CommunityTranslateResponse extends response('CommunityTranslateResponse', {
  content: text('a'),
  sourceLocale: text('b'),
}) {}

export * from './media-messages';
export * from './moderation-messages';
