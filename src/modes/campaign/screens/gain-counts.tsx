/*
 * Renders a row of asset icons with the amount as text under each one, for the idle gain and the
 * fast reward preview. The cell's own count is switched off, so that the amount doesn't appear
 * twice.
 */
import { useTranslation } from '@/i18n-shared';
import type { AssetEntry } from '@/rules/assets/asset-entry';
import { AssetCell } from '@/rules/ui/asset-cell';

/** Shows full amounts: 12,345 instead of 12K. */
export function GainCounts({ assets }: { assets: readonly AssetEntry[] }) {
  const { t } = useTranslation();
  // Returns nothing for an empty list, to avoid an empty grid. The asset type is the key of a
  // cell, so a type should occur only once in the list. An entry without a count shows 0.
  if (!assets.length) return null;
  return (
    <div data-testid="campaign-idle-gain-icons" className="grid grid-cols-4 gap-2">
      {assets.map((asset) => (
        <div key={asset.type} className="flex min-w-0 flex-col items-center gap-0.5">
          <AssetCell asset={asset} countPos="none" name={false} className="max-w-12 md:max-w-12" />
          <span className="text-xs font-medium tabular-nums text-outline">
            {t.tpl.number(asset.count ?? 0)}
          </span>
        </div>
      ))}
    </div>
  );
}
