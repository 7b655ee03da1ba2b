// @vitest-environment jsdom
import { runInAction } from 'mobx';
import { MemoryRouter } from 'react-router-dom';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { registerStoreStarter } from '@/core/store-tiers';
import { mount, settle, type } from '@/kit/testing/mount';
import { ConnectionManager } from '@/net/connection-manager';
import { playerStore } from '@/player/player-store';
import { BugStatus, CommunityBoard, FeatureRequestStatus, PinScope } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { playerCache } from '@/social/player/player-cache';
import { communityStore } from '../community-store';
import * as m from '../messages';
import { mockServer } from '../testing';
import { CommunityAuthorName } from './community-author-name';
import { CommunityPage } from './community-page';
import { CommunityMediaImages } from './media-gallery';
import { CommunityPostMeta } from './post-meta';

vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

const ME = '90000';
let requests: ReturnType<typeof mockServer>['requests'];

beforeEach(() => {
  ({ requests } = mockServer());
  // A plain object is enough, because no test here changes the connection while a page is mounted.
  provide(ConnectionManager, { connected: true } as ConnectionManager);
  registerStoreStarter(async () => true);
  runInAction(() => (playerStore.id = ME));
});
afterEach(async () => {
  // Spies on the player cache or the feature gate would otherwise still answer in the following
  // tests.
  vi.restoreAllMocks();
  await settle(() => {
    communityStore.dispose();
    // The page compares the store's board with its tab when it opens, so a board left over from
    // one test would change which requests the next one sees.
    communityStore.setBoardType(CommunityBoard.announcement);
    playerStore.dispose();
  });
});

// Each row has a title, the fields of the post and the expected badges in order. Both bug reports
// show "Confirmed", but only the player's own also shows the reward. An expiry of 1 lies long in
// the past, while the global pin in the last row has no expiry set and still counts.
test.each<[string, Partial<m.CommunityPostPb>, string[]]>([
  [
    'shows the reward of a bug report to its author',
    { authorId: ME, bugStatus: BugStatus.claimable },
    ['Confirmed', 'Claimable'],
  ],
  ['shows no reward to other players', { authorId: '1', bugStatus: BugStatus.claimed }, ['Confirmed']],
  ['hides an expired pin', { pinScope: PinScope.board, pinExpireAt: 1 }, []],
  [
    'shows several badges in a fixed order',
    {
      pinScope: PinScope.global,
      featured: true,
      locked: true,
      featureRequestStatus: FeatureRequestStatus.planned,
    },
    ['Pinned', 'Featured', 'Locked', 'Planned'],
  ],
])('%s', async (_, post, badges) => {
  const { host } = await mount(<CommunityPostMeta post={m.CommunityPostPb.create(post)} />);
  // The complete list of spans is compared, so an extra badge or a different order fails too.
  expect([...host.querySelectorAll('span')].map(({ textContent }) => textContent)).toEqual(badges);
});

// The rows follow the branches of `CommunityAuthorName`: the official id, data that hasn't loaded,
// a deleted player and a loaded name. Id 0 returns before the cache is read, so its player data
// doesn't matter.
test.each([
  ['0', {}, 'Official'],
  ['20001', { initialized: false }, 'As written'],
  ['20002', { initialized: true, deleted: true }, 'Deleted'],
  ['20003', { initialized: true, name: 'Ann' }, 'Ann'],
])('shows the name of author %s with the player data %o', async (id, known, name) => {
  // The row's data is spread last, so it overrides the defaults of a player without a name who
  // isn't deleted.
  vi.spyOn(playerCache, 'getPlayer').mockReturnValue({ name: '', deleted: false, ...known } as never);
  const { host } = await mount(<CommunityAuthorName playerId={id} fallbackName="As written" />);
  expect(host.textContent).toContain(name);
});

test('lists show nine thumbnails, and the post shows all images in full size', async () => {
  // Twelve records exceed the limit of nine. Id 0 is falsy and gets an empty thumbnail address, so
  // the compact view has to use its full image.
  const media = Array.from({ length: 12 }, (_, id) =>
    m.CommunityMediaPb.create({ id: `${id}`, url: `/${id}.webp`, thumbUrl: id ? `/${id}.thumb.webp` : '' }),
  );
  const sources = (host: Element) =>
    [...host.querySelectorAll('img')].map((image) => image.getAttribute('src'));
  const { host } = await mount(<CommunityMediaImages compact media={media} />);
  expect(sources(host)).toHaveLength(9);
  expect(sources(host).slice(0, 2)).toEqual(['/0.webp', '/1.thumb.webp']);
  // Without `compact`, nothing is cut off, so all twelve images remain.
  expect(sources((await mount(<CommunityMediaImages media={media} />)).host)).toHaveLength(12);
});

