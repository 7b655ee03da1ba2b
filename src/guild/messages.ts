/*
 * Defines the records, requests and responses that the guild code exchanges with the server. Each
 * field has a short key that is unique within its record, and each request has its path. Stores
 * and services create a request and name the response class that belongs to it. Nested records are
 * given as functions, so their classes aren't looked up until such a function is called. The boss
 * messages are exported again at the end, so that users can import everything from here.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import {
  boolean,
  numberMap,
  number,
  struct,
  record,
  records,
  request,
  response,
  text,
  texts,
} from '@/net/record';
import type { ClassType, GuildPosition } from '@/proto-enums';
import { GuildBossClaimedPb, GuildBossPb } from './boss/messages';

/**
 * The full data of a guild. Unlike `GuildFacadePb`, it includes the notice.
 */
export class GuildPb extends struct('GuildPb', {
  id: text('a'),
  name: text('b'),
  level: number('c'),
  exp: number('d'),
  leaderId: text('e'),
  memberCount: number('f'),
  minLevel: number('g'),
  minCp: number('h'),
  notice: text('i'),
  badge: number('j'),
}) {}

/**
 * The shorter form for lists of guilds. Its keys match those of `GuildPb` only up to `h`: without
 * a notice, the badge has the key `i` here, but `j` there. Don't copy keys from one record to the
 * other.
 */
export class GuildFacadePb extends struct('GuildFacadePb', {
  id: text('a'),
  name: text('b'),
  level: number('c'),
  exp: number('d'),
  leaderId: text('e'),
  memberCount: number('f'),
  minLevel: number('g'),
  minCp: number('h'),
  badge: number('i'),
}) {}

/**
 * The player's own state in the guild, such as donations and boss challenges. Other members arrive
 * as `GuildMemberPb`, where the same fields can have other keys: `joinedAt` is `e` here and `c`
 * there.
 */
export class GuildPlayerPb extends struct('GuildPlayerPb', {
  playerId: text('a'),
  position: number<GuildPosition>('b'),
  bossId: text('c'),
  bossDamage: number('d'),
  joinedAt: number('e'),
  donateAt: number('f'),
  challengeTimes: number('g'),
  resetAt: number('h'),
  contribution: number('i'),
  joinedBossId: number('j'),
}) {}

/**
 * An entry of the member list. `GuildMemberStore` converts it to a `GuildMember` with default
 * values for absent fields.
 */
export class GuildMemberPb extends struct('GuildMemberPb', {
  playerId: text('a'),
  position: number<GuildPosition>('b'),
  joinedAt: number('c'),
  combatPower: number('d'),
  contribution: number('e'),
}) {}

export class GuildBuffPb extends struct('GuildBuffPb', { cfgId: number('a'), level: number('b') }) {}

/**
 * `GuildElectionStore` reads an absent election as a start time of 0 and no candidates.
 */
export class GuildElectionPb extends struct('GuildElectionPb', { createdAt: number('a'), ids: texts('b') }) {}

export class GuildLogPb extends struct('GuildLogPb', {
  id: text('a'),
  /** A JSON object as text. Its field `type` determines which other fields it has. */
  data: text('b'),
  createdAt: number('c'),
}) {}

export class GuildShopPb extends struct('GuildShopPb', {
  id: text('a'),
  playerId: text('b'),
  /** Number of purchases since the last reset, by goods id. */
  counts: numberMap('c'),
  resetAt: number('d'),
}) {}

export class GuildCreateRequest extends request('GuildCreateRequest', '/api/guild/create', {
  name: text('a'),
  badge: number('b'),
}) {}
/**
 * Contains the same guild, boss and player records as the answer to joining, plus the results of
 * the command.
 */
export class GuildCreateResponse extends response('GuildCreateResponse', {
  guild: record('a', () => GuildPb),
  boss: record('b', () => GuildBossPb),
  player: record('c', () => GuildPlayerPb),
  results: record('d', () => CmdResultsPb),
}) {}

export class GuildDataRequest extends request('GuildDataRequest', '/api/guild/data', {}) {}
/**
 * The only one of the three responses with guild, boss and player that also lists claims.
 */
