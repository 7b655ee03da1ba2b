/*
 * Keeps track of the bonus packs that the player has bought and answers what the VIP level grants.
 * Server data and local purchases both go through one merging update, so the list only grows until
 * the store is disposed. From this list, the level table and the conditions, the store derives
 * which packs are claimable and whether to draw attention to them.
 */
import { runInAction } from 'mobx';
import { attentionKeys } from '@/attention/attention-keys';
import { attentionService } from '@/attention/attention-service';
import { resolve } from '@/core/container';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { registerStore } from '@/core/store-tiers';
import type { PrivilegeType } from '@/proto-enums';
import { conditionStore } from '@/rules/condition-store';
import { playerStore } from '../player-store';
import { VipLevelConfig } from '../tables/vip-level';
import { VipDataRequest, VipDataResponse, type VipPb } from './messages';
import { vipDelta, addVipBonus } from './vip-bonus';

export class VipStore extends FeatureModule {
  /** The VIP levels whose bonus pack the player has bought. */
  claimed: readonly number[] = [];

  constructor() {
    super({ eager: true });
    makeFieldsObservable(this, 'claimed');
  }

  get cfg() {
    return resolve(VipLevelConfig).ofLevel(playerStore.vipLevel);
  }

  get attention() {
    // Before the data has loaded, the claimed list lacks the server's levels, and packs that are
    // already bought would raise attention.
    return this.loaded && resolve(VipLevelConfig).keys.some((level) => this.bonusAttention(level));
  }

  protected override async onFetchData() {
    this.update((await this.sendRequest(VipDataRequest.create({}), VipDataResponse)).vip);
  }

  protected override onDispose() {
    // Updates merge with the present list, so the levels of one session would otherwise carry over
    // into the next.
    this.claimed = [];
  }

  /** Adds the bonus of the player's VIP level to a limit or an amount. */
  calcValue = (type: PrivilegeType, base: number) => addVipBonus(playerStore.vipLevel, type, base);
  findDelta = (type: PrivilegeType) => vipDelta(playerStore.vipLevel, type);

  update(vip?: VipPb | null) {
    // A union keeps a level that was just added locally even if an answer doesn't contain it yet.
    // Levels 0, 2 and 1 merged with 3 and 1 give 0, 2, 1, 3. A missing record leaves the levels
    // unchanged.
    const claimed = new Set([...this.claimed, ...(vip?.claimed ?? [])]);
    runInAction(() => (this.claimed = [...claimed]));
  }

  addClaimed(level: number) {
    this.update({ claimed: [level] });
  }

  isClaimed(level: number) {
    return this.claimed.includes(level);
  }

  /** Ignores the price of the bonus pack: its button shows whether the player can afford it. */
  canClaimBonus(level: number) {
    const { bonusGain, bonusCond } = resolve(VipLevelConfig).cfg(level);
    // A level without gains has no pack to claim, even if its condition is met.
    return bonusGain.length > 0 && !this.isClaimed(level) && conditionStore.satisfy(bonusCond);
  }

  bonusAttention(level: number) {
    // Ignoring the attention hides the dot for each level at once, but doesn't affect whether a
    // pack can be claimed.
    return !attentionService.isIgnored(attentionKeys.vip) && this.canClaimBonus(level);
  }
}

export const vipStore = registerStore('vipStore', new VipStore());
