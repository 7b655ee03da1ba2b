import { isHeroInTeamArena } from '@/modes/team-arena/team';
import type { Hero } from './hero';

/** Whether a hero must never be consumed. */
export const isHeroLockedForUse = ({ id, locked }: Pick<Hero, 'id' | 'locked'>) =>
  locked || isHeroInTeamArena(id);
