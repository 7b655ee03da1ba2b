/*
 * Runs a climb through numbered floors: a player spends attempts on battles, moves up one floor
 * per victory, and claims a treasure at regular floor intervals. Every route reads the player's
 * record through tower, which first brings the regenerating attempts up to date, and the handlers
 * then change that same record in place. Costs and rewards go through apply, and purchased
 * attempts come back to this module as CmdTowerTimesPb commands. Victories are also kept in world
 * data by floor, so that players about to fight there can list and watch them.
 */
import { BattleMetaTowerPb, type BattlePb } from '@/alias/battle';
import { CmdTowerTimesResultPb } from '@/alias/cmd-results';
import { CmdTowerTimesPb } from '@/alias/commands';
import { resolve } from '@/core/container';
import { calcCombatPower } from '@/hero/attributes/combat-power';
import {
  TowerBuyTimesRequest,
  TowerBuyTimesResponse,
  TowerChallengeRequest,
  TowerChallengeResponse,
  TowerClaimRequest,
  TowerClaimResponse,
  TowerDataRequest,
  TowerDataResponse,
  TowerPb,
  TowerReplayListRequest,
  TowerReplayListResponse,
  TowerReplayPb,
  TowerReplayRequest,
  TowerReplayResponse,
} from '@/modes/tower/messages';
import { MAX_ATTEMPTS_PER_PURCHASE, TowerConfig } from '@/modes/tower/tables/tower-config';
import { TowerFloorConfig } from '@/modes/tower/tables/tower-floors';
import { FLOORS_PER_TREASURE } from '@/modes/tower/tables/tower-treasures';
import { BattleParty, BattleType, CmdSource, CondType, ErrorCode, FeatureType } from '@/proto-enums';
import { FeatureTable } from '@/rules/features/feature-table';
import { toReplayText, replayTextToData } from '../../fight/replay-data';
import { registerCondValue, requireCond } from '../../rules/conditions';
import { apply, onCommand } from '../../rules/engine';
import { changeAttempts, regenerateAttempts } from '../../rules/regenerating-attempts';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData, world, defineWorldData } from '../../world/world';
import { fightMobs } from '../battle/fight-mobs';
import { playerSide } from '../battle/player-side';

const settings = () => resolve(TowerConfig).cfg;

/**
 * stage is the highest floor won and claimed is the floor of the last treasure taken; both start
 * at 0, below the first floor. A regenAt of 0 means that no regeneration is running.
 */
const towerData = definePlayerData('tower', () => ({
  stage: 0,
  times: settings().maxTimes,
  claimed: 0,
  regenAt: 0,
}));
/**
 * Use this instead of towerData wherever attempts matter, because the stored number is outdated
 * until regeneration has been applied.
 */
const tower = (player: Player) => regenerateAttempts(towerData(player), settings());

function recordOf(player: Player) {
  // The stored 0 is sent as undefined, so the client gets no start time when nothing is
  // regenerating.
  const { regenAt, ...own } = tower(player);
  return TowerPb.create({ ...own, regenAt: regenAt || undefined });
}

/** A victory that other players can watch before they fight on the same floor. */
interface Victory extends Required<Pick<TowerReplayPb, 'id' | 'playerId' | 'level' | 'combatPower'>> {
  /** Compressed battle; see `toReplayText`. */
  data: string;
}
/** Victories by floor. The victory with the lowest combat power is first. */
const victories = defineWorldData<Record<number, Victory[]>>('towerReplays', () => ({}));
/**
 * Limits the world data, since each victory carries a whole battle.
 */
const VICTORIES_PER_FLOOR = 5;

/**
 * Adds the combat power of all fighters on the player's side and stores it with the battle. The
 * values are a snapshot, so a listed victory keeps the level and power that the player had at that
 * time.
 */
function saveVictory(player: Player, floor: number, battle: BattlePb) {
  const powers = playerSide(player).fighters.map(({ attrs }) => calcCombatPower(attrs));
  const victory: Victory = {
    id: world().nextId(),
    playerId: player.id,
    level: player.profile.level,
    combatPower: powers.reduce((sum, power) => sum + power, 0),
    data: toReplayText(battle),
  };
  // Sorting in ascending order before the cut keeps the weakest winners. With powers 100, 200,
  // 300, 400 and 500, a new 250 pushes out the 500, while a new 600 is dropped at once. On a tie
  // the older victory stays ahead, because the sort is stable.
  const all = [...(victories()[floor] ?? []), victory].sort((a, b) => a.combatPower! - b.combatPower!);
  victories()[floor] = all.slice(0, VICTORIES_PER_FLOOR);
}

