/*
 * Shows how much the player holds of some assets, as a row of icons with numbers. Callers can name
 * an asset by a full entry or by its bare type; `AssetCount` converts both to a held asset before
 * it reads the name and the amount. The bar hands its display options on to each count. It doesn't
 * remove duplicates itself, and two equal assets would get the same React key, so lists that may
 * repeat an asset should go through `dedupeAssets` first.
 */
import { observer } from 'mobx-react-lite';
import { type Translator, useTranslation } from '@/i18n-shared';
import { formatCompact, formatNumber } from '@/i18n-shared/numbers';
import { mergeClassNames } from '@/kit/class-names';
import { HelpTip } from '@/kit/help-tip';
import { Icon } from '@/kit/icon';
import { QualityStyle } from '@/kit/quality-style';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import type { AssetType } from '@/proto-enums';
import { openAssetDetail } from '../assets/asset-detail';
import type { AssetEntry } from '../assets/asset-entry';
import { AssetHelper } from '../assets/asset-helper';

/**
 * A bare type stands for an asset without a `cfgId`.
 */
type Asset = AssetEntry | AssetType;

/**
 * All formatters can be called with the translator and the count, so `AssetCount` can pick one by
 * name.
 */
const FORMATS = {
  /** Abbreviates numbers from 100,000 on, for example "150K". */
  average: formatCompact,
  separated: formatNumber,
  raw: (_: Translator, count: number) => String(count),
  /** For amounts that haven't loaded yet. */
  unknown: () => '–',
};

interface CountOptions {
  format?: keyof typeof FORMATS;
  label?: boolean;
  /** Default: opens the details of the asset. Null disables clicks. */
  onClick?: ((asset: AssetEntry) => void) | null;
}

/** Shows how much the player holds of an asset. */
export const AssetCount = observer(function AssetCount({
  asset,
  format = 'average',
  label = false,
  onClick = openAssetDetail,
}: CountOptions & { asset?: Asset | null }) {
  const { t } = useTranslation();
  // The check comes after the hook, since hooks must run on every render. It lets a type of 0
  // through, which a check for falsy values would drop.
  if (asset == null) return null;
  // The click handler receives this converted entry, not the value that the caller passed.
  const held = AssetHelper.toHoldAsset(asset);
  const { icon, name, quality } = AssetHelper.getAssetView(t, held);
  return (
    <button
      type="button"
      disabled={!onClick}
      className="flex items-center gap-1 whitespace-nowrap"
      onClick={() => onClick?.(held)}
    >
      <Icon icon={icon} className="size-6 in-[.resource-bar]:size-5" />
      {label && <span className={QualityStyle.text(quality)}>{name}</span>}
      <span className="tabular-nums">{FORMATS[format](t, AssetHelper.getHoldCount(held))}</span>
      {!label && <ScreenReaderText>{name}</ScreenReaderText>}
    </button>
  );
});

/**
 * Identifies an asset regardless of its count. Type 3 alone gives "3" and with the `cfgId` 7 it
 * gives "3-7". A `cfgId` of 0 is kept, as only undefined counts as missing.
 */
export const resourceAssetKey = (asset: Asset) => {
  const { type, cfgId } = typeof asset === 'number' ? { type: asset } : asset;
  return cfgId === undefined ? String(type) : `${type}-${cfgId}`;
};

/**
 * Keeps the first entry for each key, in the original order. The counts of later duplicates are
 * dropped, not added up. A missing list gives an empty one.
 */
export const dedupeAssets = <A extends Asset>(assets: readonly A[] = []): A[] => {
  const byKey = new Map<string, A>();
  for (const asset of assets) {
    const key = resourceAssetKey(asset);
    if (!byKey.has(key)) byKey.set(key, asset);
  }
  return [...byKey.values()];
};

interface ResourceBarProps extends CountOptions {
  assets: readonly Asset[];
  helpTips?: readonly string[];
  className?: string;
}

export const ResourceBar = ({ assets, helpTips, className, ...options }: ResourceBarProps) => (
  <div data-testid="resource-bar" className={mergeClassNames('resource-bar', className)}>
    {helpTips && helpTips.length > 0 && <HelpTip texts={helpTips} />}
    {assets.map((asset) => (
      <AssetCount key={resourceAssetKey(asset)} asset={asset} {...options} />
    ))}
  </div>
);

/** Shows in an asset's details dialog how much the player holds. Not a button: it would open the same dialog again. */
export const HeldCount = ({ asset }: { asset: Asset }) => (
  <ResourceBar assets={[asset]} format="separated" onClick={null} />
);
