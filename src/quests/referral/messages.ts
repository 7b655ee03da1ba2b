/*
 * Declares the referral record and the typed request and response pairs for binding an inviter,
 * claiming rewards on either side, loading the first data and paging. ReferralPb travels in the
 * bind, data and list responses, while the two claim responses carry only command results, so the
 * caller has to update its own claim lists.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import { boolean, number, numbers, struct, record, records, request, response, text } from '@/net/record';

/**
 * One record serves both players: refereeClaimed belongs to the invited player and referrerClaimed
 * to the inviter. Readers must pick the list that matches the role of the current player.
 */
export class ReferralPb extends struct('ReferralPb', {
  id: text('a'),
  referrerId: text('b'),
  /** The player who was invited. */
  refereeId: text('c'),
  refereeClaimed: numbers('d'),
  referrerClaimed: numbers('e'),
  createdAt: number('f'),
}) {}

export class ReferralBindRequest extends request('ReferralBindRequest', '/api/referral/bind', {
  referrerId: text('a'),
}) {}
export class ReferralBindResponse extends response('ReferralBindResponse', {
  referral: record('a', () => ReferralPb),
}) {}

export class ReferralClaimRefereeRequest extends request(
  'ReferralClaimRefereeRequest',
  '/api/referral/claim-referee',
  { id: number('a') },
) {}
export class ReferralClaimRefereeResponse extends response('ReferralClaimRefereeResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

/**
 * Needs refereeId as well as the tier id, because one inviter can have a separate claim list for
 * each invited player.
 */
export class ReferralClaimReferrerRequest extends request(
  'ReferralClaimReferrerRequest',
  '/api/referral/claim-referrer',
  { refereeId: text('a'), id: number('b') },
) {}
export class ReferralClaimReferrerResponse extends response('ReferralClaimReferrerResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class ReferralDataRequest extends request('ReferralDataRequest', '/api/referral/data', {}, 'GET') {}
export class ReferralDataResponse extends response('ReferralDataResponse', {
  referral: record('a', () => ReferralPb),
  referrals: records('b', () => ReferralPb),
  more: boolean('c'),
}) {}

export class ReferralListRequest extends request(
  'ReferralListRequest',
  '/api/referral/list',
  {
    /** The last referral of the previous page. Empty for the first page. */
    id: text('a'),
    createdAt: number('b'),
  },
  'GET',
) {}
export class ReferralListResponse extends response('ReferralListResponse', {
  referrals: records('a', () => ReferralPb),
  more: boolean('b'),
}) {}
