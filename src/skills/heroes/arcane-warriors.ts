/*
 * Declares the skills of heroes 2101 to 2106 as data, each an animation set followed by pairs of
 * numbers and a builder. Many of the effects here answer an event: blocking, taking damage or
 * dropping to a share of health. In those the hero is the target of the event, so the builders use
 * aliveActor for the opponent and `self` for the hero. The builders run before any battle event
 * and their nodes carry the conditions along.
 */
import { BuffType, ClassType } from '@/proto-enums';
import { AnimSet as A } from '../anim-set';
import * as e from '../effects';
import { type HeroSkills, byLevel } from './hero-skill';

/**
 * CONTROL names the buff classes that hero 2106 removes from itself before it gains its late
 * bonuses. REST_OF_BATTLE takes the place of the rounds, which come first in the helpers that use
 * it: deathMark(REST_OF_BATTLE, stacks, share) has the stacks second and the share last, although
 * the number lists of hero 2105 give the share before the stacks.
 */
const { CONTROL, REST_OF_BATTLE, self, strike } = e;

/**
 * Hero 2106 has times = 2, but repeatEffect gets times - 1 = 1, because the first hit stands
 * outside it. That way the taunt is rolled once and not per hit, and ifAlive guards the repeated
 * hit against a target that the first one killed. Its round-end healing runs while the round is at
 * most 2 and the other bonus starts from 3, so those two numbers should move together. In hero
 * 2105 one `r` sets the length of four effects, and a single withProb roll covers both the
 * attacker's loss and the hero's gain of attack.
 */
