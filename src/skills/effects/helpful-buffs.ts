/*
 * Defines buffs that mostly serve their holder: extra attacks, healing, revival and protection.
 * Each one hooks its effects to a trigger, such as damage dealt, damage taken, a block or the
 * start or end of a round. Inside the trigger, actions name just their target, so the subject,
 * here the holder, is the actor. Buffs meant for a single use contain `clearThisBuff`; the others
 * stay until their rounds are over.
 */
import { BuffType, CounterType, TriggerTiming } from '@/proto-enums';
import { addBuffEffect, stackLimit } from './add-buff';
import { armorBreakDamage, attackDamage, attackHeal, damageHeal, hpLostDamage, maxHpHeal } from './amounts';
import { condAllOf, condBuffCount, condProb, condTrigCount } from './conditions';
import {
  HARMS,
  actEffect,
  animEffect,
  clearBuffClasses,
  clearThisBuff,
  ifCond,
  lockEnergyEffect,
  reviveEffect,
} from './general';
import { bleed } from './harmful-buffs';
import {
  aliveActor,
  aliveTarget,
  lowestHpAllies,
  lowestHpEnemies,
  selectHolder,
  selectSource,
  selectSubject,
} from './selectors';
import {
  onAllyDamaged,
  onBlock,
  onDamaged,
  onOwnDamage,
  onRoundEnd,
  onRoundStart,
  triggerEffect,
} from './triggers';

/**
 * Adds one attack to the next damage that the holder deals, then removes itself. It aims at the
 * living enemy with the lowest health, which need not be the one just hit.
 */
export const lightArrow = (rounds: number, share: number) =>
  addBuffEffect({
    type: BuffType.lightArrow,
    turn: rounds,
    effects: [onOwnDamage(actEffect(lowestHpEnemies(1), attackDamage(share)), clearThisBuff())],
    descValues: [share],
  });
const KILLING_BLEED_ROUNDS = 2;
/**
 * The bleeding is in the same action as the damage, so both go to the same enemy. Its duration is
 * fixed and not part of `descValues`.
 */
export const killing = (rounds: number, share: number, bleeding: number) =>
  addBuffEffect({
    type: BuffType.killing,
    turn: rounds,
    effects: [
      onBlock(
        actEffect(
          lowestHpEnemies(1),
          attackDamage(share),
          bleed(KILLING_BLEED_ROUNDS, attackDamage(bleeding)),
        ),
      ),
    ],
    descValues: [share, bleeding],
  });
/**
 * `lockEnergyEffect` stands directly in the buff, since it is a lookup effect and must not be
 * inside a condition. In `animEffect`, the attack has to come first, because an action is required
 * there; `clearThisBuff` after it ends the buff once the attack is done. Without a count,
 * `lowestHpEnemies` selects all living enemies.
 */
export const charging = (rounds: number, share: number) =>
  addBuffEffect({
    type: BuffType.charging,
    turn: rounds,
    effects: [
      lockEnergyEffect(),
      onRoundStart(
        animEffect(
          CounterType.skill,
          actEffect(lowestHpEnemies(), attackDamage(share, true)),
          clearThisBuff(),
        ),
      ),
    ],
  });
const DARK_POWER_STACKS = 4;
/**
 * Revives only with enough stacks: three `darkPower` buffs do nothing, four meet the condition.
 * The needed number comes from the same constant as the first value of `descValues`, so the two
 * can't drift apart.
 */
export const darkPower = (rounds: number, health: number, energy: number) =>
  addBuffEffect(
    {
      type: BuffType.darkPower,
      turn: rounds,
      effects: [
        triggerEffect(
          TriggerTiming.preRound,
          ifCond(condBuffCount(BuffType.darkPower, '>=', DARK_POWER_STACKS), reviveEffect(health, energy)),
          true,
        ),
      ],
      descValues: [DARK_POWER_STACKS, health, energy],
    },
    undefined,
    undefined,
    true,
  );
export const darkSoul = (rounds: number, share: number, limit: number) =>
  addBuffEffect(
    {
      type: BuffType.darkSoul,
      turn: rounds,
      effects: [onRoundEnd(actEffect(lowestHpEnemies(1), hpLostDamage(share, limit)))],
      descValues: [share, limit],
    },
    undefined,
    undefined,
    true,
  );
export const hotAtk = (rounds: number, share: number) =>
  addBuffEffect({
    type: BuffType.hotAtk,
    turn: rounds,
    effects: [onRoundEnd(actEffect(selectHolder(), attackHeal(share)))],
    limit: stackLimit(1),
  });
/**
 * `limit` caps the healing, whereas the property `limit` of the buff is the stack limit.
 * `hotMaxHp(2, 0.1)` heals with a share of 0.1 and a cap of 15.
 */
export const hotMaxHp = (rounds: number, share: number, limit = 15) =>
  addBuffEffect({
    type: BuffType.hotMaxHp,
    turn: rounds,
    effects: [onRoundEnd(actEffect(selectHolder(), maxHpHeal(share, limit)))],
    limit: stackLimit(1),
  });

/**
 * When an ally is hit, `count` harmful buffs are removed from it with the probability `prob`, at most `maxPerRound`
 * times per round. At the end of the round, the ally with the lowest health is healed.
 */
export const lanternMark = (
  rounds: number,
  prob: number,
  count: number,
  maxPerRound: number,
  healing: number,
) =>
  addBuffEffect({
    type: BuffType.lanternMark,
    turn: rounds,
    effects: [
      onAllyDamaged(
        ifCond(
          condAllOf(condProb(prob), condTrigCount('<', maxPerRound, selectSubject(), true)),
          clearBuffClasses(HARMS, count),
        ),
      ),
      onRoundEnd(actEffect(lowestHpAllies(1), maxHpHeal(healing))),
    ],
    descValues: [prob, count, maxPerRound, healing],
  });
/**
 * Two separate actions, because they have different targets: first the fighter that was hit takes
 * more damage, then the holder is healed. Keep this order, since `damageHeal` bases the healing on
 * damage. Either action finds no target if its fighter is dead.
 */
export const naturePower = (rounds: number, share: number, limit: number, healing: number) =>
  addBuffEffect({
    type: BuffType.naturePower,
    turn: rounds,
    effects: [
      onOwnDamage(
        actEffect(aliveTarget(), hpLostDamage(share, limit)),
        actEffect(aliveActor(), damageHeal(healing)),
      ),
    ],
    descValues: [share, limit, healing],
  });
/**
 * When the holder is hit, the actor is the attacker and the target is the holder. So the first
 * action strikes back and the second heals the holder. Both amounts are based on the source of the
 * buff, not on the holder.
 */
export const natureShelter = (rounds: number, share: number, healing: number) =>
  addBuffEffect({
    type: BuffType.natureShelter,
    turn: rounds,
    effects: [
      onDamaged(
        actEffect(aliveActor(), armorBreakDamage(share, selectSource())),
        actEffect(aliveTarget(), attackHeal(healing, selectSource())),
      ),
    ],
    descValues: [share, healing],
  });
