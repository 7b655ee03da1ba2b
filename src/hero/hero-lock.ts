import { isHeroInTeamArena } from '@/modes/team-arena/team';
import type { Hero } from './hero';

/** Locked heroes and the player's hero in the team arena can't be consumed. */
export const isHeroLockedForUse = ({ id, locked }: Pick<Hero, 'id' | 'locked'>) =>
  locked || isHeroInTeamArena(id);
