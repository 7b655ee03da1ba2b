/*
 * Checks the community store and service against a mocked server that answers only when a test
 * calls `respond`. This lets a test choose the order of the responses and so replay races, such as
 * a page that arrives after a switch of boards or a like given during a reload. A typical test
 * calls the store without waiting, picks the request by its type and index, responds, lets the
 * stores catch up with `settle`, and then compares the state. The tests share one store, so it has
 * to be emptied after each of them.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { NetError } from '@/net/net-error';
import { CommunityBoard, CommunityTargetType, ErrorCode } from '@/proto-enums';
import { CommunityService } from './community-service';
import { communityStore } from './community-store';
import { parseMediaIds } from './media/media-ids';
import * as m from './messages';
import { PostVisit } from './post/post-visit';
import { mockServer } from './testing';

const { announcement, general } = CommunityBoard;
/** JavaScript numbers can't represent this id exactly. */
const LARGE = '9007199254740993';

/**
 * Assigned anew before each test, so that an index such as `[0]` counts from the start of that
 * test.
 */
let requests: ReturnType<typeof mockServer>['requests'];
let defaultErrorHandler: ReturnType<typeof mockServer>['defaultErrorHandler'];

/** Waits until the stores have processed the responses. */
const settle = () => new Promise((done) => setImmediate(done));

beforeEach(() => {
  ({ requests, defaultErrorHandler } = mockServer());
});
// `onDispose` clears the list, the open post, the cooldowns and the search, but leaves the board
// as it is. Without the second call, the next test would start on the board of the previous one.
afterEach(() => {
  communityStore.dispose();
  communityStore.setBoardType(announcement);
});

/**
 * The creation time equals the id, so a cursor can be read off the post: '8' was created at 8.
 * Author '0' is the official one, which `prefetch` skips, so no players are looked up.
 */
const post = (id: string, changes: Partial<m.CommunityPostPb> = {}) =>
  m.CommunityPostPb.create({ id, createdAt: Number(id), authorId: '0', boardType: announcement, ...changes });
const page = (more: boolean, ...ids: string[]) => ({ posts: ids.map((id) => post(id)), more });
const shown = () => communityStore.list.posts.map(({ id }) => id);

test('a late page of the previous board does not appear on the next one', async () => {
  void communityStore.list.refresh();
  requests(m.CommunityPostListRequest)[0]!.respond(page(true, '9', '8'));
  await settle();
  // Sent before the switch, so it still asks for the old board, after post '8'.
  void communityStore.list.loadMore();
  communityStore.setBoardType(general);
  expect(shown()).toEqual([]);
  void communityStore.list.refresh();
  const [, late, next] = requests(m.CommunityPostListRequest);
  expect(late!.request).toMatchObject({ boardType: announcement, cursorId: '8', createdAt: 8 });
  late!.respond(page(false, '7'));
  await settle();
  // The late response must neither add post '7' nor end the loading state, which belongs to the
  // request for the new board.
  expect([shown(), communityStore.list.loading]).toEqual([[], true]);
  next!.respond(page(false, '20'));
  await settle();
  expect([shown(), communityStore.list.loading]).toEqual([['20'], false]);
});

test('after a failed search, the next page continues the posts that are still shown', async () => {
  const { list } = communityStore;
  void list.refresh();
  requests(m.CommunityPostListRequest)[0]!.respond(page(true, '9'));
  await settle();
  // The text changes at once, but the posts on the page still come from the list without a search.
  communityStore.setSearchQuery('drums');
  void list.refresh();
  requests(m.CommunityPostListRequest)[1]!.respond(null);
  await settle();
  void list.loadMore();
  // With 'drums' here, search results would be appended to posts that don't match the search.
  expect(requests(m.CommunityPostListRequest)[2]!.request).toMatchObject({ cursorId: '9', q: undefined });
});

