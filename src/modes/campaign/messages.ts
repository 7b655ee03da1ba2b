/*
 * Defines the messages for the campaign's server calls: requests with their paths, the matching
 * responses, and the records inside them. Each field is bound to a short key that is unique only
 * within its own message. Except for the quest claim, the responses carry a full campaign record,
 * and those of calls that grant something add the command results beside it.
 */
import { BattlePb } from '@/alias/battle';
import { CmdResultsPb } from '@/alias/cmd-results';
import { boolean, number, struct, record, request, response, text } from '@/net/record';

/**
 * The campaign progress as sent by the server. It is nested in several responses under the key
 * 'a', so a changed key here affects all of them.
 */
export class CampaignPb extends struct('CampaignPb', {
  clearedId: number('a'),
  claimedAt: number('b'),
  lootAt: number('c'),
  fastLoot: number('d'),
  claimedQuest: number('e'),
  resetAt: number('f'),
}) {}

export class CampaignChallengeRequest extends request('CampaignChallengeRequest', '/api/campaign/challenge', {
  skip: boolean('a'),
}) {}
export class CampaignChallengeResponse extends response('CampaignChallengeResponse', {
  campaign: record('a', () => CampaignPb),
  results: record('b', () => CmdResultsPb),
  battle: record('c', () => BattlePb),
}) {}

export class CampaignClaimRequest extends request('CampaignClaimRequest', '/api/campaign/claim', {}) {}
export class CampaignClaimResponse extends response('CampaignClaimResponse', {
  campaign: record('a', () => CampaignPb),
  results: record('b', () => CmdResultsPb),
}) {}

export class CampaignDataRequest extends request('CampaignDataRequest', '/api/campaign/data', {}) {}
export class CampaignDataResponse extends response('CampaignDataResponse', {
  campaign: record('a', () => CampaignPb),
}) {}

export class CampaignFastLootRequest extends request(
  'CampaignFastLootRequest',
  '/api/campaign/fast/loot',
  {},
) {}
export class CampaignFastLootResponse extends response('CampaignFastLootResponse', {
  campaign: record('a', () => CampaignPb),
  results: record('b', () => CmdResultsPb),
}) {}

export class CampaignQuestClaimRequest extends request(
  'CampaignQuestClaimRequest',
  '/api/campaign/quest/claim',
  {},
) {}
/**
 * Unlike the other responses, this one has no campaign record, and the key 'a' holds the results.
 * The keys can't be carried over from a neighbouring message.
 */
export class CampaignQuestClaimResponse extends response('CampaignQuestClaimResponse', {
  results: record('a', () => CmdResultsPb),
  cfgId: number('b'),
}) {}

/**
 * Carries no percentage, and its type is plain text, not the narrower 'gold' | 'heroExp' of
 * IdleBonus.
 */
export class CampaignWorldBossIdleBonusPb extends struct('CampaignWorldBossIdleBonusPb', {
  cfgId: number('a'),
  expireAt: number('b'),
  idleBonusType: text('c'),
}) {}
