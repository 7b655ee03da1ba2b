import { BattlePb, BattleReplayRequest, BattleReplayResponse } from '@/alias/battle';
import { eventBus } from '@/core/event-bus';
import { sendRequest } from '@/core/requests';
import { ErrorCode } from '@/proto-enums';
import { battleStore } from './battle-store';

/** Plays past battles. The server sends them as compressed JSON with the short keys of the protocol. */
export const ReplayPlayer = {
  /**
   * `shouldPlay` is called before the battle starts, because the player might have left the page. Reports an error and
   * returns false if there is no `data`: the server deletes old battles, but a list can still show them.
   */
  async play(data: Uint8Array | null | undefined, shouldPlay = () => true) {
    if (!data?.length) {
      await eventBus.emit('error', ErrorCode.BATTLE_NOT_FOUND);
      return false;
    }
    const { decompressSync, strFromU8 } = await import('fflate');
    const record = BattlePb.fromAlias(JSON.parse(strFromU8(decompressSync(data))));
    // Set a new start time, because battles that started long ago play without the opening pause.
    if (record.meta) record.meta.startAt = Date.now();
    if (shouldPlay()) void battleStore.run(record);
    return true;
  },

  async replay(id: string) {
    const request = BattleReplayRequest.create({ id });
    const response = await sendRequest(request, BattleReplayResponse);
    if (response) await ReplayPlayer.play(response.data);
  },
};
