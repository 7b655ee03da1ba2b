import type { ReactNode } from 'react';
import type { Quality } from '@/proto-enums';
import { mergeClassNames } from './class-names';
import { QualityStyle } from './quality-style';

interface CellCaptionProps {
  label: ReactNode;
  quality?: Quality | null;
  className?: string;
}

/** The name under a tile, on one line. */
export const CellCaption = ({ label, quality, className }: CellCaptionProps) => (
  <div
    className={mergeClassNames(
      'mt-1 w-full truncate text-center text-xs font-medium',
      QualityStyle.text(quality),
      className,
    )}
  >
    {label}
  </div>
);
