import { BattlePb, BattleReplayRequest, BattleReplayResponse } from '@/alias/battle';
import { sendRequest } from '@/core/requests';
import { battleStore } from './battle-store';

/** Plays past battles. The server sends them as compressed JSON with the short keys of the protocol. */
export const ReplayPlayer = {
  /** `shouldPlay` is called before the battle starts, because the player might have left the page. */
  async play(data: Uint8Array, shouldPlay = () => true) {
    const { decompressSync, strFromU8 } = await import('fflate');
    const record = BattlePb.fromAlias(JSON.parse(strFromU8(decompressSync(data))));
    // Set a new start time, because battles that started long ago play without the opening pause.
    if (record.meta) record.meta.startAt = Date.now();
    if (shouldPlay()) void battleStore.run(record);
  },

  async replay(id: string) {
    const request = BattleReplayRequest.create({ id });
    const response = await sendRequest(request, BattleReplayResponse);
    if (response?.data) await ReplayPlayer.play(response.data);
  },
};
