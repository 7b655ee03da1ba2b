import { CounterType } from '@/proto-enums';
import type { SkillEffect, SkillSelector } from '../effect-nodes';
import { attackDamage } from './amounts';
import { condBasicUnlocked } from './conditions';
import { actEffect, animEffect, withProb } from './general';
import { aliveSubject } from './selectors';
import { onDamaged } from './triggers';

export const strike = (to: SkillSelector, share: number, ...effects: SkillEffect[]) =>
  actEffect(to, attackDamage(share), ...effects);
/** Applies effects to the hero that has the skill. */
export const self = (...effects: SkillEffect[]) => actEffect(aliveSubject(), ...effects);

/** The duration, in rounds, of buffs that last until the end of the battle. */
export const REST_OF_BATTLE = 99;

export const counterstrike = (...acts: SkillEffect[]) => animEffect(CounterType.counterstrike, ...acts);
/** Lets the hero counterattack with the probability `prob` when it is hit, if it can use its basic attack. */
export const counter = (prob: number, ...acts: SkillEffect[]) =>
  onDamaged([condBasicUnlocked()], withProb(prob, counterstrike(...acts)));
