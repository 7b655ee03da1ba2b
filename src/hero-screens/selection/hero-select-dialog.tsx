/*
 * Lets the player select owned heroes from a store that the caller has prepared with candidates, a
 * limit and a sort order. The grid, the filters and the count toggle all work on this store, so
 * they stay in step without passing state between them. Confirming hands the selected heroes to
 * `onConfirm`, whose result decides whether the dialog closes.
 */
import { observer } from 'mobx-react-lite';
import type { Hero } from '@/hero/hero';
import type { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { EmptyState } from '@/kit/empty-state';
import { openDialog } from '@/kit/open-dialog';
import { HeroSelectionFilterBar } from './hero-filter-bar';
import { HeroSelectGrid } from './hero-select-grid';
import { SelectCountToggle } from './select-count-toggle';

interface HeroSelectDialogProps {
  store: HeroSelectionStore;
  /** The dialog closes if this returns true. */
  onConfirm: (heroes: readonly Hero[]) => boolean | Promise<boolean>;
  dismiss: Dismiss;
}

/** If the player can only select one hero, a tap confirms it at once. */
export const HeroSelectDialog = observer(function HeroSelectDialog({
  store,
  onConfirm,
  dismiss,
}: HeroSelectDialogProps) {
  const { t } = useTranslation();
  // `original` decides whether the empty message replaces the grid, while the grid itself shows
  // `candidates`.
  const { selected, maxCount, checkedState, original } = store;
  // A limit of 0 isn't single: the confirm button appears, but the count toggle doesn't.
  const single = maxCount === 1;
  // Reads `store.selected` again instead of using the value from the render. In single mode, this
  // runs in the same tap that changes the selection, before the component renders again, so the
  // rendered value would be outdated.
  async function confirm() {
    // If `onConfirm` returns false, the dialog stays open and the player can change the selection.
    // If it throws, `dismiss` isn't reached either.
    if (await onConfirm(store.selected)) dismiss(true);
  }
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{t.ui.hero.select.label}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        {original.length ? (
          <div className="h-[45dvh]">
            <HeroSelectGrid store={store} unlockable onSelect={single ? confirm : undefined} />
          </div>
        ) : (
          <EmptyState message={t.ui.hero.hero.empty} className="min-h-40" />
        )}
        <div className="flex flex-wrap items-center justify-between gap-2">
          <HeroSelectionFilterBar store={store} />
          {maxCount > 1 && (
            <SelectCountToggle
              showAutoSelectLabel
              count={selected.length}
              maxCount={maxCount}
              checkedState={checkedState}
              onChange={(all) => (all ? store.selectAll() : store.deselectAll())}
            />
          )}
        </div>
        {!single && (
          <DialogFooter>
            <AsyncButton variant="bounce" onClick={confirm}>
              {t.ui.word.confirm}
            </AsyncButton>
          </DialogFooter>
        )}
      </DialogContent>
    </Dialog>
  );
});

export const openHeroSelectDialog = (
  store: HeroSelectionStore,
  onConfirm: HeroSelectDialogProps['onConfirm'],
) => openDialog(({ dismiss }) => <HeroSelectDialog store={store} onConfirm={onConfirm} dismiss={dismiss} />);