// Conditions on the tower level compare with the highest floor won, not with the floor that is
// next.
registerCondValue(CondType.towerLevel, (player) => tower(player).stage);

// A positive value adds attempts, a negative one spends them, and a missing one counts as 0. The
// check comes before the change, so a refused command leaves the record as it was.
onCommand(CmdTowerTimesPb, (player, { value }) => {
  const own = tower(player);
  if (own.times + (value ?? 0) < 0) refuse(ErrorCode.TOWER_TIMES_INSUFFICIENT);
  changeAttempts(own, value ?? 0, settings());
  return CmdTowerTimesResultPb.create({ value: own.times, regenAt: own.regenAt || undefined });
});

route(TowerDataRequest, (player) => TowerDataResponse.create({ tower: recordOf(player) }));

route(TowerBuyTimesRequest, (player, { count }) => {
  requireCond(player, resolve(FeatureTable).cfg(FeatureType.tower).cond);
  // The first test also catches a missing count. Fractions have to be refused here, because the
  // count becomes an array length below.
  if (!count || !Number.isInteger(count) || count < 1 || count > MAX_ATTEMPTS_PER_PURCHASE)
    return refuse(ErrorCode.BAD_REQUEST);
  // Repeats the purchase commands once per attempt, so a count of 3 gives three copies of the cost
  // and the gain. They go to apply in one call, to be paid together.
  const units = Array.from({ length: count }, () => settings().buyCmds).flat();
  return TowerBuyTimesResponse.create({ results: apply(player, CmdSource.TOWER_BUY_TIMES, units) });
});

route(TowerChallengeRequest, (player) => {
  requireCond(player, resolve(FeatureTable).cfg(FeatureType.tower).cond);
  const own = tower(player);
  // Stage 0 leads to floor 1. After the last floor there is no entry, and the request is refused
  // before an attempt is spent.
  const floor = resolve(TowerFloorConfig).tryCfg(own.stage + 1) ?? refuse(ErrorCode.TOWER_MAX_STAGE);
  if (own.times < 1) refuse(ErrorCode.TOWER_TIMES_INSUFFICIENT);
  const meta = BattleMetaTowerPb.create({ type: BattleType.tower, stage: floor.id });
  const battle = fightMobs(player, meta, floor.mob);
  // The attempt is spent after the battle has been computed but before the winner is checked, so a
  // defeat costs one too.
  changeAttempts(own, -1, settings());
  if (battle.winner !== BattleParty.ATK)
    return TowerChallengeResponse.create({ battle, tower: recordOf(player) });
  // The stage rises before the reward is applied, so a condition that reads the tower level at
  // that point sees the new floor.
  own.stage = floor.id;
  saveVictory(player, floor.id, battle);
  const results = apply(player, CmdSource.TOWER_CHALLENGE, floor.gain);
  return TowerChallengeResponse.create({ battle, results, tower: recordOf(player) });
});

route(TowerClaimRequest, (player) => {
  const own = tower(player);
  // The next treasure follows from the last one claimed, so none can be skipped. With steps of 5,
  // claimed 10 leads to floor 15, and a player at stage 12 is refused.
  const treasure =
    resolve(TowerFloorConfig).tryCfg(own.claimed + FLOORS_PER_TREASURE) ?? refuse(ErrorCode.TOWER_MAX_STAGE);
  if (own.stage < treasure.id) refuse(ErrorCode.TOWER_LEVEL_BELOW_REQUIREMENT);
  own.claimed = treasure.id;
  const results = apply(player, CmdSource.TOWER_CLAIM, treasure.stageGain);
  return TowerClaimResponse.create({ results, claimed: own.claimed });
});

route(TowerReplayListRequest, (player) => {
  // Lists victories on the floor that the player fights on next, and leaves out the battle data,
  // which is requested separately by id.
  const all = victories()[tower(player).stage + 1] ?? [];
  return TowerReplayListResponse.create({
    replays: all.map(({ id, playerId, level, combatPower }) =>
      TowerReplayPb.create({ id, playerId, level, combatPower }),
    ),
  });
});

route(TowerReplayRequest, (_, { id }) => {
  // The request carries no floor, so all floors are searched. An unknown id, or a victory pushed
  // out since it was listed, gives a response without data instead of a refusal.
  const victory = Object.values(victories())
    .flat()
    .find((each) => each.id === id);
  return TowerReplayResponse.create({ data: victory && replayTextToData(victory.data) });
});
