import type { AssetEntry } from '../assets/asset-entry';
import { AssetCostList } from './asset-cost';

interface CostLineProps {
  assets: readonly AssetEntry[];
  className?: string;
}

/** The cost on the button that pays. Shows nothing if there are several currencies. */
export const SingleCostLine = ({ assets, ...props }: CostLineProps) =>
  assets.length === 1 ? <AssetCostList assets={assets} {...props} /> : null;

/** The cost next to the button that pays, if there are several currencies. Otherwise, shows nothing. */
export const MultiCostLine = ({ assets, ...props }: CostLineProps) =>
  assets.length > 1 ? <AssetCostList assets={assets} {...props} /> : null;
