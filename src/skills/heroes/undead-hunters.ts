/*
 * Supplies the skills of heroes 1401 to 1406 and 1501 to 1505 as one table keyed by id. After the
 * animation come two to four skills, each pairing values with a function that names them by
 * position and combines the helpers of the effects module. A strike picks its targets, takes a
 * damage factor and carries extra effects for those targets, while self holds what the hero gains.
 * The first skill returns such effects bare. Later ones give bonuses, sometimes only under a
 * condition, or hand their effects to replaceBasicEffect or to a trigger, which decides when they
 * apply.
 */
import { BuffType, ClassType } from '@/proto-enums';
import { AnimSet as A } from '../anim-set';
import * as e from '../effects';
import { type HeroSkills, byLevel } from './hero-skill';

/**
 * Only these three names are taken out of the namespace; everything else in the table is reached
 * through e. REST_OF_BATTLE fills the duration argument of addAtk, decDef and soulStand. It
 * matters most where the source can fire again: Ossira's replaced basic attack asks for a further
 * decDef on each use, and Aurelia's and Noctara's attack gains are asked for at each death they
 * react to, with no round count to end them. Giving one of these a limited duration means adding a
 * value to its list and a matching parameter to its function.
 */
const { REST_OF_BATTLE, self, strike } = e;

/**
 * Quilla wraps soulHarmStrike in ifAlive because the strike before it may already have killed the
 * target. Her onPostDeath skill lowers enemy hit for sure, but rolls p before soulStand, so only
 * the second part depends on chance. Many lists hold several equal durations on purpose separate:
 * Pale Wolf's first skill has three 2s after the target count, for stun, decDef and addAtk.
 * Drakara's last list gives rounds after attack, crit and dmgRed, but before v for flameMark, so
 * the order there is n, r, v: 2 enemies, 3 rounds, then the strength. Seris's third skill returns
 * a bonus and a new basic attack together.
 */
