/*
 * Shows assets in a grid and lets the player pick one. The caller supplies the list, the cells and
 * the action, and the dialog closes once the action reports success.
 */
import { observer } from 'mobx-react-lite';
import { type Key, type ReactNode, useCallback } from 'react';
import { type Translator, useTranslation } from '@/i18n-shared';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { EmptyState } from '@/kit/empty-state';
import { openDialog } from '@/kit/open-dialog';
import { ScrollArea } from '@/kit/scroll-area';
import { useAsyncAction } from '@/kit/use-async-action';
import { VIRTUAL_GRID_DEFAULTS, VirtualGrid } from '@/kit/virtual-grid';

interface AssetPickerOptions<T> {
  title: (t: Translator) => ReactNode;
  empty: (t: Translator) => ReactNode;
  /** Called while rendering, so the list updates when the bag changes. */
  assets: () => readonly T[];
  /**
   * Must differ between the assets in the list, as the grid uses it to identify its cells.
   */
  keyOf: (asset: T) => Key;
  /**
   * The cell has to call `pick` itself, since the dialog adds no click handler.
   */
  renderAsset: (asset: T, pick: (asset: T) => void) => ReactNode;
  /** Return true to close the dialog. */
  onPick: (asset: T) => Promise<boolean>;
}

const AssetPickerDialog = observer(function AssetPickerDialog<T>({
  title,
  empty,
  assets,
  keyOf,
  renderAsset,
  onPick,
  dismiss,
}: AssetPickerOptions<T> & { dismiss: Dismiss }) {
  const { t } = useTranslation();
  // Called here in the observer's render, so MobX tracks what the callback reads.
  const items = assets();
  const [, pick] = useAsyncAction(
    useCallback(
      async (asset: T) => {
        // If the result is false, the dialog stays open and the player can pick again.
        if (await onPick(asset)) dismiss(true);
      },
      [onPick, dismiss],
    ),
  );
  const renderItem = useCallback((asset: T) => renderAsset(asset, pick), [renderAsset, pick]);
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{title(t)}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        {items.length ? (
          <ScrollArea>
            <VirtualGrid
              {...VIRTUAL_GRID_DEFAULTS}
              items={items}
              renderItem={renderItem}
              getItemKey={keyOf}
            />
          </ScrollArea>
        ) : (
          <EmptyState message={empty(t)} className="min-h-40" />
        )}
      </DialogContent>
    </Dialog>
  );
});

/**
 * The comma in `<T,>` keeps TSX from reading it as a tag. The cast drops `T` for the dialog, but
 * the callbacks still fit together because the caller's options were checked against one `T`.
 */
export const openAssetPicker = <T,>(options: AssetPickerOptions<T>) =>
  openDialog(({ dismiss }) => (
    <AssetPickerDialog {...(options as AssetPickerOptions<unknown>)} dismiss={dismiss} />
  ));
