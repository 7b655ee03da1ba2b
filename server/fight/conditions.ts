/*
 * Evaluates a tree of skill conditions for the current state of a fight. `not` and `and` nodes
 * recurse, while the other nodes read the effect context, the fight, or the fighters found by a
 * selector. The `ternary` effect in `effects.ts` uses the answer to choose its branch, so a
 * condition sees the `context.hit` left by the effects that ran before it. Order and number of
 * evaluations matter, because `prob` asks the fight's random source and `trigCnt` depends on
 * counted checks.
 */
import { CompareOp, type EffectType, SkillCondType as C, SkillType } from '@/proto-enums';
import { compareNumber } from '@/rules/conditions/compare';
import type { SkillCond, SkillSelector } from '@/skills/effect-nodes';
import type { EffectContext } from './effect-context';
import type { Fight } from './fight';
import type { Fighter } from './fighter';
import { findFighter, select } from './selectors';

export function isCondMet(fight: Fight, context: EffectContext, cond: SkillCond): boolean {
  // An empty selection fails, although `every` alone would accept it. Under `not` this flips: "not
  // alive" is true if nobody is selected.
  const everySelected = (selector: SkillSelector, test: (fighter: Fighter) => boolean) => {
    const found = select(fight, context, selector);
    return found.length > 0 && found.every(test);
  };
  // Inside an `act` effect, `subject` is the target. Without an explicit party, "ally" then means
  // the target's side, not the actor's.
  const party = context.party ?? context.subject.party;
  switch (cond.type) {
    case C.not:
      return !isCondMet(fight, context, cond.cond);
    case C.and:
      // Stops at the first false part, so a `prob` after it isn't rolled. An empty list is true.
      return cond.conds.every((part) => isCondMet(fight, context, part));
    case C.basic:
      return context.skill?.type === SkillType.basic;
    case C.active:
      return context.skill?.type === SkillType.active;
    case C.block:
      // False before any hit. After an `act` effect that dealt damage, `context.hit` is a total
      // with both flags false, so `block` and `crit` fail there.
      return context.hit?.blocked ?? false;
    case C.crit:
      return context.hit?.crit ?? false;
    case C.alive:
      return everySelected(cond.selector, ({ alive }) => alive);
    case C.dead:
      // This isn't the opposite of `alive`: for one living and one dead fighter, both conditions
      // are false.
      return everySelected(cond.selector, ({ alive }) => !alive);
    case C.ally:
      return everySelected(cond.selector, (fighter) => fighter.party === party);
    case C.enemy:
      return everySelected(cond.selector, (fighter) => fighter.party !== party);
    case C.front:
      return everySelected(cond.selector, ({ front }) => front);
    case C.buff:
      return context.newBuff !== undefined && cond.types.includes(context.newBuff.type);
    case C.buffClass:
      return context.newBuff !== undefined && cond.classes.includes(context.newBuff.clazz);
    case C.buffCnt:
      // Counts per fighter, not in total: two fighters with two matching buffs each don't fulfil
      // "at least four".
      return everySelected(cond.selector, ({ buffs }) =>
        compareNumber(buffs.filter(({ cfg }) => cond.types.includes(cfg.type)).length, cond.op, cond.target),
      );
    case C.buffRound:
      // A buff that started in round 3 has an age of 2 in round 5. Without a buff, the age is 0.
      return compareNumber(fight.round - (context.buff?.startRound ?? fight.round), cond.op, cond.target);
    case C.index:
      return compareNumber(context.index, cond.op, cond.target);
    case C.round:
      return compareNumber(fight.round, cond.op, cond.target);
    case C.classType:
      return everySelected(cond.selector, ({ setup }) => setup.cfg.classType === cond.classType);
    case C.cmpHp: {
      const [left, right] = [findFighter(context, cond.left), findFighter(context, cond.right)];
      // Compares points, not shares: 300 of 1000 is more than 200 of 200. A missing fighter makes
      // the condition false.
      return !!left && !!right && compareNumber(left.health, cond.op, right.health);
    }
    case C.hasBuff:
      return everySelected(cond.selector, ({ buffs }) =>
        buffs.some(({ cfg }) => cond.types.includes(cfg.type)),
      );
    case C.hasEffect:
      return everySelected(cond.selector, (fighter) =>
        cond.types.some((type: EffectType) => fighter.hasEffect(type)),
      );
    case C.hasEnergy:
      return everySelected(cond.selector, ({ energy }) => compareNumber(energy, cond.op, cond.target));
    case C.hpPct:
      // The share runs from 0 to 1, so 250 of 1000 health is compared as 0.25.
      return everySelected(cond.selector, ({ health, maxHealth }) =>
        compareNumber(health / maxHealth, cond.op, cond.target),
      );
    case C.prob:
      return fight.random.chance(cond.prob);
    case C.role:
      return findFighter(context, cond.selector) === findFighter(context, cond.ref);
    case C.trigCnt: {
      // If two checks were counted before, `mod` compares 3 and the other operators compare 2.
      const before = fight.countCheck(cond, context.holder ?? context.subject, cond.perRound);
      // For conditions such as "every third time", the current check is included in the count.
      return compareNumber(before + (cond.op === CompareOp.mod ? 1 : 0), cond.op, cond.target);
    }
    default:
      return false;
  }
}
