/*
 * Connects the stores and dialogs of the bag with the shared registries: held counts, condition
 * values, asset details, rich text and readers for owned entities. It builds on `register-tables`,
 * which stays free of stores so that the local server can load it. Everything registers at import,
 * and the callbacks read the stores when called, so they return current values.
 */
import './register-tables';
import { registerRichText } from '@/i18n-shared';
import { AssetType, CondType } from '@/proto-enums';
import { registerAssetDetail } from '@/rules/assets/asset-detail';
import { registerHeldCount, registerMountCfgId } from '@/rules/assets/held-counts';
import { registerIdentifiedGearReader } from '@/rules/assets/identified-gear-reader';
import { registerCondValue } from '@/rules/cond-readers';
import { gearStore } from './gear/gear-store';
import { openGearCfgDialog } from './gear/ui/gear-detail';
import { IdentifiedGearRules } from './identified-gear/identified-gear-rules';
import { identifiedGearStore } from './identified-gear/identified-gear-store';
import { openIdentifiedGearAsset } from './identified-gear/ui/identified-gear-cfg';
import { ItemHelper } from './item/item-helper';
import { itemStore } from './item/item-store';
import { mountStore } from './mount/mount-store';
import { trinketStore } from './trinket/trinket-store';
import { openItemDetail, openMountDetail, openTrinketDetail } from './ui/asset-detail-dialog';

registerHeldCount(AssetType.item, (cfgId) => itemStore.countOf(cfgId));
registerHeldCount(AssetType.gear, (cfgId) => gearStore.countOf(cfgId));
registerHeldCount(AssetType.trinket, (cfgId) => trinketStore.countOf(cfgId));
registerHeldCount(AssetType.identifiedGear, (cfgId) => identifiedGearStore.countByCfgId(cfgId));
// Mounts can occupy several records with the same `cfgId`, so their counts are added up: two
// records with the counts 1 and 3 give 4. The start value 0 covers a mount that the player doesn't
// own.
registerHeldCount(AssetType.mount, (cfgId) =>
  mountStore.findByCfgId(cfgId).reduce((sum, { count }) => sum + count, 0),
);
registerCondValue(CondType.item, ({ cfgId }) => itemStore.countOf(cfgId));

registerAssetDetail(AssetType.item, ({ cfgId }, options) => openItemDetail(cfgId!, options));
registerAssetDetail(AssetType.mount, ({ cfgId }, options) => openMountDetail(cfgId!, options));
registerAssetDetail(AssetType.trinket, ({ cfgId }, options) => openTrinketDetail(cfgId!, options));
registerAssetDetail(AssetType.gear, ({ cfgId }, options) => openGearCfgDialog(cfgId!, options));
registerAssetDetail(AssetType.identifiedGear, openIdentifiedGearAsset);

registerRichText({
  // An empty name throws here, so a wrong item id in a text shows up as an error and not as a gap
  // in the sentence.
  itemName(t, id) {
    const name = ItemHelper.getName(t, id);
    if (!name) throw new Error(`No text for item ${id}`);
    return name;
  },
});

registerIdentifiedGearReader({
  qualityOf: IdentifiedGearRules.checkQualityFromPb,
  // Describes a piece that the player owns, found by its entity id and not by `cfgId`. Null means
  // that the store has no such piece.
  ofOwned(id) {
    const gear = identifiedGearStore.findById(id);
    return gear
      ? { label: IdentifiedGearRules.formatIconLevelLabel(gear.level), quality: gear.quality }
      : null;
  },
});

// Translates the entity id of a mount to its `cfgId`. An id that isn't in the store gives
// undefined.
registerMountCfgId((id) => mountStore.findById(id)?.cfgId);
