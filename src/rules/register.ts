/*
 * Importing this module is enough to make asset details open in a dialog.
 */
import './condition-store';
import './results/reward-display';
import { registerDefaultAssetDetail } from './assets/asset-detail';
import { openAssetInfoDialog } from './ui/item-detail';

registerDefaultAssetDetail(({ type }, options) => openAssetInfoDialog(type, options));
