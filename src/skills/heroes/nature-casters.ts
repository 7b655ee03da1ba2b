/*
 * Defines the skills of heroes 4201, 4202 and 4301 to 4308, most of whom damage enemies and
 * support allies in the same active skill. Numbers resolved for the level enter a builder in list
 * order, and the builder shares them out between the enemy part and the ally part. Later skills
 * continue that support through events such as the end of a round, an ally's death, a skill used
 * by an ally or the hero's own attacks. `BuffType` is needed for Karina's bonus damage, which
 * checks the target for `twine`, the buff that Thoran and Treant can apply directly.
 */
import { BuffType } from '@/proto-enums';
import { AnimSet as A } from '../anim-set';
import * as e from '../effects';
import { type HeroSkills, byLevel } from './hero-skill';

/**
 * `HARMS` is used by Callum alone, who passes it to `clearBuffClasses` with 1 after his active
 * skill, for allies by position. `REST_OF_BATTLE` takes the rounds slot of Cesia's attack bonus
 * after an ally's death. The heal in that same reaction is a separate effect with its own targets
 * and value, so changing the duration of the bonus does not touch it.
 */
const { HARMS, REST_OF_BATTLE, self, strike } = e;

/**
 * Some arguments have equal values, which hides a swap: in Cesia's third skill `thorns` and `v`
 * both run from 0.1 to 0.2, and Staglord's two durations are both 2. Keep the names and the order
 * in step before changing one of them. Karina's `byLevel(1, 2)` gives `twineRounds` of 1, 2 and 2,
 * passed to `seed` after its own rounds. Silver Fox Spirit's revival has a condition list before
 * the effect: `condTrigCount('<', 1)` holds while the trigger count is below 1, which ties the
 * revival to the first trigger. The 2 in `stealAttack` is fixed in the builder.
 */
