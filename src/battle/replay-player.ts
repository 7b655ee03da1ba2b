import { BattlePb } from '@/alias/battle';
import { battleStore } from './battle-store';

/** Plays fights that the server has kept: their record as compressed JSON under the letters of the wire. */
export const ReplayPlayer = {
  async play(data: Uint8Array) {
    const { decompressSync, strFromU8 } = await import('fflate');
    const record = BattlePb.fromAlias(JSON.parse(strFromU8(decompressSync(data))));
    // An old fight begins like a new one.
    if (record.meta) record.meta.startAt = Date.now();
    void battleStore.run(record);
  },
};
