import { registerEquipmentActions } from '@/hero/ui/equipment-actions';
import { resolve } from '@/core/container';
import { GearService } from './gear/gear-service';
import { GearConfig } from './gear/tables/gear-config';
import { openGearDetail } from './gear/ui/gear-detail';
import { openGearSlotSelect } from './gear/ui/gear-slot-select';
import { TrinketConfigService } from './trinket/tables/trinket-config';
import { openTrinketActionsDialog } from './trinket/ui/trinket-detail';
import { openHeroTrinketSelect } from './trinket/ui/trinket-select';

/** What a tap on the clothes of a hero does. */
registerEquipmentActions({
  openGearSelect: openGearSlotSelect,
  openGearDetail: (hero, cfgId, readonly) =>
    openGearDetail({ cfg: resolve(GearConfig).cfg(cfgId), hero }, readonly),
  openTrinketSelect: openHeroTrinketSelect,
  openTrinketDetail: (hero, cfgId, readonly) =>
    openTrinketActionsDialog({ cfg: resolve(TrinketConfigService).cfg(cfgId), hero }, readonly),
  equipAll: GearService.equipAll,
  unequipAll: GearService.unequipAll,
});
