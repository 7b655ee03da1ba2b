/*
 * Declares the messages for the player's heroes, their gems and the hero shop. Each request names
 * its path and has a response with the same name stem. Many responses carry a `CmdResultsPb` with
 * the outcome of the command. Replacing a hero and converting a gem take two requests: the first
 * returns a proposal, and the second applies it. The artifact and lineup messages are exported
 * again at the end, so one import path covers them all.
 */
import { AttrDeltaPb } from '@/alias/attributes';
import { CmdResultsPb } from '@/alias/cmd-results';
import {
  boolean,
  numberMap,
  number,
  numbers,
  struct,
  record,
  records,
  request,
  response,
  text,
  texts,
} from '@/net/record';

/**
 * Each kind of gear has its own field, so a hero can wear one piece of each kind. Because the
 * fields contain configuration ids, two heroes with the same weapon have the same number there.
 */
export class HeroPb extends struct('HeroPb', {
  id: text('a'),
  /** Base id and star: 110706 is hero 1107 at 6 stars. */
  cfgId: number('b'),
  level: number('c'),
  locked: boolean('d'),
  gem: number('e'),
  /** 0 or missing if the hero has no gem. */
  gemAttr: number('f'),
  gemRefine: number('g'),
  /** The gear slots contain configuration ids, not ids of owned pieces. */
  weapon: number('h'),
  ring: number('i'),
  helmet: number('j'),
  armor: number('k'),
  belt: number('l'),
  boots: number('m'),
  cloak: number('n'),
  bracers: number('o'),
  gloves: number('p'),
  shield: number('q'),
  trinket: number('r'),
}) {}

/**
 * Names the hero by `playerId` and `heroId` together, so the record also makes sense outside of
 * the player's own list.
 */
export class HeroAttrsPb extends struct('HeroAttrsPb', {
  playerId: text('a'),
  heroId: text('b'),
  combatPower: number('c'),
  attrs: records('d', () => AttrDeltaPb),
}) {}

/**
 * The responses for loading, buying and refreshing each contain this whole record, so a client can
 * replace its copy instead of adding up purchases.
 */
export class HeroShopPb extends struct('HeroShopPb', {
  id: text('a'),
  playerId: text('b'),
  /** Number of purchases since the last reset, by goods id. */
  counts: numberMap('c'),
  resetAt: number('d'),
}) {}

export class HeroListRequest extends request('HeroListRequest', '/api/hero/list', {}) {}
export class HeroListResponse extends response('HeroListResponse', { heroes: records('a', () => HeroPb) }) {}

export class HeroCodexRequest extends request('HeroCodexRequest', '/api/hero/codex', {}) {}
/**
 * Contains configuration ids, not ids of owned heroes, so it can't be matched with `HeroPb.id`.
 */
export class HeroCodexResponse extends response('HeroCodexResponse', { cfgIds: numbers('a') }) {}

/**
 * The level is an amount, not a target: with `level: 5`, a hero at level 10 reaches level 15.
 */
