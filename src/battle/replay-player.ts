import { BattlePb, BattleReplayRequest, BattleReplayResponse } from '@/alias/battle';
import { sendRequest } from '@/core/requests';
import { battleStore } from './battle-store';

/** Plays fights that the server has kept: their record as compressed JSON under the letters of the wire. */
export const ReplayPlayer = {
  /** `isWanted` is asked when the fight is ready to play: the player may have gone on by then. */
  async play(data: Uint8Array, isWanted = () => true) {
    const { decompressSync, strFromU8 } = await import('fflate');
    const record = BattlePb.fromAlias(JSON.parse(strFromU8(decompressSync(data))));
    // An old fight begins like a new one.
    if (record.meta) record.meta.startAt = Date.now();
    if (isWanted()) void battleStore.run(record);
  },

  /** Fetches a fight by its id and plays it; after a failed request nothing happens. */
  async replay(id: string) {
    const request = BattleReplayRequest.create({ id });
    const response = await sendRequest(request, BattleReplayResponse);
    if (response?.data) await ReplayPlayer.play(response.data);
  },
};
