/*
 * Shows the cost and the gain of an exchange as two groups of asset cells with an optional arrow
 * between them.
 */
import { MoveDown, MoveRight } from 'lucide-react';
import { CostGainLayout } from '@/kit/cost-gain-layout';
import type { AssetEntry } from '../assets/asset-entry';
import type { AssetList } from '../assets/asset-list';
import { AssetCell } from './asset-cell';

interface CostGainViewProps {
  assets: AssetList;
  vertical?: boolean;
  className?: string;
}

export function CostGainView({ assets: { cost, gain }, vertical, className }: CostGainViewProps) {
  // The longer side gets narrower cells: 3 costs and 1 gain use w-14 and w-16. With equal lengths,
  // both use w-16.
  const cells = (assets: readonly AssetEntry[], other: readonly AssetEntry[]) =>
    assets.map((asset, index) => (
      <div key={index} className={assets.length > other.length ? 'w-14' : 'w-16'}>
        <AssetCell asset={asset} />
      </div>
    ));
  const Arrow = vertical ? MoveDown : MoveRight;
  // A one-to-one exchange passes false as `center` instead of an arrow.
  const many = cost.length > 1 || gain.length > 1;
  return (
    <CostGainLayout
      cost={cells(cost, gain)}
      gain={cells(gain, cost)}
      center={many && <Arrow aria-hidden className="size-8 rtl:-scale-x-100" />}
      vertical={vertical}
      className={className}
    />
  );
}
