/*
 * Runs a mode in which single heroes fight one enemy after another, with wounds that last on both
 * sides. The player selects a group once a day, and each challenge sends one member against the
 * enemy of the next stage. Most handlers get the progress through `solitary()`, which performs the
 * daily reset, rolls the stage back and fills the shop. Supplies heal members, weaken the enemy or
 * turn coins into stock, and their costs come back through the command handler to the same player
 * data.
 */
import { BattleMetaSolitaryPb } from '@/alias/battle';
import { CmdChangeSolitaryResultPb } from '@/alias/cmd-results';
import { CmdChangeSolitaryPb } from '@/alias/commands';
import { Calendar } from '@/core/calendar';
import { resolve } from '@/core/container';
import { ownEntry } from '@/core/own-entry';
import { MAX_MEMBERS } from '@/hero/lineup/lineup-rules';
import { isCharacterHeroId } from '@/hero/lineup/occupant';
import { MobGroupConfig } from '@/modes/mob-groups';
import * as m from '@/modes/solitary/messages';
import {
  SolitaryConfig,
  SolitaryMilestoneConfig,
  SolitaryStageConfig,
} from '@/modes/solitary/tables/solitary-config';
import { SolitaryShopConfig } from '@/modes/solitary/tables/solitary-shop';
import {
  AssetType,
  BattleParty,
  CmdSource,
  CondType,
  ErrorCode,
  FeatureType,
  LineupPos,
} from '@/proto-enums';
import { cmdSolitaryCoin } from '@/rules/commands';
import { FeatureTable } from '@/rules/features/feature-table';
import { INITIAL_STATE, type FighterState, withState, toFighterState } from '../../fight/fighter-state';
import { mobFighter } from '../../fight/mob-fighter';
import { simulateBattle } from '../../fight/simulate-battle';
import { changeAmounts } from '../../rules/amounts';
import { registerCondValue, requireCond } from '../../rules/conditions';
import { apply, onCommand } from '../../rules/engine';
import { heroes } from '../../rules/owned';
import { type Sold, sell } from '../../rules/sale';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData, world } from '../../world/world';
import { sideOf } from '../battle/player-side';

/**
 * `stage` is the last cleared stage and can fall overnight, `maxStage` is the record and never
 * falls, and `dailyStage` counts the wins of today. `mob` holds the ratios of the enemy of the
 * next stage, not absolute health, so it is valid whatever enemy that is.
 */
const solitaryData = definePlayerData('solitary', () => ({
  day: 0,
  stage: 0,
  dailyStage: 0,
  maxStage: 0,
  solitaryCoin: 0,
  heal: 0,
  energy: 0,
  poison: 0,
  claimed: [] as number[],
  /** The members are in the order of their selection. */
  members: [] as ({ heroId: string } & FighterState)[],
  mob: { ...INITIAL_STATE },
  /** How many units the shop offers today, by id of the goods. */
  limits: {} as Record<number, number>,
  sold: {} as Sold,
}));

const OFFERS_PER_DAY = 6;

const randomGoodsId = () =>
  world().random.weighted(resolve(SolitaryShopConfig).cfgs, ({ weight }) => weight).id;

/** Returns the player's progress. On a new day, the player first goes back to a stage below the highest one reached. */
function solitary(player: Player) {
  const own = solitaryData(player);
  const day = Calendar.startOfDay(Date.now());
  if (own.day === day) return own;
  const { rollbackStage, rollbackPoisonLimit } = resolve(SolitaryConfig).cfg;
  // Supplies are set, not added, so unused heals and energy don't carry over. Poison is the
  // exception: it grows by one a day up to its limit. With a limit of 3, a player with 1 has 2 the
  // next day, and a player with 3 stays at 3.
  Object.assign(own, {
    day,
    stage: Math.max(0, own.maxStage - rollbackStage),
    dailyStage: 0,
    solitaryCoin: 1,
    heal: 2,
    energy: 1,
    poison: Math.min(own.poison + 1, rollbackPoisonLimit),
    claimed: [],
    members: [],
    mob: { ...INITIAL_STATE },
    limits: {},
    sold: {},
  });
  // Has to follow the assignment above, which replaces `limits` with an empty object and would
  // wipe earlier draws.
  for (let offers = 0; offers < OFFERS_PER_DAY; offers++) restock(own);
  return own;
}

/**
 * Draws one unit of random goods by weight. The same goods can come up repeatedly, which raises
 * their limit: six draws may give six different goods or, for example, three units of two.
 */
function restock({ limits }: ReturnType<typeof solitaryData>) {
  const id = randomGoodsId();
  limits[id] = (limits[id] ?? 0) + 1;
}

