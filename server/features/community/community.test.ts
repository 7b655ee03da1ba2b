/*
 * Checks the community board from a client's point of view: players send request messages, and the
 * tests compare the responses or the error codes of the refusals. Every test gets a new world with
 * two ordinary players and a moderator. The date is faked and stands still until a test moves it,
 * because the waiting time between posts depends on it. The helper that creates posts also moves
 * the date on, so tests can create several posts in a row.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import * as m from '@/community/messages';
import { MINUTE_MS } from '@/core/time-units';
import {
  BugStatus,
  CommunityBoard,
  CommunityPostType,
  CommunityRole,
  ContentState,
  ErrorCode,
  PinScope,
  Severity,
  ShareType,
} from '@/proto-enums';
import { heroes } from '../../rules/owned';
import { type TestPlayer, addTestPlayer, createWorldWithPlayer } from '../../testing';
import { community, setModerator } from './board';

const { general, feedback, announcement } = CommunityBoard;

let ann: TestPlayer;
let bob: TestPlayer;
let mod: TestPlayer;

beforeEach(async () => {
  ann = await createWorldWithPlayer('Annabel');
  bob = await addTestPlayer('Robert');
  mod = await addTestPlayer('Moderator');
  // Without this role, requests such as confirming a bug are refused with
  // COMMUNITY_MODERATOR_FORBIDDEN.
  setModerator(mod.player, true);
  // Only Date is replaced. Real timers keep running, so code that waits for a timeout still
  // finishes.
  vi.useFakeTimers({ toFake: ['Date'] });
});
// Otherwise the next test would create its world with the date that this test left behind.
afterEach(() => vi.useRealTimers());

/**
 * Posts to the general board unless the draft names another one. A refused request rejects at
 * `send`, so the date then stays where it is.
 */
async function createPost({ send }: TestPlayer, draft: object = {}) {
  const request = m.CommunityPostCreateRequest.create({ boardType: general, content: 'Hello', ...draft });
  const { post, enableAt } = await send<m.CommunityPostCreateResponse>(request);
  // The same player may post again from exactly this moment. It also gives successive posts
  // different creation times, which makes their order predictable.
  vi.setSystemTime(enableAt!);
  return post!;
}
/**
 * The feedback board needs a kind: without `feedbackKind` the request would be refused with
 * BAD_REQUEST.
 */
const reportBug = (testPlayer: TestPlayer) =>
  createPost(testPlayer, { boardType: feedback, feedbackKind: CommunityPostType.bug, content: 'It breaks' });
const readPost = async ({ send }: TestPlayer, { id }: { id?: string | null }) =>
  (await send<m.CommunityPostGetResponse>(m.CommunityPostGetRequest.create({ postId: id }))).post!;
const listPosts = ({ send }: TestPlayer, query: object) =>
  send<m.CommunityPostListResponse>(m.CommunityPostListRequest.create(query));
/**
 * Used with `toMatchObject`, so only the error code is compared and other properties of the error
 * don't matter.
 */
const refused = (code: keyof typeof ErrorCode) => ({ code: ErrorCode[code] });

test('a board is loaded in pages, and the first one starts with pinned posts', async () => {
  const own = await createPost(ann);
  // Ann's post is older than the three that follow. Without the pin it would come after them.
  await mod.send(m.CommunityPostPinRequest.create({ postId: own.id, pinScope: PinScope.board }));
  for (let n = 0; n < 3; n++) await createPost(bob, { content: `Number ${n}` });
  const seen: m.CommunityPostPb[] = [];
  // Loads pages until the server reports that there are no more. The last post received is the
  // cursor for the next page, and an empty `cursorId` asks for the first page.
  for (let more = true; more;) {
    const last = seen.at(-1);
    const page = await listPosts(ann, {
      boardType: general,
      cursorId: last?.id ?? '',
      createdAt: last?.createdAt ?? 0,
    });
    seen.push(...page.posts!);
    more = page.more!;
  }
  // A pinned post is also old enough to turn up on a later page by its date. The set would then be
  // smaller than the list.
  expect(new Set(seen.map(({ id }) => id)).size).toBe(seen.length);
  // The title and text of the official post belong to the sample data, so only its board is
  // checked. It is pinned globally and therefore appears on the general board too.
  const first = seen
    .slice(0, 4)
    .map(({ boardType, content }) => (boardType === general ? content : 'official'));
  expect(first).toEqual(['official', 'Hello', 'Number 2', 'Number 1']);
  // The search ignores case. Because it is a filter, the pinned posts are not put in front of the
  // result.
  const found = await listPosts(ann, { boardType: general, q: 'NUMBER 1' });
  expect(found.posts!.map(({ content }) => content)).toEqual(['Number 1']);
});

