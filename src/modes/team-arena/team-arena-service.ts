import { ReplayPlayer } from '@/battle/replay-player';
import { logger } from '@/core/logger';
import { sendRequest, changeWithResponse, change, perform, save } from '@/core/requests';
import type { Translator } from '@/i18n-shared';
import type { RecordClass } from '@/net/record';
import type { Visibility } from '@/proto-enums';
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
import { defaultTeamArtifactId, idOrNull } from './team';
import { teamArenaStore } from './team-arena-store';

export const teamArenaStoreAndTexts = { store: teamArenaStore, texts: (t: Translator) => t.ui.teamArena };

interface TeamResponse {
  teamArena?: TeamArenaPb | null;
}

/** Every response contains the current state of the team. */
const applyTeam = ({ teamArena }: TeamResponse) => teamArenaStore.update(teamArena);

const changeTeam = (request: object, type: RecordClass<TeamResponse>) => change(request, type, applyTeam);

/** Creates or joins a team. Returns whether the request succeeded. */
async function enter(request: object, type: RecordClass<TeamResponse>) {
  const response = await changeWithResponse(request, type, applyTeam);
  if (!response?.teamArena) return false;
  // `teamArena.team` can still be missing in the response, so load the new team.
  if (!teamArenaStore.inTeam)
    await teamArenaStore
      .forceSyncData()
      .catch((error: unknown) => logger.warn('The new team could not be loaded', error));
  return true;
}

/** Pending requests by team id. */
const pendingDetails = new Map<string, Promise<TeamArenaSummaryPb | null>>();

export interface TeamFormation {
  slots: TeamArenaAttackSlots;
  artifactId: string;
}

export const TeamArenaService = {
  create: (heroId?: string, artifactId?: string) =>
    enter(TeamArenaCreateRequest.create({ heroId, artifactId }), TeamArenaCreateResponse),

  async join(teamId: string, heroId?: string, artifactId?: string) {
    const request = TeamArenaJoinRequest.create({ teamId, heroId, artifactId });
    const joined = await enter(request, TeamArenaJoinResponse);
    // The team might be full by now or have higher requirements, so update the list.
    if (!joined && teamArenaStore.recruitsLoaded)
      await teamArenaStore
        .updateRecruitList()
        .catch((error: unknown) => logger.warn('The teams to join could not be updated', error));
    return joined;
  },

  quit: () => changeTeam(TeamArenaQuitRequest.create({}), TeamArenaQuitResponse),

  /** Stops looking for more members. The team can then fight, even if it isn't full. */
  startBattle: () => changeTeam(TeamArenaStartBattleRequest.create({}), TeamArenaStartBattleResponse),

  updateConditions(minCombatPower: number, recruitAccess: Visibility) {
    const request = TeamArenaUpdateConditionsRequest.create({ minCombatPower, recruitAccess });
    return save(request, TeamArenaUpdateConditionsResponse, applyTeam);
  },

  /** If no artifact is selected, the team uses its best one. */
  updateDefense({ slots, artifactId }: TeamFormation) {
    const request = TeamArenaUpdateDefenseRequest.create({
      defenseArtifactId: idOrNull(artifactId) ?? undefined,
      defenseSlots: slots.toPb(),
    });
    return save(request, TeamArenaUpdateDefenseResponse, applyTeam);
  },

  /** "0" means no hero or no artifact. */
  updateMember: (heroId = '0', artifactId = '0') =>
    save(
      TeamArenaUpdateMemberRequest.create({ heroId, artifactId }),
      TeamArenaUpdateMemberResponse,
      applyTeam,
    ),

  /** Returns null if the request fails. Concurrent calls share one request. */
  teamDetail(teamId: string) {
    const running = pendingDetails.get(teamId);
    if (running) return running;
    const pending = sendRequest(TeamArenaTeamDetailRequest.create({ teamId }), TeamArenaTeamDetailResponse)
      .then((response) => response?.team ?? null)
      .finally(() => pendingDetails.delete(teamId));
    pendingDetails.set(teamId, pending);
    return pending;
  },

  buyTickets: (count: number) =>
    perform(TeamArenaBuyTicketsRequest.create({ count }), TeamArenaBuyTicketsResponse, 'auto'),

  claim: (id: number) =>
    perform(TeamArenaQuestClaimRequest.create({ id }), TeamArenaQuestClaimResponse, 'auto', {
      after: ({ results }) => results && teamArenaStore.addQuestClaimed(id),
    }),

  /** The server chooses the opponent. Returns whether there was a fight. */
  async challenge(skip: boolean, formation: Partial<TeamFormation> = {}) {
    const { team } = teamArenaStore;
    if (!team) return false;
    const slots = formation.slots ?? TeamArenaAttackSlots.defaultFromTeam(team);
    const request = TeamArenaChallengeRequest.create({
      skip,
      artifactId: formation.artifactId ?? defaultTeamArtifactId(team),
      attackSlots: slots.toPb(),
    });
    return fightForScore(teamArenaStoreAndTexts, request, TeamArenaChallengeResponse, {
      skip,
      scoreOf: ({ teamArena }) => teamArena?.team?.score,
      onEnd: ({ teamArena }) => teamArenaStore.update(teamArena),
    });
  },

  /** The latest fights of the team, or null if the request fails. */
  async replayList() {
    const response = await sendRequest(TeamArenaReplayListRequest.create({}), TeamArenaReplayListResponse);
    return response && (response.replays ?? []);
  },

  async replay(id: string, shouldPlay?: () => boolean) {
    const response = await sendRequest(TeamArenaReplayRequest.create({ id }), TeamArenaReplayResponse);
    return !!response && ReplayPlayer.play(response.data, shouldPlay);
  },
};
