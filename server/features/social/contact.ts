/*
 * Manages contacts between players and the daily gifts of friends. A relation is stored as two
 * separate records, one per player, so a friendship or request needs a write on both sides, while
 * a block exists only for the player who made it. Handlers check the limits and the current state
 * first, then change the records, push the change to the other player and return the caller's own
 * view in the response. Gifts live in world data, with one record per direction that is reused
 * each day. Whether a gift can be sent or received again depends on the times in that record.
 */
import {
  CmdAcceptContactResultPb,
  CmdAddContactResultPb,
  CmdBlockContactResultPb,
  CmdDelContactResultPb,
  CmdResultMessage,
  type CmdResultPb,
  CmdResultsPb,
} from '@/alias/cmd-results';
import { Calendar } from '@/core/calendar';
import { resolve } from '@/core/container';
import { CmdSource, CmdType, CondType, ContactType, ErrorCode } from '@/proto-enums';
import { cmdAddItem } from '@/rules/commands';
import { ContactConfig } from '@/social/contact/contact-config';
import {
  ContactAcceptRequest,
  ContactAcceptResponse,
  ContactAddRequest,
  ContactAddResponse,
  ContactBlockRequest,
  ContactBlockResponse,
  ContactDeleteRequest,
  ContactDeleteResponse,
  ContactListRequest,
  ContactListResponse,
  ContactPb,
  ContactRecommendPb,
  ContactRecommendRequest,
  ContactRecommendResponse,
  ContactRejectRequest,
  ContactRejectResponse,
  FriendshipListRequest,
  FriendshipListResponse,
  FriendshipPb,
  FriendshipReceiveRequest,
  FriendshipReceiveResponse,
  FriendshipSendMessage,
  FriendshipSendRequest,
  FriendshipSendResponse,
} from '@/social/contact/messages';
import { cmdCountAction } from '../../rules/action-counters';
import { apply } from '../../rules/engine';
import { push } from '../../wire/main-channel';
import { route } from '../../wire/routes';
import { isDeleted, connectionTimesOf } from '../../world/players';
import { refuse } from '../../world/refusal';
import { type Complete, type Player, definePlayerData, world, defineWorldData } from '../../world/world';
import { findPlayer } from '../player/player';

const { PENDING, FRIEND, BLOCKED } = ContactType;
const GIFT_ITEM = 10_017;
const RECOMMENDATIONS = 20;

/** Contacts by the id of the other player. */
const contacts = definePlayerData<Record<string, Complete<ContactPb>>>('contacts', () => ({}));
/** Gifts between friends, by `senderId-receiverId`. */
const gifts = defineWorldData<Record<string, Complete<FriendshipPb>>>('gifts', () => ({}));

/**
 * Gives the relation as `player` sees it, or null without a contact. The reverse can differ: after
 * a block, one side is `BLOCKED` and the other has nothing.
 */
export const contactTypeOf = (player: Player, other: Player) => contacts(player)[other.id]?.type ?? null;

const count = (player: Player, type: ContactType) =>
  Object.values(contacts(player)).filter((contact) => contact.type === type).length;
/**
 * The limit is the highest number allowed, so a list with exactly that many contacts is full. Each
 * type has its own limit.
 */
const isFull = (player: Player, type: ContactType) =>
  count(player, type) >= resolve(ContactConfig).cfg.limit[type];

/** Sends a changed contact to the other player. The player who caused the change receives it in the response. */
const pushContactChange = (player: Player, source: CmdSource, result: CmdResultPb) =>
  push(player, CmdResultMessage.create({ results: results(source, result) }));
const results = (source: CmdSource, result: CmdResultPb) =>
  CmdResultsPb.create({ source, results: [result] });

/**
 * Refuses the player's own id, so that no one can become a contact of themselves.
 */
function other(player: Player, id?: string | null) {
  const found = findPlayer(id);
  return found === player ? refuse(ErrorCode.BAD_REQUEST) : found;
}

/**
 * Writes one side only, so a mutual relation needs a second call with the players swapped. A
 * change of type keeps the id and the creation time, as when a request becomes a friendship. The
 * two sides have different ids. In that second call `initiator` must be passed, because its
 * default is the owner of the record.
 */
function setContact(player: Player, target: Player, type: ContactType, initiator = player) {
  const existing = contacts(player)[target.id];
  const id = existing?.id ?? world().nextId();
  const createdAt = existing?.createdAt ?? Date.now();
  return (contacts(player)[target.id] = { id, toId: target.id, initiator: initiator.id, type, createdAt });
}
/**
 * Builds the message from a copy of the record's fields. Call it after `setContact`, or it shows
 * the previous state.
 */
const recordOf = (player: Player, target: Player) => ContactPb.create({ ...contacts(player)[target.id] });

function deleteContact(player: Player, target: Player) {
  delete contacts(player)[target.id];
  return CmdDelContactResultPb.create({ type: CmdType.delContact, playerId: target.id });
}

