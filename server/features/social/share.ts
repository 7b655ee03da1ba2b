/*
 * Lets players post their assets to a chat and lets others open them later. Each type of asset
 * registers handlers in one map; `share` uses them to find the asset and make its card, and the
 * resolve route uses them to find the asset again and show its current state. A share stores who
 * owns what, not a copy of the asset, while its card stays as it was when posted. Registration has
 * to happen before the first request for a type, which is otherwise refused.
 */
import { AttrDeltaPb } from '@/alias/attributes';
import { resolve } from '@/core/container';
import { ownEntry } from '@/core/own-entry';
import { DAY_MS } from '@/core/time-units';
import { joinCond } from '@/guild/join-cond';
import { GuildFacadePb } from '@/guild/messages';
import { GuildLevelConfig } from '@/guild/tables/guild-level';
import { calcCombatPower } from '@/hero/attributes/combat-power';
import { Hero } from '@/hero/hero';
import { calcHeroAttrs } from '@/hero/hero-attrs';
import { HeroAttrsPb, HeroPb } from '@/hero/messages';
import { GearIdentifiedPb } from '@/inventory/identified-gear/messages';
import { MountPb } from '@/inventory/mount/messages';
import { TrinketPb } from '@/inventory/trinket/messages';
import { AuctionEndReason, ErrorCode, GuildJoinRefusal, ShareType } from '@/proto-enums';
import type { ChatPb } from '@/social/chat/messages';
import {
  ShareCreateRequest,
  ShareCreateResponse,
  ShareResolveRequest,
  ShareResolveResponse,
} from '@/social/share/messages';
import { satisfies } from '../../rules/conditions';
import { heroes, mounts, trinkets } from '../../rules/owned';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, world, defineWorldData } from '../../world/world';
import { guildBuffRecords } from '../guild/guild-funds';
import { publicDataOf, guildOf, guilds, membersOf } from '../guild/guilds';
import { identifiedGears, modelOf } from '../inventory/identified-gear';
import { character } from '../player/character';
import { withoutLock } from '../player/player-view';
import { requireChatAccess, post } from './chat';

const EXPIRES_AFTER_MS = 7 * DAY_MS;

/** What a player shares, e.g. a hero. Trinkets have no `refId`, only a `cfgId`. */
type ShareTarget = Pick<ShareCreateRequest, 'type' | 'refId' | 'cfgId'>;

/** The data that the chat shows before a player opens the shared asset. */
type SharedCard = Pick<
  ChatPb,
  'shareId' | 'shareType' | 'cfgId' | 'expireAt' | 'quality' | 'price' | 'currency' | 'message'
>;

/**
 * `T` is whatever `find` returns. The other two methods receive that value, so they needn't handle
 * a missing asset.
 */
interface Shareable<T> {
  /** Called when the owner shares the asset, and each time a player opens it: the owner might have sold it. */
  find(owner: Player, target: ShareTarget): T | undefined;
  /** Refuses the request if the owner isn't allowed to share the asset. */
  createCard(asset: T, owner: Player): Partial<SharedCard>;
  /** Returns the response for a player who opens the shared asset. Its field `available` is true by default. */
  open(asset: T, reader: Player, owner: Player): Partial<ShareResolveResponse>;
}

/**
 * The asset type is lost here as `unknown`. That works because a value found by one entry is
 * passed on to the same entry's methods.
 */
const shareables = new Map<ShareType, Shareable<unknown>>();

export const registerShareable = <T>(type: ShareType, handlers: Shareable<T>) =>
  void shareables.set(type, handlers);

interface Share {
  ownerId: string;
  target: ShareTarget;
  card: SharedCard;
}
const shares = defineWorldData<Record<string, Share>>('shares', () => ({}));

const isExpired = ({ card }: Share) => card.expireAt! <= Date.now();

/**
 * Expired shares can remain stored until someone shares again, so the expiry has to be checked
 * here as well.
 */
export function findSharedCard(shareId?: string | null) {
  const share = ownEntry(shares(), shareId);
  return share && !isExpired(share) ? share.card : undefined;
}

export function share(owner: Player, { type, refId, cfgId }: ShareTarget): SharedCard {
  // Picks the three fields by name, so that other properties of the request don't end up in the
  // stored data.
  const target = { type, refId, cfgId };
  const handlers = shareables.get(type!);
  const asset = handlers?.find(owner, target);
  // A type without handlers and an asset that the owner doesn't have give the same error.
  if (!handlers || !asset) return refuse(ErrorCode.SHARE_NOT_ALLOWED);
  for (const [id, old] of Object.entries(shares())) if (isExpired(old)) delete shares()[id];
  const shareId = world().nextId();
  // The handler's fields come last so that they can replace a default such as `expireAt`. If
  // `createCard` refuses, nothing has been stored yet.
  const card = {
    shareId,
    shareType: type,
    expireAt: Date.now() + EXPIRES_AFTER_MS,
    ...handlers.createCard(asset, owner),
  };
  shares()[shareId] = { ownerId: owner.id, target, card };
  return card;
}

