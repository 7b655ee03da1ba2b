/*
 * Handles the requests that change a player's heroes, from levelling and fusing to reverting and
 * disassembling. A handler looks up the hero and its config rows and refuses bad input, then gives
 * costs, deletions, refunds and counters to `apply` in one call. Where a payment leaves the hero
 * in place, the hero or its pending replacement is written after that call returns. Handlers that
 * use up heroes build on the same helpers, which check the selection, delete it and refund it. A
 * random replacement needs two requests, with the pick kept in player data between them.
 */
import { resolve } from '@/core/container';
import { ownEntry } from '@/core/own-entry';
import { Hero } from '@/hero/hero';
import { heroRefund } from '@/hero/hero-refund';
import {
  HeroAscendRequest,
  HeroAscendResponse,
  HeroCodexRequest,
  HeroCodexResponse,
  HeroConvertRequest,
  HeroConvertResponse,
  HeroDisassembleRequest,
  HeroDisassembleResponse,
  HeroExpandCapacityRequest,
  HeroExpandCapacityResponse,
  HeroFuseRequest,
  HeroFuseResponse,
  HeroLevelUpRequest,
  HeroLevelUpResponse,
  HeroLockRequest,
  HeroPb,
  HeroReplaceConfirmRequest,
  HeroReplaceConfirmResponse,
  HeroReplaceRequest,
  HeroReplaceResponse,
  HeroRevertRequest,
  HeroRevertResponse,
} from '@/hero/messages';
import { FactionShardExchangeConfig } from '@/hero/tables/faction-exchange';
import { HeroBagConfig } from '@/hero/tables/hero-bag-config';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { HeroConvertConfig } from '@/hero/tables/hero-convert';
import { HeroFuseConfig } from '@/hero/tables/hero-fuse';
import { HeroLevelCostConfig } from '@/hero/tables/hero-level-cost';
import { type HeroMaterialSpec, matchesMaterial } from '@/hero/tables/hero-materials';
import { HeroRevertConfig, heroCompensation } from '@/hero/tables/hero-revert';
import { HeroStarConfig } from '@/hero/tables/hero-star';
import { HeroStarUpConfig } from '@/hero/tables/hero-star-up';
import { calcHeroCapacity } from '@/player/bag-capacity';
import { CmdSource, CmdType, CondType, ErrorCode } from '@/proto-enums';
import { sumCmds } from '@/rules/commands';
import { cmdCountAction } from '../../rules/action-counters';
import { apply } from '../../rules/engine';
import { heroCodex, heroes, keepInCodex } from '../../rules/owned';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData, world } from '../../world/world';
import { isInArenaTeam } from '../arena/teams';

/** With `available`, refuses heroes that are locked or in the player's arena team. */
export function ownHero(player: Player, id?: string | null, state?: 'available') {
  // An unknown id ends in a refusal, so callers get the stored hero itself and can change it in
  // place. They rely on `refuse` not returning.
  const hero = ownEntry(heroes(player), id) ?? refuse(ErrorCode.HERO_NOT_FOUND);
  if (state) requireAvailable(player, hero);
  return hero;
}

/**
 * The lock is tested first, so a locked hero that is also in the arena team is reported as locked.
 */
function requireAvailable(player: Player, { id, locked }: { id: string; locked?: boolean | null }) {
  if (locked) refuse(ErrorCode.HERO_IS_LOCKED);
  if (isInArenaTeam(player, id)) refuse(ErrorCode.TEAM_ARENA_HERO_LOCKED);
}
type OwnHero = ReturnType<typeof ownHero>;

/**
 * `count` is the net number of heroes to be added. Filling the bag exactly is allowed: with 98
 * heroes and a capacity of 100, a count of 2 passes and 3 is refused.
 */
export function requireHeroPlaces(player: Player, count: number) {
  if (Object.keys(heroes(player)).length + count > calcHeroCapacity(player.profile))
    refuse(ErrorCode.HERO_COUNT_MAX);
}

