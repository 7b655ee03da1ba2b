/*
 * Keeps the listings found by browsing and the player's own ones, and loads both from the server.
 * Browsing is paged: a search replaces the list, and each further page continues after the last
 * loaded listing. Since loads can overlap, each one asks a tracker whether it is still the latest
 * before it changes a list. Changes create new arrays and run in MobX actions.
 */
import { runInAction } from 'mobx';
import { FeatureModule } from '@/core/feature-module';
import { LatestTracker } from '@/core/latest-tracker';
import { makeFieldsObservable } from '@/core/observable-fields';
import { sendRequest } from '@/core/requests';
import { registerStore } from '@/core/store-tiers';
import { AuctionListingStatus, FeatureType } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import type { AuctionBrowseQuery } from './browse-query';
import { auctionCursorOf } from './listing';
import {
  AuctionBrowseRequest,
  AuctionBrowseResponse,
  type AuctionListingPb,
  AuctionMyListRequest,
  AuctionMyListResponse,
} from './messages';

const PAGE = 20;

const without = (listings: readonly AuctionListingPb[], id?: string | null) =>
  listings.filter((listing) => listing.id !== id);

export class AuctionStore extends FeatureModule {
  /** All loaded listings, in the server's order. */
  browseListings: readonly AuctionListingPb[] = [];
  myListings: readonly AuctionListingPb[] = [];
  browseHasMore = false;
  /**
   * The query that a reload and the "load more" button use. `loadListings` doesn't store its query
   * here, so a new search must also call `setBrowseQuery`, or the next page would belong to
   * another search.
   */
  browseQuery: AuctionBrowseQuery = {};
  /** Whether a new search is loading. Its results replace `browseListings`. */
  searching = false;
  /**
   * One tracker per list, so that loading one doesn't make a pending load of the other outdated.
   */
  private readonly browseLoads = new LatestTracker();
  private readonly myLoads = new LatestTracker();

  constructor() {
    super({ eager: true, enabled: featureUnlockChecker(FeatureType.auction), optional: true });
    makeFieldsObservable(this, 'browseListings', 'myListings', 'browseHasMore', 'browseQuery', 'searching');
  }

  protected override async onFetchData() {
    const loaded = await Promise.all([this.loadListings(this.browseQuery), this.loadMyListings()]);
    if (loaded.includes(false)) throw new Error('The auction could not be loaded');
  }

  protected override onDispose() {
    // Must cover the loads still under way, whose responses would otherwise fill the cleared lists
    // again.
    this.browseLoads.ignorePending();
    this.myLoads.ignorePending();
    this.updateBrowse([], false);
    this.updateMyList([]);
    this.setBrowseQuery({});
    // An ignored search no longer resets this itself.
    this.searching = false;
  }

  /**
   * Other listings are only hidden, not dropped, because the last entry of `browseListings` gives
   * the cursor for the next page whatever its status.
   */
  get activeBrowseListings() {
    return this.browseListings.filter(({ status }) => status === AuctionListingStatus.active);
  }
  get visibleMyListings() {
    return this.myListings.filter(
      ({ status }) => status === AuctionListingStatus.active || status === AuctionListingStatus.sold,
    );
  }

  /** Loads the first page, or the next page with `append`. Returns whether this succeeded. */
  async loadListings(query: AuctionBrowseQuery = {}, append = false) {
    // Don't add a page to a list that the search is about to replace.
    if (append && this.searching) return false;
    const isLatest = this.browseLoads.begin();
    runInAction(() => (this.searching = !append));
    // With an empty list there is no cursor, so even `append` asks for the first page.
    const last = append ? this.browseListings.at(-1) : undefined;
    const cursor = last && auctionCursorOf(last, query.sort);
    const request = AuctionBrowseRequest.create({ ...query, ...cursor, limit: PAGE });
    const response = await sendRequest(request, AuctionBrowseResponse);
    // An outdated load must not end the loading state of a newer search. If the latest load fails,
    // the old list stays.
    if (isLatest()) {
      runInAction(() => (this.searching = false));
      if (response) this.updateBrowse(response.listings ?? [], !!response.hasMore, append);
    }
    // True also for an outdated response: the request worked, only its listings were dropped.
    return !!response;
  }

  async loadMyListings() {
    const isLatest = this.myLoads.begin();
    const response = await sendRequest(AuctionMyListRequest.create({}), AuctionMyListResponse);
    if (response && isLatest()) this.updateMyList(response.listings ?? []);
    return !!response;
  }

  setBrowseQuery(query: AuctionBrowseQuery) {
    runInAction(() => (this.browseQuery = query));
  }

  updateBrowse(listings: readonly AuctionListingPb[], hasMore: boolean, append = false) {
    runInAction(() => {
      this.browseListings = append ? [...this.browseListings, ...listings] : listings;
      this.browseHasMore = hasMore;
    });
  }

  updateMyList(listings: readonly AuctionListingPb[]) {
    runInAction(() => (this.myListings = listings));
  }

  /**
   * Removes an older copy first, so no id appears twice: adding 3 to [5, 3] gives [3, 5].
   */
  prependMyListing(listing: AuctionListingPb) {
    this.updateMyList([listing, ...without(this.myListings, listing.id)]);
  }

  /**
   * Keeps the position in the list. An unknown id changes no entry.
   */
  updateMyListing(listing: AuctionListingPb) {
    this.updateMyList(this.myListings.map((other) => (other.id === listing.id ? listing : other)));
  }

  removeListing(id: string) {
    runInAction(() => {
      this.browseListings = without(this.browseListings, id);
      this.myListings = without(this.myListings, id);
    });
  }
}

export const auctionStore = registerStore('auctionStore', new AuctionStore());