/**
 * Checks both limits before the first write, so a refusal never leaves a one-sided friendship.
 * Accepting a request and answering it with another request both end here. The player who
 * completes the friendship becomes the initiator on both sides, replacing the sender of the
 * request.
 */
function befriend(player: Player, target: Player) {
  if (isFull(player, FRIEND)) refuse(ErrorCode.CONTACT_SELF_FRIEND_IS_FULL);
  if (isFull(target, FRIEND)) refuse(ErrorCode.CONTACT_TARGET_FRIEND_IS_FULL);
  setContact(player, target, FRIEND);
  setContact(target, player, FRIEND, player);
  const accepted = (who: Player, whom: Player) =>
    CmdAcceptContactResultPb.create({ type: CmdType.acceptContact, contact: recordOf(who, whom) });
  pushContactChange(target, CmdSource.ACCEPT_CONTACT, accepted(target, player));
  return results(CmdSource.ACCEPT_CONTACT, accepted(player, target));
}

route(ContactListRequest, (player) =>
  ContactListResponse.create({ contacts: Object.values(contacts(player)) }),
);

route(ContactAddRequest, (player, { playerId }) => {
  const target = other(player, playerId);
  const contact = contacts(player)[target.id];
  // Reads the target's record, because the player's own list doesn't show that the target has
  // blocked them.
  if (contactTypeOf(target, player) === BLOCKED) refuse(ErrorCode.CONTACT_TARGET_IS_BLOCKED);
  if (contact?.type === FRIEND) refuse(ErrorCode.CONTACT_IS_FRIEND);
  // The other player has already sent a friend request, so both become friends.
  if (contact?.type === PENDING && contact.initiator === target.id)
    return ContactAddResponse.create({ results: befriend(player, target) });
  // Requests from the target were handled above, so this one was sent earlier by the player.
  if (contact?.type === PENDING) refuse(ErrorCode.DUPLICATED_OPERATION);
  // Sent and received requests share this limit, and a request takes a place on both sides.
  if (isFull(player, PENDING) || isFull(target, PENDING)) refuse(ErrorCode.CONTACT_PENDING_IS_FULL);
  setContact(player, target, PENDING);
  // Both records name `player` as the initiator. Accepting and rejecting rely on this to tell the
  // receiver from the sender.
  setContact(target, player, PENDING, player);
  const added = (who: Player, whom: Player) =>
    CmdAddContactResultPb.create({ type: CmdType.addContact, contact: recordOf(who, whom) });
  pushContactChange(target, CmdSource.ADD_CONTACT, added(target, player));
  return ContactAddResponse.create({ results: results(CmdSource.ADD_CONTACT, added(player, target)) });
});

/**
 * Returns the player who sent the pending request. Accepting and rejecting share these checks, so
 * neither works for the player who made the request or after the request was answered.
 */
function requireFriendRequestSender(player: Player, id?: string | null) {
  const target = other(player, id);
  const contact = contacts(player)[target.id];
  if (!contact) refuse(ErrorCode.CONTACT_NOT_FOUND);
  if (contact.type !== PENDING) refuse(ErrorCode.CONTACT_NOT_PENDING);
  if (contact.initiator === player.id) refuse(ErrorCode.CONTACT_NOT_THE_APPROVER);
  return target;
}

route(ContactAcceptRequest, (player, { playerId }) =>
  ContactAcceptResponse.create({ results: befriend(player, requireFriendRequestSender(player, playerId)) }),
);

/** Removes the contact for both players. If one player has blocked the other, removes it only for `player`. */
function removeContact(player: Player, target: Player) {
  // `shared` is false if `player` has blocked the target, and undefined if the target has no
  // contact for `player`. In both cases the target's list stays as it is and no message is pushed.
  const shared = contactTypeOf(player, target) !== BLOCKED && contacts(target)[player.id];
  if (shared && shared.type !== BLOCKED)
    pushContactChange(target, CmdSource.DEL_CONTACT, deleteContact(target, player));
  return results(CmdSource.DEL_CONTACT, deleteContact(player, target));
}

route(ContactRejectRequest, (player, { playerId }) =>
  ContactRejectResponse.create({
    results: removeContact(player, requireFriendRequestSender(player, playerId)),
  }),
);

// Works for each type of contact: it ends a friendship, withdraws a request or lifts a block.
route(ContactDeleteRequest, (player, { playerId }) => {
  const target = other(player, playerId);
  if (!contacts(player)[target.id]) refuse(ErrorCode.CONTACT_NOT_FOUND);
  return ContactDeleteResponse.create({ results: removeContact(player, target) });
});

