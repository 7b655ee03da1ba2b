import { ask } from '@/core/requests';
import type { Lineup } from './lineup';
import { lineupStore } from './lineup-store';
import { LineupUpdateRequest, LineupUpdateResponse } from './messages';

export const LineupService = {
  /** Saves an edited copy. Nothing is sent when it is the same as before. */
  async update(lineup: Lineup) {
    if (lineupStore.findByType(lineup.type)?.equals(lineup)) return true;
    const request = LineupUpdateRequest.create({ lineup: lineup.toPb() });
    const reply = await ask(request, LineupUpdateResponse);
    if (reply) lineupStore.update(lineup);
    return !!reply;
  },
};
