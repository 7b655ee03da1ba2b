/*
 * Opens a dialog that shows a list of things in a virtual grid, or a message when the list is
 * empty, and lets the player pick one. The caller supplies the texts, the list, the keys and the
 * drawing of a thing as functions. A pick goes from the drawn thing through `pick` to the caller's
 * `onPick`, whose result decides whether the dialog closes.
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

interface ThingPickerOptions<T> {
  title: (t: Translator) => ReactNode;
  empty: (t: Translator) => ReactNode;
  /** Called while rendering, so the list updates when the bag changes. */
  things: () => readonly T[];
  keyOf: (thing: T) => Key;
  renderThing: (thing: T, pick: (thing: T) => void) => ReactNode;
  /** Return true to close the dialog. */
  onPick: (thing: T) => Promise<boolean>;
}

const ThingPickerDialog = observer(function ThingPickerDialog<T>({
  title,
  empty,
  things,
  keyOf,
  renderThing,
  onPick,
  dismiss,
}: ThingPickerOptions<T> & { dismiss: Dismiss }) {
  const { t } = useTranslation();
  const items = things();
  const [, pick] = useAsyncAction(
    useCallback(
      async (thing: T) => {
        // `false` keeps the dialog open for another pick. A rejected promise does too, because
        // `dismiss` is then not reached.
        if (await onPick(thing)) dismiss(true);
      },
      [onPick, dismiss],
    ),
  );
  const renderItem = useCallback((thing: T) => renderThing(thing, pick), [renderThing, pick]);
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
 * After `observer`, the component takes `unknown` things, hence the cast. The things go back to
 * callbacks of the same `options`, so their types still match.
 */
export const openThingPicker = <T,>(options: ThingPickerOptions<T>) =>
  openDialog(({ dismiss }) => (
    <ThingPickerDialog {...(options as ThingPickerOptions<unknown>)} dismiss={dismiss} />
  ));
