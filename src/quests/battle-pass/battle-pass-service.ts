import { change, perform } from '@/core/requests';
import { battlePassStore } from './battle-pass-store';
import * as m from './messages';

export const BattlePassService = {
  async reset() {
    return !!(await change(m.BattlePassResetRequest.create({}), m.BattlePassResetResponse, ({ pass }) =>
      battlePassStore.update(pass),
    ));
  },

  async buy(point: number) {
    const reply = await perform(m.BattlePassBuyRequest.create({ point }), m.BattlePassBuyResponse, 'auto');
    battlePassStore.update(reply?.pass);
    return !!reply;
  },

  claim: async (id: number) =>
    !!(await perform(m.BattlePassClaimRequest.create({ id }), m.BattlePassClaimResponse, 'auto', {
      before: () => battlePassStore.addClaimed('claimed', id),
    })),
  extraClaim: async (id: number) =>
    !!(await perform(m.BattlePassExtraClaimRequest.create({ id }), m.BattlePassExtraClaimResponse, 'auto', {
      before: () => battlePassStore.addClaimed('extraClaimed', id),
    })),

  async questClaim(id: number) {
    const request = m.BattlePassQuestClaimRequest.create({ id });
    return !!(await change(request, m.BattlePassQuestClaimResponse, ({ pass }) => {
      battlePassStore.addClaimed('questClaimed', id);
      battlePassStore.update(pass);
    }));
  },

  async shopBuy(cfgId: number, count: number) {
    const request = m.BattlePassShopBuyRequest.create({ cfgId, count });
    return !!(await perform(request, m.BattlePassShopBuyResponse, 'auto'));
  },
};
