/*
 * Checks the life of a share: its owner posts it to a chat, another player opens it by its id, and
 * the answer changes once the asset is gone or the share has expired. The clock is faked and
 * stands still, so a test moves time on purpose, mostly through the `share` helper. Assets are
 * granted directly on the server, whereas shares, sales and guild changes mostly go through
 * requests.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DAY_MS } from '@/core/time-units';
import { GuildCreateRequest, GuildJoinRequest } from '@/guild/messages';
import { HeroDisassembleRequest } from '@/hero/messages';
import { GearIdentifiedSellRequest } from '@/inventory/identified-gear/messages';
import { MountSellRequest } from '@/inventory/mount/messages';
import { TrinketSellRequest } from '@/inventory/trinket/messages';
import {
  AssetType,
  AuctionCurrency,
  AuctionEndReason,
  ChatChannel,
  CmdSource,
  CmdType,
  ErrorCode,
  GuildJoinRefusal,
  Quality,
  ShareType,
} from '@/proto-enums';
import {
  AuctionCancelRequest,
  AuctionCreateRequest,
  type AuctionCreateResponse,
} from '@/shops/auction/messages';
import { ChatCreateRequest, ChatListRequest, type ChatListResponse } from '@/social/chat/messages';
import {
  ShareCreateRequest,
  type ShareCreateResponse,
  ShareResolveRequest,
  type ShareResolveResponse,
} from '@/social/share/messages';
import { apply } from '../../rules/engine';
import { heroes, mounts } from '../../rules/owned';
import { type TestPlayer, addTestPlayer, createWorldWithPlayer } from '../../testing';
import { FIRST_GUILD_ID } from '../guild/bot-guilds';
import { identifiedGears } from '../inventory/identified-gear';

let ann: TestPlayer;
let bob: TestPlayer;

beforeEach(async () => {
  ann = await createWorldWithPlayer('Annabel');
  bob = await addTestPlayer('Robert');
  // Faking starts after both players exist, and covers just `Date`, so real timers still work.
  vi.useFakeTimers({ toFake: ['Date'] });
  Object.assign(ann.player.profile, { level: 60, diamond: 100_000, gold: 1_000_000 });
  // No hero is granted here: the tests rely on new players already owning one.
  apply(ann.player, CmdSource.GM, [
    { type: CmdType.addIdentifiedGear, cfgId: 1033, quality: Quality.epic },
    { type: CmdType.addMount, cfgId: 10_003 },
    { type: CmdType.addTrinket, cfgId: 100_101, count: 2 },
  ]);
});
// As a hook, this restores the real clock even when a test fails.
afterEach(() => vi.useRealTimers());

/**
 * After a successful share, the clock jumps to the moment when the owner may post again, so a test
 * can share twice in a row. A refused share rejects before that and leaves the clock alone.
 */
async function share(owner: TestPlayer, target: object, to: object = { channel: ChatChannel.PUBLIC }) {
  const request = ShareCreateRequest.create({ ...to, ...target });
  const { chat, enableAt } = await owner.send<ShareCreateResponse>(request);
  vi.setSystemTime(enableAt!);
  return chat!;
}
const openShare = ({ send }: TestPlayer, shareId?: string | null) =>
  send<ShareResolveResponse>(ShareResolveRequest.create({ shareId }));

/**
 * Expects at least one record; the `!` hides an empty collection from the type checker.
 */
const first = <T>(records: Record<string, T>) => Object.values(records)[0]!;

// `target` and `sale` are functions because this table is built while the file loads, before
// `beforeEach` has created ann and her assets.
test.each([
  {
    name: 'a piece of gear',
    target: () => ({ type: ShareType.identifiedGear, refId: first(identifiedGears(ann.player)).id }),
    card: { cfgId: 1033, quality: Quality.epic },
    opened: { gear: { cfgId: 1033 } },
    sale: () => GearIdentifiedSellRequest.create({ ids: [first(identifiedGears(ann.player)).id] }),
  },
  {
    name: 'a hero',
    target: () => ({ type: ShareType.hero, refId: first(heroes(ann.player)).id }),
    card: { cfgId: 110_101 },
    opened: { hero: { cfgId: 110_101 }, heroAttrs: { combatPower: expect.any(Number) as number } },
    sale: () => HeroDisassembleRequest.create({ ids: [first(heroes(ann.player)).id] }),
  },
  {
    name: 'a mount',
    target: () => ({ type: ShareType.mount, refId: first(mounts(ann.player)).id }),
    card: { cfgId: 10_003 },
    opened: { mount: { cfgId: 10_003 } },
    sale: () => MountSellRequest.create({ cfgId: 10_003, count: 1 }),
  },
  {
    name: 'a trinket',
    target: () => ({ type: ShareType.trinket, cfgId: 100_101 }),
    card: { cfgId: 100_101 },
    opened: { trinket: { cfgId: 100_101, count: 2 } },
    // Both trinkets must go: with one left, the count would be 1 and the share would still be
    // available.
    sale: () => TrinketSellRequest.create({ cfgId: 100_101, count: 2 }),
  },
])('others can open $name until its owner no longer has it', async ({ target, card, opened, sale }) => {
  const { shareId } = await share(ann, target());
  const { chats } = await bob.send<ChatListResponse>(ChatListRequest.create({ channel: ChatChannel.PUBLIC }));
  // The array has to match in length too, so the share must be the single message in the channel.
  // `target()` still finds the asset, as the sale comes later.
  expect(chats).toMatchObject([{ shareId, shareType: target().type, ...card }]);
  expect(await openShare(bob, shareId)).toMatchObject({ available: true, ...opened });
  await ann.send(sale());
  // The share itself still exists after the sale, so opening it gives an answer with a reason
  // instead of an error.
  expect(await openShare(bob, shareId)).toMatchObject({
    available: false,
    reason: AuctionEndReason.destroyed,
  });
});

