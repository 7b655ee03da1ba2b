import type { ReactNode } from 'react';
import type { Quality } from '@/proto-enums';
import { mergeClassNames } from './class-names';
import { QualityStyle } from './quality-style';

interface CellCaptionProps {
  label: ReactNode;
  quality?: Quality | null;
  className?: string;
}

/** The name under a tile; long ones take up to three lines. */
export const CellCaption = ({ label, quality, className }: CellCaptionProps) => (
  <div
    className={mergeClassNames(
      'mt-1 line-clamp-3 w-full text-center text-2xs leading-3.5 font-medium text-balance hyphens-auto wrap-anywhere',
      QualityStyle.text(quality),
      className,
    )}
  >
    {label}
  </div>
);
