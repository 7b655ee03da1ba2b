import type { Hero } from './hero';

interface TeamArenaDoor {
  /** Whether the player has lent the hero to a team. */
  isTaken: (heroId: string) => boolean;
  /** Lets the player send another one. */
  editLoadout?: () => unknown;
}

let teamArena: TeamArenaDoor = { isTaken: () => false };
/** The team arena enters itself here. */
export const registerTeamHero = (isTaken: TeamArenaDoor['isTaken'], editLoadout?: () => unknown) => {
  teamArena = { isTaken, editLoadout };
};

export const isHeroInTeamArena = (heroId: string) => teamArena.isTaken(heroId);
export const editTeamLoadout = () => teamArena.editLoadout?.();

/** Whether a hero must never be consumed. */
export const isHeroLockedForUse = ({ id, locked }: Pick<Hero, 'id' | 'locked'>) =>
  locked || isHeroInTeamArena(id);
