import { ReplayPlayer } from '@/battle/replay-player';
import { logger } from '@/core/logger';
import { sendRequest, changeWithResponse, change, perform, save } from '@/core/requests';
import type { Translator } from '@/i18n-shared';
import type { RecordClass } from '@/net/record';
import type { RequestOptions } from '@/net/rsocket-client';
import { ErrorCode, type Visibility } from '@/proto-enums';
import { fightForScore } from '../arena/season/score-fight';
import { TeamArenaAttackSlots } from './attack-slots';
import {
  TeamArenaBuyTicketsRequest,
  TeamArenaBuyTicketsResponse,
  TeamArenaChallengeRequest,
  TeamArenaChallengeResponse,
  TeamArenaCreateRequest,
  TeamArenaCreateResponse,
  TeamArenaJoinRequest,
  TeamArenaJoinResponse,
  type TeamArenaPb,
  TeamArenaQuestClaimRequest,
  TeamArenaQuestClaimResponse,
  TeamArenaQuitRequest,
  TeamArenaQuitResponse,
  TeamArenaReplayListRequest,
  TeamArenaReplayListResponse,
  TeamArenaReplayRequest,
  TeamArenaReplayResponse,
  TeamArenaStartBattleRequest,
  TeamArenaStartBattleResponse,
  type TeamArenaSummaryPb,
  TeamArenaTeamDetailRequest,
  TeamArenaTeamDetailResponse,
  TeamArenaUpdateConditionsRequest,
  TeamArenaUpdateConditionsResponse,
  TeamArenaUpdateDefenseRequest,
  TeamArenaUpdateDefenseResponse,
  TeamArenaUpdateMemberRequest,
  TeamArenaUpdateMemberResponse,
} from './messages';
import { defaultTeamArtifactId, givenId } from './team';
import { teamArenaStore } from './team-arena-store';

export const teamArenaLook = { store: teamArenaStore, texts: (t: Translator) => t.ui.teamArena };

interface TeamReply {
  teamArena?: TeamArenaPb | null;
}

/** Every reply tells what has become of the team. */
const takeTeam = ({ teamArena }: TeamReply) => teamArenaStore.update(teamArena);

/** Changes something about the team. */
const arrange = (request: object, type: RecordClass<TeamReply>) => change(request, type, takeTeam);

/** True when the server has taken the player into a team. */
async function enter(request: object, type: RecordClass<TeamReply>, options?: RequestOptions) {
  const response = await changeWithResponse(request, type, takeTeam, options);
  if (!response?.teamArena) return false;
  // The reply may be older than the team.
  if (!teamArenaStore.inTeam)
    await teamArenaStore.forceSyncData().catch((error: unknown) => logger.warn('No team came', error));
  return true;
}

/** Nobody can join such a team anymore. */
const CLOSED: ReadonlySet<ErrorCode | undefined> = new Set([
  ErrorCode.TEAM_ARENA_NOT_FOUND,
  ErrorCode.TEAM_ARENA_IS_FULL,
  ErrorCode.TEAM_ARENA_ALREADY_BATTLE_READY,
]);

type Detail = Promise<TeamArenaSummaryPb | null>;
/** Requests that are on their way, by the team's id. */
const details = new Map<string, Detail>();

/** How a team attacks. */
export interface TeamFormation {
  slots: TeamArenaAttackSlots;
  artifactId: string;
}

export const TeamArenaService = {
  create: (heroId?: string, artifactId?: string) =>
    enter(TeamArenaCreateRequest.create({ heroId, artifactId }), TeamArenaCreateResponse),

  join: (teamId: string, heroId?: string, artifactId?: string) =>
    enter(TeamArenaJoinRequest.create({ teamId, heroId, artifactId }), TeamArenaJoinResponse, {
      onFailure({ code }) {
        if (CLOSED.has(code)) teamArenaStore.removeRecruitTeam(teamId);
      },
    }),

  quit: () => arrange(TeamArenaQuitRequest.create({}), TeamArenaQuitResponse),

  /** The team fights although it is not full. */
  startBattle: () => arrange(TeamArenaStartBattleRequest.create({}), TeamArenaStartBattleResponse),

  updateConditions(minCombatPower: number, recruitAccess: Visibility) {
    const request = TeamArenaUpdateConditionsRequest.create({ minCombatPower, recruitAccess });
    return save(request, TeamArenaUpdateConditionsResponse, takeTeam);
  },

  /** Without an artifact the team uses its best one. */
  updateDefense({ slots, artifactId }: TeamFormation) {
    const request = TeamArenaUpdateDefenseRequest.create({
      defenseArtifactId: givenId(artifactId) ?? undefined,
      defenseSlots: slots.toPb(),
    });
    return save(request, TeamArenaUpdateDefenseResponse, takeTeam);
  },

  /** "0" for neither. */
  updateMember: (heroId = '0', artifactId = '0') =>
    save(
      TeamArenaUpdateMemberRequest.create({ heroId, artifactId }),
      TeamArenaUpdateMemberResponse,
      takeTeam,
    ),

  /** Any team with its members; null when it is gone. */
  teamDetail(teamId: string): Detail {
    const running = details.get(teamId);
    if (running) return running;
    const asked = sendRequest(TeamArenaTeamDetailRequest.create({ teamId }), TeamArenaTeamDetailResponse)
      .then((response) => response?.team ?? null)
      .finally(() => details.delete(teamId));
    details.set(teamId, asked);
    return asked;
  },

  buyTickets: (count: number) =>
    perform(TeamArenaBuyTicketsRequest.create({ count }), TeamArenaBuyTicketsResponse, 'auto'),

  /** Takes the reward of a milestone. */
  claim: (id: number) =>
    perform(TeamArenaQuestClaimRequest.create({ id }), TeamArenaQuestClaimResponse, 'auto', {
      after: ({ results }) => results && teamArenaStore.addQuestClaimed(id),
    }),

  /** Fights another team, which the server chooses. True when there was a fight. */
  async challenge(skip: boolean, formation: Partial<TeamFormation> = {}) {
    const { team } = teamArenaStore;
    if (!team) return false;
    const slots = formation.slots ?? TeamArenaAttackSlots.defaultFromTeam(team);
    const request = TeamArenaChallengeRequest.create({
      skip,
      artifactId: formation.artifactId ?? defaultTeamArtifactId(team),
      attackSlots: slots.toPb(),
    });
    return fightForScore(teamArenaLook, request, TeamArenaChallengeResponse, {
      skip,
      scoreOf: ({ teamArena }) => teamArena?.team?.score,
      onEnd: ({ teamArena }) => teamArenaStore.update(teamArena),
    });
  },

  /** The last fights of the team; null when the request has failed. */
  async replayList() {
    const response = await sendRequest(TeamArenaReplayListRequest.create({}), TeamArenaReplayListResponse);
    return response && (response.replays ?? []);
  },

  async replay(id: string, isWanted?: () => boolean) {
    const response = await sendRequest(TeamArenaReplayRequest.create({ id }), TeamArenaReplayResponse);
    if (response?.data?.length) await ReplayPlayer.play(response.data, isWanted);
    return !!response;
  },
};
