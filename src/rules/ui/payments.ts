import type { ComponentType } from 'react';

/** A product that costs real money. */
export interface Product {
  id: number;
  /** In US dollars. Shown if there is no price in the player's currency. */
  referenceAmount: number;
}

interface Payments {
  /** Finds a product, even if it can't be bought on this device. */
  displayCfg(cfgId: number): Product | null;
  pay(product: Product): unknown;
  /** Observable prices in the player's currency. */
  prices: {
    loading: boolean;
    /** Loads the prices. If they have been loaded before, checks for newer ones. */
    ensureLoaded(): unknown;
    formatPrice(product: Product): string | null | undefined;
  };
  ProductCard: ComponentType<{ cfg: never; actionInFooter?: boolean; className?: string }>;
}

let payments: Payments | undefined;

export const registerPayments = (value: Payments) => {
  payments = value;
};
export const getPayments = () => payments;
