import { change, perform } from '@/core/requests';
import { characterStore } from '@/player/character/character-store';
import * as m from './messages';
import { mountStore } from './mount-store';

/** What the server does with mounts. Failures are reported already when an operation returns. */
export const MountService = {
  async select(id: string) {
    return !!(await change(m.MountSelectRequest.create({ id }), m.MountSelectResponse, () =>
      characterStore.setMount(id),
    ));
  },
  async deselect(id: string) {
    const request = m.MountDeselectRequest.create({ id });
    return !!(await change(request, m.MountDeselectResponse, () => characterStore.setMount(null)));
  },
  /** Rides the fastest one, unless the character does already. */
  async selectAuto() {
    const [fastest] = mountStore.mounts.toSorted((a, b) => b.cfg.speed - a.cfg.speed);
    return !!fastest && fastest.id !== characterStore.mount && MountService.select(fastest.id);
  },

  sell: async (cfgId: number, count: number) =>
    !!(await perform(m.MountSellRequest.create({ cfgId, count }), m.MountSellResponse, 'auto')),
  /** For nothing. */
  delete: async (id: string) =>
    !!(await perform(m.MountDeleteRequest.create({ id }), m.MountDeleteResponse, 'none')),
};
