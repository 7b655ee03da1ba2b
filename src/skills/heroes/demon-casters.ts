/*
 * Declares the skills of heroes 3201 to 3207 and 3301 to 3304 as data. After the animation set,
 * each pair holds the numbers and the builder that receives them by position and returns effect
 * nodes. Attacks are paired with support in many entries: a strike on enemies is followed by a
 * separate actEffect with its own target selector for allies, since effects listed inside the
 * strike go to the enemies it hits. Reactions use the trigger helpers, and permanent bonuses stand
 * in the list without one.
 */
import { BuffType } from '@/proto-enums';
import { AnimSet as A } from '../anim-set';
import * as e from '../effects';
import { type HeroSkills, byLevel } from './hero-skill';

/**
 * BENEFITS is what hero 3204 strips from enemies, with `buffs` as the second argument to cap how
 * many, whereas hero 3303 clears HARMS from allies with the same helper. Passing the wrong list
 * would turn the skill against its purpose without a type error if both have the same type. `self`
 * fits effects on the skill's owner, such as the health cost of hero 3207, which must not land on
 * the enemies of the strike before it.
 */
const { BENEFITS, self, strike } = e;

/**
 * Hero 3207 revives through onOwnDeath with a condition array. Its condTrigCount('<', 1) is joined
 * to the test that the hero is the one who died, which keeps the revival to a single time; without
 * it each death would bring the hero back. The health cost of that hero falls from 0.1 to 0.05, so
 * the smaller second number is an improvement. Energy loss is energyEffect with a minus sign: 5 in
 * hero 3204 becomes -5. One number can feed two effects, as `v` does in shrink(r, v, v) of hero
 * 3303 and in the damage reduction and attack of hero 3304.
 */
