/*
 * Chooses and opens the dialog that fits the type of an item. `openItemDialog` looks the type up
 * in `DIALOGS` and falls back to the use dialog. The basic dialog defined here offers selling and
 * a way to the place where the item is used or found. Selling runs through a separate quantity
 * dialog, which calls `ItemService` with the chosen number.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n-shared';
import { PrimaryButton } from '@/kit/async-button';
import { Button } from '@/kit/button';
import { DialogFooter } from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { UseResultType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { cmdDelItem, cmdGold } from '@/rules/commands';
import { ObtainNavigator } from '@/rules/obtain/obtain-navigator';
import { ObtainRules } from '@/rules/obtain/obtain-rules';
import { GoObtainButton } from '@/rules/ui/go-obtain-button';
import { openQuantityDialog } from '@/rules/ui/quantity-dialog';
import { ItemService } from '../item-service';
import type { ItemRecord } from '../item-store';
import { ItemChooseDialog } from './item-choose-dialog';
import { type ItemDialogProps, ItemDialogFrame } from './item-dialog-frame';
import { ItemUseDialog } from './item-use-dialog';

/**
 * The asset list describes the sale of one item: one item leaves and its price arrives in gold.
 * `count` is read when the dialog opens, so the limit doesn't follow later changes of the stock.
 */
export const openItemSellDialog = ({ cfg, count }: ItemRecord) =>
  openQuantityDialog({
    assets: new AssetList([cmdDelItem(cfg.id), cmdGold(cfg.price)]),
    title: 'ui.word.sell',
    limit: count,
    onConfirm: (chosen) => ItemService.sell(cfg.id, chosen),
  });

/** For currencies and materials. A button leads to the page or the NPC where the player can use or get the item. */
const BasicItemDialog = observer(function BasicItemDialog({ item, dismiss }: ItemDialogProps) {
  const { t } = useTranslation();
  const { cfg } = item;
  // A route takes precedence: the button that leads there replaces the obtain button.
  const route = ObtainRules.findRoute(cfg);
  // The footer needs either this or a price above 0. Items with neither show only their details.
  const obtainable = ObtainRules.canObtain(cfg);
  return (
    <ItemDialogFrame item={item}>
      {(obtainable || cfg.price > 0) && (
        <DialogFooter>
          {cfg.price > 0 && (
            <PrimaryButton onClick={() => openItemSellDialog(item)}>{t.ui.word.sell}</PrimaryButton>
          )}
          {route ? (
            <Button variant="bounce" onClick={() => void ObtainNavigator.navigateRoute(route, dismiss)}>
              {t.ui.item.use}
            </Button>
          ) : (
            obtainable && <GoObtainButton cfg={cfg} dismiss={dismiss} />
          )}
        </DialogFooter>
      )}
    </ItemDialogFrame>
  );
});

/**
 * The map is partial on purpose of the lookup below: a type without an entry gets `ItemUseDialog`.
 * A new type that can't be used that way needs its own entry here.
 */
const DIALOGS: { readonly [type in UseResultType]?: (props: ItemDialogProps) => ReactNode } = {
  [UseResultType.basic]: BasicItemDialog,
  [UseResultType.select]: ItemChooseDialog,
  [UseResultType.quest]: ItemDialogFrame,
};

export function openItemDialog(item: ItemRecord) {
  // The capital letter matters, because JSX would treat a lowercase name as an HTML tag.
  const ItemDialog = DIALOGS[item.cfg.type] ?? ItemUseDialog;
  return openDialog(({ dismiss }) => <ItemDialog item={item} dismiss={dismiss} />);
}
