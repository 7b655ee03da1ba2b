/*
 * Sends the requests to sell and to use items. Selling leaves its results to perform, while using
 * emits them on the event bus itself.
 */
import { eventBus } from '@/core/event-bus';
import { changeWithResponse, perform } from '@/core/requests';
import * as m from './messages';

export const ItemService = {
  sell: (cfgId: number, count: number) =>
    perform(
      m.ItemSellRequest.create({ items: [m.ItemSellPb.create({ cfgId, count })] }),
      m.ItemSellResponse,
      'auto',
    ),

  /** `selected` is the index of the chosen reward if the item offers a choice. */
  async use(cfgId: number, count: number, selected?: number) {
    const request = m.ItemUseRequest.create({ cfgId, count, selected });
    const response = await changeWithResponse(request, m.ItemUseResponse, async ({ result }) => {
      if (result instanceof m.UseCommonPb && result.results)
        await eventBus.emit('cmds', result.results, 'dialog');
    });
    // A result without commands still counts as used. A null response or one without a result
    // gives false.
    return !!response?.result;
  },
};
