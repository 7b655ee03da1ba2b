/*
 * Shows the candidates of the selection store in a virtual grid, or an empty message when there
 * are none. The mode decides what a cell does: it either selects its hero in the store or is a
 * plain entry that can carry the guide's attention mark.
 */
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import type { Hero } from '@/hero/hero';
import type { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import { HeroIconEntry } from '@/hero/ui/hero-icon-entry';
import { useTranslation } from '@/i18n-shared';
import { EmptyState } from '@/kit/empty-state';
import { VIRTUAL_GRID_DEFAULTS, VirtualGrid } from '@/kit/virtual-grid';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';
import { SelectableHeroEntry } from '../selection/hero-select-grid';

/**
 * An observer of its own, so that the cell, not the list, depends on the guide's state.
 */
const ListedHero = observer(({ hero }: { hero: Hero }) => (
  <HeroIconEntry hero={hero} guided={onboardingGuide.guidedHeroListAttention(hero.id)} />
));
const idOf = ({ id }: Hero) => id;

interface HeroListProps {
  selection: HeroSelectionStore;
  /** Whether a tap selects a hero instead of opening its page. */
  disassembleMode: boolean;
}

export const HeroList = observer(function HeroList({ selection, disassembleMode }: HeroListProps) {
  const { t } = useTranslation();
  const { candidates } = selection;
  // `disassembleMode` must be a dependency, or the cells would keep the behavior of the earlier
  // mode.
  const renderItem = useCallback(
    (hero: Hero) =>
      disassembleMode ? (
        <SelectableHeroEntry store={selection} hero={hero} unlockable />
      ) : (
        <ListedHero hero={hero} />
      ),
    [selection, disassembleMode],
  );
  if (!candidates.length) return <EmptyState fill message={t.ui.hero.hero.empty} />;
  return (
    <VirtualGrid {...VIRTUAL_GRID_DEFAULTS} items={candidates} renderItem={renderItem} getItemKey={idOf} />
  );
});
