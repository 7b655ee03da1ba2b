import { useCallback, useState } from 'react';
import { remPx } from './rem';

/** Maximum width of a row on a phone. Wider rows contain more cells. */
const PHONE_ROW_REM = 30;

/** Returns the number of cells in a row: `perRow` on phones, more on wide screens. */
export function useColumns(perRow: number) {
  const [columns, setColumns] = useState(perRow);
  const boxRef = useCallback(
    (box: HTMLElement | null) => {
      if (!box) return;
      const measure = () =>
        setColumns(Math.max(perRow, Math.round((perRow * box.clientWidth) / (PHONE_ROW_REM * remPx()))));
      // On wide screens, measure before the first frame. Phones don't need this, because `perRow` is already right.
      if (innerWidth >= 576) measure();
      const observer = new ResizeObserver(measure);
      observer.observe(box);
      return () => observer.disconnect();
    },
    [perRow],
  );
  return { boxRef, columns };
}