export class HeroLevelUpRequest extends request('HeroLevelUpRequest', '/api/hero/level', {
  id: text('a'),
  /** Number of levels to add. */
  level: number('b'),
}) {}
export class HeroLevelUpResponse extends response('HeroLevelUpResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

/**
 * Sends the wanted state instead of a toggle, so repeating the request asks for the same result.
 */
export class HeroLockRequest extends request('HeroLockRequest', '/api/hero/lock', {
  id: text('a'),
  locked: boolean('b'),
}) {}
/**
 * Returns no hero, so the caller has to apply the `locked` value that it sent.
 */
export class HeroLockResponse extends response('HeroLockResponse', {}) {}

/**
 * The order of `ids` matters. With "5", "8" and "9", hero "5" gets the new `cfgId`, and "8" and
 * "9" are used up.
 */
export class HeroFuseRequest extends request('HeroFuseRequest', '/api/hero/fuse', {
  cfgId: number('a'),
  /** The first hero turns into `cfgId`, the others are consumed. */
  ids: texts('b'),
}) {}
export class HeroFuseResponse extends response('HeroFuseResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

/**
 * Names the hero in its own field `id`, while `HeroFuseRequest` marks it by its position in the
 * list.
 */
export class HeroConvertRequest extends request('HeroConvertRequest', '/api/hero/convert', {
  id: text('a'),
  cfgId: number('b'),
  ids: texts('c'),
}) {}
export class HeroConvertResponse extends response('HeroConvertResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

/**
 * Has no `cfgId`, unlike fusing and converting, so the request doesn't state which configuration
 * the hero will have.
 */
export class HeroAscendRequest extends request('HeroAscendRequest', '/api/hero/ascend', {
  id: text('a'),
  ids: texts('b'),
}) {}
export class HeroAscendResponse extends response('HeroAscendResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

/**
 * Has no fields, so the client can't choose by how much the capacity grows.
 */
export class HeroExpandCapacityRequest extends request(
  'HeroExpandCapacityRequest',
  '/api/hero/capacity',
  {},
) {}
export class HeroExpandCapacityResponse extends response('HeroExpandCapacityResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class HeroGemConvertRequest extends request('HeroGemConvertRequest', '/api/hero/gem/convert', {
  id: text('a'),
}) {}
export class HeroGemConvertResponse extends response('HeroGemConvertResponse', {
  results: record('a', () => CmdResultsPb),
  /** Id of the gem's new attributes. They only apply after a `HeroGemReplaceRequest`. */
  gemAttr: number('b'),
}) {}

/**
 * The second step after `HeroGemConvertRequest`. It contains only the hero's id and not the
 * proposed `gemAttr`, so the server has to remember the proposal.
 */
export class HeroGemReplaceRequest extends request('HeroGemReplaceRequest', '/api/hero/gem/replace', {
  id: text('a'),
}) {}
/**
 * The fields have the same names as in `HeroPb`, but `gem` and `gemAttr` have other keys there.
 */
export class HeroGemReplaceResponse extends response('HeroGemReplaceResponse', {
  gem: number('a'),
  gemAttr: number('b'),
}) {}

export class HeroGemUpgradeRequest extends request('HeroGemUpgradeRequest', '/api/hero/gem/upgrade', {
  id: text('a'),
  /** Keeps the gem's attributes for an extra cost. */
  lock: boolean('b'),
}) {}
/**
 * Includes `gemAttr` because an upgrade without `lock` doesn't promise to keep the attributes.
 */
export class HeroGemUpgradeResponse extends response('HeroGemUpgradeResponse', {
  results: record('a', () => CmdResultsPb),
  gem: number('b'),
  gemAttr: number('c'),
}) {}

export class HeroGemRefineRequest extends request('HeroGemRefineRequest', '/api/hero/gem/refine', {
  id: text('a'),
}) {}
/**
 * Returns neither `gem` nor `gemAttr`, in contrast to the response for an upgrade.
 */
export class HeroGemRefineResponse extends response('HeroGemRefineResponse', {
  results: record('a', () => CmdResultsPb),
  gemRefine: number('b'),
}) {}

export class HeroReplaceRequest extends request('HeroReplaceRequest', '/api/hero/replace', {
  id: text('a'),
}) {}
export class HeroReplaceResponse extends response('HeroReplaceResponse', {
  results: record('a', () => CmdResultsPb),
  /** The hero only gets this `cfgId` after a `HeroReplaceConfirmRequest`. */
  cfgId: number('b'),
}) {}

/**
 * Sends only the hero's id. The proposed `cfgId` isn't repeated, so the client can't choose a
 * different one here.
 */
export class HeroReplaceConfirmRequest extends request(
  'HeroReplaceConfirmRequest',
  '/api/hero/replace/confirm',
  { id: text('a') },
) {}
export class HeroReplaceConfirmResponse extends response('HeroReplaceConfirmResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class HeroRevertRequest extends request('HeroRevertRequest', '/api/hero/revert', { id: text('a') }) {}
export class HeroRevertResponse extends response('HeroRevertResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

/**
 * Takes several heroes at once, and the response has one common result for all of them.
 */
export class HeroDisassembleRequest extends request('HeroDisassembleRequest', '/api/hero/disassemble', {
  ids: texts('a'),
}) {}
export class HeroDisassembleResponse extends response('HeroDisassembleResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class HeroShopDataRequest extends request('HeroShopDataRequest', '/api/hero/store', {}) {}
export class HeroShopDataResponse extends response('HeroShopDataResponse', {
  shop: record('a', () => HeroShopPb),
}) {}

export class HeroShopBuyRequest extends request('HeroShopBuyRequest', '/api/hero/shop/buy', {
  cfgId: number('a'),
  count: number('b'),
}) {}
/**
 * `results` has the key `b` here and in `HeroShopRefreshResponse`, but `a` in the other responses
 * that have it. Keep this in mind when copying a declaration.
 */
export class HeroShopBuyResponse extends response('HeroShopBuyResponse', {
  shop: record('a', () => HeroShopPb),
  results: record('b', () => CmdResultsPb),
}) {}

export class HeroShopRefreshRequest extends request('HeroShopRefreshRequest', '/api/hero/shop/refresh', {}) {}
export class HeroShopRefreshResponse extends response('HeroShopRefreshResponse', {
  shop: record('a', () => HeroShopPb),
  results: record('b', () => CmdResultsPb),
}) {}

export * from './artifact/messages';
export * from './lineup/messages';
