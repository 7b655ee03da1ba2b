/*
 * Populates the team arena with bots, so that players find teams to join, opponents to fight and
 * members for their own teams. Bots that already exist are used if they aren't in a team, and new
 * ones are added where needed. Each gets a hero before entering a team through `createTeam` or
 * `joinTeam`. The functions work on the saved teams, so what one of them creates is seen by the
 * next.
 */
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
import { fightTeam, findOpponent, updateScores, fillSlots } from './fights';
import { pushTeam } from './push-team';
import {
  type Loadout,
  type Team,
  joinTeam,
  createTeam,
  hasHumans,
  savedTeams,
  teamRanking,
  strengthOf,
} from './teams';

const settings = () => resolve(TeamArenaConfig).cfg;

/** The weakest bots are first. */
function botsWithoutTeam(): Player[] {
  const taken = new Set(
    Object.values(savedTeams()).flatMap(({ members }) => members.map(({ playerId }) => playerId)),
  );
  return botPlayers()
    .filter(({ id }) => !taken.has(id))
    .sort((a, b) => a.profile.combatPower - b.profile.combatPower);
}

/** Gives the bot a random five-star hero. */
function createLoadout(player: Player): Loadout {
  const { id: cfgId } = world().random.pick(resolve(HeroCategoryTable).cfg(HeroCategory.star5));
  const { maxLevel } = resolve(HeroStarConfig).cfg(resolve(HeroConfigService).cfg(cfgId).star);
  const hero = { ...newHero(cfgId), level: Math.min(player.profile.level, maxLevel) };
  // The hero must be stored with the bot: a fight looks it up there by its id and leaves out the
  // fighter if it's missing.
  heroes(player)[hero.id] = hero;
  return { heroId: hero.id, artifactId: '0' };
}

/**
 * Needs at least one player; the first becomes the captain.
 */
function createBotTeam(players: readonly Player[]) {
  const [captain, ...others] = players;
  const team = createTeam(captain!, createLoadout(captain!));
  for (const player of others) joinTeam(team, player, createLoadout(player));
  return team;
}

const RECRUITING_TEAMS = 3;
const LEVELS = [18, 60] as const;

/** Ensures that players always find a bot team to join. At least one of these teams has no minimum combat power. */
export function keepRecruiting() {
  const size = settings().npcRecruitTeamSize;
  // A bot team that a human has joined no longer counts here, so the next call creates a
  // replacement.
  const waiting = Object.values(savedTeams()).filter(
    (team) => team.status === TeamState.recruiting && !hasHumans(team),
  );
  while (waiting.length < RECRUITING_TEAMS) {
    const team = createBotTeam(Array.from({ length: size }, () => addBot(world().random.between(...LEVELS))));
    // The minimum is half the average strength of a member, rounded up to a full thousand. A team
    // of two with a strength of 50000 gives 12.5, then 13, so 13000.
    if (waiting.some(({ minCombatPower }) => !minCombatPower))
      team.minCombatPower = Math.ceil(strengthOf(team) / size / 2000) * 1000;
    waiting.push(team);
  }
}

/** Battles between two bot teams aren't simulated: their result is random. */
export function playBotBattles() {
  const { npcChallengesMin, npcChallengesMax } = settings();
  const teams = teamRanking();
  for (const team of teams.filter((each) => !hasHumans(each))) {
    for (let left = world().random.between(npcChallengesMin, npcChallengesMax); left > 0; left--) {
      const other = findOpponent(team, teams);
      // There is no opponent only if this is the sole team, so the remaining rounds can be dropped
      // too.
      if (!other) return;
      // A fight against a team with humans is simulated, because its members get a replay of it.
      // Otherwise the chance to win is the attacker's share of the total strength: 30000 against
      // 10000 wins in 75% of cases.
      if (hasHumans(other)) fightTeam(team, other, { slots: fillSlots(team), artifactId: '0' });
      else
        updateScores(
          team,
          other,
          world().random.chance(strengthOf(team) / (strengthOf(team) + strengthOf(other))),
        );
    }
  }
}

/** Creates full bot teams for a new season. */
export function createSeasonTeams() {
  const { npcFullTeamCountMin, npcFullTeamCountMax } = settings();
  const free = botsWithoutTeam();
  for (let left = world().random.between(npcFullTeamCountMin, npcFullTeamCountMax); left > 0; left--) {
    // The bots are sorted by combat power, so the members of a team are equally strong.
    const players = free.splice(0, TEAM_SIZE);
    // Once the free bots run out, new ones fill the gaps, so each team is complete.
    while (players.length < TEAM_SIZE) players.push(addBot(world().random.between(...LEVELS)));
    createBotTeam(players);
  }
}

const BOT_JOIN_DELAY_MS = 2 * MINUTE_MS;

const isWaiting = (team: Team) =>
  team.status === TeamState.recruiting &&
  team.recruitAccess === Visibility.everyone &&
  hasHumans(team) &&
  Date.now() - team.joinedAt >= BOT_JOIN_DELAY_MS;

/** If possible, the bot is at least as strong as the average member of the team. */
export function addBotsToPlayerTeams() {
  for (const team of Object.values(savedTeams()).filter(isWaiting)) {
    // The team's own minimum is a hard limit, while the average is only a wish.
    const wanted = Math.max(team.minCombatPower, strengthOf(team) / team.members.length);
    // The free bots are determined anew for each team, because a bot that has just joined the
    // previous one is no longer free.
    const free = botsWithoutTeam().filter(({ profile }) => profile.combatPower >= team.minCombatPower);
    // The list ascends by combat power, so this takes the weakest bot that is strong enough, or
    // else the strongest one allowed. If 5000 is wanted, 4500, 5200 and 9000 give 5200; 3000 and
    // 4500 give 4500.
    const bot = free.find(({ profile }) => profile.combatPower >= wanted) ?? free.at(-1);
    if (!bot) continue;
    joinTeam(team, bot, createLoadout(bot));
    pushTeam(team);
    world().saveSoon();
  }
}
