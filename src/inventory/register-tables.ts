/*
 * Registers the configuration tables of the bag with the shared rules, so that code there can look
 * up assets, condition arguments and hero attributes without importing the inventory. Importing
 * the module is enough, since all registrations run at load time. The callbacks call `resolve`
 * only when they are used.
 */
import { resolve } from '@/core/container';
import { registerAttrSources } from '@/hero/attributes/attr-sources';
import { AssetType, CondType } from '@/proto-enums';
import { registerAssetTable } from '@/rules/assets/asset-tables';
import { registerCondArgs } from '@/rules/conditions/cond-helper';
import { GearConfig, gearName } from './gear/tables/gear-config';
import { gearSetAttrs } from './gear/tables/gear-sets';
import { GemConfig } from './gem/gem-table';
import { identifiedGearAttrs } from './identified-gear/identified-gear-rules';
import { ItemHelper } from './item/item-helper';
import { ItemConfigService } from './item/tables/item-config';
import { MountHelper } from './mount/mount-helper';
import { MountConfig } from './mount/tables/mount-config';
import { TrinketConfigService, trinketAttrs, trinketName } from './trinket/tables/trinket-config';

// The local server imports this file, too. Don't import stores here.
for (const type of [AssetType.gear, AssetType.identifiedGear])
  registerAssetTable(type, {
    // Both gear types share one table and one name function. `tryCfg` serves callers that may hold
    // an unknown id, while `getWorth` uses `cfg` and reads the result without a null check.
    tryCfg: (id) => resolve(GearConfig).tryCfg(id),
    getName: gearName,
    getWorth: (id) => resolve(GearConfig).cfg(id).worth,
  });
registerAssetTable(AssetType.item, {
  tryCfg: (id) => resolve(ItemConfigService).tryCfg(id),
  getName: ItemHelper.getName,
  getDesc: ItemHelper.getDesc,
  getWorth: (id) => resolve(ItemConfigService).cfg(id).worth,
});
registerAssetTable(AssetType.mount, {
  tryCfg: (id) => resolve(MountConfig).tryCfg(id),
  getName: MountHelper.getName,
  getWorth: (id) => resolve(MountConfig).cfg(id).worth,
});
registerAssetTable(AssetType.trinket, {
  tryCfg: (id) => resolve(TrinketConfigService).tryCfg(id),
  getName: trinketName,
  getWorth: (id) => resolve(TrinketConfigService).cfg(id).worth,
});

const tryGem = (level?: number | null) => resolve(GemConfig).tryCfg(level);
// Spreading a missing gem adds no fields, so the arguments then hold just `target`. It comes last
// and therefore wins over a gem field of the same name.
registerCondArgs(CondType.heroGem, ({ cfgId }, target) => ({ ...tryGem(cfgId), target }));

registerAttrSources({
  // An unknown level and an option that the gem doesn't have both give an empty list.
  gem: (level, option) => tryGem(level)?.attrs.get(option) ?? [],
  // Joins the attributes of all worn pieces into one list; ids without a configuration add
  // nothing.
  gear: (cfgIds) => cfgIds.flatMap((id) => resolve(GearConfig).tryCfg(id)?.attrs ?? []),
  gearSets: gearSetAttrs,
  identifiedGear: (gears) => gears.flatMap(identifiedGearAttrs),
  trinket: trinketAttrs,
});
