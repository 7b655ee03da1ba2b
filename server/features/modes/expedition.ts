/*
 * Runs the daily expedition, a series of battles in which heroes and enemies keep their health and
 * energy. Starting a run creates the enemies of all its stages at once and stores them with the
 * player. Each challenge builds fighters from these stored states, simulates the battle and writes
 * the results back, so a lost stage can be continued against weakened enemies. Supplies change the
 * stored hero states between battles, and treasures are claimed by stage. Handlers get the run
 * through `expedition()`, which ends an old run when the day changes.
 */
import { BattleMetaExpeditionPb } from '@/alias/battle';
import { CmdChangeExpeditionResultPb } from '@/alias/cmd-results';
import { CmdChangeExpeditionPb } from '@/alias/commands';
import { Calendar } from '@/core/calendar';
import { resolve } from '@/core/container';
import { ownEntry } from '@/core/own-entry';
import { HeroCategoryTable } from '@/hero/tables/hero-categories';
import * as m from '@/modes/expedition/messages';
import { ExpeditionConfig } from '@/modes/expedition/tables/expedition-config';
import {
  type ExpeditionStage,
  ExpeditionStageConfig,
  baseStageId,
  stageNumber,
} from '@/modes/expedition/tables/expedition-stages';
import {
  AssetType,
  BattleParty,
  CmdSource,
  CondType,
  type Difficulty,
  ErrorCode,
  HeroCategory,
  LINEUP_POS_LIST,
  LineupType,
  ShopType,
} from '@/proto-enums';
import { ExpeditionShopConfig } from '@/shops/store/tables/fixed-shops';
import { MAX_ENERGY } from '../../fight/fighter';
import {
  INITIAL_STATE,
  type FighterState,
  maxHealthOf,
  memberIdOf,
  withState,
  toFighterState,
} from '../../fight/fighter-state';
import { type Mob, mobFighter } from '../../fight/mob-fighter';
import { simulateBattle } from '../../fight/simulate-battle';
import { cmdCountAction } from '../../rules/action-counters';
import { changeAmounts } from '../../rules/amounts';
import { registerCondValue, requireCond } from '../../rules/conditions';
import { apply, onCommand } from '../../rules/engine';
import { heroes } from '../../rules/owned';
import { sell } from '../../rules/sale';
import { route } from '../../wire/routes';
import { isBot } from '../../world/players';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData, world } from '../../world/world';
import { playerSide } from '../battle/player-side';

/**
 * An enemy with its current health and energy as absolute amounts, unlike the heroes, whose states
 * are stored as ratios. A `health` of 0 means that it is defeated and stays out of later battles.
 */
interface Target extends Mob {
  targetId: string;
  stage: number;
  health: number;
  energy: number;
}

/**
 * The run covers `difficulty`, `stage`, `claimed`, `wounds` and `targets`. The supplies and
 * `maxStages` outlive it: a new day doesn't refill or clear them. `stage` is the id of the last
 * cleared stage, and `difficulty` is null while no run is active.
 */
const expeditionData = definePlayerData('expedition', () => ({
  day: 0,
  difficulty: null as Difficulty | null,
  stage: 0,
  claimed: [] as number[],
  heal: 2,
  energy: 1,
  revive: 1,
  maxStages: {} as Record<string, number>,
  /** The fighters' states after the last battle, by fighter id. */
  wounds: {} as Record<string, FighterState>,
  targets: [] as Target[],
}));

/**
 * Use it through `structuredClone`. Its arrays and objects would otherwise be shared between
 * players, and one player's claims and wounds would show up in the runs of others.
 */
const NO_RUN = { difficulty: null, stage: 0, claimed: [], wounds: {}, targets: [] };

/** Returns the player's current run, which ends when a new day begins. */
function expedition(player: Player) {
  const own = expeditionData(player);
  const day = Calendar.startOfDay(Date.now());
  if (own.day !== day) Object.assign(own, { ...structuredClone(NO_RUN), day });
  return own;
}

const heroRecord = (heroId: string, state: FighterState) => m.ExpeditionHeroPb.create({ heroId, ...state });

