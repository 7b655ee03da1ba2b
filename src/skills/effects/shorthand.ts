import { CounterType } from '@/proto-enums';
import type { SkillEffect, SkillSelector } from '../effect-nodes';
import { attackDamage } from './amounts';
import { condBasicUnlocked } from './conditions';
import { actEffect, animEffect, withProb } from './general';
import { aliveSubject } from './selectors';
import { onDamaged } from './triggers';

/** What most skills begin with: a blow, and what else happens to the roles that it hits. */
export const strike = (to: SkillSelector, share: number, ...effects: SkillEffect[]) =>
  actEffect(to, attackDamage(share), ...effects);
/** For the hero whose skill it is. */
export const self = (...effects: SkillEffect[]) => actEffect(aliveSubject(), ...effects);

/** Rounds of what stays until the end of the battle. */
export const LASTING = 99;

export const counterstrike = (...acts: SkillEffect[]) => animEffect(CounterType.counterstrike, ...acts);
/** An answer at once, unless the hero cannot strike. */
export const counter = (prob: number, ...acts: SkillEffect[]) =>
  onDamaged([condBasicUnlocked()], withProb(prob, counterstrike(...acts)));
