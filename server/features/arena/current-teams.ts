import { Calendar } from '@/core/calendar';
import { DAY_MS, SECOND_MS } from '@/core/time-units';
import { MailType, TeamState } from '@/proto-enums';
import { isBot, isDeleted } from '../../world/players';
import { sendMail } from '../social/mail';
import { fightAllDay, foundRivals, joinPeople, keepRecruiting } from './bot-teams';
import { seasonClock } from './season';
import { keptTeams, leave, playersOf, ranking } from './teams';

function pay(type: MailType.teamArenaDaily | MailType.teamArenaSeason) {
  for (const [index, team] of ranking().entries())
    for (const player of playersOf(team)) if (!isBot(player)) sendMail(player, { type, rank: index + 1 });
}

/** The teams of the last season part, and the server's own have fought since the week began. */
function beginSeason() {
  for (const id of Object.keys(keptTeams())) delete keptTeams()[id];
  foundRivals();
  const now = Date.now();
  for (let day = Calendar.startOfWeek(now); day < Calendar.startOfDay(now); day += DAY_MS) fightAllDay();
}

/** Accounts that were deleted leave their place to others, as long as the team has not fought. */
function forgetGone() {
  for (const team of Object.values(keptTeams()).filter(({ status }) => status === TeamState.recruiting))
    for (const player of playersOf(team).filter(isDeleted)) leave(team, player);
}

let visits: ReturnType<typeof setInterval> | undefined;
const VISITS_MS = 5 * SECOND_MS;

const endDays = seasonClock('teamArenaClock', {
  onStart: beginSeason,
  onDay() {
    fightAllDay();
    pay(MailType.teamArenaDaily);
  },
  onSeason() {
    pay(MailType.teamArenaSeason);
    beginSeason();
  },
});

/** All teams by id, with everything that time has brought meanwhile. */
export function currentTeams() {
  endDays();
  forgetGone();
  keepRecruiting();
  joinPeople();
  visits ??= setInterval(joinPeople, VISITS_MS).unref();
  return keptTeams();
}
