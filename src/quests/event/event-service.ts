/*
 * Claims the reward of an event or of one of its stages, then passes the returned event to the
 * store.
 */
import type { CmdsDisplayMode } from '@/core/event-bus';
import { perform } from '@/core/requests';
import { EventHelper } from './event-helper';
import { eventStore } from './event-store';
import { EventClaimRequest, EventClaimResponse } from './messages';

export const EventService = {
  /** The `stageId` 0 claims the reward of the event itself. */
  async claim(cfgId: number, stageId = 0, count = 1, mode: CmdsDisplayMode = 'auto') {
    // If the condition isn't met, the claim ends here without a request.
    if (!EventHelper.canClaim(cfgId, stageId)) return false;
    return perform(EventClaimRequest.create({ cfgId, stageId, count }), EventClaimResponse, mode, {
      // A response without an event leaves the store unchanged.
      after: ({ event }) => event && eventStore.update([event]),
    });
  },
};
