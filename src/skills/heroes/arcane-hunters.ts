import { BuffType } from '@/proto-enums';
import { AnimSet as A } from '../anim-set';
import * as e from '../effects';
import { type HeroSkills, up } from './hero-skill';

const { BENEFITS, LASTING, self, strike } = e;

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
      [1, up(1.9, 2.8), up(0.3, 0.5), 1],
      (n, d, p, r) => [strike(e.lowestHpEnemies(n), d, e.withProb(p, e.silence(r)))],
    ],
    [[up(0.1, 0.25), up(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.defBreakBonusEffect(b)]],
    [[up(0.2, 0.4), 1], (p, r) => [e.onEnemyDeath(self(e.submerge(r, p)))]],
    [[up(10, 30)], (v) => [e.onOwnCrit(self(e.energyEffect(v)))]],
  ],
  // Crystal Crab
  2403: [
    A.skillExplosiveRedIce,
    [
      [up(1.6, 2.8), up(0.2, 0.35), 1, 2, up(0.3, 0.5)],
      (d, p, r, own, v) => [
        strike(e.frontEnemies(), d, e.withProb(p, e.frozen(r))),
        self(e.reflectShield(own, v)),
      ],
    ],
    [
      [up(0.15, 0.3), up(0.15, 0.3)],
      (a, b) => [e.healthBonusEffect(a), e.defenseBonusEffect(b), e.buffTypeImmunity([BuffType.frozen])],
    ],
    [
      [up(0.2, 0.35), up(0.3, 0.5), 2],
      (p, v, r) => [e.onDamaged(e.withProb(p, self(e.reflectShield(r, v))))],
    ],
    [[0.4, up(1, 2)], (share, v) => [e.onHpAtMost(share, self(e.shield2(LASTING, v)))]],
  ],
  // Ronin
  2404: [
    A.skillExplosiveGoldSwordBurst,
    [
      [1, up(4, 7.5), up(0.2, 0.35), 2],
      (n, d, v, r) => [e.actEffect(e.lowestHpEnemies(n), e.critDamage(d)), self(e.addDmgCrit(r, v))],
    ],
    [
      [1, up(1.1, 1.6), up(0.3, 0.5), up(0.3, 0.6), 2],
      (n, d, p, v, r) => [
        e.replaceBasicEffect(strike(e.lowestHpEnemies(n), d, e.withProb(p, e.bleed(r, e.attackDamage(v))))),
      ],
    ],
    [[up(0.2, 0.35), up(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.critBonusEffect(b)]],
    [
      [up(0.35, 0.6), up(0.9, 1.5), up(10, 20)],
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
      [up(0.9, 1.7), up(0.1, 0.2), 2, up(10, 20), 2],
      (d, hit, r, speed, own) => [
        strike(e.enemiesByPosition(), d, e.decHit(r, hit)),
        e.actEffect(e.alliesByPosition(), e.addSpeed(own, speed)),
      ],
    ],
    [
      [up(1, 2), up(0.8, 1.1), up(5, 10), 2],
      (n, d, v, r) => [e.replaceBasicEffect(strike(e.randomEnemies(n), d, e.decSpeedFlat(r, v)))],
    ],
    [[up(0.1, 0.25), up(10, 20)], (a, b) => [e.attackBonusEffect(a), e.speedFlatEffect(b)]],
    [[up(0.2, 0.4), 1], (v, r) => [e.afterOwnActive(self(e.submerge(r, v)))]],
  ],
  // Arcane Automaton
  2507: [
    A.skillRayAmberBurst,
    [
      [up(0, 0, 4), up(1.5, 2.2, 3), up(0.2, 0.4, 0.6), 2],
      (n, d, v, r) => [
        e.actEffect(n > 0 ? e.randomEnemies(n) : e.frontEnemies(), e.attackDamage(d)),
        e.actEffect(e.aliveActor(), e.addAtk(r, v)),
      ],
    ],
    [[up(0.15, 0.3), up(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.defenseBonusEffect(b)]],
    [[up(0.5, 1)], (v) => [e.onBattleStart(self(e.shield2(LASTING, v)))]],
    [
      [up(1, 2), up(0.9, 1.2), up(5, 15)],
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
      [4, up(1.9, 3.4), up(0.4, 0.8), 2, up(0.2, 0.35), 1],
      (n, d, burning, r, p, pR) => [
        strike(e.randomEnemies(n), d, e.burn(r, e.attackDamage(burning)), e.withProb(p, e.stun(pR))),
      ],
    ],
    [[up(0.2, 0.35), up(0.1, 0.25)], (a, b) => [e.attackBonusEffect(a), e.dmgCritBonusEffect(b)]],
    [
      [2, up(0.8, 1.2), up(0.2, 0.4), 2],
      (n, d, burning, r) => [
        e.replaceBasicEffect(strike(e.randomEnemies(n), d, e.burn(r, e.attackDamage(burning)))),
      ],
    ],
    [
      [up(0.6, 1.2), up(0.3, 0.6), 2],
      (d, burning, r) => [e.onOwnDeath(strike(e.enemiesByPosition(), d, e.burn(r, e.attackDamage(burning))))],
    ],
  ],
};
