import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { resolve } from '@/core/container';
import { LatestTracker } from '@/core/latest-tracker';
import { logger } from '@/core/logger';
import { ensureModulesInitialized, startFailed, storesReady } from '@/core/store-tiers';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { EmptyState } from '@/kit/empty-state';
import { ConnectionManager } from '@/net/connection-manager';
import { LoadingFlame } from './loading-flame';
import { type Store, loadStores, useSyncStores } from './use-sync-stores';

/**
 * Loads the data of a screen: when it opens, when `reloadKey` changes, and after a failure as soon as the connection is
 * back.
 */
export function useLoad(load: () => Promise<unknown>, reloadKey?: unknown) {
  const [outcome, setOutcome] = useState<'loaded' | 'failed'>();
  const [runs] = useState(() => new LatestTracker());
  const failed = outcome === 'failed';
  const run = () => {
    const isLatest = runs.begin();
    return load().then(
      () => isLatest() && setOutcome('loaded'),
      (error: unknown) => {
        logger.warn('The content of a screen did not load', error);
        if (isLatest()) setOutcome('failed');
      },
    );
  };
  const runFirst = useEffectEvent(run);
  const runAgain = useEffectEvent(() => failed && run());
  useEffect(() => void runFirst(), [reloadKey]);
  useEffect(
    () =>
      reaction(
        () => resolve(ConnectionManager).connected,
        (connected) => connected && void runAgain(),
      ),
    [],
  );
  return { loaded: outcome === 'loaded', failed, retry: run };
}

interface ContentPlaceholderProps {
  failed: boolean;
  retry(): Promise<unknown>;
}

/** A loading animation or, after a failure, a retry button. */
export const ContentPlaceholder = ({ failed, retry }: ContentPlaceholderProps) => {
  const { word } = useTranslation().t.ui;
  return (
    <div className="relative grid min-h-40 w-full flex-1 place-items-center">
      {failed ? (
        <EmptyState
          message={word.notLoaded}
          action={
            <AsyncButton variant="outline" data-testid="content-retry" onClick={retry}>
              {word.refresh}
            </AsyncButton>
          }
        />
      ) : (
        <LoadingFlame />
      )}
    </div>
  );
};

/** Whether a screen must wait for one of its data stores. */
export const hasPendingStores = (stores: readonly Store[]) =>
  // Don't wait for stores of locked features: they never load. Before `storesReady()`, it isn't known yet which
  // features are locked.
  stores.some((store) => !store.loaded && (store.isEnabled || !storesReady()));

/** Shown until the game has started and the data stores have loaded. */
export const StoresPlaceholder = observer(function StoresPlaceholder({
  stores,
}: {
  stores: readonly Store[];
}) {
  if (!storesReady()) return <ContentPlaceholder failed={startFailed()} retry={ensureModulesInitialized} />;
  const missing = stores.filter((store) => !store.loaded);
  const failed = missing.some(({ replay }) => replay.rejected) && !missing.some(({ loading }) => loading);
  return <ContentPlaceholder failed={failed} retry={() => loadStores(missing)} />;
});

interface WaitForStoresProps {
  stores: readonly Store[];
  children: ReactNode;
}

export const WaitForStores = observer(function WaitForStores({ stores, children }: WaitForStoresProps) {
  useSyncStores(stores);
  return hasPendingStores(stores) ? <StoresPlaceholder stores={stores} /> : children;
});
