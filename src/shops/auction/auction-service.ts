/*
 * Sends the player's auction actions to the server and carries their outcome into the local
 * stores. Loading is left to `auctionStore`, which keeps the lists. Creating, buying and canceling
 * go through `perform`, whose hooks then change the lists and the gear bag, so no list has to be
 * loaded again after an action.
 */
import { CmdAddIdentifiedGearResultPb, CmdResultsPb } from '@/alias/cmd-results';
import { eventBus } from '@/core/event-bus';
import { perform } from '@/core/requests';
import { currentTranslation } from '@/i18n-shared';
import type { IdentifiedGear } from '@/inventory/identified-gear/identified-gear';
import { identifiedGearStore } from '@/inventory/identified-gear/identified-gear-store';
import { type AssetType, type AuctionCurrency, CmdSource, CmdType, ErrorCode } from '@/proto-enums';
import { auctionStore } from './auction-store';
import type { AuctionBrowseQuery } from './browse-query';
import {
  AuctionBuyRequest,
  AuctionBuyResponse,
  AuctionCancelRequest,
  AuctionCancelResponse,
  AuctionCreateRequest,
  AuctionCreateResponse,
  type AuctionListingPb,
} from './messages';

/**
 * Adds the bought gear to the results, so that it is stored and shown like any other gain. The response contains it in
 * a separate field.
 */
function addGearToResults(response: AuctionBuyResponse) {
  if (!response.gear) return;
  const type = CmdType.addIdentifiedGear;
  // The response may come without results, and the gear still needs a list to be added to.
  response.results ??= CmdResultsPb.create({ source: CmdSource.AUCTION_BUY });
  const results = response.results.results ?? [];
  // Gear that the results already contain must not be added a second time. Otherwise it goes last:
  // a gold change comes first, then the gear.
  if (!results.some((result) => result.type === type))
    response.results.results = [
      ...results,
      CmdAddIdentifiedGearResultPb.create({ type, gear: response.gear }),
    ];
}

/**
 * With these errors the listing is gone for good, so the buy dialog can close. Other errors, such
 * as a full bag, leave it open.
 */
const UNAVAILABLE_ERRORS: ReadonlySet<ErrorCode> = new Set([
  ErrorCode.AUCTION_LISTING_NOT_FOUND,
  ErrorCode.AUCTION_LISTING_UNAVAILABLE,
]);

export const AuctionService = {
  browse: (query: AuctionBrowseQuery = {}, append = false) => auctionStore.loadListings(query, append),
  fetchMyList: () => auctionStore.loadMyListings(),

  create(
    assetType: AssetType,
    currency: AuctionCurrency,
    price: number,
    gear?: IdentifiedGear,
    assetAmount?: number,
  ) {
    // Optional fields are set only if they were passed. The amount is compared with `undefined`,
    // so 0 would still be sent.
    const request = AuctionCreateRequest.create({
      assetType,
      currency,
      price,
      ...(gear && { gearId: gear.id }),
      ...(assetAmount !== undefined && { assetAmount }),
    });
    return perform(request, AuctionCreateResponse, 'toast', {
      async after({ listing }) {
        await eventBus.emit('notifier', 'success', currentTranslation.t.ui.sys.success);
        if (gear) identifiedGearStore.remove([gear.id]);
        if (listing) auctionStore.prependMyListing(listing);
      },
    });
  },

  /** `onUnavailable` is called if another player has bought the listing first, or if it has ended. */
  buy: ({ id }: Partial<AuctionListingPb>, onUnavailable?: () => void) =>
    perform(AuctionBuyRequest.create({ listingId: id }), AuctionBuyResponse, 'dialog', {
      onFailure: ({ code }) => UNAVAILABLE_ERRORS.has(code) && onUnavailable?.(),
      before: addGearToResults,
      // Removes the listing from both lists. A refused purchase doesn't get here, so its listing
      // stays.
      after: () => auctionStore.removeListing(id!),
    }),

  cancel: (listingId: string) =>
    perform(AuctionCancelRequest.create({ listingId }), AuctionCancelResponse, 'toast', {
      // Uses the id that was passed in, so this works even if the response has no listing.
      after: () => auctionStore.removeListing(listingId),
    }),
};
