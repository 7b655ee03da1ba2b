// @vitest-environment jsdom
import { observable, runInAction } from 'mobx';
import { useEffect } from 'react';
import { MemoryRouter, type NavigateFunction, useNavigate } from 'react-router-dom';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { locationStore } from '@/core/location-store';
import { ROUTES } from '@/core/routes';
import { mount, settle, type } from '@/kit/testing/mount';
import { ConnectionManager } from '@/net/connection-manager';
import { NetError } from '@/net/net-error';
import { BugStatus, CommunityBoard, CommunityRole, ErrorCode } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { communityStore } from '../community-store';
import * as m from '../messages';
import { reloadPost } from '../moderation/reload-post';
import { mockServer } from '../testing';
import { claimReward, deletePost } from './post-actions';
import { CommunityPostPage } from './post-page';
import { parseShareRefs } from './post-share-cards';

// Keeps the rest of the audio module and silences only `playSound`.
vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

/**
 * Replaced before each test, so the indexes used below count only the requests of the current
 * test.
 */
let requests: ReturnType<typeof mockServer>['requests'];
let navigateInApp: NavigateFunction;

/**
 * Hands the router's `navigate` to the tests, which run outside React and can't call the hook
 * themselves. It must be rendered inside the router.
 */
function Navigation() {
  const navigate = useNavigate();
  useEffect(() => void (navigateInApp = navigate), [navigate]);
  return null;
}

const addressOf = (id: string) => `${ROUTES.TABS_COMMUNITY_POST}?id=${id}`;
/**
 * The label isn't quoted in the selector, so it must be a single word such as `Translate`. The `!`
 * only affects the type: a missing element still gives null.
 */
const byLabel = (label: string) => document.querySelector<HTMLElement>(`[aria-label=${label}]`)!;
const byId = <E extends HTMLElement = HTMLElement>(id: string) =>
  document.querySelector<E>(`[data-testid=${id}]`)!;

beforeEach(() => {
  ({ requests } = mockServer());
  // The page loads a post only while connected. A plain object is enough as long as the connection
  // doesn't change during the test.
  provide(ConnectionManager, { connected: true } as ConnectionManager);
});
// All tests share this store, so what one test loaded must not reach the next.
afterEach(() => settle(() => communityStore.dispose()));

/**
 * Only opens the page. The requests stay pending until the test responds to them.
 */
const open = (id: string) =>
  mount(
    <MemoryRouter initialEntries={[addressOf(id)]}>
      <Navigation />
      <CommunityPostPage />
    </MemoryRouter>,
  );

/** Responds to the three requests that the page sends to load a post. */
async function respondWithPost(id: string, changes: object = {}) {
  // `changes` comes last, so it can override any of the defaults.
  const post = { id, boardType: CommunityBoard.general, authorId: '0', content: `Post ${id}`, ...changes };
  // `at(-1)` picks the newest request, so this helper also works for a second post or a reload.
  await settle(() => requests(m.CommunityMeRequest).at(-1)!.respond({ role: CommunityRole.none }));
  await settle(() => requests(m.CommunityPostGetRequest).at(-1)!.respond({ post }));
  // Has to come after the post, because the comments are not requested before it has arrived.
  await settle(() => requests(m.CommunityCommentListRequest).at(-1)!.respond({}));
}

/**
 * Makes the latest request for a post fail with the given code.
 */
async function failPostRequest(code: ErrorCode) {
  const { options, respond } = requests(m.CommunityPostGetRequest).at(-1)!;
  await settle(() => {
    // Reports the code before the empty response, so that the page already knows the reason when
    // the request ends.
    options!.onFailure!(new NetError(code), true);
    respond(null);
  });
}

