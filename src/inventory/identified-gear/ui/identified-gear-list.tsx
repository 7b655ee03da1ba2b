/*
 * Shows the player's identified gear, as filtered by the store, in a virtual grid. Whether a tap
 * selects gear or opens its details depends on the optional selection, which is handed on to each
 * cell.
 */
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { useTranslation } from '@/i18n-shared';
import { EmptyState } from '@/kit/empty-state';
import type { SelectionStore } from '@/kit/selection-store';
import { VIRTUAL_GRID_DEFAULTS, VirtualGrid } from '@/kit/virtual-grid';
import type { IdentifiedGear } from '../identified-gear';
import { identifiedGearStore } from '../identified-gear-store';
import { IdentifiedGearCell } from './identified-gear-views';

/**
 * Kept outside the component, so the grid gets the same function on every render.
 */
const keyOf = ({ id }: IdentifiedGear) => id;

interface IdentifiedGearListProps {
  /** With a selection, a tap selects the gear instead of showing its details. */
  selection?: SelectionStore<IdentifiedGear>;
}

export const IdentifiedGearList = observer(function IdentifiedGearList({
  selection,
}: IdentifiedGearListProps) {
  const { t } = useTranslation();
  // Changes only with the selection object. What is selected inside it is followed by the cells,
  // which are observers themselves.
  const renderCell = useCallback(
    (gear: IdentifiedGear) => <IdentifiedGearCell gear={gear} selection={selection} />,
    [selection],
  );
  const { filtered } = identifiedGearStore;
  // Also reached when the player has gear but the filter matches none of it.
  if (!filtered.length) return <EmptyState fill message={t.ui.bag.empty.gearIdentified} />;
  return (
    <VirtualGrid {...VIRTUAL_GRID_DEFAULTS} items={filtered} renderItem={renderCell} getItemKey={keyOf} />
  );
});
