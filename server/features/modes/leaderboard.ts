/*
 * Answers requests for one leaderboard by collecting an id and a value for each candidate, sorting
 * them and returning the top rows. Types in `MEASURES` share one way to compute values, with
 * invented ones for bots. The other types bring their own function in `OTHER_ROWS`, some of which
 * update their ranking or pay rewards before reading it. Nothing is cached here, so each request
 * builds its rows again.
 */
import { DAY_MS } from '@/core/time-units';
import {
  LeaderboardDataRequest,
  LeaderboardDataResponse,
  LeaderboardRankPb,
} from '@/modes/leaderboard/messages';
import { CondType, ErrorCode, LeaderboardType } from '@/proto-enums';
import { readCondValue } from '../../rules/conditions';
import { heroCodex } from '../../rules/owned';
import { route } from '../../wire/routes';
import { botProgress } from '../../world/bot-progress';
import { isBot, isDeleted, connectionTimesOf } from '../../world/players';
import { refuse } from '../../world/refusal';
import { type Player, world } from '../../world/world';
import { stepsOf } from '../adventure/travel';
import { updateArena, arenaRanking } from '../arena/arena-ranking';
import { teamRanking } from '../arena/teams';
import { updateTeams } from '../arena/update-teams';
import { botPlayers, guilds } from '../guild/guilds';
import { payTreasureRewards, treasureRanking } from './treasure';

const MAX_ROWS = 50;
const ACTIVE_MS = 3 * DAY_MS;

/**
 * Takes the latest of connection, disconnection and creation, so a new account counts from its
 * creation. An account last seen four days ago is left out, one seen two days ago is listed, and
 * deleted players never are.
 */
function isActive(player: Player) {
  const { connectedAt, disconnectedAt } = connectionTimesOf(player);
  const lastSeen = Math.max(connectedAt, disconnectedAt, player.profile.createdAt);
  return !isDeleted(player) && lastSeen > Date.now() - ACTIVE_MS;
}

/**
 * Bots come from `botPlayers()` and are filtered out of the world's players, so that no bot is
 * listed twice.
 */
const activePlayers = () =>
  [...botPlayers(), ...Object.values(world().players).filter((player) => !isBot(player))].filter(isActive);

const condValue = (type: CondType) => (player: Player) => readCondValue(player, { type });

/**
 * How to get a player's value in a ranking. The value of a bot is invented: about `perLevel` times the bot's level,
 * rounded to a multiple of `step`.
 */
type Measure = readonly [valueOf: (player: Player) => number, perLevel: number, step?: number];

/**
 * A type belongs either here or in `OTHER_ROWS`; an entry here is used first. The numbers only
 * shape the values of bots: with 4 per level, a level 50 bot is at about campaign stage 200.
 */
const MEASURES: { readonly [type in LeaderboardType]?: Measure } = {
  [LeaderboardType.campaign]: [condValue(CondType.campaignLevel), 4],
  [LeaderboardType.tower]: [condValue(CondType.towerLevel), 3],
  [LeaderboardType.heroCodex]: [(player) => heroCodex(player).length, 0.8],
  [LeaderboardType.achievement]: [({ profile }) => profile.achievementPoint, 4, 10],
  [LeaderboardType.solitary]: [condValue(CondType.solitaryStage), 0.4],
};

const measuredRows = (type: LeaderboardType, [valueOf, perLevel, step = 1]: Measure) =>
  activePlayers().map((player) => {
    if (!isBot(player)) return { id: player.id, value: valueOf(player) };
    // Dividing, rounding and multiplying again gives a multiple of `step`. With a step of 10, a
    // progress of 37 becomes 3.7, then 4, then 40. The default of 1 rounds to a whole number.
    return { id: player.id, value: Math.round(botProgress(player, type, perLevel) / step) * step };
  });

interface Row {
  id: string;
  value: number;
}

/**
 * For rankings that keep their own list of players. They may still contain inactive ones, which
 * are dropped here.
 */
const activeRows = (rows: readonly { player: Player; value: number }[]): Row[] =>
  rows.filter(({ player }) => isActive(player)).map(({ player, value }) => ({ id: player.id, value }));

const OTHER_ROWS: { readonly [type in LeaderboardType]?: () => readonly Row[] } = {
  [LeaderboardType.combatPower]: () =>
    activePlayers().map(({ id, profile }) => ({ id, value: profile.combatPower })),
  [LeaderboardType.travel]: () =>
    activePlayers().map((player) => ({ id: player.id, value: stepsOf(player) })),
  [LeaderboardType.arena]() {
    // The update comes first so that the ranking is read in its current state. The same order
    // applies to the treasure and team rankings below.
    updateArena();
    return activeRows(arenaRanking().map(({ player, score }) => ({ player, value: score })));
  },
  // Guilds are listed under their own ids, and like teams they aren't filtered by the activity of
  // their members.
  [LeaderboardType.guild]: () => Object.values(guilds()).map(({ id, exp }) => ({ id, value: exp })),
  [LeaderboardType.treasure]() {
    payTreasureRewards();
    return activeRows(treasureRanking());
  },
  [LeaderboardType.teamArena]() {
    updateTeams();
    return teamRanking().map(({ id, score }) => ({ id, value: score }));
  },
};

route(LeaderboardDataRequest, (_, { type }) => {
  // A missing or unknown type finds no entry in either table and is refused as a bad request.
  const measure = MEASURES[type!];
  const rows = measure
    ? measuredRows(type!, measure)
    : (OTHER_ROWS[type!]?.() ?? refuse(ErrorCode.BAD_REQUEST));
  // Drops candidates without any progress. `filter` returns a new array, so the sort doesn't
  // reorder a list that a ranking still uses. Equal values keep their order and still get
  // different ranks.
  const ranked = rows.filter(({ value }) => value > 0).sort((a, b) => b.value - a.value);
  return LeaderboardDataResponse.create({
    type,
    ranks: ranked
      .slice(0, MAX_ROWS)
      .map((row, index) => LeaderboardRankPb.create({ ...row, rank: index + 1 })),
  });
});
