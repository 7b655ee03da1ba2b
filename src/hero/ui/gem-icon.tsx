import type { ComponentProps } from 'react';
import type { GemCfg } from '@/inventory/gem/gem-table';
import { mergeClassNames } from '@/kit/class-names';
import { BOTTOM_STARS_CLASS, QualityIconTile, StarRow, TOP_END_CLASS } from '@/kit/tiles';

interface GemIconProps extends ComponentProps<'div'> {
  cfg: GemCfg;
  refine?: number;
}

export const GemIcon = ({ cfg, refine = 0, ...props }: GemIconProps) => (
  <QualityIconTile icon={cfg.icon} quality={cfg.quality} {...props}>
    {refine > 0 && (
      <span dir="ltr" className={mergeClassNames(TOP_END_CLASS, 'text-box-sm')}>
        +{refine}
      </span>
    )}
    <StarRow star={cfg.star} className={BOTTOM_STARS_CLASS} />
  </QualityIconTile>
);
