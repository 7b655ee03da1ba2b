/*
 * Renders one row for each cost entry that the player can't cover, with the held and needed
 * amounts in red and a button that leads to a way to get more. As an observer, the list renders
 * again when observable data that it reads changes.
 */
import { observer } from 'mobx-react-lite';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { formatNumber } from '@/i18n-shared/numbers';
import { AsyncButton } from '@/kit/async-button';
import type { Dismiss } from '@/kit/dialog-manager';
import { Icon } from '@/kit/icon';
import { AssetType } from '@/proto-enums';
import { openAssetDetail } from '../assets/asset-detail';
import type { AssetEntry } from '../assets/asset-entry';
import { AssetHelper } from '../assets/asset-helper';
import { ObtainNavigator } from '../obtain/obtain-navigator';
import { metClass } from './met-class';

interface MissingCostProps {
  cost: readonly AssetEntry[];
  dismiss: Dismiss;
}

/** Lists the assets that the player lacks, with buttons to get more. */
export const MissingCost = observer(function MissingCost({ cost, dismiss }: MissingCostProps) {
  const { t } = useTranslation();
  // Costs carry negative counts, so the minus sign turns them into the needed amount. With a count
  // of -50, holding 30 gives 30 < 50 and the asset is listed; holding exactly 50 leaves it out.
  const missing = cost.filter((asset) => AssetHelper.getHoldCount(asset) < -(asset.count ?? 0));
  // Only the trip to the diamond store hands over `dismiss`; the details of other assets open
  // without dismissing the current dialog.
  const findMore = (asset: AssetEntry) =>
    asset.type === AssetType.diamond
      ? ObtainNavigator.navigateRoute(ROUTES.TABS_DIAMOND_STORE, () => dismiss())
      : openAssetDetail(asset);
  return missing.map((asset) => {
    const { icon, name } = AssetHelper.getAssetView(t, asset);
    return (
      <div key={`${asset.type}-${asset.cfgId}`} className="flex items-center justify-center gap-2">
        <Icon icon={icon} className="size-7" />
        <span>{name}</span>
        <span className={metClass(false)}>
          {t.tpl.fraction(
            formatNumber(t, AssetHelper.getHoldCount(asset)),
            formatNumber(t, Math.abs(asset.count ?? 0)),
          )}
        </span>
        <AsyncButton size="sm" variant="outline" onClick={() => findMore(asset)}>
          {t.ui.word.goto}
        </AsyncButton>
      </div>
    );
  });
});
