import type { IdentifiedGear } from './identified-gear';

let openListing: ((gear: IdentifiedGear) => unknown) | undefined;

/** The auction enters the dialog that offers a piece to others. */
export const registerAuctionListing = (open: (gear: IdentifiedGear) => unknown) => {
  openListing = open;
};

/** None until there is an auction. */
export const auctionListing = () => openListing;
