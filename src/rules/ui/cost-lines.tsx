import type { AssetEntry } from '../assets/asset-entry';
import { AssetCostList } from './asset-cost';

interface CostLineProps {
  assets: readonly AssetEntry[];
  className?: string;
}

/** A cost in one currency is shown on the button that pays it. */
export const SingleCostLine = ({ assets, ...props }: CostLineProps) =>
  assets.length === 1 ? <AssetCostList assets={assets} {...props} /> : null;

/** A cost in several currencies is shown next to the button. */
export const MultiCostLine = ({ assets, ...props }: CostLineProps) =>
  assets.length > 1 ? <AssetCostList assets={assets} {...props} /> : null;
