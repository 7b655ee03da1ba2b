/*
 * Declares the messages of two VIP requests: one loads the levels whose pack is claimed, the other
 * claims the pack of one level and answers with command results.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import { number, numbers, struct, record, request, response } from '@/net/record';

export class VipPb extends struct('VipPb', { claimed: numbers('a') }) {}

export class VipDataRequest extends request('VipDataRequest', '/api/vip/data', {}, 'GET') {}
export class VipDataResponse extends response('VipDataResponse', { vip: record('a', () => VipPb) }) {}

export class VipClaimRequest extends request('VipClaimRequest', '/api/vip/claim', { level: number('a') }) {}
export class VipClaimResponse extends response('VipClaimResponse', {
  results: record('a', () => CmdResultsPb),
}) {}
