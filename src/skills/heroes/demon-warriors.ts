/*
 * Defines the skills of heroes 3101 to 3110, who mostly fight the front row, strengthen themselves
 * and answer attacks. An active skill may pair its effect on enemies with a second one on the hero
 * through `self`, and both draw on the same value list. The later skills hook into events such as
 * taking damage, blocking, an enemy's death or low health. Plain numbers hold for levels 1 to 3,
 * while `byLevel` entries are resolved for the level before the builder uses them.
 */
import { BuffType } from '@/proto-enums';
import { AnimSet as A } from '../anim-set';
import * as e from '../effects';
import { type HeroSkills, byLevel } from './hero-skill';

/**
 * With `REST_OF_BATTLE` in the rounds slot, the bonuses of Demon Engine, Vargoth and Crimson Drake
 * have no duration in their value lists. The first two therefore list a single value, the strength
 * of the bonus.
 */
const { REST_OF_BATTLE, self, strike } = e;

/**
 * A pair in `byLevel` may also fall: Gorath's health cost goes from 0.1 to 0.05, and the midpoint
 * 0.075 is rounded to two decimals, so the levels cost 0.1, 0.08 and 0.05. Nora's active skill has
 * two durations that must not be mixed up: at level 2 it builds `withProb(0.4, stun(1))` and a
 * burn of 2 rounds with `attackDamage(0.45)`, and the chance covers the stun alone. Reactions to
 * damage or critical hits taken aim at `aliveActor()`, while `self` keeps an effect on the hero,
 * so the two are not interchangeable.
 */
