/*
 * Holds the player's own referral and a paged list of the players they invited. The first fetch
 * fills both through initStore, later pages come from ReferralService through the cursor list, and
 * claims replace records with copies instead of editing them. This module and the service import
 * each other, so neither may use the other while it is loading.
 */
import { runInAction } from 'mobx';
import { CursorList } from '@/core/cursor-list';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { registerStore } from '@/core/store-tiers';
import { playerStore } from '@/player/player-store';
import { ReferralDataRequest, ReferralDataResponse, type ReferralPb } from './messages';
import { type Referral, toReferral, withClaimed } from './referral';
import { ReferralService } from './referral-service';

/**
 * The arrow delays reading ReferralService until a page is loaded. If the service module is loaded
 * first, ReferralService isn't initialised yet when the store below is constructed.
 */
const newList = () => new CursorList<Referral>((id, createdAt) => ReferralService.list(id, createdAt));

/** Players can enter the code of the player who invited them. Both get rewards. */
export class ReferralStore extends FeatureModule {
  /** Null if the player hasn't entered a code. */
  referral: Referral | null = null;
  private list = newList();

  constructor() {
    super({ eager: false });
    makeFieldsObservable(this, 'referral', 'list');
  }

  protected override async onFetchData() {
    const response = await this.sendRequest(ReferralDataRequest.create({}), ReferralDataResponse);
    this.initStore(response.referral, response.referrals ?? [], !!response.more);
  }

  protected override onDispose() {
    this.referral = null;
    this.list = newList();
  }

  get more() {
    return this.list.more;
  }
  get loadingMore() {
    return this.list.loading;
  }
  /**
   * Leaves out a record in which the current player is the invited one.
   */
  get records() {
    return this.list.records.filter(({ refereeId }) => refereeId !== playerStore.id);
  }

  loadMore = () => this.list.loadMore();

  initStore(referral: ReferralPb | null | undefined, referrals: readonly ReferralPb[], more: boolean) {
    runInAction(() => {
      this.updateReferral(referral);
      this.list = newList();
      this.list.setRecords(referrals.map((record) => toReferral(record, record.referrerClaimed)));
      this.list.more = more;
    });
  }

  /**
   * Keeps the invited player's claim list, since this referral is the one the player accepted. A
   * missing record resets it to null.
   */
  updateReferral(referral?: ReferralPb | null) {
    runInAction(() => (this.referral = referral ? toReferral(referral, referral.refereeClaimed) : null));
  }

  claimReferee(tierId: number) {
    const { referral } = this;
    if (referral) runInAction(() => (this.referral = withClaimed(referral, tierId)));
  }

  claimReferrer(refereeId: string, tierId: number) {
    const { records, cursor } = this.list;
    const claimed = records.map((record) =>
      record.refereeId === refereeId ? withClaimed(record, tierId) : record,
    );
    // Passing the cursor back keeps the paging position, so a claim doesn't affect which page is
    // loaded next.
    this.list.setRecords(claimed, cursor);
  }
}

export const referralStore = registerStore('referralStore', new ReferralStore());