test('other players receive only the declared fields of a saved post', async () => {
  const { id } = await createPost(ann);
  // Writes a field directly into the saved post that the `Post` type doesn't declare. It must not
  // reach bob, even though the server stores it.
  Object.assign(
    community().posts.find((post) => post.id === id)!,
    { readers: [ann.player.id] },
  );
  const { posts } = await listPosts(bob, { boardType: general });
  const read = posts!.find((post) => post.id === id);
  expect(read).toMatchObject({ content: 'Hello' });
  expect(read).not.toHaveProperty('readers');
});

test('players can see which posts they have liked, added to their favorites or written', async () => {
  const post = await createPost(ann);
  await bob.send(m.CommunityFavoriteToggleRequest.create({ postId: post.id }));
  await bob.send(m.CommunityLikeToggleRequest.create({ postId: post.id }));
  // The count is the same for both players, but `liked` and `favorited` depend on who is asking.
  expect(await readPost(bob, post)).toMatchObject({ liked: true, likeCount: 1, favorited: true });
  expect(await readPost(ann, post)).toMatchObject({ liked: false, likeCount: 1, favorited: false });
  const ids = async (testPlayer: TestPlayer, query: object) =>
    (await listPosts(testPlayer, query)).posts!.map(({ id }) => id);
  expect(await ids(bob, { favorited: true })).toEqual([post.id]);
  expect([await ids(ann, { mine: true }), await ids(bob, { mine: true })]).toEqual([[post.id], []]);
});

// Follows a report through its states: open, claimable after the confirmation, then claimed.
// Requests that don't fit the current state or the sender are refused in between.
test('a confirmed bug report rewards its author once', async () => {
  const { id: postId } = await reportBug(ann);
  const claim = m.CommunityBugClaimRequest.create({ postId });
  await expect(ann.send(claim)).rejects.toMatchObject(refused('COMMUNITY_BUG_INVALID_STATUS'));
  const confirm = m.CommunityBugConfirmRequest.create({ postId, severity: Severity.high });
  await expect(bob.send(confirm)).rejects.toMatchObject(refused('COMMUNITY_MODERATOR_FORBIDDEN'));
  await mod.send(confirm);
  // A second confirmation must not grant a second reward.
  await expect(mod.send(confirm)).rejects.toMatchObject(refused('COMMUNITY_BUG_INVALID_STATUS'));
  await expect(bob.send(claim)).rejects.toMatchObject(refused('COMMUNITY_BUG_NOT_AUTHOR'));
  // The post can't be deleted before the reward is claimed.
  const erase = m.CommunityPostDeleteRequest.create({ postId });
  await expect(ann.send(erase)).rejects.toMatchObject(refused('COMMUNITY_BUG_INVALID_STATUS'));
  // Read just before the claim, so that the difference contains nothing but the reward: 200
  // diamonds for a bug of high severity.
  const before = ann.player.profile.diamond;
  const { post } = await ann.send<m.CommunityBugClaimResponse>(claim);
  expect([post!.bugStatus, ann.player.profile.diamond - before]).toEqual([BugStatus.claimed, 200]);
  await expect(ann.send(claim)).rejects.toMatchObject(refused('COMMUNITY_BUG_INVALID_STATUS'));
  // The same request was refused while the reward was waiting. Now that the status is `claimed`,
  // the author can delete the post.
  await ann.send(erase);
  await expect(readPost(ann, post!)).rejects.toMatchObject(refused('COMMUNITY_POST_NOT_FOUND'));
});