// Leaves post 1 while a translation and a comment are still pending, and answers both only after
// post 2 has loaded.
test('late responses for one post do not appear on the next one', async () => {
  const { host } = await open('1');
  await respondWithPost('1');
  expect(host.textContent).toContain('Post 1');
  await settle(() => byLabel('Translate').click());
  // The spaces around the text show that it is trimmed before it is sent.
  await type(byId<HTMLTextAreaElement>('comment-text'), ' A comment ');
  await settle(() => byId('comment-send').click());

  await settle(() => navigateInApp(addressOf('2')));
  expect(host.textContent).not.toContain('Post 1');
  await respondWithPost('2');
  // This unsent text must survive the late response to the comment on post 1.
  await type(byId<HTMLTextAreaElement>('comment-text'), 'Another');

  const [comment] = requests(m.CommunityCommentCreateRequest);
  // The request was sent before the navigation, so it still belongs to post 1.
  expect(comment!.request).toMatchObject({ postId: '1', content: 'A comment', shareIds: [] });
  await settle(() => comment!.respond({ comment: { id: '9', postId: '1', content: 'A comment' } }));
  await settle(() => requests(m.CommunityTranslateRequest)[0]!.respond({ content: 'Beitrag 1' }));
  await settle(() => reloadPost('1'));
  // The two requests come from opening post 1 and post 2. Reloading post 1 adds none, because it
  // is no longer the current post.
  expect(requests(m.CommunityPostGetRequest)).toHaveLength(2);
  expect(host.textContent).toContain('Post 2');
  expect(host.textContent).not.toMatch(/Beitrag|A comment/);
  expect(byId<HTMLTextAreaElement>('comment-text').value).toBe('Another');
});

test('keeps only the new text if the player types while a comment is being sent', async () => {
  await open('1');
  await respondWithPost('1');
  const field = byId<HTMLTextAreaElement>('comment-text');
  await type(field, 'A comment');
  await settle(() => byId('comment-send').click());
  // The player goes on typing before the server has answered.
  await type(field, 'A comment and more');
  const [comment] = requests(m.CommunityCommentCreateRequest);
  // The server may omit the id of the post.
  await settle(() => comment!.respond({ comment: { id: '9', content: 'A comment' } }));
  expect(byId('community-comment').textContent).toContain('A comment');
  // Only the text that was sent, `A comment`, is cut from the start. The rest stays as typed,
  // including its leading space.
  expect(field.value).toBe(' and more');
});

test('the send button is enabled while a phone keyboard is still composing the first word', async () => {
  await open('1');
  await respondWithPost('1');
  const field = byId<HTMLTextAreaElement>('comment-text');
  // No `compositionend` follows, so the field is still composing when the button is checked.
  await settle(() => field.dispatchEvent(new CompositionEvent('compositionstart', { bubbles: true })));
  await type(field, 'Thanks');
  expect(byId<HTMLButtonElement>('comment-send').disabled).toBe(false);
});

// Post 1 is deleted in both cases. The id is that of the post in the address, so only the first
// case leads back to the board.
test.each([
  ['1', 1],
  ['2', 0],
])('a player who sees post %s when post 1 is deleted returns to the board %i times', async (id, times) => {
  const navigate = vi.fn();
  const stop = eventBus.on('navigateTo', navigate);
  // No page is mounted here, so the location that `deletePost` reads is set by hand.
  Object.assign(locationStore, { pathname: ROUTES.TABS_COMMUNITY_POST, search: `?id=${id}` });
  // Not awaited yet, because it can't finish before the response below.
  const deleted = deletePost('1', m.CommunityPostPb.create({ boardType: CommunityBoard.general }));
  await settle(() => requests(m.CommunityPostDeleteRequest)[0]!.respond({}));
  expect(await deleted).toBe(true);
  expect(navigate).toHaveBeenCalledTimes(times);
  // Otherwise the listener would stay on the shared event bus during later tests.
  stop();
});

test('shows that the reward was claimed on another device', async () => {
  // The post must be the current one, or `reloadPost` would do nothing after the failed claim.
  communityStore.setCurrentPost(m.CommunityPostPb.create({ id: '1', bugStatus: BugStatus.claimable }));
  const claimed = claimReward('1');
  await settle(() => requests(m.CommunityBugClaimRequest)[0]!.respond(null));
  await respondWithPost('1', { bugStatus: BugStatus.claimed });
  // The result is false because this claim failed, although the reloaded post shows the reward as
  // claimed.
  expect([await claimed, communityStore.currentPost?.bugStatus]).toEqual([false, BugStatus.claimed]);
});

test('shows a message if the post was deleted, and loads no comments', async () => {
  const { host } = await open('1');
  await settle(() => requests(m.CommunityMeRequest)[0]!.respond({}));
  await failPostRequest(ErrorCode.COMMUNITY_POST_NOT_FOUND);
  expect(host.textContent).toContain('Post not found');
  expect(requests(m.CommunityCommentListRequest)).toEqual([]);
});

