import { gzipSync, strToU8 } from 'fflate';
import type { BattlePb } from '@/alias/battle';
import { toAlias } from '@/net/record';

export const toReplayData = (battle: BattlePb) => gzipSync(strToU8(JSON.stringify(toAlias(battle))));

/** Encodes a replay as text, because the server saves its data as JSON. */
export const toReplayText = (battle: BattlePb) => Buffer.from(toReplayData(battle)).toString('base64');
export const replayTextToData = (text: string) => new Uint8Array(Buffer.from(text, 'base64'));
