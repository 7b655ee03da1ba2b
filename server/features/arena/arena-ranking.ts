import { resolve } from '@/core/container';
import { ArenaConfig } from '@/modes/arena/tables/arena-config';
import { LeaderboardType, MailType } from '@/proto-enums';
import { botLuckInWeek } from '../../world/bot-progress';
import { isBot, isDeleted } from '../../world/players';
import { type Player, definePlayerData, world } from '../../world/world';
import { botPlayers } from '../guild/guilds';
import { sendMail } from '../social/mail';
import { newCounts, renewCounts, createPeriodHandler } from './season';

const settings = () => resolve(ArenaConfig).cfg;

/** If `playerId` is empty, the opponent is the mob group `mobId`. */
export interface Opponent {
  index: number;
  playerId: string;
  mobId: number;
  score: number;
}

export const arenaData = definePlayerData('arena', () => ({
  ...newCounts(),
  score: 0,
  /** The player's highest score ever. */
  best: 0,
  opponents: [] as Opponent[],
}));

const joinedPlayers = () =>
  Object.values(world().players).filter(
    (player) => !isBot(player) && arenaData(player).seasonId > 0 && !isDeleted(player),
  );

const HIGHEST_RISE = 260;

/** Scores of bots rise or fall during the week, depending on their luck. */
function botScore(player: Player, at: number) {
  const { luck, passed } = botLuckInWeek(player, LeaderboardType.arena, at);
  return Math.round(settings().initScore + HIGHEST_RISE * passed * (luck * 1.3 - 0.3));
}

export function arenaRanking(at = Date.now()) {
  const people = joinedPlayers().map((player) => ({ player, score: arenaData(player).score }));
  const bots = botPlayers().map((player) => ({ player, score: botScore(player, at) }));
  return [...people, ...bots].sort((a, b) => b.score - a.score);
}

const pay = (type: MailType.arenaDaily | MailType.arenaSeason) => (endedAt: number) => {
  for (const [index, { player }] of arenaRanking(endedAt).entries())
    if (!isBot(player)) sendMail(player, { type, rank: index + 1 });
};

const handleEndedPeriods = createPeriodHandler('arenaClock', {
  onDay: pay(MailType.arenaDaily),
  onWeek: pay(MailType.arenaSeason),
});

/** Sends the rewards of ended days and seasons, and resets the players' battle counts. */
export function updateArena() {
  handleEndedPeriods();
  for (const player of joinedPlayers()) renewCounts(arenaData(player));
}
