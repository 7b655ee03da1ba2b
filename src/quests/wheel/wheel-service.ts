import { change, perform } from '@/core/requests';
import * as m from './messages';
import { wheelShopStore } from './wheel-shop-store';
import { wheelStore } from './wheel-store';

export const WheelService = {
  /** What was won is the caller's to show, when the wheel stands still. */
  spin: (type: number, multi: boolean, show: (reply: m.WheelSpinResponse) => Promise<void>) =>
    change(m.WheelSpinRequest.create({ type, multi }), m.WheelSpinResponse, show),

  async refresh(type: number) {
    const reply = await perform(m.WheelRefreshRequest.create({ type }), m.WheelRefreshResponse, 'none');
    wheelStore.update(reply?.wheel);
    return !!reply;
  },

  async buy(type: number, count: number) {
    return !!(await perform(m.WheelBuyRequest.create({ type, count }), m.WheelBuyResponse, 'auto'));
  },

  claim: async (id: number) =>
    !!(await perform(m.WheelQuestClaimRequest.create({ id }), m.WheelQuestClaimResponse, 'auto', {
      before: () => wheelStore.addClaimed(id),
    })),

  async shopBuy(cfgId: number, count: number) {
    const request = m.WheelShopBuyRequest.create({ cfgId, count });
    const reply = await perform(request, m.WheelShopBuyResponse, 'auto');
    wheelShopStore.update(reply?.shop);
    return !!reply;
  },

  async shopRefresh() {
    const reply = await perform(m.WheelShopRefreshRequest.create({}), m.WheelShopRefreshResponse, 'none');
    wheelShopStore.update(reply?.shop);
    return !!reply;
  },
};
