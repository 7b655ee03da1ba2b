import { gzipSync, strToU8 } from 'fflate';
import type { BattlePb } from '@/alias/battle';
import { toAlias } from '@/net/record';

/** A fight in the form in which it is kept for replays. */
export const toReplayData = (battle: BattlePb) => gzipSync(strToU8(JSON.stringify(toAlias(battle))));
