/*
 * Holds the player's wheels and the progress of the weekly spin rewards. The first data comes from
 * `onFetchData`; later responses go through the same `update` and `updateQuest`, so both merge a
 * record into the state instead of assuming an empty store. Arrays are replaced, not changed in
 * place.
 */
import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { registerStore } from '@/core/store-tiers';
import { FeatureType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { WheelDataRequest, WheelDataResponse, type WheelPb, type WheelQuestPb } from './messages';
import { BASIC_WHEEL, WheelQuestConfig } from './tables/wheel-config';
import { WheelModel } from './wheel-model';

export class WheelStore extends FeatureModule {
  /**
   * At most one wheel of each type, which `update` ensures and `find` relies on.
   */
  wheels: readonly WheelModel[] = [];
  claimed: readonly number[] = [];
  weeklyTimes = 0;
  weeklyResetAt = 0;

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.wheel) });
    makeFieldsObservable(this, 'wheels', 'claimed', 'weeklyTimes', 'weeklyResetAt');
  }

  protected override async onFetchData() {
    const { wheels, quest } = await this.sendRequest(WheelDataRequest.create({}), WheelDataResponse);
    for (const wheel of wheels ?? []) this.update(wheel);
    this.updateQuest(quest);
  }

  /**
   * Back to the initial values, so that no wheels or claims remain from the previous data.
   */
  protected override onDispose() {
    this.wheels = [];
    this.claimed = [];
    this.weeklyTimes = this.weeklyResetAt = 0;
  }

  find(type: number) {
    return this.wheels.find((wheel) => wheel.type === type) ?? null;
  }

  get allQuestsClaimed() {
    return resolve(WheelQuestConfig).keys.every((id) => this.claimed.includes(id));
  }

  /** True if the player has enough coins for several spins and can still claim weekly rewards. */
  get attention() {
    const wheel = this.find(BASIC_WHEEL);
    // Only the basic wheel counts here. Its `multiCost` is 12 silver coins for 15 spins.
    return (
      this.loaded && !this.allQuestsClaimed && wheel !== null && new AssetList(wheel.cfg.multiCost).enough
    );
  }

  update(record?: WheelPb | null) {
    const wheel = record && WheelModel.fromPb(record);
    // A missing record or an unknown wheel leaves the current wheels as they are.
    if (!wheel) return;
    const previous = this.find(wheel.type);
    // A new wheel of a known type keeps the position of the old one: wheel 2 turns the ids 1, 6
    // into 2, 6.
    const wheels = previous
      ? this.wheels.map((current) => (current === previous ? wheel : current))
      : [...this.wheels, wheel];
    runInAction(() => (this.wheels = wheels));
  }

  /** Keeps the known claims of this week, because the response might be older than the last claim. */
  updateQuest(record?: WheelQuestPb | null) {
    if (!record) return;
    const weeklyResetAt = record.weeklyResetAt ?? 0;
    // Another reset time means another week, whose claims start empty. If 1 is known and the
    // record has 2, the same week gives 1, 2 and a new week only 2.
    const known = weeklyResetAt === this.weeklyResetAt ? this.claimed : [];
    // One action for all three fields, so observers never see the new week with the old claims.
    runInAction(() => {
      this.claimed = [...new Set([...known, ...(record.claimed ?? [])])].toSorted((a, b) => a - b);
      this.weeklyTimes = record.weeklyTimes ?? 0;
      this.weeklyResetAt = weeklyResetAt;
    });
  }

  addClaimed(id: number) {
    runInAction(() => (this.claimed = [...this.claimed, id].toSorted((a, b) => a - b)));
  }
}

export const wheelStore = registerStore('wheelStore', new WheelStore());