/**
 * Translates the stored run for the client. The stored `heroId` of an enemy is a config id and
 * goes out as `cfgId`, while the id sent as `heroId` is built from stage and position: position 2
 * in stage 1001 becomes "10012".
 */
function runRecords(player: Player) {
  const { difficulty, wounds, targets, day: _, ...own } = expedition(player);
  return {
    expedition: m.ExpeditionPb.create({ ...own, difficulty: difficulty ?? undefined }),
    heroes: Object.entries(wounds).map(([id, state]) => heroRecord(id, state)),
    mobs: targets.map(({ heroId, ...target }) =>
      m.ExpeditionTargetPb.create({
        ...target,
        cfgId: heroId,
        heroId: `${target.stage}${target.pos}`,
        maxEnergy: MAX_ENERGY,
        attrs: [],
      }),
    ),
  };
}

const STAR_CATEGORIES = [
  HeroCategory.star1,
  HeroCategory.star2,
  HeroCategory.star3,
  HeroCategory.star4,
  HeroCategory.star5,
  HeroCategory.star6,
];
/** `targetId` of enemies that belong to no player. */
const NO_PLAYER = '1';

/** Creates random enemies. Their stars and levels depend on the player's best heroes. */
function createEnemies(player: Player, { id, factor }: ExpeditionStage): Target[] {
  const { random, players } = world();
  // The last two digits of a hero's config id are its stars, so an id that ends in 05 has five.
  const starOf = ({ cfgId }: { cfgId: number }) => cfgId % 100;
  // Highest level first, and more stars first among equal levels. This looks at all heroes the
  // player owns, not at the line-up, so weak heroes in the line-up don't make the enemies easier.
  const best = Object.values(heroes(player)).toSorted((a, b) => b.level - a.level || starOf(b) - starOf(a));
  const bots = Object.values(players).filter(isBot);
  // In every second stage, the enemies belong to a bot. The client shows this bot as their leader.
  const targetId = id % 2 && bots.length ? random.pick(bots).id : NO_PLAYER;
  // One enemy for each of the best heroes, up to the size of a line-up. The place in the ranking
  // becomes the position, so positions are unique within a stage. A player with four heroes meets
  // four enemies per stage.
  return best.slice(0, LINEUP_POS_LIST.length).map((hero, pos) => {
    const star = starOf(hero);
    // Stars outside 1 to 6 find no entry and use the six-star pool. A hero with seven stars reads
    // index 6, which is past the end of the list.
    const pool = resolve(HeroCategoryTable).getCfgs(STAR_CATEGORIES[star - 1] ?? HeroCategory.star6);
    // A level 90 hero and a factor of 0.5 give a level 45 enemy. The minimum keeps small factors
    // from rounding down to level 0.
    const level = Math.max(1, Math.round(hero.level * factor));
    const mob = { heroId: random.pick(pool).id, level, pos, star };
    const health = maxHealthOf(mobFighter(mob));
    return { ...mob, targetId, stage: id, health, energy: MAX_ENERGY * INITIAL_STATE.energyRatio };
  });
}

/**
 * The keys match the names of the supply fields in the player data, so that each supply has its
 * own refusal.
 */
const INSUFFICIENT_ERRORS = {
  heal: ErrorCode.EXPEDITION_HEAL_INSUFFICIENT,
  energy: ErrorCode.EXPEDITION_ENERGY_INSUFFICIENT,
  revive: ErrorCode.EXPEDITION_REVIVE_INSUFFICIENT,
};

onCommand(CmdChangeExpeditionPb, (player, command) =>
  CmdChangeExpeditionResultPb.create(changeAmounts(expeditionData(player), command, INSUFFICIENT_ERRORS)),
);

// Reads the records of all difficulties and returns the highest stage number among them.
// `maxStages` survives the end of a run, so the value doesn't drop on a new day. The 0 covers
// players without a cleared stage.
registerCondValue(CondType.expeditionStage, (player) =>
  Math.max(0, ...Object.values(expeditionData(player).maxStages).map(stageNumber)),
);

route(m.ExpeditionDataRequest, (player) => m.ExpeditionDataResponse.create(runRecords(player)));

