import { resolve } from '@/core/container';
import { MINUTE_MS } from '@/core/time-units';
import { HeroCategoryTable } from '@/hero/tables/hero-categories';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { HeroStarConfig } from '@/hero/tables/hero-star';
import { TEAM_SIZE, TeamArenaConfig } from '@/modes/team-arena/tables/team-arena-config';
import { HeroCategory, TeamState, Visibility } from '@/proto-enums';
import { heroes, newHero } from '../../rules/owned';
import { addBot } from '../../world/players';
import { type Player, world } from '../../world/world';
import { botPlayers } from '../guild/guilds';
import { attack, findOpponent, moveScores, standard } from './fights';
import { tell } from './push-team';
import { type Loadout, type Team, enter, found, hasPeople, keptTeams, ranking, strengthOf } from './teams';

const settings = () => resolve(TeamArenaConfig).cfg;

/** Players whom the server plays and who are in no team, the weakest first. */
function freeComputers(): Player[] {
  const taken = new Set(
    Object.values(keptTeams()).flatMap(({ members }) => members.map(({ playerId }) => playerId)),
  );
  return botPlayers()
    .filter(({ id }) => !taken.has(id))
    .sort((a, b) => a.profile.combatPower - b.profile.combatPower);
}

/** Such a player brings a good hero, trained as far as the player has come. */
function loadoutOf(player: Player): Loadout {
  const { id: cfgId } = world().random.pick(resolve(HeroCategoryTable).cfg(HeroCategory.star5));
  const { maxLevel } = resolve(HeroStarConfig).cfg(resolve(HeroConfigService).cfg(cfgId).star);
  const hero = { ...newHero(cfgId), level: Math.min(player.profile.level, maxLevel) };
  heroes(player)[hero.id] = hero;
  return { heroId: hero.id, artifactId: '0' };
}

function foundTeam(players: readonly Player[]) {
  const [captain, ...others] = players;
  const team = found(captain!, loadoutOf(captain!));
  for (const player of others) enter(team, player, loadoutOf(player));
  return team;
}

const RECRUITING_TEAMS = 3;
const LEVELS = [18, 60] as const;

/** There are always some teams to join: one for everybody, the others for those who are strong enough. */
export function keepRecruiting() {
  const size = settings().npcRecruitTeamSize;
  const waiting = Object.values(keptTeams()).filter(
    (team) => team.status === TeamState.recruiting && !hasPeople(team),
  );
  while (waiting.length < RECRUITING_TEAMS) {
    const team = foundTeam(Array.from({ length: size }, () => addBot(world().random.between(...LEVELS))));
    if (waiting.some(({ minCombatPower }) => !minCombatPower))
      team.minCombatPower = Math.ceil(strengthOf(team) / size / 2000) * 1000;
    waiting.push(team);
  }
}

/** Each team of the server challenges some others. Only people want to see how it went. */
export function fightAllDay() {
  const { npcChallengesMin, npcChallengesMax } = settings();
  const teams = ranking();
  for (const team of teams.filter((each) => !hasPeople(each))) {
    for (let left = world().random.between(npcChallengesMin, npcChallengesMax); left > 0; left--) {
      const other = findOpponent(team, teams);
      if (!other) return;
      if (hasPeople(other)) attack(team, other, { slots: standard(team), artifactId: '0' });
      else
        moveScores(
          team,
          other,
          world().random.chance(strengthOf(team) / (strengthOf(team) + strengthOf(other))),
        );
    }
  }
}

/** The rivals of a new season. */
export function foundRivals() {
  const { npcFullTeamCountMin, npcFullTeamCountMax } = settings();
  const free = freeComputers();
  for (let left = world().random.between(npcFullTeamCountMin, npcFullTeamCountMax); left > 0; left--) {
    // Players of equal strength, as they find together.
    const players = free.splice(0, TEAM_SIZE);
    while (players.length < TEAM_SIZE) players.push(addBot(world().random.between(...LEVELS)));
    foundTeam(players);
  }
}

const NEXT_COMES_AFTER = 2 * MINUTE_MS;

const isWaiting = (team: Team) =>
  team.status === TeamState.recruiting &&
  team.recruitAccess === Visibility.everyone &&
  hasPeople(team) &&
  Date.now() - team.joinedAt >= NEXT_COMES_AFTER;

/** Players of the server join teams that are open to everyone, one after the other. */
export function joinPeople() {
  for (const team of Object.values(keptTeams()).filter(isWaiting)) {
    const wanted = Math.max(team.minCombatPower, strengthOf(team) / team.members.length);
    const free = freeComputers().filter(({ profile }) => profile.combatPower >= team.minCombatPower);
    const comer = free.find(({ profile }) => profile.combatPower >= wanted) ?? free.at(-1);
    if (!comer) continue;
    enter(team, comer, loadoutOf(comer));
    tell(team);
    world().changed();
  }
}
