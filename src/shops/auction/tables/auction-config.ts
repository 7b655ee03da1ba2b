import { SingleConfig } from '@/core/config-table';

export class AuctionConfigTable extends SingleConfig<AuctionCfg> {
  protected createConfig() {
    return { crystalMaxPerListing: 1000, durationHours: 168, listingLimit: 20, taxRate: 0.05 };
  }
}

export class AuctionConfig extends AuctionConfigTable {}

interface AuctionCfg {
  crystalMaxPerListing: number;
  /** How long an offer stands. */
  durationHours: number;
  /** Offers that a player may have at a time. */
  listingLimit: number;
  /** What is kept of the price, from 0 to 1. */
  taxRate: number;
}
