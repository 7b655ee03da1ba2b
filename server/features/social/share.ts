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
import { facadeOf, guildOf, guilds, membersOf } from '../guild/guilds';
import { identifiedGears, modelOf } from '../inventory/identified-gear';
import { character } from '../player/character';
import { requireVoice, post } from './chat';

const LIFE_MS = 7 * DAY_MS;

/** What is shown: a record of its owner's, or for trinkets a kind of them. */
type ShareTarget = Pick<ShareCreateRequest, 'type' | 'refId' | 'cfgId'>;

/** What a card says without being opened. */
type SharedCard = Pick<
  ChatPb,
  'shareId' | 'shareType' | 'cfgId' | 'expireAt' | 'quality' | 'price' | 'currency' | 'message'
>;

interface Shareable<T> {
  /** Also asked when a card is opened: the thing may be gone by then. */
  find(owner: Player, target: ShareTarget): T | undefined;
  /** Refuses what its owner may not show. */
  card(thing: T, owner: Player): Partial<SharedCard>;
  /** What a reader sees. Unless this says otherwise, the thing is still to be had. */
  open(thing: T, reader: Player, owner: Player): Partial<ShareResolveResponse>;
}

const shareables = new Map<ShareType, Shareable<unknown>>();

/** Features tell here how their things are shown to others. */
export const shareable = <T>(type: ShareType, how: Shareable<T>) => void shareables.set(type, how);

interface Share {
  ownerId: string;
  target: ShareTarget;
  card: SharedCard;
}
const shares = defineWorldData<Record<string, Share>>('shares', () => ({}));

const isOver = ({ card }: Share) => card.expireAt! <= Date.now();

/** The card of something that a player has shown; nothing once its time is over. */
export function sharedCard(shareId?: string | null) {
  const share = ownEntry(shares(), shareId);
  return share && !isOver(share) ? share.card : undefined;
}

/** Opens something of the player's to others and answers with its card. */
export function share(owner: Player, { type, refId, cfgId }: ShareTarget): SharedCard {
  const target = { type, refId, cfgId };
  const how = shareables.get(type!);
  const thing = how?.find(owner, target);
  if (!how || !thing) return refuse(ErrorCode.SHARE_NOT_ALLOWED);
  for (const [id, old] of Object.entries(shares())) if (isOver(old)) delete shares()[id];
  const shareId = world().nextId();
  const card = { shareId, shareType: type, expireAt: Date.now() + LIFE_MS, ...how.card(thing, owner) };
  shares()[shareId] = { ownerId: owner.id, target, card };
  return card;
}

route(ShareCreateRequest, (player, { channel, toId, ...target }) => {
  requireVoice(player, { channel, toId });
  return ShareCreateResponse.create(post(player, { channel, toId }, share(player, target)));
});

route(ShareResolveRequest, (reader, { shareId }) => {
  const found = ownEntry(shares(), shareId);
  const owner = ownEntry(world().players, found?.ownerId);
  if (!found || isOver(found) || !owner) return refuse(ErrorCode.SHARE_NOT_FOUND);
  const { type } = found.target;
  const how = shareables.get(type!)!;
  const thing = how.find(owner, found.target);
  return ShareResolveResponse.create(
    thing
      ? { type, available: true, ...how.open(thing, reader, owner) }
      : { type, available: false, reason: AuctionEndReason.destroyed },
  );
});

shareable(ShareType.identifiedGear, {
  find: (owner, { refId }) => ownEntry(identifiedGears(owner), refId),
  card: (piece) => ({ cfgId: piece.cfgId, quality: modelOf(piece).quality }),
  open: (piece) => ({ gear: GearIdentifiedPb.create(piece) }),
});

/** The attributes of a hero with the buffs of its owner's guild, which a reader can't know. */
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

shareable(ShareType.hero, {
  find: (owner, { refId }) => ownEntry(heroes(owner), refId),
  card: ({ cfgId }) => ({ cfgId }),
  open(hero, _, owner) {
    const record = HeroPb.create(hero);
    return { hero: record, heroAttrs: heroAttrs(record, owner) };
  },
});

shareable(ShareType.mount, {
  find: (owner, { refId }) => ownEntry(mounts(owner), refId),
  card: ({ cfgId }) => ({ cfgId }),
  open: (mount) => ({ mount: MountPb.create(mount) }),
});

/** How many trinkets of a kind the owner has, in the bag or worn. */
const countTrinkets = (owner: Player, cfgId: number) =>
  (trinkets(owner)[cfgId] ?? 0) +
  [character(owner), ...Object.values(heroes(owner))].filter(({ trinket }) => trinket === cfgId).length;

shareable(ShareType.trinket, {
  find(owner, { cfgId }) {
    const count = cfgId ? countTrinkets(owner, cfgId) : 0;
    return count ? { cfgId, count } : undefined;
  },
  card: ({ cfgId }) => ({ cfgId }),
  open: (trinket) => ({ trinket: TrinketPb.create(trinket) }),
});

type Guild = NonNullable<ReturnType<typeof guildOf>>;

function joinRefusal(guild: Guild, reader: Player) {
  if (guildOf(reader)) return GuildJoinRefusal.alreadyMember;
  if (membersOf(guild).length >= resolve(GuildLevelConfig).getByExp(guild.exp).memberLimit)
    return GuildJoinRefusal.full;
  return satisfies(reader, joinCond(guild)) ? undefined : GuildJoinRefusal.conditionNotMet;
}

shareable(ShareType.guildInvite, {
  find: (_, { refId }) => ownEntry(guilds(), refId),
  card: (guild, owner) =>
    guildOf(owner) === guild
      ? { cfgId: guild.badge, message: guild.name }
      : refuse(ErrorCode.SHARE_NOT_ALLOWED),
  open(guild, reader) {
    const joinReason = joinRefusal(guild, reader);
    return {
      guild: GuildFacadePb.create(facadeOf(guild)),
      joinable: joinReason === undefined,
      joinReason,
    };
  },
});
