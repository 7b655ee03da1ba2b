import { RsocketClient } from '@/net/rsocket-client';
import { resolve } from '@/core/container';
import { Lineup } from './lineup';
import { lineupStore } from './lineup-store';
import { LineupListRequest, LineupListResponse, LineupUpdateRequest, LineupUpdateResponse } from './messages';

export const LineupService = {
  async list() {
    const reply = await resolve(RsocketClient).request(LineupListRequest.create({}), LineupListResponse);
    for (const record of reply?.lineups ?? []) lineupStore.update(Lineup.fromPb(record));
  },

  /** Saves an edited copy. Nothing is sent when it is the same as before. */
  async update(lineup: Lineup) {
    if (lineupStore.findByType(lineup.type)?.equals(lineup)) return true;
    const request = LineupUpdateRequest.create({ lineup: lineup.toPb() });
    const reply = await resolve(RsocketClient).request(request, LineupUpdateResponse);
    if (reply) lineupStore.update(lineup);
    return !!reply;
  },
};