export const demonWarriors: HeroSkills = {
  // Shadow Fiend
  3101: [
    A.skillExplosivePurplePillar,
    [[1, 1.4, 0.1, 2], (n, d, v, r) => [strike(e.randomEnemies(n), d, e.decCrit(r, v))]],
    [[0.1, 0.05], (a, b) => [e.attackBonusEffect(a), e.blockBonusEffect(b)]],
  ],
  // Hell Golem
  3102: [
    A.skillExplosiveLavaBurst,
    [[0.9, 0.15, 2], (d, v, r) => [strike(e.frontEnemies(), d), self(e.addDmgRed(r, v))]],
    [
      [0.3, 0.2, 1],
      (p, burning, r) => [
        e.onDamaged(e.withProb(p, e.actEffect(e.aliveActor(), e.burn(r, e.attackDamage(burning))))),
      ],
    ],
  ],
  // Magma Hound
  3103: [
    A.skillExplosiveGoldBurst2,
    [[1, 1.5, 0.3, 2], (n, d, v, r) => [strike(e.randomBackEnemies(n), d, e.burn(r, e.attackDamage(v)))]],
    [[0.2], (v) => [e.ifCond(e.condHasBuff(BuffType.burn, e.selectTarget()), e.damageBonusEffect(v))]],
  ],
  // Glaiston
  3104: [
    A.skillExplosiveBloodySlash,
    [[1, 2.1, 0.25], (n, d, v) => [strike(e.highestHpEnemies(n), d), self(e.damageHeal(v))]],
    [[0.15, 0.1], (a, b) => [e.attackBonusEffect(a), e.defBreakBonusEffect(b)]],
    [[0.5, 0.25, 3], (share, v, r) => [e.onHpAtMost(share, self(e.addAtk(r, v)))]],
  ],
  // Demon Engine
  3105: [
    A.skillRangedLavaOrb,
    [[3, 1, 0.3, 2], (n, d, v, r) => [strike(e.randomEnemies(n), d, e.burn(r, e.attackDamage(v)))]],
    [[0.2, 0.15], (a, b) => [e.healthBonusEffect(a), e.defenseBonusEffect(b)]],
    [[0.05], (v) => [e.onRoundStart(self(e.addAtk(REST_OF_BATTLE, v)))]],
  ],
  // Vargoth
  3106: [
    A.skillRangedGoldAxe2,
    [[1.2, 0.35, 2], (d, v, r) => [strike(e.frontEnemies(), d, e.bleed(r, e.attackDamage(v)))]],
    [[0.15, 0.15], (a, b) => [e.healthBonusEffect(a), e.dmgCritBonusEffect(b)]],
    [[0.06], (v) => [e.onDamaged(self(e.addAtk(REST_OF_BATTLE, v, 5)))]],
  ],
  // Gorath
  3107: [
    A.skillExplosiveGoldBurst4,
    [
      [byLevel(1.9, 3.4), byLevel(0.1, 0.05), byLevel(0.2, 0.4), 2],
      (d, healthCost, v, r) => [
        strike(e.frontEnemies(), d),
        self(e.decHealthEffect(healthCost), e.addAtk(r, v)),
      ],
    ],
    [[byLevel(0.15, 0.3), byLevel(0.1, 0.2)], (a, b) => [e.healthBonusEffect(a), e.attackBonusEffect(b)]],
    [
      [byLevel(0.25, 0.4), byLevel(0.7, 1.1), byLevel(0.2, 0.4), 2],
      (p, d, burning, r) => [e.counter(p, strike(e.aliveActor(), d, e.burn(r, e.attackDamage(burning))))],
    ],
    [[0.4, byLevel(0.2, 0.4)], (share, v) => [e.onHpAtMost(share, self(e.maxHpHeal(v)))]],
  ],
  // Crimson Drake
  3108: [
    A.skillFallFireRain,
    [
      [byLevel(0.9, 1.7), byLevel(0.25, 0.5), 2, byLevel(0.1, 0.2), 2],
      (d, burning, r, v, defenseRounds) => [
        strike(e.enemiesByPosition(), d, e.burn(r, e.attackDamage(burning)), e.decDef(defenseRounds, v)),
      ],
    ],
    [
      [byLevel(0.1, 0.25), byLevel(0.1, 0.2)],
      (a, b) => [e.healthBonusEffect(a), e.attackBonusEffect(b), e.buffTypeImmunity([BuffType.burn])],
    ],
    [
      [byLevel(0.2, 0.4), 2],
      (v, r) => [e.onCritTaken(e.actEffect(e.aliveActor(), e.burn(r, e.attackDamage(v))))],
    ],
    [[byLevel(0.08, 0.15)], (v) => [e.onEnemyDeath(self(e.addDmgRed(REST_OF_BATTLE, v, 3)))]],
  ],
  // Doomholt
  3109: [
    A.skillExplosivePurpleSword,
    [
      [1, byLevel(2.8, 5), byLevel(0.2, 0.4), 2],
      (n, d, v, r) => [
        e.actEffect(e.highestHpEnemies(n), e.armorBreakDamage(d, e.selectActor()), e.decHealTaken(r, v)),
      ],
    ],
    [[byLevel(0.15, 0.3), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.healthBonusEffect(b)]],
    [
      [1, byLevel(1, 1.5), byLevel(0.05, 0.1), 8],
      (n, d, share, limit) => [
        e.replaceBasicEffect(strike(e.highestHpEnemies(n), d, e.currentHpDamage(share, limit))),
      ],
    ],
    [[byLevel(0.15, 0.3), 2], (v, r) => [e.onEnemyDeath(self(e.addCrit(r, v), e.addDmgCrit(r, v)))]],
  ],
  // Nora
  3110: [
    A.skillExplosiveGoldBurst8,
    [
      [byLevel(1.6, 2.9), byLevel(0.3, 0.5), 1, byLevel(0.3, 0.6), 2],
      (d, p, r, burning, burningRounds) => [
        strike(e.frontEnemies(), d, e.withProb(p, e.stun(r)), e.burn(burningRounds, e.attackDamage(burning))),
      ],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.1, 0.2)], (a, b) => [e.healthBonusEffect(a), e.blockBonusEffect(b)]],
    [
      [3, byLevel(0.8, 1.4)],
      (blocks, d) => [e.onEveryNthBlock(blocks, e.counterstrike(strike(e.frontEnemies(), d)))],
    ],
    [
      [byLevel(0.1, 0.2), 3],
      (v, r) => [e.onBattleStart(e.actEffect(e.frontAllies(), e.addAtk(r, v), e.addDef(r, v)))],
    ],
  ],
};
