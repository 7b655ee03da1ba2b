import { SingleConfig } from '@/core/config-table';

export class AuctionConfigTable extends SingleConfig<AuctionCfg> {
  protected createConfig() {
    return { crystalMaxPerListing: 1000, durationHours: 168, listingLimit: 20, taxRate: 0.05 };
  }
}

export class AuctionConfig extends AuctionConfigTable {}

interface AuctionCfg {
  crystalMaxPerListing: number;
  /** Listings expire after this time. */
  durationHours: number;
  /** Maximum number of active listings per player. */
  listingLimit: number;
  /** Part of the price that the seller doesn't receive: 0.05 = 5 %. */
  taxRate: number;
}
