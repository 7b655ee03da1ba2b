import { isHeroInTeamArena } from '@/modes/team-arena/team';
import type { Hero } from './hero';

/** Locked heroes and the hero in the player's arena team can't be consumed. */
export const isHeroLockedForUse = ({ id, locked }: Pick<Hero, 'id' | 'locked'>) =>
  locked || isHeroInTeamArena(id);
