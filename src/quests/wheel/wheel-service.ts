import { RsocketClient } from '@/net/rsocket-client';
import { perform } from '@/rules/results/perform';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import * as m from './messages';
import { wheelShopStore } from './wheel-shop-store';
import { wheelStore } from './wheel-store';

export const WheelService = {
  async fetch() {
    const reply = await resolve(RsocketClient).request(m.WheelDataRequest.create({}), m.WheelDataResponse);
    for (const wheel of reply?.wheels ?? []) wheelStore.update(wheel);
    wheelStore.updateQuest(reply?.quest);
    return reply !== null;
  },

  /** What was won is the caller's to show, when the wheel stands still. */
  spin: (type: number, multi: boolean) =>
    resolve(RsocketClient).request(m.WheelSpinRequest.create({ type, multi }), m.WheelSpinResponse),

  async refresh(type: number) {
    const reply = await perform(m.WheelRefreshRequest.create({ type }), m.WheelRefreshResponse, 'none');
    wheelStore.update(reply?.wheel);
    return reply !== null;
  },

  async buy(type: number, count: number) {
    return (await perform(m.WheelBuyRequest.create({ type, count }), m.WheelBuyResponse, 'auto')) !== null;
  },

  async claim(id: number) {
    const request = m.WheelQuestClaimRequest.create({ id });
    const reply = await resolve(RsocketClient).request(request, m.WheelQuestClaimResponse);
    if (!reply) return false;
    wheelStore.addClaimed(id);
    if (reply.results) await eventBus.emit('cmds', reply.results, 'auto');
    return true;
  },

  async storeFetch() {
    const reply = await resolve(RsocketClient).request(
      m.WheelShopDataRequest.create({}),
      m.WheelShopDataResponse,
    );
    wheelShopStore.update(reply?.shop);
    return reply !== null;
  },

  async shopBuy(cfgId: number, count: number) {
    const request = m.WheelShopBuyRequest.create({ cfgId, count });
    const reply = await perform(request, m.WheelShopBuyResponse, 'auto');
    wheelShopStore.update(reply?.shop);
    return reply !== null;
  },

  async shopRefresh() {
    const reply = await perform(m.WheelShopRefreshRequest.create({}), m.WheelShopRefreshResponse, 'none');
    wheelShopStore.update(reply?.shop);
    return reply !== null;
  },
};
