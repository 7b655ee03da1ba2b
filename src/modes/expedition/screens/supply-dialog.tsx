/*
 * Lets the player spend one expedition supply on a hero. `openExpeditionSupplyDialog` opens the
 * dialog, which creates a selection store for the supply type and enables the confirm button once
 * a hero is selected and the supply is affordable. `ExpeditionService.supply` applies it, and
 * after a success the list is refreshed for the next hero.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { ensureModulesInitialized } from '@/core/store-tiers';
import { ExpeditionHeroEntry } from '@/hero-screens/lineup-edit/expedition-entries';
import { HeroSelectGrid } from '@/hero-screens/selection/hero-select-grid';
import type { Hero } from '@/hero/hero';
import type { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import { currentTranslation, useTranslation } from '@/i18n-shared';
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
import { useDismissWhen } from '@/kit/use-dismiss-when';
import { AssetHelper } from '@/rules/assets/asset-helper';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { ExpeditionService } from '../expedition-service';
import { expeditionStore } from '../expedition-store';
import { expeditionSupplyHeroSelect } from '../supply-selection';
import { ExpeditionConfig, type ExpeditionSupplyType } from '../tables/expedition-config';

/**
 * Defined outside the component so that the grid gets the same function in every render.
 */
const renderHero = (store: HeroSelectionStore, hero: Hero) => (
  <ExpeditionHeroEntry hero={hero} store={store} />
);

const ExpeditionSupplyDialog = observer(function ExpeditionSupplyDialog({
  type,
  dismiss,
}: {
  type: ExpeditionSupplyType;
  dismiss: Dismiss;
}) {
  const { t } = useTranslation();
  // The initializer runs when the dialog mounts, so the selection survives later renders. Calling
  // the factory directly would create a store without a selection each time.
  const [store] = useState(() => expeditionSupplyHeroSelect(type));
  // The config has an entry for each of the three supply types, so the search finds one.
  const { supplyCost } = resolve(ExpeditionConfig).cfg.supplies.find((supply) => supply.type === type)!;
  const price = new AssetList(supplyCost);
  // The store allows one hero at most. With none selected, `hero` is undefined and the button is
  // disabled.
  const [hero] = store.selected;
  // The run can end while the dialog is open, and then there is nothing left to supply.
  useDismissWhen(expeditionStore.difficulty === null, dismiss);

  async function use() {
    // A falsy result ends here and keeps the selection, so the player can try again.
    if (!hero || !(await ExpeditionService.supply(hero.id, type))) return;
    // Reads the translation at this moment, since `t` dates from the render before the request.
    void eventBus.emit('notifier', 'success', currentTranslation.t.ui.word.success);
    // Deselects the hero first, then filters and sorts again because the supply changes the state
    // of the hero. One that was just revived can't be revived again, for example.
    store.deselect(hero);
    store.filterAndSort();
  }
  return (
    <Dialog>
      <DialogContent overlayEnd={<ResourceBar assets={price.cost} />} data-testid="expedition-supply">
        <DialogHeader>
          <DialogTitle>{t.ui.expedition.supply[type]}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="text-foreground">{AssetHelper.desc(t, type)}</DialogDescription>
        {store.candidates.length ? (
          <div className="h-[45dvh] pt-2">
            <HeroSelectGrid store={store} heroRender={renderHero} />
          </div>
        ) : (
          <EmptyState message={t.ui.lineup.expeditionTips} className="min-h-40" />
        )}
        <DialogFooter>
          <AsyncButton variant="bounce" disabled={!hero || !price.enough} onClick={use}>
            <AssetCostList assets={price.cost} />
            {t.ui.word.confirm}
          </AsyncButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
});

/** After a page reload, the expedition might load before the heroes, so wait for all data. */
export async function openExpeditionSupplyDialog(type: ExpeditionSupplyType) {
  // Nothing opens if the initialization yields false. The selection reads `heroStore.heroes` as
  // soon as the dialog mounts, so this can't be moved into the dialog.
  if (await ensureModulesInitialized())
    openDialog(({ dismiss }) => <ExpeditionSupplyDialog type={type} dismiss={dismiss} />);
}