test('a hidden post is only visible to its author and moderators', async () => {
  const post = await createPost(ann);
  await mod.send(m.CommunityPostHideRequest.create({ postId: post.id, hidden: true }));
  expect((await readPost(ann, post)).status).toBe(ContentState.hidden);
  // Bob gets the same error as for a post that doesn't exist, so the answer doesn't reveal that it
  // is hidden.
  await expect(readPost(bob, post)).rejects.toMatchObject(refused('COMMUNITY_POST_NOT_FOUND'));
  await mod.send(m.CommunityPostHideRequest.create({ postId: post.id, hidden: false }));
  expect((await readPost(bob, post)).status).toBe(ContentState.visible);
});

test('comments are counted and sorted by time, and a locked post accepts no new ones', async () => {
  const { id: postId } = await createPost(ann);
  const comment = (testPlayer: TestPlayer, content: string) =>
    testPlayer.send<m.CommunityCommentCreateResponse>(
      m.CommunityCommentCreateRequest.create({ postId, content, shareIds: [] }),
    );
  await comment(bob, 'first');
  // The date hasn't moved since bob's first comment. Ann can still comment at the same moment,
  // because the waiting time applies to each player separately.
  await expect(comment(bob, 'too soon')).rejects.toMatchObject(refused('OPERATION_TOO_FREQUENT'));
  await comment(ann, 'second');
  await mod.send(m.CommunityPostLockRequest.create({ postId, locked: true }));
  // The lock applies to moderators as well.
  await expect(comment(mod, 'late')).rejects.toMatchObject(refused('COMMUNITY_POST_LOCKED'));
  const { comments } = await bob.send<m.CommunityCommentListResponse>(
    m.CommunityCommentListRequest.create({ postId }),
  );
  expect(comments!.map(({ content, authorName }) => `${authorName}: ${content}`)).toEqual([
    'Robert: first',
    'Annabel: second',
  ]);
  // The two refused comments are not counted.
  expect((await readPost(ann, { id: postId })).commentCount).toBe(2);
});

test('a post contains the data of the hero that its author shares', async () => {
  // A new player already owns at least one hero, and the first one is shared.
  const [refId] = Object.keys(heroes(ann.player));
  const target = m.CommunityShareCreateRequest.create({ type: ShareType.hero, refId });
  const { shareId } = await ann.send<m.CommunityShareCreateResponse>(target);
  const post = await createPost(ann, { shareIds: [shareId] });
  // `shareRefs` is a JSON string, so it is parsed before the comparison.
  expect(JSON.parse(post.shareRefs!)).toMatchObject([{ shareId, shareType: ShareType.hero, cfgId: 110101 }]);
});

test.each<[string, object, keyof typeof ErrorCode]>([
  ['an announcement', { boardType: announcement }, 'COMMUNITY_BOARD_FORBIDDEN'],
  ['feedback without a kind', { boardType: feedback }, 'BAD_REQUEST'],
  ['an empty text', { content: '  ' }, 'BAD_REQUEST'],
  ['a text that is too long', { content: '字'.repeat(2001) }, 'BAD_REQUEST'],
  ['an unknown picture', { mediaIds: '["9007199254740993"]' }, 'COMMUNITY_MEDIA_NOT_FOUND'],
  ['an unknown share', { shareIds: ['1'] }, 'SHARE_NOT_FOUND'],
])('refuses %s', async (_, draft, code) => {
  // Each draft replaces some fields of a valid post, so the refusal comes from the fields that are
  // named here.
  await expect(createPost(ann, draft)).rejects.toMatchObject(refused(code));
  // A refused draft must not leave a post behind.
  expect((await listPosts(ann, { mine: true })).posts).toEqual([]);
});

test('players can post once a minute and see when the next post is possible', async () => {
  const { createdAt } = await createPost(ann);
  // `createPost` has already moved the date to the end of the waiting time. This moves it back to
  // one millisecond before that.
  vi.setSystemTime(createdAt! + MINUTE_MS - 1);
  await expect(createPost(ann)).rejects.toMatchObject(refused('OPERATION_TOO_FREQUENT'));
  const me = await ann.send<m.CommunityMeResponse>(m.CommunityMeRequest.create({}));
  // The refused attempt doesn't extend the waiting time: it still counts from the post that was
  // accepted.
  expect(me).toMatchObject({ role: CommunityRole.none, postEnableAt: createdAt! + MINUTE_MS });
});