route(m.ExpeditionStartRequest, (player, { difficulty }) => {
  const run = expedition(player);
  const entry =
    resolve(ExpeditionConfig).cfg.entries.find((each) => each.difficulty === difficulty) ??
    refuse(ErrorCode.EXPEDITION_CONFIG_NOT_FOUND);
  // One run per day: `difficulty` is set back to null only when `expedition()` sees a new day, so
  // a lost or finished run can't be replaced earlier.
  if (run.difficulty !== null) refuse(ErrorCode.EXPEDITION_DIFFICULTY_IS_SET);
  requireCond(player, entry.cond);
  // The enemies of all stages are fixed here. Heroes that gain levels during the run don't make
  // its later stages harder.
  const targets = resolve(ExpeditionStageConfig)
    .ofDifficulty(entry.difficulty)
    .flatMap((stage) => createEnemies(player, stage));
  const newRun = { difficulty: entry.difficulty, stage: baseStageId(entry.difficulty), targets };
  // The later argument wins: the cloned empty run clears old claims and wounds, then `newRun`
  // fills in difficulty, first stage and enemies.
  Object.assign(run, structuredClone(NO_RUN), newRun);
  return m.ExpeditionStartResponse.create(runRecords(player));
});

/**
 * Builds the player's side from the expedition line-up and the stored states. A hero without a
 * state hasn't fought in this run and enters as set up. One dead or low-level hero refuses the
 * whole battle instead of being left out, so the player has to change the line-up or revive the
 * hero.
 */
function attackers(player: Player, heroStates: Record<string, FighterState>) {
  const side = playerSide(player, LineupType.expedition);
  if (!side.fighters.length) refuse(ErrorCode.LINEUP_CANNOT_BE_EMPTY);
  const { minHeroLevel } = resolve(ExpeditionConfig).cfg;
  const fighters = side.fighters.map((setup) => {
    const state = heroStates[memberIdOf(setup)];
    if (setup.level < minHeroLevel) refuse(ErrorCode.HERO_LEVEL_TOO_LOW);
    if (state?.healthRatio === 0) refuse(ErrorCode.EXPEDITION_HERO_IS_DEAD);
    return state ? withState(setup, state) : setup;
  });
  return { ...side, fighters };
}

route(m.ExpeditionChallengeRequest, (player) => {
  const run = expedition(player);
  if (run.difficulty === null) refuse(ErrorCode.EXPEDITION_DIFFICULTY_NOT_SET);
  const stage =
    resolve(ExpeditionStageConfig).tryCfg(run.stage + 1) ?? refuse(ErrorCode.EXPEDITION_MAX_STAGE);
  // Enemies that fell in an earlier attempt at this stage stay away. The filter keeps the stored
  // objects themselves, so changes to `defenders` below also change the run.
  const defenders = run.targets.filter((target) => target.stage === stage.id && target.health > 0);
  const battle = simulateBattle(
    BattleMetaExpeditionPb.create({ campaignId: stage.id }),
    attackers(player, run.wounds),
    {
      fighters: defenders.map((target) => ({
        ...mobFighter(target),
        health: target.health,
        energy: target.energy,
      })),
    },
  );
  // Saves the outcome for both sides, whoever won. Heroes are found by id and enemies by position,
  // which is enough because `defenders` holds a single stage.
  for (const role of battle.roles!) {
    if (role.party === BattleParty.ATK) run.wounds[memberIdOf(role)] = toFighterState(role);
    else
      Object.assign(
        defenders.find(({ pos }) => pos === role.pos)!,
        {
          health: Math.max(0, role.health!),
          energy: role.energy,
        },
      );
  }
  const won = battle.winner === BattleParty.ATK;
  // Progress moves only after a win. The record per difficulty is a maximum, because a later run
  // begins again at the first stage and would otherwise lower it.
  if (won) {
    run.stage = stage.id;
    run.maxStages[stage.difficulty] = Math.max(run.maxStages[stage.difficulty] ?? 0, stage.id);
  }
  // A defeat gives no reward, but the attempt still counts as an expedition played.
  const gain = won ? stage.gain : [];
  const results = apply(
    player,
    CmdSource.EXPEDITION_CHALLENGE,
    gain,
    cmdCountAction(CondType.expeditionTimes),
  );
  return m.ExpeditionChallengeResponse.create({ battle, results, ...runRecords(player) });
});

