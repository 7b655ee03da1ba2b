import { runInAction } from 'mobx';
import type { CmdResultsPb } from '@/alias/cmd-results';
import { CursorList } from '@/core/cursor-list';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { sendRequest } from '@/core/requests';
import { registerStore } from '@/core/store-tiers';
import { listenPush } from '@/net/listen-push';
import { FeatureType, type Quality, WaveStatus } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { playerCache } from '@/social/player/player-cache';
import {
  TravelDataRequest,
  TravelDataResponse,
  TravelEventBattlePb,
  TravelEventEncounterPb,
  TravelEventLootPb,
  type TravelEventPb,
  type TravelPb,
  TravelWaveBackMessage,
  TravelWaveListRequest,
  TravelWaveListResponse,
  type TravelWavePb,
} from './messages';

const newWaves = () =>
  new CursorList<TravelWavePb>(async (cursorId, cursorCreatedAt) => {
    const request = TravelWaveListRequest.create({ cursorId, cursorCreatedAt });
    const response = await sendRequest(request, TravelWaveListResponse);
    if (!response) return null;
    const records = response.waves ?? [];
    playerCache.getPlayers(records.map(({ playerId }) => String(playerId)));
    return { records, more: !!response.more };
  });

/** Rewards that the player's data already contains, but that are only shown when the player claims them. */
export interface UnclaimedGains {
  results: CmdResultsPb;
  gearAutoSold: boolean;
}

export interface TravelOutcome extends UnclaimedGains {
  won: boolean;
}

