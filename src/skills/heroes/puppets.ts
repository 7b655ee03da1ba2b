import { AnimSet as A } from '../anim-set';
import * as e from '../effects';
import { type HeroSkill, type HeroSkills, byLevel } from './hero-skill';

const passives: readonly HeroSkill[] = [
  [[byLevel(0.1, 0.3)], (v) => [e.attackBonusEffect(v)]],
  [[byLevel(0.1, 0.3)], (v) => [e.healthBonusEffect(v)]],
  [[byLevel(10, 30)], (v) => [e.speedFlatEffect(v)]],
];

/**
 * Skills of the training dummies (puppets), by id. There is one dummy for each faction. Those without an entry use the
 * skills of dummy 1100.
 */
export const puppets: HeroSkills = {
  1100: [
    A.skillMeleeGoldSlab,
    [[1, byLevel(1, 3)], (n, d) => [e.strike(e.enemiesByPosition(n), d)]],
    ...passives,
  ],
  4100: [
    A.skillMeleeGoldSlab,
    [[1, byLevel(1, 3)], (n, d) => [e.strike(e.lowestHpEnemies(n), d)]],
    ...passives,
  ],
  5100: [
    A.skillMeleeGoldSlab,
    [[1, byLevel(1, 3)], (n, d) => [e.strike(e.randomEnemies(n), d)]],
    ...passives,
  ],
};
