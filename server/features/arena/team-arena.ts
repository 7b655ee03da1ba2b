/*
 * Answers the team arena requests: forming and leaving teams, setting them up, fighting, tickets,
 * quests, replays and shared invitations. Handlers that look at teams first run `updateTeams`,
 * directly or through `ownTeam` and `findTeam`, so that they don't work on a team of an ended
 * season. Then they check the request, and `refuse` ends it with an error code before anything is
 * changed. After a change, `pushTeam` informs the team, and the player who asked gets the new
 * state as the answer.
 */
import { resolve } from '@/core/container';
import { ownEntry } from '@/core/own-entry';
import { HOUR_MS } from '@/core/time-units';
import * as m from '@/modes/team-arena/messages';
import {
  TEAM_SIZE,
  TeamArenaConfig,
  TeamArenaTimesRewardConfig,
} from '@/modes/team-arena/tables/team-arena-config';
import {
  CmdSource,
  CondType,
  ContactType,
  ErrorCode,
  FeatureType,
  GuildJoinRefusal,
  LINEUP_POS_LIST,
  ShareType,
  TeamState,
  Visibility,
} from '@/proto-enums';
import { FeatureTable } from '@/rules/features/feature-table';
import { replayTextToData } from '../../fight/replay-data';
import { cmdCountAction } from '../../rules/action-counters';
import { requireCond, satisfies } from '../../rules/conditions';
import { apply } from '../../rules/engine';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { type Player, world } from '../../world/world';
import { artifacts } from '../hero/artifacts';
import { ownHero } from '../hero/heroes';
import { contactTypeOf } from '../social/contact';
import { registerShareable } from '../social/share';
import { fightTeam, findOpponent, replays } from './fights';
import { pushTeam } from './push-team';
import { buyArenaTickets, challengeCostOf, claimMilestone } from './season';
import {
  type Slot,
  type Team,
  startFighting,
  currentArenaCounts,
  joinTeam,
  createTeam,
  hasHumans,
  leaveTeam,
  teamRanking,
  recruitOf,
  stateOf,
  summaryOf,
  teamOf,
} from './teams';
import { updateTeams } from './update-teams';

/**
 * The tables are looked up at each call, so loading this module doesn't resolve them yet.
 */
const settings = () => resolve(TeamArenaConfig).cfg;
const featureCond = () => resolve(FeatureTable).cfg(FeatureType.teamArena).cond;

/**
 * The update has to come before the lookup. A new week deletes all teams, and a team found earlier
 * would be changed although it is no longer saved.
 */
function ownTeam(player: Player) {
  updateTeams();
  return teamOf(player) ?? refuse(ErrorCode.TEAM_ARENA_NOT_IN_TEAM);
}
const findTeam = (id?: string | null) =>
  ownEntry(updateTeams(), id) ?? refuse(ErrorCode.TEAM_ARENA_NOT_FOUND);

/**
 * Turns the ids of a request into a loadout that can be stored. A missing id, an empty one and "0"
 * all mean "nothing" and become "0". Any other id must belong to the player, or the request is
 * refused.
 */
function loadoutOf(
  player: Player,
  { heroId, artifactId }: { heroId?: string | null; artifactId?: string | null },
) {
  const given = (id?: string | null) => (id && id !== '0' ? id : null);
  // For "nothing" the `&&` stops before `ownHero`, so the lookup isn't asked for a hero that was
  // never chosen.
  const hero = given(heroId) && ownHero(player, heroId);
  const artifact = given(artifactId);
  if (artifact && !artifacts(player).artifacts.some(({ id }) => id === artifact))
    refuse(ErrorCode.ARTIFACT_NOT_FOUND);
  return { heroId: hero ? hero.id : '0', artifactId: artifact ?? '0' };
}

/**
 * Compares the player with the captain alone; friends or guild members among the other members
 * don't count. All the answers are worked out first, and the setting of the team picks one.
 */
function matchesRecruitAccess(player: Player, { recruitAccess, captainId }: Team) {
  const captain = world().players[captainId]!;
  const friend = contactTypeOf(captain, player) === ContactType.FRIEND;
  // "0" stands for no guild. Without the first check, two players without a guild would count as
  // members of the same one.
  const comrade = player.profile.guildId !== '0' && player.profile.guildId === captain.profile.guildId;
  return {
    [Visibility.everyone]: true,
    [Visibility.friendsOnly]: friend,
    [Visibility.guildOnly]: comrade,
    [Visibility.friendsOrGuild]: friend || comrade,
  }[recruitAccess];
}

