/*
 * Chooses an animation from the hero id: ids ending in 100 and hero 1107 have fixed ones, and the
 * others share a list by remainder. For example, 1101 % 8 is 5, which gives
 * skillExplosiveLavaBurst.
 */
import { AnimSet } from '../anim-set';

/**
 * The order matters, and a change of length changes the divisor, so either gives existing heroes
 * other animations.
 */
const SETS = [
  AnimSet.skillFallFireRain,
  AnimSet.skillExplosiveGoldPillar2,
  AnimSet.skillExplosiveScytheBlade,
  AnimSet.skillFallIceArrowRain,
  AnimSet.skillRayPurpleThunder1,
  AnimSet.skillExplosiveLavaBurst,
  AnimSet.skillMeleeGreenCross,
  AnimSet.skillRangedPhoenixBurst,
];

/** How the active skill of a hero looks. */
export const activeSkillAnim = (baseId: number) =>
  baseId % 1000 === 100
    ? AnimSet.skillMeleeGoldSlab
    : baseId === 1107
      ? AnimSet.skillRangedIceOrb
      : SETS[baseId % SETS.length]!;
