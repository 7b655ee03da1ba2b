/*
 * Lists the skills of heroes 1201 to 1204 and 1301 to 1305 by id. Each entry is an animation
 * followed by two to four skills, and a skill's function receives its value list as arguments and
 * answers with effects. Direct strikes, heals and marks come from the first skill; the rest are
 * bonuses, new basic attacks or reactions to events such as a death, a critical hit or the end of
 * a round. The functions keep no state, so their result depends on the values alone.
 */
import { BuffType, ClassType } from '@/proto-enums';
import { AnimSet as A } from '../anim-set';
import * as e from '../effects';
import { type HeroSkills, byLevel } from './hero-skill';

/**
 * BENEFITS is used by Sagir's first skill, where the count that follows it comes from byLevel(1,
 * 3) and the clearing sits inside withProb, so a failed roll clears nothing. REST_OF_BATTLE marks
 * effects without a round count: Ossar's gains on an ally's death and Sagir's shadowCurse. Since
 * Ossar's trigger can fire once for each fallen ally, his attack and crit gains are requested
 * again with every death.
 */
const { BENEFITS, REST_OF_BATTLE, self, strike } = e;

/**
 * Kelvin's last skill runs on onPostAddBuff, after a buff is added, and passes only if the holder
 * is an ally and the buff is petrify or frozen; dropping condAlly would also count enemies' buffs.
 * His eight first-skill values feed poison, petrify and frozen with their own rounds and chances,
 * and petrify and frozen are rolled separately, so a target can get both or neither. Ossar's
 * silence and decDef likewise have separate durations, both 2. Sagir's round-end skill negates v,
 * so a value of 5 becomes energyEffect(-5) on an enemy; write the list value as positive.
 */
