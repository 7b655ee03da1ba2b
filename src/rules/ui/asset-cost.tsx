/*
 * Draws prices: `AssetCostIcon` shows one asset with its icon and amount, `AssetCostList` puts
 * several in a row, and `DiscountedCost` adds the price before a discount in front of such a list.
 * The amount is compared with the player's holdings inside an observer's render, so its color can
 * follow observable data.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { formatCompact } from '@/i18n-shared/numbers';
import { mergeClassNames } from '@/kit/class-names';
import { Icon } from '@/kit/icon';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { AssetType } from '@/proto-enums';
import type { AssetEntry } from '../assets/asset-entry';
import { AssetHelper } from '../assets/asset-helper';

/** A price with the icon of its currency. The amount is red if the player holds too little. */
export const AssetCostIcon = observer(function AssetCostIcon({ asset }: { asset?: AssetEntry | null }) {
  const { t } = useTranslation();
  if (!asset) return null;
  const { icon, count, name } = AssetHelper.getAssetView(t, asset);
  // Costs may come as negative counts: -5 gives a price of 5, which is lacking if 3 are held.
  const price = Math.abs(count);
  const enough = AssetHelper.getHoldCount(asset) >= price;
  return (
    <span className="asset-cost">
      <Icon icon={icon} className="size-6" />
      {asset.type !== AssetType.identifiedGear && (
        <span
          className={mergeClassNames(
            'asset-price text-box-sm tabular-nums',
            !enough && 'asset-price-lacking',
          )}
        >
          {formatCompact(t, price)}
        </span>
      )}
      <ScreenReaderText>{name}</ScreenReaderText>
    </span>
  );
});

interface AssetCostListProps {
  assets?: readonly AssetEntry[];
  className?: string;
}

/**
 * The key is the type plus `cfgId`, so a list must not hold two entries with the same pair.
 */
export const AssetCostList = ({ assets = [], className }: AssetCostListProps) => (
  <span className={mergeClassNames('asset-costs inline-flex items-center gap-2', className)}>
    {assets.map((asset) => (
      <AssetCostIcon key={`${asset.type}-${asset.cfgId}`} asset={asset} />
    ))}
  </span>
);

/**
 * Shows the discounted price `assets` and, if there is enough space, the original price, crossed out. A `discount` of
 * 0.8 means 20 % off.
 */
export function DiscountedCost({ assets, discount }: { assets: readonly AssetEntry[]; discount: number }) {
  const { t } = useTranslation();
  // Also keeps the next line from dividing by 0 or reading the first entry of an empty list.
  const discounted = discount > 0 && discount < 1 && assets.length > 0;
  // Only the first asset gets an original price: a count of -80 at 0.8 gives 80 / 0.8 = 100.
  const before = discounted && formatCompact(t, Math.round(Math.abs(assets[0]!.count ?? 0) / discount));
  // The box is one line high. If the prices don't fit side by side, they wrap, `content-end` keeps
  // the last line in view and the crossed-out price is clipped. Screen readers skip that price and
  // get it as text after the cost.
  return (
    <span className="inline-flex h-7 flex-wrap content-end justify-center gap-x-2 overflow-y-clip">
      {before && (
        <span
          aria-hidden
          data-testid="cmd-cost-original-price"
          className="relative h-full content-center text-box-sm"
        >
          {before}
          <span className="absolute -inset-x-1 top-1/2 h-px -rotate-[14deg] bg-red-400 shadow-[0_0_0_0.5px_#7a1010]" />
        </span>
      )}
      <AssetCostList assets={assets} />
      {before && <ScreenReaderText>({t.ui.store.before(before)})</ScreenReaderText>}
    </span>
  );
}
