import './condition-store';
import './results/reward-display';
import { registerAmountDetail } from './assets/asset-detail';
import { openAssetInfoDialog } from './ui/item-detail';

registerAmountDetail(({ type }, options) => openAssetInfoDialog(type, options));
