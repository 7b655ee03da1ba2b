import { RsocketClient } from '@/net/rsocket-client';
import { perform } from '@/rules/results/perform';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import * as m from './messages';

export const ItemService = {
  /** Null when there is no answer: the player still owns what is known. */
  async list() {
    const reply = await resolve(RsocketClient).request(m.ItemListRequest.create({}), m.ItemListResponse);
    return reply?.items ?? null;
  },

  sell: async (cfgId: number, count: number) =>
    !!(await perform(
      m.ItemSellRequest.create({ items: [m.ItemSellPb.create({ cfgId, count })] }),
      m.ItemSellResponse,
      'auto',
    )),

  /** `selected` is the place of the chosen gain, where the item lets choose. */
  async use(cfgId: number, count: number, selected?: number) {
    const request = m.ItemUseRequest.create({ cfgId, count, selected });
    const result = (await resolve(RsocketClient).request(request, m.ItemUseResponse))?.result;
    if (result instanceof m.UseCommonPb && result.results)
      await eventBus.emit('cmds', result.results, 'dialog');
    return !!result;
  },
};
