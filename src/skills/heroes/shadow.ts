/*
 * Builds two separate skill tables, one for heroes 5101 to 5205 and one for heroes 5301 to 5503;
 * no id is in both. In each, an id leads to an animation and then three or four skills, where a
 * skill is a value list plus a function that gets the values by position and returns effects. The
 * first skill acts directly on the units its selectors pick. The others add bonuses, swap the
 * basic attack through replaceBasicEffect, or wait for a trigger. The tables share the constants
 * and helpers taken from the effects module but keep no state between them.
 */
import { BuffType, ClassType } from '@/proto-enums';
import { AnimSet as A } from '../anim-set';
import * as e from '../effects';
import { type HeroSkills, byLevel } from './hero-skill';

/**
 * The buff class groups are passed in two ways. clearBuffClasses takes the group as one argument,
 * with an optional count after it: Corax's basic attack passes BENEFITS with a count of 1, while
 * his half-health skill passes e.HARMS with no count. condBuffClass takes separate arguments, so
 * Grunk's last skill has to spread CONTROL into it. REST_OF_BATTLE stands in the duration position
 * of darkPower and deathMark. These names are read once at load, so the effects module must be
 * ready before this one runs.
 */
const { BENEFITS, CONTROL, REST_OF_BATTLE, self, strike } = e;

/**
 * Grunk's heal hangs on onPreAddBuff and needs both parts of condAllOf: the holder condition and a
 * buff of a CONTROL class. Without condIsHolder, buffs meant for other units could set it off too.
 * Shadow Drake's 0.4 chance is written inside the function, so changing the value list does not
 * alter it. Corax's first skill has two durations that are both 2 but come from separate values: r
 * goes to shadowAbsorb and hitRounds to decHit, so each can change alone. Hexara's [3, 1.3, 2,
 * 0.2, 0.2] ends in shrink(2, 0.2, 0.2), with taken before dealt.
 */
export const shadowWarriorsAndMages: HeroSkills = {
  // Grunk
  5101: [
    A.skillExplosiveLavaBurst,
    [
      [2, byLevel(1.5, 2.8), 3, byLevel(0.15, 0.3)],
      (n, d, r, v) => [strike(e.randomEnemies(n), d, e.trollMark(r, v))],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.05, 0.15)], (a, b) => [e.healthBonusEffect(a), e.blockBonusEffect(b)]],
    [
      [2, byLevel(0.1, 0.2), 3],
      (r, v, stacks) => [e.onDamaged(e.actEffect(e.aliveActor(), e.trollCurse(r, v, stacks)))],
    ],
    [
      [byLevel(0.08, 0.15)],
      (v) => [
        e.onPreAddBuff(
          e.ifCond(e.condAllOf(e.condIsHolder(), e.condBuffClass(...CONTROL)), self(e.maxHpHeal(v))),
        ),
      ],
    ],
  ],
  // Shadow Drake
  5102: [
    A.skillRangedPurpleBurst,
    [
      [byLevel(1.8, 3.3), 3, byLevel(0.05, 0.1), byLevel(0.05, 0.1), 4],
      (d, r, immunity, dmgRed, stacks) => [
        strike(e.enemiesByPosition(), d),
        self(e.darkScale(r, immunity, dmgRed, stacks)),
      ],
    ],
    [[byLevel(0.25, 0.45), byLevel(0.15, 0.3)], (a, b) => [e.healthBonusEffect(a), e.attackBonusEffect(b)]],
    [
      [2, byLevel(1, 1.5), byLevel(0.1, 0.2), 2],
      (n, d, v, r) => [e.replaceBasicEffect(strike(e.randomEnemies(n), d, e.decAtk(r, v)))],
    ],
    [
      [byLevel(0.4, 0.8), byLevel(20, 50)],
      (health, energy) => [
        e.onDamaged(
          e.withProb(0.4, e.actEffect(e.selectTarget(), e.darkPower(REST_OF_BATTLE, health, energy))),
        ),
      ],
    ],
  ],
  // Raven Sorcerer
  5201: [
    A.skillExplosivePurpleWind,
    [[2, 1.2, 0.15, 2], (n, d, v, r) => [strike(e.randomEnemies(n), d, e.decHit(r, v))]],
    [[0.1, 10], (a, b) => [e.attackBonusEffect(a), e.speedFlatEffect(b)]],
    [[1, 0.5], (n, d) => [e.onEnemyDeath(strike(e.randomEnemies(n), d))]],
  ],
  // Medusa
  5202: [
    A.skillExplosivePurpleSnake,
    [[3, 1.4, 0.35, 1], (n, d, p, r) => [strike(e.randomEnemies(n), d, e.withProb(p, e.petrify(r)))]],
    [
      [0.2, 0.15],
      (a, b) => [e.attackBonusEffect(a), e.healthBonusEffect(b), e.buffTypeImmunity([BuffType.petrify])],
    ],
    [[0.2, 2], (p, r) => [e.onDamaged(e.withProb(p, e.actEffect(e.aliveActor(), e.weak(r))))]],
  ],
  // Hexara
  5203: [
    A.skillExplosiveGreenTwine,
    [
      [3, 1.3, 2, 0.2, 0.2],
      (n, d, r, taken, dealt) => [strike(e.randomEnemies(n), d, e.shrink(r, taken, dealt))],
    ],
    [[0.2, 0.1], (a, b) => [e.attackBonusEffect(a), e.defBreakBonusEffect(b)]],
    [[1, 2], (n, r) => [e.onBattleStart(e.actEffect(e.randomEnemies(n), e.polymorph(r)))]],
  ],
  // Tentacle Horror
  5204: [
    A.skillExplosiveCyanFire,
    [
      [byLevel(1, 1.9), byLevel(0.2, 0.35), 1, byLevel(0.2, 0.4)],
      (d, p, r, v) => [strike(e.enemiesByPosition(), d, e.withProb(p, e.twine(r))), self(e.attackHeal(v))],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.1, 0.2)], (a, b) => [e.healthBonusEffect(a), e.attackBonusEffect(b)]],
    [
      [byLevel(0.2, 0.4)],
      (v) => [e.ifCond(e.condHasBuff(BuffType.twine, e.selectTarget()), e.damageBonusEffect(v))],
    ],
    [
      [1, byLevel(0.1, 0.2), 2],
      (n, v, r) => [e.onRoundStart(e.actEffect(e.randomEnemies(n), e.stealDefense(r, v)))],
    ],
  ],
  // Corax
  5205: [
    A.skillFallPurpleRain,
    [
      [4, byLevel(1.8, 3.2), 2, byLevel(0.5, 1), byLevel(0.1, 0.2), 2],
      (n, d, r, absorbedShare, v, hitRounds) => [
        strike(e.randomEnemies(n), d, e.shadowAbsorb(r, absorbedShare), e.decHit(hitRounds, v)),
      ],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.1, 0.25)], (a, b) => [e.attackBonusEffect(a), e.dmgCritBonusEffect(b)]],
    [
      [2, byLevel(0.9, 1.3), byLevel(0.3, 0.5), 1],
      (n, d, p, buffs) => [
        e.replaceBasicEffect(
          strike(e.randomEnemies(n), d, e.withProb(p, e.clearBuffClasses(BENEFITS, buffs))),
        ),
      ],
    ],
    [
      [0.5, byLevel(3, 6), byLevel(0.6, 1.2)],
      (share, n, d) => [
        e.onHpAtMost(share, strike(e.randomEnemies(n), d), self(e.clearBuffClasses(e.HARMS))),
      ],
    ],
  ],
};

