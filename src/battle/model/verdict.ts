import { BattleType } from '@/proto-enums';

/** What is said of the end of a fight. Each is the name of its text. */
export type Verdict = 'victory' | 'defeat';

/** It takes many fights to bring these bosses down, so a single one that ends before them is no defeat. */
const WITHOUT_DEFEAT: ReadonlySet<BattleType | null | undefined> = new Set([
  BattleType.worldBoss,
  BattleType.guildBoss,
  BattleType.friendBoss,
]);

/** Nothing when the player took no part. */
export function verdictOf(isWinner: boolean | null, type?: BattleType | null): Verdict | null {
  if (isWinner) return 'victory';
  return isWinner === null || WITHOUT_DEFEAT.has(type) ? null : 'defeat';
}