test('ignores a post, and its comments, if another post was opened before the response', async () => {
  const first = communityStore.loadPost('1');
  const second = communityStore.loadPost('2');
  const [one, two] = requests(m.CommunityPostGetRequest);
  // Each `loadPost` also loads the player's role and waits for it, so both of these requests need
  // a response.
  for (const { respond } of requests(m.CommunityMeRequest)) respond({});
  // The responses arrive in reverse order: the newer load first, then the outdated one.
  two!.respond({ post: post('2', { commentCount: 4 }) });
  one!.respond({ post: post('1') });
  await settle();
  // Only post '2' gets as far as loading comments, and its load doesn't end before they have
  // arrived.
  requests(m.CommunityCommentListRequest)[0]!.respond({});
  expect([await first, await second, communityStore.currentPost?.id]).toEqual([false, true, '2']);

  communityStore.appendComment(m.CommunityCommentPb.create({ id: 'c1', postId: '1' }));
  expect(communityStore.comments).toEqual([]);
  communityStore.appendComment(m.CommunityCommentPb.create({ id: 'c2', postId: '2' }));
  // The comment on post '1' was ignored, and the one on post '2' raises its count from 4 to 5.
  expect([communityStore.comments.length, communityStore.currentPost?.commentCount]).toEqual([1, 5]);
});

test('keeps a like that was given while the post was reloading', async () => {
  communityStore.setCurrentPost(post('1'));
  const loaded = communityStore.loadPost('1');
  const toggle = communityStore.toggleCurrentPostLike();
  // The role request is still open, so the load can't finish yet, and the like falls into the time
  // of the reload.
  requests(m.CommunityPostGetRequest)[0]!.respond({
    post: post('1', { liked: false, likeCount: 0, title: 'New' }),
  });
  requests(m.CommunityLikeToggleRequest)[0]!.respond({ liked: true, likeCount: 1 });
  await toggle;
  requests(m.CommunityMeRequest)[0]!.respond({});
  await settle();
  requests(m.CommunityCommentListRequest)[0]!.respond({});
  await loaded;
  // The title comes from the loaded post, but the like from the toggle, whose response is newer
  // than the post's.
  expect(communityStore.currentPost).toMatchObject({ liked: true, likeCount: 1, title: 'New' });
});

test('shows the number of comments on the server after the player commented while the post was reloading', async () => {
  communityStore.setCurrentPost(post('1', { commentCount: 5 }));
  void communityStore.loadPost('1');
  communityStore.appendComment(m.CommunityCommentPb.create({ id: 'c1', postId: '1' }));
  // The new comment makes the local count 6 and marks it as changed during the load. The store
  // therefore drops the first response, with 8, and requests the post again. Nothing changes
  // during the second load, so its 9 is shown.
  for (const [index, commentCount] of [8, 9].entries()) {
    requests(m.CommunityPostGetRequest)[index]!.respond({ post: post('1', { commentCount }) });
    requests(m.CommunityMeRequest)[index]!.respond({});
    // The second pair of requests only exists once the first has been processed.
    await settle();
  }
  expect(communityStore.currentPost?.commentCount).toBe(9);
});

test('a visit does not fail if something else reloads the post and then the comments', async () => {
  communityStore.setCurrentPost(post('1'));
  const visit = new PostVisit('1');
  const loaded = visit.load();
  // Makes the visit's own load outdated. The visit must then go by the newer one.
  void communityStore.loadPost('1');
  for (const { respond } of requests(m.CommunityMeRequest)) respond({});
  for (const { respond } of requests(m.CommunityPostGetRequest)) respond({ post: post('1') });
  await settle();
  // Replaces the comment request that the reloaded post has just started. That one ends with
  // false, although nothing has failed.
  void communityStore.loadComments('1');
  for (const { respond } of requests(m.CommunityCommentListRequest)) {
    respond({});
    await settle();
  }
  await loaded;
  expect(visit.state).toBe('loaded');
});

