import type { AssetEntry } from '../assets/asset-entry';
import { AssetCostList } from './asset-cost';

interface CostLineProps {
  assets: readonly AssetEntry[];
  className?: string;
}

/** The price inside a button. Shows nothing if there are several currencies, because they don't fit into the button. */
export const SingleCostLine = ({ assets, ...props }: CostLineProps) =>
  assets.length === 1 ? <AssetCostList assets={assets} {...props} /> : null;

/** The price next to a button. Shows nothing for a single currency: `SingleCostLine` shows it inside the button. */
export const MultiCostLine = ({ assets, ...props }: CostLineProps) =>
  assets.length > 1 ? <AssetCostList assets={assets} {...props} /> : null;
