/*
 * Keeps the arena teams and the battle counts of each player, and turns them into messages. Teams
 * are plain objects in the world data that are changed in place: `createTeam` and `joinTeam` fill
 * them, `startFighting` ends recruiting, and `leaveTeam` removes members and empty teams. These
 * functions check no permissions and don't update outdated teams, so callers do both first. The
 * ranking isn't stored but worked out from the saved teams whenever it is needed.
 */
import { resolve } from '@/core/container';
import {
  TeamArenaMemberPb,
  TeamArenaPb,
  TeamArenaRecruitPb,
  TeamArenaSlotPb,
  TeamArenaSummaryPb,
} from '@/modes/team-arena/messages';
import { TEAM_SIZE, TeamArenaConfig } from '@/modes/team-arena/tables/team-arena-config';
import { type LineupPos, TeamState, Visibility } from '@/proto-enums';
import { heroes } from '../../rules/owned';
import { isBot } from '../../world/players';
import { type Player, definePlayerData, world, defineWorldData } from '../../world/world';
import { artifacts } from '../hero/artifacts';
import { newCounts, renewCounts, seasonId } from './season';

const NONE = '0';

/**
 * One fighter and its position. A member can fill two slots, one with `character` set and one
 * without.
 */
export interface Slot {
  playerId: string;
  character: boolean;
  pos: LineupPos;
}

/** What a team member brings into battle. "0" means no hero or no artifact. */
export interface Loadout {
  heroId: string;
  artifactId: string;
}

export interface Team {
  id: string;
  score: number;
  status: TeamState;
  /**
   * Also the first entry of `members`, since the creator joins first and `leaveTeam` passes the
   * role on.
   */
  captainId: string;
  minCombatPower: number;
  recruitAccess: Visibility;
  createdAt: number;
  /** 0 while the team recruits. */
  battleStartedAt: number;
  defenseArtifactId: string;
  /** Can be incomplete, e.g. after a new member has joined. Before a battle, `fillSlots` adds the missing fighters. */
  defenseSlots: Slot[];
  /** Sorted by the time of joining. */
  members: (Loadout & { playerId: string })[];
  /** When the newest member joined. */
  joinedAt: number;
}

/** The arena teams by id, possibly outdated. `updateTeams` updates and returns them. */
export const savedTeams = defineWorldData<Record<string, Team>>('arenaTeams', () => ({}));

const counts = definePlayerData('teamArena', newCounts);
/**
 * Renews outdated counts before returning them. Callers may increase the returned counts directly,
 * as a challenge does.
 */
export const currentArenaCounts = (player: Player) =>
  Object.assign(renewCounts(counts(player)), { seasonId: seasonId() });

/**
 * Searches all saved teams without updating them, so the result can be a team of an ended season
 * unless `updateTeams` ran before.
 */
export const teamOf = ({ id }: Player) =>
  Object.values(savedTeams()).find(({ members }) => members.some(({ playerId }) => playerId === id));

/**
 * Ids without a player in the world are skipped, so the result can be shorter than `members`.
 */
export const playersOf = ({ members }: Team) =>
  members.flatMap(({ playerId }) => world().players[playerId] ?? []);
export const hasHumans = (team: Team) => !playersOf(team).every(isBot);

export const isInArenaTeam = (player: Player, heroId: string) =>
  !!teamOf(player)?.members.some((member) => member.heroId === heroId);

export function startFighting(team: Team) {
  team.status = TeamState.battleReady;
  team.battleStartedAt = Date.now();
}

/**
 * Doesn't check whether the player may join. The new member is added before the size is compared,
 * so the one who takes the last place starts the fighting phase.
 */
export function joinTeam(team: Team, { id: playerId }: Player, loadout: Loadout) {
  team.members.push({ playerId, ...loadout });
  team.joinedAt = Date.now();
  if (team.members.length === TEAM_SIZE) startFighting(team);
}

