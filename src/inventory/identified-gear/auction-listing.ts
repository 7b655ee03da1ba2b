import type { IdentifiedGear } from './identified-gear';

type Open = (gear: IdentifiedGear) => unknown;

let open: Open = () => {};

/** The auction enters the dialog that offers a piece to others. */
export const registerAuctionListing = (entered: Open) => void (open = entered);

export const openAuctionListing: Open = (gear) => open(gear);
