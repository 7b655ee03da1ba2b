import type { AssetEntry } from '../assets/asset-entry';
import { AssetCostList } from './asset-cost';

interface CostLineProps {
  assets: readonly AssetEntry[];
  className?: string;
}

/** A price in one currency stands on the button that pays it. */
export const SingleCostLine = ({ assets, ...props }: CostLineProps) =>
  assets.length === 1 ? <AssetCostList assets={assets} {...props} /> : null;

/** A price in several stands beside the button. */
export const MultiCostLine = ({ assets, ...props }: CostLineProps) =>
  assets.length > 1 ? <AssetCostList assets={assets} {...props} /> : null;
