/*
 * Turns one effect of a skill into one clause of its text. A switch on the effect type picks a
 * pattern from the clauses of the language, and the values of the effect are put into it. Types
 * without a clause end in the error below the switch, to which `composeDescription` adds the skill
 * id.
 */
import { BuffClass, BuffType, EffectType as E } from '@/proto-enums';
import type { SkillEffect } from '../effect-nodes';
import type { EffectClause, SkillClauses } from './clauses';
import { describeAmount } from './describe-amounts';
import { addDuration, describeBuff } from './describe-buffs';
import { percentValue, plainValue, argPosition } from './positions';
import { type TextFighters, nextWords } from './text-fighters';
import { fill } from './words';

/** `hasHit` is true if an earlier effect of the skill deals damage. */
export function describeEffect(
  effect: SkillEffect,
  fighters: TextFighters,
  clauses: SkillClauses,
  hasHit: boolean,
): string {
  const { effects: words } = clauses;
  const { subject } = fighters;
  // Calling this spends the full phrase of the subject, because `nextWords` deletes it at once,
  // even if the pattern has no `{who}`. A plain `fill` leaves the phrase for a later clause.
  const toText = (name: EffectClause, values: Record<string, string> = {}) =>
    fill(words[name], { who: nextWords(subject, clauses), ...values });
  switch (effect.type) {
    case E.damage:
      return toText(hasHit ? 'moreDamage' : 'damage', {
        amount: describeAmount(effect.request, fighters, clauses, false),
      });
    case E.heal:
      return toText('heal', { amount: describeAmount(effect.request, fighters, clauses, true) });
    case E.addBuff:
      return describeBuff(effect.cfg, subject, clauses);
    // Only the first repeated effect is read. Unless it adds a buff, `break` leads to the error at
    // the end.
    case E.repeat: {
      const [layer] = effect.effects;
      if (layer?.type !== E.addBuff) break;
      const stacks = `<stacks:${argPosition(effect.max)}>`;
      const buff = fill(words.layers, { stacks, buff: `[buff:${BuffType[layer.cfg.type]}]` });
      return addDuration(fill(words.gain, { buff }), layer.cfg.turn, clauses);
    }
    // The order of the checks decides the clause: types win over classes, and only the first type
    // is told. A positive `count` is shown by its argument position, so 1 + 2/1024 becomes
    // `<buffs:2>`.
    case E.clearBuff: {
      const { types, classes = [], count } = effect;
      if (types) return toText('spend', { buff: `[buff:${BuffType[types[0]!]}]` });
      if (classes.includes(BuffClass.buff)) {
        return count > 0
          ? toText('dispelSome', { buffs: `<buffs:${argPosition(count)}>` })
          : toText('dispel');
      }
      if (classes.length === 1) return toText('cleanseControl');
      return count > 0
        ? toText('cleanseSome', { debuffs: `<debuffs:${argPosition(count)}>` })
        : toText('cleanse');
    }
    case E.energy: {
      // The clause tells the direction, so the sign is dropped: -20 gives "20", and the negated
      // third argument gives `{3}`.
      const number = plainValue(Math.abs(effect.delta));
      if (subject.person === 'self') return fill(words.gainEnergy, { number });
      return toText(effect.delta < 0 ? 'loseEnergy' : 'energy', { number });
    }
    case E.revive:
      return toText(effect.energy ? 'reviveCharged' : 'revive', {
        percent: percentValue(effect.health),
        number: plainValue(effect.energy),
      });
    case E.decHealth:
      return fill(words.sacrifice, { percent: percentValue(effect.delta.value) });
    default:
  }
  throw new Error(`No clause describes an effect of type ${effect.type}`);
}