export const natureCasters: HeroSkills = {
  // Thoran
  4201: [
    A.skillRangedThunderPillar,
    [
      [3, byLevel(1.6, 2.9), byLevel(0.2, 0.35), 1],
      (n, d, p, r) => [strike(e.randomEnemies(n), d, e.withProb(p, e.twine(r)))],
    ],
    [[byLevel(0.1, 0.25), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.healthBonusEffect(b)]],
    [[1, byLevel(0.4, 0.8)], (n, d) => [e.onDamaged(strike(e.randomEnemies(n), d))]],
    [
      [byLevel(0.15, 0.3)],
      (v) => [e.ifCond(e.condCompareHp('<', e.selectActor(), e.selectTarget()), e.damageBonusEffect(v))],
    ],
  ],
  // Cesia
  4202: [
    A.skillExplosiveGreenPillar,
    [
      [3, byLevel(1.4, 2.5), 1, 2, byLevel(0.03, 0.06), 4, byLevel(0.1, 0.2)],
      (n, d, allies, r, share, limit, v) => [
        strike(e.randomEnemies(n), d),
        e.actEffect(e.randomAllies(allies), e.naturePower(r, share, limit, v)),
      ],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.1, 0.25)], (a, b) => [e.attackBonusEffect(a), e.healBonusEffect(b)]],
    [
      [1, byLevel(1, 1.4), 1, 2, byLevel(0.1, 0.2), byLevel(0.1, 0.2)],
      (n, d, allies, r, thorns, v) => [
        e.replaceBasicEffect(
          strike(e.randomEnemies(n), d),
          e.actEffect(e.lowestHpAllies(allies), e.natureShelter(r, thorns, v)),
        ),
      ],
    ],
    [
      [byLevel(0.1, 0.2), byLevel(0.05, 0.1)],
      (v, healing) => [
        e.onAllyDeath(
          self(e.addAtk(REST_OF_BATTLE, v)),
          e.actEffect(e.alliesByPosition(), e.maxHpHeal(healing)),
        ),
      ],
    ],
  ],
  // Tidefolk Seer
  4301: [
    A.skillExplosiveCyanFire,
    [
      [1, 0.9, 1, 0.8],
      (n, d, allies, v) => [
        strike(e.randomEnemies(n), d),
        e.actEffect(e.lowestHpAllies(allies), e.attackHeal(v)),
      ],
    ],
    [[0.1, 0.05], (a, b) => [e.healthBonusEffect(a), e.healBonusEffect(b)]],
  ],
  // Treant
  4302: [
    A.skillExplosiveGreenLash,
    [[1, 1.2, 0.3, 1], (n, d, p, r) => [strike(e.randomEnemies(n), d, e.withProb(p, e.twine(r)))]],
    [[1, 0.3], (n, v) => [e.onRoundEnd(e.actEffect(e.lowestHpAllies(n), e.attackHeal(v)))]],
  ],
  // Callum
  4303: [
    A.skillFallGreenRain,
    [
      [2, 1, 3, 0.9],
      (n, d, allies, v) => [
        strike(e.randomEnemies(n), d),
        e.actEffect(e.randomAllies(allies), e.attackHeal(v)),
      ],
    ],
    [[0.15, 0.15], (a, b) => [e.healthBonusEffect(a), e.healBonusEffect(b)]],
    [[1], (v) => [e.afterOwnActive(e.actEffect(e.alliesByPosition(), e.clearBuffClasses(HARMS, v)))]],
  ],
  // Elena
  4304: [
    A.skillExplosiveGoldPillar2,
    [
      [byLevel(0.7, 1), byLevel(0.6, 1), byLevel(0.1, 0.2), 2],
      (d, v, less, r) => [
        strike(e.enemiesByPosition(), d, e.decHit(r, less)),
        e.actEffect(e.alliesByPosition(), e.attackHeal(v)),
      ],
    ],
    [[byLevel(0.1, 0.25), byLevel(0.1, 0.2)], (a, b) => [e.healthBonusEffect(a), e.healBonusEffect(b)]],
    [[1, byLevel(0.3, 0.7)], (n, v) => [e.afterOwnBasic(e.actEffect(e.lowestHpAllies(n), e.attackHeal(v)))]],
    [[byLevel(10, 30)], (v) => [e.onOwnDeath(e.actEffect(e.alliesByPosition(), e.energyEffect(v)))]],
  ],
  // Staglord
  4305: [
    A.skillFallGoldHorn,
    [
      [byLevel(1, 1.5), byLevel(0.1, 0.2), 2, byLevel(0.5, 0.8), 2],
      (d, attack, r, v, healRounds) => [
        strike(e.frontEnemies(), d),
        e.actEffect(e.alliesByPosition(), e.addAtk(r, attack), e.hotAtk(healRounds, v)),
      ],
    ],
    [[byLevel(0.1, 0.25), byLevel(0.1, 0.2)], (a, b) => [e.healthBonusEffect(a), e.defenseBonusEffect(b)]],
    [
      [byLevel(0.2, 0.35), byLevel(5, 10)],
      (p, v) => [e.afterAllySkill(e.withProb(p, e.actEffect(e.aliveActor(), e.energyEffect(v))))],
    ],
    [
      [byLevel(0.1, 0.2), 3],
      (v, r) => [e.onBattleStart(e.actEffect(e.alliesByPosition(), e.addHealTaken(r, v)))],
    ],
  ],
  // Karina
  4306: [
    A.skillExplosiveGreenTwine,
    [
      [2, byLevel(1.2, 2.1), 1, byLevel(1, 2), 2, byLevel(0.9, 1.8)],
      (n, d, r, twineRounds, allies, v) => [
        strike(e.randomEnemies(n), d, e.seed(r, twineRounds)),
        e.actEffect(e.lowestHpAllies(allies), e.attackHeal(v)),
      ],
    ],
    [[byLevel(0.15, 0.3), byLevel(0.1, 0.25)], (a, b) => [e.healthBonusEffect(a), e.healBonusEffect(b)]],
    [
      [byLevel(0.2, 0.35), byLevel(0.3, 0.6)],
      (more, v) => [
        e.ifCond(e.condHasBuff(BuffType.twine, e.selectTarget()), e.damageBonusEffect(more)),
        e.onOwnBasicHit(self(e.attackHeal(v))),
      ],
    ],
    [
      [0.5, 2, 1, 1],
      (share, n, r, twineRounds) => [
        e.onHpAtMost(share, e.actEffect(e.randomEnemies(n), e.seed(r, twineRounds))),
      ],
    ],
  ],
  // Eileen
  4307: [
    A.skillExplosiveGoldPillar3,
    [
      [byLevel(0.6, 1.1), byLevel(0.8, 1.4), byLevel(10, 20)],
      (d, v, energy) => [
        strike(e.enemiesByPosition(), d),
        e.actEffect(e.alliesByPosition(), e.attackHeal(v), e.energyEffect(energy)),
      ],
    ],
    [[byLevel(0.15, 0.3), byLevel(10, 20)], (a, b) => [e.healthBonusEffect(a), e.speedFlatEffect(b)]],
    [
      [2, byLevel(0.1, 0.2), 2],
      (n, v, r) => [e.afterOwnBasic(e.actEffect(e.randomAllies(n), e.addAtk(r, v), e.addCrit(r, v)))],
    ],
    [
      [1, byLevel(0.2, 0.35), 1],
      (n, p, r) => [e.onRoundStart(e.actEffect(e.randomEnemies(n), e.withProb(p, e.silence(r))))],
    ],
  ],
  // Silver Fox Spirit
  4308: [
    A.skillRangedPurpleBurst,
    [
      [3, byLevel(1.3, 2.3), byLevel(0.25, 0.45), 1, 3, byLevel(1, 2)],
      (n, d, p, r, allies, v) => [
        strike(e.randomEnemies(n), d, e.withProb(p, e.dazzling(r))),
        e.actEffect(e.lowestHpAllies(allies), e.attackHeal(v)),
      ],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.15, 0.3)], (a, b) => [e.healthBonusEffect(a), e.healBonusEffect(b)]],
    [
      [1, byLevel(1, 1.4), byLevel(0.2, 0.4), 1, byLevel(0.5, 0.9)],
      (n, d, v, allies, healing) => [
        e.replaceBasicEffect(
          e.actEffect(e.highestHpEnemies(n), e.attackDamage(d), e.stealAttack(2, v)),
          e.actEffect(e.lowestHpAllies(allies), e.attackHeal(healing)),
        ),
      ],
    ],
    [
      [byLevel(0.4, 0.7), byLevel(30, 60)],
      (v, energy) => [
        e.onOwnDeath([e.condTrigCount('<', 1)], e.actEffect(e.selectSubject(), e.reviveEffect(v, energy))),
      ],
    ],
  ],
};
