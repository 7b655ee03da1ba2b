/*
 * Describes the skills of heroes 1101 to 1112 as data, keyed by the base id of the hero. An entry
 * starts with an animation set, followed by pairs of a value list and a builder. The place of a
 * pair is the slot of the skill, and slot 1 is the active one, so the second pair of 1103 belongs
 * to skills 110321, 110322 and so on. The values go to the builder by position, and it returns a
 * tree of effects made of targets, conditions and triggers. Inserting or moving a pair therefore
 * changes which skill ids the later pairs belong to.
 */
import { BuffType } from '@/proto-enums';
import { AnimSet as A } from '../anim-set';
import * as e from '../effects';
import { type HeroSkills, byLevel } from './hero-skill';

/**
 * REST_OF_BATTLE stands where other calls pass a number of rounds. That is why the value lists for
 * the damage reduction that 1106 gains when an ally dies, and for the shield4 of 1111, contain no
 * round count for these buffs. CONTROL tells clearBuffClasses what to remove from the target when
 * the block trigger of 1110 fires. The local self hides the browser global of the same name, so a
 * call without this binding would reach the window object instead of the effect helper.
 */
const { CONTROL, REST_OF_BATTLE, self, strike } = e;

/**
 * Only position links a value list to its builder. In 1101, the values 1, 1.25, 0.3 and 2 become
 * one random enemy, 125% attack damage and a 30% chance to stun for 2 rounds. Buff helpers take
 * the rounds before the value: 1102 receives (v, r) but calls addDef(r, v), and swapped arguments
 * would mean a bonus of 1 for 0.05 rounds. The first number of byLevel is the value at level 1.
 * There, 1108 deals 1.8 + 0.6 = 2.4 with a chance of 40% and otherwise 1.8, as one hit and not as
 * two.
 */
