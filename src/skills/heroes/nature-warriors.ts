/*
 * Describes the skills of heroes 4101 to 4107 as data: for each id an animation, then two to four
 * skills made of a value list and a function that receives those values in order. The first
 * skill's function returns strikes and other direct effects. Later skills return bonuses, replace
 * the basic attack, or put their effects under a condition or trigger such as onBlock or
 * onRoundEnd.
 */
import { BuffType } from '@/proto-enums';
import { AnimSet as A } from '../anim-set';
import * as e from '../effects';
import { type HeroSkills, byLevel } from './hero-skill';

/**
 * CONTROL serves Minotaur's last skill, which clears those buff classes at half health before it
 * raises attack. REST_OF_BATTLE takes the place of a round count, so tideScale(REST_OF_BATTLE, v)
 * has no duration to tune in its value list.
 */
const { CONTROL, REST_OF_BATTLE, self, strike } = e;

/**
 * Order matters in Tidefolk Warrior's first skill: the extra damage reads the tideScale buffs
 * before self clears them and adds 3 new ones. Clearing first would leave nothing to count, and
 * clearing last would remove the new ones. Bao's condRound('<=', 3) lets the heal through only at
 * the end of rounds up to 3, so it gives at most 3 times 0.1 of maximum health. Ignara's
 * condTrigCount('<', 2, ...) passes at counts 0 and 1 and stops at 2.
 */
export const natureWarriors: HeroSkills = {
  // Jackal Warrior
  4101: [
    A.skillExplosiveGoldBurst6,
    [[1, 1.5, 0.15, 2], (n, d, v, r) => [strike(e.randomEnemies(n), d, e.decHit(r, v))]],
    [[0.1, 10], (a, b) => [e.attackBonusEffect(a), e.speedFlatEffect(b)]],
  ],
  // Centaur Guard
  4102: [
    A.skillFallGoldHorn,
    [[0.9, 0.1, 2], (d, v, r) => [strike(e.frontEnemies(), d), e.actEffect(e.frontAllies(), e.addDef(r, v))]],
    [[0.2], (v) => [e.onBlock(self(e.attackHeal(v)))]],
  ],
  // Bao
  4103: [
    A.skillMeleeGoldSmash2,
    [[1, 1.7, 0.3, 1], (n, d, p, r) => [strike(e.randomEnemies(n), d, e.withProb(p, e.stun(r)))]],
    [[0.25, 0.1], (a, b) => [e.healthBonusEffect(a), e.dmgRedBonusEffect(b)]],
    [[3, 0.1], (rounds, v) => [e.onRoundEnd(e.ifCond(e.condRound('<=', rounds), self(e.maxHpHeal(v))))]],
  ],
  // Petra
  4104: [
    A.skillExplosiveGoldBurst9,
    [[1.1, 1, 2], (d, v, r) => [strike(e.frontEnemies(), d), self(e.shield2(r, v))]],
    [[0.2, 0.2], (a, b) => [e.healthBonusEffect(a), e.defenseBonusEffect(b)]],
    [[0.1, 3], (v, r) => [e.onBattleStart(e.actEffect(e.alliesByPosition(), e.addDef(r, v)))]],
  ],
  // Ignara
  4105: [
    A.skillExplosiveFirePillar,
    [
      [byLevel(1.3, 2.4), byLevel(0.3, 0.6), 2, byLevel(0.1, 0.2), 2],
      (d, burning, r, v, dmgRedRounds) => [
        strike(e.frontEnemies(), d, e.burn(r, e.attackDamage(burning))),
        self(e.addDmgRed(dmgRedRounds, v)),
      ],
    ],
    [[byLevel(0.15, 0.3), byLevel(0.1, 0.2)], (a, b) => [e.healthBonusEffect(a), e.attackBonusEffect(b)]],
    [
      [byLevel(0.2, 0.4)],
      (v) => [e.ifCond(e.condHasBuff(BuffType.burn, e.selectTarget()), e.damageBonusEffect(v))],
    ],
    [
      [2, byLevel(0.25, 0.4), byLevel(0.5, 0.9)],
      (times, p, d) => [
        e.onAllyDamaged(
          [e.condTrigCount('<', times, e.selectSubject(), true)],
          e.withProb(p, strike(e.aliveActor(), d)),
        ),
      ],
    ],
  ],
  // Minotaur
  4106: [
    A.skillRangedGoldFistBurst,
    [
      [byLevel(1.7, 3), byLevel(0.25, 0.4), 1],
      (d, p, r) => [strike(e.frontEnemies(), d, e.withProb(p, e.taunt(r)))],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.05, 0.15)], (a, b) => [e.healthBonusEffect(a), e.blockBonusEffect(b)]],
    [[byLevel(0.1, 0.2), 2], (v, r) => [e.onBlock(self(e.addAtk(r, v)))]],
    [
      [0.5, byLevel(0.25, 0.5), 3],
      (share, v, r) => [e.onHpAtMost(share, self(e.clearBuffClasses(CONTROL), e.addAtk(r, v)))],
    ],
  ],
  // Tidefolk Warrior
  4107: [
    A.skillRangedOceanWave,
    [
      [3, byLevel(2.3, 4.1), byLevel(0.2, 0.4), 3, byLevel(0.04, 0.08)],
      (n, d, perStack, stacks, v) => [
        e.actEffect(
          e.randomEnemies(n),
          e.attackDamage(d),
          e.ifCond(
            e.condHasBuff(BuffType.tideScale, e.selectActor()),
            e.damageByBuffType(perStack, BuffType.tideScale, e.selectActor()),
          ),
        ),
        self(e.clearBuffTypes([BuffType.tideScale]), e.repeatEffect(stacks, e.tideScale(REST_OF_BATTLE, v))),
      ],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.1, 0.25)], (a, b) => [e.healthBonusEffect(a), e.attackBonusEffect(b)]],
    [
      [2, byLevel(1, 1.6), byLevel(0.03, 0.06)],
      (n, d, v) => [
        e.replaceBasicEffect(strike(e.randomEnemies(n), d), self(e.tideScale(REST_OF_BATTLE, v))),
      ],
    ],
    [
      [byLevel(0.2, 0.35), byLevel(0.9, 1.4), byLevel(0.2, 0.4)],
      (p, d, v) => [e.counter(p, strike(e.aliveActor(), d), self(e.attackHeal(v)))],
    ],
  ],
};
