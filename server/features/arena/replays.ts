/*
 * Stores the arena's battles as compressed text next to a short record of each fight. Lists use
 * only the records, and a battle is unpacked when it's requested by id.
 */
import type { BattlePb } from '@/alias/battle';
import type { ArenaReplayPb } from '@/modes/arena/messages';
import { toReplayText, replayTextToData } from '../../fight/replay-data';
import { type Complete, world, defineWorldData } from '../../world/world';

interface Replay {
  record: Complete<ArenaReplayPb>;
  /** Compressed battle; see `toReplayText`. */
  data: string;
}

/** The newest replay is first. */
const replays = defineWorldData<Replay[]>('arenaReplays', () => []);
const REPLAYS_PER_ATTACKER = 10;

export function saveReplay(fight: Omit<Replay['record'], 'id' | 'createdAt'>, battle: BattlePb) {
  const record = { ...fight, id: world().nextId(), createdAt: Date.now() };
  replays().unshift({ record, data: toReplayText(battle) });
  // With the newest first, index 10 is the attacker's eleventh replay. Each call adds one, so
  // removing one keeps the limit. Fights as defender don't count towards it.
  const old = replays().filter((replay) => replay.record.attackerId === fight.attackerId)[
    REPLAYS_PER_ATTACKER
  ];
  if (old) replays().splice(replays().indexOf(old), 1);
}

export const replaysOf = (playerId: string) =>
  replays()
    .map(({ record }) => record)
    .filter(({ attackerId, defenderId }) => attackerId === playerId || defenderId === playerId);

export function replayData(id?: string | null) {
  const found = replays().find(({ record }) => record.id === id);
  return found && replayTextToData(found.data);
}