route(ShareCreateRequest, (player, { channel, toId, ...target }) => {
  // Comes first so that a player without access to the chat leaves no share behind.
  requireChatAccess(player, { channel, toId });
  return ShareCreateResponse.create(post(player, { channel, toId }, share(player, target)));
});

route(ShareResolveRequest, (reader, { shareId }) => {
  const found = ownEntry(shares(), shareId);
  const owner = ownEntry(world().players, found?.ownerId);
  if (!found || isExpired(found) || !owner) return refuse(ErrorCode.SHARE_NOT_FOUND);
  const { type } = found.target;
  // The `!` relies on `share`, which refuses types without handlers before it stores anything.
  const handlers = shareables.get(type!)!;
  const asset = handlers.find(owner, found.target);
  // The handler's fields follow `available: true`, so `open` can still report an asset that was
  // found as unavailable and give its own reason.
  return ShareResolveResponse.create(
    asset
      ? { type, available: true, ...handlers.open(asset, reader, owner) }
      : { type, available: false, reason: AuctionEndReason.destroyed },
  );
});

registerShareable(ShareType.identifiedGear, {
  find: (owner, { refId }) => ownEntry(identifiedGears(owner), refId),
  createCard: (gear) => ({ cfgId: gear.cfgId, quality: modelOf(gear).quality }),
  open: (gear) => ({ gear: GearIdentifiedPb.create(withoutLock(gear)) }),
});

/** The server calculates the attributes, because the clients of other players don't know the owner's guild buffs. */
function heroAttrs(record: HeroPb, owner: Player) {
  const attrs = calcHeroAttrs(Hero.fromPb(record), guildBuffRecords(owner));
  return HeroAttrsPb.create({
    playerId: owner.id,
    heroId: record.id,
    combatPower: calcCombatPower(attrs),
    attrs: attrs
      .getFinalList()
      .map(({ attr, type, value }) => AttrDeltaPb.create({ attr, delta: { type, value } })),
  });
}

registerShareable(ShareType.hero, {
  find: (owner, { refId }) => ownEntry(heroes(owner), refId),
  createCard: ({ cfgId }) => ({ cfgId }),
  open(hero, _, owner) {
    // The attributes are calculated from this same record, so the reader gets matching values
    // without the lock.
    const record = HeroPb.create(withoutLock(hero));
    return { hero: record, heroAttrs: heroAttrs(record, owner) };
  },
});

registerShareable(ShareType.mount, {
  find: (owner, { refId }) => ownEntry(mounts(owner), refId),
  createCard: ({ cfgId }) => ({ cfgId }),
  open: (mount) => ({ mount: MountPb.create(mount) }),
});

/** Includes trinkets that the character and heroes wear. */
const countTrinkets = (owner: Player, cfgId: number) =>
  (trinkets(owner)[cfgId] ?? 0) +
  [character(owner), ...Object.values(heroes(owner))].filter(({ trinket }) => trinket === cfgId).length;

registerShareable(ShareType.trinket, {
  find(owner, { cfgId }) {
    // A count of 0 must become `undefined`, because a trinket has no record of its own whose
    // absence would show that it is gone. With one in the bag and one worn by a hero, the count is
    // 2, and selling the first leaves the share available.
    const count = cfgId ? countTrinkets(owner, cfgId) : 0;
    return count ? { cfgId, count } : undefined;
  },
  createCard: ({ cfgId }) => ({ cfgId }),
  open: (trinket) => ({ trinket: TrinketPb.create(trinket) }),
});

type Guild = NonNullable<ReturnType<typeof guildOf>>;

/**
 * Returns the first reason that applies, or `undefined` if the reader can join. Membership of any
 * guild counts, not just of this one. A guild with a limit of 30 is full at 30 members.
 */
function joinRefusal(guild: Guild, reader: Player) {
  if (guildOf(reader)) return GuildJoinRefusal.alreadyMember;
  if (membersOf(guild).length >= resolve(GuildLevelConfig).getByExp(guild.exp).memberLimit)
    return GuildJoinRefusal.full;
  return satisfies(reader, joinCond(guild)) ? undefined : GuildJoinRefusal.conditionNotMet;
}

// `find` ignores the owner, and membership is checked just when the card is made. An invitation
// therefore stays open after the inviter has left, as long as the guild exists.
registerShareable(ShareType.guildInvite, {
  find: (_, { refId }) => ownEntry(guilds(), refId),
  createCard: (guild, owner) =>
    guildOf(owner) === guild
      ? { cfgId: guild.badge, message: guild.name }
      : refuse(ErrorCode.SHARE_NOT_ALLOWED),
  open(guild, reader) {
    const joinReason = joinRefusal(guild, reader);
    return {
      guild: GuildFacadePb.create(publicDataOf(guild)),
      joinable: joinReason === undefined,
      joinReason,
    };
  },
});
