import type { ReactNode } from 'react';
import type { Store } from '@/page/use-sync-stores';

/** One shop on the store's page. */
export interface ShopView {
  goods: ReactNode;
  /** Nothing is on sale before they have loaded. */
  stores?: readonly Store[];
  /** What there is to do beside buying. */
  footer?: ReactNode;
}
