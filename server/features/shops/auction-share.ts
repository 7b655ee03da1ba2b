import { AuctionEndReason, AuctionListingStatus, ErrorCode, ShareType } from '@/proto-enums';
import { AuctionListingPb } from '@/shops/auction/messages';
import { refuse } from '../../world/refusal';
import { modelOf } from '../inventory/identified-gear';
import { registerShareable } from '../social/share';
import { findOffer, isActive } from './auction-offers';

const END_REASONS: { readonly [status in AuctionListingStatus]?: AuctionEndReason } = {
  [AuctionListingStatus.sold]: AuctionEndReason.sold,
  [AuctionListingStatus.cancelled]: AuctionEndReason.delisted,
};

registerShareable(ShareType.auctionListing, {
  find(owner, { refId }) {
    const offer = findOffer(refId);
    return offer?.sellerId === owner.id ? offer : undefined;
  },
  createCard(offer) {
    if (!isActive(offer)) return refuse(ErrorCode.SHARE_NOT_ALLOWED);
    const { gear, price, currency, expiresAt } = offer;
    const look = gear && { cfgId: gear.cfgId, quality: modelOf(gear).quality };
    return { ...look, price, currency, expireAt: expiresAt };
  },
  open: (offer) =>
    isActive(offer)
      ? { auctionListing: AuctionListingPb.create(offer) }
      : { available: false, reason: END_REASONS[offer.status] ?? AuctionEndReason.expired },
});
