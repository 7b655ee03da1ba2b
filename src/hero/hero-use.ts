import type { Hero } from './hero';

let isTaken = (_heroId: string) => false;
/** The team arena tells which hero the player has lent to a team. */
export const enterTeamHero = (reader: (heroId: string) => boolean) => {
  isTaken = reader;
};

/** Such a hero is never consumed. */
export const isHeroLockedForUse = ({ id, locked }: Pick<Hero, 'id' | 'locked'>) => locked || isTaken(id);
