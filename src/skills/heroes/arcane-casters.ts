/*
 * Declares the skills of heroes 2201 to 2209 and 2301 to 2303 as data. An entry starts with an
 * animation set, followed by pairs of a number list and a builder function. The numbers are handed
 * to the builder by position, and it returns the effect nodes that describe the skill. Effects
 * that should wait for an event are wrapped in a trigger helper such as onOwnCrit or onDamaged,
 * while plain bonuses stand directly in the list. Keeping the numbers apart from the builders lets
 * one effect tree serve several levels through byLevel.
 */
import { BuffType, ClassType } from '@/proto-enums';
import { AnimSet as A } from '../anim-set';
import * as e from '../effects';
import { type HeroSkills, byLevel } from './hero-skill';

/**
 * These are read while the module loads, so the effects module must have finished loading first
 * and must not depend on this one. REST_OF_BATTLE goes where a round count is expected: hero 2206
 * uses addAtk(REST_OF_BATTLE, attack), while hero 2205 passes 3 rounds in the same place. CONTROL
 * is spread into condBuffClass as separate arguments. Hero 2208 also uses HARMS.slice(0, 2), so
 * the order of that list matters: moving its first two entries would change which buffs the hero
 * clears.
 */
const { CONTROL, REST_OF_BATTLE, self, strike } = e;

/**
 * Some numbers are tied to the builder's structure. Hero 2207 has n = 4 and one condIndex branch
 * for each index from 0 to 3, so more targets would need more branches. Hero 2209 splits at 90
 * energy: exactly 90 meets the silence condition and 89 the tremble one, and the two limits must
 * stay equal to avoid a gap or overlap. Hero 2303 clears tideScale after the hit that counts it,
 * since clearing first would leave nothing to count. Its basic attack adds `more` to 1, so 0.3
 * gives 1.3. Hero 2208 checks and pays the same inversion cost, such as 3 for swapping health.
 */
