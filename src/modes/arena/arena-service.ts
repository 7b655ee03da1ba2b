import { ReplayPlayer } from '@/battle/replay-player';
import { sendRequest, change, perform } from '@/core/requests';
import type { Translator } from '@/i18n-shared';
import { arenaStore } from './arena-store';
import {
  ArenaBuyTicketsRequest,
  ArenaBuyTicketsResponse,
  ArenaChallengeRequest,
  ArenaChallengeResponse,
  ArenaJoinRequest,
  ArenaJoinResponse,
  ArenaQuestClaimRequest,
  ArenaQuestClaimResponse,
  ArenaReplayListRequest,
  ArenaReplayListResponse,
  ArenaReplayRequest,
  ArenaReplayResponse,
  ArenaShopBuyRequest,
  ArenaShopBuyResponse,
} from './messages';
import { fightForScore } from './season/score-fight';

export const arenaStoreAndTexts = { store: arenaStore, texts: (t: Translator) => t.ui.arena };

export const ArenaService = {
  join: () => change(ArenaJoinRequest.create({}), ArenaJoinResponse, ({ arena }) => arenaStore.update(arena)),

  /** `index` identifies the opponent, see `ArenaTarget`. Returns false if the request fails. */
  challenge: (index: number, skip = false) =>
    fightForScore(arenaStoreAndTexts, ArenaChallengeRequest.create({ index, skip }), ArenaChallengeResponse, {
      skip,
      scoreOf: (response) => response.arena?.score,
      onEnd: (response) => arenaStore.update(response.arena),
    }),

  buyTickets: (count: number) =>
    perform(ArenaBuyTicketsRequest.create({ count }), ArenaBuyTicketsResponse, 'auto'),

  buy: (cfgId: number, count: number) =>
    perform(ArenaShopBuyRequest.create({ cfgId, count }), ArenaShopBuyResponse, 'auto'),

  claim: (id: number) =>
    perform(ArenaQuestClaimRequest.create({ id }), ArenaQuestClaimResponse, 'auto', {
      after: ({ results }) => results && arenaStore.addQuestClaimed(id),
    }),

  /** The player's latest fights, or null if the request fails. */
  async replayList() {
    const response = await sendRequest(ArenaReplayListRequest.create({}), ArenaReplayListResponse);
    return response && (response.replays ?? []).filter(({ defenderId, mobId }) => defenderId || mobId);
  },

  async replay(id: string, shouldPlay?: () => boolean) {
    const response = await sendRequest(ArenaReplayRequest.create({ id }), ArenaReplayResponse);
    return !!response && ReplayPlayer.play(response.data, shouldPlay);
  },
};
