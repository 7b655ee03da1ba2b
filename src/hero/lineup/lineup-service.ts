import { save } from '@/core/requests';
import type { Lineup } from './lineup';
import { lineupStore } from './lineup-store';
import { LineupUpdateRequest, LineupUpdateResponse } from './messages';

export const LineupService = {
  /** Saves an edited copy. Nothing is sent when it is the same as before. */
  async update(lineup: Lineup) {
    if (lineupStore.findByType(lineup.type)?.equals(lineup)) return true;
    // The player may go on editing before the answer comes.
    const sent = lineup.clone();
    const request = LineupUpdateRequest.create({ lineup: sent.toPb() });
    return save(request, LineupUpdateResponse, () => lineupStore.update(sent));
  },
};
