/*
 * Sends the tower's requests and passes their results on. Challenges run through `fight`, which
 * gets callbacks for the title, the next battle and the end. Claims and purchases use `perform`,
 * while replays are fetched in two steps: first the list, then the battle data of one entry.
 */
import { BattleMetaTowerPb } from '@/alias/battle';
import { battleStore } from '@/battle/battle-store';
import { fight } from '@/battle/fight';
import { ReplayPlayer } from '@/battle/replay-player';
import { sendRequest, perform } from '@/core/requests';
import type { Translator } from '@/i18n-shared';
import { FeatureType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { GAME_LIMITS } from '@/rules/game-limits';
import {
  TowerBuyTimesRequest,
  TowerBuyTimesResponse,
  TowerChallengeRequest,
  TowerChallengeResponse,
  TowerClaimRequest,
  TowerClaimResponse,
  TowerReplayListRequest,
  TowerReplayListResponse,
  type TowerReplayPb,
  TowerReplayRequest,
  TowerReplayResponse,
} from './messages';
import { TowerRegenChip } from './screens/regen-chip';
import { towerStore } from './tower-store';

/** Example: "Forgotten Tower 12". */
function towerBattleTitle(t: Translator) {
  // A running battle knows its own floor. Otherwise the title names the next one, capped because
  // `stage + 1` would pass the last floor once the tower is complete.
  const battleFloor = battleStore.metaOfRunningBattle(BattleMetaTowerPb)?.stage;
  const floor = Math.min(battleFloor ?? towerStore.stage + 1, GAME_LIMITS.tower.maxLevel);
  return `${FeatureGate.getName(t, FeatureType.tower)} ${floor}`;
}

export const TowerService = {
  /** Returns false if the request fails. */
  challenge(skip = false, isNext = false): Promise<boolean> {
    const request = TowerChallengeRequest.create({ skip });
    return fight(request, TowerChallengeResponse, {
      skip,
      isNext,
      getTitle: towerBattleTitle,
      // A function, so that it reads the store when called and not when the fight starts.
      hasNext: () => towerStore.hasNextBattle,
      NoNextBattleReason: TowerRegenChip,
      runNext: (skipNext) => TowerService.challenge(skipNext, true),
      store: towerStore,
      // The store takes the new stage and attempts here, not where the request is made.
      onEnd: ({ tower }) => towerStore.update(tower),
    });
  },

  claim: () =>
    perform(TowerClaimRequest.create({}), TowerClaimResponse, 'auto', {
      // An absent or zero `claimed` leaves the store as it is.
      after: ({ claimed }) => claimed && towerStore.setClaimed(claimed),
    }),

  buyTimes: (count: number) => perform(TowerBuyTimesRequest.create({ count }), TowerBuyTimesResponse, 'none'),

  /** Loads fights in which other players cleared the next floor. Throws if the request fails. */
  async replayList(target: { setReplays(replays: readonly TowerReplayPb[]): void }) {
    const request = TowerReplayListRequest.create({});
    const response = await sendRequest(request, TowerReplayListResponse);
    // `TowerReplayList` relies on this error: returning normally would let its cache treat the
    // failed load as done.
    if (!response) throw new Error('The replays could not be loaded');
    target.setReplays(response.replays ?? []);
  },

  async replay(id: string, shouldPlay?: () => boolean) {
    const request = TowerReplayRequest.create({ id });
    const response = await sendRequest(request, TowerReplayResponse);
    // Gives false without a response, and otherwise the result of the player, which also receives
    // `shouldPlay`.
    return !!response && ReplayPlayer.play(response.data, shouldPlay);
  },
};
