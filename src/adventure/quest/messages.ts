/*
 * Defines the messages for loading, accepting, claiming, advancing and deleting quests, and the
 * push message with which the server reports progress unasked. They share `QuestPb` as the state
 * of one quest. Accept and claim return both the new quest state and the results of the commands
 * that ran.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import { CondValuePb } from '@/alias/conditions';
import { number, struct, push, record, records, request, response, text } from '@/net/record';
import type { ClaimStatus } from '@/proto-enums';

/**
 * A quest has two ids. Requests name it by `cfgId`, the key of its configuration, and not by the
 * text `id` of this record.
 */
export class QuestPb extends struct('QuestPb', {
  id: text('a'),
  cfgId: number('b'),
  /** Counters for the conditions of this quest, such as defeated NPCs. They start at 0 when the player accepts it. */
  values: records('c', () => CondValuePb),
  status: number<ClaimStatus>('d'),
}) {}

export class QuestDataRequest extends request('QuestDataRequest', '/api/quest/data', {}) {}
export class QuestDataResponse extends response('QuestDataResponse', {
  quests: records('a', () => QuestPb),
}) {}

export class QuestAcceptRequest extends request('QuestAcceptRequest', '/api/quest/accept', {
  cfgId: number('a'),
}) {}
export class QuestAcceptResponse extends response('QuestAcceptResponse', {
  results: record('a', () => CmdResultsPb),
  quest: record('b', () => QuestPb),
}) {}

export class QuestClaimRequest extends request('QuestClaimRequest', '/api/quest/claim', {
  cfgId: number('a'),
}) {}
export class QuestClaimResponse extends response('QuestClaimResponse', {
  quest: record('a', () => QuestPb),
  results: record('b', () => CmdResultsPb),
}) {}

export class QuestInteractRequest extends request('QuestInteractRequest', '/api/quest/interact', {
  cfgId: number('a'),
  npcId: number('b'),
}) {}
/**
 * Returns no quest, so the caller can't read new counters from this response.
 */
export class QuestInteractResponse extends response('QuestInteractResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class QuestDeleteRequest extends request('QuestDeleteRequest', '/api/quest/delete', {
  cfgId: number('a'),
}) {}
/**
 * Returns a quest record and not just a confirmation, but no command results, unlike accept and
 * claim.
 */
export class QuestDeleteResponse extends response('QuestDeleteResponse', {
  quest: record('a', () => QuestPb),
}) {}

/**
 * Has the same `quest` field as the responses, so the receiver gets a full record and not a
 * difference.
 */
export class QuestProgressMessage extends push('QuestProgressMessage', '/api/quest/progress', {
  quest: record('a', () => QuestPb),
}) {}
