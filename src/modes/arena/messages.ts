/*
 * Declares the messages that the client and the server exchange for the solo arena. Each request
 * class holds its path and is followed by the class of its answer. Loading, joining and fighting
 * answer with an `ArenaPb`, while purchases and quest claims answer with `CmdResultsPb` only. The
 * letters of the fields are unique only within a class.
 */
import { BattlePb } from '@/alias/battle';
import { CmdResultsPb } from '@/alias/cmd-results';
import { CmdPb } from '@/alias/commands';
import {
  bytes,
  boolean,
  number,
  numbers,
  struct,
  record,
  records,
  request,
  response,
  text,
} from '@/net/record';

/**
 * `index` is the number that a challenge sends to choose this opponent. `mobId` matters only
 * without a `playerId`, which `getPlayerOrMob` checks first.
 */
export class ArenaRolePb extends struct('ArenaRolePb', {
  index: number('a'),
  /** Absent if the opponent is a mob group. */
  playerId: text('b'),
  mobId: number('c'),
  score: number('d'),
}) {}

export class ArenaPb extends struct('ArenaPb', {
  /** 0 if the player hasn't joined. */
  seasonId: number('a'),
  score: number('b'),
  rank: number('c'),
  dailyTimes: number('d'),
  seasonTimes: number('e'),
  roles: records('f', () => ArenaRolePb),
  questClaimed: numbers('g'),
}) {}

/**
 * Holds both sides of a fight, so the reader must first find out which side the player was on.
 * Fields can be null, and the replay rows then use 0 for scores and times.
 */
export class ArenaReplayPb extends struct('ArenaReplayPb', {
  id: text('a'),
  seasonId: number('b'),
  attackerId: text('c'),
  defenderId: text('d'),
  mobId: number('e'),
  /** `attackerScore` and `defenderScore` are score changes, e.g. -10. */
  attackerScore: number('f'),
  defenderScore: number('g'),
  createdAt: number('h'),
}) {}

export class ArenaDataRequest extends request('ArenaDataRequest', '/api/arena/data', {}) {}
export class ArenaDataResponse extends response('ArenaDataResponse', { arena: record('a', () => ArenaPb) }) {}

export class ArenaJoinRequest extends request('ArenaJoinRequest', '/api/arena/join', {}) {}
export class ArenaJoinResponse extends response('ArenaJoinResponse', { arena: record('a', () => ArenaPb) }) {}

export class ArenaChallengeRequest extends request('ArenaChallengeRequest', '/api/arena/challenge', {
  skip: boolean('a'),
  index: number('b'),
}) {}
/**
 * Without `results`, `fightForScore` shows no result dialog. Without a new score, it falls back to
 * the old one, so the change is 0.
 */
export class ArenaChallengeResponse extends response('ArenaChallengeResponse', {
  arena: record('a', () => ArenaPb),
  results: record('b', () => CmdResultsPb),
  battle: record('c', () => BattlePb),
}) {}

export class ArenaBuyTicketsRequest extends request('ArenaBuyTicketsRequest', '/api/arena/buy', {
  count: number('a'),
}) {}
export class ArenaBuyTicketsResponse extends response('ArenaBuyTicketsResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class ArenaShopBuyRequest extends request('ArenaShopBuyRequest', '/api/arena/shop/buy', {
  cfgId: number('a'),
  count: number('b'),
}) {}
export class ArenaShopBuyResponse extends response('ArenaShopBuyResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class ArenaQuestClaimRequest extends request('ArenaQuestClaimRequest', '/api/arena/quest/claim', {
  id: number('a'),
}) {}
export class ArenaQuestClaimResponse extends response('ArenaQuestClaimResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

/**
 * The list has only the facts for the rows. The battle record itself is requested by id when the
 * player watches a fight.
 */
export class ArenaReplayListRequest extends request('ArenaReplayListRequest', '/api/arena/replay/list', {}) {}
export class ArenaReplayListResponse extends response('ArenaReplayListResponse', {
  replays: records('a', () => ArenaReplayPb),
}) {}

export class ArenaReplayRequest extends request('ArenaReplayRequest', '/api/arena/replay', {
  id: text('a'),
}) {}
export class ArenaReplayResponse extends response('ArenaReplayResponse', {
  /** A compressed battle record. */
  data: bytes('a'),
}) {}

export class ArenaItemPb extends struct('ArenaItemPb', {
  discount: number('a'),
  gain: records('b', () => CmdPb),
  cost: records('c', () => CmdPb),
}) {}
