import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { PrimaryButton } from '@/kit/async-button';
import { Button } from '@/kit/button';
import { Icon } from '@/kit/icon';
import { QualityFilter } from '@/kit/quality-filter';
import { SelectAllCheckbox } from '@/kit/select-all-checkbox';
import type { SelectionStore } from '@/kit/selection-store';
import { Spoken } from '@/kit/spoken';
import { HeroAttrSettings } from '@/player/character/tables/hero-attr-settings';
import { playerStore } from '@/player/player-store';
import { openCapacityExpandDialog } from '@/rules/ui/capacity-expand-dialog';
import { metClass } from '@/rules/ui/met-class';
import { resolve } from '@/core/container';
import type { IdentifiedGear } from '../identified-gear';
import { IdentifiedGearService } from '../identified-gear-service';
import { identifiedGearStore } from '../identified-gear-store';
import { GoldLine, openIdentifiedGearBatchSellDialog } from './sell-dialog';

function gearBag() {
  const { expandGearBagCosts, expandGearBagSize } = resolve(HeroAttrSettings).cfg;
  return {
    expanded: playerStore.gearBagExpandTimes,
    costs: expandGearBagCosts,
    size: expandGearBagSize,
    held: identifiedGearStore.records.length,
    capacity: playerStore.gearIdentifiedCapacity,
  };
}

export const openGearCapacityDialog = () =>
  openCapacityExpandDialog({
    subject: (t) => t.ui.gear.capacitySubject,
    bag: gearBag,
    expand: IdentifiedGearService.expandCapacity,
  });

/** How full the bag is, and the way to more places. */
const CapacityButton = observer(function CapacityButton() {
  const { t } = useTranslation();
  const { held, capacity, expanded, costs } = gearBag();
  return (
    <Button variant="outline" size="sm" data-testid="gear-capacity" onClick={openGearCapacityDialog}>
      <span dir="ltr" className={metClass(held < capacity)}>
        {held}/{capacity}
      </span>
      <Spoken>{t.ui.gear.capacitySubject}</Spoken>
      {costs[expanded] && <Icon icon="icon-plus" className="w-4" />}
    </Button>
  );
});

interface SaleProps {
  selection: SelectionStore<IdentifiedGear>;
  onClose: () => void;
}

const SaleRow = observer(function SaleRow({ selection, onClose }: SaleProps) {
  const { t } = useTranslation();
  const { selected } = selection;
  return (
    <div className="flex flex-wrap items-center gap-3 rounded-lg bg-night/75 p-2" data-testid="gear-sale">
      <SelectAllCheckbox store={selection} />
      {selected.length > 0 && <GoldLine gears={selected} />}
      <div className="ms-auto flex gap-2">
        <Button variant="outline" size="sm" onClick={onClose}>
          {t.ui.word.cancel}
        </Button>
        <Button
          size="sm"
          disabled={!selected.length}
          onClick={() => openIdentifiedGearBatchSellDialog(selection, onClose)}
        >
          {t.ui.word.confirm}
        </Button>
      </div>
    </div>
  );
});

interface GearSellFooterProps {
  selection: SelectionStore<IdentifiedGear>;
  sellMode: boolean;
  onSellModeChange: (selling: boolean) => void;
}

/** Filter, places and the sale of many pieces at once. */
export const GearSellFooter = observer(function GearSellFooter({
  selection,
  sellMode,
  onSellModeChange,
}: GearSellFooterProps) {
  const { t } = useTranslation();
  return (
    <div className="flex flex-col gap-3 px-3">
      {sellMode && <SaleRow selection={selection} onClose={() => onSellModeChange(false)} />}
      <div className="flex items-center gap-2">
        <QualityFilter
          size="sm"
          selected={identifiedGearStore.qualities}
          onSelect={(qualities) => identifiedGearStore.setQualities(qualities)}
        />
        <CapacityButton />
        <PrimaryButton
          size="sm"
          className="ms-auto"
          aria-expanded={sellMode}
          onClick={() => onSellModeChange(!sellMode)}
        >
          {t.ui.word.sell}
        </PrimaryButton>
      </div>
    </div>
  );
});