/**
 * Returns the reason instead of refusing, because an opened invitation shows it while the join
 * request turns it into an error. The caller must have updated the teams before.
 */
function joinRefusal(player: Player, team: Team): ErrorCode | undefined {
  if (teamOf(player)) return ErrorCode.TEAM_ARENA_ALREADY_IN_TEAM;
  // This check has to stay before the status check. A full team is battle ready as well and would
  // otherwise be reported as such instead of as full.
  if (team.members.length >= TEAM_SIZE) return ErrorCode.TEAM_ARENA_IS_FULL;
  if (team.status !== TeamState.recruiting) return ErrorCode.TEAM_ARENA_ALREADY_BATTLE_READY;
  // Equal power is enough: with a minimum of 500, a player with 500 gets in and one with 499
  // doesn't.
  const strong = player.profile.combatPower >= team.minCombatPower;
  return strong && satisfies(player, featureCond()) && matchesRecruitAccess(player, team)
    ? undefined
    : ErrorCode.TEAM_ARENA_CANNOT_JOIN;
}

route(m.TeamArenaDataRequest, (player) => {
  updateTeams();
  return m.TeamArenaDataResponse.create({ teamArena: stateOf(player) });
});

route(m.TeamArenaCreateRequest, (player, request) => {
  requireCond(player, featureCond());
  updateTeams();
  // `teamOf` returns the first team that contains the player, so nobody may be in two teams at
  // once.
  if (teamOf(player)) refuse(ErrorCode.TEAM_ARENA_ALREADY_IN_TEAM);
  createTeam(player, loadoutOf(player, request));
  return m.TeamArenaCreateResponse.create({ teamArena: stateOf(player) });
});

route(m.TeamArenaJoinRequest, (player, request) => {
  requireCond(player, featureCond());
  const team = findTeam(request.teamId);
  const refusal = joinRefusal(player, team);
  if (refusal) refuse(refusal);
  // The loadout is worked out before `joinTeam` runs, so an id the player doesn't own leaves the
  // team as it was.
  joinTeam(team, player, loadoutOf(player, request));
  // The joining player is passed along because the response already brings them the new state.
  pushTeam(team, player);
  return m.TeamArenaJoinResponse.create({ teamArena: stateOf(player) });
});

route(m.TeamArenaQuitRequest, (player) => {
  const team = ownTeam(player);
  if (team.status === TeamState.battleReady) refuse(ErrorCode.TEAM_ARENA_CANNOT_QUIT);
  // The player is no longer a member afterwards, so the push below needs no exception for them,
  // and the response shows them without a team.
  leaveTeam(team, player);
  pushTeam(team);
  return m.TeamArenaQuitResponse.create({ teamArena: stateOf(player) });
});

route(m.TeamArenaStartBattleRequest, (player) => {
  const team = ownTeam(player);
  if (team.status === TeamState.battleReady) refuse(ErrorCode.TEAM_ARENA_ALREADY_BATTLE_READY);
  // A team that isn't full may start once the waiting time since its creation is over. Members who
  // join later don't restart it.
  if (Date.now() < team.createdAt + settings().recruitWaitHours * HOUR_MS)
    refuse(ErrorCode.TEAM_ARENA_RECRUIT_WAIT);
  startFighting(team);
  pushTeam(team, player);
  return m.TeamArenaStartBattleResponse.create({ teamArena: stateOf(player) });
});

route(m.TeamArenaUpdateConditionsRequest, (player, { minCombatPower, recruitAccess }) => {
  const team = ownTeam(player);
  // Omitted fields fall back to defaults and don't keep their old values: a request with just a
  // minimum of 300 also opens the team to everyone.
  const min = minCombatPower ?? 0;
  const access = recruitAccess ?? Visibility.everyone;
  // Fractions, NaN and negative numbers are refused. The access value later serves as a key in
  // `matchesRecruitAccess`, where an unknown one would find nothing and keep everybody out.
  if (!Number.isSafeInteger(min) || min < 0 || !(access in Visibility)) refuse(ErrorCode.BAD_REQUEST);
  Object.assign(team, { minCombatPower: min, recruitAccess: access });
  pushTeam(team, player);
  return m.TeamArenaUpdateConditionsResponse.create({ teamArena: stateOf(player) });
});

