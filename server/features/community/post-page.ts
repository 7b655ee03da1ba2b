/*
 * Selects the posts for one page of a list. It starts with the posts that the player may read,
 * applies the filters of the query, sorts the rest and cuts it at the page size. The cursor is the
 * last post received, not a page number, so new posts don't shift later pages.
 */
import type { CommunityPostListRequest } from '@/community/messages';
import { PinScope } from '@/proto-enums';
import type { Player } from '../../world/world';
import { canRead, community } from './board';
import type { Post } from './post';

const PAGE_SIZE = 10;

/**
 * Posts of the same millisecond are ordered by id. Without this, paging could skip or repeat them.
 */
const isOlder = (a: Pick<Post, 'id' | 'createdAt'>, b: Pick<Post, 'id' | 'createdAt'>) =>
  a.createdAt === b.createdAt ? a.id < b.id : a.createdAt < b.createdAt;

/**
 * A global pin counts on every board, a board pin only on the post's own board.
 */
const isPinned = ({ pinScope, pinExpireAt, boardType }: Post, board: CommunityPostListRequest['boardType']) =>
  (!pinExpireAt || pinExpireAt > Date.now()) &&
  (pinScope === PinScope.global || (pinScope === PinScope.board && boardType === board));

/**
 * The newest post is first. Without filters, the first page starts with all pinned posts, which don't count toward the
 * page size.
 */
export function postPage(player: Player, query: CommunityPostListRequest) {
  const { boardType, featuredOnly, cursorId, createdAt, pageSize, q, mine, feedbackKind, favorited } = query;
  const searchText = q?.trim().toLowerCase();
  const readable = community().posts.filter((post) => canRead(player, post));
  const matching = readable
    .filter((post) => boardType == null || post.boardType === boardType)
    .filter(({ featured }) => !featuredOnly || featured)
    .filter(({ authorId }) => !mine || authorId === player.id)
    .filter(({ favorites }) => !favorited || favorites.includes(player.id))
    .filter((post) => feedbackKind == null || post.feedbackKind === feedbackKind)
    .filter(
      ({ title = '', content }) => !searchText || `${title}\n${content}`.toLowerCase().includes(searchText),
    );
  const isUnfiltered = !searchText && !featuredOnly && !mine && !favorited && feedbackKind == null;
  // Taken from `readable`, because the board filter would drop global pins from other boards. It
  // is also worked out for later pages, so that pinned posts are left out there.
  const pinned = isUnfiltered ? readable.filter((post) => isPinned(post, boardType)) : [];
  const rest = matching
    .filter((post) => !pinned.includes(post))
    .filter((post) => !cursorId || isOlder(post, { id: cursorId, createdAt: createdAt ?? 0 }))
    .sort((a, b) => (isOlder(a, b) ? 1 : -1));
  // A missing size or 0 means 10, and a larger one is reduced to 10.
  const size = Math.min(pageSize || PAGE_SIZE, PAGE_SIZE);
  const page = rest.slice(0, size);
  return { posts: cursorId ? page : [...pinned, ...page], more: rest.length > size };
}