export const undeadCasters: HeroSkills = {
  // Morwen
  1201: [
    A.skillExplosiveGreenLash,
    [[1.1], (d) => [strike(e.backEnemies(), d)]],
    [[0.1, 0.1], (a, b) => [e.attackBonusEffect(a), e.defBreakBonusEffect(b)]],
  ],
  // Shadow Sorcerer
  1202: [
    A.skillFallPurpleOrb,
    [
      [3, byLevel(1.2, 1.8), byLevel(0.4, 0.8)],
      (n, d, more) => [
        strike(e.randomEnemies(n), d, e.ifCond(e.condClassType(ClassType.warrior), e.attackDamage(more))),
      ],
    ],
    [[byLevel(0.3, 0.6)], (d) => [e.onDamaged(strike(e.aliveActor(), d))]],
    [[byLevel(0.4, 0.8)], (d) => [e.onOwnCrit(strike(e.aliveTarget(), d))]],
    [[byLevel(0.6, 1.4)], (d) => [e.onOwnDeath(strike(e.enemiesByPosition(), d))]],
  ],
  // Ossar
  1203: [
    A.skillExplosivePurplePillar,
    [
      [byLevel(0.9, 1.7), byLevel(0.2, 0.35), 2, byLevel(0.1, 0.2), 2],
      (d, p, r, v, defenseRounds) => [
        strike(e.enemiesByPosition(), d, e.withProb(p, e.silence(r)), e.decDef(defenseRounds, v)),
      ],
    ],
    [
      [byLevel(0.1, 0.2), byLevel(0.05, 0.1)],
      (attack, crit) => [
        e.onAllyDeath(self(e.addAtk(REST_OF_BATTLE, attack), e.addCrit(REST_OF_BATTLE, crit))),
      ],
    ],
    [[byLevel(0.15, 0.3), byLevel(0.1, 0.2)], (a, b) => [e.attackBonusEffect(a), e.healthBonusEffect(b)]],
    [[byLevel(0.1, 0.3), 3], (v, r) => [e.onOwnDeath(e.actEffect(e.enemiesByPosition(), e.decAtk(r, v)))]],
  ],
  // Kelvin
  1204: [
    A.skillExplosiveColorfulPillar,
    [
      [3, byLevel(1.3, 2.3), byLevel(0.3, 0.6), 2, byLevel(0.15, 0.25), 2, byLevel(0.15, 0.25), 2],
      (n, d, venom, venomRounds, petrifyProb, petrifyRounds, freezeProb, freezeRounds) => [
        strike(
          e.randomEnemies(n),
          d,
          e.poison(venomRounds, e.attackDamage(venom)),
          e.withProb(petrifyProb, e.petrify(petrifyRounds)),
          e.withProb(freezeProb, e.frozen(freezeRounds)),
        ),
      ],
    ],
    [
      [byLevel(0.8, 1.2), byLevel(0.1, 0.2), 2],
      (d, v, r) => [
        e.replaceBasicEffect(
          strike(e.frontEnemies(), d, e.decAtk(r, v)),
          e.actEffect(e.aliveActor(), e.addAtk(r, v)),
        ),
      ],
    ],
    [
      [byLevel(0.15, 0.3), byLevel(5, 15)],
      (a, b) => [e.attackBonusEffect(a), e.speedFlatEffect(b), e.buffTypeImmunity([BuffType.frozen])],
    ],
    [
      [byLevel(3, 9)],
      (v) => [
        e.onPostAddBuff(
          e.ifCond(
            e.condAllOf(e.condAlly(e.selectHolder()), e.condBuff(BuffType.petrify, BuffType.frozen)),
            e.actEffect(e.selectSubject(), e.energyEffect(v)),
          ),
        ),
      ],
    ],
  ],
  // Roselle
  1301: [
    A.skillExplosiveGreenTwine,
    [[0.6], (d) => [strike(e.enemiesByPosition(), d)]],
    [[0.4], (v) => [e.afterOwnActive(e.actEffect(e.alliesByPosition(), e.attackHeal(v)))]],
  ],
  // Pluma
  1302: [
    A.skillExplosivePurpleWind,
    [[0.9, 0.7], (d, v) => [strike(e.frontEnemies(), d), e.actEffect(e.frontAllies(), e.attackHeal(v))]],
    [[0.15, 1], (p, r) => [e.onOwnBasicHit(e.withProb(p, e.actEffect(e.aliveTarget(), e.stun(r))))]],
  ],
  // Darian
  1303: [
    A.skillRayBloodyBurst,
    [
      [byLevel(1, 1.6), byLevel(0.2, 0.3), 2, 2, byLevel(1, 1.6)],
      (d, p, r, n, v) => [
        strike(e.frontEnemies(), d, e.withProb(p, e.frozen(r))),
        e.actEffect(e.lowestHpAllies(n), e.attackHeal(v)),
      ],
    ],
    [[byLevel(0.1, 0.25)], (a) => [e.healthBonusEffect(a), e.buffTypeImmunity([BuffType.poison])]],
    [[0.5, byLevel(0.2, 0.4), 3], (share, v, r) => [e.onHpAtMost(share, self(e.addDmgRed(r, v)))]],
    [[1, byLevel(0.4, 0.8)], (n, v) => [e.onRoundEnd(e.actEffect(e.randomAllies(n), e.attackHeal(v)))]],
  ],
  // Seraphel
  1304: [
    A.skillExplosiveGoldPillar1,
    [
      [byLevel(1.1, 2), byLevel(0.25, 0.4), 2, byLevel(0.15, 0.3), 2],
      (d, p, r, v, hitRounds) => [
        strike(e.backEnemies(), d, e.withProb(p, e.petrify(r))),
        e.actEffect(e.alliesByPosition(), e.addHit(hitRounds, v)),
      ],
    ],
    [
      [byLevel(0.6, 1), byLevel(0.1, 0.2), 2],
      (d, v, r) => [e.replaceBasicEffect(strike(e.frontEnemies(), d, e.decHit(r, v)))],
    ],
    [[byLevel(0.1, 0.25), byLevel(0.1, 0.2)], (a, b) => [e.healthBonusEffect(a), e.healBonusEffect(b)]],
    [[0.5, byLevel(0.25, 0.45), 3], (share, v, r) => [e.onHpAtMost(share, self(e.addDmgRed(r, v)))]],
  ],
  // Sagir
  1305: [
    A.skillExplosiveGoldFlame,
    [
      [3, byLevel(1.2, 2.2), byLevel(0.4, 0.7), byLevel(1, 3), 3, byLevel(0.3, 0.5), 1, 3, byLevel(0.1, 0.2)],
      (n, d, p, buffs, r, chance, count, times, healing) => [
        strike(e.randomEnemies(n), d, e.withProb(p, e.clearBuffClasses(BENEFITS, buffs))),
        self(e.lanternMark(r, chance, count, times, healing)),
      ],
    ],
    [[byLevel(0.15, 0.3), byLevel(0.1, 0.25)], (a, b) => [e.healthBonusEffect(a), e.healBonusEffect(b)]],
    [
      [2, byLevel(0.3, 0.5), byLevel(5, 15)],
      (n, p, v) => [e.onRoundEnd(e.actEffect(e.randomEnemies(n), e.withProb(p, e.energyEffect(-v))))],
    ],
    [
      [1, byLevel(0.2, 0.4)],
      (n, share) => [e.onBattleStart(e.actEffect(e.randomEnemies(n), e.shadowCurse(REST_OF_BATTLE, share)))],
    ],
  ],
};
