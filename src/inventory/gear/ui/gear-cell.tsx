import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n-shared';
import { CellCaption } from '@/kit/cell-caption';
import { pressProps } from '@/kit/press-props';
import { gearAssetView } from '@/rules/assets/asset-views';
import { AssetIcon, type AssetIconProps } from '@/rules/ui/asset-icon';
import { GearHelper } from '../gear-helper';
import type { GearCfg } from '../tables/gear-config';

interface GearAssetIconProps extends Omit<AssetIconProps, 'view' | 'countOnIcon'> {
  cfg: GearCfg;
  /** Shown only when given. */
  count?: number;
}

export const GearAssetIcon = ({ cfg, count, ...props }: GearAssetIconProps) => (
  <AssetIcon view={gearAssetView(cfg, count)} countOnIcon={count !== undefined} {...props} />
);

interface GearCellProps extends Pick<GearAssetIconProps, 'cfg' | 'count' | 'selected'> {
  onClick?: () => void;
  /** Over the tile. */
  children?: ReactNode;
}

export const GearCell = observer(function GearCell({ cfg, onClick, children, ...icon }: GearCellProps) {
  const { t } = useTranslation();
  return (
    <div data-testid="gear-cell" className="relative" {...pressProps(onClick)}>
      <GearAssetIcon cfg={cfg} {...icon} />
      <CellCaption label={GearHelper.getName(t, cfg.id)} quality={cfg.quality} />
      {children}
    </div>
  );
});
