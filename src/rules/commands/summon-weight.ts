import { FactionType } from '@/proto-enums';

export interface SummonCandidate {
  faction: FactionType;
  worth: number;
}

const HIGHEST_WORTH = 12_000;
const SMALL_POOL = 50;

/** Returns how likely a hero is in a random selection. Valuable heroes are rarer, especially with a high factor. */
export const weightByFactor = (worth: number, factor: number) =>
  Math.max(1, Math.round(HIGHEST_WORTH ** factor / worth ** (factor - 1) / 10_000));

export function summonWeight(poolSize: number, { faction, worth }: SummonCandidate, factor?: number) {
  const rare = faction === FactionType.light || faction === FactionType.shadow;
  if (factor !== undefined) return weightByFactor(worth, rare ? factor : factor - 1);
  if (poolSize > SMALL_POOL) return weightByFactor(worth, 2);
  return weightByFactor(worth, rare ? 5.5 : 3);
}
