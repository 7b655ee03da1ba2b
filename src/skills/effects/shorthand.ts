import type { SkillEffect, SkillSelector } from '../effect-nodes';
import { attackDamage } from './amounts';
import { actEffect } from './general';
import { aliveSubject } from './selectors';

/** What most skills begin with: a blow, and what else befalls whom it hits. */
export const strike = (to: SkillSelector, share: number, ...effects: SkillEffect[]) =>
  actEffect(to, attackDamage(share), ...effects);
/** For the hero whose skill it is. */
export const self = (...effects: SkillEffect[]) => actEffect(aliveSubject(), ...effects);

/** Rounds of what stays until the end of the battle. */
export const LASTING = 99;