const cfgOf = ({ cfgId }: OwnHero) => resolve(HeroConfigService).cfg(cfgId);
/**
 * Stored heroes are plain records, while `heroRefund` works on a `Hero`, so the record goes
 * through `HeroPb` first.
 */
const modelOf = (hero: OwnHero) => Hero.fromPb(HeroPb.create(hero));
export const cmdDeleteHeroes = (consumed: readonly OwnHero[]) => ({
  type: CmdType.delHeroByIds,
  ids: consumed.map(({ id }) => id),
});

/**
 * Assigns each selected hero to one place in the specs and returns the heroes in the order of
 * `ids`. Fusing depends on that order, because it keeps the first hero. Missing ids count as an
 * empty selection, which passes only if the specs ask for no heroes.
 */
function requireMaterials(
  player: Player,
  ids: readonly string[] | null | undefined,
  specs: readonly HeroMaterialSpec[],
) {
  const list = (ids ?? []).map((id) => ownHero(player, id));
  // `left` gets one entry per id, so without this check a hero listed twice could fill two places.
  if (new Set(ids).size < list.length) refuse(ErrorCode.HERO_SELECTED_CONTAINS_DUPLICATED);
  // The matching removes heroes from this copy, so `list` stays whole for the caller.
  const left = [...list];
  // Start with the specs that require a certain hero: the other specs could use up this hero.
  for (const spec of [...specs].sort((a, b) => Number(!a.id) - Number(!b.id)))
    for (let place = 0; place < spec.count; place++) {
      // Takes the first remaining hero that fits. Suppose one spec accepts any hero, another needs
      // hero X, and the selection is X and Y. The sort lets the second spec take X, and Y is left
      // for the first.
      const index = left.findIndex((hero) => matchesMaterial({ cfg: cfgOf(hero) }, spec));
      // This must come before `splice`, which would remove the last hero for an index of -1.
      if (index < 0) refuse(ErrorCode.HERO_SELECTED_COUNT_NOT_MATCH);
      const [hero] = left.splice(index, 1);
      // A hero that fills a `keptBase` place may be locked or in the arena team; a hero in any
      // other place may not.
      if (!spec.keptBase) requireAvailable(player, hero!);
    }
  // Callers delete the heroes they get back, so a surplus hero would be lost without filling a
  // place.
  if (left.length) refuse(ErrorCode.HERO_SELECTED_COUNT_NOT_MATCH);
  return list;
}

export const refundOf = (consumed: readonly OwnHero[]) =>
  sumCmds(consumed.flatMap((hero) => heroRefund(modelOf(hero))));

/**
 * `keepInCodex` has to run while the hero still has its old `cfgId`, because the assignment
 * overwrites it.
 */
function changeHeroCfg(player: Player, hero: OwnHero, cfgId: number) {
  keepInCodex(player, hero);
  hero.cfgId = cfgId;
}

route(HeroCodexRequest, (player) => HeroCodexResponse.create({ cfgIds: heroCodex(player) }));

route(HeroLevelUpRequest, (player, { id, level }) => {
  const hero = ownHero(player, id);
  // `level` is the number of levels to add, not the target. A fraction must be refused: for 1.5,
  // `Array.from` would charge one level while the hero gained 1.5.
  if (!level || level < 1 || !Number.isInteger(level)) return refuse(ErrorCode.BAD_REQUEST);
  // The last two digits of a `cfgId` are the star, so 1205 has star 5. Reaching `maxLevel` exactly
  // is allowed. The check also limits how many cost rows are read below.
  if (hero.level + level > resolve(HeroStarConfig).cfg(hero.cfgId % 100).maxLevel)
    refuse(ErrorCode.HERO_LEVEL_MAX);
  // Cost rows are found by the level that the hero leaves: going from level 10 up by 3 reads rows
  // 10, 11 and 12.
  const costs = Array.from(
    { length: level },
    (_, index) => resolve(HeroLevelCostConfig).cfg(hero.level + index).cost,
  );
  const results = apply(player, CmdSource.HERO_LEVEL_UP, sumCmds(costs.flat()));
  hero.level += level;
  return HeroLevelUpResponse.create({ results });
});

