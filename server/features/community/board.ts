/*
 * Holds the shared state of the community and the functions that look things up in it, check
 * rights and build the records sent to clients. Posts, comments, pictures and moderator ids belong
 * to the world, while cooldowns and daily counts belong to a single player. The lookups return the
 * stored objects themselves, so a change to a found post or picture changes the shared state.
 * Posts and comments are turned into records for the client, which leave out internal fields and
 * add values calculated at that moment.
 */
import type { CommunityMediaPb } from '@/community/media-messages';
import { CommunityBugPb, CommunityCommentPb, CommunityPostPb } from '@/community/messages';
import { ownEntry } from '@/core/own-entry';
import { CommunityRole, ContentState, ErrorCode } from '@/proto-enums';
import { cmdDiamond } from '@/rules/commands';
import { refuse } from '../../world/refusal';
import { type Complete, type Player, definePlayerData, world, defineWorldData } from '../../world/world';
import type { Comment, Post } from './post';
import { createSamples } from './samples';

export type Picture = Complete<CommunityMediaPb>;

export interface Community {
  posts: Post[];
  /** The oldest comment is first. */
  comments: Comment[];
  /**
   * The key is the picture's id.
   */
  pictures: Record<string, Picture>;
  moderators: string[];
}

export const community = defineWorldData<Community>('community', createSamples);

/**
 * The two `EnableAt` fields are times in milliseconds, compared with `Date.now()`. 0 means that no
 * cooldown has started yet.
 */
export const writerData = definePlayerData('community', () => ({
  postEnableAt: 0,
  commentEnableAt: 0,
  /** `posts` and `confirmed` were counted on this day. */
  day: 0,
  posts: 0,
  confirmed: 0,
}));

export const isModerator = ({ id }: Player) => community().moderators.includes(id);
export const roleOf = (player: Player) =>
  isModerator(player) ? CommunityRole.moderator : CommunityRole.none;

/**
 * The id is removed first and then added again if needed, so repeated calls never list a moderator
 * twice.
 */
export function setModerator({ id }: Player, isOn: boolean) {
  const others = community().moderators.filter((each) => each !== id);
  community().moderators = isOn ? [...others, id] : others;
}

export function requireModerator(player: Player) {
  if (!isModerator(player)) refuse(ErrorCode.COMMUNITY_MODERATOR_FORBIDDEN, 403);
}

/**
 * Authors still see their own posts after these have been hidden, and moderators see posts in
 * every state.
 */
export const canRead = (player: Player, { status, authorId }: Post) =>
  status === ContentState.visible || authorId === player.id || isModerator(player);

/**
 * A post that the player may not read gives the same error as one that does not exist, so the
 * answer does not reveal hidden posts.
 */
export const findPost = (player: Player, id?: string | null) =>
  community().posts.find((post) => post.id === id && canRead(player, post)) ??
  refuse(ErrorCode.COMMUNITY_POST_NOT_FOUND);

export const findPicture = (id?: string | null) => ownEntry(community().pictures, id);

/**
 * Scans the comments of all posts on each call and keeps their order, oldest first.
 */
export const commentsOf = (post: Post) => community().comments.filter(({ postId }) => postId === post.id);

/**
 * The name is looked up when a record is built, so a renamed author appears with the new name on
 * old posts too. An unknown author gets an empty name.
 */
const authorName = (id: string) => world().players[id]?.profile.name ?? '';

/** The client expects a list of ids without quotation marks, such as "[12,34]". */
const toIdList = (ids: readonly string[]) => `[${ids.join(',')}]`;

/**
 * A reward of 0 or a missing one gives an empty list, not a reward of 0 diamonds.
 */
const rewardsOf = (reward = 0) => (reward ? [cmdDiamond(reward)] : []);

/**
 * The record depends on the reader: `liked` and `favorited` are about this player. The ids of the
 * players who liked or favorited the post stay on the server. `locale` is taken out only to keep
 * it from being spread into the record.
 */
export function postRecord(reader: Player, post: Post) {
  const { likes, favorites, bug, mediaIds, locale: _, ...rest } = post;
  return CommunityPostPb.create({
    ...rest,
    authorName: authorName(post.authorId),
    mediaIds: toIdList(mediaIds),
    likeCount: likes.length,
    liked: likes.includes(reader.id),
    favorited: favorites.includes(reader.id),
    commentCount: commentsOf(post).length,
    bugStatus: bug?.status,
    rewards: rewardsOf(bug?.reward),
  });
}

export function commentRecord(comment: Comment) {
  const { mediaIds, locale: _, ...rest } = comment;
  return CommunityCommentPb.create({
    ...rest,
    authorName: authorName(comment.authorId),
    mediaIds: toIdList(mediaIds),
  });
}

/**
 * Also works for a post without a bug: the bug's fields stay undefined and the rewards are empty.
 */
export const bugRecord = ({ id, bug }: Post) =>
  CommunityBugPb.create({
    postId: id,
    status: bug?.status,
    severity: bug?.severity,
    canonicalPostId: bug?.canonicalPostId,
    claimedAt: bug?.claimedAt,
    rewards: rewardsOf(bug?.reward),
  });
