/*
 * Connects the hero roster and the hero id from the URL to a `HeroFuseCandidates` store, and draws
 * that store as a grid of fusions with a filter bar. The hook creates the store, and MobX
 * reactions then push roster and lock changes into it. The components read the same store, and a
 * click on an entry writes the selection back to it.
 */
import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { isHeroLockedForUse } from '@/hero/hero-lock';
import { heroStore } from '@/hero/hero-store';
import { HeroIconEntry } from '@/hero/ui/hero-icon-entry';
import { ProgressBar } from '@/kit/progress-bar';
import { VIRTUAL_GRID_DEFAULTS, VirtualGrid } from '@/kit/virtual-grid';
import { HeroFilterBar } from '../selection/hero-filter-bar';
import { type FuseCandidate, HeroFuseCandidates } from './fuse-candidates';

/** Creates the store when the tab is first opened. Preselects the fusion that gives the hero `heroId` its next star. */
export function useHeroFusions(mounted: boolean, heroId: string) {
  const [store, setStore] = useState<HeroFuseCandidates | null>(null);
  // Setting state during render makes React render again at once. The `!store` check ends that
  // loop and keeps the first store, with the player's choices, when `mounted` turns false later.
  if (mounted && !store) setStore(new HeroFuseCandidates());
  // Reads the latest `heroId` without being a dependency, so a new id does not restart the
  // reaction below.
  const selectHero = useEffectEvent(() => store?.selectFor(heroId));
  // The key looks like `1:110705,2:210305`, so the reaction runs when heroes are added, removed,
  // reordered or get another cfgId, but not when a lock changes. The effect returns the disposer,
  // which stops the reaction on unmount.
  useEffect(
    () =>
      store
        ? reaction(
            () => heroStore.heroes.map(({ id, cfgId }) => `${id}:${cfgId}`).join(),
            () => {
              store.syncRoster(heroStore.heroes);
              selectHero();
            },
            { fireImmediately: true },
          )
        : undefined,
    [store],
  );
  // Covers a change of `heroId` alone, which the roster reaction does not notice. It stands after
  // that effect, so a new store has its roster before this selection.
  useEffect(() => selectHero(), [store, heroId]);
  // A changed lock needs new counts but no roster sync, which would also select the hero's fusion
  // again. The first run is not needed, because the reaction above has already passed in the
  // heroes.
  useEffect(
    () =>
      store
        ? reaction(
            () =>
              heroStore.heroes
                .filter(isHeroLockedForUse)
                .map(({ id }) => id)
                .join(),
            () => store.recount(heroStore.heroes),
          )
        : undefined,
    [store],
  );
  return store;
}

interface FuseProps {
  store: HeroFuseCandidates;
}

const HeroFuseEntry = observer(function HeroFuseEntry({
  candidate: { cfg, targetCfg, value },
  store,
}: FuseProps & { candidate: FuseCandidate }) {
  return (
    <div>
      <HeroIconEntry
        hero={{ cfg: targetCfg, level: 1 }}
        selected={store.fuseCfg?.id === cfg.id}
        showName={false}
        onClick={() => {
          store.select(cfg);
          // Remove the hero from the URL. Otherwise, its fusion would be selected again when the player changes tabs.
          void navigateTo(ROUTES.TAB_HERO, { tab: 'fuse', action: 'replace' });
        }}
      />
      <ProgressBar
        variant="compact"
        size="sm"
        className="mt-1"
        value={value}
        maxValue={cfg.materialCnt}
        label={() => <bdi dir="ltr">{`${value}/${cfg.materialCnt}`}</bdi>}
      />
    </div>
  );
});
/**
 * The fusion id stays the same when the count changes, so an entry keeps its place and state.
 */
const idOf = ({ cfg }: FuseCandidate) => cfg.id;

export const HeroFuseList = observer(function HeroFuseList({ store }: FuseProps) {
  const renderItem = useCallback(
    (candidate: FuseCandidate) => <HeroFuseEntry candidate={candidate} store={store} />,
    [store],
  );
  return (
    <VirtualGrid
      {...VIRTUAL_GRID_DEFAULTS}
      items={store.candidates}
      renderItem={renderItem}
      getItemKey={idOf}
    />
  );
});

export const HeroFuseFilters = observer(({ store }: FuseProps) => (
  <HeroFilterBar
    store={store.filters}
    cfgs={store.original.map(({ targetCfg }) => targetCfg)}
    className="px-3"
  />
));
