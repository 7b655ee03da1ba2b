/*
 * Answers the requests of the arena in which single players fight each other: joining, challenges,
 * tickets, shop, milestones and replays. The handlers share one saved record per player, holding
 * the score, the counts and the current list of opponents. Joining must come first in each season,
 * because it stores the season, the starting score and the first list. A challenge then names an
 * entry of that list, moves both scores by the same amount, saves a replay and draws a new list.
 */
import { BattleMetaArenaPb } from '@/alias/battle';
import { resolve } from '@/core/container';
import {
  ArenaBuyTicketsRequest,
  ArenaBuyTicketsResponse,
  ArenaChallengeRequest,
  ArenaChallengeResponse,
  ArenaDataRequest,
  ArenaDataResponse,
  ArenaJoinRequest,
  ArenaJoinResponse,
  ArenaPb,
  ArenaQuestClaimRequest,
  ArenaQuestClaimResponse,
  ArenaReplayListRequest,
  ArenaReplayListResponse,
  ArenaReplayPb,
  ArenaReplayRequest,
  ArenaReplayResponse,
  ArenaRolePb,
  ArenaShopBuyRequest,
  ArenaShopBuyResponse,
} from '@/modes/arena/messages';
import { ArenaConfig, ArenaTimesRewardConfig } from '@/modes/arena/tables/arena-config';
import { MobGroupConfig } from '@/modes/mob-groups';
import {
  BattleParty,
  CmdSource,
  CondType,
  ErrorCode,
  FeatureType,
  LineupType,
  ShopType,
} from '@/proto-enums';
import { FeatureTable } from '@/rules/features/feature-table';
import { ArenaShopConfig } from '@/shops/store/tables/fixed-shops';
import { mobFighter } from '../../fight/mob-fighter';
import { type Side, simulateBattle } from '../../fight/simulate-battle';
import { cmdCountAction } from '../../rules/action-counters';
import { requireCond } from '../../rules/conditions';
import { apply } from '../../rules/engine';
import { sell } from '../../rules/sale';
import { route } from '../../wire/routes';
import { isBot } from '../../world/players';
import { refuse } from '../../world/refusal';
import { type Player, world } from '../../world/world';
import { playerSide } from '../battle/player-side';
import { type Opponent, arenaData, updateArena, arenaRanking } from './arena-ranking';
import { saveReplay, replayData, replaysOf } from './replays';
import {
  buyArenaTickets,
  challengeCostOf,
  claimMilestone,
  renewCounts,
  scoreChange,
  seasonId,
} from './season';

const settings = () => resolve(ArenaConfig).cfg;

/**
 * Renews the counts before a handler reads them. When the week has changed, `seasonId` becomes 0,
 * which the handlers treat as not joined, while `score` and `opponents` keep their old values
 * until the player joins again.
 */
function arena(player: Player) {
  updateArena();
  return renewCounts(arenaData(player));
}

/**
 * Equal scores move by half of this: 14 points.
 */
const MAX_SCORE_CHANGE = 28;
const MAX_REAL_OPPONENTS = 3;

/** Chooses up to three real players with similar scores, and mob groups for the rest of the list. */
function chooseOpponents(player: Player) {
  const { targetCount, npcList, npcScore } = settings();
  const { score } = arenaData(player);
  const distance = (other: { score: number }) => Math.abs(other.score - score);
  const people = arenaRanking()
    .filter((other) => other.player !== player && !isBot(other.player))
    .sort((a, b) => distance(a) - distance(b))
    .slice(0, MAX_REAL_OPPONENTS)
    .map((other) => ({ playerId: other.player.id, mobId: 0, score: other.score }));
  // Picked mob groups are removed from this copy so that they aren't drawn twice; removing them
  // from `npcList` itself would change the shared settings.
  const left = [...npcList];
  const enemies = Array.from({ length: targetCount - people.length }, () => {
    const mobId = world().random.pick(left);
    left.splice(left.indexOf(mobId), 1);
    return { playerId: '', mobId, score: npcScore };
  });
  // The index is the position in the finished list, and a challenge refers to it. With two real
  // players and a `targetCount` of 5, the players get 0 and 1 and the mob groups 2 to 4. The
  // scores are copies from this moment, so later fights of an opponent don't change them.
  arenaData(player).opponents = [...people, ...enemies].map((opponent, index) => ({ ...opponent, index }));
}

function recordOf(player: Player) {
  const { score, dailyTimes, seasonTimes, questClaimed, opponents, ...own } = arena(player);
  // After a change of season the client gets only this empty record until the player joins,
  // although the old score is still stored.
  if (!own.seasonId) return ArenaPb.create({ seasonId: 0 });
  return ArenaPb.create({
    seasonId: own.seasonId,
    score,
    rank: arenaRanking().findIndex((other) => other.player === player) + 1,
    dailyTimes,
    seasonTimes,
    questClaimed,
    roles: opponents.map(({ playerId, ...role }) =>
      ArenaRolePb.create({ ...role, playerId: playerId || undefined }),
    ),
  });
}

const requireArena = (player: Player) =>
  requireCond(player, resolve(FeatureTable).cfg(FeatureType.arena).cond);

route(ArenaDataRequest, (player) => ArenaDataResponse.create({ arena: recordOf(player) }));

route(ArenaJoinRequest, (player) => {
  requireArena(player);
  const own = arena(player);
  // Joining again in the same season changes nothing and returns the current record, so a player
  // can't reset a bad score this way.
  if (!own.seasonId) {
    if (!playerSide(player, LineupType.arenaDefense).fighters.length)
      refuse(ErrorCode.LINEUP_CANNOT_BE_EMPTY);
    // The score must be set before the opponents are chosen, because they are picked by their
    // distance to it.
    Object.assign(own, { seasonId: seasonId(), score: settings().initScore });
    chooseOpponents(player);
  }
  return ArenaJoinResponse.create({ arena: recordOf(player) });
});

