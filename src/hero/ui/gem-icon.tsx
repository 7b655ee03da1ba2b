import type { ComponentProps } from 'react';
import type { GemCfg } from '@/inventory/gem/gem-table';
import { mergeClassNames } from '@/kit/class-names';
import { QualityIconTile, StarRow } from '@/kit/tiles';

interface GemIconProps extends ComponentProps<'div'> {
  cfg: GemCfg;
  refine?: number;
}

export const GemIcon = ({ cfg, refine = 0, className, ...props }: GemIconProps) => (
  <div className={mergeClassNames('relative aspect-square', className)} {...props}>
    <QualityIconTile icon={cfg.icon} quality={cfg.quality} />
    {refine > 0 && (
      <span className="absolute end-1 top-0.5 text-sm leading-4 font-medium text-white text-outline">
        +{refine}
      </span>
    )}
    <StarRow star={cfg.star} className="absolute inset-x-0 bottom-px" />
  </div>
);
