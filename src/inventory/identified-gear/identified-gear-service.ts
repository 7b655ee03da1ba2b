/*
 * Sends the player's actions on identified gear to the server and brings the local state in line
 * with them. All equipment changes here go through `equip`, which takes the complete outfit rather
 * than a difference. `equipAll`, `unequip` and `unequipAll` therefore build that outfit from the
 * stores and wrap the call in `changeEquipment`.
 */
import { CmdAddTrinketResultPb, CmdDelTrinketResultPb, CmdResultsPb } from '@/alias/cmd-results';
import { eventBus } from '@/core/event-bus';
import { change, perform, save } from '@/core/requests';
import { characterStore } from '@/player/character/character-store';
import { playerStore } from '@/player/player-store';
import { AssetType, CmdType } from '@/proto-enums';
import { heldCount } from '@/rules/assets/held-counts';
import { changeEquipment } from '../equipment-queue';
import { MountHelper } from '../mount/mount-helper';
import { mountStore } from '../mount/mount-store';
import { TrinketHelper } from '../trinket/trinket-helper';
import { trinketStore } from '../trinket/trinket-store';
import { autoSelectIdentified } from './best-gear';
import type { IdentifiedGear } from './identified-gear';
import { identifiedGearStore } from './identified-gear-store';
import * as m from './messages';

/**
 * Adds the old trinket to the bag and removes the new one from it. The client must do this itself, because the response
 * doesn't contain changes to the bag.
 */
function swapTrinkets(old: number | null, next: number | null) {
  // Without this check, an unchanged trinket would be reported as both added and removed.
  if (old === next) return;
  const results = [];
  if (old) {
    // The record carries the new total, not the increase: with 2 held, `count` is 3 and `delta` is
    // 1.
    const trinket = { id: String(old), cfgId: old, count: heldCount(AssetType.trinket, old) + 1 };
    results.push(CmdAddTrinketResultPb.create({ type: CmdType.addTrinket, trinket, delta: 1 }));
  }
  if (next) results.push(CmdDelTrinketResultPb.create({ type: CmdType.delTrinket, cfgId: next, count: 1 }));
  return eventBus.emit('cmds', CmdResultsPb.create({ results }), 'none');
}

export const IdentifiedGearService = {
  async sell(ids: readonly string[]) {
    if (!ids.length) return false;
    const request = m.GearIdentifiedSellRequest.create({ ids: [...ids] });
    return perform(request, m.GearIdentifiedSellResponse, 'auto');
  },

  async expandCapacity() {
    if (await playerStore.hasPriceChanged(() => playerStore.gearBagExpandTimes)) return false;
    const request = m.GearIdentifiedExpandCapacityRequest.create({});
    return perform(request, m.GearIdentifiedExpandCapacityResponse, 'none');
  },

  lock: (gear: IdentifiedGear, locked: boolean) =>
    save(m.GearIdentifiedLockRequest.create({ id: gear.id, locked }), m.GearIdentifiedLockResponse, () =>
      gear.setLocked(locked),
    ),

  unbind: (gear: IdentifiedGear) =>
    perform(m.GearIdentifiedUnbindRequest.create({ id: gear.id }), m.GearIdentifiedUnbindResponse, 'auto', {
      after: () => gear.setBound(false),
    }),

  /**
   * Replaces all equipment. Without `trinketId`, the trinket stays; null removes it. Call it in the callback of
   * `changeEquipment`.
   */
  async equip(gearIds: readonly string[], mountId: string | null, trinketId?: number | null) {
    const { mount, trinket: worn } = characterStore;
    // Only `undefined` keeps the worn trinket. Null and 0 both become null, so that the comparison
    // below has one form for "none".
    const trinket = trinketId === undefined ? worn : trinketId || null;
    // Sorting makes the comparison independent of slot order, and the copy leaves the caller's
    // array untouched.
    const ids = [...gearIds].sort();
    const same = ids.join() === characterStore.getGears().sort().join();
    // An unchanged outfit counts as success without a request.
    if (same && mount === (mountId || null) && worn === trinket) return true;
    const request = m.GearIdentifiedEquipRequest.create({
      ids,
      mountId: mountId || null,
      ...(trinket ? { trinketId: trinket } : {}),
    });
    return change(request, m.GearIdentifiedEquipResponse, async () => {
      // `worn` was read before the request, so it still names the old trinket here. `setEquipment`
      // then replaces it in the store.
      await swapTrinkets(worn, trinket);
      characterStore.setEquipment(ids, mountId || null, trinket);
    });
  },

  equipAll: () =>
    changeEquipment(() => {
      // The stores are read inside the callback, so the selection reflects their state when it
      // runs. Worn gear competes even if its level is above the player's.
      const gears = autoSelectIdentified(identifiedGearStore.records, playerStore.level, (slot) =>
        characterStore.getGear(slot),
      );
      // Keeps the current mount if the selection finds none.
      const mount = MountHelper.autoSelect(mountStore.mounts) ?? characterStore.mount;
      const trinket = TrinketHelper.autoSelectEquipped(characterStore.trinket, trinketStore.records);
      return IdentifiedGearService.equip(gears, mount, trinket);
    }),

  unequip: (gearId: string) =>
    changeEquipment(() =>
      IdentifiedGearService.equip(
        characterStore.getGears().filter((id) => id !== gearId),
        characterStore.mount,
      ),
    ),
  // The null for the trinket must be explicit: leaving it out would keep the trinket on, as
  // `unequip` does.
  unequipAll: () => changeEquipment(() => IdentifiedGearService.equip([], null, null)),
};
