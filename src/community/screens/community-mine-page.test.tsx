// @vitest-environment jsdom
import { observable, runInAction } from 'mobx';
import { MemoryRouter } from 'react-router-dom';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { mount, settle } from '@/kit/testing/mount';
import { ConnectionManager } from '@/net/connection-manager';
import { communityStore } from '../community-store';
import * as m from '../messages';
import { mockServer } from '../testing';
import { CommunityMinePage } from './community-mine-page';

vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

let requests: ReturnType<typeof mockServer>['requests'];
let connection: { connected: boolean };

beforeEach(() => {
  ({ requests } = mockServer());
  connection = observable({ connected: true });
  provide(ConnectionManager, connection as ConnectionManager);
});
afterEach(() => settle(() => communityStore.dispose()));

const open = () =>
  mount(
    <MemoryRouter initialEntries={[ROUTES.TABS_COMMUNITY_MINE]}>
      <CommunityMinePage />
    </MemoryRouter>,
  );
const respondWithPosts = (...posts: object[]) =>
  settle(() => requests(m.CommunityPostListRequest).at(-1)!.respond({ posts }));

test('after a reconnection, requests images again that have not loaded', async () => {
  await open();
  await respondWithPosts({ id: '1', mediaIds: '[5]' });
  await settle(() => requests(m.CommunityMediaGetRequest)[0]!.respond(null));
  for (const connected of [false, true])
    await settle(() => runInAction(() => Object.assign(connection, { connected })));
  await respondWithPosts({ id: '1', mediaIds: '[5]' });
  expect(requests(m.CommunityMediaGetRequest)).toHaveLength(2);
});