export class TravelStore extends FeatureModule {
  /** Shares of the maximum, from 0 to 1. */
  healthRatio = 1;
  energyRatio = 1;
  step = 0;
  restoreCharges = 0;
  restoreLastClaimDay = 0;
  claimableRestores = 0;
  /** When the player finds gear of this quality or a lower one, it is sold automatically. Null turns this off. */
  autoSellQuality: Quality | null = null;
  lastEvent: TravelEventPb | null = null;
  waveScroll = newWaves();
  wavedEncounterIds: ReadonlySet<string> = new Set();
  wavedBackEncounterIds: ReadonlySet<string> = new Set();
  rolling = false;
  /** Whether the animation of the last event is still running. */
  revealing = false;
  /** Increases with each event, to restart the animation. */
  revealNonce = 0;
  lastBattleResults: TravelOutcome | null = null;
  lastLootResults: UnclaimedGains | null = null;

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.travel) });
    makeFieldsObservable(
      this,
      'healthRatio',
      'energyRatio',
      'step',
      'restoreCharges',
      'restoreLastClaimDay',
      'claimableRestores',
      'autoSellQuality',
      'lastEvent',
      'waveScroll',
      'wavedEncounterIds',
      'wavedBackEncounterIds',
      'rolling',
      'revealing',
      'revealNonce',
      'lastBattleResults',
      'lastLootResults',
    );
  }

  protected override onInitialize() {
    return [listenPush(TravelWaveBackMessage, ({ wave }) => wave && this.handleWaveBack(wave))];
  }

  protected override async onFetchData() {
    const { travel, event } = await this.sendRequest(TravelDataRequest.create({}), TravelDataResponse);
    this.updateTravel(travel);
    this.setEvent(event);
  }

  protected override onDispose() {
    this.updateTravel({ healthRatio: 1, energyRatio: 1 });
    this.setEvent(null);
    runInAction(() =>
      Object.assign(this, {
        waveScroll: newWaves(),
        wavedEncounterIds: new Set(),
        wavedBackEncounterIds: new Set(),
        rolling: false,
        revealing: false,
        revealNonce: 0,
        lastBattleResults: null,
        lastLootResults: null,
      }),
    );
  }

  updateTravel(record?: Partial<TravelPb> | null) {
    if (!record) return;
    const { step } = this;
    runInAction(() => {
      this.healthRatio = record.healthRatio ?? 0;
      this.energyRatio = record.energyRatio ?? 0;
      this.step = record.step ?? 0;
      // `lastLootResults` belongs to an earlier step. If the response to the latest step was lost, don't show the old
      // loot again.
      if (this.step !== step) this.lastLootResults = null;
      this.restoreCharges = record.restoreCharges ?? 0;
      this.restoreLastClaimDay = record.restoreLastClaimDay ?? 0;
      this.claimableRestores = record.claimableRestores ?? 0;
      this.autoSellQuality = record.autoSellQuality ?? null;
    });
  }

  setEvent(event?: TravelEventPb | null) {
    runInAction(() => (this.lastEvent = event ?? null));
  }

  /** Call this when the battle of the last event has started. */
  removeLatestBattleEvent() {
    if (this.lastEvent instanceof TravelEventBattlePb) this.setEvent(null);
  }

  get lastEncounter() {
    return this.lastEvent instanceof TravelEventEncounterPb ? (this.lastEvent.encounter ?? null) : null;
  }
  get lastBattle() {
    return this.lastEvent instanceof TravelEventBattlePb ? (this.lastEvent.battle ?? null) : null;
  }

  /** Whether the last event is loot that the player hasn't claimed yet. */
  get hasLoot() {
    return this.lastEvent instanceof TravelEventLootPb;
  }

  setRolling(rolling: boolean) {
    runInAction(() => (this.rolling = rolling));
  }

  setRevealing(revealing: boolean) {
    runInAction(() => {
      if (revealing) this.revealNonce++;
      this.revealing = revealing;
    });
  }

  setLastBattleResults(outcome: TravelOutcome | null) {
    runInAction(() => (this.lastBattleResults = outcome));
  }

  setLastLootResults(gains: UnclaimedGains | null) {
    runInAction(() => (this.lastLootResults = gains));
  }

  dismissLoot() {
    if (this.hasLoot) this.setEvent(null);
    this.setLastLootResults(null);
  }

  get waves() {
    return this.waveScroll.records;
  }
  get wavesLoading() {
    return this.waveScroll.loading;
  }
  get wavesHasMore() {
    return this.waveScroll.more;
  }
  get wavesNeedBack() {
    return this.waves.some(({ status }) => status === WaveStatus.pending);
  }

  async loadWaves() {
    if (!this.waves.length && !this.wavesLoading) await this.waveScroll.loadMore();
  }

  async refreshWaves() {
    const waves = newWaves();
    runInAction(() => (this.waveScroll = waves));
    await waves.loadMore();
  }

  readonly loadMoreWaves = () => this.waveScroll.loadMore();

  /** Returns false if the list doesn't contain the wave. */
  private updateWave(wave: TravelWavePb) {
    const isSame = ({ id }: TravelWavePb) => String(id) === String(wave.id);
    if (!this.waves.some(isSame)) return false;
    const { cursor } = this.waveScroll;
    this.waveScroll.setRecords(
      this.waves.map((listed) => (isSame(listed) ? wave : listed)),
      cursor && isSame(cursor) ? wave : cursor,
    );
    return true;
  }

  /**
   * Call this when the other traveler or the player has waved back. With `reloadMissing`, the list reloads if it
   * doesn't contain the wave.
   */
  handleWaveBack(wave: TravelWavePb, reloadMissing = false) {
    const listed = this.updateWave(wave);
    const { encounterId } = wave;
    if (encounterId)
      runInAction(() => (this.wavedBackEncounterIds = new Set([...this.wavedBackEncounterIds, encounterId])));
    if (!listed && reloadMissing) void this.refreshWaves();
  }

  markEncounterWaved(encounterId: string) {
    runInAction(() => (this.wavedEncounterIds = new Set([...this.wavedEncounterIds, encounterId])));
  }

  get attention() {
    return this.loaded && this.claimableRestores > 0;
  }
}

export const travelStore = registerStore('travelStore', new TravelStore());