export const undeadHunters: HeroSkills = {
  // Rotclaw Ghoul
  1401: [
    A.skillRayGreenBurst1,
    [[2, 0.9, 0.3, 2], (n, d, v, r) => [strike(e.randomEnemies(n), d, e.poison(r, e.attackDamage(v)))]],
    [[0.1, 0.05], (a, b) => [e.attackBonusEffect(a), e.critBonusEffect(b)]],
  ],
  // Aurelia
  1402: [
    A.skillExplosiveBloodyBurst2,
    [
      [2, byLevel(1.5, 2.2), byLevel(0.4, 0.7), 2],
      (n, d, v, r) => [strike(e.randomBackEnemies(n), d, e.bleed(r, e.attackDamage(v)))],
    ],
    [[byLevel(0.1, 0.25), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.dmgCritBonusEffect(b)]],
    [[byLevel(0.1, 0.25)], (v) => [e.onOwnDamage(self(e.damageHeal(v)))]],
    [[byLevel(0.05, 0.15)], (v) => [e.onEnemyDeath(self(e.addAtk(REST_OF_BATTLE, v)))]],
  ],
  // Ossira
  1403: [
    A.skillExplosiveArrowCut,
    [
      [2, byLevel(1.6, 2.8), byLevel(0.2, 0.4), 1, byLevel(0.5, 1)],
      (n, d, p, r, more) => [
        strike(
          e.randomEnemies(n),
          d,
          e.withProb(p, e.stun(r)),
          e.ifCond(e.condClassType(ClassType.mage), e.attackDamage(more)),
        ),
      ],
    ],
    [[byLevel(0.1, 0.25), byLevel(0.05, 0.15)], (a, b) => [e.attackBonusEffect(a), e.critBonusEffect(b)]],
    [
      [1, byLevel(1.1, 1.6), byLevel(0.05, 0.1)],
      (n, d, v) => [e.replaceBasicEffect(strike(e.lowestHpEnemies(n), d, e.decDef(REST_OF_BATTLE, v)))],
    ],
    [
      [0.5, byLevel(0.2, 0.4), byLevel(0.1, 0.2), byLevel(0.2, 0.4), 3],
      (share, attack, crit, critDmg, r) => [
        e.onHpAtMost(share, self(e.addAtk(r, attack), e.addCrit(r, crit), e.addDmgCrit(r, critDmg))),
      ],
    ],
  ],
  // Pale Wolf
  1404: [
    A.skillExplosiveCyanBurst,
    [
      [2, byLevel(1.7, 3), byLevel(0.25, 0.45), 2, byLevel(0.15, 0.3), 2, byLevel(0.2, 0.4), 2],
      (n, d, p, r, defense, defenseRounds, attack, attackRounds) => [
        strike(e.randomBackEnemies(n), d, e.withProb(p, e.stun(r)), e.decDef(defenseRounds, defense)),
        self(e.addAtk(attackRounds, attack)),
      ],
    ],
    [
      [byLevel(0.15, 0.3), byLevel(0.1, 0.2)],
      (a, b) => [e.attackBonusEffect(a), e.expertiseBonusEffect(b), e.buffTypeImmunity([BuffType.frozen])],
    ],
    [
      [byLevel(0.2, 0.35), 1, byLevel(0.15, 0.3), 2],
      (p, r, v, critRounds) => [
        e.onOwnCrit(
          e.actEffect(e.aliveTarget(), e.withProb(p, e.stun(r))),
          self(e.addDmgCrit(critRounds, v)),
        ),
      ],
    ],
    [
      [0.5, 3, byLevel(0.6, 1.2), 3],
      (share, n, v, r) => [
        e.onHpAtMost(share, e.actEffect(e.randomBackEnemies(n), e.poison(r, e.attackDamage(v)))),
      ],
    ],
  ],
  // Brim
  1405: [
    A.skillFallFireball,
    [
      [3, byLevel(1.3, 2.3), byLevel(0.6, 0.7, 0.9), byLevel(0.4, 0.7), 2, byLevel(0.1, 0.2), 2],
      (n, d, p, burning, r, crit, critRounds) => [
        strike(e.randomEnemies(n), d, e.withProb(p, e.burn(r, e.attackDamage(burning)))),
        self(e.addCrit(critRounds, crit)),
      ],
    ],
    [
      [1, byLevel(1, 1.5), byLevel(0.2, 0.4), 2, byLevel(0.1, 0.2), 2],
      (n, d, burning, r, defense, defenseRounds) => [
        e.replaceBasicEffect(
          strike(
            e.lowestHpEnemies(n),
            d,
            e.burn(r, e.attackDamage(burning)),
            e.decDef(defenseRounds, defense),
          ),
        ),
      ],
    ],
    [[byLevel(0.15, 0.3), byLevel(0.1, 0.25)], (a, b) => [e.attackBonusEffect(a), e.dmgCritBonusEffect(b)]],
    [[byLevel(0.3, 0.6)], (v) => [e.onEnemyDeath(self(e.attackHeal(v)))]],
  ],
  // Drakara
  1406: [
    A.skillRangedPhoenixBurst,
    [
      [3, byLevel(1.8, 3.2), 2, byLevel(0.15, 0.3)],
      (n, d, r, v) => [strike(e.lowestHpEnemies(n), d, e.flameMark(r, v))],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.critBonusEffect(b)]],
    [
      [1, byLevel(1.2, 1.8), 2, byLevel(0.1, 0.2)],
      (n, d, r, v) => [e.replaceBasicEffect(strike(e.lowestHpEnemies(n), d, e.flameMark(r, v)))],
    ],
    [
      [byLevel(0.2, 0.4), 3, byLevel(0.1, 0.2), 3, 2, 3, byLevel(0.1, 0.2), byLevel(0.15, 0.3), 3],
      (attack, attackRounds, crit, critRounds, n, r, v, dmgRed, dmgRedRounds) => [
        e.onBattleStart([
          self(e.addAtk(attackRounds, attack), e.addCrit(critRounds, crit)),
          e.actEffect(e.randomEnemies(n), e.flameMark(r, v)),
          self(e.addDmgRed(dmgRedRounds, dmgRed)),
        ]),
      ],
    ],
  ],
  // Noctara
  1501: [
    A.skillFallArrowRain,
    [[0.8, 0.1, 2], (d, v, r) => [strike(e.enemiesByPosition(), d, e.decSpeed(r, v))]],
    [[0.15, 0.1], (a, b) => [e.attackBonusEffect(a), e.expertiseBonusEffect(b)]],
    [[0.12], (v) => [e.onAllyDeath(self(e.addAtk(REST_OF_BATTLE, v)))]],
  ],
  // Crypt Beetle
  1502: [
    A.skillRayGreenBurst2,
    [[1.3, 0.35, 2], (d, p, r) => [strike(e.frontEnemies(), d, e.withProb(p, e.silence(r)))]],
    [[0.15, 1], (p, r) => [e.onOwnBasicHit(e.withProb(p, e.actEffect(e.aliveTarget(), e.stun(r))))]],
    [
      [0.2, 0.15],
      (a, b) => [e.healthBonusEffect(a), e.defenseBonusEffect(b), e.buffTypeImmunity([BuffType.poison])],
    ],
  ],
  // Nyx
  1503: [
    A.skillRayHeavyLightning,
    [
      [3, byLevel(1.2, 2.2), byLevel(0.2, 0.3), 1, byLevel(0.3, 0.6), 2],
      (n, d, p, r, burning, burningRounds) => [
        strike(
          e.randomEnemies(n),
          d,
          e.withProb(p, e.stun(r)),
          e.burn(burningRounds, e.attackDamage(burning)),
        ),
      ],
    ],
    [
      [byLevel(0.2, 0.35), 1],
      (p, r) => [e.onOwnBasicHit(e.withProb(p, e.actEffect(e.aliveTarget(), e.stun(r))))],
    ],
    [
      [byLevel(0.2, 0.4)],
      (v) => [e.ifCond(e.condHasBuff(BuffType.stun, e.selectTarget()), e.damageBonusEffect(v))],
    ],
    [[byLevel(0.15, 0.3), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.critBonusEffect(b)]],
  ],
  // Seris
  1504: [
    A.skillRayPurpleThunder3,
    [
      [byLevel(1.3, 2.4), byLevel(0.2, 0.35), 2, byLevel(0.15, 0.3), 2],
      (d, p, r, v, defenseRounds) => [
        strike(e.backEnemies(), d, e.withProb(p, e.petrify(r)), e.decDef(defenseRounds, v)),
      ],
    ],
    [[byLevel(0.15, 0.3), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.expertiseBonusEffect(b)]],
    [
      [byLevel(0.2, 0.4), byLevel(0.6, 1), byLevel(0.1, 0.15), 1],
      (more, d, p, r) => [
        e.ifCond(e.condHasBuff(BuffType.petrify, e.selectTarget()), e.damageBonusEffect(more)),
        e.replaceBasicEffect(strike(e.backEnemies(), d, e.withProb(p, e.petrify(r)))),
      ],
    ],
    [[0.5, byLevel(0.2, 0.35), 3], (share, v, r) => [e.onHpAtMost(share, self(e.addCrit(r, v)))]],
  ],
  // Quilla
  1505: [
    A.skillExplosivePurpleBurst,
    [
      [3, byLevel(2, 3.6), byLevel(0.05, 0.15), 2, 2, byLevel(0.04, 0.08), 15, byLevel(0.2, 0.4)],
      (n, d, attack, attackRounds, r, share, limit, v) => [
        strike(
          e.randomEnemies(n),
          d,
          e.decAtk(attackRounds, attack),
          e.ifAlive(e.soulHarmStrike(r, share, limit, v)),
        ),
      ],
    ],
    [[byLevel(0.2, 0.35), byLevel(10, 25)], (a, b) => [e.attackBonusEffect(a), e.speedFlatEffect(b)]],
    [
      [byLevel(0.1, 0.2), 2, byLevel(0.5, 1), 0.5],
      (less, r, p, factor) => [
        e.onPostDeath(
          e.actEffect(e.enemiesByPosition(), e.decHit(r, less)),
          e.withProb(p, self(e.soulStand(REST_OF_BATTLE, factor))),
        ),
      ],
    ],
    [
      [2, byLevel(0.4, 0.8), 2, byLevel(0.03, 0.06), 10, byLevel(0.1, 0.2)],
      (n, d, r, share, limit, v) => [
        e.onBattleStart(strike(e.randomEnemies(n), d, e.ifAlive(e.soulHarmStrike(r, share, limit, v)))),
      ],
    ],
  ],
};
