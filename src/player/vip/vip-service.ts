import { RsocketClient } from '@/net/rsocket-client';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { VipClaimRequest, VipClaimResponse, VipDataRequest, VipDataResponse } from './messages';
import { vipStore } from './vip-store';

export const VipService = {
  async data() {
    const reply = await resolve(RsocketClient).request(VipDataRequest.create({}), VipDataResponse);
    if (reply) vipStore.update(reply.vip);
    return !!reply;
  },

  /** Buys the pack of a level. */
  async claim(level: number) {
    const reply = await resolve(RsocketClient).request(VipClaimRequest.create({ level }), VipClaimResponse);
    if (!reply) return false;
    vipStore.addClaimed(level);
    if (reply.results) await eventBus.emit('cmds', reply.results, 'auto');
    return true;
  },
};