route(m.ExpeditionClaimRequest, (player, { stage }) => {
  const run = expedition(player);
  const cfg = resolve(ExpeditionStageConfig).tryCfg(stage);
  if (!cfg?.stageGain.length) return refuse(ErrorCode.EXPEDITION_STAGE_HAS_NO_REWARD);
  // Stage ids can only be compared within one difficulty, so this is checked first. Without a run,
  // `difficulty` is null and matches no stage, which refuses the claim too.
  if (cfg.difficulty !== run.difficulty || run.stage < cfg.id) refuse(ErrorCode.EXPEDITION_STAGE_NOT_CLEARED);
  if (run.claimed.includes(cfg.id)) refuse(ErrorCode.EXPEDITION_STAGE_GAIN_CLAIMED);
  run.claimed.push(cfg.id);
  const results = apply(player, CmdSource.EXPEDITION_CLAIM, cfg.stageGain);
  return m.ExpeditionClaimResponse.create({ results });
});

/**
 * Returns a new state and leaves the old one untouched, so the caller can pay before storing it.
 * Only revival works on a dead hero, and a supply that would change nothing is refused. Types
 * other than revival and heal are treated as energy; the caller admits just the types listed in
 * the config.
 */
function applySupply(type: AssetType, state: FighterState): FighterState {
  const isDefeated = !state.healthRatio;
  if (type === AssetType.expeditionRevive)
    return isDefeated ? { ...INITIAL_STATE } : refuse(ErrorCode.EXPEDITION_HERO_IS_NOT_DEAD);
  if (isDefeated) refuse(ErrorCode.EXPEDITION_HERO_IS_DEAD);
  if (type === AssetType.expeditionHeal)
    return state.healthRatio < 1
      ? { ...state, healthRatio: 1 }
      : refuse(ErrorCode.EXPEDITION_HERO_IS_FULL_HEALTH);
  return state.energyRatio < 1
    ? { ...state, energyRatio: 1 }
    : refuse(ErrorCode.EXPEDITION_HERO_IS_FULL_ENERGY);
}

route(m.ExpeditionSupplyRequest, (player, { heroId, type }) => {
  const run = expedition(player);
  if (run.difficulty === null) refuse(ErrorCode.EXPEDITION_DIFFICULTY_NOT_SET);
  const { supplies, minHeroLevel } = resolve(ExpeditionConfig).cfg;
  const supply = supplies.find((each) => each.type === type) ?? refuse(ErrorCode.BAD_REQUEST);
  const hero = ownEntry(heroes(player), heroId) ?? refuse(ErrorCode.HERO_NOT_FOUND);
  if (hero.level < minHeroLevel) refuse(ErrorCode.HERO_LEVEL_TOO_LOW);
  // Worked out before the payment, so a supply without effect is refused at no cost. The result is
  // stored only after `apply` has returned. A hero who hasn't fought begins with `INITIAL_STATE`,
  // whose energy isn't full, so an energy supply works even before the first battle.
  const state = applySupply(supply.type, run.wounds[hero.id] ?? INITIAL_STATE);
  const results = apply(player, CmdSource.EXPEDITION_SUPPLY, supply.supplyCost);
  run.wounds[hero.id] = state;
  return m.ExpeditionSupplyResponse.create({ results, hero: heroRecord(hero.id, state) });
});

route(m.ExpeditionShopBuyRequest, (player, { cfgId, count }) => {
  const goods =
    resolve(ExpeditionShopConfig).tryCfg(cfgId) ?? refuse(ErrorCode.EXPEDITION_SHOP_CONFIG_NOT_FOUND);
  const sale = { shop: ShopType.expedition, source: CmdSource.EXPEDITION_SHOP_BUY, goods, count };
  return m.ExpeditionShopBuyResponse.create({ results: sell(player, sale) });
});
