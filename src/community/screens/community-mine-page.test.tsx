// @vitest-environment jsdom
import { observable, runInAction } from 'mobx';
import { useEffect } from 'react';
import { MemoryRouter, type NavigateFunction, useNavigate } from 'react-router-dom';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { DialogContainer } from '@/kit/dialog-container';
import { dialogManager } from '@/kit/dialog-manager';
import { mount, settle } from '@/kit/testing/mount';
import { ConnectionManager } from '@/net/connection-manager';
import { playerStore } from '@/player/player-store';
import { communityStore } from '../community-store';
import * as m from '../messages';
import { mockServer } from '../testing';
import { CommunityMinePage } from './community-mine-page';

// The rest of the module stays real. Only the sound is replaced, so clicks in these tests play
// nothing.
vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

const ME = '90000';
let requests: ReturnType<typeof mockServer>['requests'];
let connection: { connected: boolean };
let navigateInApp: NavigateFunction;

/**
 * Renders nothing. It hands the router's navigate function to `chooseTab`, which runs outside
 * React, and so it has to be mounted inside the router.
 */
function Navigation() {
  const navigate = useNavigate();
  useEffect(() => void (navigateInApp = navigate), [navigate]);
  return null;
}

beforeEach(() => {
  ({ requests } = mockServer());
  // Observable, so that a change of `connected` renders the page again and runs its load effect.
  connection = observable({ connected: true });
  provide(ConnectionManager, connection as ConnectionManager);
  vi.stubGlobal('matchMedia', () => ({ addEventListener() {}, removeEventListener() {} }));
  runInAction(() => (playerStore.id = ME));
});
// Dialogs, stores and the window's address are shared by the tests of this file. Without the
// reset, an open dialog or a chosen tab would carry over into the next test.
afterEach(() =>
  settle(() => {
    dialogManager.dismissAll();
    communityStore.dispose();
    playerStore.dispose();
    history.replaceState(null, '', '/');
  }),
);

const open = () =>
  mount(
    <MemoryRouter initialEntries={[ROUTES.TABS_COMMUNITY_MINE]}>
      <Navigation />
      <CommunityMinePage />
      <DialogContainer />
    </MemoryRouter>,
  );
/**
 * Answers the newest list request, because a change of tab or connection adds further requests to
 * the same log.
 */
const respondWithPosts = (...posts: object[]) =>
  settle(() => requests(m.CommunityPostListRequest).at(-1)!.respond({ posts }));
async function chooseTab(tab: string) {
  // `MemoryRouter` keeps its location to itself and leaves the window's address alone, so the tab
  // is written to both.
  const address = `${ROUTES.TABS_COMMUNITY_MINE}?tab=${tab}`;
  history.replaceState(null, '', address);
  await settle(() => navigateInApp(address));
}
async function confirmDeletion() {
  await settle(() => document.querySelector<HTMLElement>('[data-testid=dialog-confirm]')!.click());
  await settle(() => requests(m.CommunityPostDeleteRequest)[0]!.respond({}));
}

test('after a reconnection, requests images again that have not loaded', async () => {
  await open();
  await respondWithPosts({ id: '1', mediaIds: '[5]' });
  // After a null response, image 5 still has no record.
  await settle(() => requests(m.CommunityMediaGetRequest)[0]!.respond(null));
  // `canLoad` turns false and then true again, and the second change refreshes the list.
  for (const connected of [false, true])
    await settle(() => runInAction(() => Object.assign(connection, { connected })));
  await respondWithPosts({ id: '1', mediaIds: '[5]' });
  expect(requests(m.CommunityMediaGetRequest)).toHaveLength(2);
});

test('removes a deleted post from a tab that has loaded while the player was confirming', async () => {
  const { host, find } = await open();
  const post = { id: '1', authorId: ME, content: 'Hello' };
  await respondWithPosts(post);
  // The list of the new tab is requested but not answered yet. The page therefore still shows the
  // post of the previous tab, with its delete button.
  await chooseTab('1');
  await settle(() => find('[aria-label=Delete]')!.click());
  // The new list arrives with the same post while the dialog is open, so the deletion has to
  // remove the post from both lists.
  await respondWithPosts(post);
  await confirmDeletion();
  expect(host.textContent).not.toContain('Hello');
});

test('loads older posts when the player has deleted all loaded ones', async () => {
  const { host, find } = await open();
  // `more` is what makes the page load again once its only post has been deleted.
  await settle(() =>
    requests(m.CommunityPostListRequest)[0]!.respond({ posts: [{ id: '2', authorId: ME }], more: true }),
  );
  await settle(() => find('[aria-label=Delete]')!.click());
  await confirmDeletion();
  // The list is empty now but already loading again, so the message for an empty tab must not
  // appear in between.
  expect(host.textContent).not.toContain('You have not posted yet');
  await respondWithPosts({ id: '1', content: 'Hello' });
  expect(host.textContent).toContain('Hello');
});
