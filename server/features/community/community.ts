/*
 * Answers the requests of the community board: reading, writing, editing and deleting posts and
 * comments, likes, favorites, shares and translations. Most handlers look up the post for the
 * asking player, check whether the action is allowed, change the shared data of `community()` and
 * return a record made for that player. `refuse` ends a handler with an error, so the checks come
 * before the first change to the lists. Drafts pass through `acceptPost` or `acceptComment`, which
 * also supply the time of the next allowed one.
 */
import * as m from '@/community/messages';
import { MINUTE_MS } from '@/core/time-units';
import {
  BugStatus,
  CommunityBoard,
  CommunityPostType,
  CommunityTargetType,
  ErrorCode,
  FeatureRequestStatus,
} from '@/proto-enums';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import type { Player } from '../../world/world';
import { share } from '../social/share';
import {
  canRead,
  commentRecord,
  commentsOf,
  community,
  findPost,
  isModerator,
  postRecord,
  roleOf,
  writerData,
} from './board';
import { requirePostContent, shareRefs, acceptComment, acceptPost } from './check-draft';
import { newComment, newPost, type Post } from './post';
import { postPage } from './post-page';
import { removePictures } from './uploads';

/**
 * Counts from the creation of the post, not from its last edit.
 */
const EDIT_WINDOW_MS = 15 * MINUTE_MS;
const COMMENTS_PER_PAGE = 100;

route(m.CommunityMeRequest, (player) => {
  const { postEnableAt, commentEnableAt } = writerData(player);
  return m.CommunityMeResponse.create({ role: roleOf(player), postEnableAt, commentEnableAt });
});

// `postRecord` needs the player, because a record says whether this player has liked the post or
// marked it as a favorite.
route(m.CommunityPostListRequest, (player, query) => {
  const { posts, more } = postPage(player, query);
  return m.CommunityPostListResponse.create({ posts: posts.map((post) => postRecord(player, post)), more });
});

route(m.CommunityPostGetRequest, (player, { postId }) =>
  m.CommunityPostGetResponse.create({ post: postRecord(player, findPost(player, postId)) }),
);

/**
 * Returns the fields that a new feedback post needs for its kind. A bug starts as open without a
 * reward, and a feature request starts as open. Other valid kinds get no state beyond
 * `feedbackKind`. A missing or unknown kind is refused.
 */
function initialFeedbackState(kind?: CommunityPostType | null): Partial<Post> {
  if (kind == null || !(kind in CommunityPostType)) return refuse(ErrorCode.BAD_REQUEST);
  return {
    feedbackKind: kind,
    ...(kind === CommunityPostType.bug && { bug: { status: BugStatus.open, reward: 0, claimedAt: 0 } }),
    ...(kind === CommunityPostType.featureRequest && { featureRequestStatus: FeatureRequestStatus.open }),
  };
}

route(m.CommunityPostCreateRequest, (player, { boardType, feedbackKind, ...draft }) => {
  // Announcements can't be created by this request, not even by moderators.
  if (boardType !== CommunityBoard.general && boardType !== CommunityBoard.feedback)
    return refuse(ErrorCode.COMMUNITY_BOARD_FORBIDDEN, 403);
  // Runs before `acceptPost`, so a wrong feedback kind is refused before the draft is accepted.
  const state = boardType === CommunityBoard.feedback ? initialFeedbackState(feedbackKind) : {};
  const { fields, enableAt } = acceptPost(player, draft);
  const post = newPost({ boardType, ...fields, ...state });
  community().posts.push(post);
  return m.CommunityPostCreateResponse.create({ post: postRecord(player, post), enableAt });
});

route(m.CommunityPostEditRequest, (player, { postId, content, shareIds, replaceShareIds }) => {
  const post = findPost(player, postId);
  // Unlike deletion, editing is reserved for the author. Moderators can't change the words of
  // others.
  if (post.authorId !== player.id) refuse(ErrorCode.COMMUNITY_MODERATOR_FORBIDDEN, 403);
  // A post from 12:00:00 can still be edited at exactly 12:15:00, but not a millisecond later.
  if (post.createdAt + EDIT_WINDOW_MS < Date.now()) refuse(ErrorCode.COMMUNITY_EDIT_WINDOW_EXPIRED);
  const edited = { content: requirePostContent(content), editedAt: Date.now() };
  // The new text and shares are both worked out before `Object.assign` changes anything, so a
  // refusal leaves the post as it was. Without `replaceShareIds` the post keeps its shares,
  // because `Object.assign` ignores a false or missing source.
  Object.assign(post, edited, replaceShareIds && { shareRefs: shareRefs(shareIds) });
  return m.CommunityPostEditResponse.create({ post: postRecord(player, post) });
});

/**
 * Needs nothing but `authorId`, so it serves posts and comments alike.
 */
const requireAuthorOrModerator = (player: Player, { authorId }: { authorId: string }) => {
  if (authorId !== player.id && !isModerator(player)) refuse(ErrorCode.COMMUNITY_MODERATOR_FORBIDDEN, 403);
};

