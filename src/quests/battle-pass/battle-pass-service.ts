import type { CmdResultsPb } from '@/alias/cmd-results';
import type { RecordClass } from '@/net/record';
import { RsocketClient } from '@/net/rsocket-client';
import { perform } from '@/rules/results/perform';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { battlePassStore } from './battle-pass-store';
import * as m from './messages';

/** None when the request has failed, which has been reported already. */
const ask = <T extends object>(request: object, type: RecordClass<T>) =>
  resolve(RsocketClient).request(request, type);

/** For replies that tell the whole pass. */
async function askPass(request: object, type: RecordClass<{ pass?: m.BattlePassPb | null }>) {
  const reply = await ask(request, type);
  battlePassStore.update(reply?.pass);
  return reply !== null;
}

async function claimLevel(
  kind: 'claimed' | 'extraClaimed',
  id: number,
  request: object,
  type: RecordClass<{ results?: CmdResultsPb | null }>,
) {
  const reply = await ask(request, type);
  if (!reply) return false;
  battlePassStore.addClaimed(kind, id);
  if (reply.results) await eventBus.emit('cmds', reply.results, 'auto');
  return true;
}

export const BattlePassService = {
  data: () => askPass(m.BattlePassDataRequest.create({}), m.BattlePassDataResponse),
  reset: () => askPass(m.BattlePassResetRequest.create({}), m.BattlePassResetResponse),

  async buy(point: number) {
    const reply = await perform(m.BattlePassBuyRequest.create({ point }), m.BattlePassBuyResponse, 'auto');
    battlePassStore.update(reply?.pass);
    return reply !== null;
  },

  claim: (id: number) =>
    claimLevel('claimed', id, m.BattlePassClaimRequest.create({ id }), m.BattlePassClaimResponse),
  extraClaim: (id: number) =>
    claimLevel(
      'extraClaimed',
      id,
      m.BattlePassExtraClaimRequest.create({ id }),
      m.BattlePassExtraClaimResponse,
    ),

  async questClaim(id: number) {
    const reply = await ask(m.BattlePassQuestClaimRequest.create({ id }), m.BattlePassQuestClaimResponse);
    if (!reply) return false;
    battlePassStore.addClaimed('questClaimed', id);
    battlePassStore.update(reply.pass);
    return true;
  },

  async shopBuy(cfgId: number, count: number) {
    const request = m.BattlePassShopBuyRequest.create({ cfgId, count });
    return (await perform(request, m.BattlePassShopBuyResponse, 'auto')) !== null;
  },
};