export class GuildDataResponse extends response('GuildDataResponse', {
  guild: record('a', () => GuildPb),
  boss: record('b', () => GuildBossPb),
  player: record('c', () => GuildPlayerPb),
  claims: records('d', () => GuildBossClaimedPb),
}) {}

export class GuildJoinRequest extends request('GuildJoinRequest', '/api/guild/join', { id: text('a') }) {}
export class GuildJoinResponse extends response('GuildJoinResponse', {
  guild: record('a', () => GuildPb),
  boss: record('b', () => GuildBossPb),
  player: record('c', () => GuildPlayerPb),
}) {}

export class GuildQuitRequest extends request('GuildQuitRequest', '/api/guild/quit', {}) {}
/**
 * Has no fields, so the caller has to clear the guild data without help from the response.
 */
export class GuildQuitResponse extends response('GuildQuitResponse', {}) {}

/**
 * `minCp` comes before `minLevel` here, the reverse of their order in `GuildPb`. Mixing up the
 * keys would swap the two requirements without a type error, as both are numbers.
 */
export class GuildConfigRequest extends request('GuildConfigRequest', '/api/guild/config', {
  minCp: number('a'),
  minLevel: number('b'),
  notice: text('c'),
}) {}
/**
 * Returns the whole guild, whereas the responses for a new name or badge don't contain it.
 */
export class GuildConfigResponse extends response('GuildConfigResponse', {
  guild: record('a', () => GuildPb),
}) {}

export class GuildChangeNameRequest extends request('GuildChangeNameRequest', '/api/guild/name/change', {
  name: text('a'),
}) {}
/**
 * Carries only the results of the command. The new name has to be taken from the request.
 */
export class GuildChangeNameResponse extends response('GuildChangeNameResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class GuildChangeBadgeRequest extends request('GuildChangeBadgeRequest', '/api/guild/badge/change', {
  badge: number('a'),
}) {}
export class GuildChangeBadgeResponse extends response('GuildChangeBadgeResponse', {}) {}

export class GuildListRequest extends request('GuildListRequest', '/api/guild/list', {
  /** The number of guilds that the client already has. */
  index: number('a'),
}) {}
/**
 * `more` tells whether another request is worthwhile. If the client has 20 guilds, for example,
 * the next request has the `index` 20.
 */
export class GuildListResponse extends response('GuildListResponse', {
  guilds: records('a', () => GuildFacadePb),
  more: boolean('b'),
}) {}

/**
 * Needs no guild id, so the answer is about the guild that the player is in when the server
 * handles it. This is why `GuildMemberStore` compares the guild id before and after.
 */
export class GuildMembersRequest extends request('GuildMembersRequest', '/api/guild/members', {}) {}
export class GuildMembersResponse extends response('GuildMembersResponse', {
  members: records('a', () => GuildMemberPb),
}) {}

export class GuildPromoteRequest extends request('GuildPromoteRequest', '/api/guild/promote', {
  playerId: text('a'),
}) {}
/**
 * Like the responses for demoting, transferring and kicking out, it doesn't return the changed
 * member. The member list has to be adjusted or loaded again.
 */
export class GuildPromoteResponse extends response('GuildPromoteResponse', {}) {}

export class GuildDemoteRequest extends request('GuildDemoteRequest', '/api/guild/demote', {
  playerId: text('a'),
}) {}
export class GuildDemoteResponse extends response('GuildDemoteResponse', {}) {}

export class GuildTransferRequest extends request('GuildTransferRequest', '/api/guild/transfer', {
  playerId: text('a'),
}) {}
export class GuildTransferResponse extends response('GuildTransferResponse', {}) {}

/**
 * The path ends in `kick`, although the name says `KickOut`, so paths can't be derived from class
 * names.
 */
export class GuildKickOutRequest extends request('GuildKickOutRequest', '/api/guild/kick', {
  playerId: text('a'),
}) {}
export class GuildKickOutResponse extends response('GuildKickOutResponse', {}) {}

/**
 * Makes the player a candidate. The current election is read with `GuildElectionDataRequest`
 * instead, because this response is empty.
 */
