/*
 * Renders the controls of the hero list in two parts that the page places separately. One shows
 * the bag capacity and switches the disassembly mode; the other holds the filters, a store link
 * and, in that mode, a row to select heroes and open the confirmation dialog. The mode belongs to
 * the caller, so both parts only receive it and report changes. The selected heroes live in the
 * selection store, which the row shares with the dialog.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { HeroService } from '@/hero/hero-service';
import { heroStore } from '@/hero/hero-store';
import type { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import { HeroBagConfig } from '@/hero/tables/hero-bag-config';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { HelpTip } from '@/kit/help-tip';
import { Icon } from '@/kit/icon';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { playerStore } from '@/player/player-store';
import { ShopType } from '@/proto-enums';
import { AssetInlineList } from '@/rules/ui/asset-line';
import { openCapacityExpandDialog } from '@/rules/ui/capacity-expand-dialog';
import { StoreLinkButton } from '@/rules/ui/feature-links';
import { metClass } from '@/rules/ui/met-class';
import { HeroSelectionFilterBar } from '../selection/hero-filter-bar';
import { SelectCountToggle } from '../selection/select-count-toggle';
import { disassemblyGain, openHeroDisassembleDialog } from './disassemble-dialog';

/**
 * Reads the stores anew on each call, so an observer that calls it while rendering follows changes
 * to the heroes and the capacity. The expand dialog gets the function itself instead of a
 * snapshot, and can thus read fresh values.
 */
function heroBag() {
  const { expandCapacityCosts, expandCapacitySize } = resolve(HeroBagConfig).cfg;
  return {
    boughtExpansions: playerStore.bagExpandTimes,
    costs: expandCapacityCosts,
    slotsPerExpansion: expandCapacitySize,
    held: heroStore.heroes.length,
    capacity: playerStore.heroCapacity,
  };
}

export const openHeroBagExpandDialog = () =>
  openCapacityExpandDialog({
    // A function, because this code runs outside a component and has no translations at hand.
    bagName: (t) => t.ui.hero.capacitySubject,
    bag: heroBag,
    expand: HeroService.expandCapacity,
  });

/**
 * `costs` is indexed by the number of expansions bought so far, so the entry found is the one for
 * the next expansion. With three costs and three expansions bought, `costs[3]` is undefined and
 * the plus icon disappears, but the button still opens the dialog. A full bag, such as 100 of 100,
 * no longer meets `held < capacity`.
 */
const CapacityButton = observer(function CapacityButton() {
  const { t } = useTranslation();
  const { held, capacity, boughtExpansions, costs } = heroBag();
  return (
    <Button variant="outline" size="sm" data-testid="hero-capacity" onClick={openHeroBagExpandDialog}>
      <span className={metClass(held < capacity)}>{t.tpl.fraction(held, capacity)}</span>
      <ScreenReaderText>{t.ui.hero.capacitySubject}</ScreenReaderText>
      {costs[boughtExpansions] && <Icon icon="icon-plus" className="w-4" />}
    </Button>
  );
});

interface DisassemblyProps {
  selection: HeroSelectionStore;
  /**
   * Runs on cancel and also, as the dialog's `onSuccess`, after a successful disassembly.
   */
  onClose: () => void;
}

/**
 * The gain is shown and the confirm button enabled only while at least one hero is selected. This
 * button merely opens the dialog, which sends the request.
 */
const DisassemblyRow = observer(function DisassemblyRow({ selection, onClose }: DisassemblyProps) {
  const { t } = useTranslation();
  const { selected, maxCount, checkedState } = selection;
  return (
    <div className="flex flex-col gap-2" data-testid="hero-disassembly">
      {selected.length > 0 && (
        <AssetInlineList assets={disassemblyGain(selected)} className="flex-row justify-center gap-6" />
      )}
      <div className="flex items-center gap-3">
        <HelpTip texts={t.ui.hero.materialTips} />
        <SelectCountToggle
          count={selected.length}
          maxCount={maxCount}
          checkedState={checkedState}
          onChange={(all) => (all ? selection.selectAll() : selection.deselectAll())}
        />
        <Button variant="outline" size="sm" className="ms-auto" onClick={onClose}>
          {t.ui.word.cancel}
        </Button>
        <Button
          variant="destructive"
          size="sm"
          disabled={!selected.length}
          onClick={() => openHeroDisassembleDialog(selection, onClose)}
        >
          {t.ui.word.confirm}
        </Button>
      </div>
    </div>
  );
});

interface HeroListToolbarProps {
  selection: HeroSelectionStore;
  disassembleMode: boolean;
  /**
   * The caller also has to set up or reset the selection here, since the toolbar only reports the
   * new mode.
   */
  onDisassembleModeChange: (on: boolean) => void;
}

/**
 * Needs no selection, since it only toggles the mode. A second press leaves the mode without
 * disassembling anything.
 */
export const HeroListActions = observer(function HeroListActions({
  disassembleMode,
  onDisassembleModeChange,
}: Omit<HeroListToolbarProps, 'selection'>) {
  const { t } = useTranslation();
  return (
    <div className="flex items-center justify-between">
      <CapacityButton />
      <Button
        variant="destructive"
        size="sm"
        aria-pressed={disassembleMode}
        onClick={() => onDisassembleModeChange(!disassembleMode)}
      >
        {t.ui.hero.disassemble.label}
      </Button>
    </div>
  );
});

export const HeroListToolbar = observer(function HeroListToolbar({
  selection,
  disassembleMode,
  onDisassembleModeChange,
}: HeroListToolbarProps) {
  return (
    <div className="flex flex-col gap-3 px-3">
      {disassembleMode && (
        <DisassemblyRow selection={selection} onClose={() => onDisassembleModeChange(false)} />
      )}
      <div className="flex items-center justify-between gap-2">
        <HeroSelectionFilterBar store={selection} />
        <StoreLinkButton size="sm" type={ShopType.hero} />
      </div>
    </div>
  );
});