/**
 * Builds the opponent's side at the time of the fight. A real player whose defense lineup has
 * become empty since joining defends with the default lineup instead.
 */
function defenders({ playerId, mobId }: Opponent): Side {
  if (!playerId) return { fighters: resolve(MobGroupConfig).cfg(mobId).cfgs.map(mobFighter) };
  const player = world().players[playerId]!;
  const defence = playerSide(player, LineupType.arenaDefense);
  return defence.fighters.length ? defence : playerSide(player);
}

/**
 * Must run after the new score is stored. `before` is included so that a starting score above
 * `best` counts even if the first fight is lost. With `best` 1000, going from 1000 to 1014 reports
 * a rise of 14; a later loss reports none.
 */
function countFight(player: Player, before: number, won: boolean) {
  const own = arenaData(player);
  const rise = Math.max(before, own.score) - own.best;
  if (rise > 0) own.best += rise;
  return [
    ...cmdCountAction(CondType.arenaTimes),
    ...(won ? cmdCountAction(CondType.arenaWinTimes) : []),
    ...(rise > 0 ? cmdCountAction(CondType.arenaScore, rise) : []),
  ];
}

route(ArenaChallengeRequest, (player, { index }) => {
  const own = arena(player);
  const target = own.opponents.find((opponent) => opponent.index === index);
  // The season check is needed besides the search, because last season's opponents are still in
  // the record after a renewal.
  if (!own.seasonId || !target) return refuse(ErrorCode.ARENA_TARGET_NOT_FOUND);
  const attackers = playerSide(player);
  if (!attackers.fighters.length) refuse(ErrorCode.LINEUP_CANNOT_BE_EMPTY);
  const { playerId, mobId, score } = target;
  const meta = BattleMetaArenaPb.create(playerId ? { playerId } : { mobId });
  const battle = simulateBattle(meta, attackers, defenders(target));
  const won = battle.winner === BattleParty.ATK;
  const before = own.score;
  // `scoreChange` expects the winner's score first, so a loss swaps the arguments and negates the
  // result. At 1000 points against 1400, a win brings 25 and a defeat costs 3.
  const change = won
    ? scoreChange(before, score, MAX_SCORE_CHANGE)
    : -scoreChange(score, before, MAX_SCORE_CHANGE);
  // The price depends on `dailyTimes`, so it must be found before the fight is counted. With 5
  // free fights and 4 already fought, this one is free; after the increment it would cost a ticket
  // price.
  const price = challengeCostOf(player, own, settings());
  own.score += change;
  own.dailyTimes++;
  own.seasonTimes++;
  const results = apply(
    player,
    CmdSource.ARENA_CHALLENGE,
    price,
    settings().challengeGain,
    countFight(player, before, won),
  );
  // Change the opponent's score after `apply`: if `apply` refuses the request, only changes to `player` are undone.
  if (playerId) arenaData(world().players[playerId]!).score -= change;
  const sides = { attackerId: player.id, defenderId: playerId, mobId };
  saveReplay({ ...sides, seasonId: own.seasonId, attackerScore: change, defenderScore: -change }, battle);
  // Every challenge, won or lost, replaces the list, so the indexes the client knew no longer
  // apply. The response below already carries the new list.
  chooseOpponents(player);
  return ArenaChallengeResponse.create({ arena: recordOf(player), results, battle });
});

route(ArenaBuyTicketsRequest, (player, { count }) => {
  requireArena(player);
  const results = buyArenaTickets(player, CmdSource.ARENA_BUY_TICKETS, settings(), count);
  return ArenaBuyTicketsResponse.create({ results });
});

route(ArenaShopBuyRequest, (player, { cfgId, count }) => {
  const goods = resolve(ArenaShopConfig).tryCfg(cfgId) ?? refuse(ErrorCode.ARENA_SHOP_CONFIG_NOT_FOUND);
  const results = sell(player, { shop: ShopType.arena, source: CmdSource.ARENA_SHOP_BUY, goods, count });
  return ArenaShopBuyResponse.create({ results });
});

route(ArenaQuestClaimRequest, (player, { id }) => {
  const milestone = resolve(ArenaTimesRewardConfig).tryCfg(id);
  // `arena` renews the counts first, so milestones left unclaimed when a season ends are lost. An
  // unknown id arrives here as a missing milestone and is refused with `notFound`.
  const results = claimMilestone(player, CmdSource.ARENA_QUEST_CLAIM, arena(player), milestone, {
    notFound: ErrorCode.ARENA_QUEST_NOT_FOUND,
    claimed: ErrorCode.ARENA_QUEST_CLAIMED,
    tooFew: ErrorCode.ARENA_TIMES_BELOW_REQUIREMENT,
  });
  return ArenaQuestClaimResponse.create({ results });
});

route(ArenaReplayListRequest, (player) =>
  ArenaReplayListResponse.create({
    replays: replaysOf(player.id).map(({ defenderId, mobId, ...fight }) =>
      ArenaReplayPb.create({ ...fight, defenderId: defenderId || undefined, mobId: mobId || undefined }),
    ),
  }),
);

// Looks for the id only among fights in which the player took part. For other ids the response has
// no data, but the request isn't refused.
route(ArenaReplayRequest, (player, { id }) =>
  ArenaReplayResponse.create({
    data: replaysOf(player.id).some((fight) => fight.id === id) ? replayData(id) : undefined,
  }),
);
