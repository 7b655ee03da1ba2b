import type { CmdResultsPb } from '@/alias/cmd-results';
import { SoundId, playSound } from '@/audio';
import { type BattleRunOptions, INLINE_BATTLE_OPTIONS } from '@/battle/battle-options';
import { fight } from '@/battle/fight';
import { eventBus } from '@/core/event-bus';
import { changeWithResponse, change, perform, save } from '@/core/requests';
import { sleep } from '@/core/timing';
import { currentTranslation } from '@/i18n-shared';
import type { NetError } from '@/net/net-error';
import { ErrorCode, type Quality, TravelEventType, TravelRollStatus, WaveStatus } from '@/proto-enums';
import { autoSoldGoldOnly, emitCmdsAutoSold, hasGearAutoSold } from '@/rules/results/auto-sold-gear';
import { toastRewards } from '@/rules/results/reward-display';
import {
  TravelBattleRequest,
  TravelBattleResponse,
  TravelClaimRestoreRequest,
  TravelClaimRestoreResponse,
  TravelEventLootPb,
  type TravelPb,
  TravelRestoreRequest,
  TravelRestoreResponse,
  TravelRollRequest,
  TravelRollResponse,
  TravelSetAutoSellRequest,
  TravelSetAutoSellResponse,
  TravelWaveBackRequest,
  TravelWaveBackResponse,
  TravelWaveRequest,
  TravelWaveResponse,
} from './messages';
import { type UnclaimedGains, travelStore } from './travel-store';

/** Time in ms that the character needs to reach an event. */
export const APPROACH_MS = 1500;

/** Events that show a card with a button instead of a text. */
const CARD_EVENTS: ReadonlySet<TravelEventType | null | undefined> = new Set([
  TravelEventType.encounter,
  TravelEventType.battle,
  TravelEventType.loot,
]);

/**
 * Call this before the results are applied. Afterwards, an automatic sale can't be detected anymore. `sold` only counts
 * if it's true: servers may also send `false` after a sale.
 */
const toUnclaimedGains = (results: CmdResultsPb, sold?: boolean | null): UnclaimedGains => ({
  results,
  gearAutoSold: hasGearAutoSold(results, sold || undefined),
});

const showGains = ({ results, gearAutoSold }: UnclaimedGains) =>
  toastRewards(autoSoldGoldOnly(results, gearAutoSold));

/** Waits until the character has reached the event, then ends the animation. */
async function finishApproach(skip: boolean) {
  const { revealNonce } = travelStore;
  if (!skip) await sleep(APPROACH_MS);
  // The player might have skipped the animation and started the next event.
  if (revealNonce === travelStore.revealNonce) travelStore.setRevealing(false);
}

async function applyStep({ travel, event, results, status }: TravelRollResponse, skip: boolean) {
  travelStore.setRolling(false);
  travelStore.updateTravel(travel);
  const isLoot = event instanceof TravelEventLootPb;
  if (event) {
    travelStore.setEvent(event);
    if (isLoot) {
      const gains = results ? toUnclaimedGains(results, event.gearAutoSold) : null;
      travelStore.setLastLootResults(gains);
      await emitCmdsAutoSold(results, gains?.gearAutoSold);
    }
    travelStore.setRevealing(true);
    if (CARD_EVENTS.has(event.type)) await finishApproach(skip);
  }
  if (status === TravelRollStatus.hpBlocked) return;
  if (results && !isLoot) await eventBus.emit('cmds', results, 'auto');
  else if (event) playSound(SoundId.effClick);
}

const applyTravel = ({ travel }: { travel?: TravelPb | null }) => travelStore.updateTravel(travel);

const OUTDATED_EVENT_ERRORS: ReadonlySet<ErrorCode> = new Set([
  ErrorCode.TRAVEL_BATTLE_INVALID,
  ErrorCode.TRAVEL_ENCOUNTER_INVALID,
]);

/** Reloads the store if the screen shows an outdated event, for example after a lost response. */
const onFailure = ({ code }: NetError) => {
  if (OUTDATED_EVENT_ERRORS.has(code)) travelStore.reload();
};

export const TravelService = {
  /** Moves one step. Returns whether that was possible. */
  async roll(skip = false) {
    // Claims the rewards of the last battle if the player hasn't done so.
    TravelService.claimBattle();
    travelStore.setRolling(true);
    travelStore.setRevealing(false);
    const response = await changeWithResponse(
      TravelRollRequest.create({ skip }),
      TravelRollResponse,
      (step) => applyStep(step, skip),
    ).finally(() => travelStore.setRolling(false));
    return !!response && response.status !== TravelRollStatus.hpBlocked;
  },

  /** Only shows the rewards: the player's data already contains them. */
  claimLoot() {
    if (travelStore.lastLootResults) showGains(travelStore.lastLootResults);
    travelStore.dismissLoot();
  },

  async battle(skip = false): Promise<boolean> {
    const request = TravelBattleRequest.create({ skip });
    return fight(request, TravelBattleResponse, {
      ...TravelService.battleOptions(skip),
      onFailure,
      onStart({ travel }) {
        travelStore.updateTravel(travel);
        travelStore.removeLatestBattleEvent();
      },
      async settle({ results, gearAutoSold }, { outcome, markSettleReady }) {
        if (results) {
          const gains = toUnclaimedGains(results, gearAutoSold);
          // Save the result, because the player can fight other battles before claiming the rewards.
          travelStore.setLastBattleResults({ ...gains, won: outcome === 'victory' });
          await emitCmdsAutoSold(results, gains.gearAutoSold);
        }
        markSettleReady();
      },
    });
  },

  battleOptions: (skip: boolean): BattleRunOptions => ({
    ...INLINE_BATTLE_OPTIONS,
    runNext: (skipNext) => TravelService.battle(skipNext),
    skip,
  }),

  claimBattle() {
    if (travelStore.lastBattleResults) showGains(travelStore.lastBattleResults);
    travelStore.setLastBattleResults(null);
  },

  claimRestore: () => change(TravelClaimRestoreRequest.create({}), TravelClaimRestoreResponse, applyTravel),

  /** Restores full health and energy. */
  async restore() {
    if (await travelStore.isFreeAttemptGone(() => travelStore.restoreCharges > 0)) return false;
    return perform(TravelRestoreRequest.create({}), TravelRestoreResponse, 'auto', {
      before({ travel, results }) {
        travelStore.updateTravel(travel);
        if (results) playSound(SoundId.effRewards);
      },
    });
  },

  /** Null turns automatic sales off. */
  setAutoSellQuality(quality: Quality | null) {
    const request = TravelSetAutoSellRequest.create(quality === null ? {} : { quality });
    return save(request, TravelSetAutoSellResponse, applyTravel);
  },

  /** Waves to the traveler whom the player met in this encounter. */
  wave(encounterId: string) {
    const request = TravelWaveRequest.create({ encounterId });
    const greet = async ({ wave }: TravelWaveResponse) => {
      if (!wave) return;
      if (wave.status === WaveStatus.wavedBack) travelStore.handleWaveBack(wave);
      else travelStore.markEncounterWaved(encounterId);
      await eventBus.emit('notifier', 'success', currentTranslation.t.ui.travel.waveSuccess);
    };
    return change(request, TravelWaveResponse, greet, { onFailure });
  },

  waveBack: (waveId: string) =>
    change(
      TravelWaveBackRequest.create({ waveId }),
      TravelWaveBackResponse,
      ({ wave }) => wave && travelStore.handleWaveBack(wave, true),
    ),
};
