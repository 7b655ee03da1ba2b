/*
 * Shows the gear, the trinket or the mount that the character has equipped, or an empty slot in
 * its place. Each slot reads an id from `characterStore` and looks up the matching record or
 * config. If the lookup succeeds, a tap opens the details of the item, otherwise it opens the
 * picker for that kind of item. The slots are observers, so they follow the stores when the
 * equipment changes.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { EmptySlot } from '@/hero/ui/equipment-slots';
import { useTranslation } from '@/i18n-shared';
import { identifiedGearStore } from '@/inventory/identified-gear/identified-gear-store';
import { openGearSelectDialog } from '@/inventory/identified-gear/ui/gear-select-dialog';
import { openIdentifiedGearDetail } from '@/inventory/identified-gear/ui/identified-gear-detail';
import { IdentifiedGearIcon } from '@/inventory/identified-gear/ui/identified-gear-views';
import { mountStore } from '@/inventory/mount/mount-store';
import { TrinketConfigService } from '@/inventory/trinket/tables/trinket-config';
import { openTrinketActionsDialog } from '@/inventory/trinket/ui/trinket-detail';
import { openCharacterTrinketSelect } from '@/inventory/trinket/ui/trinket-select';
import { characterStore } from '@/player/character/character-store';
import { AssetType, GearType } from '@/proto-enums';
import { AssetHelper } from '@/rules/assets/asset-helper';
import { MountAssetIcon, TrinketAssetIcon } from '@/rules/ui/asset-icon';
import { openMountDialog, openMountSelectDialog } from './mount-dialogs';

interface SlotProps {
  /**
   * A filled slot still opens its details and passes this flag on, while an empty slot loses its
   * click handler.
   */
  readonly?: boolean;
}

export const CharacterGearSlot = observer(function CharacterGearSlot({
  slot,
  readonly = false,
}: SlotProps & { slot: GearType }) {
  const { t } = useTranslation();
  // A lookup without a result leads to the empty slot below.
  const gear = identifiedGearStore.findById(characterStore.getGear(slot));
  if (gear)
    return (
      <IdentifiedGearIcon
        cfg={gear.cfg}
        quality={gear.quality}
        locked={gear.locked}
        onClick={() => openIdentifiedGearDetail(gear, readonly)}
      />
    );
  // The lookup in the enum turns the value back into its member name: `GearType.weapon` gives the
  // icon `slot-weapon`.
  return (
    <EmptySlot
      icon={`slot-${GearType[slot]}`}
      label={t.enum.gearType[slot]}
      onClick={readonly ? undefined : () => openGearSelectDialog(slot)}
    />
  );
});

export const CharacterTrinketSlot = observer(function CharacterTrinketSlot({ readonly = false }: SlotProps) {
  const { t } = useTranslation();
  // The character refers to a trinket by its config id, not by the id of an owned record. That's
  // why the actions dialog gets a fixed count of 1.
  const cfg = resolve(TrinketConfigService).tryCfg(characterStore.trinket);
  if (cfg)
    return (
      <TrinketAssetIcon
        cfg={cfg}
        onClick={() => openTrinketActionsDialog({ cfg, count: 1, character: true }, readonly)}
      />
    );
  return (
    <EmptySlot
      icon="slot-trinket"
      label={AssetHelper.getName(t, AssetType.trinket)}
      onClick={readonly ? undefined : openCharacterTrinketSelect}
    />
  );
});

export const CharacterMountSlot = observer(function CharacterMountSlot({ readonly = false }: SlotProps) {
  const { t } = useTranslation();
  const mount = mountStore.findById(characterStore.mount);
  if (mount) return <MountAssetIcon cfg={mount.cfg} onClick={() => openMountDialog(mount, readonly)} />;
  return (
    <EmptySlot
      icon="slot-mount"
      label={t.ui.mount.mount}
      onClick={readonly ? undefined : openMountSelectDialog}
    />
  );
});
