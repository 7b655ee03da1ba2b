import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { AssetList } from '@/rules/assets/asset-list';
import type { Cmd } from '@/rules/commands';
import { AssetCostList } from '@/rules/ui/asset-cost';

interface RefreshButtonProps {
  cost: readonly Cmd[];
  refresh: () => Promise<boolean>;
  disabled?: boolean;
}

export const RefreshButton = observer(function RefreshButton({
  cost,
  refresh,
  disabled,
}: RefreshButtonProps) {
  const { t } = useTranslation();
  const price = new AssetList(cost);
  return (
    <AsyncButton variant="outline" disabled={disabled || !price.enough} onClick={refresh}>
      {price.cost.length > 0 && <AssetCostList assets={price.cost} />}
      {t.ui.word.refresh}
    </AsyncButton>
  );
});
