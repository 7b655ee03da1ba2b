/*
 * Shows an asset as a round button with its icon and the player's amount, and leaves the action to
 * the parent. The visible amount is compact, while the accessible label has the name and the
 * unshortened number.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { formatCompact } from '@/i18n-shared/numbers';
import { CircleButton } from '@/kit/circle-button';
import type { AssetType } from '@/proto-enums';
import { AssetHelper } from '@/rules/assets/asset-helper';

interface SupplyButtonProps {
  type: AssetType;
  onClick: () => void;
}

export const SupplyButton = observer(function SupplyButton({ type, onClick }: SupplyButtonProps) {
  const { t } = useTranslation();
  return (
    <CircleButton
      packedIcon={AssetHelper.getAssetCfg({ type }).icon}
      label={formatCompact(t, AssetHelper.getAttrValue(type))}
      aria-label={`${AssetHelper.getName(t, type)} ${AssetHelper.getAttrValue(type)}`}
      data-testid={`supply-${type}`}
      onClick={onClick}
    />
  );
});
