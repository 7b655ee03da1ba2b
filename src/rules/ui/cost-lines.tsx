import type { AssetEntry } from '../assets/asset-entry';
import { AssetCostList } from './asset-cost';

interface CostLineProps {
  assets: readonly AssetEntry[];
  className?: string;
}

/** For the button that pays. Shows nothing if the cost is in several currencies. */
export const SingleCostLine = ({ assets, ...props }: CostLineProps) =>
  assets.length === 1 ? <AssetCostList assets={assets} {...props} /> : null;

/** For the space next to the button that pays. Shows nothing if the cost is in only one currency. */
export const MultiCostLine = ({ assets, ...props }: CostLineProps) =>
  assets.length > 1 ? <AssetCostList assets={assets} {...props} /> : null;
