/*
 * Holds the skill data for heroes 4401 to 4406 and 4501 to 4506, keyed by hero id. An entry starts
 * with an animation, and one to four skills follow, each a pair of a value list and a function
 * that turns these values into a list of effects. The values reach the function by position, so
 * list and parameters have to change together. The first skill of an entry returns its effects
 * directly, while later ones return bonuses, conditional bonuses or effects wrapped in a helper
 * such as onEnemyDeath or replaceBasicEffect. The byLevel calls run when the module loads.
 */
import { BuffType, ClassType } from '@/proto-enums';
import { AnimSet as A } from '../anim-set';
import * as e from '../effects';
import { type HeroSkills, byLevel } from './hero-skill';

/**
 * These names are read from the effects namespace while this module loads, so the effects module
 * must be evaluated first; an import cycle leading back here could break that. REST_OF_BATTLE goes
 * where other calls pass a number of rounds, as in addAtk(REST_OF_BATTLE, v) beside addAtk(r, v),
 * so it belongs in the duration position and not in the value position. HARMS is what Ihra's last
 * skill hands to clearBuffClasses when an ally dies, ahead of the attack gain in the same self
 * call.
 */
const { HARMS, REST_OF_BATTLE, self, strike } = e;

/**
 * Helpers for timed effects take the duration first, though the lists often put it last. Nerissa's
 * [1, 1.3, 0.25, 2] becomes strike(lowestHpEnemies(1), 1.3, poison(2, attackDamage(0.25))); v and
 * r are both numbers, so a swap is easy to miss. Kaelen's third skill tests the round at each
 * round start: it gives nothing in round 2 and asks for another 0.12 attack in rounds 3, 4 and
 * later. A condition inside a strike, like Ruka's check for priests, names no selector, while
 * those around a damageBonusEffect name selectTarget(). Replies to a hit use aliveActor(),
 * follow-ups to an own hit aliveTarget().
 */
