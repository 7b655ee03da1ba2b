import { Calendar } from '@/core/calendar';
import { DAY_MS, SECOND_MS } from '@/core/time-units';
import { MailType, TeamState } from '@/proto-enums';
import { isBot, isDeleted } from '../../world/players';
import { sendMail } from '../social/mail';
import { playBotBattles, createSeasonTeams, addBotsToPlayerTeams, keepRecruiting } from './bot-teams';
import { createPeriodHandler } from './season';
import { savedTeams, leaveTeam, playersOf, teamRanking } from './teams';

function pay(type: MailType.teamArenaDaily | MailType.teamArenaSeason) {
  for (const [index, team] of teamRanking().entries())
    for (const player of playersOf(team)) if (!isBot(player)) sendMail(player, { type, rank: index + 1 });
}

/** Replaces all teams with new bot teams, and plays their battles since the start of the week. */
function beginSeason() {
  for (const id of Object.keys(savedTeams())) delete savedTeams()[id];
  createSeasonTeams();
  const now = Date.now();
  for (let day = Calendar.startOfWeek(now); day < Calendar.startOfDay(now); day += DAY_MS) playBotBattles();
}

/** Removes deleted players from their teams. Teams that no longer recruit keep them. */
function removeDeletedMembers() {
  for (const team of Object.values(savedTeams()).filter(({ status }) => status === TeamState.recruiting))
    for (const player of playersOf(team).filter(isDeleted)) leaveTeam(team, player);
}

let joinTimer: ReturnType<typeof setInterval> | undefined;
const JOIN_INTERVAL_MS = 5 * SECOND_MS;

const handleEndedPeriods = createPeriodHandler('teamArenaClock', {
  onStart: beginSeason,
  onDay() {
    playBotBattles();
    pay(MailType.teamArenaDaily);
  },
  onWeek() {
    pay(MailType.teamArenaSeason);
    beginSeason();
  },
});

/** Pays due rewards, updates all teams, and returns them by id. */
export function updateTeams() {
  handleEndedPeriods();
  removeDeletedMembers();
  keepRecruiting();
  addBotsToPlayerTeams();
  joinTimer ??= setInterval(addBotsToPlayerTeams, JOIN_INTERVAL_MS).unref();
  return savedTeams();
}