route(m.CommunityPostDeleteRequest, (player, { postId }) => {
  const post = findPost(player, postId);
  if (post.boardType === CommunityBoard.announcement) refuse(ErrorCode.COMMUNITY_BOARD_FORBIDDEN, 403);
  requireAuthorOrModerator(player, post);
  // Deleting the post would also delete a reward that its author can still claim.
  if (post.bug?.status === BugStatus.claimable) refuse(ErrorCode.COMMUNITY_BUG_INVALID_STATUS);
  const all = community();
  // The comments are collected before the lists change, because their pictures are needed at the
  // end.
  const comments = commentsOf(post);
  all.posts = all.posts.filter((each) => each !== post);
  all.comments = all.comments.filter((comment) => !comments.includes(comment));
  // Must come after the removal: `removePictures` keeps pictures that a remaining post or comment
  // uses, and the deleted ones would still count as users.
  removePictures([post, ...comments]);
});

route(m.CommunityCommentListRequest, (player, { postId, cursorId }) => {
  const all = commentsOf(findPost(player, postId));
  // Starts after the cursor. Without one, `findIndex` returns -1, and -1 + 1 = 0 is the start of
  // the list. With 250 comments the pages contain 100, 100 and 50.
  const rest = all.slice(all.findIndex(({ id }) => id === cursorId) + 1);
  return m.CommunityCommentListResponse.create({
    comments: rest.slice(0, COMMENTS_PER_PAGE).map(commentRecord),
    more: rest.length > COMMENTS_PER_PAGE,
  });
});

route(m.CommunityCommentCreateRequest, (player, { postId, parentId, ...draft }) => {
  const post = findPost(player, postId);
  // Applies to everyone, including the author and moderators.
  if (post.locked) refuse(ErrorCode.COMMUNITY_POST_LOCKED, 403);
  // A reply must refer to a comment of the same post.
  if (parentId && !commentsOf(post).some(({ id }) => id === parentId))
    refuse(ErrorCode.COMMUNITY_COMMENT_NOT_FOUND);
  const { fields, enableAt } = acceptComment(player, draft);
  // An empty `parentId` means no parent and is stored as undefined.
  const comment = newComment({ ...fields, postId: post.id, parentId: parentId || undefined });
  community().comments.push(comment);
  return m.CommunityCommentCreateResponse.create({ comment: commentRecord(comment), enableAt });
});

route(m.CommunityCommentDeleteRequest, (player, { commentId }) => {
  const all = community();
  const comment =
    all.comments.find(({ id }) => id === commentId) ?? refuse(ErrorCode.COMMUNITY_COMMENT_NOT_FOUND);
  requireAuthorOrModerator(player, comment);
  all.comments = all.comments.filter((each) => each !== comment);
  // The comment has already left the list here, so its own pictures no longer count as used.
  removePictures([comment]);
});

/**
 * Returns a new list and leaves the old one unchanged. For ['a', 'b'], player b gives ['a'] and
 * player c gives ['a', 'b', 'c']. A player is therefore never added twice.
 */
const togglePlayer = (ids: readonly string[], { id }: Player) =>
  ids.includes(id) ? ids.filter((each) => each !== id) : [...ids, id];

route(m.CommunityLikeToggleRequest, (player, { postId }) => {
  const post = findPost(player, postId);
  post.likes = togglePlayer(post.likes, player);
  // Read after the change, so the response contains the new state and count.
  const { liked, likeCount } = postRecord(player, post);
  return m.CommunityLikeToggleResponse.create({ liked, likeCount });
});

route(m.CommunityFavoriteToggleRequest, (player, { postId }) => {
  const post = findPost(player, postId);
  post.favorites = togglePlayer(post.favorites, player);
  return m.CommunityFavoriteToggleResponse.create({ favorited: postRecord(player, post).favorited });
});

// The returned id can be put into `shareIds` of a later post.
route(m.CommunityShareCreateRequest, (player, target) => {
  const { shareId, expireAt } = share(player, target);
  return m.CommunityShareCreateResponse.create({ shareId, expireAt });
});

/**
 * Gives the same error for a missing comment and for one whose post the player can't read, so the
 * answer doesn't reveal a hidden post.
 */
function findComment(player: Player, id?: string | null) {
  const comment = community().comments.find((each) => each.id === id);
  const post = comment && community().posts.find((each) => each.id === comment.postId);
  return post && canRead(player, post) ? comment : refuse(ErrorCode.COMMUNITY_COMMENT_NOT_FOUND);
}

/** This server can't translate: it returns the original text with a note. */
route(m.CommunityTranslateRequest, (player, { targetType, targetId, locale }) => {
  // Every target type other than a comment is looked up as a post.
  const target =
    targetType === CommunityTargetType.comment ? findComment(player, targetId) : findPost(player, targetId);
  return m.CommunityTranslateResponse.create({
    content: `[made up: ${target.locale ?? '?'} → ${locale}] “${target.content}”`,
    sourceLocale: target.locale ?? '',
  });
});
