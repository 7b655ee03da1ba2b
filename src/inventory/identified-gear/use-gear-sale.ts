import { useEffect, useState } from 'react';
import { createGearSellSelection, followGearBag } from './sell-selection';

/** Which pieces are being sold, while the player is at it. It ends where the list is no longer shown. */
export function useGearSale(listed = true) {
  const [selection] = useState(createGearSellSelection);
  const [selling, setSelling] = useState(false);
  if (selling && !listed) setSelling(false);
  useEffect(() => followGearBag(selection), [selection]);
  useEffect(() => {
    if (!selling) selection.deselectAll();
  }, [selling, selection]);
  return { selection, selling, setSelling };
}
