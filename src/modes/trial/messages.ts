/*
 * Defines the records exchanged with the server for the three trials: loading the counters, buying
 * attempts, claiming a reward and fighting. Buying, claiming and loading return a `TrialPb`, which
 * `TrialStore.update` takes over as a whole.
 */
import { BattlePb } from '@/alias/battle';
import { CmdResultsPb } from '@/alias/cmd-results';
import { boolean, number, struct, record, request, response } from '@/net/record';

/**
 * The digit in a field name is the `TrialType`: 1 gold, 2 exp, 3 hero. The store treats an absent
 * `times` or `buyTimes` field as 0.
 */
export class TrialPb extends struct('TrialPb', {
  stage1: number('a'),
  times1: number('b'),
  buyTimes1: number('c'),
  stage2: number('d'),
  times2: number('e'),
  buyTimes2: number('f'),
  stage3: number('g'),
  times3: number('h'),
  buyTimes3: number('i'),
  resetAt: number('j'),
}) {}

export class TrialBuyTimesRequest extends request('TrialBuyTimesRequest', '/api/trial/buy', {
  type: number('a'),
  count: number('b'),
}) {}
export class TrialBuyTimesResponse extends response('TrialBuyTimesResponse', {
  results: record('a', () => CmdResultsPb),
  trial: record('b', () => TrialPb),
}) {}

export class TrialClaimRequest extends request('TrialClaimRequest', '/api/trial/claim', {
  type: number('a'),
}) {}
export class TrialClaimResponse extends response('TrialClaimResponse', {
  results: record('a', () => CmdResultsPb),
  trial: record('b', () => TrialPb),
}) {}

export class TrialChallengeRequest extends request('TrialChallengeRequest', '/api/trial/challenge', {
  skip: boolean('a'),
  type: number('b'),
  stage: number('c'),
}) {}
/**
 * Has no `trial` record, so `TrialService.challenge` reads the used attempts from `results` and
 * then requests the counters again.
 */
export class TrialChallengeResponse extends response('TrialChallengeResponse', {
  results: record('a', () => CmdResultsPb),
  battle: record('b', () => BattlePb),
}) {}

export class TrialDataRequest extends request('TrialDataRequest', '/api/trial/data', {}) {}
export class TrialDataResponse extends response('TrialDataResponse', { trial: record('a', () => TrialPb) }) {}
