/*
 * Draws gear as an icon and as a named cell around that icon, which can be clickable. The cell
 * takes the name and quality from the configuration and hands the count and the selection on to
 * the icon.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n-shared';
import { NamedCell } from '@/kit/named-cell';
import { gearAssetView } from '@/rules/assets/asset-views';
import { AssetIcon, type AssetIconProps } from '@/rules/ui/asset-icon';
import { GearHelper } from '../gear-helper';
import type { GearCfg } from '../tables/gear-config';

interface GearAssetIconProps extends Omit<AssetIconProps, 'view' | 'countOnIcon'> {
  cfg: GearCfg;
  count?: number;
}

/**
 * Only an undefined count turns off the number on the icon. A count of 0 leaves it on.
 */
export const GearAssetIcon = ({ cfg, count, ...props }: GearAssetIconProps) => (
  <AssetIcon view={gearAssetView(cfg, count)} countOnIcon={count !== undefined} {...props} />
);

interface GearCellProps extends Pick<GearAssetIconProps, 'cfg' | 'count' | 'selected'> {
  onClick?: () => void;
  children?: ReactNode;
}

/**
 * Without `onClick` the cell gets no `aria-pressed`, even if it is selected.
 */
export const GearCell = observer(function GearCell({ cfg, onClick, children, ...icon }: GearCellProps) {
  const { t } = useTranslation();
  return (
    <NamedCell
      data-testid="gear-cell"
      name={GearHelper.getName(t, cfg.id)}
      quality={cfg.quality}
      aria-pressed={onClick && icon.selected}
      onClick={onClick}
    >
      <GearAssetIcon cfg={cfg} {...icon} />
      {children}
    </NamedCell>
  );
});
