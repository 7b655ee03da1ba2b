import { observer } from 'mobx-react-lite';
import { type ReactNode, createContext, useContext } from 'react';
import { hasPendingStores } from './content-placeholder';
import { type Store, useSyncStores } from './use-sync-stores';

const PendingStoresContext = createContext<readonly Store[] | null>(null);

/** Returns all data stores of the page while at least one of them is loading, otherwise null. */
export const usePendingStores = () => useContext(PendingStoresContext);

interface PageStoresProps {
  stores: readonly Store[];
  children: ReactNode;
}

/** Loads data stores for a page. Its children can check with `usePendingStores` whether all have loaded. */
export const PageStores = observer(function PageStores({ stores, children }: PageStoresProps) {
  useSyncStores(stores);
  return (
    <PendingStoresContext value={hasPendingStores(stores) ? stores : null}>{children}</PendingStoresContext>
  );
});
