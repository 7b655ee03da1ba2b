/*
 * Brings the team arena up to date whenever its teams are read. `currentTeams` begins a season if
 * the clock has no day yet, hands `endDays` the callbacks that fight and pay, and then runs
 * recruiting and joining. The clock is a world part, so it is kept with the rest of the world.
 */
import { MailType } from '@/proto-enums';
import { Calendar } from '@/core/calendar';
import { DAY_MS, SECOND_MS } from '@/core/time-units';
import { endDays } from '../arena-season';
import { sendMail } from '../features/mail';
import { isComputer } from '../players';
import { worldPart } from '../world';
import { fightAllDay, foundRivals, joinPeople, keepRecruiting } from './computer-teams';
import { keptTeams, playersOf, ranking } from './teams';

const clock = worldPart('teamArenaClock', () => ({ day: 0 }));

function pay(type: MailType.teamArenaDaily | MailType.teamArenaSeason) {
  for (const [index, team] of ranking().entries())
    for (const player of playersOf(team))
      if (!isComputer(player)) sendMail(player, { type, rank: index + 1 });
}

/** The teams of the last season part, and the server's own have fought since the week began. */
function beginSeason() {
  for (const id of Object.keys(keptTeams())) delete keptTeams()[id];
  foundRivals();
  const now = Date.now();
  // Today is left out: if the week began two days ago, two days are fought.
  for (let day = Calendar.startOfWeek(now); day < Calendar.startOfDay(now); day += DAY_MS) fightAllDay();
}

let visits: ReturnType<typeof setInterval> | undefined;
const VISITS_MS = 5 * SECOND_MS;

/** All teams by id, with everything that time has brought meanwhile. */
export function currentTeams() {
  if (!clock().day) beginSeason();
  endDays(clock(), {
    onDay() {
      // Fight before paying, so that the ranking includes this day.
      fightAllDay();
      pay(MailType.teamArenaDaily);
    },
    onSeason() {
      // Pay before `beginSeason`, which deletes the ranked teams.
      pay(MailType.teamArenaSeason);
      beginSeason();
    },
  });
  keepRecruiting();
  joinPeople();
  // Later calls keep the first timer, and `unref` lets the process exit while it runs.
  visits ??= setInterval(joinPeople, VISITS_MS).unref();
  return keptTeams();
}
