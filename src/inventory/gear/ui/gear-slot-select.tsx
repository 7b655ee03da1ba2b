/*
 * Lets the player choose a hero's gear for one slot: the picker lists the matching records of
 * `gearStore`, and a pick goes through `changeEquipment` to `GearService.equip`.
 */
import type { Hero } from '@/hero/hero';
import type { GearType } from '@/proto-enums';
import { changeEquipment } from '../../equipment-queue';
import { openAssetPicker } from '../../ui/asset-picker';
import { GearHelper } from '../gear-helper';
import { GearService } from '../gear-service';
import { gearStore } from '../gear-store';
import { GearCell } from './gear-cell';

export const openGearSlotSelect = (hero: Hero, slot: GearType) =>
  openAssetPicker({
    title: (t) => `${t.ui.gear.select} - ${t.enum.gearType[slot]}`,
    empty: (t) => t.ui.bag.empty.gearUnidentified,
    assets: () =>
      gearStore.records
        .filter(({ cfg }) => cfg.type === slot)
        .sort((a, b) => GearHelper.sortCfg(a.cfg, b.cfg)),
    keyOf: ({ cfgId }) => cfgId,
    renderAsset: (gear, pick) => <GearCell cfg={gear.cfg} onClick={() => pick(gear)} />,
    onPick: ({ cfgId }) =>
      changeEquipment(() => {
        // Reading the hero inside the callback uses the gear worn when the callback runs, not when
        // the picker opened. `others` keeps the remaining slots.
        const worn = hero.getGear(slot);
        const others = hero.getGears().filter((other) => other !== worn);
        return GearService.equip(hero, hero.trinket, [...others, cfgId]);
      }),
  });
