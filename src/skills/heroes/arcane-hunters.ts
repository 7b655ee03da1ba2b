/*
 * Declares the skills of heroes 2401 to 2404 and 2501 to 2508 as data: an animation set, then
 * pairs of numbers and a builder that turns them into effect nodes. A builder describes what
 * should happen and doesn't do it, so a condition on the state of the battle has to be a node such
 * as withProb or a trigger. Plain TypeScript conditions can depend on the skill's own numbers
 * alone. Several heroes also wrap a strike in replaceBasicEffect to describe a different basic
 * attack.
 */
import { BuffType } from '@/proto-enums';
import { AnimSet as A } from '../anim-set';
import * as e from '../effects';
import { type HeroSkills, byLevel } from './hero-skill';

/**
 * BENEFITS is passed without a count by hero 2401. REST_OF_BATTLE stands in for the rounds of
 * shield2, so those shields have no round number of their own. `self` and `aliveActor` differ
 * inside reactions: the counter of hero 2404 strikes aliveActor, the one who attacked, and gives
 * the energy to `self`.
 */
const { BENEFITS, REST_OF_BATTLE, self, strike } = e;

/**
 * The number lists mostly put the amount before the rounds, but the buff helpers take the rounds
 * first. Hero 2502 has [2, 1, 0.25, 2] for (n, d, v, r), which gives two random enemies, damage 1
 * and burn(2, attackDamage(0.25)). Both are plain numbers, so the compiler won't notice a swap.
 * Units differ too: in [0.1, 10] of hero 2401 the first is a share of attack and the second is
 * flat speed. Hero 2507 picks its targets while the skill is built: n = 0 selects the front
 * enemies and n = 4 selects four random ones.
 */
