import type { ReactNode } from 'react';
import type { Store } from '@/page/use-sync-stores';

/** The content of a tab on the shop page. */
export interface ShopView {
  goods: ReactNode;
  /** The goods appear when these data stores have loaded. */
  stores?: readonly Store[];
  /** Additional controls, such as a refresh button. */
  footer?: ReactNode;
}
