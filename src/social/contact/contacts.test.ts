import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  CmdAcceptContactResultPb,
  CmdAddContactResultPb,
  CmdDelContactResultPb,
  type CmdResultPb,
  CmdResultsPb,
} from '@/alias/cmd-results';
import { provide } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { ServerClock } from '@/core/server-clock';
import { setTranslation } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { NetError } from '@/net/net-error';
import { type RequestOptions, RsocketClient } from '@/net/rsocket-client';
import { PlayerPb } from '@/player/messages';
import { playerStore } from '@/player/player-store';
import { ContactType, ErrorCode } from '@/proto-enums';
import { ContactService } from './contact-service';
import { contactStore } from './contact-store';
import { friendshipStore } from './friendship-store';
import {
  ContactAcceptRequest,
  ContactListRequest,
  ContactPb,
  ContactRecommendPb,
  FriendshipListRequest,
  FriendshipPb,
  FriendshipReceiveRequest,
} from './messages';
import { ContactRecommendPool } from './recommend-pool';

const ME = '90000';
const NOW = Date.UTC(2026, 4, 10, 12);
const DAY = 86_400_000;
const { PENDING, FRIEND, BLOCKED } = ContactType;

const contact = (toId: number, type = FRIEND, initiator = ME) =>
  ContactPb.create({ id: `c${toId}`, toId: String(toId), initiator, type, createdAt: 1 });
const gift = (fromId: string | number, toId: string | number, sentAt: number, receivedAt = 0) =>
  FriendshipPb.create({ id: `${fromId}>${toId}`, fromId: `${fromId}`, toId: `${toId}`, sentAt, receivedAt });
const range = (count: number) => Array.from({ length: count }, (_, index) => 20_000 + index);

let served: ContactPb[];
let sentRequests: object[];
let refusal: ErrorCode | null;
const emitted = { notifier: vi.fn(), error: vi.fn() };
const offs: (() => void)[] = [];

beforeEach(async () => {
  vi.useFakeTimers({ now: NOW, toFake: ['Date'] });
  setTranslation(I18N_EN_US);
  served = [];
  sentRequests = [];
  refusal = null;
  const defaultErrorHandler = ({ code }: NetError) => eventBus.emit('error', code);
  provide(RsocketClient, {
    defaultErrorHandler,
    async request(request: object, _: unknown, options?: RequestOptions) {
      sentRequests.push(request);
      if (request instanceof ContactListRequest) return { contacts: served };
      if (refusal === null) return {};
      options?.onFailure?.(new NetError(refusal), true);
      await defaultErrorHandler(new NetError(refusal));
      return null;
    },
  } as unknown as RsocketClient);
  emitted.notifier.mockClear();
  emitted.error.mockClear();
  offs.push(eventBus.on('notifier', emitted.notifier), eventBus.on('error', emitted.error));
  playerStore.update(PlayerPb.create({ id: ME }));
  ServerClock.initialize(0, 0);
});
afterEach(() => {
  offs.splice(0).forEach((off) => off());
  for (const store of [contactStore, friendshipStore, playerStore]) store.dispose();
  vi.useRealTimers();
});

async function start(...contacts: ContactPb[]) {
  served = contacts;
  await contactStore.initialize();
  sentRequests = [];
}
const apply = (...results: CmdResultPb[]) => eventBus.emit('cmds', CmdResultsPb.create({ results }), 'none');

test('applies results in their order', async () => {
  await start(contact(1), contact(2, PENDING), contact(3, BLOCKED));
  const held = contactStore.contacts[1];
  await apply(
    CmdDelContactResultPb.create({ playerId: '1' }),
    CmdAddContactResultPb.create({ contact: ContactPb.create({ ...contact(1, PENDING), id: 'new' }) }),
    CmdAcceptContactResultPb.create({ contact: ContactPb.create({ ...contact(2), initiator: '2' }) }),
  );
  expect(contactStore.contacts.map(({ id, type }) => [id, type])).toEqual([
    ['c2', FRIEND],
    ['c3', BLOCKED],
    ['new', PENDING],
  ]);
  // Accepting a friend request only changes the type of the contact, not its initiator.
  expect([contactStore.contacts[0], held!.initiator]).toEqual([held, ME]);
  expect(['1', '3', '4'].map((id) => contactStore.contactType(id))).toEqual([PENDING, BLOCKED, null]);
  expect([emitted.notifier.mock.calls.length, contactStore.attention]).toEqual([0, false]);
});

test("shows a toast and a red dot for another player's friend request", async () => {
  await start();
  expect(contactStore.attention).toBe(false);
  await apply(CmdAddContactResultPb.create({ contact: contact(5, PENDING, '5') }));
  expect(emitted.notifier).toHaveBeenCalledExactlyOnceWith('success', 'New friend request received');
  expect(contactStore.attention).toBe(true);
});

test("a reload replaces the player's request with one that the other player has sent since", async () => {
  await start(contact(5, PENDING));
  served = [contact(5, PENDING, '5')];
  await contactStore.forceSyncData();
  expect(contactStore.attention).toBe(true);
});

