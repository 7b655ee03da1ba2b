/*
 * Defines the skills of heroes 6101 to 6502 in two tables, one for ids 61xx and 62xx and one for
 * 63xx to 65xx. Both use the same scheme: numbers resolved for a level go into a builder, which
 * returns the effects for that skill. Many builders combine damage to enemies with healing, buffs
 * or the removal of harmful effects on allies, so a single value list often feeds two groups of
 * targets. Other skills wait for an event, and the effects passed to the trigger describe what
 * happens then.
 */
import { AnimSet as A } from '../anim-set';
import * as e from '../effects';
import { type HeroSkills, byLevel } from './hero-skill';

/**
 * `CONTROL` and `HARMS` choose which buff classes `clearBuffClasses` removes. Solon passes `HARMS`
 * with a second argument of 1, 2 or 3 by level, while Kane and Gareth pass `CONTROL` without one.
 * `REST_OF_BATTLE` replaces a number of rounds in Kane's marks and in some of Oriana's effects, so
 * those durations do not appear in the value lists.
 */
const { CONTROL, HARMS, REST_OF_BATTLE, self, strike } = e;

/**
 * Kane's chance is given as three values because the midpoint of 0 and 0.5 would be 0.25, not the
 * listed 0.3. At level 2 his strike adds one mark of 0.9 outright and another of 0.9 with a chance
 * of 0.3; at level 1 the second chance is 0. Brackets decide what a chance covers: in Valor's
 * block reaction `withProb` holds only `judgePower`, so the heal beside it does not depend on that
 * roll. Celeste's replaced basic attack keeps both the strike and the ally buff inside one
 * `replaceBasicEffect`, since the two together form the new attack.
 */
export const lightWarriorsAndMages: HeroSkills = {
  // Stonehound
  6101: [
    A.skillExplosiveGoldBurst9,
    [[1.3, 0.2, 2], (d, v, r) => [strike(e.frontEnemies(), d), self(e.addDef(r, v))]],
    [[0.25, 0.15], (a, b) => [e.healthBonusEffect(a), e.defenseBonusEffect(b)]],
    [[0.25, 0.7], (p, d) => [e.onAllyDamaged(e.withProb(p, strike(e.aliveActor(), d)))]],
  ],
  // Kane
  6102: [
    A.skillExplosiveGoldPillar2,
    [
      [byLevel(1.4, 2.5), byLevel(0.6, 1.2), byLevel(0, 0.3, 0.5), byLevel(0.6, 1.2), byLevel(0.1, 0.2), 2],
      (d, share, p, more, immunity, r) => [
        strike(
          e.enemiesByPosition(),
          d,
          e.critMark(REST_OF_BATTLE, share),
          e.withProb(p, e.critMark(REST_OF_BATTLE, more)),
        ),
        self(e.addCtrlImmunity(r, immunity)),
      ],
    ],
    [[byLevel(0.15, 0.3), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.healthBonusEffect(b)]],
    [[byLevel(0.1, 0.2), 2], (v, r) => [e.onOwnCrit(e.actEffect(e.frontAllies(), e.addCrit(r, v)))]],
    [
      [0.5, byLevel(0.3, 0.6)],
      (share, v) => [e.onHpAtMost(share, self(e.clearBuffClasses(CONTROL), e.attackHeal(v)))],
    ],
  ],
  // Valor
  6103: [
    A.skillExplosiveGoldSwordBurst,
    [
      [4, byLevel(2.7, 5), 2, byLevel(0.2, 0.4), 2],
      (n, d, r, v, attackRounds) => [
        strike(e.randomEnemies(n), d, e.judgePower(r)),
        self(e.addAtk(attackRounds, v)),
      ],
    ],
    [[byLevel(0.25, 0.45), byLevel(0.15, 0.3)], (a, b) => [e.healthBonusEffect(a), e.attackBonusEffect(b)]],
    [
      [2, byLevel(1.2, 1.8), byLevel(0.3, 0.6), 2],
      (n, d, p, r) => [e.replaceBasicEffect(strike(e.randomEnemies(n), d, e.withProb(p, e.judgePower(r))))],
    ],
    [
      [byLevel(0.25, 0.5), 2, byLevel(0.3, 0.6)],
      (p, r, v) => [
        e.onBlock(e.withProb(p, e.actEffect(e.aliveActor(), e.judgePower(r))), self(e.attackHeal(v))),
      ],
    ],
  ],
  // Holy Spirit
  6201: [
    A.skillFallGoldRain,
    [
      [3, byLevel(1.2, 1.8), byLevel(0.2, 0.35), 1],
      (n, d, p, r) => [strike(e.randomEnemies(n), d, e.withProb(p, e.stun(r)))],
    ],
    [[byLevel(0.1, 0.25), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.healBonusEffect(b)]],
    [[byLevel(0.1, 0.2), byLevel(5, 15)], (a, b) => [e.healthBonusEffect(a), e.speedFlatEffect(b)]],
    [[byLevel(0.3, 0.8)], (v) => [e.onOwnDeath(e.actEffect(e.alliesByPosition(), e.attackHeal(v)))]],
  ],
  // Celeste
  6202: [
    A.skillRayHeavyLightning,
    [
      [4, byLevel(1.5, 2.6), 3, byLevel(0.05, 0.1), 8],
      (n, d, r, share, limit) => [strike(e.randomEnemies(n), d, e.balanceMark(r, share, limit))],
    ],
    [[byLevel(0.25, 0.45), byLevel(0.15, 0.3)], (a, b) => [e.attackBonusEffect(a), e.dmgCritBonusEffect(b)]],
    [
      [2, byLevel(1, 1.5), 1, byLevel(0.1, 0.2), 2],
      (n, d, allies, v, r) => [
        e.replaceBasicEffect(
          strike(e.randomEnemies(n), d),
          e.actEffect(e.randomAllies(allies), e.addAtk(r, v)),
        ),
      ],
    ],
    [
      [2, byLevel(0.4, 0.7), byLevel(0.1, 0.2), 2],
      (n, d, v, r) => [e.onRoundStart(strike(e.highestHpEnemies(n), d, e.decAtk(r, v)))],
    ],
  ],
};

