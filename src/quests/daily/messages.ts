/*
 * Declares the messages for listing and claiming daily quests. Both responses carry
 * `DailyQuestPb`, so the store can handle a fetched list and a single claimed quest with the same
 * method. The field keys start again at `a` in each message and must be unique within it.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import { number, struct, record, records, request, response, text } from '@/net/record';
import type { ClaimStatus } from '@/proto-enums';

export class DailyQuestPb extends struct('DailyQuestPb', {
  id: text('a'),
  cfgId: number('b'),
  status: number<ClaimStatus>('c'),
}) {}

export class DailyQuestListRequest extends request('DailyQuestListRequest', '/api/quest/daily/list', {}) {}
export class DailyQuestListResponse extends response('DailyQuestListResponse', {
  quests: records('a', () => DailyQuestPb),
}) {}

export class DailyQuestClaimRequest extends request('DailyQuestClaimRequest', '/api/quest/daily/claim', {
  cfgId: number('a'),
}) {}
export class DailyQuestClaimResponse extends response('DailyQuestClaimResponse', {
  results: record('a', () => CmdResultsPb),
  quest: record('b', () => DailyQuestPb),
}) {}