export const arcaneHunters: HeroSkills = {
  // Rift Specter
  2401: [
    A.skillExplosivePurpleCut,
    [
      [1, 1.5, 0.3],
      (n, d, p) => [strike(e.randomBackEnemies(n), d, e.withProb(p, e.clearBuffClasses(BENEFITS)))],
    ],
    [[0.1, 10], (a, b) => [e.attackBonusEffect(a), e.speedFlatEffect(b)]],
  ],
  // Void Slayer
  2402: [
    A.skillMeleePurpleSlab,
    [
      [1, byLevel(1.9, 2.8), byLevel(0.3, 0.5), 1],
      (n, d, p, r) => [strike(e.lowestHpEnemies(n), d, e.withProb(p, e.silence(r)))],
    ],
    [[byLevel(0.1, 0.25), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.defBreakBonusEffect(b)]],
    [[byLevel(0.2, 0.4), 1], (p, r) => [e.onEnemyDeath(self(e.submerge(r, p)))]],
    [[byLevel(10, 30)], (v) => [e.onOwnCrit(self(e.energyEffect(v)))]],
  ],
  // Crystal Crab
  2403: [
    A.skillExplosiveRedIce,
    [
      [byLevel(1.6, 2.8), byLevel(0.2, 0.35), 1, 2, byLevel(0.3, 0.5)],
      (d, p, r, shieldRounds, v) => [
        strike(e.frontEnemies(), d, e.withProb(p, e.frozen(r))),
        self(e.reflectShield(shieldRounds, v)),
      ],
    ],
    [
      [byLevel(0.15, 0.3), byLevel(0.15, 0.3)],
      (a, b) => [e.healthBonusEffect(a), e.defenseBonusEffect(b), e.buffTypeImmunity([BuffType.frozen])],
    ],
    [
      [byLevel(0.2, 0.35), byLevel(0.3, 0.5), 2],
      (p, v, r) => [e.onDamaged(e.withProb(p, self(e.reflectShield(r, v))))],
    ],
    [[0.4, byLevel(1, 2)], (share, v) => [e.onHpAtMost(share, self(e.shield2(REST_OF_BATTLE, v)))]],
  ],
  // Ronin
  2404: [
    A.skillExplosiveGoldSwordBurst,
    [
      [1, byLevel(4, 7.5), byLevel(0.2, 0.35), 2],
      (n, d, v, r) => [e.actEffect(e.lowestHpEnemies(n), e.critDamage(d)), self(e.addDmgCrit(r, v))],
    ],
    [
      [1, byLevel(1.1, 1.6), byLevel(0.3, 0.5), byLevel(0.3, 0.6), 2],
      (n, d, p, v, r) => [
        e.replaceBasicEffect(strike(e.lowestHpEnemies(n), d, e.withProb(p, e.bleed(r, e.attackDamage(v))))),
      ],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.critBonusEffect(b)]],
    [
      [byLevel(0.35, 0.6), byLevel(0.9, 1.5), byLevel(10, 20)],
      (p, d, v) => [e.counter(p, strike(e.aliveActor(), d), self(e.energyEffect(v)))],
    ],
  ],
  // Harpy
  2501: [
    A.skillExplosiveGreenMist,
    [[1, 1.2, 5, 2], (n, d, v, r) => [strike(e.randomEnemies(n), d, e.decSpeedFlat(r, v))]],
  ],
  // Fire Elemental
  2502: [
    A.skillExplosiveGoldBurst2,
    [[2, 1, 0.25, 2], (n, d, v, r) => [strike(e.randomEnemies(n), d, e.burn(r, e.attackDamage(v)))]],
    [[0.15], (a) => [e.attackBonusEffect(a)]],
  ],
  // Water Elemental
  2503: [
    A.skillRangedOceanWave,
    [[0.8, 0.1, 2], (d, v, r) => [strike(e.frontEnemies(), d, e.decAtk(r, v))]],
    [[0.08], (v) => [e.onRoundEnd(self(e.maxHpHeal(v)))]],
  ],
  // Hein
  2504: [
    A.skillFallGreenArrow,
    [[1, 1.9, 0.2, 2], (n, d, v, r) => [strike(e.highestHpEnemies(n), d, e.decHealTaken(r, v))]],
    [[0.15, 0.1], (a, b) => [e.attackBonusEffect(a), e.expertiseBonusEffect(b)]],
    [[0.1, 2], (v, r) => [e.afterOwnActive(self(e.addAtk(r, v)))]],
  ],
  // Spirit Wolf
  2505: [
    A.skillExplosiveCyanBurst,
    [[2, 1.4, 0.3, 2], (n, d, v, r) => [strike(e.randomBackEnemies(n), d, e.bleed(r, e.attackDamage(v)))]],
    [[0.1, 15], (a, b) => [e.critBonusEffect(a), e.speedFlatEffect(b)]],
    [[0.2, 0.5], (p, d) => [e.onAllyDealsDamage(e.withProb(p, strike(e.aliveTarget(), d)))]],
  ],
  // Wind Elemental
  2506: [
    A.skillExplosivePurpleWind,
    [
      [byLevel(0.9, 1.7), byLevel(0.1, 0.2), 2, byLevel(10, 20), 2],
      (d, hit, r, speed, speedRounds) => [
        strike(e.enemiesByPosition(), d, e.decHit(r, hit)),
        e.actEffect(e.alliesByPosition(), e.addSpeed(speedRounds, speed)),
      ],
    ],
    [
      [byLevel(1, 2), byLevel(0.8, 1.1), byLevel(5, 10), 2],
      (n, d, v, r) => [e.replaceBasicEffect(strike(e.randomEnemies(n), d, e.decSpeedFlat(r, v)))],
    ],
    [[byLevel(0.1, 0.25), byLevel(10, 20)], (a, b) => [e.attackBonusEffect(a), e.speedFlatEffect(b)]],
    [[byLevel(0.2, 0.4), 1], (v, r) => [e.afterOwnActive(self(e.submerge(r, v)))]],
  ],
  // Arcane Automaton
  2507: [
    A.skillRayAmberBurst,
    [
      [byLevel(0, 0, 4), byLevel(1.5, 2.2, 3), byLevel(0.2, 0.4, 0.6), 2],
      (n, d, v, r) => [
        e.actEffect(n > 0 ? e.randomEnemies(n) : e.frontEnemies(), e.attackDamage(d)),
        e.actEffect(e.aliveActor(), e.addAtk(r, v)),
      ],
    ],
    [[byLevel(0.15, 0.3), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.defenseBonusEffect(b)]],
    [[byLevel(0.5, 1)], (v) => [e.onBattleStart(self(e.shield2(REST_OF_BATTLE, v)))]],
    [
      [byLevel(1, 2), byLevel(0.9, 1.2), byLevel(5, 15)],
      (n, d, v) => [
        e.replaceBasicEffect(strike(e.randomEnemies(n), d)),
        e.onOwnBasicHit(self(e.energyEffect(v))),
      ],
    ],
  ],
  // Fizzle
  2508: [
    A.skillExplosiveGoldBurst3,
    [
      [4, byLevel(1.9, 3.4), byLevel(0.4, 0.8), 2, byLevel(0.2, 0.35), 1],
      (n, d, burning, r, p, stunRounds) => [
        strike(e.randomEnemies(n), d, e.burn(r, e.attackDamage(burning)), e.withProb(p, e.stun(stunRounds))),
      ],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.1, 0.25)], (a, b) => [e.attackBonusEffect(a), e.dmgCritBonusEffect(b)]],
    [
      [2, byLevel(0.8, 1.2), byLevel(0.2, 0.4), 2],
      (n, d, burning, r) => [
        e.replaceBasicEffect(strike(e.randomEnemies(n), d, e.burn(r, e.attackDamage(burning)))),
      ],
    ],
    [
      [byLevel(0.6, 1.2), byLevel(0.3, 0.6), 2],
      (d, burning, r) => [e.onOwnDeath(strike(e.enemiesByPosition(), d, e.burn(r, e.attackDamage(burning))))],
    ],
  ],
};