/**
 * Counts stay whole because a pair of integers has its midpoint rounded to an integer. Gareth's
 * `byLevel(1, 2)` heals 1, 2 and 2 allies, and Oriana's stacks follow the same steps. Her active
 * skill has no strike: at level 2 it puts `charging(REST_OF_BATTLE, 2.05)` and her bonuses on
 * `aliveActor()`, then repeats `lightArrow(3, 0.6)` 2 times. Her eight values include separate
 * rounds for attack, hit and arrows, so check the order when you add one. The arrows of her last
 * skill use a fixed 0.6 outside the value list and are wrapped in `withoutDesc`.
 */
export const lightPriestsAndHunters: HeroSkills = {
  // Rosara
  6301: [
    A.skillExplosiveGoldBurst1,
    [
      [2, 1.1, 3, 1.2],
      (n, d, allies, v) => [
        strike(e.randomEnemies(n), d),
        e.actEffect(e.lowestHpAllies(allies), e.attackHeal(v)),
      ],
    ],
    [[0.2, 0.15], (a, b) => [e.healthBonusEffect(a), e.healBonusEffect(b)]],
    [[0.15, 3], (v, r) => [e.onBattleStart(e.actEffect(e.backAllies(), e.addHealTaken(r, v)))]],
  ],
  // Solon
  6302: [
    A.skillExplosiveGoldPillar1,
    [
      [byLevel(0.6, 1.1), byLevel(0.6, 1.1), byLevel(1, 3)],
      (d, v, n) => [
        strike(e.enemiesByPosition(), d),
        e.actEffect(e.alliesByPosition(), e.attackHeal(v), e.clearBuffClasses(HARMS, n)),
      ],
    ],
    [[byLevel(0.15, 0.3), byLevel(0.1, 0.25)], (a, b) => [e.healthBonusEffect(a), e.healBonusEffect(b)]],
    [[1, byLevel(10, 25)], (n, v) => [e.afterOwnBasic(e.actEffect(e.randomAllies(n), e.energyEffect(v)))]],
    [
      [byLevel(0.15, 0.3), 2],
      (v, r) => [e.onAllyDeath(e.actEffect(e.alliesByPosition(), e.addDmgRed(r, v), e.addDef(r, v)))],
    ],
  ],
  // Gareth
  6303: [
    A.skillRangedGoldFistBurst,
    [
      [byLevel(1, 1.8), byLevel(0.15, 0.3), 2, byLevel(0.7, 1.3)],
      (d, v, r, healing) => [
        strike(e.frontEnemies(), d, e.decAtk(r, v)),
        e.actEffect(e.alliesByPosition(), e.attackHeal(healing)),
      ],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.15, 0.3)], (a, b) => [e.healthBonusEffect(a), e.defenseBonusEffect(b)]],
    [
      [byLevel(1, 2), byLevel(0.5, 1)],
      (n, v) => [e.onBlock(e.actEffect(e.lowestHpAllies(n), e.attackHeal(v)))],
    ],
    [
      [0.5, byLevel(0.2, 0.4), 3],
      (share, v, r) => [
        e.onHpAtMost(
          share,
          e.actEffect(e.alliesByPosition(), e.clearBuffClasses(CONTROL), e.addDmgRed(r, v)),
        ),
      ],
    ],
  ],
  // Light Elemental
  6401: [
    A.skillExplosiveGoldBurst6,
    [[1, 1.6, 0.1, 2], (n, d, v, r) => [strike(e.lowestHpEnemies(n), d, e.decHit(r, v))]],
    [[0.2], (v) => [e.onEnemyDeath(self(e.attackHeal(v)))]],
  ],
  // Chrono Automaton
  6402: [
    A.skillRangedThunderBurst,
    [
      [3, byLevel(2.1, 3.8), byLevel(0.05, 0.1), 12, byLevel(0.25, 0.45), 1],
      (n, d, share, limit, p, r) => [
        strike(e.randomEnemies(n), d, e.currentHpDamage(share, limit), e.withProb(p, e.stun(r))),
      ],
    ],
    [
      [1, byLevel(1.1, 1.6), byLevel(0.05, 0.1), 8],
      (n, d, share, limit) => [
        e.replaceBasicEffect(strike(e.randomEnemies(n), d, e.hpLostDamage(share, limit))),
      ],
    ],
    [
      [byLevel(15, 30), byLevel(0.4, 0.8)],
      (v, d) => [e.onCritTaken(self(e.energyEffect(v)), strike(e.aliveActor(), d))],
    ],
    [[byLevel(0.2, 0.35), byLevel(20, 40)], (a, b) => [e.attackBonusEffect(a), e.speedFlatEffect(b)]],
  ],
  // Seraphine
  6501: [
    A.skillExplosiveGoldArrow,
    [
      [3, byLevel(1.7, 3), byLevel(0.25, 0.4), 1],
      (n, d, p, r) => [strike(e.randomEnemies(n), d, e.withProb(p, e.stun(r)))],
    ],
    [[1, byLevel(0.6, 1)], (n, d) => [e.onOwnCrit(strike(e.lowestHpEnemies(n), d))]],
    [[byLevel(0.2, 0.35), byLevel(0.1, 0.25)], (a, b) => [e.attackBonusEffect(a), e.critBonusEffect(b)]],
    [[byLevel(0.1, 0.2), 3], (v, r) => [e.onBattleStart(e.actEffect(e.backAllies(), e.addDmg(r, v)))]],
  ],
  // Oriana
  6502: [
    A.skillRayThunder,
    [
      [byLevel(1.5, 2.6), byLevel(0.2, 0.4), 2, byLevel(0.2, 0.35), 2, byLevel(1, 3), 3, byLevel(0.4, 0.8)],
      (d, attack, attackRounds, hit, hitRounds, stacks, r, arrow) => [
        e.actEffect(
          e.aliveActor(),
          e.charging(REST_OF_BATTLE, d),
          e.addAtk(attackRounds, attack),
          e.addHit(hitRounds, hit),
          e.repeatEffect(stacks, e.lightArrow(r, arrow)),
        ),
      ],
    ],
    [[byLevel(0.25, 0.45), byLevel(15, 30)], (a, b) => [e.attackBonusEffect(a), e.speedFlatEffect(b)]],
    [
      [byLevel(1, 2), 2, byLevel(0.5, 1)],
      (stacks, r, d) => [e.afterOwnBasic(self(e.repeatEffect(stacks, e.lightArrow(r, d))))],
    ],
    [
      [byLevel(0.2, 0.4), 1, byLevel(0.15, 0.3), 2, byLevel(1, 2)],
      (p, r, v, critRounds, stacks) => [
        e.onOwnCrit(
          e.withProb(p, e.actEffect(e.aliveTarget(), e.dazzling(r))),
          self(
            e.addDmgCrit(critRounds, v),
            e.repeatEffect(stacks, e.withoutDesc(e.lightArrow(REST_OF_BATTLE, 0.6))),
          ),
        ),
      ],
    ],
  ],
};