export const demonCasters: HeroSkills = {
  // Hellfire Imp
  3201: [
    A.skillExplosiveGoldBurst3,
    [[2, 0.9, 0.2, 2], (n, d, v, r) => [strike(e.randomEnemies(n), d, e.burn(r, e.attackDamage(v)))]],
  ],
  // Balor
  3202: [
    A.skillFallFireball,
    [[1.2, 0.1, 2], (d, v, r) => [strike(e.frontEnemies(), d, e.decDef(r, v))]],
    [[0.3], (d) => [e.onCritTaken(strike(e.aliveActor(), d))]],
  ],
  // Solarian
  3203: [
    A.skillRangedPhoenixBurst,
    [
      [3, byLevel(1.3, 1.9), byLevel(0.4, 0.7)],
      (n, d, more) => [
        strike(e.randomEnemies(n), d, e.ifCond(e.condHasBuff(BuffType.burn), e.attackDamage(more))),
      ],
    ],
    [[byLevel(0.1, 0.25), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.critBonusEffect(b)]],
    [
      [byLevel(0.3, 0.5), byLevel(0.2, 0.4), 2],
      (p, v, r) => [
        e.onOwnBasicHit(e.withProb(p, e.actEffect(e.aliveTarget(), e.burn(r, e.attackDamage(v))))),
      ],
    ],
    [[byLevel(15, 35)], (v) => [e.onBattleStart(self(e.energyEffect(v)))]],
  ],
  // Abyssion
  3204: [
    A.skillExplosivePurpleBurst,
    [
      [byLevel(1.1, 1.6), byLevel(0.3, 0.5), byLevel(1, 2)],
      (d, p, buffs) => [strike(e.backEnemies(), d, e.withProb(p, e.clearBuffClasses(BENEFITS, buffs)))],
    ],
    [[byLevel(0.1, 0.25), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.defBreakBonusEffect(b)]],
    [[1, byLevel(5, 15)], (n, v) => [e.afterOwnBasic(e.actEffect(e.randomEnemies(n), e.energyEffect(-v)))]],
    [
      [byLevel(0.1, 0.25), 2],
      (v, r) => [e.onOwnDeath(e.actEffect(e.enemiesByPosition(), e.decHealTaken(r, v)))],
    ],
  ],
  // Flame Elemental
  3205: [
    A.skillExplosiveFlamePillar,
    [
      [byLevel(0.9, 1.7), byLevel(0.3, 0.6), 2],
      (d, burning, r) => [strike(e.enemiesByPosition(), d, e.burn(r, e.attackDamage(burning)))],
    ],
    [
      [byLevel(0.1, 0.25), byLevel(0.1, 0.2)],
      (a, b) => [e.attackBonusEffect(a), e.healthBonusEffect(b), e.buffTypeImmunity([BuffType.burn])],
    ],
    [
      [byLevel(0.15, 0.35)],
      (v) => [e.ifCond(e.condHasBuff(BuffType.burn, e.selectTarget()), e.damageBonusEffect(v))],
    ],
    [
      [byLevel(0.3, 0.6), 2],
      (v, r) => [e.onBattleStart(e.actEffect(e.frontEnemies(), e.burn(r, e.attackDamage(v))))],
    ],
  ],
  // Hexor
  3206: [
    A.skillRangedPurpleBurst,
    [
      [3, byLevel(1.7, 3), 2, byLevel(0.8, 1.6), byLevel(0.1, 0.2), 2],
      (n, d, r, share, v, defenseRounds) => [
        strike(e.randomEnemies(n), d, e.roundMark(r, share), e.decDef(defenseRounds, v)),
      ],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.dmgCritBonusEffect(b)]],
    [
      [1, byLevel(1, 1.4), byLevel(0.05, 0.1), 10],
      (n, d, share, limit) => [
        e.replaceBasicEffect(strike(e.randomBackEnemies(n), d, e.maxHpDamage(share, limit))),
      ],
    ],
    [
      [byLevel(0.2, 0.35), 1],
      (p, r) => [e.onDamaged(e.withProb(p, e.actEffect(e.aliveActor(), e.silence(r))))],
    ],
  ],
  // Lirael
  3207: [
    A.skillRayBloodyBurst,
    [
      [3, byLevel(1.9, 3.4), byLevel(0.1, 0.05), 2, byLevel(0.8, 1.6)],
      (n, d, healthCost, allies, v) => [
        strike(e.randomEnemies(n), d),
        self(e.decHealthEffect(healthCost)),
        e.actEffect(e.lowestHpAllies(allies), e.attackHeal(v)),
      ],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.1, 0.25)], (a, b) => [e.attackBonusEffect(a), e.healthBonusEffect(b)]],
    [
      [2, byLevel(0.8, 1.2), byLevel(0.2, 0.4)],
      (n, d, v) => [e.replaceBasicEffect(strike(e.randomEnemies(n), d), self(e.damageHeal(v)))],
    ],
    [
      [byLevel(0.3, 0.5)],
      (v) => [e.onOwnDeath([e.condTrigCount('<', 1)], e.actEffect(e.selectSubject(), e.reviveEffect(v)))],
    ],
  ],
  // Vexara
  3301: [
    A.skillExplosiveBloodyBurst2,
    [
      [1, 1.3, 2, 1.1],
      (n, d, allies, v) => [
        strike(e.highestHpEnemies(n), d),
        e.actEffect(e.lowestHpAllies(allies), e.attackHeal(v)),
      ],
    ],
    [[0.15, 0.1], (a, b) => [e.healthBonusEffect(a), e.healBonusEffect(b)]],
    [[1, 0.3], (n, v) => [e.onEnemyDeath(e.actEffect(e.lowestHpAllies(n), e.maxHpHeal(v)))]],
  ],
  // Morgath
  3302: [
    A.skillFallPurpleShield,
    [
      [byLevel(0.9, 1.3), 2, byLevel(0.8, 1.3), 2],
      (d, allies, v, r) => [
        strike(e.frontEnemies(), d),
        e.actEffect(e.lowestHpAllies(allies), e.hotAtk(r, v)),
      ],
    ],
    [[byLevel(0.1, 0.25), byLevel(0.1, 0.2)], (a, b) => [e.healthBonusEffect(a), e.defenseBonusEffect(b)]],
    [
      [byLevel(0.1, 0.2), 2],
      (v, r) => [e.afterOwnActive(e.actEffect(e.enemiesByPosition(), e.decHeal(r, v)))],
    ],
    [[byLevel(0.2, 0.4)], (v) => [e.onAllyDeath(e.actEffect(e.alliesByPosition(), e.attackHeal(v)))]],
  ],
  // Grix
  3303: [
    A.skillExplosiveGreenTwine,
    [
      [3, byLevel(1.2, 2.2), byLevel(0.3, 0.6), 2, 3, byLevel(0.8, 1.6)],
      (n, d, venom, r, allies, v) => [
        strike(e.randomEnemies(n), d, e.poison(r, e.attackDamage(venom))),
        e.actEffect(e.randomAllies(allies), e.attackHeal(v)),
      ],
    ],
    [[byLevel(0.15, 0.3), byLevel(0.1, 0.25)], (a, b) => [e.healthBonusEffect(a), e.healBonusEffect(b)]],
    [
      [1, byLevel(0.9, 1.3), byLevel(0.2, 0.35), byLevel(0.2, 0.4), 2],
      (n, d, p, v, r) => [
        e.replaceBasicEffect(strike(e.randomEnemies(n), d, e.withProb(p, e.shrink(r, v, v)))),
      ],
    ],
    [
      [2, byLevel(1, 2)],
      (n, v) => [e.onRoundStart(e.actEffect(e.lowestHpAllies(n), e.clearBuffClasses(e.HARMS, v)))],
    ],
  ],
  // Dracora
  3304: [
    A.skillRangedLavaOrb,
    [
      [byLevel(0.8, 1.4), byLevel(0.1, 0.2), 2, byLevel(0.6, 1.2)],
      (d, v, r, healing) => [
        strike(e.enemiesByPosition(), d, e.decAtk(r, v)),
        e.actEffect(e.alliesByPosition(), e.attackHeal(healing)),
      ],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.15, 0.3)], (a, b) => [e.healthBonusEffect(a), e.healBonusEffect(b)]],
    [
      [2, byLevel(0.8, 1.2), 1, byLevel(0.4, 0.7)],
      (n, d, allies, v) => [
        e.replaceBasicEffect(
          strike(e.randomEnemies(n), d),
          e.actEffect(e.lowestHpAllies(allies), e.attackHeal(v)),
        ),
      ],
    ],
    [
      [0.5, byLevel(0.1, 0.2), 3],
      (share, v, r) => [
        e.onHpAtMost(share, e.actEffect(e.alliesByPosition(), e.addDmgRed(r, v), e.addAtk(r, v))),
      ],
    ],
  ],
};
