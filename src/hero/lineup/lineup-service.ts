import { save } from '@/core/requests';
import type { Lineup } from './lineup';
import { lineupStore } from './lineup-store';
import { LineupUpdateRequest, LineupUpdateResponse } from './messages';

/**
 * The number of saves that are still running. Until they end, the store contains the previous lineup, so `update` can't
 * compare with it.
 */
let runningSaves = 0;

export const LineupService = {
  /** Saves an edited copy of a lineup. Sends nothing if it hasn't changed. */
  async update(lineup: Lineup) {
    if (!runningSaves && lineupStore.findByType(lineup.type)?.equals(lineup)) return true;
    // The player can continue to edit `lineup` before the response arrives.
    const sent = lineup.clone();
    const request = LineupUpdateRequest.create({ lineup: sent.toPb() });
    runningSaves++;
    try {
      return await save(request, LineupUpdateResponse, () => lineupStore.update(sent));
    } finally {
      runningSaves--;
    }
  },
};
