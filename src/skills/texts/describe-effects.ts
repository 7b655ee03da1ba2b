import { BuffClass, BuffType, EffectType as E } from '@/proto-enums';
import type { SkillEffect } from '../effect-nodes';
import type { EffectClause, SkillClauses } from './clauses';
import { describeAmount } from './describe-amounts';
import { lasting, describeBuff } from './describe-buffs';
import { type Cast, mention } from './mentions';
import { percentValue, plainValue, positionOf } from './positions';
import { fill } from './words';

/** Describes one effect of a skill. `struck` is true if the skill has already dealt damage. */
export function describeEffect(
  effect: SkillEffect,
  cast: Cast,
  clauses: SkillClauses,
  struck: boolean,
): string {
  const { effects: words } = clauses;
  const { subject } = cast;
  const say = (name: EffectClause, values: Record<string, string> = {}) =>
    fill(words[name], { who: mention(subject, clauses), ...values });
  switch (effect.type) {
    case E.damage:
      return say(struck ? 'moreDamage' : 'damage', {
        amount: describeAmount(effect.request, cast, clauses, false),
      });
    case E.heal:
      return say('heal', { amount: describeAmount(effect.request, cast, clauses, true) });
    case E.addBuff:
      return describeBuff(effect.cfg, subject, clauses);
    case E.repeat: {
      const [layer] = effect.effects;
      if (layer?.type !== E.addBuff) break;
      const stacks = `<stacks:${positionOf(effect.max)}>`;
      const buff = fill(words.layers, { stacks, buff: `[buff:${BuffType[layer.cfg.type]}]` });
      return lasting(fill(words.gain, { buff }), layer.cfg.turn, clauses);
    }
    case E.clearBuff: {
      const { types, classes = [], count } = effect;
      if (types) return say('spend', { buff: `[buff:${BuffType[types[0]!]}]` });
      if (classes.includes(BuffClass.buff)) {
        return count > 0 ? say('dispelSome', { buffs: `<buffs:${positionOf(count)}>` }) : say('dispel');
      }
      if (classes.length === 1) return say('cleanseControl');
      return count > 0 ? say('cleanseSome', { debuffs: `<debuffs:${positionOf(count)}>` }) : say('cleanse');
    }
    case E.energy: {
      const number = plainValue(Math.abs(effect.delta));
      if (subject.person === 'self') return fill(words.gainEnergy, { number });
      return say(effect.delta < 0 ? 'loseEnergy' : 'energy', { number });
    }
    case E.revive:
      return say(effect.energy ? 'reviveCharged' : 'revive', {
        percent: percentValue(effect.health),
        number: plainValue(effect.energy),
      });
    case E.decHealth:
      return fill(words.sacrifice, { percent: percentValue(effect.delta.value) });
    default:
  }
  throw new Error(`No clause tells an effect of type ${effect.type}`);
}
