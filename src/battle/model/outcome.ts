import { BattleType } from '@/proto-enums';

export type Outcome = 'victory' | 'defeat';

/** It takes many battles to beat these bosses, so a single battle without a win isn't a defeat. */
const WITHOUT_DEFEAT: ReadonlySet<BattleType | null | undefined> = new Set([
  BattleType.worldBoss,
  BattleType.guildBoss,
  BattleType.friendBoss,
]);

/** `isWinner` is null if the player didn't take part. */
export function outcomeOf(isWinner: boolean | null, type?: BattleType | null): Outcome | null {
  if (isWinner) return 'victory';
  return isWinner === null || WITHOUT_DEFEAT.has(type) ? null : 'defeat';
}