export const arcaneWarriors: HeroSkills = {
  // Brom
  2101: [
    A.skillMeleeGoldSmash2,
    [[2, 1.2, 0.15, 2], (n, d, v, r) => [strike(e.randomEnemies(n), d, e.decHit(r, v))]],
    [[0.2, 0.1], (a, b) => [e.healthBonusEffect(a), e.blockBonusEffect(b)]],
    [[0.25, 1], (p, r) => [e.onOwnBasicHit(e.withProb(p, e.actEffect(e.aliveTarget(), e.stun(r))))]],
  ],
  // Stone Colossus
  2102: [
    A.skillExplosiveLavaBurst,
    [[1.2, 0.15, 2], (d, v, r) => [strike(e.backEnemies(), d), self(e.addDmgRed(r, v))]],
    [
      [0.25, 0.15],
      (a, b) => [
        e.healthBonusEffect(a),
        e.defenseBonusEffect(b),
        e.buffTypeImmunity([BuffType.bleed, BuffType.petrify]),
      ],
    ],
    [[0.15, 2], (v, r) => [e.onBlock(self(e.addDef(r, v)))]],
  ],
  // Orrik
  2103: [
    A.skillExplosiveGoldCut,
    [
      [1, byLevel(1.8, 2.6), byLevel(0.5, 0.9)],
      (n, d, more) => [
        strike(e.lowestHpEnemies(n), d, e.ifCond(e.condClassType(ClassType.assassin), e.attackDamage(more))),
      ],
    ],
    [[byLevel(0.15, 0.3), byLevel(0.05, 0.15)], (a, b) => [e.healthBonusEffect(a), e.blockBonusEffect(b)]],
    [[byLevel(0.2, 0.4), 1], (p, r) => [e.onBlock(e.withProb(p, e.actEffect(e.aliveActor(), e.silence(r))))]],
    [[0.5, byLevel(0.15, 0.35), 3], (share, v, r) => [e.onHpAtMost(share, self(e.addBlock(r, v)))]],
  ],
  // Aldric
  2104: [
    A.skillExplosiveGoldBurst1,
    [
      [byLevel(1.1, 2), byLevel(0.2, 0.35), 1, byLevel(0.15, 0.3), 2],
      (d, p, r, v, defenseRounds) => [
        strike(e.backEnemies(), d, e.withProb(p, e.stun(r))),
        self(e.addDef(defenseRounds, v)),
      ],
    ],
    [[byLevel(0.1, 0.25), byLevel(0.1, 0.2)], (a, b) => [e.healthBonusEffect(a), e.defenseBonusEffect(b)]],
    [[byLevel(0.2, 0.4)], (v) => [e.onBlock(self(e.attackHeal(v)))]],
    [
      [0.5, byLevel(0.2, 0.4), 3],
      (share, v, r) => [e.onHpAtMost(share, e.actEffect(e.alliesByPosition(), e.addDef(r, v)))],
    ],
  ],
  // Stone Lion
  2105: [
    A.skillExplosiveFirePillar,
    [
      [
        3,
        byLevel(1.3, 2.3),
        byLevel(0.1, 0.2),
        byLevel(0.1, 0.2),
        byLevel(0.1, 0.2),
        byLevel(0.3, 0.6),
        2,
        byLevel(1.5, 3),
        2,
      ],
      (n, d, ownBlock, defense, block, burning, r, share, stacks) => [
        strike(
          e.randomEnemies(n),
          d,
          e.decDef(r, defense),
          e.decBlock(r, block),
          e.burn(r, e.attackDamage(burning)),
          e.deathMark(REST_OF_BATTLE, stacks, share),
        ),
        self(e.addBlock(r, ownBlock)),
      ],
    ],
    [
      [byLevel(0.3, 0.5), byLevel(0.1, 0.2), 2, byLevel(0.1, 0.2), 2],
      (p, less, r, more, attackRounds) => [
        e.onDamaged(
          e.withProb(p, e.actEffect(e.aliveActor(), e.decAtk(r, less)), self(e.addAtk(attackRounds, more))),
        ),
      ],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.1, 0.25)], (a, b) => [e.healthBonusEffect(a), e.defenseBonusEffect(b)]],
    [
      [byLevel(0.5, 1), byLevel(0.3, 0.5), byLevel(1, 2), 2],
      (d, p, share, stacks) => [
        e.onBlock(strike(e.aliveActor(), d, e.withProb(p, e.deathMark(REST_OF_BATTLE, stacks, share)))),
      ],
    ],
  ],
  // Kaelren
  2106: [
    A.skillExplosiveThunderPillar,
    [
      [2, byLevel(2.3, 2.6), byLevel(0.3, 0.5), 2, byLevel(0.12, 0.25), 2],
      (times, d, p, r, v, dmgRedRounds) => [
        e.actEffect(
          e.backEnemies(),
          e.attackDamage(d),
          e.withProb(p, e.taunt(r)),
          e.repeatEffect(times - 1, e.ifAlive(e.attackDamage(d))),
        ),
        e.actEffect(e.aliveSubject(), e.addDmgRed(dmgRedRounds, v)),
      ],
    ],
    [[byLevel(0.2, 0.35), byLevel(0.1, 0.25)], (a, b) => [e.attackBonusEffect(a), e.healthBonusEffect(b)]],
    [
      [byLevel(0.05, 0.1), byLevel(0.05, 0.1), byLevel(0.05, 0.1), byLevel(0.15, 0.3), 2],
      (lessAttack, moreAttack, lessDefense, p, r) => [
        e.onOwnBasicHit(
          e.actEffect(e.aliveTarget(), e.decAtk(r, lessAttack)),
          self(e.addAtk(r, moreAttack)),
          e.actEffect(e.aliveTarget(), e.decDef(r, lessDefense), e.withProb(p, e.taunt(r))),
        ),
      ],
    ],
    [
      [2, byLevel(0.5, 1), 3, byLevel(0.3, 0.6)],
      (rounds, v, from, crit) => [
        e.onRoundEnd(e.ifCond(e.condRound('<=', rounds), self(e.attackHeal(v)))),
        e.onRoundEnd(
          e.ifCond(
            e.condRound(from),
            self(e.clearBuffClasses(CONTROL), e.addDmgCrit(REST_OF_BATTLE, crit), e.fury(REST_OF_BATTLE)),
          ),
        ),
      ],
    ],
  ],
};
