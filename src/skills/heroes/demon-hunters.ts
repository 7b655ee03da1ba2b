/*
 * Defines the skills of heroes 3401 to 3403 and 3501 to 3505 as value lists paired with small
 * builder functions. `valueAt` turns an entry of a list into the number for one level, and the
 * builder takes those numbers in list order and returns effects made with `e`. The active skill
 * strikes enemies, often with a buff or a chance effect added. The skills after it give stat
 * bonuses, add damage under a condition, react to battle events or replace the basic attack. The
 * builders share no changing state, so their result depends on their arguments and the effect
 * helpers.
 */
import { BuffType } from '@/proto-enums';
import { AnimSet as A } from '../anim-set';
import * as e from '../effects';
import { type HeroSkills, byLevel } from './hero-skill';

/**
 * `REST_OF_BATTLE` goes where a number of rounds otherwise stands. Ivria's last skill passes it to
 * `addAtk`, which is why that skill lists no duration among its values.
 */
const { REST_OF_BATTLE, self, strike } = e;

/**
 * Values reach a builder by position alone. They are all numbers, so a swapped pair still compiles
 * but changes the effect and the `{1}` numbering of the text. Many lists put the strength before
 * the rounds, while the effect takes the rounds first: Kavel's third skill at level 2 gets 1, 1.5,
 * 0.3 and 2, and calls `decHealTaken(2, 0.3)`. A number written inside a builder, such as the 3 in
 * Ivria's `addAtk`, is the same at all levels and has no place in the numbering.
 */
export const demonHunters: HeroSkills = {
  // Sara
  3401: [
    A.skillExplosiveArrowCut,
    [[1, 2.2, 0.4, 2], (n, d, v, r) => [strike(e.lowestHpEnemies(n), d, e.bleed(r, e.attackDamage(v)))]],
    [[0.15, 0.1], (a, b) => [e.attackBonusEffect(a), e.critBonusEffect(b)]],
    [[0.2], (v) => [e.ifCond(e.condHasBuff(BuffType.bleed, e.selectTarget()), e.damageBonusEffect(v))]],
  ],
  // Raze
  3402: [
    A.skillExplosiveGoldFlame,
    [
      [2, byLevel(2.3, 4), byLevel(0.3, 0.6), 2],
      (n, d, v, r) => [strike(e.lowestHpEnemies(n), d, e.burn(r, e.attackDamage(v)))],
    ],
    [[byLevel(0.1, 0.25), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.dmgCritBonusEffect(b)]],
    [[byLevel(0.15, 0.35)], (v) => [e.onOwnCrit(self(e.damageHeal(v)))]],
    [[byLevel(20, 50)], (v) => [e.onEnemyDeath(self(e.energyEffect(v)))]],
  ],
  // Kavel
  3403: [
    A.skillRangedPurpleSnake,
    [
      [1, byLevel(2.6, 4.6), byLevel(0.3, 0.5), byLevel(0.2, 0.4), 1],
      (n, d, more, p, r) => [
        strike(e.lowestHpEnemies(n), d, e.ifCond(e.condHpPct('<', 0.5), e.attackDamage(more))),
        self(e.submerge(r, p)),
      ],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.critBonusEffect(b)]],
    [
      [1, byLevel(1.2, 1.8), byLevel(0.2, 0.4), 2],
      (n, d, v, r) => [e.replaceBasicEffect(strike(e.lowestHpEnemies(n), d, e.decHealTaken(r, v)))],
    ],
    [[byLevel(0.8, 1.5)], (d) => [e.onEnemyDeath(strike(e.enemiesByPosition(), d))]],
  ],
  // Cyclops
  3501: [
    A.skillRayAmberBurst,
    [[1, 1.7, 0.2, 1], (n, d, p, r) => [strike(e.highestHpEnemies(n), d, e.withProb(p, e.stun(r)))]],
    [[0.15, 0.1], (a, b) => [e.healthBonusEffect(a), e.attackBonusEffect(b)]],
    [
      [0.15],
      (v) => [e.ifCond(e.condCompareHp('>', e.selectActor(), e.selectTarget()), e.damageBonusEffect(v))],
    ],
  ],
  // Fire Serpent
  3502: [
    A.skillExplosivePurpleSnake,
    [[1, 1.4, 0.35, 2], (n, d, v, r) => [strike(e.randomBackEnemies(n), d, e.burn(r, e.attackDamage(v)))]],
    [[0.1, 0.1], (a, b) => [e.attackBonusEffect(a), e.expertiseBonusEffect(b)]],
  ],
  // Scarlia
  3503: [
    A.skillExplosiveGoldArrow,
    [
      [3, byLevel(1.5, 2.7), byLevel(0.3, 0.6), 2],
      (n, d, v, r) => [strike(e.randomEnemies(n), d, e.burn(r, e.attackDamage(v)))],
    ],
    [[byLevel(0.1, 0.25), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.expertiseBonusEffect(b)]],
    [
      [byLevel(0.2, 0.35), byLevel(0.1, 0.2), 2],
      (p, v, r) => [e.onOwnBasicHit(e.withProb(p, e.actEffect(e.aliveTarget(), e.decDef(r, v))))],
    ],
    [[byLevel(0.15, 0.3), 3], (v, r) => [e.onBattleStart(e.actEffect(e.backAllies(), e.addDmgBurn(r, v)))]],
  ],
  // Ashika
  3504: [
    A.skillRangedGoldArrow,
    [
      [byLevel(1.3, 2.4), byLevel(0.2, 0.35), 1],
      (d, p, r) => [strike(e.backEnemies(), d, e.withProb(p, e.silence(r)))],
    ],
    [[byLevel(0.1, 0.25), byLevel(10, 20)], (a, b) => [e.attackBonusEffect(a), e.speedFlatEffect(b)]],
    [[1, byLevel(0.5, 0.9)], (n, d) => [e.onOwnCrit(strike(e.randomBackEnemies(n), d))]],
    [[byLevel(0.1, 0.2), 2], (v, r) => [e.onOwnBasicHit(self(e.addHit(r, v), e.addCrit(r, v)))]],
  ],
  // Ivria
  3505: [
    A.skillExplosiveBladeMaster,
    [
      [4, byLevel(1.7, 3), byLevel(0.4, 0.8), 2, 3, byLevel(0.6, 1.2), byLevel(0.2, 0.4)],
      (n, d, bleeding, r, killingRounds, share, more) => [
        strike(e.randomEnemies(n), d, e.bleed(r, e.attackDamage(bleeding))),
        self(e.killing(killingRounds, share, more)),
      ],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.1, 0.25)], (a, b) => [e.attackBonusEffect(a), e.dmgCritBonusEffect(b)]],
    [
      [2, byLevel(0.9, 1.4), byLevel(0.3, 0.6), 2],
      (n, d, v, r) => [e.replaceBasicEffect(strike(e.randomEnemies(n), d, e.bleed(r, e.attackDamage(v))))],
    ],
    [
      [byLevel(0.15, 0.3), byLevel(0.1, 0.2)],
      (v, attack) => [e.onEnemyDeath(self(e.maxHpHeal(v), e.addAtk(REST_OF_BATTLE, attack, 3)))],
    ],
  ],
};
