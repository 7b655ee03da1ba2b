/*
 * Joins the skill tables of the hero groups into one lookup by base id. The groups stay in their
 * own modules, and this module only merges their entries when it loads.
 */
import { arcaneCasters } from './arcane-casters';
import { arcaneHunters } from './arcane-hunters';
import { arcaneWarriors } from './arcane-warriors';
import { demonCasters } from './demon-casters';
import { demonHunters } from './demon-hunters';
import { demonWarriors } from './demon-warriors';
import type { HeroSkills } from './hero-skill';
import { lightPriestsAndHunters, lightWarriorsAndMages } from './light';
import { natureCasters } from './nature-casters';
import { natureHunters } from './nature-hunters';
import { natureWarriors } from './nature-warriors';
import { puppets } from './puppets';
import { shadowPriestsAndHunters, shadowWarriorsAndMages } from './shadow';
import { undeadCasters } from './undead-casters';
import { undeadHunters } from './undead-hunters';
import { undeadWarriors } from './undead-warriors';

/**
 * Ids must be unique across the groups. With a duplicate, the later spread replaces the whole
 * earlier entry, and `Record<number, ...>` gives no type error for it.
 */
export const HERO_SKILLS: HeroSkills = {
  ...puppets,
  ...undeadWarriors,
  ...undeadCasters,
  ...undeadHunters,
  ...arcaneWarriors,
  ...arcaneCasters,
  ...arcaneHunters,
  ...demonWarriors,
  ...demonCasters,
  ...demonHunters,
  ...natureWarriors,
  ...natureCasters,
  ...natureHunters,
  ...shadowWarriorsAndMages,
  ...shadowPriestsAndHunters,
  ...lightWarriorsAndMages,
  ...lightPriestsAndHunters,
};
