import { BuffType, CounterType, EffectType as E, SkillCondType as C } from '@/proto-enums';
import type { SkillCond, SkillEffect, SkillEffectOf } from '../effect-nodes';
import type { SkillClauses } from './clauses';
import { isPlainHit, describePlainAmount } from './describe-amounts';
import { buffsOf, leadingChanges, describeBuff, describeChanges } from './describe-buffs';
import { flatConds, describeCondition, describeEvent } from './describe-conditions';
import { describeEffect } from './describe-effects';
import { type Mentions, SELF, createMention, mentionOf } from './mentions';
import { percentValue } from './positions';
import { fill } from './words';

/**
 * A part of a skill text. `chance` contains a probability, `whole` is a complete sentence, and `end` only ends a group
 * of clauses.
 */
interface Clause {
  text: string;
  form: 'plain' | 'chance' | 'whole' | 'end';
}
const plain = (text: string): Clause => ({ text, form: 'plain' });
const whole = (text: string): Clause => ({ text, form: 'whole' });
const END: Clause = { text: '', form: 'end' };

const dealsDamage = (effects: readonly SkillEffect[]) => effects.some(({ type }) => type === E.damage);
const createMentions = (): Mentions => ({ subject: SELF, actor: SELF, target: createMention('target') });

export class SkillDescriber {
  constructor(private readonly clauses: SkillClauses) {}

  /** Returns the description without a label such as "Active Skill: ". */
  describe(effects: readonly SkillEffect[]) {
    return this.clauses.finish(this.sentence(this.describeAll(effects, createMentions())));
  }

  private sentence(all: readonly Clause[]): string {
    const { thought } = this.clauses;
    const thoughts: string[] = [];
    let together: string[] = [];
    const close = () => {
      if (together.length) thoughts.push(thought(together));
      together = [];
    };
    for (const { text, form } of all) {
      if (form === 'plain') together.push(text);
      else {
        close();
        if (form !== 'end') thoughts.push(form === 'chance' ? thought([text]) : text);
      }
    }
    close();
    return this.clauses.thoughts(thoughts);
  }

  private describeAll(effects: readonly SkillEffect[], mentions: Mentions, hadHit = false): Clause[] {
    const clauses: Clause[] = [];
    let hasHit = hadHit;
    for (let index = 0; index < effects.length; index++) {
      const changes = leadingChanges(effects.slice(index));
      if (changes.length) {
        clauses.push(plain(describeChanges(changes, mentions.subject, this.clauses)));
        index += changes.length - 1;
        continue;
      }
      const effect = effects[index]!;
      clauses.push(...this.describeOne(effect, mentions, hasHit));
      // A hit and its additional effects belong together. The next effect starts a new group.
      if (effect.type === E.act && dealsDamage(effect.effects)) clauses.push(END);
      hasHit ||= effect.type === E.damage;
    }
    return clauses;
  }

  private describeOne(effect: SkillEffect, mentions: Mentions, hasHit: boolean): Clause[] {
    switch (effect.type) {
      case E.act: {
        const found = mentionOf(effect.target, mentions);
        const actor = mentionOf(effect.actor, mentions);
        return this.describeAll(effect.effects, { subject: found, actor, target: found });
      }
      case E.ternary:
        return this.describeTernary(effect, mentions, hasHit);
      case E.trigger: {
        const event = describeEvent(effect.trigger, effect.effects, this.clauses);
        return this.describeConditional(event.conds, event.effects, event.mentions, false, event.when);
      }
      case E.anim: {
        const inner = this.describeAll(effect.effects, mentions);
        return effect.animType === CounterType.counterstrike
          ? [plain(this.clauses.effects.counterattack), ...inner]
          : inner;
      }
      case E.replaceBasic:
        return [
          whole(
            fill(this.clauses.becomes, { what: this.sentence(this.describeAll(effect.effects, mentions)) }),
          ),
        ];
      default:
        return [plain(describeEffect(effect, mentions, this.clauses, hasHit))];
    }
  }

  private describeTernary(effect: SkillEffectOf<E.ternary>, mentions: Mentions, hasHit: boolean): Clause[] {
    // The text only names the buff `soulHarm`. The buff's own description explains the damage and healing.
    const soulHarm = buffsOf(effect.others ?? []).get(BuffType.soulHarm);
    if (soulHarm) return [plain(describeBuff(soulHarm, mentions.subject, this.clauses))];

    const [first] = effect.effects;
    if (first?.type === E.attr) {
      const values = {
        percent: percentValue(first.delta.value),
        if: describeCondition(effect.cond, createMentions(), this.clauses),
      };
      return [plain(fill(this.clauses.conditions.moreDamage, values))];
    }
    return this.describeConditional(flatConds(effect.cond), effect.effects, mentions, hasHit);
  }

  private describeConditional(
    conds: readonly SkillCond[],
    effects: readonly SkillEffect[],
    mentions: Mentions,
    hasHit: boolean,
    event = '',
  ): Clause[] {
    const { chance, consequence, effects: words } = this.clauses;
    const ifs = [event, ...conds.map((cond) => describeCondition(cond, mentions, this.clauses))].filter(
      Boolean,
    );
    const [first, ...rest] = effects;
    const dependsOnBuff = hasHit && conds.some((cond) => cond.type === C.hasBuff);
    let inner =
      dependsOnBuff && first?.type === E.damage && isPlainHit(first.request)
        ? [
            plain(fill(words.extraDamage, { percent: describePlainAmount(first.request) })),
            ...this.describeAll(rest, mentions, true),
          ]
        : this.describeAll(effects, mentions, hasHit);
    const probCond = conds.find((cond) => cond.type === C.prob);
    if (probCond) {
      const texts = inner.flatMap(({ text }) => text || []);
      inner = [{ text: chance(percentValue(probCond.prob), texts), form: 'chance' }];
    }
    return ifs.length ? [whole(consequence(ifs, this.sentence(inner)))] : inner;
  }
}
