/*
 * Shows assets as lines of icon, name and signed amount. `AssetLine` turns an entry into a view,
 * chooses between a plain icon, a framed one and a glowing hero, and leaves the amount to
 * `LineCount`. `AssetLineList` hands its options to the lines, and `AssetInlineList` is the same
 * list with terser defaults.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { formatCompact } from '@/i18n-shared/numbers';
import { mergeClassNames } from '@/kit/class-names';
import { GrowingNumber } from '@/kit/growing-number';
import { Icon } from '@/kit/icon';
import { pressProps } from '@/kit/press-props';
import { QualityStyle } from '@/kit/quality-style';
import { QualityIconTile } from '@/kit/tiles';
import { AssetType } from '@/proto-enums';
import { openAssetDetail } from '../assets/asset-detail';
import type { AssetEntry } from '../assets/asset-entry';
import { AssetHelper } from '../assets/asset-helper';
import { AssetIcon } from './asset-icon';
import { metClass } from './met-class';
import { RewardGlow, isGainedHero } from './reward-glow';

interface LineOptions {
  label?: boolean;
  /** Default: opens the asset's details. Null disables clicks. */
  onClick?: ((asset: AssetEntry) => void) | null;
  /** Shows the icon in a frame with the color of its quality. */
  quality?: boolean;
  /** Shows after each cost how much the player holds: "-5(12)". */
  total?: boolean;
}

interface AssetLineProps extends LineOptions {
  asset?: AssetEntry | null;
  className?: string;
}

/**
 * Zero has no sign, and gained identified gear shows no amount at all. A cost of -5 with 12 held
 * gives "-5(12)" and is marked as met, since 12 >= 5; with 3 held it is not.
 */
function LineCount({ asset, count, total }: { asset: AssetEntry; count: number; total: boolean }) {
  const { t } = useTranslation();
  if (count === 0) return '0';
  if (count > 0) {
    return asset.type === AssetType.identifiedGear ? null : (
      <span dir="ltr" className={metClass(true)}>
        <GrowingNumber value={count} format={(at) => `+${formatCompact(t, at)}`} />
      </span>
    );
  }
  // The 0 is never displayed, because without `total` the parentheses are left out.
  const held = total ? AssetHelper.getHoldCount(asset) : 0;
  return (
    <span dir="ltr">
      {formatCompact(t, count)}
      {total && <span className={metClass(held >= -count)}>({formatCompact(t, held)})</span>}
    </span>
  );
}

/**
 * Only undefined takes the default `onClick`. Null stays null, so `pressProps` gets no handler and
 * the pointer cursor is left out.
 */
export const AssetLine = observer(function AssetLine({
  asset,
  className,
  label = true,
  onClick = openAssetDetail,
  quality = true,
  total = true,
}: AssetLineProps) {
  const { t } = useTranslation();
  if (!AssetHelper.isKnown(asset)) return null;
  const view = AssetHelper.getAssetView(t, asset);
  // The glow needs both `quality` and a gained hero. Without `label`, the name is still there for
  // screen readers.
  return (
    <div
      className={mergeClassNames(
        'flex items-center gap-1.5 text-sm font-medium',
        onClick && 'cursor-pointer',
        className,
      )}
      {...pressProps(onClick ? () => onClick(asset) : undefined)}
    >
      {quality && isGainedHero(asset) ? (
        <span className="small-reward-glow relative isolate size-14 shrink-0">
          <RewardGlow asset={asset} />
          <AssetIcon view={view} />
        </span>
      ) : (
        <span className="size-8 shrink-0">
          {quality ? <QualityIconTile icon={view.icon} quality={view.quality} /> : <Icon icon={view.icon} />}
        </span>
      )}
      <span className={label ? QualityStyle.text(view.quality) : 'sr-only'}>{view.name}</span>
      <LineCount asset={asset} count={view.count} total={total} />
    </div>
  );
});

interface AssetLineListProps extends LineOptions {
  assets: readonly AssetEntry[];
  className?: string;
}

/**
 * The keys are positions, so the same asset may occur more than once.
 */
export const AssetLineList = ({ assets, className, ...options }: AssetLineListProps) => (
  <div className={mergeClassNames('flex flex-col gap-2 md:flex-row md:gap-4', className)}>
    {assets.map((asset, index) => (
      <AssetLine key={index} asset={asset} {...options} />
    ))}
  </div>
);

interface AssetInlineListProps extends AssetLineListProps {
  clickable?: boolean;
}

/**
 * The three defaults stand before the spread, so a caller can override them. `onClick` is handled
 * separately, so `clickable={false}` wins over a given handler. If clicks are allowed but no
 * handler is given, undefined reaches `AssetLine` and a press opens the details.
 */
export const AssetInlineList = ({ clickable = true, onClick, ...props }: AssetInlineListProps) => (
  <AssetLineList
    label={false}
    quality={false}
    total={false}
    {...props}
    onClick={clickable ? onClick : null}
  />
);