test('a like only changes the post that it was given to', async () => {
  communityStore.setCurrentPost(post('1'));
  const toggle = communityStore.toggleCurrentPostLike();
  communityStore.setCurrentPost(post('2'));
  requests(m.CommunityLikeToggleRequest)[0]!.respond({ liked: true, likeCount: 3 });
  // The response belongs to post '1', which is no longer open, so `changePost` returns false and
  // post '2' stays as it was.
  expect([await toggle, communityStore.currentPost?.liked]).toEqual([false, undefined]);
});

test("combines image requests, loads each image once, and doesn't round large ids", async () => {
  // The id is a bare number in the JSON text. `JSON.parse` alone would turn it into
  // 9007199254740992.
  const mediaIds = `[${LARGE}]`;
  void communityStore.list.refresh();
  // Two posts share an image, so the first request contains two ids instead of three.
  const posts = [post('1', { mediaIds }), post('2', { mediaIds }), post('3', { mediaIds: '["5"]' })];
  requests(m.CommunityPostListRequest)[0]!.respond({ posts });
  await settle();
  const { media } = communityStore;
  void media.ensureMedia(['6', '5']);
  void media.ensureMedia(['7']);
  const [first, early] = requests(m.CommunityMediaGetRequest);
  // While the first request is running, further ids are collected instead of being requested at
  // once.
  expect(early).toBeUndefined();
  expect(first!.request.mediaIds).toEqual([LARGE, '5']);
  // Leaves out '5'. The next request contains it again, together with the waiting '6' and '7'.
  first!.respond({ media: [{ id: LARGE, url: 'a' }] });
  await settle();
  expect(media.mediaById.get(LARGE)?.url).toBe('a');
  expect(requests(m.CommunityMediaGetRequest)[1]!.request.mediaIds).toEqual(['6', '5', '7']);
});

test.each([
  [`[12, ${LARGE}]`, ['12', LARGE]],
  ['["34","x","a 5"]', ['34']],
  ['', []],
  ['[1.5]', []],
  ['[-3]', []],
  ['{}', []],
  ['12', []],
  ['not JSON', []],
])('reads the media ids in %j', (text, ids) => {
  expect(parseMediaIds(text)).toEqual(ids);
});

test('a new post contains its image ids as JSON text, and starts the cooldown for the next post', async () => {
  const draft = { boardType: general, content: 'Hi' };
  void CommunityService.createPost({ ...draft, mediaIds: [] });
  void CommunityService.createPost({ ...draft, mediaIds: [LARGE, '1'] });
  const [plain, pictured] = requests(m.CommunityPostCreateRequest);
  expect([plain!.request.mediaIds, pictured!.request.mediaIds]).toEqual([undefined, `["${LARGE}","1"]`]);
  plain!.respond({ post: post('5'), enableAt: Date.now() + 30_000 });
  await settle();
  // `enableAt` is a time in milliseconds, 30,000 from now, while `disable` counts seconds.
  expect(communityStore.disable).toBe(30);
  communityStore.startPostCooldown(0);
  expect(communityStore.disable).toBe(0);
});

test('a deleted post is not reported as an error', async () => {
  void CommunityService.getPost('1');
  const { errorHandler } = requests(m.CommunityPostGetRequest)[0]!.options!;
  await errorHandler!(new NetError(ErrorCode.COMMUNITY_POST_NOT_FOUND));
  expect(defaultErrorHandler).not.toHaveBeenCalled();
  // A different error must still reach the default handler.
  await errorHandler!(new NetError(ErrorCode.COMMUNITY_BANNED));
  expect(defaultErrorHandler).toHaveBeenCalledOnce();
});

test('accepts a translation without a source language', async () => {
  const translation = CommunityService.translate(CommunityTargetType.comment, '7', 'de-DE');
  requests(m.CommunityTranslateRequest)[0]!.respond({ content: 'Hallo', sourceLocale: '' });
  expect(await translation).toEqual({ content: 'Hallo', sourceLocale: undefined });
});
