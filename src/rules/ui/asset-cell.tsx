/*
 * Draws an asset as a small vertical cell: an optional count above, the icon, the name and, if the
 * entry has a probability, its chance. `AssetCell` first drops unknown assets, then turns the
 * entry into a view that supplies the icon, name, quality and count. A press hands the original
 * entry to `onClick`, which opens the asset's details by default. `AssetCellList` stacks such
 * cells and passes its display options on to them.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { formatPercent, useTranslation } from '@/i18n-shared';
import { formatCompact } from '@/i18n-shared/numbers';
import { CellCaption } from '@/kit/cell-caption';
import { mergeClassNames } from '@/kit/class-names';
import { pressProps } from '@/kit/press-props';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { AssetType } from '@/proto-enums';
import { openAssetDetail } from '../assets/asset-detail';
import type { AssetEntry } from '../assets/asset-entry';
import { AssetHelper } from '../assets/asset-helper';
import { AssetIcon } from './asset-icon';
import { metClass } from './met-class';

interface CountOfTotalProps {
  count: number;
  total: number;
  className?: string;
}

/** Shows "+5" for a gain, or "-5(12)" for a cost if the player holds 12. */
export function CountOfTotal({ count, total, className }: CountOfTotalProps) {
  const { t } = useTranslation();
  // Zero counts as a gain and shows as "+0". A count of -5 with 12 held is marked as met, because
  // 12 >= 5.
  const gained = count >= 0;
  return (
    <span
      dir="ltr"
      className={mergeClassNames(
        'text-xs font-medium whitespace-nowrap',
        gained && metClass(true),
        className,
      )}
    >
      {gained && '+'}
      {formatCompact(t, count)}
      {!gained && <span className={metClass(total >= -count)}>({formatCompact(t, total)})</span>}
    </span>
  );
}

/** Smaller chances would show as 0 %. */
const MIN_SHOWN_PROB = 0.0001;

/**
 * A missing `prob` shows nothing, but 0 stays 0, because `prob &&` skips the minimum for it. A
 * chance of 0.00002 is raised to 0.0001, which is 0.01 %.
 */
export function ProbabilityLabel({ prob, className }: { prob?: number; className?: string }) {
  const { t } = useTranslation();
  if (prob == null) return null;
  return (
    <span className={mergeClassNames('text-sm font-medium whitespace-nowrap', className)}>
      {formatPercent(t, prob && Math.max(prob, MIN_SHOWN_PROB))}
    </span>
  );
}

interface AssetCellProps extends Omit<ComponentProps<'div'>, 'onClick' | 'children'> {
  asset?: AssetEntry | null;
  /** The position of the count. For a cost, `top` also shows how many the player holds. */
  countPos?: 'topRight' | 'top' | 'none';
  /**
   * If false, the name is still there for screen readers.
   */
  name?: boolean;
  locked?: boolean;
  selected?: boolean;
  onClick?: (asset: AssetEntry) => void;
}

export const AssetCell = observer(function AssetCell({
  asset,
  countPos = 'topRight',
  name = true,
  locked,
  selected,
  onClick = openAssetDetail,
  className,
  ...props
}: AssetCellProps) {
  const { t } = useTranslation();
  // Stays below the hook, because React needs the same hooks in every render.
  if (!AssetHelper.isKnown(asset)) return null;
  const view = AssetHelper.getAssetView(t, asset);
  return (
    <div
      {...pressProps(() => onClick(asset))}
      {...props}
      className={mergeClassNames(
        'flex w-full max-w-14 shrink-0 cursor-pointer flex-col items-center md:max-w-16',
        className,
      )}
    >
      {countPos === 'top' && asset.type !== AssetType.identifiedGear && (
        <CountOfTotal count={view.count} total={AssetHelper.getHoldCount(asset)} />
      )}
      <AssetIcon view={view} countOnIcon={countPos === 'topRight'} locked={locked} selected={selected} />
      {name ? (
        <CellCaption label={view.name} quality={view.quality} />
      ) : (
        <ScreenReaderText>{view.name}</ScreenReaderText>
      )}
      <ProbabilityLabel prob={asset.prob} />
    </div>
  );
});

interface AssetCellListProps extends Pick<AssetCellProps, 'countPos' | 'name'>, ComponentProps<'div'> {
  assets: readonly AssetEntry[];
  /**
   * Goes to the cells as their `className`; the `className` of the list styles only the list
   * itself.
   */
  iconClass?: string;
}

/**
 * The keys are positions, so the same asset may appear twice. If `countPos` or `name` is
 * undefined, the defaults of `AssetCell` apply.
 */
export const AssetCellList = ({
  assets,
  countPos,
  name,
  iconClass,
  className,
  ...props
}: AssetCellListProps) => (
  <div className={mergeClassNames('flex flex-col gap-2', className)} {...props}>
    {assets.map((asset, index) => (
      <AssetCell key={index} asset={asset} countPos={countPos} name={name} className={iconClass} />
    ))}
  </div>
);