export class GuildElectionRequest extends request('GuildElectionRequest', '/api/guild/election', {}) {}
export class GuildElectionResponse extends response('GuildElectionResponse', {}) {}

export class GuildElectionDataRequest extends request(
  'GuildElectionDataRequest',
  '/api/guild/election/data',
  {},
) {}
export class GuildElectionDataResponse extends response('GuildElectionDataResponse', {
  election: record('a', () => GuildElectionPb),
}) {}

export class GuildDonateRequest extends request('GuildDonateRequest', '/api/guild/donate', {
  cfgId: number('a'),
}) {}
/**
 * The results come first here, but last in `GuildCreateResponse`, so the keys of `player` differ.
 */
export class GuildDonateResponse extends response('GuildDonateResponse', {
  results: record('a', () => CmdResultsPb),
  player: record('b', () => GuildPlayerPb),
}) {}

/**
 * The path says `store`, while those for buying and refreshing say `shop`.
 */
export class GuildShopDataRequest extends request('GuildShopDataRequest', '/api/guild/store', {}) {}
export class GuildShopDataResponse extends response('GuildShopDataResponse', {
  shop: record('a', () => GuildShopPb),
}) {}

export class GuildShopBuyRequest extends request('GuildShopBuyRequest', '/api/guild/shop/buy', {
  cfgId: number('a'),
  count: number('b'),
}) {}
/**
 * Includes the updated shop, whose `counts` cover the purchase, besides the results of the
 * command.
 */
export class GuildShopBuyResponse extends response('GuildShopBuyResponse', {
  shop: record('a', () => GuildShopPb),
  results: record('b', () => CmdResultsPb),
}) {}

export class GuildShopRefreshRequest extends request(
  'GuildShopRefreshRequest',
  '/api/guild/shop/refresh',
  {},
) {}
export class GuildShopRefreshResponse extends response('GuildShopRefreshResponse', {
  shop: record('a', () => GuildShopPb),
  results: record('b', () => CmdResultsPb),
}) {}

export class GuildBuffListRequest extends request('GuildBuffListRequest', '/api/guild/buffs', {}) {}
export class GuildBuffListResponse extends response('GuildBuffListResponse', {
  buffs: records('a', () => GuildBuffPb),
}) {}

export class GuildBuffUpgradeRequest extends request('GuildBuffUpgradeRequest', '/api/guild/buff/upgrade', {
  cfgId: number('a'),
  /** The number of levels to add. */
  level: number('b'),
}) {}
/**
 * Returns just the one buff that was upgraded, while a reset returns a list of buffs.
 */
export class GuildBuffUpgradeResponse extends response('GuildBuffUpgradeResponse', {
  results: record('a', () => CmdResultsPb),
  buff: record('b', () => GuildBuffPb),
}) {}

/**
 * Names a class type instead of a single buff, so one request can affect several buffs.
 */
export class GuildBuffResetRequest extends request('GuildBuffResetRequest', '/api/guild/buff/reset', {
  classType: number<ClassType>('a'),
}) {}
export class GuildBuffResetResponse extends response('GuildBuffResetResponse', {
  results: record('a', () => CmdResultsPb),
  buffs: records('b', () => GuildBuffPb),
}) {}

/**
 * The two fields together are the position in the log from which `GuildLogStore` continues. They
 * come from its `CursorList`.
 */
export class GuildLogsRequest extends request('GuildLogsRequest', '/api/guild/logs', {
  id: text('a'),
  createdAt: number('b'),
}) {}
export class GuildLogsResponse extends response('GuildLogsResponse', {
  logs: records('a', () => GuildLogPb),
  more: boolean('b'),
}) {}

/**
 * Fetches several guilds at once. The response has no `more`, since the ids already limit it.
 */
export class GuildListByIdsRequest extends request('GuildListByIdsRequest', '/api/guild/list-by-ids', {
  ids: texts('a'),
}) {}
export class GuildListByIdsResponse extends response('GuildListByIdsResponse', {
  guilds: records('a', () => GuildFacadePb),
}) {}

export * from './boss/messages';