const open = (tab: string) =>
  mount(
    <MemoryRouter initialEntries={[`${ROUTES.TABS_COMMUNITY}?tab=${tab}`]}>
      <CommunityPage />
    </MemoryRouter>,
  );

test('a search stays when the board changes, until the player clears the field', async () => {
  // `open` sets only the location of the `MemoryRouter`, which doesn't touch the window's address,
  // so the tab is set here as well.
  history.replaceState(null, '', `${ROUTES.TABS_COMMUNITY}?tab=2`);
  const { find } = await open('2');
  await type(find<HTMLInputElement>('[type=search]')!, 'drums');
  await settle(() => find<HTMLFormElement>('form')!.requestSubmit());
  // A function, because the newest request has to be looked up again after each step.
  const last = () => requests(m.CommunityPostListRequest).at(-1)!.request;
  expect(last()).toMatchObject({ boardType: CommunityBoard.feedback, q: 'drums' });
  // The board changes in the store while the tab stays the same. The page's effect depends only on
  // the tab's board, so it doesn't switch back.
  await settle(() => {
    communityStore.setBoardType(CommunityBoard.general);
    void communityStore.list.refresh();
  });
  expect(last()).toMatchObject({ boardType: CommunityBoard.general, q: 'drums' });
  // Clearing the field is enough without a submit. The new request then has no `q` at all.
  await type(find<HTMLInputElement>('[type=search]')!, '');
  expect(last().q).toBeUndefined();
});

test('a search that finds as many posts as the board has shown also loads the next page', async () => {
  history.replaceState(null, '', `${ROUTES.TABS_COMMUNITY}?tab=1`);
  const { find, show } = await open('1');
  const last = () => requests(m.CommunityPostListRequest).at(-1)!;
  await settle(() => last().respond({ posts: [{ id: '1' }], more: true }));
  // One post with `more` set makes the page request what follows post 1, without scrolling.
  expect(last().request).toMatchObject({ cursorId: '1' });
  await type(find<HTMLInputElement>('[type=search]')!, 'drums');
  await settle(() => find<HTMLFormElement>('form')!.requestSubmit());
  // The search also finds exactly one post, so the number of posts is the same as before. The
  // request after post 2 shows that the page notices the new list although the count hasn't
  // changed.
  await settle(() => last().respond({ posts: [{ id: '2' }], more: true }));
  expect(last().request).toMatchObject({ cursorId: '2', q: 'drums' });
  // Otherwise, the page would load the posts again when the store is disposed.
  await show(null);
});

test('an unknown board opens the announcements, where players cannot write', async () => {
  history.replaceState(null, '', `${ROUTES.TABS_COMMUNITY}?tab=7`);
  const { find } = await open('7');
  // All list requests are compared, so a request for board 7 or a repeated one would fail the
  // test.
  expect(requests(m.CommunityPostListRequest).map(({ request }) => request.boardType)).toEqual([
    CommunityBoard.announcement,
  ]);
  expect([find('[type=search]'), find('[data-testid=community-compose]')]).toEqual([undefined, undefined]);
});

test('does not say that there are no posts before the posts have loaded for the next user', async () => {
  const { host, show } = await open('0');
  // An empty response is a finished load without posts, so here the message is right.
  await settle(() => requests(m.CommunityPostListRequest)[0]!.respond({}));
  expect(host.textContent).toContain('No posts yet');
  // The page is unmounted before the store is disposed. It then opens without a connection, so the
  // new list stays in its state before the first load.
  await show(null);
  communityStore.dispose();
  provide(ConnectionManager, { connected: false } as ConnectionManager);
  await open('0');
  expect(document.body.textContent).not.toContain('No posts yet');
});

test('shows a locked feature without sending requests', async () => {
  // With the gate closed, `Boards` is never mounted. The title still appears, because the locked
  // page shows the feature's name.
  vi.spyOn(FeatureGate, 'isEnabled').mockReturnValue(false);
  const { host } = await open('1');
  expect(host.textContent).toContain('Community');
  expect(requests(Object)).toEqual([]);
});
