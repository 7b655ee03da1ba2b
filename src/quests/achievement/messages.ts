/*
 * Declares the messages for loading the achievements and for claiming a step. Both responses carry
 * the same AchievementPb record, so the store can process them in the same way.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import { number, numbers, struct, record, request, response, text } from '@/net/record';

export class AchievementPb extends struct('AchievementPb', {
  id: text('a'),
  count: number('b'),
  claimed: numbers('c'),
}) {}

export class AchievementDataRequest extends request('AchievementDataRequest', '/api/achievement/data', {}) {}
export class AchievementDataResponse extends response('AchievementDataResponse', {
  achievement: record('a', () => AchievementPb),
}) {}

/**
 * `cfgId` is the id of a step, such as 102_403, not the id of its chain.
 */
export class AchievementClaimRequest extends request('AchievementClaimRequest', '/api/achievement/claim', {
  cfgId: number('a'),
}) {}
export class AchievementClaimResponse extends response('AchievementClaimResponse', {
  results: record('a', () => CmdResultsPb),
  achievement: record('b', () => AchievementPb),
}) {}
