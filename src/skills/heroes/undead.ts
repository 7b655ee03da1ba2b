/*
 * Describes skills of heroes 1101 to 1107 as pairs of values and a builder, and exports them as
 * one table by hero id. Values that depend on the level are written as nested arrays: in 1107,
 * [0.8, 1, 2.2] is one argument that varies, while the plain 2 beside it is the same at each
 * level. A skill with a single varying value therefore has three opening brackets, for the pair,
 * the value list and the level values. Removing one of them would turn level values into separate
 * arguments.
 */
import { BuffType, CounterType } from '@/proto-enums';
import { AnimSet as A } from '../anim-set';
import * as e from '../effects';
import type { HeroSkills } from './hero-skill';

/**
 * LASTING takes the place of the round count in addDmgRed, so the bonuses that 1106 and 1107 give
 * with it need no rounds in their value lists.
 */
const { LASTING, strike, self } = e;

/** Warriors: they rot, freeze and bleed, and death makes them stronger. */
const warriors: HeroSkills = {
  // Putrid Ooze
  1101: [
    A.skillRangedGreenOrb4,
    [[1, 1.25, 0.3, 2], (n, d, p, r) => [strike(e.randomEnemies(n), d, e.withProb(p, e.stun(r)))]],
  ],
  // Nightwing Demon
  1102: [
    A.skillRangedBloodyOrb1,
    [[1, 1.4, 0.25, 2], (n, d, p, r) => [strike(e.randomBackEnemies(n), d, e.withProb(p, e.petrify(r)))]],
    [[0.05, 1], (v, r) => [e.onDamaged(self(e.addDef(r, v)))]],
  ],
  // Viola
  1103: [
    A.skillExplosivePurpleCut,
    [[1, 1.6, 0.2, 2], (n, d, v, r) => [strike(e.lowestHpEnemies(n), d, e.decDef(r, v))]],
    [
      [0.3, 0.6],
      (p, d) => [
        e.onDamaged(
          [e.condBasicUnlocked()],
          e.withProb(p, e.animEffect(CounterType.counterstrike, strike(e.aliveActor(), d))),
        ),
      ],
    ],
    [[0.12], (v) => [e.onEnemyDeath(self(e.maxHpHeal(v)))]],
  ],
  // Malosa
  1104: [
    A.skillMeleePurpleSlash1,
    [
      [1, 2, 0.2, 2, 0.2, 2],
      (n, d, v, r, own, ownR) => [strike(e.lowestHpEnemies(n), d, e.decAtk(r, v)), self(e.addAtk(ownR, own))],
    ],
    [[0.1, 2], (v, r) => [e.onOwnBasicHit(self(e.addCrit(r, v)))]],
    [[0.15, 0.1], (a, b) => [e.attackBonusEffect(a), e.critBonusEffect(b)]],
  ],
  // Zarka
  1105: [
    A.skillExplosiveBloodySlash,
    [[1.2, 0.3, 2], (d, v, r) => [strike(e.backEnemies(), d, e.bleed(r, e.attackDamage(v)))]],
    [[0.15, 0.15], (a, b) => [e.attackBonusEffect(a), e.dmgCritBonusEffect(b)]],
    [[0.25, 0.8], (p, d) => [e.onOwnBasicHit(e.withProb(p, strike(e.aliveTarget(), d)))]],
  ],
  // Gristle
  1106: [
    A.skillExplosiveScytheBlade,
    [
      [1.1, 0.5, 0.35, 2],
      (d, p, v, r) => [strike(e.backEnemies(), d, e.withProb(p, e.bleed(r, e.attackDamage(v))))],
    ],
    [[0.2, 0.1], (a, b) => [e.healthBonusEffect(a), e.blockBonusEffect(b)]],
    [[0.1], (v) => [e.onAllyDeath(self(e.addDmgRed(LASTING, v)))]],
  ],
  // Frostbone Dragon
  1107: [
    A.skillRangedIceOrb,
    [
      [[0.8, 1, 2.2], [0.15, 0.2, 0.3], 2, [0.6, 1, 5.8]],
      (d, p, r, more) => [
        strike(
          e.enemiesByPosition(),
          d,
          e.withProb(p, e.frozen(r)),
          e.ifCond(e.condHasBuff(BuffType.frozen), e.attackDamage(more)),
        ),
      ],
    ],
    [
      [
        [0.1, 0.25],
        [0.1, 0.2],
      ],
      (a, b) => [e.healthBonusEffect(a), e.ctrlImmunityBonusEffect(b)],
    ],
    [[[0.15, 0.35]], (v) => [e.onAttackBlocked(self(e.attackHeal(v)))]],
    [[[0.08, 0.2]], (v) => [e.onBattleStart(e.actEffect(e.alliesByPosition(), e.addDmgRed(LASTING, v)))]],
  ],
};

/**
 * The spread makes a new outer object but shares the skill arrays with warriors. If another group
 * is spread in after it, that group wins for a hero id that both contain.
 */
export const undead: HeroSkills = { ...warriors };
