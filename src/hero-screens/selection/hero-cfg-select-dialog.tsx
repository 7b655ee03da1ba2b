/*
 * Lets the player pick a hero configuration instead of an owned hero. `openHeroCfgSelectDialog`
 * opens the dialog and adds `dismiss` to the caller's options. The filter bar changes a filter
 * store, which the dialog reads to narrow the grid, and a tap on a hero reports its configuration
 * and closes the dialog. The bar itself gets the unfiltered list, so choosing one filter doesn't
 * remove the options of the others.
 */
import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import { HeroCfgFilters } from '@/hero/selection/hero-cfg-filters';
import type { HeroCfg } from '@/hero/tables/hero-config';
import { HeroIconEntry } from '@/hero/ui/hero-icon-entry';
import { useTranslation } from '@/i18n-shared';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { VirtualGrid } from '@/kit/virtual-grid';
import { HeroFilterBar } from './hero-filter-bar';

interface HeroCfgSelectDialogProps {
  cfgs: readonly HeroCfg[];
  selected?: HeroCfg | null;
  onSelect: (cfg: HeroCfg) => void;
  dismiss: Dismiss;
}

const idOf = ({ id }: HeroCfg) => id;

const HeroCfgSelectDialog = observer(function HeroCfgSelectDialog({
  cfgs,
  selected,
  onSelect,
  dismiss,
}: HeroCfgSelectDialogProps) {
  const { t } = useTranslation();
  // The initializer runs once per opened dialog. A new store in each render would lose the chosen
  // filters.
  const [filters] = useState(() => new HeroCfgFilters());
  // Must run during the render, so that the observer tracks the filters and updates the grid.
  const items = cfgs.filter((cfg) => filters.accepts(cfg));
  const renderItem = useCallback(
    (cfg: HeroCfg) => (
      <HeroIconEntry
        hero={{ cfg }}
        selected={cfg.id === selected?.id}
        onClick={() => {
          onSelect(cfg);
          dismiss();
        }}
      />
    ),
    [selected, onSelect, dismiss],
  );
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{t.ui.hero.select.label}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <div className="h-[45dvh]">
          <VirtualGrid items={items} renderItem={renderItem} getItemKey={idOf} />
        </div>
        <HeroFilterBar store={filters} cfgs={cfgs} />
      </DialogContent>
    </Dialog>
  );
});

export const openHeroCfgSelectDialog = (choice: Omit<HeroCfgSelectDialogProps, 'dismiss'>) =>
  openDialog(({ dismiss }) => <HeroCfgSelectDialog {...choice} dismiss={dismiss} />);
