/*
 * Declares the data that the team arena exchanges with the server: shared records first, then a
 * request and response pair for each endpoint, and one push message. `TeamArenaPb` is the central
 * record: the responses to actions such as create, join and quit carry one, and so does the push
 * message, so callers can handle them alike. Each field has a letter key that is unique only
 * within its record: 'a' is `playerId` in one and `seasonId` in another. Fields can be absent, so
 * readers use fallbacks such as `minCombatPower ?? 0`.
 */
import { BattlePb } from '@/alias/battle';
import { CmdResultsPb } from '@/alias/cmd-results';
import {
  bytes,
  boolean,
  number,
  numbers,
  struct,
  push,
  record,
  records,
  request,
  response,
  text,
  texts,
} from '@/net/record';
import type { LineupPos, TeamState, Visibility } from '@/proto-enums';

/**
 * Names a player and not a hero; the hero ids are in `TeamArenaMemberPb`. The defense of a team
 * and the attack in a challenge both use this record.
 */
export class TeamArenaSlotPb extends struct('TeamArenaSlotPb', {
  playerId: text('a'),
  character: boolean('b'),
  pos: number<LineupPos>('c'),
}) {}

/**
 * Holds the cfgId and level of the hero next to its id, so a reader can describe the hero of
 * another player without having that hero's own record.
 */
export class TeamArenaMemberPb extends struct('TeamArenaMemberPb', {
  playerId: text('a'),
  name: text('b'),
  combatPower: number('c'),
  /** In `heroId` and `artifactId`, "0" means that the member brings none. */
  heroId: text('d'),
  artifactId: text('e'),
  seasonTimes: number('f'),
  joinOrder: number('g'),
  heroCfgId: number('h'),
  heroLevel: number('i'),
  artifactCfgId: number('j'),
}) {}

/**
 * The detailed form of a team, with its members and defense. `TeamArenaRecruitPb` is the shorter
 * form for lists. The two aren't interchangeable, because the same field can have different keys:
 * `status` is 'd' here and 'c' there. `records` takes a function, so the element class is looked
 * up only when that function is called.
 */
export class TeamArenaSummaryPb extends struct('TeamArenaSummaryPb', {
  id: text('a'),
  score: number('b'),
  rank: number('c'),
  status: number<TeamState>('d'),
  captainId: text('e'),
  minCombatPower: number('f'),
  recruitAccess: number<Visibility>('g'),
  memberCount: number('i'),
  createdAt: number('j'),
  battleStartedAt: number('k'),
  defenseArtifactId: text('l'),
  defenseSlots: records('m', () => TeamArenaSlotPb),
  members: records('n', () => TeamArenaMemberPb),
}) {}

/**
 * The counters and claimed quests stand outside `team`, so they can be sent even if `team` is
 * absent. Members have a separate `seasonTimes` of their own.
 */
export class TeamArenaPb extends struct('TeamArenaPb', {
  seasonId: number('a'),
  dailyTimes: number('b'),
  seasonTimes: number('c'),
  questClaimed: numbers('d'),
  team: record('e', () => TeamArenaSummaryPb),
}) {}

/**
 * Has the captain's name and a single `combatPower` in place of the member list. A screen that
 * shows the members has to request the team detail by id.
 */
export class TeamArenaRecruitPb extends struct('TeamArenaRecruitPb', {
  id: text('a'),
  score: number('b'),
  status: number<TeamState>('c'),
  captainId: text('d'),
  captainName: text('e'),
  minCombatPower: number('f'),
  recruitAccess: number<Visibility>('g'),
  memberCount: number('i'),
  createdAt: number('j'),
  combatPower: number('k'),
}) {}

/**
 * Describes a battle without its recording, which `TeamArenaReplayResponse` delivers separately.
 */
export class TeamArenaReplayPb extends struct('TeamArenaReplayPb', {
  id: text('a'),
  seasonId: number('b'),
  attackerTeamId: text('c'),
  defenderTeamId: text('d'),
  /** `attackerScore` and `defenderScore` are score changes, e.g. -10. */
  attackerScore: number('e'),
  defenderScore: number('f'),
  createdAt: number('g'),
}) {}

export class TeamArenaDataRequest extends request('TeamArenaDataRequest', '/api/team-arena/data', {}) {}
export class TeamArenaDataResponse extends response('TeamArenaDataResponse', {
  teamArena: record('a', () => TeamArenaPb),
}) {}

/**
 * The founder's own hero and artifact are part of the request, so creating a team needs no second
 * call to set them.
 */
export class TeamArenaCreateRequest extends request('TeamArenaCreateRequest', '/api/team-arena/create', {
  heroId: text('a'),
  artifactId: text('b'),
}) {}
export class TeamArenaCreateResponse extends response('TeamArenaCreateResponse', {
  teamArena: record('a', () => TeamArenaPb),
}) {}

/**
 * `teamId` takes the first key here, so the others shift: `heroId` is 'b', but 'a' in the create
 * and update-member requests.
 */
export class TeamArenaJoinRequest extends request('TeamArenaJoinRequest', '/api/team-arena/join', {
  teamId: text('a'),
  heroId: text('b'),
  artifactId: text('c'),
}) {}
export class TeamArenaJoinResponse extends response('TeamArenaJoinResponse', {
  teamArena: record('a', () => TeamArenaPb),
}) {}

/**
 * Has no fields, so the caller doesn't say which team the player leaves.
 */