test("others can't see whether shared heroes and gear are locked", async () => {
  const [hero, gear] = [first(heroes(ann.player)), first(identifiedGears(ann.player))];
  // This sets the locks on the owner's own records, so the `false` values below can only come from
  // the view that is made for the reader.
  hero.locked = gear.locked = true;
  const sharedHero = await share(ann, { type: ShareType.hero, refId: hero.id });
  const sharedGear = await share(ann, { type: ShareType.identifiedGear, refId: gear.id });
  expect((await openShare(bob, sharedHero.shareId)).hero).toMatchObject({ id: hero.id, locked: false });
  expect((await openShare(bob, sharedGear.shareId)).gear).toMatchObject({ id: gear.id, locked: false });
});

test('refuses to share assets of others, to share too often, and to open an expired share', async () => {
  const target = { type: ShareType.hero, refId: first(heroes(ann.player)).id };
  // The id is valid but belongs to ann, and the server looks it up among bob's heroes, where it
  // finds nothing.
  await expect(share(bob, target)).rejects.toMatchObject({ code: ErrorCode.SHARE_NOT_ALLOWED });
  // The refused share didn't cost bob his turn, so this message goes through. It starts the same
  // wait that applies to shares, and the clock isn't moved afterwards.
  await bob.send(ChatCreateRequest.create({ channel: ChatChannel.PUBLIC, message: 'hello' }));
  // His own hero rules out the ownership error, which leaves the wait as the reason for the
  // refusal.
  const own = { type: ShareType.hero, refId: first(heroes(bob.player)).id };
  await expect(share(bob, own)).rejects.toMatchObject({ code: ErrorCode.OPERATION_TOO_FREQUENT });
  const { shareId } = await share(ann, target);
  // A share lasts seven days and counts as expired at the exact moment of its `expireAt`, so no
  // extra millisecond is needed.
  vi.setSystemTime(Date.now() + 7 * DAY_MS);
  await expect(openShare(bob, shareId)).rejects.toMatchObject({ code: ErrorCode.SHARE_NOT_FOUND });
});

test('a guild invitation says whether the reader can join', async () => {
  await ann.send(GuildCreateRequest.create({ name: 'Dawnguard', badge: 1004 }));
  // The id has to be read after the guild was created, because that request sets it.
  const refId = ann.player.profile.guildId;
  const { shareId, message, cfgId } = await share(
    ann,
    { type: ShareType.guildInvite, refId },
    { channel: ChatChannel.PRIVATE, toId: bob.player.id },
  );
  expect([message, cfgId]).toEqual(['Dawnguard', 1004]);
  expect(await openShare(bob, shareId)).toMatchObject({
    available: true,
    joinable: true,
    guild: { id: refId },
  });
  bob.player.profile.level = 60;
  await bob.send(GuildJoinRequest.create({ id: refId }));
  // The same share now gives another answer: whether the reader can join is worked out at each
  // opening, not stored with the invitation.
  expect(await openShare(bob, shareId)).toMatchObject({
    joinable: false,
    joinReason: GuildJoinRefusal.alreadyMember,
  });
  const eve = await addTestPlayer('Evelyn');
  // The guild exists, so it is found; the refusal comes from making the card, as eve isn't a
  // member.
  await expect(share(eve, { type: ShareType.guildInvite, refId })).rejects.toMatchObject({
    code: ErrorCode.SHARE_NOT_ALLOWED,
  });
  // Players must leave their guild before they can join another one.
  eve.player.profile.guildId = FIRST_GUILD_ID;
  expect(await openShare(eve, shareId)).toMatchObject({ joinReason: GuildJoinRefusal.alreadyMember });
});

test('an auction offer can be opened until it ends', async () => {
  Object.assign(ann.player.profile, { crystal: 50 });
  const { listing } = await ann.send<AuctionCreateResponse>(
    AuctionCreateRequest.create({
      assetType: AssetType.crystal,
      assetAmount: 5,
      currency: AuctionCurrency.gold,
      price: 900,
    }),
  );
  const target = { type: ShareType.auctionListing, refId: listing!.id };
  // Bob can't share the offer because it is ann's.
  await expect(share(bob, target)).rejects.toMatchObject({ code: ErrorCode.SHARE_NOT_ALLOWED });
  const { shareId, ...card } = await share(ann, target);
  // The card expires together with the listing instead of after the usual seven days, since fields
  // from the handler replace the defaults.
  expect(card).toMatchObject({ price: 900, currency: AuctionCurrency.gold, expireAt: listing!.expiresAt });
  expect(await openShare(bob, shareId)).toMatchObject({ auctionListing: { assetAmount: 5 } });
  await ann.send(AuctionCancelRequest.create({ listingId: listing!.id }));
  // The reason is `delisted` and not `destroyed`, so a cancelled offer must still be found and its
  // handler must report that it has ended.
  expect(await openShare(bob, shareId)).toMatchObject({
    available: false,
    reason: AuctionEndReason.delisted,
  });
});
