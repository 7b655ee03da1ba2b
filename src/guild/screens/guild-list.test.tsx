// @vitest-environment jsdom
import '@/player/register';
import { runInAction } from 'mobx';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { provide } from '@/core/container';
import { mount, settle } from '@/kit/testing/mount';
import { ConnectionManager } from '@/net/connection-manager';
import { RsocketClient } from '@/net/rsocket-client';
import { playerStore } from '@/player/player-store';
import { GuildJoinRequest, GuildListByIdsRequest } from '../messages';
import { GuildListView } from './guild-list';

/** The required level of each guild on the server. */
let minLevels: Record<string, number>;

beforeEach(() => {
  const request = async (message: object) => {
    if (message instanceof GuildJoinRequest) return null;
    const ids = message instanceof GuildListByIdsRequest ? message.ids! : Object.keys(minLevels);
    return { guilds: ids.map((id) => ({ id, minLevel: minLevels[id] })), more: false };
  };
  provide(ConnectionManager, { connected: true } as ConnectionManager);
  provide(RsocketClient, { request } as unknown as RsocketClient);
  runInAction(() => (playerStore.level = 29));
});
afterEach(() => settle(() => playerStore.dispose()));

const joinButtons = () =>
  [...document.querySelectorAll('[data-testid=guild-entry]')].map((entry) => entry.querySelector('button')!);
const entries = () =>
  joinButtons().map((button) => [
    /Reach level.*\)/.exec(button.closest('[data-testid=guild-entry]')!.textContent)?.[0],
    button.disabled,
  ]);

test('players below the required level see it next to a disabled button', async () => {
  minLevels = { 1: 30, 2: 0 };
  await mount(<GuildListView />);
  expect(entries()).toEqual([
    ['Reach level 30(29/30)', true],
    [undefined, false],
  ]);
  await settle(() => runInAction(() => (playerStore.level = 30)));
  expect(entries()[0]).toEqual(['Reach level 30(30/30)', false]);
});

test('shows the current requirement after the server has refused a new member', async () => {
  minLevels = { 1: 20 };
  await mount(<GuildListView />);
  minLevels = { 1: 30 };
  await settle(() => joinButtons()[0]!.click());
  expect(entries()).toEqual([['Reach level 30(29/30)', true]]);
});
