/*
 * Defines the messages for sharing something in a chat and for looking up a share later. Creating
 * a share returns a chat message, while resolving takes only the id of the share and returns the
 * details of what was shared.
 */
import { GuildFacadePb } from '@/guild/messages';
import { HeroAttrsPb, HeroPb } from '@/hero/messages';
import { GearIdentifiedPb } from '@/inventory/identified-gear/messages';
import { MountPb } from '@/inventory/mount/messages';
import { TrinketPb } from '@/inventory/trinket/messages';
import { TeamArenaSummaryPb } from '@/modes/team-arena/messages';
import { boolean, number, record, request, response, text } from '@/net/record';
import type { AuctionEndReason, ChatChannel, GuildJoinRefusal, ShareType } from '@/proto-enums';
import { AuctionListingPb } from '@/shops/auction/messages';
import { ChatPb } from '../chat/messages';

/**
 * What is shared is named by `refId` or `cfgId`, depending on the type: a hero by the id of its
 * record, a trinket by its config id.
 */
export class ShareCreateRequest extends request('ShareCreateRequest', '/api/share/create', {
  channel: number<ChatChannel>('a'),
  toId: text('b'),
  type: number<ShareType>('c'),
  refId: text('d'),
  cfgId: number('e'),
}) {}
export class ShareCreateResponse extends response('ShareCreateResponse', {
  enableAt: number('a'),
  chat: record('b', () => ChatPb),
}) {}

export class ShareResolveRequest extends request('ShareResolveRequest', '/api/share/resolve', {
  shareId: text('a'),
}) {}
/**
 * One response serves all types of shares, so `type` has to be read first to know which of the
 * records matter.
 */
export class ShareResolveResponse extends response('ShareResolveResponse', {
  type: number<ShareType>('a'),
  available: boolean('b'),
  reason: number<AuctionEndReason>('c'),
  joinable: boolean('d'),
  joinReason: number<GuildJoinRefusal>('e'),
  teamArena: record('f', () => TeamArenaSummaryPb),
  guild: record('g', () => GuildFacadePb),
  gear: record('h', () => GearIdentifiedPb),
  hero: record('i', () => HeroPb),
  heroAttrs: record('j', () => HeroAttrsPb),
  mount: record('k', () => MountPb),
  trinket: record('l', () => TrinketPb),
  auctionListing: record('m', () => AuctionListingPb),
}) {}
