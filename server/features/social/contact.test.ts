/*
 * Tests friend requests, blocking, recommendations and daily gifts between two players, by sending
 * the same requests as a client. Each contact is stored once per player, so many checks compare
 * the lists of both sides after a single action. Refusals are checked by their error code, while
 * gifts that cannot be sent or taken just give an empty list.
 */
import { beforeEach, expect, test } from 'vitest';
import { UserDeleteRequest } from '@/net/messages';
import { CmdType, CondType, ContactType, ErrorCode } from '@/proto-enums';
import {
  ContactAcceptRequest,
  ContactAddRequest,
  type ContactAddResponse,
  ContactBlockRequest,
  ContactDeleteRequest,
  ContactListRequest,
  type ContactListResponse,
  ContactRecommendRequest,
  type ContactRecommendResponse,
  ContactRejectRequest,
  FriendshipListRequest,
  type FriendshipListResponse,
  FriendshipReceiveRequest,
  type FriendshipReceiveResponse,
  FriendshipSendRequest,
  type FriendshipSendResponse,
} from '@/social/contact/messages';
import { readCondValue } from '../../rules/conditions';
import { items } from '../../rules/owned';
import { type TestPlayer, addTestPlayer, createWorldWithPlayer } from '../../testing';

let ann: TestPlayer;
let bob: TestPlayer;

beforeEach(async () => {
  ann = await createWorldWithPlayer('Annabel');
  bob = await addTestPlayer('Robert');
});

/**
 * Reduces a contact list to its types, which is enough here because each player has at most one
 * contact.
 */
const typesOf = async ({ send }: TestPlayer) =>
  (await send<ContactListResponse>(ContactListRequest.create({}))).contacts!.map(({ type }) => type);
const idOf = (who: TestPlayer) => ({ playerId: who.player.id });
/**
 * Needs both steps: the request creates a pending contact on both sides, and only Bob, who
 * received it, can accept it.
 */
const befriend = async () => {
  await ann.send(ContactAddRequest.create(idOf(bob)));
  await bob.send(ContactAcceptRequest.create(idOf(ann)));
};

test('a friend request can only be accepted by the player who received it', async () => {
  await ann.send(ContactAddRequest.create(idOf(bob)));
  expect([await typesOf(ann), await typesOf(bob)]).toEqual([[ContactType.PENDING], [ContactType.PENDING]]);
  // Ann has a pending contact as well, but she is its initiator, so she cannot approve her own
  // request.
  await expect(ann.send(ContactAcceptRequest.create(idOf(bob)))).rejects.toMatchObject({
    code: ErrorCode.CONTACT_NOT_THE_APPROVER,
  });
  await bob.send(ContactAcceptRequest.create(idOf(ann)));
  expect([await typesOf(ann), await typesOf(bob)]).toEqual([[ContactType.FRIEND], [ContactType.FRIEND]]);
  // Accepting turned the contact into a friend, so there is no longer a request to reject.
  await expect(bob.send(ContactRejectRequest.create(idOf(ann)))).rejects.toMatchObject({
    code: ErrorCode.CONTACT_NOT_PENDING,
  });
  await ann.send(ContactDeleteRequest.create(idOf(bob)));
  expect([await typesOf(ann), await typesOf(bob)]).toEqual([[], []]);
});

test('players who send each other a friend request become friends', async () => {
  await ann.send(ContactAddRequest.create(idOf(bob)));
  const { results } = await bob.send<ContactAddResponse>(ContactAddRequest.create(idOf(ann)));
  // Bob sent an ordinary request, but the result is an acceptance, because Ann's request was
  // already waiting.
  expect(results!.results![0]!.type).toBe(CmdType.acceptContact);
  expect(await typesOf(ann)).toEqual([ContactType.FRIEND]);
});

test('a blocked player is no longer a friend and cannot send another friend request', async () => {
  await befriend();
  await ann.send(ContactBlockRequest.create(idOf(bob)));
  // Blocking removes the friendship from both lists, and then only Ann gets a new contact. Bob's
  // list doesn't show that he was blocked.
  expect([await typesOf(ann), await typesOf(bob)]).toEqual([[ContactType.BLOCKED], []]);
  await expect(bob.send(ContactAddRequest.create(idOf(ann)))).rejects.toMatchObject({
    code: ErrorCode.CONTACT_TARGET_IS_BLOCKED,
  });
  const known = await ann.send<ContactRecommendResponse>(ContactRecommendRequest.create({ cursor: 0 }));
  // Bob is the only other player, and he is left out because Ann has a contact for him, even
  // though it is a block.
  expect(known.contacts).toEqual([]);
  await ann.send(ContactDeleteRequest.create(idOf(bob)));
  // There is no `expect` here: the test fails if this request is still refused after Ann has
  // removed the block.
  await bob.send(ContactAddRequest.create(idOf(ann)));
});

test('deleted accounts are not recommended', async () => {
  const strangers = async () => {
    const request = ContactRecommendRequest.create({ cursor: 0 });
    return (await ann.send<ContactRecommendResponse>(request)).contacts!.map(({ playerId }) => playerId);
  };
  // Shows that Bob is recommended before the deletion, so the later check cannot pass for another
  // reason.
  expect(await strangers()).toContain(bob.player.id);
  await bob.send(UserDeleteRequest.create({}));
  expect(await strangers()).not.toContain(bob.player.id);
});

test('friends can send each other one gift a day', async () => {
  const send = () =>
    ann.send<FriendshipSendResponse>(FriendshipSendRequest.create({ playerIds: [bob.player.id] }));
  const take = () =>
    bob.send<FriendshipReceiveResponse>(FriendshipReceiveRequest.create({ playerIds: [ann.player.id] }));
  // They are not friends yet, so Bob is skipped without an error.
  expect((await send()).friendships).toEqual([]);
  await befriend();
  // Friendship alone gives nothing to take, because Ann has not sent a gift yet.
  expect((await take()).friendships).toEqual([]);
  expect((await send()).friendships).toHaveLength(1);
  expect((await send()).friendships).toEqual([]);
  // Two of the three attempts sent nothing and must not count, so the daily quest value is 1.
  expect(
    readCondValue(ann.player, {
      type: CondType.friendshipSent,
      valueId: `${CondType.friendshipSent}:dailyQuest`,
    }),
  ).toBe(1);
  expect((await take()).friendships![0]!.receivedAt).toBeGreaterThan(0);
  expect((await take()).friendships).toEqual([]);
  // Bob tried to take a gift three times, but only one attempt succeeded, so he owns one item.
  expect(items(bob.player)[10_017]).toBe(1);
  const list = await bob.send<FriendshipListResponse>(FriendshipListRequest.create({}));
  // Both attempts after the friendship began share one record for the direction from Ann to Bob.
  expect(list.friendships).toHaveLength(1);
});
