/*
 * Defines the request that reports a text of a player, and a response without fields, whose
 * arrival alone signals success.
 */
import { number, request, response, text } from '@/net/record';
import type { TextCheckType } from '@/proto-enums';

export class ReportOffensiveRequest extends request('ReportOffensiveRequest', '/api/report/offensive', {
  type: number<TextCheckType>('a'),
  targetId: text('b'),
  reporterId: text('c'),
  reason: text('d'),
}) {}
export class ReportOffensiveResponse extends response('ReportOffensiveResponse', {}) {}