// Replaces hero and artifact together, so a request that names just one of them clears the other.
// The member is sure to be found, since `ownTeam` looks teams up by their members.
route(m.TeamArenaUpdateMemberRequest, (player, request) => {
  const team = ownTeam(player);
  Object.assign(
    team.members.find(({ playerId }) => playerId === player.id)!,
    loadoutOf(player, request),
  );
  pushTeam(team, player);
  return m.TeamArenaUpdateMemberResponse.create({ teamArena: stateOf(player) });
});

/**
 * Checks a lineup for attack or defense. It needs at least one slot, known positions and current
 * members, and neither a position nor a fighter may occur twice. It doesn't have to include every
 * member.
 */
function requireValidSlots(team: Team, records?: readonly m.TeamArenaSlotPb[] | null): Slot[] {
  const slots = (records ?? []).map(({ playerId, character, pos }) => ({
    playerId: playerId ?? '',
    character: !!character,
    pos: pos ?? 0,
  }));
  // A set drops duplicates, so the positions 0, 0 and 3 give a size of 2 against a length of 3 and
  // fail.
  const isDistinct = (keys: readonly unknown[]) => new Set(keys).size === keys.length;
  const valid =
    slots.length > 0 &&
    slots.every(
      ({ playerId, pos }) =>
        LINEUP_POS_LIST.includes(pos) && team.members.some((member) => member.playerId === playerId),
    ) &&
    isDistinct(slots.map(({ pos }) => pos)) &&
    isDistinct(slots.map(({ playerId, character }) => `${playerId}/${character}`));
  return valid ? slots : refuse(ErrorCode.BAD_REQUEST);
}

/**
 * The artifacts of all members form a pool, so a lineup can use one that a teammate has brought.
 * "0" passes as no artifact.
 */
function pooledArtifact(team: Team, artifactId?: string | null) {
  if (!artifactId || artifactId === '0') return '0';
  return team.members.some((member) => member.artifactId === artifactId)
    ? artifactId
    : refuse(ErrorCode.TEAM_ARENA_ARTIFACT_NOT_IN_POOL);
}

route(m.TeamArenaUpdateDefenseRequest, (player, { defenseArtifactId, defenseSlots }) => {
  const team = ownTeam(player);
  const artifactId = pooledArtifact(team, defenseArtifactId);
  // The artifact was checked above and the slots are checked before they are assigned, so a
  // refusal of either leaves the old defense complete.
  team.defenseSlots = requireValidSlots(team, defenseSlots);
  team.defenseArtifactId = artifactId;
  pushTeam(team, player);
  return m.TeamArenaUpdateDefenseResponse.create({ teamArena: stateOf(player) });
});

route(m.TeamArenaRecruitListRequest, () => {
  // `filter` returns a new array, so sorting it doesn't touch the saved teams. Within each group,
  // the newest team comes first.
  const recruiting = Object.values(updateTeams()).filter(({ status }) => status === TeamState.recruiting);
  // Teams with real players come first.
  recruiting.sort((a, b) => Number(hasHumans(b)) - Number(hasHumans(a)) || b.createdAt - a.createdAt);
  return m.TeamArenaRecruitListResponse.create({ teams: recruiting.map(recruitOf) });
});

route(m.TeamArenaListByIdsRequest, (_, { ids }) => {
  // Unknown ids are skipped here. `findTeam` would refuse the whole list because of one team that
  // is gone.
  const teams = updateTeams();
  return m.TeamArenaListByIdsResponse.create({
    teams: (ids ?? []).flatMap((id) => ownEntry(teams, id) ?? []).map(recruitOf),
  });
});

route(m.TeamArenaTeamDetailRequest, (_, { teamId }) =>
  m.TeamArenaTeamDetailResponse.create({ team: summaryOf(findTeam(teamId)) }),
);