export const natureHunters: HeroSkills = {
  // Nerissa
  4401: [
    A.skillExplosiveGreenMist,
    [[1, 1.3, 0.25, 2], (n, d, v, r) => [strike(e.lowestHpEnemies(n), d, e.poison(r, e.attackDamage(v)))]],
  ],
  // Kaelen
  4402: [
    A.skillExplosiveGreenLash,
    [[2, 1.4, 0.35, 2], (n, d, v, r) => [strike(e.lowestHpEnemies(n), d, e.poison(r, e.attackDamage(v)))]],
    [[0.15, 0.1], (a, b) => [e.attackBonusEffect(a), e.critBonusEffect(b)]],
    [
      [3, 0.12],
      (from, v) => [e.onRoundStart(e.ifCond(e.condRound('>=', from), self(e.addAtk(REST_OF_BATTLE, v))))],
    ],
  ],
  // Nyra
  4403: [
    A.skillExplosiveScytheBlade,
    [
      [2, byLevel(1.6, 2.3), byLevel(0.4, 0.7), 2],
      (n, d, v, r) => [strike(e.randomBackEnemies(n), d, e.bleed(r, e.attackDamage(v)))],
    ],
    [[byLevel(0.1, 0.25), byLevel(0.05, 0.15)], (a, b) => [e.attackBonusEffect(a), e.critBonusEffect(b)]],
    [[byLevel(0.2, 0.4), 2], (v, r) => [e.onEnemyDeath(self(e.addAtk(r, v)))]],
    [[0.5, byLevel(20, 50)], (share, v) => [e.onHpAtMost(share, self(e.energyEffect(v)))]],
  ],
  // Bodhi
  4404: [
    A.skillRangedGoldThunderBurst,
    [
      [1, byLevel(3.4, 6), byLevel(0.3, 0.5), 1, 1],
      (n, d, p, r, freedomRounds) => [
        strike(e.highestHpEnemies(n), d, e.withProb(p, e.tremble(r))),
        self(e.freedom(freedomRounds)),
      ],
    ],
    [[byLevel(0.1, 0.25), byLevel(0.1, 0.25)], (a, b) => [e.attackBonusEffect(a), e.healthBonusEffect(b)]],
    [[byLevel(0.3, 0.5), byLevel(0.8, 1.4)], (p, d) => [e.counter(p, strike(e.aliveActor(), d))]],
    [[byLevel(1, 3)], (n) => [e.onBattleStart(self(e.repeatEffect(n, e.resistShield(REST_OF_BATTLE))))]],
  ],
  // Lyra
  4405: [
    A.skillExplosivePurpleWind,
    [
      [3, byLevel(1.9, 3.4), byLevel(0.15, 0.3), 2],
      (n, d, v, r) => [
        e.actEffect(e.lowestHpEnemies(n), e.attackDamage(d)),
        self(e.addCrit(r, v), e.addDmgCrit(r, v)),
      ],
    ],
    [[byLevel(0.2, 0.35), byLevel(15, 30)], (a, b) => [e.attackBonusEffect(a), e.speedFlatEffect(b)]],
    [
      [2, byLevel(0.9, 1.3), byLevel(0.2, 0.4)],
      (n, d, v) => [e.replaceBasicEffect(strike(e.randomBackEnemies(n), d), self(e.damageHeal(v)))],
    ],
    [[byLevel(0.3, 0.5), 1], (v, r) => [e.onOwnCrit(self(e.submerge(r, v)))]],
  ],
  // Ruka
  4406: [
    A.skillRangedThunderSpear,
    [
      [1, byLevel(2.8, 5), byLevel(0.5, 1), 1, byLevel(0.3, 0.5)],
      (n, d, more, r, p) => [
        strike(e.lowestHpEnemies(n), d, e.ifCond(e.condClassType(ClassType.priest), e.attackDamage(more))),
        self(e.submerge(r, p)),
      ],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.1, 0.25)], (a, b) => [e.attackBonusEffect(a), e.defBreakBonusEffect(b)]],
    [
      [1, byLevel(1.3, 2), byLevel(0.15, 0.3), 2],
      (n, d, v, r) => [e.replaceBasicEffect(strike(e.lowestHpEnemies(n), d, e.decDef(r, v)))],
    ],
    [
      [1, byLevel(1, 1.8), byLevel(20, 40)],
      (n, d, v) => [e.onEnemyDeath(strike(e.lowestHpEnemies(n), d), self(e.energyEffect(v)))],
    ],
  ],
  // Owlkin
  4501: [
    A.skillFallGreenArrow,
    [[1, 1.6, 0.1, 2], (n, d, v, r) => [strike(e.randomBackEnemies(n), d, e.decDef(r, v))]],
    [[0.1, 0.1], (a, b) => [e.attackBonusEffect(a), e.expertiseBonusEffect(b)]],
  ],
  // Griffin
  4502: [
    A.skillExplosiveGoldBurst7,
    [[1.1, 10, 2], (d, v, r) => [strike(e.backEnemies(), d), self(e.addSpeed(r, v))]],
    [
      [0.15, 0.7],
      (v, share) => [e.ifCond(e.condHpPct('>=', share, e.selectTarget()), e.damageBonusEffect(v))],
    ],
  ],
  // Grove Dryad
  4503: [
    A.skillRayGreenBurst1,
    [[2, 1.3, 0.25, 1], (n, d, p, r) => [strike(e.randomEnemies(n), d, e.withProb(p, e.twine(r)))]],
    [[0.15, 0.1], (a, b) => [e.attackBonusEffect(a), e.healthBonusEffect(b)]],
    [[1, 0.4], (n, v) => [e.afterOwnActive(e.actEffect(e.lowestHpAllies(n), e.attackHeal(v)))]],
  ],
  // Rowan
  4504: [
    A.skillFallArrowRain,
    [
      [byLevel(0.9, 1.7), byLevel(0.25, 0.5), 2],
      (d, v, r) => [strike(e.enemiesByPosition(), d, e.poison(r, e.attackDamage(v)))],
    ],
    [[byLevel(0.1, 0.25), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.expertiseBonusEffect(b)]],
    [
      [byLevel(0.2, 0.35), 1],
      (p, r) => [e.onOwnBasicHit(e.withProb(p, e.actEffect(e.aliveTarget(), e.twine(r))))],
    ],
    [[byLevel(0.05, 0.1)], (v) => [e.onEnemyDeath(e.actEffect(e.alliesByPosition(), e.maxHpHeal(v)))]],
  ],
  // Lina
  4505: [
    A.skillExplosiveGoldArrow,
    [
      [byLevel(3, 4, 5), byLevel(1.5, 2.6), byLevel(5, 15), 2],
      (n, d, v, r) => [strike(e.randomEnemies(n), d, e.decSpeedFlat(r, v))],
    ],
    [[byLevel(0.1, 0.25), byLevel(10, 25)], (a, b) => [e.attackBonusEffect(a), e.speedFlatEffect(b)]],
    [
      [byLevel(0.2, 0.35), byLevel(0.5, 0.9)],
      (p, d) => [e.onOwnBasicHit(e.withProb(p, strike(e.aliveTarget(), d)))],
    ],
    [[byLevel(0.1, 0.2), 2], (v, r) => [e.afterOwnActive(e.actEffect(e.backAllies(), e.addHit(r, v)))]],
  ],
  // Ihra
  4506: [
    A.skillRayThunder,
    [
      [3, byLevel(1.7, 3), 3, byLevel(0.2, 0.4), byLevel(1, 2)],
      (n, d, r, share, limit) => [strike(e.randomEnemies(n), d, e.eagleMark(r, share, limit))],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.1, 0.25)], (a, b) => [e.attackBonusEffect(a), e.critBonusEffect(b)]],
    [
      [2, byLevel(1, 1.5), byLevel(0.2, 0.35), 1],
      (n, d, p, r) => [e.replaceBasicEffect(strike(e.randomEnemies(n), d, e.withProb(p, e.stun(r))))],
    ],
    [
      [byLevel(0.2, 0.4), byLevel(0.15, 0.3)],
      (more, v) => [
        e.ifCond(e.condHasBuff(BuffType.eagleMark, e.selectTarget()), e.damageBonusEffect(more)),
        e.onAllyDeath(self(e.clearBuffClasses(HARMS), e.addAtk(REST_OF_BATTLE, v))),
      ],
    ],
  ],
};
