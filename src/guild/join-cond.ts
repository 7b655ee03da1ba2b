import { condAnd, condCombatPower, condLevel } from '@/rules/conditions';
import type { Guild } from './guild';

/** What a guild asks of new members; nothing where it takes everyone. */
export const joinCond = ({ minLevel, minCp }: Pick<Guild, 'minLevel' | 'minCp'>) =>
  condAnd(...(minLevel > 0 ? [condLevel(minLevel)] : []), ...(minCp > 0 ? [condCombatPower(minCp)] : []));