export const undeadWarriors: HeroSkills = {
  // Putrid Ooze
  1101: [
    A.skillExplosiveGreenMist,
    [[1, 1.25, 0.3, 2], (n, d, p, r) => [strike(e.randomEnemies(n), d, e.withProb(p, e.stun(r)))]],
  ],
  // Nightwing Demon
  1102: [
    A.skillExplosivePurpleCut,
    [[1, 1.4, 0.25, 2], (n, d, p, r) => [strike(e.randomBackEnemies(n), d, e.withProb(p, e.petrify(r)))]],
    [[0.05, 1], (v, r) => [e.onDamaged(self(e.addDef(r, v)))]],
  ],
  // Viola
  1103: [
    A.skillMeleePurpleSlab,
    [[1, 1.6, 0.2, 2], (n, d, v, r) => [strike(e.lowestHpEnemies(n), d), self(e.addHit(r, v))]],
    [[0.3, 0.6], (p, d) => [e.counter(p, strike(e.aliveActor(), d))]],
    [[0.12], (v) => [e.onEnemyDeath(self(e.maxHpHeal(v)))]],
  ],
  // Malosa
  1104: [
    A.skillExplosiveScytheBlade,
    [
      [1, 2, 0.2, 2, 0.2, 2],
      (n, d, less, r, more, attackRounds) => [
        strike(e.lowestHpEnemies(n), d, e.decAtk(r, less)),
        self(e.addAtk(attackRounds, more)),
      ],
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
    A.skillExplosiveBladeMaster,
    [
      [1.1, 0.5, 0.35, 2],
      (d, p, v, r) => [strike(e.backEnemies(), d, e.withProb(p, e.bleed(r, e.attackDamage(v))))],
    ],
    [[0.2, 0.1], (a, b) => [e.healthBonusEffect(a), e.blockBonusEffect(b)]],
    [[0.1], (v) => [e.onAllyDeath(self(e.addDmgRed(REST_OF_BATTLE, v)))]],
  ],
  // Frostbone Dragon
  1107: [
    A.skillRangedIceOrb,
    [
      [byLevel(0.8, 1, 2.2), byLevel(0.15, 0.2, 0.3), 2, byLevel(0.6, 1, 5.8)],
      (d, p, r, more) => [
        strike(
          e.enemiesByPosition(),
          d,
          e.withProb(p, e.frozen(r)),
          e.ifCond(e.condHasBuff(BuffType.frozen), e.attackDamage(more)),
        ),
      ],
    ],
    [[byLevel(0.1, 0.25)], (a) => [e.healthBonusEffect(a), e.buffTypeImmunity([BuffType.poison])]],
    [
      [byLevel(0.2, 0.4)],
      (v) => [e.ifCond(e.condHasBuff(BuffType.frozen, e.selectTarget()), e.damageBonusEffect(v))],
    ],
    [[byLevel(0.08, 0.2)], (v) => [e.onHpAtMost(0.5, self(e.maxHpHeal(v)))]],
  ],
  // Mortis
  1108: [
    A.skillExplosivePurpleSword,
    [
      [1, byLevel(1.8, 3.2), byLevel(0.4, 0.6), byLevel(0.6, 1.2), byLevel(0.4, 0.8)],
      (n, d, p, more, v) => [
        e.actEffect(
          e.lowestHpEnemies(n),
          e.ternaryEffect(e.condProb(p), e.attackDamage(d + more), e.attackDamage(d)),
        ),
        e.actEffect(e.aliveActor(), e.attackHeal(v)),
      ],
    ],
    [[byLevel(0.1, 0.25), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.defBreakBonusEffect(b)]],
    [
      [byLevel(0.3, 0.5), byLevel(0.2, 0.4)],
      (p, v) => [e.onOwnBasicHit(e.withProb(p, self(e.damageHeal(v))))],
    ],
    [
      [1, byLevel(1.1, 1.6), 0.8, byLevel(0.6, 1)],
      (n, d, p, more) => [
        e.replaceBasicEffect(
          e.actEffect(
            e.lowestHpEnemies(n),
            e.ternaryEffect(e.condProb(p), e.attackDamage(d + more), e.attackDamage(d)),
          ),
        ),
      ],
    ],
  ],
  // Cryella
  1109: [
    A.skillExplosiveRedIce,
    [
      [byLevel(1.5, 2.6), byLevel(0.3, 0.5), 2, byLevel(0.5, 1)],
      (d, p, r, v) => [strike(e.frontEnemies(), d, e.withProb(p, e.frozen(r))), self(e.attackHeal(v))],
    ],
    [
      [byLevel(0.15, 0.3), 1],
      (p, r) => [e.onDamaged(e.withProb(p, e.actEffect(e.aliveActor(), e.frozen(r))))],
    ],
    [[byLevel(0.15, 0.3), byLevel(0.1, 0.2)], (a, b) => [e.healthBonusEffect(a), e.dmgRedBonusEffect(b)]],
    [
      [0.5, byLevel(0.1, 0.2), 3],
      (share, v, r) => [e.onHpAtMost(share, e.actEffect(e.selectSubject(), e.hotMaxHp(r, v)))],
    ],
  ],
  // Ashmane
  1110: [
    A.skillExplosiveFlamePillar,
    [
      [3, byLevel(1.6, 2.8), byLevel(0.3, 0.6), 2, byLevel(0.05, 0.1), 10, byLevel(0.2, 0.3)],
      (n, d, burning, r, share, limit, v) => [
        strike(
          e.randomEnemies(n),
          d,
          e.burn(r, e.attackDamage(burning)),
          e.maxHpDamage(share, limit, e.selectActor(), e.selectActor()),
          e.actEffect([e.selectActor(), e.aliveActor()], e.damageHeal(v)),
        ),
      ],
    ],
    [[byLevel(0.15, 0.3), byLevel(0.1, 0.2)], (a, b) => [e.healthBonusEffect(a), e.blockBonusEffect(b)]],
    [[byLevel(0.3, 0.5), byLevel(0.05, 0.1)], (p, v) => [e.onBlock(e.withProb(p, self(e.maxHpHeal(v))))]],
    [
      [3, 3, byLevel(0.1, 0.2), 25, byLevel(0.1, 0.2)],
      (blocks, n, share, limit, v) => [
        e.onEveryNthBlock(
          blocks,
          e.actEffect(e.selectTarget(), e.clearBuffClasses(CONTROL)),
          e.counterstrike(
            e.actEffect(
              e.randomEnemies(n),
              e.maxHpDamage(share, limit, e.selectActor(), e.selectActor()),
              e.actEffect([e.selectActor(), e.aliveActor()], e.damageHeal(v)),
            ),
          ),
        ),
      ],
    ],
  ],
  // Tigerclaw Brute
  1111: [
    A.skillRangedGoldAxe2,
    [
      [3, byLevel(1.5, 2.4), byLevel(0.2, 0.4), 1, byLevel(0.05, 0.1), 10],
      (n, d, shield, others, share, limit) => [
        e.actEffect(
          e.randomEnemies(n),
          e.ternaryEffect(
            e.condHasBuff(BuffType.shield4, e.selectActor()),
            e.critDamage(d),
            e.attackDamage(d),
          ),
        ),
        e.ifCond(
          e.condHasBuff(BuffType.shield4),
          e.actEffect(e.randomEnemies(others), e.currentHpDamage(share, limit)),
        ),
        e.actEffect(e.aliveActor(), e.shield4(REST_OF_BATTLE, shield)),
      ],
    ],
    [[byLevel(0.15, 0.3), byLevel(0.1, 0.25)], (a, b) => [e.attackBonusEffect(a), e.healthBonusEffect(b)]],
    [
      [3, byLevel(1, 1.2), byLevel(0.3, 0.4), byLevel(0.1, 0.2), byLevel(0.1, 0.2), 3],
      (n, d, shield, attack, crit, r) => [
        e.replaceBasicEffect(
          strike(e.randomEnemies(n), d),
          e.actEffect(
            e.aliveActor(),
            e.shield4(REST_OF_BATTLE, shield),
            e.addAtk(r, attack),
            e.addDmgCrit(r, crit),
          ),
        ),
      ],
    ],
    [
      [2, byLevel(0.03, 0.06), 6],
      (n, share, limit) => [
        e.onRoundEnd(
          e.ifCond(
            e.condHasBuff(BuffType.shield4),
            e.actEffect(e.randomEnemies(n), e.currentHpDamage(share, limit)),
          ),
        ),
      ],
    ],
  ],
  // Kaelmask
  1112: [
    A.skillExplosiveGoldSwordBurst,
    [
      [byLevel(1.5, 2.7), byLevel(0.1, 0.2), byLevel(0.2, 0.4), 3, byLevel(0.05, 0.15), 3],
      (d, dmgRed, attack, r, protection, protectionRounds) => [
        strike(e.frontEnemies(), d),
        self(e.addDmgRed(r, dmgRed), e.addAtk(r, attack)),
        e.actEffect(e.alliesByPosition(), e.protect(protectionRounds, protection)),
      ],
    ],
    [
      [2, byLevel(0.9, 1.3), byLevel(0.1, 0.2), 1],
      (n, d, p, r) => [e.replaceBasicEffect(strike(e.randomEnemies(n), d, e.withProb(p, e.stun(r))))],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.1, 0.2)], (a, b) => [e.healthBonusEffect(a), e.critBonusEffect(b)]],
    [
      [byLevel(0.2, 0.3), byLevel(2, 4, 6), byLevel(0.05, 0.1), byLevel(0.5, 0.8)],
      (p, n, lessAttack, d) => [
        e.counter(p, e.actEffect(e.randomEnemies(n), e.decAtk(1, lessAttack), e.attackDamage(d))),
      ],
    ],
  ],
};