/**
 * Spider Princess's first skill tests for cobweb before it adds one, so the maxHpDamage part needs
 * a web from an earlier hit; with the two swapped, the new web could meet the test at once. Her
 * cobweb call takes laterLimit before later, the reverse of the value list, while withDescValues
 * gets the four numbers in list order. Riven uses actEffect because strike takes a plain damage
 * factor and leaves no place for critDamage. Azrael's 20 energy is fixed in the function, not in
 * the value list. Wraithan's 3 appears three times, as enemies, rounds and allies.
 */
export const shadowPriestsAndHunters: HeroSkills = {
  // Noctis
  5301: [
    A.skillFallPurpleShield,
    [
      [byLevel(0.8, 1.3), 2, 2, byLevel(0.3, 0.5)],
      (d, n, r, v) => [strike(e.frontEnemies(), d), e.actEffect(e.lowestHpAllies(n), e.shadowShelter(r, v))],
    ],
    [[byLevel(0.1, 0.25), byLevel(0.1, 0.2)], (a, b) => [e.healthBonusEffect(a), e.healBonusEffect(b)]],
    [[1, byLevel(0.4, 0.7)], (n, v) => [e.onRoundEnd(e.actEffect(e.lowestHpAllies(n), e.attackHeal(v)))]],
    [[byLevel(0.15, 0.3), 2], (v, r) => [e.onOwnDeath(e.actEffect(e.alliesByPosition(), e.addDmgRed(r, v)))]],
  ],
  // Wraithan
  5302: [
    A.skillExplosivePurplePillar,
    [
      [3, byLevel(1.4, 2.5), 3, byLevel(0.1, 0.2), 12, 3, byLevel(1, 2)],
      (n, d, r, share, limit, allies, v) => [
        strike(e.randomEnemies(n), d),
        self(e.darkSoul(r, share, limit)),
        e.actEffect(e.lowestHpAllies(allies), e.attackHeal(v)),
      ],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.15, 0.3)], (a, b) => [e.healthBonusEffect(a), e.healBonusEffect(b)]],
    [
      [1, byLevel(0.9, 1.3), byLevel(0.2, 0.4), 2],
      (n, d, v, r) => [e.replaceBasicEffect(strike(e.highestHpEnemies(n), d, e.decHealTaken(r, v)))],
    ],
    [
      [byLevel(0.2, 0.4), byLevel(20, 40)],
      (v, energy) => [
        e.onAllyDeath(e.actEffect(e.alliesByPosition(), e.attackHeal(v)), self(e.energyEffect(energy))),
      ],
    ],
  ],
  // Spider Princess
  5401: [
    A.skillExplosiveGreenMist,
    [
      [3, byLevel(2, 3.6), 2, byLevel(0.05, 0.1), 10, byLevel(0.2, 0.4), 15],
      (n, d, r, share, limit, later, laterLimit) => [
        strike(
          e.randomEnemies(n),
          d,
          e.ifCond(e.condHasBuff(BuffType.cobweb), e.maxHpDamage(share, limit)),
          e.withDescValues(e.cobweb(r, laterLimit, later), share, limit, later, laterLimit),
        ),
      ],
    ],
    [
      [byLevel(0.25, 0.45), byLevel(0.15, 0.3)],
      (a, b) => [e.attackBonusEffect(a), e.critBonusEffect(b), e.buffTypeImmunity([BuffType.poison])],
    ],
    [
      [2, byLevel(1, 1.5), byLevel(0.4, 0.8), 2],
      (n, d, v, r) => [e.replaceBasicEffect(strike(e.randomEnemies(n), d, e.poison(r, e.attackDamage(v))))],
    ],
    [
      [byLevel(0.3, 0.6), byLevel(0.15, 0.3), 1],
      (more, p, r) => [
        e.ifCond(e.condHasBuff(BuffType.poison, e.selectTarget()), e.damageBonusEffect(more)),
        e.onDamaged(e.withProb(p, e.actEffect(e.aliveActor(), e.twine(r)))),
      ],
    ],
  ],
  // Riven
  5501: [
    A.skillExplosivePurpleSword,
    [
      [1, byLevel(4, 7), byLevel(0.2, 0.35), 2],
      (n, d, v, r) => [e.actEffect(e.lowestHpEnemies(n), e.critDamage(d), e.decDef(r, v))],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.1, 0.25)], (a, b) => [e.attackBonusEffect(a), e.dmgCritBonusEffect(b)]],
    [
      [1, byLevel(1.1, 1.7), byLevel(0.2, 0.4)],
      (n, d, v) => [e.replaceBasicEffect(strike(e.lowestHpEnemies(n), d), self(e.damageHeal(v)))],
    ],
    [
      [byLevel(0.3, 0.5), 2, byLevel(0.8, 1.4)],
      (p, n, d) => [e.onOwnCrit(e.withProb(p, strike(e.lowestHpEnemies(n), d)))],
    ],
  ],
  // Azrael
  5502: [
    A.skillRayPurpleThunder3,
    [
      [3, byLevel(1.8, 3.2), 2, byLevel(1.5, 3), byLevel(0.1, 0.2), 2],
      (n, d, stacks, share, v, r) => [
        strike(e.randomEnemies(n), d, e.deathMark(REST_OF_BATTLE, stacks, share), e.decHealTaken(r, v)),
      ],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.expertiseBonusEffect(b)]],
    [
      [1, byLevel(1, 1.5), byLevel(0.3, 0.5), 2, byLevel(1, 2)],
      (n, d, p, stacks, share) => [
        e.replaceBasicEffect(
          strike(e.randomBackEnemies(n), d, e.withProb(p, e.deathMark(REST_OF_BATTLE, stacks, share))),
        ),
      ],
    ],
    [[byLevel(0.15, 0.3)], (v) => [e.onEnemyDeath(self(e.maxHpHeal(v), e.energyEffect(20)))]],
  ],
  // Umbrad
  5503: [
    A.skillExplosivePurpleBurst,
    [
      [3, byLevel(2.2, 4), 3, byLevel(0.06, 0.12), 15],
      (n, d, r, share, limit) => [strike(e.highestHpEnemies(n), d, e.revengeMark(r, share, limit))],
    ],
    [[byLevel(0.25, 0.45), byLevel(0.15, 0.3)], (a, b) => [e.attackBonusEffect(a), e.critBonusEffect(b)]],
    [
      [2, byLevel(1.1, 1.6), byLevel(0.3, 0.5), 1],
      (n, d, p, r) => [e.replaceBasicEffect(strike(e.randomBackEnemies(n), d, e.withProb(p, e.silence(r))))],
    ],
    [
      [byLevel(0.15, 0.3), byLevel(0.3, 0.6)],
      (more, v) => [
        e.ifCond(e.condClassType(ClassType.priest, e.selectTarget()), e.damageBonusEffect(more)),
        e.onEnemyDeath(self(e.attackHeal(v))),
      ],
    ],
  ],
};
