import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n-shared';
import { CellCaption } from '@/kit/cell-caption';
import { pressProps } from '@/kit/press-props';
import { ItemAssetIcon } from '@/rules/ui/asset-icon';
import { ItemHelper } from '../item-helper';
import type { ItemRecord } from '../item-store';
import { openItemDialog } from './item-dialogs';

interface ItemCellProps {
  item: ItemRecord;
  /** Over the tile. */
  children?: ReactNode;
}

export const ItemCell = observer(function ItemCell({ item, children }: ItemCellProps) {
  const { t } = useTranslation();
  const { cfg, count } = item;
  return (
    <div data-testid={`bag-item-${cfg.id}`} className="relative" {...pressProps(() => openItemDialog(item))}>
      <ItemAssetIcon cfg={cfg} count={count} />
      <CellCaption label={ItemHelper.getName(t, cfg.id)} quality={cfg.quality} />
      {children}
    </div>
  );
});
