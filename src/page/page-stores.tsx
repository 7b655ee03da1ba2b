import { observer } from 'mobx-react-lite';
import { type ReactNode, createContext, useContext } from 'react';
import { isMissing } from './missing-content';
import { type Store, useSyncStores } from './use-sync-stores';

const MissingStoresContext = createContext<readonly Store[] | null>(null);

/** The stores that a page waits for; null as soon as it has all that it shows. */
export const useMissingStores = () => useContext(MissingStoresContext);

interface PageStoresProps {
  stores: readonly Store[];
  children: ReactNode;
}

/** Loads what a page shows. */
export const PageStores = observer(function PageStores({ stores, children }: PageStoresProps) {
  useSyncStores(stores);
  return <MissingStoresContext value={isMissing(stores) ? stores : null}>{children}</MissingStoresContext>;
});
