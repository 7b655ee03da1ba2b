/*
 * Shows how full the bag for identified gear is and opens the dialog that sells more places. One
 * function gathers the numbers from the settings, the player and the gear store, and both the
 * button and the dialog use it, so they can't disagree.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { Icon } from '@/kit/icon';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { HeroAttrSettings } from '@/player/character/tables/hero-attr-settings';
import { playerStore } from '@/player/player-store';
import { openCapacityExpandDialog } from '@/rules/ui/capacity-expand-dialog';
import { metClass } from '@/rules/ui/met-class';
import { IdentifiedGearService } from '../identified-gear-service';
import { identifiedGearStore } from '../identified-gear-store';

/**
 * Reads the stores anew on each call. Calling it during an observer's render lets that component
 * follow later changes.
 */
function gearBag() {
  const { expandGearBagCosts, expandGearBagSize } = resolve(HeroAttrSettings).cfg;
  return {
    boughtExpansions: playerStore.gearBagExpandTimes,
    costs: expandGearBagCosts,
    slotsPerExpansion: expandGearBagSize,
    held: identifiedGearStore.records.length,
    capacity: playerStore.gearIdentifiedCapacity,
  };
}

const openGearCapacityDialog = () =>
  openCapacityExpandDialog({
    // The function itself is passed as `bag`, not its result, so the dialog can ask for current
    // numbers after an expansion.
    bagName: (t) => t.ui.gear.capacitySubject,
    bag: gearBag,
    expand: IdentifiedGearService.expandCapacity,
  });

export const GearCapacityButton = observer(function GearCapacityButton() {
  const { t } = useTranslation();
  // The count of bought expansions is the index of the next price: after 3 purchases, `costs[3]`
  // is the fourth price. Past the end there is none, and the plus icon disappears.
  const { held, capacity, boughtExpansions, costs } = gearBag();
  return (
    <Button variant="outline" size="sm" data-testid="gear-capacity" onClick={openGearCapacityDialog}>
      <span dir="ltr" className={metClass(held < capacity)}>
        {held}/{capacity}
      </span>
      <ScreenReaderText>{t.ui.gear.capacitySubject}</ScreenReaderText>
      {costs[boughtExpansions] && <Icon icon="icon-plus" className="w-4" />}
    </Button>
  );
});