route(m.TeamArenaChallengeRequest, (player, { artifactId, attackSlots }) => {
  const team = ownTeam(player);
  // This comes before the lineup check, so a team that is still recruiting gets this code whatever
  // slots were sent.
  if (team.status !== TeamState.battleReady) refuse(ErrorCode.TEAM_ARENA_NOT_BATTLE_READY);
  const formation = {
    slots: requireValidSlots(team, attackSlots),
    artifactId: pooledArtifact(team, artifactId),
  };
  // The opponent is chosen before the payment, so a player for whom none is found loses no ticket.
  const opponent = findOpponent(team, teamRanking()) ?? refuse(ErrorCode.TEAM_ARENA_TARGET_NOT_FOUND);
  const own = currentArenaCounts(player);
  // The cost depends on the battles counted so far, so it is worked out before the counters go up.
  // If the player can't pay, the request ends here without a fight or a counted battle.
  const results = apply(
    player,
    CmdSource.TEAM_ARENA_CHALLENGE,
    challengeCostOf(player, own, settings()),
    settings().challengeGain,
    cmdCountAction(CondType.teamArenaTimes),
  );
  own.dailyTimes++;
  own.seasonTimes++;
  // The fight changes the scores, so both pushes and the response have to come after it.
  const battle = fightTeam(team, opponent, formation);
  pushTeam(team, player);
  pushTeam(opponent);
  return m.TeamArenaChallengeResponse.create({ teamArena: stateOf(player), results, battle });
});

route(m.TeamArenaBuyTicketsRequest, (player, { count }) =>
  m.TeamArenaBuyTicketsResponse.create({
    results: buyArenaTickets(player, CmdSource.TEAM_ARENA_BUY_TICKETS, settings(), count),
  }),
);

route(m.TeamArenaQuestClaimRequest, (player, { id }) => {
  const milestone = resolve(TeamArenaTimesRewardConfig).tryCfg(id);
  // The error codes are passed in, so `claimMilestone` can report its refusals with the codes of
  // this feature.
  const results = claimMilestone(
    player,
    CmdSource.TEAM_ARENA_QUEST_CLAIM,
    currentArenaCounts(player),
    milestone,
    {
      notFound: ErrorCode.TEAM_ARENA_QUEST_NOT_FOUND,
      claimed: ErrorCode.TEAM_ARENA_QUEST_CLAIMED,
      tooFew: ErrorCode.TEAM_ARENA_TIMES_BELOW_REQUIREMENT,
    },
  );
  return m.TeamArenaQuestClaimResponse.create({ results });
});

/**
 * Covers battles in which the team attacked or defended, whichever member started them.
 */
function ownReplays(player: Player) {
  const { id } = ownTeam(player);
  return replays().filter(({ record }) => record.attackerTeamId === id || record.defenderTeamId === id);
}

route(m.TeamArenaReplayListRequest, (player) =>
  m.TeamArenaReplayListResponse.create({
    replays: ownReplays(player).map(({ record }) => m.TeamArenaReplayPb.create(record)),
  }),
);

route(m.TeamArenaReplayRequest, (player, { id }) => {
  // The search covers the team's own replays, so the id of a battle between other teams gives a
  // response without data.
  const replay = ownReplays(player).find(({ record }) => record.id === id);
  return m.TeamArenaReplayResponse.create({
    data: replay && replayTextToData(replay.data),
  });
});

/**
 * Has an entry for each code that `joinRefusal` can return. A code added there needs one here as
 * well, or the invitation can't be joined and gives no reason.
 */
const REFUSED_FOR: { readonly [code in ErrorCode]?: GuildJoinRefusal } = {
  [ErrorCode.TEAM_ARENA_ALREADY_IN_TEAM]: GuildJoinRefusal.alreadyMember,
  [ErrorCode.TEAM_ARENA_IS_FULL]: GuildJoinRefusal.full,
  [ErrorCode.TEAM_ARENA_ALREADY_BATTLE_READY]: GuildJoinRefusal.notRecruiting,
  [ErrorCode.TEAM_ARENA_CANNOT_JOIN]: GuildJoinRefusal.conditionNotMet,
};

registerShareable(ShareType.teamArenaInvite, {
  find: (_, { refId }) => ownEntry(updateTeams(), refId),
  // An invitation can be shared by members of the team alone. Comparing the objects works because
  // both come from the same saved record.
  createCard: (team, owner) => (teamOf(owner) === team ? {} : refuse(ErrorCode.SHARE_NOT_ALLOWED)),
  open(team, reader) {
    // The reason is worked out for each reader when the card is opened, so it follows the current
    // state of the team.
    const refusal = joinRefusal(reader, team);
    return {
      teamArena: summaryOf(team),
      joinable: !refusal,
      joinReason: refusal === undefined ? undefined : REFUSED_FOR[refusal],
    };
  },
});