test('can load a failed post again, and says "no comments" only after the comments have loaded', async () => {
  const { host } = await open('1');
  // The post fails before the role has loaded, so the page must cope with this order too.
  await failPostRequest(ErrorCode.ERROR);
  await settle(() => requests(m.CommunityMeRequest)[0]!.respond({}));
  expect(host.textContent).not.toContain('Post not found');
  await settle(() => byId('content-retry').click());
  // Index 1 is the request that the retry sent.
  await settle(() => requests(m.CommunityMeRequest)[1]!.respond({}));
  await settle(() =>
    requests(m.CommunityPostGetRequest)[1]!.respond({ post: { id: '1', content: 'Post 1' } }),
  );
  expect(host.textContent).toContain('Post 1');
  // The comments are still pending, so it isn't known yet whether there are any.
  expect(host.textContent).not.toContain('No comments yet');
  await settle(() => requests(m.CommunityCommentListRequest)[0]!.respond({}));
  expect(host.textContent).toContain('No comments yet');
});

test('reloading a post also reloads its comments', async () => {
  const { host } = await open('1');
  await respondWithPost('1');
  // Not awaited, because it needs the responses that follow.
  void reloadPost('1');
  await settle(() => requests(m.CommunityMeRequest)[1]!.respond({}));
  await settle(() => requests(m.CommunityPostGetRequest)[1]!.respond({ post: { id: '1', commentCount: 1 } }));
  const comments = [{ id: '9', postId: '1', content: 'A comment' }];
  await settle(() => requests(m.CommunityCommentListRequest)[1]!.respond({ comments }));
  expect(host.textContent).toContain('A comment');
});

test('keeps showing the comments while the post reloads after a reconnection', async () => {
  // Observable, unlike the default connection, so that the page reacts when it changes.
  const connection = observable({ connected: true });
  provide(ConnectionManager, connection as ConnectionManager);
  const { host } = await open('1');
  await respondWithPost('1');
  await settle(() => communityStore.appendComment({ id: '9', postId: '1', content: 'A comment' }));
  // Each change settles on its own. If both came at once, the page would never render as
  // disconnected and wouldn't load again.
  for (const connected of [false, true])
    await settle(() => runInAction(() => Object.assign(connection, { connected })));
  // The reload has started but has no response yet.
  expect(host.textContent).toContain('A comment');
  await respondWithPost('1', { liked: true });
  expect(byId('post-like').getAttribute('aria-pressed')).toBe('true');
});

test('sends no requests while the feature is locked', async () => {
  // Must be set before the page opens, because loading starts with the first render.
  const gate = vi.spyOn(FeatureGate, 'isEnabled').mockReturnValue(false);
  const { host } = await open('1');
  expect(requests(m.CommunityPostGetRequest)).toEqual([]);
  expect(host.textContent).toContain('Community');
  // Unlocks the feature again for the tests that follow.
  gate.mockRestore();
});

test('a locked post has no comment form, and an announcement shows no author', async () => {
  const { host } = await open('1');
  await respondWithPost('1', { locked: true, boardType: CommunityBoard.announcement, title: 'News' });
  // An announcement can't be deleted here by anyone, and a locked post has no field for comments.
  expect([byId('comment-text'), byLabel('Delete')]).toEqual([null, null]);
  expect(host.textContent).toContain('News');
  expect(host.textContent).not.toContain('Official');
});

test('shows the texts of players without interpreting markup', async () => {
  const { host } = await open('1');
  // An HTML tag, a bracket tag, a line break and a placeholder. Each would be missing or changed
  // in `textContent` if it were interpreted.
  const content = '<b>bold</b> [gold]x[/gold]\n{name}';
  await respondWithPost('1', { content });
  expect(host.textContent).toContain(content);
});

// Entries that aren't objects are dropped one by one, while text that isn't a JSON array gives an
// empty list.
test.each([
  ['[{"shareId":"7"},null,3]', [{ shareId: '7' }]],
  ['{"shareId":"7"}', []],
  ['not JSON', []],
  ['', []],
])('reads the shared assets in %j', (text, refs) => {
  expect(parseShareRefs(text)).toEqual(refs);
});
