import { gzipSync, strToU8 } from 'fflate';
import type { BattlePb } from '@/alias/battle';
import { toAlias } from '@/net/record';

/** A fight in the form in which it is kept for replays. */
export const toReplayData = (battle: BattlePb) => gzipSync(strToU8(JSON.stringify(toAlias(battle))));

/** The same as text, which is all that the world's file can hold. */
export const packReplay = (battle: BattlePb) => Buffer.from(toReplayData(battle)).toString('base64');
export const unpackReplay = (text: string) => new Uint8Array(Buffer.from(text, 'base64'));
