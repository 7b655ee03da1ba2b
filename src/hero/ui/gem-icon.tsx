import type { ComponentProps } from 'react';
import type { GemCfg } from '@/inventory/gem/gem-table';
import { mergeClassNames } from '@/kit/class-names';
import { PlainTile } from '@/kit/icon-tiles';
import { BOTTOM_STARS_CLASS, StarRow, TOP_END_CLASS } from '@/kit/tiles';

interface GemIconProps extends ComponentProps<typeof PlainTile> {
  cfg: GemCfg;
  refine?: number;
}

export const GemIcon = ({ refine = 0, ...props }: GemIconProps) => (
  <PlainTile {...props}>
    {refine > 0 && (
      <span className={mergeClassNames(TOP_END_CLASS, 'text-box-sm')}>
        <bdi dir="ltr">+{refine}</bdi>
      </span>
    )}
    <StarRow star={props.cfg.star} className={BOTTOM_STARS_CLASS} />
  </PlainTile>
);