route(ContactBlockRequest, (player, { playerId }) => {
  const target = other(player, playerId);
  // Blocking a player who is already blocked takes no extra place, so it is allowed even when the
  // list is full.
  if (contactTypeOf(player, target) !== BLOCKED && isFull(player, BLOCKED))
    refuse(ErrorCode.CONTACT_BLOCKED_IS_FULL);
  // Removes the old relation on the other side as well and tells the target about it. The returned
  // results are not needed, since the response below has its own. This must come before
  // `setContact`, which would otherwise keep the id and creation time of the old contact.
  if (contacts(player)[target.id]) removeContact(player, target);
  const contact = ContactPb.create(setContact(player, target, BLOCKED));
  // The client applies these results in order: it removes `target` from its old list, such as the friends, and then
  // adds `target` to the blocked players.
  const deleted = CmdDelContactResultPb.create({ type: CmdType.delContact, playerId: target.id });
  const blocked = CmdBlockContactResultPb.create({ type: CmdType.blockContact, contact });
  return ContactBlockResponse.create({
    results: CmdResultsPb.create({ source: CmdSource.BLOCK_CONTACT, results: [deleted, blocked] }),
  });
});

// Lists the players who connected most recently first. The cursor is a connection time, and only
// earlier ones follow: with times of 300, 200 and 100, a cursor of 200 leaves 100. A cursor of 0
// starts at the top. A contact of any type, including a block, excludes a player.
route(ContactRecommendRequest, (player, { cursor }) => {
  const strangers = Object.values(world().players)
    .filter((each) => each !== player && !isDeleted(each) && !contacts(player)[each.id])
    .map((each) =>
      ContactRecommendPb.create({ playerId: each.id, connectedAt: connectionTimesOf(each).connectedAt }),
    )
    .filter(({ connectedAt }) => !cursor || connectedAt! < cursor)
    .sort((a, b) => b.connectedAt! - a.connectedAt!);
  return ContactRecommendResponse.create({ contacts: strangers.slice(0, RECOMMENDATIONS) });
});

/**
 * The order of the ids matters: two friends can have two records, one for each direction.
 */
const findGift = (from: Player, to: Player) => gifts()[`${from.id}-${to.id}`];
const createGift = (from: Player, to: Player) =>
  (gifts()[`${from.id}-${to.id}`] = {
    id: world().nextId(),
    fromId: from.id,
    toId: to.id,
    sentAt: 0,
    receivedAt: 0,
  });
/**
 * The set removes repeated ids, so naming a friend twice doesn't send or take two gifts. Players
 * who are not friends are dropped without an error, and missing ids give an empty list.
 */
const friendsAmong = (player: Player, ids?: readonly string[] | null) =>
  [...new Set(ids)].map(findPlayer).filter((each) => contactTypeOf(player, each) === FRIEND);

// Includes gifts in both directions. Ending a friendship doesn't delete its gifts, so those of
// former friends are listed too.
route(FriendshipListRequest, (player) =>
  FriendshipListResponse.create({
    friendships: Object.values(gifts()).filter(
      ({ fromId, toId }) => fromId === player.id || toId === player.id,
    ),
  }),
);

route(FriendshipSendRequest, (player, { playerIds }) => {
  const recipients = friendsAmong(player, playerIds).filter(
    (to) => !Calendar.isToday(findGift(player, to)?.sentAt),
  );
  // An existing record gets a new `sentAt` but keeps `receivedAt`, so sending again doesn't let
  // the friend take a second gift on the same day.
  const friendships = recipients.map((to) => {
    const gift = findGift(player, to) ?? createGift(player, to);
    gift.sentAt = Date.now();
    push(to, FriendshipSendMessage.create({ friendship: gift }));
    return FriendshipPb.create(gift);
  });
  // Counts the gifts that were really sent: if one of three friends already got a gift today, the
  // count rises by 2.
  const counted = recipients.length ? cmdCountAction(CondType.friendshipSent, recipients.length) : [];
  return FriendshipSendResponse.create({
    friendships,
    results: apply(player, CmdSource.FRIENDSHIP_SEND, counted),
  });
});

/** A friend has to send a gift only once. After that, the player can receive a gift from this friend every day. */
route(FriendshipReceiveRequest, (player, { playerIds }) => {
  // Gifts from all senders count towards the daily limit, including those from players who are no
  // longer friends.
  const received = Object.values(gifts()).filter(
    ({ toId, receivedAt }) => toId === player.id && Calendar.isToday(receivedAt),
  );
  const left = resolve(ContactConfig).cfg.friendshipReceiveDailyLimit - received.length;
  // Friends who have never sent a gift are skipped. The order of `playerIds` decides which gifts
  // fit: with a limit of 5 and 3 already received today, the first 2 that qualify are taken.
  const taken = friendsAmong(player, playerIds)
    .flatMap((from) => findGift(from, player) ?? [])
    .filter(({ receivedAt }) => !Calendar.isToday(receivedAt))
    .slice(0, left);
  // Must run before the response is created, so that the client sees the new time. It also blocks
  // these gifts for the rest of the day.
  for (const gift of taken) gift.receivedAt = Date.now();
  const gain = taken.length ? [cmdAddItem(GIFT_ITEM, taken.length)] : [];
  return FriendshipReceiveResponse.create({
    results: apply(player, CmdSource.FRIENDSHIP_RECEIVE, gain),
    friendships: taken.map((gift) => FriendshipPb.create(gift)),
  });
});