const itemRecord = ({ limits, sold }: ReturnType<typeof solitaryData>, id: number) =>
  m.SolitaryShopItemPb.create({ id, limit: limits[id] ?? 0, count: sold[id] ?? 0 });

/**
 * Replaces the internal `limits` and `sold` with one record for each item of the shop config.
 * Goods that are not offered today are included with a limit of 0.
 */
function recordOf(player: Player) {
  const own = solitary(player);
  const { members, mob, limits: _, sold: __, day: ___, ...fields } = own;
  return m.SolitaryPb.create({
    ...fields,
    heroes: members.map((member) => m.SolitaryHeroPb.create(member)),
    mobHealthRatio: mob.healthRatio,
    mobEnergyRatio: mob.energyRatio,
    items: resolve(SolitaryShopConfig).keys.map((id) => itemRecord(own, id)),
  });
}

/**
 * The keys are the field names in the player data, so that each amount that runs short has its own
 * refusal.
 */
const INSUFFICIENT_ERRORS = {
  solitaryCoin: ErrorCode.SOLITARY_COIN_INSUFFICIENT,
  heal: ErrorCode.SOLITARY_HEAL_INSUFFICIENT,
  energy: ErrorCode.SOLITARY_ENERGY_INSUFFICIENT,
  poison: ErrorCode.SOLITARY_POISON_INSUFFICIENT,
};

onCommand(CmdChangeSolitaryPb, (player, command) =>
  CmdChangeSolitaryResultPb.create(changeAmounts(solitaryData(player), command, INSUFFICIENT_ERRORS)),
);

// A condition can ask for the wins of today or for the record. The current `stage` isn't available
// here, because the rollback lowers it.
registerCondValue(CondType.solitaryStage, (player, { daily }) =>
  daily ? solitaryData(player).dailyStage : solitaryData(player).maxStage,
);

route(m.SolitaryDataRequest, (player) => m.SolitaryDataResponse.create({ solitary: recordOf(player) }));

route(m.SolitaryStartRequest, (player, { heroIds }) => {
  requireCond(player, resolve(FeatureTable).cfg(FeatureType.solitary).cond);
  const own = solitary(player);
  const ids = heroIds ?? [];
  // Members are cleared only by the daily reset, so the selection is final for the day, even after
  // all of them are dead.
  if (own.members.length) refuse(ErrorCode.SOLITARY_IS_STARTED);
  if (!ids.length) refuse(ErrorCode.LINEUP_CANNOT_BE_EMPTY);
  // A set drops repeated ids, so a smaller size means that a hero was selected twice. Such a hero
  // would otherwise get two separate health states.
  if (new Set(ids).size < ids.length) refuse(ErrorCode.LINEUP_DUPLICATED_HERO);
  if (ids.length > MAX_MEMBERS) refuse(ErrorCode.BAD_REQUEST);
  // The player's own character has no entry among the owned heroes and is accepted by its id. Any
  // other id must belong to the player.
  if (ids.some((id) => !isCharacterHeroId(id) && !ownEntry(heroes(player), id)))
    refuse(ErrorCode.HERO_NOT_FOUND);
  own.members = ids.map((heroId) => ({ heroId, ...INITIAL_STATE }));
  return m.SolitaryStartResponse.create({ solitary: recordOf(player) });
});

/**
 * Returns the stored object itself, so changes that a handler makes to it are changes to the
 * progress.
 */
const memberOf = (player: Player, heroId?: string | null) =>
  solitary(player).members.find((member) => member.heroId === heroId) ?? refuse(ErrorCode.HERO_NOT_FOUND);

route(m.SolitaryChallengeRequest, (player, { heroId }) => {
  const own = solitary(player);
  const member = memberOf(player, heroId);
  if (!member.healthRatio) refuse(ErrorCode.SOLITARY_HERO_IS_DEAD);
  const stage = resolve(SolitaryStageConfig).tryCfg(own.stage + 1) ?? refuse(ErrorCode.SOLITARY_MAX_STAGE);
  // Builds a side with this hero alone in the first position, so the battle has one fighter on
  // each side and `battle.roles` can be taken apart by index below.
  const [fighter] = sideOf(player, { [`pos${LineupPos.pos0}`]: member.heroId }).fighters;
  if (!fighter) return refuse(ErrorCode.HERO_NOT_FOUND);
  const [mob] = resolve(MobGroupConfig).cfg(stage.mobId).cfgs;
  const battle = simulateBattle(
    BattleMetaSolitaryPb.create({ heroId: member.heroId }),
    { fighters: [withState(fighter, member)] },
    { fighters: [withState(mobFighter(mob!), own.mob)] },
  );
  const [attacker, defender] = battle.roles!;
  Object.assign(member, toFighterState(attacker!));
  const won = battle.winner === BattleParty.ATK;
  // A win brings a fresh enemy for the next stage. After a defeat the wounds stay, so the next
  // hero goes on against the same weakened enemy.
  own.mob = won ? { ...INITIAL_STATE } : toFighterState(defender!);
  if (!won) return m.SolitaryChallengeResponse.create({ battle, solitary: recordOf(player) });
  own.stage = stage.id;
  // After a rollback from 40 to 25, the first win gives stage 26 and a `dailyStage` of 1, while
  // `maxStage` remains 40.
  own.dailyStage++;
  own.maxStage = Math.max(own.maxStage, stage.id);
  const results = apply(player, CmdSource.SOLITARY_CHALLENGE, stage.gain);
  return m.SolitaryChallengeResponse.create({ battle, results, solitary: recordOf(player) });
});