test('with a full friend list, requests can be rejected but not accepted', async () => {
  await start(...range(50).map((id) => contact(id)), contact(5, PENDING, '5'));
  const applicant = contactStore.getContacts(PENDING)[0]!;
  expect(await ContactService.accept(applicant)).toBe(false);
  expect(emitted.error).toHaveBeenCalledExactlyOnceWith(ErrorCode.CONTACT_SELF_FRIEND_IS_FULL);
  expect(sentRequests).toEqual([]);
  expect(await ContactService.reject(applicant)).toBe(true);
});

test.each([
  ['CONTACT_NOT_PENDING', true],
  ['CONTACT_NOT_FOUND', false],
] as const)(
  'if accepting a friend request fails with %s, the contacts reload: %s',
  async (error, reloads) => {
    await start(contact(5, PENDING, '5'));
    refusal = ErrorCode[error];
    expect(await ContactService.accept(contactStore.contacts[0]!)).toBe(false);
    expect([sentRequests.length, sentRequests[0] instanceof ContactAcceptRequest]).toEqual([
      reloads ? 2 : 1,
      true,
    ]);
    expect(emitted.error).toHaveBeenCalledExactlyOnceWith(ErrorCode[error]);
  },
);

test.each([
  ['nobody has sent a gift', [], 0, { sent: false, offered: false, receivable: false }, true],
  ['the player has sent a gift', [gift(ME, 7, NOW)], 0, { sent: true, receivable: false }, false],
  [
    "the friend's gift can be accepted",
    [gift(ME, 7, NOW), gift(7, ME, NOW)],
    0,
    { offered: true, receivable: true },
    true,
  ],
  ['the daily limit is reached', [gift(ME, 7, NOW), gift(7, ME, NOW)], 50, { receivable: true }, false],
  [
    "the friend's gift was accepted today",
    [gift(ME, 7, NOW), gift(7, ME, NOW, NOW)],
    0,
    { received: true, receivable: false },
    false,
  ],
  [
    "the friend's gift was accepted yesterday",
    [gift(ME, 7, NOW), gift(7, ME, 1, NOW - DAY)],
    0,
    { offered: false, receivable: true },
    true,
  ],
])('updates the gift button and the red dot when %s', async (_, gifts, received, state, attention) => {
  await start(contact(7));
  friendshipStore.update([...gifts, ...range(received).map((id) => gift(id, ME, NOW, NOW))]);
  expect(friendshipStore.stateOf('7')).toMatchObject(state);
  expect(friendshipStore.attention).toBe(attention);
});

test('gifts can be sent again after the daily reset', async () => {
  await start(contact(7));
  friendshipStore.update([gift(ME, 7, NOW)]);
  vi.setSystemTime(NOW + DAY);
  ServerClock.initialize(0, 0);
  expect(friendshipStore.sendableIds).toEqual(['7']);
});

test.each([
  [45, 5],
  [50, 0],
])('after %i gifts today, %i more are accepted', async (received, taken) => {
  friendshipStore.update(range(received).map((id) => gift(id, ME, NOW, NOW)));
  const ids = range(10).map(String);
  expect(await ContactService.receiveFriendship(ids)).toBe(taken > 0);
  const sent = sentRequests.map((request) => (request as FriendshipReceiveRequest).playerIds);
  expect(sent).toEqual(taken ? [ids.slice(0, taken)] : []);
  expect(emitted.notifier).toHaveBeenCalledTimes(taken ? 0 : 1);
});

test.each([
  ['sent', gift(ME, 5, NOW), () => ContactService.sendFriendship(['5'])],
  ['received', gift(5, ME, NOW, NOW), () => ContactService.receiveFriendship(['5'])],
] as const)(
  'a gift that was %s on another device is marked after a useless tap',
  async (state, record, tap) => {
    await friendshipStore.initialize();
    const request = async (sent: object) => ({
      friendships: sent instanceof FriendshipListRequest ? [record] : [],
    });
    provide(RsocketClient, { request } as unknown as RsocketClient);
    await tap();
    await vi.waitFor(() => expect(friendshipStore.stateOf('5')[state]).toBe(true));
  },
);

test('recommends each player once, and stops after a page without new players', async () => {
  const players = range(14).map(String);
  const recommend = vi.spyOn(ContactService, 'recommend').mockImplementation(async (cursor) =>
    // Pages can overlap. Here, the second page repeats eight players.
    (cursor ? players.slice(4) : players.slice(0, 12)).map((playerId) =>
      ContactRecommendPb.create({ playerId, connectedAt: 5 }),
    ),
  );
  const pool = new ContactRecommendPool();
  const batches = [];
  for (let i = 0; i < 3; i++) {
    await pool.refresh();
    batches.push(pool.filtered);
  }
  expect(batches).toEqual([players.slice(0, 10), players.slice(10), []]);
  expect(recommend.mock.calls.length).toBeLessThan(6);
});

test('no longer recommends a player who was added or blocked in the player menu', async () => {
  await start();
  const ids = range(2).map(String);
  vi.spyOn(ContactService, 'recommend').mockResolvedValue(
    ids.map((playerId) => ContactRecommendPb.create({ playerId })),
  );
  const pool = new ContactRecommendPool();
  await pool.refresh();
  await apply(CmdAddContactResultPb.create({ contact: contact(Number(ids[0]), PENDING) }));
  expect(pool.filtered).toEqual([ids[1]]);
});