export function createTeam(captain: Player, loadout: Loadout): Team {
  const team: Team = {
    id: world().nextId(),
    score: resolve(TeamArenaConfig).cfg.initScore,
    status: TeamState.recruiting,
    captainId: captain.id,
    minCombatPower: 0,
    recruitAccess: Visibility.everyone,
    createdAt: Date.now(),
    battleStartedAt: 0,
    defenseArtifactId: NONE,
    defenseSlots: [],
    members: [],
    joinedAt: 0,
  };
  // The captain joins like any other member, which sets `joinedAt` and puts them first in the
  // list.
  joinTeam(team, captain, loadout);
  return (savedTeams()[team.id] = team);
}

/**
 * The slots of the player go too, because a lineup may name current members only. The
 * longest-standing member becomes captain, and a team without members is deleted.
 */
export function leaveTeam(team: Team, { id }: Player) {
  team.members = team.members.filter(({ playerId }) => playerId !== id);
  team.defenseSlots = team.defenseSlots.filter(({ playerId }) => playerId !== id);
  if (team.members.length) team.captainId = team.members[0]!.playerId;
  else delete savedTeams()[team.id];
}

/**
 * Teams that still recruit have no rank. With equal scores, the team that became battle ready
 * earlier is ahead.
 */
export const teamRanking = () =>
  Object.values(savedTeams())
    .filter(({ status }) => status === TeamState.battleReady)
    .sort((a, b) => b.score - a.score || a.battleStartedAt - b.battleStartedAt);

/** Heroes and artifacts that the player no longer owns are left out. */
function memberRecord({ playerId, heroId, artifactId }: Team['members'][number], index: number) {
  const player = world().players[playerId]!;
  const hero = heroes(player)[heroId];
  const artifact = artifacts(player).artifacts.find(({ id }) => id === artifactId);
  return TeamArenaMemberPb.create({
    playerId,
    name: player.profile.name,
    combatPower: player.profile.combatPower,
    heroId: hero?.id ?? NONE,
    heroCfgId: hero?.cfgId,
    heroLevel: hero?.level,
    artifactId: artifact?.id ?? NONE,
    artifactCfgId: artifact?.cfgId,
    seasonTimes: currentArenaCounts(player).seasonTimes,
    joinOrder: index + 1,
  });
}

/**
 * The rank is found by object identity, so `team` must be the saved object. A recruiting team
 * isn't in the ranking, and -1 + 1 gives it rank 0.
 */
export const summaryOf = (team: Team) =>
  TeamArenaSummaryPb.create({
    id: team.id,
    score: team.score,
    rank: teamRanking().indexOf(team) + 1,
    status: team.status,
    captainId: team.captainId,
    minCombatPower: team.minCombatPower,
    recruitAccess: team.recruitAccess,
    memberCount: team.members.length,
    createdAt: team.createdAt,
    battleStartedAt: team.battleStartedAt || undefined,
    defenseArtifactId: team.defenseArtifactId,
    defenseSlots: team.defenseSlots.map((slot) => TeamArenaSlotPb.create(slot)),
    members: team.members.map(memberRecord),
  });

/**
 * Bots count as well, so a bot that joins raises the power shown in the recruit list.
 */
export const strengthOf = (team: Team) =>
  playersOf(team).reduce((sum, { profile }) => sum + profile.combatPower, 0);

export function recruitOf(team: Team) {
  const { id, score, status, captainId, minCombatPower, recruitAccess, createdAt, members } = team;
  return TeamArenaRecruitPb.create({
    id,
    score,
    status,
    captainId,
    captainName: world().players[captainId]?.profile.name,
    minCombatPower,
    recruitAccess,
    memberCount: members.length,
    createdAt,
    combatPower: strengthOf(team),
  });
}

export function stateOf(player: Player) {
  // `day` is taken out so that it doesn't end up in the message.
  const { day: _, ...own } = currentArenaCounts(player);
  const team = teamOf(player);
  return TeamArenaPb.create({ ...own, team: team && summaryOf(team) });
}