route(m.SolitaryClaimRequest, (player, { id }) => {
  const own = solitary(player);
  const cfg = resolve(SolitaryMilestoneConfig).tryCfg(id) ?? refuse(ErrorCode.SOLITARY_QUEST_NOT_FOUND);
  // The list is emptied each day, so a milestone can be claimed again on the next one.
  if (own.claimed.includes(cfg.id)) refuse(ErrorCode.SOLITARY_QUEST_CLAIMED);
  requireCond(player, cfg.cond);
  own.claimed.push(cfg.id);
  return m.SolitaryClaimResponse.create({ results: apply(player, CmdSource.SOLITARY_QUEST_CLAIM, cfg.gain) });
});

/** Multiplies the remaining health of the enemy. */
const POISON_FACTOR = 0.5;

route(m.SolitarySupplyRequest, (player, { heroId, type }) => {
  const own = solitary(player);
  const supply =
    resolve(SolitaryConfig).cfg.supplies.find((each) => each.type === type) ?? refuse(ErrorCode.BAD_REQUEST);
  // The cost comes from the config unless the caller passes its own, as the coin branch does
  // because it spends a varying number.
  const pay = (cost = supply.supplyCost) => apply(player, CmdSource.SOLITARY_SUPPLY, cost);
  const respond = (results: ReturnType<typeof pay>) =>
    m.SolitarySupplyResponse.create({ results, solitary: recordOf(player) });

  if (supply.type === AssetType.solitaryCoin) {
    // Spend all coins. Without coins, the cost is 1, so that the request is refused.
    const coins = Math.max(1, own.solitaryCoin);
    const results = pay([cmdSolitaryCoin(-coins)]);
    // One draw per coin spent, and only after the payment went through. With three coins, the
    // stock grows by three units.
    for (let spent = 0; spent < coins; spent++) restock(own);
    return respond(results);
  }
  if (supply.type === AssetType.solitaryPoison) {
    const results = pay();
    // Works on what is left, so doses multiply: from full health, two of them leave 0.5 and then
    // 0.25. Paying first means that a refused payment doesn't weaken the enemy.
    own.mob.healthRatio *= POISON_FACTOR;
    return respond(results);
  }
  // The client leaves out `heroId` only if all heroes are dead.
  const allDead = !heroId && own.members.length > 0;
  // Without this check, the missing id would lead to the less helpful refusal that the hero wasn't
  // found.
  if (allDead) refuse(ErrorCode.SOLITARY_HERO_IS_DEAD);
  const member = memberOf(player, heroId);
  if (!member.healthRatio) refuse(ErrorCode.SOLITARY_HERO_IS_DEAD);
  const isHeal = supply.type === AssetType.solitaryHeal;
  const ratio = isHeal ? 'healthRatio' : 'energyRatio';
  // Checked before the payment, so that no supply is lost on a hero who is already full.
  if (member[ratio] >= 1)
    refuse(isHeal ? ErrorCode.SOLITARY_HERO_IS_FULL_HEALTH : ErrorCode.SOLITARY_HERO_IS_FULL_ENERGY);
  const results = pay();
  member[ratio] = 1;
  return respond(results);
});

route(m.SolitaryShopBuyRequest, (player, { cfgId, count }) => {
  const own = solitary(player);
  const cfg = resolve(SolitaryShopConfig).tryCfg(cfgId) ?? refuse(ErrorCode.SOLITARY_SHOP_CONFIG_NOT_FOUND);
  const results = sell(player, {
    source: CmdSource.SOLITARY_SHOP_BUY,
    goods: { ...cfg, limit: own.limits[cfg.id] ?? 0 },
    count,
    sold: own.sold,
    soldOut: ErrorCode.SOLITARY_SHOP_BUY_TIMES_INSUFFICIENT,
  });
  return m.SolitaryShopBuyResponse.create({ results, item: itemRecord(own, cfg.id) });
});
