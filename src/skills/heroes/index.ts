import type { HeroSkills } from './hero-skill';
import { puppets } from './puppets';
import { undead } from './undead';

/** The skills of all heroes. */
export const HERO_SKILLS: HeroSkills = { ...puppets, ...undead };
