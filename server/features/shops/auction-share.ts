/*
 * Lets players share their auction listings: it finds the owner's listing, describes it on a card
 * and opens it for a viewer. An ended listing can't get a card, but opening it still tells why it
 * ended.
 */
import { AuctionEndReason, AuctionListingStatus, ErrorCode, ShareType } from '@/proto-enums';
import { AuctionListingPb } from '@/shops/auction/messages';
import { refuse } from '../../world/refusal';
import { modelOf } from '../inventory/identified-gear';
import { registerShareable } from '../social/share';
import { findListing, isActive } from './auction-listings';

/**
 * Other statuses count as expired when opened. This includes a listing that is still marked active
 * but is past its expiry time.
 */
const END_REASONS: { readonly [status in AuctionListingStatus]?: AuctionEndReason } = {
  [AuctionListingStatus.sold]: AuctionEndReason.sold,
  [AuctionListingStatus.cancelled]: AuctionEndReason.delisted,
};

registerShareable(ShareType.auctionListing, {
  find(owner, { refId }) {
    const listing = findListing(refId);
    return listing?.sellerId === owner.id ? listing : undefined;
  },
  createCard(listing) {
    if (!isActive(listing)) return refuse(ErrorCode.SHARE_NOT_ALLOWED);
    const { gear, price, currency, expiresAt } = listing;
    // Crystals have no gear, so `look` is undefined and its spread adds nothing to the card.
    const look = gear && { cfgId: gear.cfgId, quality: modelOf(gear).quality };
    return { ...look, price, currency, expireAt: expiresAt };
  },
  open: (listing) =>
    isActive(listing)
      ? { auctionListing: AuctionListingPb.create(listing) }
      : { available: false, reason: END_REASONS[listing.status] ?? AuctionEndReason.expired },
});
