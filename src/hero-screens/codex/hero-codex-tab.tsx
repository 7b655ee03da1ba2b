/*
 * Shows the heroes of the codex in a virtual grid and provides the filter toolbar that goes with
 * it. Both parts work on `heroCodexStore`: the toolbar gets its filters and candidates, and the
 * tab displays its `cfgs`. A tap on an entry navigates to the details page with the id of that
 * hero.
 */
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { heroCodexStore } from '@/hero/codex/hero-codex-store';
import type { HeroCfg } from '@/hero/tables/hero-config';
import { HeroIconEntry } from '@/hero/ui/hero-icon-entry';
import { useTranslation } from '@/i18n-shared';
import { EmptyState } from '@/kit/empty-state';
import { VIRTUAL_GRID_DEFAULTS, VirtualGrid } from '@/kit/virtual-grid';
import { WaitForStores } from '@/page/content-placeholder';
import { HeroFilterBar } from '../selection/hero-filter-bar';

export const openHeroCodexDetails = (id: number) => navigateTo(ROUTES.TABS_HERO_CODEX_DETAILS, { id });

/** Dark if the player has never owned the hero. */
const CodexEntry = observer(({ cfg }: { cfg: HeroCfg }) => (
  <HeroIconEntry
    hero={{ cfg, level: 1 }}
    unowned={!heroCodexStore.exists(cfg.id)}
    onClick={() => void openHeroCodexDetails(cfg.id)}
  />
));
/**
 * This array and `idOf` live outside the component so that they keep their identity between
 * renders, as `renderItem` does through `useCallback`.
 */
const STORES = [heroCodexStore];
const idOf = ({ id }: HeroCfg) => id;

export const HeroCodexTab = observer(function HeroCodexTab() {
  const { t } = useTranslation();
  const { cfgs } = heroCodexStore;
  const renderItem = useCallback((cfg: HeroCfg) => <CodexEntry cfg={cfg} />, []);
  // This check comes before `WaitForStores`, so an empty list shows its message without waiting
  // for the store.
  if (!cfgs.length) return <EmptyState fill message={t.ui.hero.codex.empty} />;
  return (
    <WaitForStores stores={STORES}>
      <VirtualGrid {...VIRTUAL_GRID_DEFAULTS} items={cfgs} renderItem={renderItem} getItemKey={idOf} />
    </WaitForStores>
  );
});

export const HeroCodexToolbar = observer(() => (
  <HeroFilterBar store={heroCodexStore.filters} cfgs={heroCodexStore.candidates} className="px-3" />
));
