import { AnimSet as A } from '../anim-set';
import {
  actEffect,
  attackBonusEffect,
  attackDamage,
  enemiesByPosition,
  healthBonusEffect,
  speedFlatEffect,
} from '../effects';
import type { HeroSkills } from './hero-skill';

/** The training dummies. Those of other factions do the same. */
export const puppets: HeroSkills = {
  1100: [
    A.skillMeleeGoldSlab,
    [[1, [1, 3]], (n, d) => [actEffect(enemiesByPosition(n), attackDamage(d))]],
    [[[0.1, 0.3]], (v) => [attackBonusEffect(v)]],
    [[[0.1, 0.3]], (v) => [healthBonusEffect(v)]],
    [[[10, 30]], (v) => [speedFlatEffect(v)]],
  ],
};
