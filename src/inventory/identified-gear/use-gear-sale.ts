import { useEffect, useState } from 'react';
import { createGearSellSelection, keepSelectionInSync } from './sell-selection';

/** Remembers which gear the player has selected to sell. `selling` becomes false when the list of gear is hidden. */
export function useGearSale(isListShown = true) {
  const [selection] = useState(createGearSellSelection);
  const [selling, setSelling] = useState(false);
  if (selling && !isListShown) setSelling(false);
  useEffect(() => keepSelectionInSync(selection), [selection]);
  useEffect(() => {
    if (!selling) selection.deselectAll();
  }, [selling, selection]);
  return { selection, selling, setSelling };
}
