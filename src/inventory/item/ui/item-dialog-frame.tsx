/*
 * Provides the common shell of the item dialogs: a header, the details of the item and then the
 * content that the caller passes. It has no state and no buttons, so each dialog adds its own
 * controls as children.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n-shared';
import { Dialog, DialogContent } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { AssetType } from '@/proto-enums';
import { DialogItemHeader } from '@/rules/ui/item-detail';
import { AssetDetailBody } from '../../ui/asset-detail-dialog';
import { ItemHelper } from '../item-helper';
import type { ItemRecord } from '../item-store';

export interface ItemDialogProps {
  item: ItemRecord;
  dismiss: Dismiss;
}

/**
 * Only `item` is required, so the frame can also serve directly as a complete dialog, as it does
 * for quest items. It then ignores the `dismiss` that it receives.
 */
interface ItemDialogFrameProps {
  item: ItemRecord;
  overlayEnd?: ReactNode;
  children?: ReactNode;
}

export const ItemDialogFrame = observer(function ItemDialogFrame({
  item: { cfg, count },
  overlayEnd,
  children,
}: ItemDialogFrameProps) {
  const { t } = useTranslation();
  return (
    <Dialog>
      <DialogContent overlayEnd={overlayEnd}>
        <DialogItemHeader name={ItemHelper.getName(t, cfg.id)} quality={cfg.quality} />
        <AssetDetailBody type={AssetType.item} cfgId={cfg.id} count={count} hideName />
        {children}
      </DialogContent>
    </Dialog>
  );
});
