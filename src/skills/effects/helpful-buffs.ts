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

export const lightArrow = (turn: number, share: number) =>
  addBuffEffect({
    type: BuffType.lightArrow,
    turn,
    effects: [onOwnDamage(actEffect(lowestHpEnemies(1), attackDamage(share)), clearThisBuff())],
    descValues: [share],
  });
const KILLING_BLEED_ROUNDS = 2;
export const killing = (turn: number, share: number, bleeding: number) =>
  addBuffEffect({
    type: BuffType.killing,
    turn,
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
/** The holder attacks at the start of the next round. */
export const charging = (turn: number, share: number) =>
  addBuffEffect({
    type: BuffType.charging,
    turn,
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
export const darkPower = (turn: number, health: number, energy: number) =>
  addBuffEffect(
    {
      type: BuffType.darkPower,
      turn,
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
export const darkSoul = (turn: number, share: number, limit: number) =>
  addBuffEffect(
    {
      type: BuffType.darkSoul,
      turn,
      effects: [onRoundEnd(actEffect(lowestHpEnemies(1), hpLostDamage(share, limit)))],
      descValues: [share, limit],
    },
    undefined,
    undefined,
    true,
  );
export const hotAtk = (turn: number, share: number) =>
  addBuffEffect({
    type: BuffType.hotAtk,
    turn,
    effects: [onRoundEnd(actEffect(selectHolder(), attackHeal(share)))],
    limit: stackLimit(1),
  });
export const hotMaxHp = (turn: number, share: number, limit = 15) =>
  addBuffEffect({
    type: BuffType.hotMaxHp,
    turn,
    effects: [onRoundEnd(actEffect(selectHolder(), maxHpHeal(share, limit)))],
    limit: stackLimit(1),
  });

/**
 * When an ally is hit, `count` harmful buffs can be removed from it. `prob` is the probability, `times` the maximum per
 * round. At the end of the round, the weakest ally is healed.
 */
export const lanternMark = (turn: number, prob: number, count: number, times: number, healing: number) =>
  addBuffEffect({
    type: BuffType.lanternMark,
    turn,
    effects: [
      onAllyDamaged(
        ifCond(
          condAllOf(condProb(prob), condTrigCount('<', times, selectSubject(), true)),
          clearBuffClasses(HARMS, count),
        ),
      ),
      onRoundEnd(actEffect(lowestHpAllies(1), maxHpHeal(healing))),
    ],
    descValues: [prob, count, times, healing],
  });
export const naturePower = (turn: number, share: number, limit: number, healing: number) =>
  addBuffEffect({
    type: BuffType.naturePower,
    turn,
    effects: [
      onOwnDamage(
        actEffect(aliveTarget(), hpLostDamage(share, limit)),
        actEffect(aliveActor(), damageHeal(healing)),
      ),
    ],
    descValues: [share, limit, healing],
  });
export const natureShelter = (turn: number, share: number, healing: number) =>
  addBuffEffect({
    type: BuffType.natureShelter,
    turn,
    effects: [
      onDamaged(
        actEffect(aliveActor(), armorBreakDamage(share, selectSource())),
        actEffect(aliveTarget(), attackHeal(healing, selectSource())),
      ),
    ],
    descValues: [share, healing],
  });
