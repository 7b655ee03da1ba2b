/*
 * Decides whether a player may write a post or comment now, and turns the draft into the fields to
 * store. `acceptPost` and `acceptComment` check bans and cooldowns first, then the content,
 * pictures and shared cards, and start the new cooldown last. A refusal at any step therefore
 * costs the player neither a cooldown nor a daily post. Storing the result is left to the caller.
 */
import { MAX_COMMENT_LENGTH, MAX_IMAGES, MAX_SHARES, MAX_POST_LENGTH } from '@/community/writing-limits';
import { Calendar } from '@/core/calendar';
import { displayWidth } from '@/core/texts';
import { MINUTE_MS, SECOND_MS } from '@/core/time-units';
import { CommunityMediaStatus, ErrorCode } from '@/proto-enums';
import { refuse } from '../../world/refusal';
import type { Player } from '../../world/world';
import { findSharedCard } from '../social/share';
import { findPicture, writerData } from './board';

const DAILY_POSTS = 20;

/**
 * The keys are also field names in `writerData`, so one name selects both the stored time and the
 * length of the wait. A new cooldown needs a field of the same name there.
 */
const COOLDOWNS = { postEnableAt: MINUTE_MS, commentEnableAt: 10 * SECOND_MS };
type Cooldown = keyof typeof COOLDOWNS;

/** Returns how many posts the player has written today, and how many bugs they have confirmed as a moderator. */
export function dailyCounts(player: Player) {
  // This is the player's stored record, not a copy. Callers count by changing it.
  const own = writerData(player);
  const day = Calendar.startOfDay(Date.now());
  // There is no timer for the reset. The first call on a new day sets both counts to 0, so read
  // the counts through this function and not directly from `writerData`.
  if (own.day !== day) Object.assign(own, { day, posts: 0, confirmed: 0 });
  return own;
}

function requireCanWrite(player: Player, cooldown: Cooldown) {
  const { muteUntil, banUntil } = player.profile;
  // A mute and a ban have the same effect here, and the one that ends later decides.
  if (Math.max(muteUntil, banUntil) > Date.now()) refuse(ErrorCode.COMMUNITY_BANNED, 403);
  if (writerData(player)[cooldown] > Date.now()) refuse(ErrorCode.OPERATION_TOO_FREQUENT);
}

const startCooldown = (player: Player, cooldown: Cooldown) =>
  (writerData(player)[cooldown] = Date.now() + COOLDOWNS[cooldown]);

function requireContent(content: string | null | undefined, maxLength: number) {
  // Spaces at both ends don't count toward the limit and are not stored. Text that is missing or
  // consists only of spaces is refused. The limit applies to the display width, which can differ
  // from the number of characters.
  const trimmed = content?.trim();
  return trimmed && displayWidth(trimmed) <= maxLength ? trimmed : refuse(ErrorCode.BAD_REQUEST);
}

/** `ids` is a JSON array, but `JSON.parse` would round large ids. */
function requireOwnPictures(player: Player, ids?: string | null) {
  // The ids stay strings: "[12,34]" and "[\"12\",\"34\"]" both give "12" and "34". A missing list
  // or one without digits means no pictures.
  const found = ids?.match(/\d+/g) ?? [];
  if (found.length > MAX_IMAGES) refuse(ErrorCode.COMMUNITY_MEDIA_LIMIT);
  for (const id of found) {
    const picture = findPicture(id) ?? refuse(ErrorCode.COMMUNITY_MEDIA_NOT_FOUND);
    if (picture.authorId !== player.id) refuse(ErrorCode.COMMUNITY_MEDIA_FORBIDDEN);
    // Pictures still waiting for approval are accepted, so a post can be written before a
    // moderator has looked at them.
    if (picture.status === CommunityMediaStatus.rejected) refuse(ErrorCode.COMMUNITY_MEDIA_NOT_APPROVED);
  }
  return found;
}

export function shareRefs(ids?: readonly string[] | null) {
  // Repeated ids count once, so the limit applies to different cards. A missing list becomes "[]".
  // The cards themselves are stored as JSON, not just their ids.
  const cards = [...new Set(ids)].map((id) => findSharedCard(id) ?? refuse(ErrorCode.SHARE_NOT_FOUND));
  return cards.length > MAX_SHARES ? refuse(ErrorCode.BAD_REQUEST) : JSON.stringify(cards);
}

interface Draft {
  content?: string | null;
  mediaIds?: string | null;
  shareIds?: string[] | null;
}

const toContentFields = (player: Player, { content, mediaIds, shareIds }: Draft, maxLength: number) => ({
  authorId: player.id,
  content: requireContent(content, maxLength),
  mediaIds: requireOwnPictures(player, mediaIds),
  shareRefs: shareRefs(shareIds),
});

/** The returned `enableAt` is the time from which the player can write the next post. */
export function acceptPost(player: Player, draft: Draft) {
  // The checks that need only the player's own data come before those that look up pictures and
  // cards.
  requireCanWrite(player, 'postEnableAt');
  const own = dailyCounts(player);
  if (own.posts >= DAILY_POSTS) refuse(ErrorCode.COMMUNITY_DAILY_LIMIT);
  const fields = toContentFields(player, draft, MAX_POST_LENGTH);
  // Counted only after the content has been accepted. With 19 posts today this one becomes the
  // 20th, and the next is refused.
  own.posts++;
  return { fields, enableAt: startCooldown(player, 'postEnableAt') };
}

/**
 * Comments have a shorter cooldown and no daily limit, so `dailyCounts` is not needed here.
 */
export function acceptComment(player: Player, draft: Draft) {
  requireCanWrite(player, 'commentEnableAt');
  const fields = toContentFields(player, draft, MAX_COMMENT_LENGTH);
  return { fields, enableAt: startCooldown(player, 'commentEnableAt') };
}

export const requirePostContent = (content?: string | null) => requireContent(content, MAX_POST_LENGTH);
