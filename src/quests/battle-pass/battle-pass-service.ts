/*
 * Sends the battle pass requests and brings the store up to date. Reset, purchase and quest claims
 * apply the pass record of the response, while the two level claims only add the claimed id to the
 * matching set.
 */
import { change, perform } from '@/core/requests';
import { battlePassStore } from './battle-pass-store';
import * as m from './messages';

export const BattlePassService = {
  reset: () =>
    change(m.BattlePassResetRequest.create({}), m.BattlePassResetResponse, ({ pass }) =>
      battlePassStore.update(pass),
    ),

  buy: (point: number) =>
    perform(m.BattlePassBuyRequest.create({ point }), m.BattlePassBuyResponse, 'auto', {
      after: ({ pass }) => battlePassStore.update(pass),
    }),

  claim: (id: number) =>
    perform(m.BattlePassClaimRequest.create({ id }), m.BattlePassClaimResponse, 'auto', {
      before: () => battlePassStore.addClaimed('claimed', id),
    }),
  extraClaim: (id: number) =>
    perform(m.BattlePassExtraClaimRequest.create({ id }), m.BattlePassExtraClaimResponse, 'auto', {
      before: () => battlePassStore.addClaimed('extraClaimed', id),
    }),

  questClaim: (id: number) =>
    change(m.BattlePassQuestClaimRequest.create({ id }), m.BattlePassQuestClaimResponse, ({ pass }) => {
      // Must come before the update: if the record starts a new season, the update also clears
      // this claim, which would otherwise remain in the new season.
      battlePassStore.addClaimed('questClaimed', id);
      battlePassStore.update(pass);
    }),

  shopBuy: (cfgId: number, count: number) =>
    perform(m.BattlePassShopBuyRequest.create({ cfgId, count }), m.BattlePassShopBuyResponse, 'auto'),
};