route(HeroLockRequest, (player, { id, locked }) => {
  // No availability check here, or a locked hero could never be unlocked. A missing `locked`
  // unlocks the hero.
  ownHero(player, id).locked = !!locked;
});

route(HeroExpandCapacityRequest, (player) => {
  // The number of expansions so far is the index of the next cost: after two expansions the third
  // entry applies. Past the end of the list there is no cost, and the request is refused.
  const cost = resolve(HeroBagConfig).cfg.expandCapacityCosts[player.profile.bagExpandTimes];
  if (!cost) return refuse(ErrorCode.HERO_BAG_EXPAND_LIMIT);
  const more = { type: CmdType.changePlayer, bagExpandTimes: 1 };
  return HeroExpandCapacityResponse.create({
    results: apply(player, CmdSource.HERO_EXPAND_CAPACITY, cost, more),
  });
});

route(HeroAscendRequest, (player, { id, ids }) => {
  // The hero that ascends may be locked or in the arena team, as it isn't used up.
  const hero = ownHero(player, id);
  const step = resolve(HeroStarUpConfig).tryCfg(hero.cfgId) ?? refuse(ErrorCode.HERO_ASCEND_CONFIG_NOT_FOUND);
  // Without this check the hero could be its own material and be deleted by the commands below.
  if (ids?.includes(hero.id)) refuse(ErrorCode.HERO_SELECTED_CONTAINS_DUPLICATED);
  const consumed = requireMaterials(player, ids, step.materials);
  // The two counters use different stars: a step from 1204 to 1205 counts as an ascension with 4
  // and in the hero total with 5.
  const results = apply(
    player,
    CmdSource.HERO_ASCEND,
    step.cost,
    cmdDeleteHeroes(consumed),
    refundOf(consumed),
    cmdCountAction(CondType.heroAscend, 1, step.id % 100),
    cmdCountAction(CondType.heroTotal, 1, step.nextId % 100),
  );
  changeHeroCfg(player, hero, step.nextId);
  return HeroAscendResponse.create({ results });
});

route(HeroFuseRequest, (player, { cfgId, ids }) => {
  const recipe = resolve(HeroFuseConfig).tryCfg(cfgId) ?? refuse(ErrorCode.HERO_FUSE_CONFIG_NOT_FOUND);
  // The first selected hero survives with its id and level and takes the recipe's `cfgId`; the
  // others are deleted and refunded.
  const [hero, ...consumed] = requireMaterials(player, ids, recipe.materials);
  // `requireMaterials` accepts the heroes in any order, so the first one may have filled a
  // different place. The hero that is kept must fit the first material.
  if (!matchesMaterial({ cfg: cfgOf(hero!) }, recipe.materials[0]!)) refuse(ErrorCode.HERO_CONFIG_NOT_MATCH);
  const results = apply(
    player,
    CmdSource.HERO_FUSE,
    cmdDeleteHeroes(consumed),
    refundOf(consumed),
    cmdCountAction(CondType.heroFuse, 1, recipe.id % 100),
    cmdCountAction(CondType.heroTotal, 1, recipe.id % 100),
  );
  changeHeroCfg(player, hero!, recipe.id);
  return HeroFuseResponse.create({ results });
});

route(HeroConvertRequest, (player, { id, cfgId, ids }) => {
  const hero = ownHero(player, id);
  const row = resolve(HeroConvertConfig).tryCfg(cfgId) ?? refuse(ErrorCode.HERO_CONFIG_NOT_FOUND);
  if (row.id === hero.cfgId) refuse(ErrorCode.HERO_CONVERT_SAME);
  // Converting keeps the star: 1205 may become 1305, but not 1306.
  if (row.id % 100 !== hero.cfgId % 100) refuse(ErrorCode.HERO_CONVERT_STAR_NOT_MATCH);
  if (ids?.includes(hero.id)) refuse(ErrorCode.HERO_SELECTED_CONTAINS_DUPLICATED);
  const consumed = requireMaterials(player, ids, row.materials);
  const results = apply(
    player,
    CmdSource.HERO_CONVERT,
    row.cost,
    cmdDeleteHeroes(consumed),
    refundOf(consumed),
  );
  changeHeroCfg(player, hero, row.id);
  return HeroConvertResponse.create({ results });
});

