/*
 * Defines the messages for creating, loading, viewing and changing players. `PlayerPb` is the full
 * record of the player who is signed in, and `PlayerViewPb` is the shorter one used for lists and
 * profiles. The messages for the character and VIP are exported from here too, so those modules
 * must not export the same name twice.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import { GuildBuffPb } from '@/guild/messages';
import { LineupPb } from '@/hero/lineup/messages';
import { HeroAttrsPb, HeroPb } from '@/hero/messages';
import { GearIdentifiedPb } from '@/inventory/identified-gear/messages';
import { MountPb } from '@/inventory/mount/messages';
import { boolean, number, struct, record, records, request, response, text, texts } from '@/net/record';
import { CharacterPb } from './character/messages';

/**
 * The expansion counts and `vipLevel` are what the bag capacities are calculated from.
 * `PlayerViewPb` has no expansion counts, so the capacities can't be calculated from a view.
 */
export class PlayerPb extends struct('PlayerPb', {
  id: text('a'),
  name: text('b'),
  tileId: number('c'),
  avatarId: number('d'),
  /** Total experience since level 1. */
  exp: number('e'),
  level: number('f'),
  vipExp: number('g'),
  vipLevel: number('h'),
  gold: number('i'),
  diamond: number('j'),
  combatPower: number('k'),
  heroExp: number('l'),
  /** "0" if the player has no guild. */
  guildId: text('m'),
  bountyPoint: number('n'),
  achievementPoint: number('o'),
  summonShard: number('p'),
  bagExpandTimes: number('q'),
  banUntil: number('r'),
  muteUntil: number('s'),
  connectedAt: number('t'),
  disconnectedAt: number('u'),
  createdAt: number('v'),
  gearBagExpandTimes: number('w'),
  crystal: number('x'),
}) {}

/**
 * The letters differ from those in `PlayerPb`: `level` is `e` here but `f` there. Data for one
 * class therefore can't be read with the other. `deleted` exists only in this one.
 */
export class PlayerViewPb extends struct('PlayerViewPb', {
  id: text('a'),
  deleted: boolean('b'),
  name: text('c'),
  avatarId: number('d'),
  level: number('e'),
  vipLevel: number('f'),
  combatPower: number('g'),
  /** "0" if the player has no guild. */
  guildId: text('h'),
  connectedAt: number('i'),
  disconnectedAt: number('j'),
}) {}

/**
 * Contains no name, avatar or level. `PlayerListRequest` gets those by id.
 */
export class PlayerRankPb extends struct('PlayerRankPb', { id: text('a'), combatPower: number('b') }) {}

export class PlayerCreateRequest extends request('PlayerCreateRequest', '/api/player/create', {
  name: text('a'),
  avatarId: number('b'),
}) {}
/**
 * Doesn't contain the new player. The full record comes with `PlayerDataResponse`.
 */
export class PlayerCreateResponse extends response('PlayerCreateResponse', {}) {}

export class PlayerDataRequest extends request('PlayerDataRequest', '/api/player/data', {}) {}
/**
 * The arrow function delays the access to `PlayerPb` until the type is needed, so modules with
 * messages can refer to each other.
 */
export class PlayerDataResponse extends response('PlayerDataResponse', {
  player: record('a', () => PlayerPb),
  serverStartedAt: number('b'),
}) {}

export class PlayerInitializedRequest extends request(
  'PlayerInitializedRequest',
  '/api/player/initialized',
  {},
) {}
export class PlayerInitializedResponse extends response('PlayerInitializedResponse', {}) {}

export class PlayerKeepaliveRequest extends request('PlayerKeepaliveRequest', '/api/player/keepalive', {}) {}
export class PlayerKeepaliveResponse extends response('PlayerKeepaliveResponse', {}) {}

export class PlayerListRequest extends request('PlayerListRequest', '/api/player/list', {
  ids: texts('a'),
}) {}
export class PlayerListResponse extends response('PlayerListResponse', {
  players: records('a', () => PlayerViewPb),
}) {}

export class PlayerViewRequest extends request('PlayerViewRequest', '/api/player/view', { id: text('a') }) {}
/**
 * Brings together what `CharacterRules.buildOf` needs for another player. The slots in `character`
 * contain only ids, so the pieces themselves come in `gears`, and likewise the mount in `mount`.
 * Guild buffs count only together with the `avatarId` of `player`.
 */
export class PlayerViewResponse extends response('PlayerViewResponse', {
  player: record('a', () => PlayerViewPb),
  lineup: record('b', () => LineupPb),
  heroes: records('c', () => HeroPb),
  attrs: records('d', () => HeroAttrsPb),
  character: record('e', () => CharacterPb),
  gears: records('f', () => GearIdentifiedPb),
  mount: record('g', () => MountPb),
  guildBuffs: records('h', () => GuildBuffPb),
}) {}

export class PlayerChangeNameRequest extends request('PlayerChangeNameRequest', '/api/player/change-name', {
  name: text('a'),
}) {}
export class PlayerChangeNameResponse extends response('PlayerChangeNameResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class PlayerChangeAvatarRequest extends request(
  'PlayerChangeAvatarRequest',
  '/api/player/change-avatar',
  { avatarId: number('a') },
) {}
/**
 * Returns nothing, unlike the response to a name change, which carries results. The new avatar is
 * known only from the request.
 */
export class PlayerChangeAvatarResponse extends response('PlayerChangeAvatarResponse', {}) {}

export class PlayerConvertCrystalRequest extends request(
  'PlayerConvertCrystalRequest',
  '/api/player/convert-crystal',
  { count: number('a') },
) {}
export class PlayerConvertCrystalResponse extends response('PlayerConvertCrystalResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export * from './character/messages';
export * from './vip/messages';
