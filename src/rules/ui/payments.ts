import type { ComponentType } from 'react';

/** A product of the store for real money. */
export interface Product {
  id: number;
  /** In US dollars, where the store names no price of its own. */
  referenceAmount: number;
}

interface Payments {
  /** The product of a catalogue id on this device. */
  displayCfg(cfgId: number): Product | null;
  pay(product: Product): unknown;
  /** Observable: the store's prices in the player's own money. */
  prices: {
    loading: boolean;
    ensureLoaded(): unknown;
    formatPrice(product: Product): string | null | undefined;
  };
  ProductCard: ComponentType<{ cfg: never; actionInFooter?: boolean; className?: string }>;
}

let payments: Payments | undefined;

/** The shops enter it when their feature loads. */
export const registerPayments = (entered: Payments) => {
  payments = entered;
};
export const getPayments = () => payments;
