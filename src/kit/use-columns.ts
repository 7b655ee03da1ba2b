import { useCallback, useState } from 'react';
import { remPx } from './rem';

/** The widest row that holds no more cells than those of a phone. */
const ROW_REM = 30;

/** How many cells a row holds: at least `perRow`, and more in wide places, where the cells would outgrow a thumb. */
export function useColumns(perRow: number) {
  const [columns, setColumns] = useState(perRow);
  const boxRef = useCallback(
    (box: HTMLElement | null) => {
      if (!box) return;
      const measure = () =>
        setColumns(Math.max(perRow, Math.round((perRow * box.clientWidth) / (ROW_REM * remPx()))));
      // Phones need not lay out a page twice to learn that they are narrow.
      if (innerWidth >= 576) measure();
      const observer = new ResizeObserver(measure);
      observer.observe(box);
      return () => observer.disconnect();
    },
    [perRow],
  );
  return { boxRef, columns };
}
