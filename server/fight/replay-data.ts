import { gzipSync, strToU8 } from 'fflate';
import type { BattlePb } from '@/alias/battle';
import { toAlias } from '@/net/record';

/** A fight as it is kept for those who want to see it again. */
export const toReplayData = (battle: BattlePb) => gzipSync(strToU8(JSON.stringify(toAlias(battle))));
