/*
 * Opens a picker with the player's identified gear for one slot and equips the chosen piece. The
 * equip request needs the whole outfit, so the pick is merged with the gear worn in the other
 * slots.
 */
import { characterStore } from '@/player/character/character-store';
import type { GearType } from '@/proto-enums';
import { changeEquipment } from '../../equipment-queue';
import { openAssetPicker } from '../../ui/asset-picker';
import { identifiedSorter } from '../identified-gear-rules';
import { IdentifiedGearService } from '../identified-gear-service';
import { identifiedGearStore } from '../identified-gear-store';
import { IdentifiedGearCell } from './identified-gear-views';

export const openGearSelectDialog = (slot: GearType) =>
  openAssetPicker({
    title: (t) => `${t.ui.gear.select} - ${t.enum.gearType[slot]}`,
    empty: (t) => t.ui.bag.empty.gearIdentified,
    // `filter` returns a new array, so sorting it doesn't reorder the store's records.
    assets: () => identifiedGearStore.records.filter((gear) => gear.slot === slot).sort(identifiedSorter),
    keyOf: ({ id }) => id,
    renderAsset: (gear, pick) => <IdentifiedGearCell gear={gear} onClick={pick} />,
    onPick: ({ id }) =>
      changeEquipment(() => {
        // Read inside the callback, so the outfit is the one worn when the change runs, not when
        // the picker was opened.
        const worn = characterStore.getGear(slot);
        // Drops the piece that gets replaced. With a and b worn and a in this slot, picking c
        // sends b and c.
        const others = characterStore.getGears().filter((other) => other !== worn);
        return IdentifiedGearService.equip([...others, id], characterStore.mount);
      }),
  });
