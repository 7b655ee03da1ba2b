/*
 * Draws one item of the bag with its name, quality and count, and opens the matching dialog on a
 * click. It keeps no state of its own and, as a MobX observer, renders again when observable data
 * that it read changes.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n-shared';
import { NamedCell } from '@/kit/named-cell';
import { ItemAssetIcon } from '@/rules/ui/asset-icon';
import { ItemHelper } from '../item-helper';
import type { ItemRecord } from '../item-store';
import { openItemDialog } from './item-dialogs';

interface ItemCellProps {
  item: ItemRecord;
  /**
   * Extra content that follows the icon inside the cell.
   */
  children?: ReactNode;
}

export const ItemCell = observer(function ItemCell({ item, children }: ItemCellProps) {
  const { t } = useTranslation();
  const { cfg, count } = item;
  return (
    <NamedCell
      data-testid={`bag-item-${cfg.id}`}
      name={ItemHelper.getName(t, cfg.id)}
      quality={cfg.quality}
      onClick={() => openItemDialog(item)}
    >
      <ItemAssetIcon cfg={cfg} count={count} />
      {children}
    </NamedCell>
  );
});
