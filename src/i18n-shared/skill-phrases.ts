/*
 * Describes the effects of a skill as phrases in the player's language. Each effect becomes a list
 * of phrases, since conditions and triggers contain further effects and are resolved by recursion
 * between the two describing functions. The result is one flat list, which the caller joins, as
 * the `skill` tag does with `formatList`.
 */
import type { ReactNode } from 'react';
import { type Attribute, type BuffType, EffectType, SkillCondType, ValueDeltaType } from '@/proto-enums';
import type { SkillEffect } from '@/skills/effect-nodes';
import type { LocaleIntl } from './locale-intl';
import type { Translator } from './locale-table';

interface AttrDelta {
  attr: Attribute;
  type: ValueDeltaType;
  value: number;
}

/**
 * The phrase carries the direction, so the number is passed without its sign: a flat -5 calls
 * `decr` with 5. Zero also takes the decreasing phrase.
 */
export function formatAttrDeltaText(t: Translator, { attr, type, value }: AttrDelta): ReactNode {
  const { incr, decr, incrBy, decrBy } = t.cfg.utils.delta;
  const [up, down] = type === ValueDeltaType.flat ? [incr, decr] : [incrBy, decrBy];
  return value > 0 ? up({ attr, type, value }) : down({ attr, type, value: Math.abs(value) });
}

const buffNames = (t: Translator, intl: LocaleIntl, types: readonly BuffType[]) =>
  intl.formatList(types.map((type) => t.cfg.buff[type]?.name ?? ''));

/** Describes an effect, or each effect of a group. */
export function describeSkillEffect(t: Translator, intl: LocaleIntl, effect: SkillEffect): ReactNode[] {
  const phrases = t.cfg.utils.effect;
  switch (effect.type) {
    case EffectType.attr:
      return [formatAttrDeltaText(t, effect.delta)];
    case EffectType.buffImmunity:
      return [phrases.buffImmunity(buffNames(t, intl, effect.types))];
    case EffectType.dmgImmunity:
      return [phrases.dmgImmunity(effect.prob, effect.damage)];
    case EffectType.ternary: {
      const { cond, effects, others = [] } = effect;
      const inner = describeSkillEffects(t, intl, effects);
      if (cond.type === SkillCondType.classType) {
        return [phrases.toClassType(cond.classType, intl.formatList(inner))];
      }
      if (cond.type === SkillCondType.hasBuff) {
        return [phrases.toBuffTarget(buffNames(t, intl, cond.types), intl.formatList(inner))];
      }
      // For other conditions, the phrases of both branches are listed without naming the
      // condition.
      return [...inner, ...describeSkillEffects(t, intl, others)];
    }
    case EffectType.trigger:
      return describeSkillEffects(t, intl, effect.effects);
    // An effect without a phrase adds nothing to the list, not even an empty entry.
    default:
      return [];
  }
}

export const describeSkillEffects = (t: Translator, intl: LocaleIntl, effects: readonly SkillEffect[]) =>
  effects.flatMap((effect) => describeSkillEffect(t, intl, effect));
