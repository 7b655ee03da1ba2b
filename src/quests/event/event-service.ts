import { RsocketClient } from '@/net/rsocket-client';
import { perform } from '@/rules/results/perform';
import { resolve } from '@/core/container';
import type { CmdsDisplayMode } from '@/core/event-bus';
import { EventHelper } from './event-helper';
import { eventStore } from './event-store';
import { EventClaimRequest, EventClaimResponse, EventListRequest, EventListResponse } from './messages';

export const EventService = {
  async fetch() {
    const reply = await resolve(RsocketClient).request(EventListRequest.create({}), EventListResponse);
    eventStore.update(reply?.events);
    return reply !== null;
  },

  /** Stage 0 is the event itself. */
  async claim(cfgId: number, stageId = 0, count = 1, mode: CmdsDisplayMode = 'auto') {
    if (!EventHelper.canClaim(cfgId, stageId)) return false;
    const reply = await perform(
      EventClaimRequest.create({ cfgId, stageId, count }),
      EventClaimResponse,
      mode,
    );
    if (reply?.event) eventStore.update([reply.event]);
    return reply !== null;
  },
};