/** Random replacements that the player hasn't confirmed yet: the new `cfgId` by hero id. */
const replacements = definePlayerData<Record<string, number>>('heroReplacements', () => ({}));

route(HeroReplaceRequest, (player, { id }) => {
  const hero = ownHero(player, id, 'available');
  const { faction, star } = cfgOf(hero);
  const exchange =
    resolve(FactionShardExchangeConfig).cfg(faction, star) ?? refuse(ErrorCode.HERO_REPLACE_CONFIG_NOT_FOUND);
  const [draw] = exchange.gain;
  const entries = draw!.cmds!;
  // A `random` draw picks among its entries without weights. Otherwise an entry is drawn by
  // weight, a missing weight counts as 0, and the entry's first command is the outcome.
  const outcome =
    draw!.type === CmdType.random
      ? world().random.pick(entries)
      : world().random.weighted(entries, ({ weight }) => weight ?? 0).cmds![0]!;
  const results = apply(player, CmdSource.HERO_REPLACE, exchange.cost);
  // The pick is stored only after the cost has gone through `apply`. Another request for the same
  // hero overwrites it.
  replacements(player)[hero.id] = outcome.cfgId!;
  return HeroReplaceResponse.create({ results, cfgId: outcome.cfgId });
});

route(HeroReplaceConfirmRequest, (player, { id }) => {
  const hero = ownHero(player, id, 'available');
  const cfgId = replacements(player)[hero.id];
  // Refuse a replacement that was chosen before the hero gained a star: the player would lose that star.
  if (!cfgId || cfgId % 100 !== hero.cfgId % 100) return refuse(ErrorCode.HERO_REPLACE_TEMP_NOT_FOUND);
  changeHeroCfg(player, hero, cfgId);
  // Removes the pick so that it can't be confirmed a second time.
  delete replacements(player)[hero.id];
  // The cost was paid with the draw, so no commands are passed here.
  return HeroReplaceConfirmResponse.create({ results: apply(player, CmdSource.HERO_REPLACE_CONFIRM) });
});

route(HeroRevertRequest, (player, { id }) => {
  const hero = ownHero(player, id, 'available');
  const row = resolve(HeroRevertConfig).cfg(hero.cfgId);
  // The reverted hero frees its own place, so a row that gives 3 heroes needs only 2 more.
  requireHeroPlaces(player, row.heroCount - 1);
  const results = apply(
    player,
    CmdSource.HERO_REVERT,
    row.cost,
    cmdDeleteHeroes([hero]),
    row.gain,
    refundOf([hero]),
  );
  return HeroRevertResponse.create({ results });
});

route(HeroDisassembleRequest, (player, { ids }) => {
  // A hero listed twice would be compensated and refunded twice.
  if (!ids?.length || new Set(ids).size < ids.length) return refuse(ErrorCode.BAD_REQUEST);
  const consumed = ids.map((id) => ownHero(player, id, 'available'));
  // Compensation depends only on the star, while the refund comes from the hero's own state. The
  // counter grows by the number of heroes, so one request with five heroes counts five.
  const results = apply(
    player,
    CmdSource.HERO_DISASSEMBLE,
    cmdDeleteHeroes(consumed),
    sumCmds([...consumed.map(({ cfgId }) => heroCompensation(cfgId % 100)), ...refundOf(consumed)]),
    cmdCountAction(CondType.heroDisassemble, consumed.length),
  );
  return HeroDisassembleResponse.create({ results });
});
