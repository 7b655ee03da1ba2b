/*
 * Defines what the bounty feature sends and receives: the quest record, and a request and response
 * pair each for loading, refreshing, starting and claiming. The letters are the field keys, and
 * they are assigned per message: `results` is "a" after a claim, "b" after a start and "c" after a
 * refresh. Changing a key breaks the exchange, while a property can be renamed together with its
 * uses.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import {
  boolean,
  number,
  numbers,
  struct,
  record,
  records,
  request,
  response,
  text,
  texts,
} from '@/net/record';
import type { FactionType } from '@/proto-enums';

/**
 * `BountyQuest` replaces missing fields with empty values or 0. `heroes` holds hero ids, not
 * config ids.
 */
export class BountyQuestPb extends struct('BountyQuestPb', {
  id: text('a'),
  cfgId: number('b'),
  factions: numbers<FactionType>('c'),
  heroes: texts('d'),
  /** 0 or missing before the quest starts. */
  startAt: number('e'),
}) {}

/** Costs diamonds if the quest isn't finished. */
export class BountyClaimRequest extends request('BountyClaimRequest', '/api/bounty/claim', {
  id: text('a'),
}) {}
/**
 * Contains no quest, so the service removes the claimed one from the store by the id it sent.
 */
export class BountyClaimResponse extends response('BountyClaimResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class BountyDataRequest extends request('BountyDataRequest', '/api/bounty/data', {}) {}
export class BountyDataResponse extends response('BountyDataResponse', {
  refreshTimes: number('a'),
  quests: records('b', () => BountyQuestPb),
}) {}

export class BountyRefreshRequest extends request('BountyRefreshRequest', '/api/bounty/refresh', {
  diamond: boolean('a'),
}) {}
/**
 * `quests` replaces only the quests that haven't been started. The store keeps the started ones
 * itself.
 */
export class BountyRefreshResponse extends response('BountyRefreshResponse', {
  refreshTimes: number('a'),
  quests: records('b', () => BountyQuestPb),
  results: record('c', () => CmdResultsPb),
}) {}

export class BountyStartRequest extends request('BountyStartRequest', '/api/bounty/start', {
  id: text('a'),
  heroIds: texts('b'),
}) {}
/**
 * The returned quest carries the heroes and the start time. Merging it into the store is what
 * makes these heroes busy.
 */
export class BountyStartResponse extends response('BountyStartResponse', {
  quest: record('a', () => BountyQuestPb),
  results: record('b', () => CmdResultsPb),
}) {}
