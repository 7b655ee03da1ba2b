/*
 * Sends the mount requests. Selecting and deselecting go through `changeEquipment` and set the
 * character's mount in the callback given to `save`, while selling and deleting call `perform`
 * directly.
 */
import { perform, save } from '@/core/requests';
import { characterStore } from '@/player/character/character-store';
import { changeEquipment } from '../equipment-queue';
import * as m from './messages';
import { mountStore } from './mount-store';

export const MountService = {
  select: (id: string) =>
    changeEquipment(() =>
      save(m.MountSelectRequest.create({ id }), m.MountSelectResponse, () => characterStore.setMount(id)),
    ),
  deselect: (id: string) =>
    changeEquipment(() =>
      save(m.MountDeselectRequest.create({ id }), m.MountDeselectResponse, () =>
        characterStore.setMount(null),
      ),
    ),
  /** Selects the fastest mount. Returns false if the character already rides it. */
  async selectAuto() {
    // The sort is stable and `mounts` comes with the highest `cfgId` first, so of 10030 and 10029,
    // both capped at speed 500, 10030 wins. Without mounts, `fastest` is undefined and no request
    // is sent.
    const [fastest] = mountStore.mounts.toSorted((a, b) => b.cfg.speed - a.cfg.speed);
    return !!fastest && fastest.id !== characterStore.mount && MountService.select(fastest.id);
  },

  sell: (cfgId: number, count: number) =>
    perform(m.MountSellRequest.create({ cfgId, count }), m.MountSellResponse, 'auto'),
  /** Deletes the mount without a refund. */
  delete: (id: string) => perform(m.MountDeleteRequest.create({ id }), m.MountDeleteResponse, 'none'),
};
