import { CounterType, EffectType as E, SkillCondType as C } from '@/proto-enums';
import type { SkillCond, SkillEffect, SkillEffectOf } from '../effect-nodes';
import type { SkillClauses } from './clauses';
import { isPlainHit, describePlainAmount } from './describe-amounts';
import { leadingChanges, describeChanges } from './describe-buffs';
import { flatConds, describeCondition, describeEvent } from './describe-conditions';
import { describeEffect } from './describe-effects';
import { type Cast, SELF, createMention, mentionOf } from './mentions';
import { percentValue } from './positions';
import { fill } from './words';

/** `whole` is a complete sentence. `end` separates groups of clauses. */
interface Clause {
  text: string;
  form: 'plain' | 'chance' | 'whole' | 'end';
}
const plain = (text: string): Clause => ({ text, form: 'plain' });
const whole = (text: string): Clause => ({ text, form: 'whole' });
const END: Clause = { text: '', form: 'end' };

const strikes = (effects: readonly SkillEffect[]) => effects.some(({ type }) => type === E.damage);
const newCast = (): Cast => ({ subject: SELF, actor: SELF, target: createMention('target') });

/** Composes the description of a skill in one language. */
export class SkillDescriber {
  constructor(private readonly clauses: SkillClauses) {}

  /** Returns the description without its label. */
  tell(effects: readonly SkillEffect[]) {
    return this.clauses.finish(this.sentence(this.describeAll(effects, newCast())));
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

  private describeAll(effects: readonly SkillEffect[], cast: Cast, struckBefore = false): Clause[] {
    const told: Clause[] = [];
    let struck = struckBefore;
    for (let index = 0; index < effects.length; index++) {
      const changes = leadingChanges(effects.slice(index));
      if (changes.length) {
        told.push(plain(describeChanges(changes, cast.subject, this.clauses)));
        index += changes.length - 1;
        continue;
      }
      const effect = effects[index]!;
      told.push(...this.describeOne(effect, cast, struck));
      // A hit and its additional effects belong together. The next effect starts a new group.
      if (effect.type === E.act && strikes(effect.effects)) told.push(END);
      struck ||= effect.type === E.damage;
    }
    return told;
  }

  private describeOne(effect: SkillEffect, cast: Cast, struck: boolean): Clause[] {
    switch (effect.type) {
      case E.act: {
        const found = mentionOf(effect.target, cast);
        const actor = mentionOf(effect.actor, cast);
        return this.describeAll(effect.effects, { subject: found, actor, target: found });
      }
      case E.ternary:
        return this.describeTernary(effect, cast, struck);
      case E.trigger: {
        const event = describeEvent(effect.trigger, effect.effects, this.clauses);
        return this.describeGuarded(event.conds, event.effects, event.cast, false, event.when);
      }
      case E.anim: {
        const inner = this.describeAll(effect.effects, cast);
        return effect.animType === CounterType.counterstrike
          ? [plain(this.clauses.effects.counterattack), ...inner]
          : inner;
      }
      case E.replaceBasic:
        return [
          whole(fill(this.clauses.becomes, { what: this.sentence(this.describeAll(effect.effects, cast)) })),
        ];
      default:
        return [plain(describeEffect(effect, cast, this.clauses, struck))];
    }
  }

  private describeTernary(effect: SkillEffectOf<E.ternary>, cast: Cast, struck: boolean): Clause[] {
    // For `soulHarmStrike`, only mention the buff. The description of the buff explains the rest.
    const left = effect.others?.at(-1);
    const harm = left?.type === E.ternary ? left.effects[0] : undefined;
    if (harm) return this.describeOne(harm, cast, struck);

    const [first] = effect.effects;
    if (first?.type === E.attr) {
      const values = {
        percent: percentValue(first.delta.value),
        if: describeCondition(effect.cond, newCast(), this.clauses),
      };
      return [plain(fill(this.clauses.conditions.moreDamage, values))];
    }
    return this.describeGuarded(flatConds(effect.cond), effect.effects, cast, struck);
  }

  /** Describes effects that depend on an event, on conditions or on chance. */
  private describeGuarded(
    conds: readonly SkillCond[],
    effects: readonly SkillEffect[],
    cast: Cast,
    struck: boolean,
    event = '',
  ): Clause[] {
    const { chance, consequence, effects: words } = this.clauses;
    const ifs = [event, ...conds.map((cond) => describeCondition(cond, cast, this.clauses))].filter(Boolean);
    const [first, ...rest] = effects;
    const exploits = struck && conds.some((cond) => cond.type === C.hasBuff);
    let inner =
      exploits && first?.type === E.damage && isPlainHit(first.request)
        ? [
            plain(fill(words.extraDamage, { percent: describePlainAmount(first.request) })),
            ...this.describeAll(rest, cast, true),
          ]
        : this.describeAll(effects, cast, struck);
    const luck = conds.find((cond) => cond.type === C.prob);
    if (luck) {
      const told = inner.flatMap(({ text }) => text || []);
      inner = [{ text: chance(percentValue(luck.prob), told), form: 'chance' }];
    }
    return ifs.length ? [whole(consequence(ifs, this.sentence(inner)))] : inner;
  }
}