export class TeamArenaQuitRequest extends request('TeamArenaQuitRequest', '/api/team-arena/quit', {}) {}
export class TeamArenaQuitResponse extends response('TeamArenaQuitResponse', {
  teamArena: record('a', () => TeamArenaPb),
}) {}

export class TeamArenaRecruitListRequest extends request(
  'TeamArenaRecruitListRequest',
  '/api/team-arena/recruit/list',
  {},
) {}
export class TeamArenaRecruitListResponse extends response('TeamArenaRecruitListResponse', {
  teams: records('a', () => TeamArenaRecruitPb),
}) {}

export class TeamArenaListByIdsRequest extends request(
  'TeamArenaListByIdsRequest',
  '/api/team-arena/list-by-ids',
  { ids: texts('a') },
) {}
/**
 * Uses the same element type as the recruit list, so code that shows a recruiting team can show
 * these too.
 */
export class TeamArenaListByIdsResponse extends response('TeamArenaListByIdsResponse', {
  teams: records('a', () => TeamArenaRecruitPb),
}) {}

export class TeamArenaTeamDetailRequest extends request(
  'TeamArenaTeamDetailRequest',
  '/api/team-arena/team/detail',
  { teamId: text('a') },
) {}
/**
 * The detail drawer treats an answer without `team` as a failed load.
 */
export class TeamArenaTeamDetailResponse extends response('TeamArenaTeamDetailResponse', {
  team: record('a', () => TeamArenaSummaryPb),
}) {}

export class TeamArenaStartBattleRequest extends request(
  'TeamArenaStartBattleRequest',
  '/api/team-arena/start-battle',
  {},
) {}
export class TeamArenaStartBattleResponse extends response('TeamArenaStartBattleResponse', {
  teamArena: record('a', () => TeamArenaPb),
}) {}

/**
 * The settings form sends both values even if the player changed only one of them.
 */
export class TeamArenaUpdateConditionsRequest extends request(
  'TeamArenaUpdateConditionsRequest',
  '/api/team-arena/update-conditions',
  { minCombatPower: number('a'), recruitAccess: number<Visibility>('b') },
) {}
export class TeamArenaUpdateConditionsResponse extends response('TeamArenaUpdateConditionsResponse', {
  teamArena: record('a', () => TeamArenaPb),
}) {}

export class TeamArenaUpdateDefenseRequest extends request(
  'TeamArenaUpdateDefenseRequest',
  '/api/team-arena/update-defense',
  {
    defenseArtifactId: text('a'),
    defenseSlots: records('b', () => TeamArenaSlotPb),
  },
) {}
export class TeamArenaUpdateDefenseResponse extends response('TeamArenaUpdateDefenseResponse', {
  teamArena: record('a', () => TeamArenaPb),
}) {}

/**
 * Follows the "0" convention of `TeamArenaMemberPb`: a member whose former hero is gone and who
 * picks no other sends `heroId` '0'.
 */
export class TeamArenaUpdateMemberRequest extends request(
  'TeamArenaUpdateMemberRequest',
  '/api/team-arena/update-member',
  { heroId: text('a'), artifactId: text('b') },
) {}
export class TeamArenaUpdateMemberResponse extends response('TeamArenaUpdateMemberResponse', {
  teamArena: record('a', () => TeamArenaPb),
}) {}

/**
 * Carries the attackers' artifact and positions but names no opponent.
 */
export class TeamArenaChallengeRequest extends request(
  'TeamArenaChallengeRequest',
  '/api/team-arena/challenge',
  {
    skip: boolean('a'),
    artifactId: text('b'),
    attackSlots: records('c', () => TeamArenaSlotPb),
  },
) {}
/**
 * The player's new state, the command results and the battle arrive in one answer, so no further
 * request is needed to show the fight.
 */
export class TeamArenaChallengeResponse extends response('TeamArenaChallengeResponse', {
  teamArena: record('a', () => TeamArenaPb),
  results: record('b', () => CmdResultsPb),
  battle: record('c', () => BattlePb),
}) {}

export class TeamArenaBuyTicketsRequest extends request('TeamArenaBuyTicketsRequest', '/api/team-arena/buy', {
  count: number('a'),
}) {}
/**
 * Has no `teamArena`, so the effect of the purchase has to be read from `results`. The quest claim
 * response works the same way.
 */
export class TeamArenaBuyTicketsResponse extends response('TeamArenaBuyTicketsResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class TeamArenaQuestClaimRequest extends request(
  'TeamArenaQuestClaimRequest',
  '/api/team-arena/quest/claim',
  { id: number('a') },
) {}
export class TeamArenaQuestClaimResponse extends response('TeamArenaQuestClaimResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class TeamArenaReplayListRequest extends request(
  'TeamArenaReplayListRequest',
  '/api/team-arena/replay/list',
  {},
) {}
export class TeamArenaReplayListResponse extends response('TeamArenaReplayListResponse', {
  replays: records('a', () => TeamArenaReplayPb),
}) {}

/**
 * Recordings are fetched one at a time by id, because the replay list contains only the
 * descriptions.
 */
export class TeamArenaReplayRequest extends request('TeamArenaReplayRequest', '/api/team-arena/replay', {
  id: text('a'),
}) {}
export class TeamArenaReplayResponse extends response('TeamArenaReplayResponse', {
  /** A compressed battle record. */
  data: bytes('a'),
}) {}

/**
 * Arrives without a request of this client, for example when something changes outside the
 * player's own actions.
 */
export class TeamArenaUpdateMessage extends push('TeamArenaUpdateMessage', '/msg/team-arena/update', {
  teamArena: record('a', () => TeamArenaPb),
}) {}
