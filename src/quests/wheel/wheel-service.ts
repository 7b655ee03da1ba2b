/*
 * Sends the requests of the wheel and its shop and passes wheels, shops and claims from them to
 * the two stores. `spin` leaves its whole response to `show`, because the prizes have to wait for
 * the animation. Nothing here waits for a running spin: callers use `SpinController.change` for
 * that.
 */
import { change, perform } from '@/core/requests';
import * as m from './messages';
import { wheelShopStore } from './wheel-shop-store';
import { wheelStore } from './wheel-store';

export const WheelService = {
  /** `show` plays the animation and applies the prizes after it. */
  spin: (type: number, multi: boolean, show: (response: m.WheelSpinResponse) => Promise<void>) =>
    change(m.WheelSpinRequest.create({ type, multi }), m.WheelSpinResponse, show),

  refresh: (type: number) =>
    perform(m.WheelRefreshRequest.create({ type }), m.WheelRefreshResponse, 'none', {
      // The refreshed wheel replaces the stored wheel of the same type.
      after: ({ wheel }) => wheelStore.update(wheel),
    }),

  buy: (type: number, count: number) =>
    perform(m.WheelBuyRequest.create({ type, count }), m.WheelBuyResponse, 'auto'),

  claim: (id: number) =>
    perform(m.WheelQuestClaimRequest.create({ id }), m.WheelQuestClaimResponse, 'auto', {
      before: () => wheelStore.addClaimed(id),
    }),

  shopBuy: (cfgId: number, count: number) =>
    perform(m.WheelShopBuyRequest.create({ cfgId, count }), m.WheelShopBuyResponse, 'auto', {
      after: ({ shop }) => wheelShopStore.update(shop),
    }),

  shopRefresh: () =>
    perform(m.WheelShopRefreshRequest.create({}), m.WheelShopRefreshResponse, 'none', {
      after: ({ shop }) => wheelShopStore.update(shop),
    }),
};
