/*
 * Defines the requests and responses for the status and the claim of two gifts. GiftService
 * creates the requests, which have no fields of their own, and names the matching response class
 * when it sends them.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import { number, record, request, response } from '@/net/record';
import type { ClaimStatus } from '@/proto-enums';

export class AccountBindRewardStatusRequest extends request(
  'AccountBindRewardStatusRequest',
  '/api/gift/account-bind/status',
  {},
) {}
/**
 * The status can be missing, in which case GiftService uses active.
 */
export class AccountBindRewardStatusResponse extends response('AccountBindRewardStatusResponse', {
  status: number<ClaimStatus>('a'),
}) {}

export class AccountBindRewardClaimRequest extends request(
  'AccountBindRewardClaimRequest',
  '/api/gift/account-bind/claim',
  {},
) {}
/**
 * `claimGift` accepts any response class with an optional `results` record, so both claim
 * responses need this field.
 */
export class AccountBindRewardClaimResponse extends response('AccountBindRewardClaimResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class DiscordClaimStatusRequest extends request(
  'DiscordClaimStatusRequest',
  '/api/gift/discord/status',
  {},
) {}
export class DiscordClaimStatusResponse extends response('DiscordClaimStatusResponse', {
  status: number<ClaimStatus>('a'),
}) {}

export class DiscordClaimRequest extends request('DiscordClaimRequest', '/api/gift/discord/claim', {}) {}
export class DiscordClaimResponse extends response('DiscordClaimResponse', {
  results: record('a', () => CmdResultsPb),
}) {}
