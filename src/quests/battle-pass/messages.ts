/*
 * Declares the messages of the battle pass API as pairs of a request, which has a path, and a
 * response. `BattlePassPb` is the full state that `BattlePassStore.update` reads, and several
 * responses contain it as `pass`. Others contain only `results`, so they can't refresh the store's
 * lists. The short keys belong to each message: `a` is `pass` in one response and `results` in
 * another, so a key can't be carried over from one message to the next.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import { number, numbers, struct, record, request, response } from '@/net/record';

export class BattlePassPb extends struct('BattlePassPb', {
  point: number('a'),
  claimed: numbers('b'),
  extraClaimed: numbers('c'),
  questClaimed: numbers('d'),
  dailyResetAt: number('e'),
  weeklyResetAt: number('f'),
  seasonalResetAt: number('g'),
}) {}

export class BattlePassBuyRequest extends request('BattlePassBuyRequest', '/api/battlepass/buy', {
  point: number('a'),
}) {}
export class BattlePassBuyResponse extends response('BattlePassBuyResponse', {
  pass: record('a', () => BattlePassPb),
  results: record('b', () => CmdResultsPb),
}) {}

export class BattlePassClaimRequest extends request('BattlePassClaimRequest', '/api/battlepass/claim', {
  id: number('a'),
}) {}
/**
 * Without a `pass` there is no updated `claimed` list here, which is the case `addClaimed` covers.
 */
export class BattlePassClaimResponse extends response('BattlePassClaimResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class BattlePassDataRequest extends request('BattlePassDataRequest', '/api/battlepass/data', {}) {}
export class BattlePassDataResponse extends response('BattlePassDataResponse', {
  pass: record('a', () => BattlePassPb),
}) {}

export class BattlePassExtraClaimRequest extends request(
  'BattlePassExtraClaimRequest',
  '/api/battlepass/extra/claim',
  { id: number('a') },
) {}
export class BattlePassExtraClaimResponse extends response('BattlePassExtraClaimResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class BattlePassQuestClaimRequest extends request(
  'BattlePassQuestClaimRequest',
  '/api/battlepass/quest/claim',
  { id: number('a') },
) {}
export class BattlePassQuestClaimResponse extends response('BattlePassQuestClaimResponse', {
  pass: record('a', () => BattlePassPb),
}) {}

export class BattlePassResetRequest extends request('BattlePassResetRequest', '/api/battlepass/reset', {}) {}
export class BattlePassResetResponse extends response('BattlePassResetResponse', {
  pass: record('a', () => BattlePassPb),
}) {}

export class BattlePassShopBuyRequest extends request(
  'BattlePassShopBuyRequest',
  '/api/battlepass/shop/buy',
  { cfgId: number('a'), count: number('b') },
) {}
export class BattlePassShopBuyResponse extends response('BattlePassShopBuyResponse', {
  results: record('a', () => CmdResultsPb),
}) {}
