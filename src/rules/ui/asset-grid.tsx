/*
 * Shows assets as cells with an icon, the count on it and a caption, either in a scrollable
 * `VirtualGrid` or in a plain wrapping row. Both layouts render their entries through
 * `AssetGridCell`, which turns an entry into a view and opens the asset's details on a press.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { CellCaption } from '@/kit/cell-caption';
import { mergeClassNames } from '@/kit/class-names';
import { pressProps } from '@/kit/press-props';
import { VirtualGrid } from '@/kit/virtual-grid';
import { openAssetDetail } from '../assets/asset-detail';
import type { AssetEntry } from '../assets/asset-entry';
import { AssetHelper } from '../assets/asset-helper';
import { AssetIcon } from './asset-icon';

interface AssetGridCellProps {
  asset?: AssetEntry | null;
  /** Fills the available width. */
  large?: boolean;
}

/**
 * For identified gear that the player owns, the icon shows the current level and quality, while
 * the caption takes its quality from the view.
 */
export const AssetGridCell = observer(function AssetGridCell({ asset, large }: AssetGridCellProps) {
  const { t } = useTranslation();
  if (!AssetHelper.isKnown(asset)) return null;
  const view = AssetHelper.getAssetView(t, asset);
  return (
    <div
      className={mergeClassNames(
        'mx-auto flex w-full min-w-0 cursor-pointer flex-col items-center',
        !large && 'max-w-20',
      )}
      {...pressProps(() => openAssetDetail(asset))}
    >
      <AssetIcon view={view} countOnIcon resolveIdentifiedGear />
      <CellCaption
        label={view.name}
        quality={view.quality}
        className={large ? 'mt-2 text-sm font-semibold' : ''}
      />
    </div>
  );
});

interface AssetGridProps {
  assets: readonly AssetEntry[];
  /**
   * This and `rowClass` reach only the `VirtualGrid`; a compact row ignores them.
   */
  autoResize?: boolean;
  className?: string;
  /** Shows a simple row that can wrap, not a scrollable grid. */
  compact?: boolean;
  rowClass?: string;
}

/**
 * The compact row is keyed by position, so duplicates are fine. Its wrapper keeps its width even
 * if the asset is unknown and the cell renders nothing.
 */
export const AssetGrid = ({ assets, autoResize, className, compact, rowClass }: AssetGridProps) =>
  compact ? (
    <div className={mergeClassNames('flex flex-wrap justify-center gap-3', className)}>
      {assets.map((asset, index) => (
        <div key={index} className="w-16">
          <AssetGridCell asset={asset} />
        </div>
      ))}
    </div>
  ) : (
    <VirtualGrid
      centered
      items={assets}
      renderItem={(asset) => <AssetGridCell asset={asset} />}
      autoResize={autoResize}
      className={className}
      rowClass={rowClass}
    />
  );
