import { condAnd, condCombatPower, condLevel } from '@/rules/conditions';
import type { Guild } from './guild';

/** The requirements for new members, or undefined if there are none. */
export const joinCond = ({ minLevel, minCp }: Pick<Guild, 'minLevel' | 'minCp'>) =>
  condAnd(...(minLevel > 0 ? [condLevel(minLevel)] : []), ...(minCp > 0 ? [condCombatPower(minCp)] : []));