export const arcaneCasters: HeroSkills = {
  // Aether Wyrm
  2201: [
    A.skillRayIceBurst,
    [[1, 1.3, 0.25, 1], (n, d, p, r) => [strike(e.randomEnemies(n), d, e.withProb(p, e.frozen(r)))]],
    [[0.1, 5], (a, b) => [e.attackBonusEffect(a), e.speedFlatEffect(b)]],
  ],
  // Fire Phoenix
  2202: [
    A.skillFallFireRain,
    [[3, 1, 0.3, 2], (n, d, v, r) => [strike(e.randomEnemies(n), d, e.burn(r, e.attackDamage(v)))]],
    [
      [0.15, 0.1],
      (a, b) => [e.attackBonusEffect(a), e.healthBonusEffect(b), e.buffTypeImmunity([BuffType.burn])],
    ],
    [[0.5, 2], (v, r) => [e.onOwnDeath(e.actEffect(e.enemiesByPosition(), e.burn(r, e.attackDamage(v))))]],
  ],
  // Isolde
  2203: [
    A.skillFallIceArrowRain,
    [
      [byLevel(0.8, 1.2), byLevel(0.15, 0.25), 1],
      (d, p, r) => [strike(e.enemiesByPosition(), d, e.withProb(p, e.frozen(r)))],
    ],
    [[byLevel(0.1, 0.25), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.healBonusEffect(b)]],
    [
      [byLevel(0.1, 0.2, 0.3), 1],
      (p, r) => [e.onOwnBasicHit(e.withProb(p, e.actEffect(e.aliveTarget(), e.frozen(r))))],
    ],
    [
      [byLevel(0.3, 0.5), 2],
      (p, r) => [e.onOwnDeath(e.actEffect(e.enemiesByPosition(), e.withProb(p, e.frozen(r))))],
    ],
  ],
  // Adrian
  2204: [
    A.skillFallPurpleRain,
    [
      [3, byLevel(1.4, 2.5), byLevel(0.2, 0.35), 1],
      (n, d, p, r) => [strike(e.randomEnemies(n), d, e.withProb(p, e.stun(r)))],
    ],
    [[byLevel(0.1, 0.25), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.dmgCritBonusEffect(b)]],
    [
      [byLevel(0.15, 0.3), 1],
      (p, r) => [e.onOwnCrit(e.withProb(p, e.actEffect(e.aliveTarget(), e.stun(r))))],
    ],
    [
      [byLevel(0.1, 0.3), 1],
      (p, r) => [e.onOwnBasicHit(e.withProb(p, e.actEffect(e.aliveTarget(), e.stun(r))))],
    ],
  ],
  // Azure Drake
  2205: [
    A.skillRangedOceanWave,
    [
      [byLevel(0.9, 1.7), byLevel(0.2, 0.35), 1, byLevel(0.3, 0.6)],
      (d, p, r, more) => [
        strike(
          e.enemiesByPosition(),
          d,
          e.withProb(p, e.silence(r)),
          e.ifCond(e.condClassType(ClassType.mage), e.attackDamage(more)),
        ),
      ],
    ],
    [[byLevel(0.05, 0.12), 2], (v, r) => [e.onDamaged(self(e.addDmgRed(r, v)))]],
    [[byLevel(0.1, 0.25), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.healthBonusEffect(b)]],
    [
      [0.5, byLevel(0.2, 0.4), 3, byLevel(0.1, 0.2), 3],
      (share, attack, attackRounds, dmgRed, dmgRedRounds) => [
        e.onHpAtMost(share, self(e.addAtk(attackRounds, attack)), self(e.addDmgRed(dmgRedRounds, dmgRed))),
      ],
    ],
  ],
  // Emberlyn
  2206: [
    A.skillExplosiveGoldBurst5,
    [
      [byLevel(0.9, 1.8), byLevel(0.3, 0.6), 2, byLevel(0.4, 0.6), byLevel(0.1, 0.2), 2],
      (d, burning, r, p, v, defenseRounds) => [
        strike(
          e.enemiesByPosition(),
          d,
          e.burn(r, e.attackDamage(burning)),
          e.withProb(p, e.decDef(defenseRounds, v)),
        ),
      ],
    ],
    [
      [byLevel(0.15, 0.3), byLevel(0.2, 0.4)],
      (more, v) => [
        e.ifCond(e.condHasBuff(BuffType.burn, e.selectTarget()), e.damageBonusEffect(more)),
        e.onEnemyDeath(self(e.attackHeal(v))),
      ],
    ],
    [[byLevel(0.15, 0.3), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.critBonusEffect(b)]],
    [
      [byLevel(0.2, 0.4), 2, byLevel(0.1, 0.2)],
      (burning, r, attack) => [
        e.onAllyDeath(
          e.actEffect(e.enemiesByPosition(), e.burn(r, e.attackDamage(burning))),
          self(e.addAtk(REST_OF_BATTLE, attack)),
        ),
      ],
    ],
  ],
  // Storm Elemental
  2207: [
    A.skillFallThunder,
    [
      [
        4,
        byLevel(0.75, 1.4),
        byLevel(0.55, 0.7),
        2,
        byLevel(1.05, 1.9),
        byLevel(0.28, 0.4),
        2,
        byLevel(1.25, 2.3),
        byLevel(0.08, 0.2),
        2,
        byLevel(1.65, 3),
      ],
      (n, d1, p1, r1, d2, p2, r2, d3, p3, r3, d4) => [
        e.actEffect(
          e.randomEnemies(n),
          e.ifCond(e.condIndex(0), e.attackDamage(d1), e.withProb(p1, e.stun(r1))),
          e.ifCond(e.condIndex(1), e.attackDamage(d2), e.withProb(p2, e.stun(r2))),
          e.ifCond(e.condIndex(2), e.attackDamage(d3), e.withProb(p3, e.stun(r3))),
          e.ifCond(e.condIndex(3), e.attackDamage(d4)),
        ),
      ],
    ],
    [[byLevel(0.2, 0.35), byLevel(10, 20)], (a, b) => [e.attackBonusEffect(a), e.speedFlatEffect(b)]],
    [[byLevel(1, 2), byLevel(0.4, 0.8)], (n, d) => [e.onOwnCrit(strike(e.randomEnemies(n), d))]],
    [[byLevel(0.3, 0.5), byLevel(10, 25)], (p, v) => [e.onDamaged(e.withProb(p, self(e.energyEffect(v))))]],
  ],
  // Arcady
  2208: [
    A.skillExplosiveThunderLotus,
    [
      [2, byLevel(1.6, 2.8), byLevel(0.7, 0.9, 1), byLevel(0, 0.5), byLevel(0, 1, 2)],
      (n, d, p1, p2, stacks) => [
        e.actEffect(
          e.randomEnemies(n),
          e.attackDamage(d),
          e.ifCond(e.condIndex(0), e.withProb(p1, e.polymorph(REST_OF_BATTLE))),
          e.ifCond(e.condIndex(1), e.withProb(p2, e.polymorph(REST_OF_BATTLE))),
        ),
        e.actEffect(e.aliveActor(), e.repeatEffect(stacks, e.inversion(REST_OF_BATTLE))),
      ],
    ],
    [[byLevel(0.3, 0.6)], (p) => [e.onOwnBasicHit(e.withProb(p, self(e.inversion(REST_OF_BATTLE))))]],
    [
      [byLevel(0.2, 0.35), byLevel(0.1, 0.2)],
      (a, b) => [e.attackBonusEffect(a), e.ctrlImmunityBonusEffect(b)],
    ],
    [
      [byLevel(0.28, 0.4), 3, 1, byLevel(36, 60), 2, 1, 2],
      (share, swapCost, n, limit, moveCost, enemies, clearCost) => [
        e.onHpAtMost(
          share,
          e.ifCond(
            e.condBuffCount(BuffType.inversion, '>=', swapCost),
            e.clearBuffTypes([BuffType.inversion], swapCost),
            e.swapHpEffect(e.highestHpEnemies(n), limit),
          ),
        ),
        e.onPreAddBuff(
          e.ifCond(
            e.condAllOf(
              e.condIsHolder(),
              e.condBuffClass(...CONTROL),
              e.condBuffCount(BuffType.inversion, '>=', moveCost),
            ),
            e.clearBuffTypes([BuffType.inversion], moveCost),
            e.moveBuffEffect(e.randomEnemies(enemies)),
          ),
        ),
        e.onPreAddBuff(
          e.ifCond(
            e.condAllOf(
              e.condIsHolder(),
              e.condBuffClass(...e.HARMS.slice(0, 2)),
              e.condBuffCount(BuffType.inversion, '>=', clearCost),
            ),
            e.clearBuffTypes([BuffType.inversion], clearCost),
          ),
        ),
      ],
    ],
  ],
  // Elara
  2209: [
    A.skillExplosivePurpleSnake,
    [
      [
        4,
        byLevel(2, 3.4),
        byLevel(2, 3),
        byLevel(0.1, 0.2),
        3,
        90,
        byLevel(0.2, 0.4),
        2,
        90,
        byLevel(0.2, 0.4),
        2,
      ],
      (
        n,
        d,
        targetAttack,
        stolen,
        r,
        minEnergy,
        silenceProb,
        silenceRounds,
        maxEnergy,
        trembleProb,
        trembleRounds,
      ) => [
        e.actEffect(
          e.randomEnemies(n),
          e.attackDamage(d),
          e.ifAlive(e.targetAttackDamage(targetAttack)),
          e.stealAttack(r, stolen),
          e.ifCond(e.condEnergy('>=', minEnergy), e.withProb(silenceProb, e.silence(silenceRounds))),
          e.ifCond(e.condEnergy('<', maxEnergy), e.withProb(trembleProb, e.tremble(trembleRounds))),
        ),
      ],
    ],
    [[byLevel(0.25, 0.4), byLevel(10, 25)], (a, b) => [e.attackBonusEffect(a), e.speedFlatEffect(b)]],
    [
      [2, byLevel(0.9, 1.3), byLevel(0.2, 0.4), byLevel(10, 20)],
      (n, d, p, v) => [
        e.replaceBasicEffect(strike(e.randomEnemies(n), d, e.withProb(p, e.energyEffect(-v)))),
      ],
    ],
    [[byLevel(1, 2), 2], (n, r) => [e.onBattleStart(e.actEffect(e.randomEnemies(n), e.swapSpeed(r)))]],
  ],
  // Jilly
  2301: [
    A.skillFallGreenRain,
    [
      [1, 1, 2, 0.9],
      (n, d, allies, v) => [
        strike(e.randomEnemies(n), d),
        e.actEffect(e.lowestHpAllies(allies), e.attackHeal(v)),
      ],
    ],
    [[0.5], (v) => [e.onAllyDeath(e.actEffect(e.alliesByPosition(), e.attackHeal(v)))]],
  ],
  // Lumia
  2302: [
    A.skillExplosiveGoldBurst7,
    [
      [0.7, 0.6, 0.15, 2],
      (d, v, hit, r) => [
        strike(e.frontEnemies(), d, e.decHit(r, hit)),
        e.actEffect(e.alliesByPosition(), e.attackHeal(v)),
      ],
    ],
    [[0.15, 0.1], (a, b) => [e.healthBonusEffect(a), e.healBonusEffect(b)]],
  ],
  // Tideborn Guardian
  2303: [
    A.skillExplosiveCyanFire,
    [
      [byLevel(1, 1.8), byLevel(0.1, 0.2), byLevel(0.8, 1.5), 3],
      (d, perStack, v, r) => [
        e.actEffect(
          e.frontEnemies(),
          e.attackDamage(d),
          e.ifCond(
            e.condHasBuff(BuffType.tideScale, e.selectActor()),
            e.damageByBuffType(perStack, BuffType.tideScale, e.selectActor()),
          ),
        ),
        self(e.clearBuffTypes([BuffType.tideScale])),
        e.actEffect(e.frontAllies(), e.hotAtk(r, v)),
      ],
    ],
    [
      [byLevel(0.3, 0.6), 1, byLevel(0.24, 0.5), 3],
      (more, n, v, r) => [
        e.replaceBasicEffect(
          e.actEffect(e.enemiesByPosition(1), e.attackDamage(1 + more)),
          e.actEffect(e.randomAllies(n), e.hotAtk(r, v)),
        ),
      ],
    ],
    [[byLevel(0.15, 0.3), byLevel(0.1, 0.2)], (a, b) => [e.healthBonusEffect(a), e.defenseBonusEffect(b)]],
    [
      [byLevel(0.4, 0.7), byLevel(0.03, 0.06)],
      (p, v) => [e.onDamaged(e.withProb(p, self(e.tideScale(REST_OF_BATTLE, v))))],
    ],
  ],
};
