/*
 * Walks the effect tree of a skill and composes its description. `describeAll` and `describeOne`
 * call each other to turn nested effects into a flat list of clauses, which `join` then groups
 * into sentences. The fighters are passed down and change on the way, since a first mention spends
 * the phrase of a fighter, so effects must be described in reading order. `hasHit` travels along
 * to tell a first hit from additional damage.
 */
import { BuffType, CounterType, EffectType as E, SkillCondType as C } from '@/proto-enums';
import type { SkillCond, SkillEffect, SkillEffectOf } from '../effect-nodes';
import type { SkillClauses } from './clauses';
import { isPlainHit, describePlainAmount } from './describe-amounts';
import { buffsToDescribe, leadingChanges, describeBuff, describeChanges } from './describe-buffs';
import { flatConds, describeCondition, describeEvent } from './describe-conditions';
import { describeEffect } from './describe-effects';
import { percentValue } from './positions';
import { type TextFighters, SELF, createFighter, fighterOf } from './text-fighters';
import { fill } from './words';

/**
 * A part of a skill text. Consecutive `plain` clauses are joined into one sentence, unless there is an `end` between
 * them. A `sentence` is already complete.
 */
interface Clause {
  text: string;
  form: 'plain' | 'sentence' | 'end';
}
const plainClause = (text: string): Clause => ({ text, form: 'plain' });
const fullSentence = (text: string): Clause => ({ text, form: 'sentence' });
const END: Clause = { text: '', form: 'end' };

const dealsDamage = (effects: readonly SkillEffect[]) => effects.some(({ type }) => type === E.damage);
/**
 * The outer object is new for each call, but `SELF` is shared. This works because `SELF` has no
 * phrase that a mention could delete.
 */
const createFighters = (): TextFighters => ({ subject: SELF, actor: SELF, target: createFighter('target') });

export class SkillDescriber {
  constructor(private readonly clauses: SkillClauses) {}

  /** Returns the description without a label such as "Active Skill: ". */
  describe(effects: readonly SkillEffect[]) {
    return this.clauses.finish(this.join(this.describeAll(effects, createFighters())));
  }

  private join(all: readonly Clause[]): string {
    const { joinClauses } = this.clauses;
    const sentences: string[] = [];
    let group: string[] = [];
    // Skipping an empty group lets `END` stand at the start, at the end or twice in a row without
    // an empty sentence. For example, plain A, plain B, `END`, `END`, plain C gives two sentences:
    // A joined with B, then C.
    const endGroup = () => {
      if (group.length) sentences.push(joinClauses(group));
      group = [];
    };
    for (const { text, form } of all) {
      if (form === 'plain') group.push(text);
      else {
        endGroup();
        if (form === 'sentence') sentences.push(text);
      }
    }
    endGroup();
    return this.clauses.joinSentences(sentences);
  }

  private describeAll(effects: readonly SkillEffect[], fighters: TextFighters, hadHit = false): Clause[] {
    const clauses: Clause[] = [];
    let hasHit = hadHit;
    for (let index = 0; index < effects.length; index++) {
      const changes = leadingChanges(effects.slice(index));
      if (changes.length) {
        clauses.push(plainClause(describeChanges(changes, fighters.subject, this.clauses)));
        // The loop adds the last step: with 3 changes from index 2, `index` becomes 4 here and 5
        // for the next round.
        index += changes.length - 1;
        continue;
      }
      const effect = effects[index]!;
      clauses.push(...this.describeOne(effect, fighters, hasHit));
      // End the sentence after a hit and its additional effects.
      if (effect.type === E.act && dealsDamage(effect.effects)) clauses.push(END);
      // Set only after the effect is described, so that the first hit reads as `damage` and a
      // later one as `moreDamage`. Hits nested in other effects do not count here.
      hasHit ||= effect.type === E.damage;
    }
    return clauses;
  }

  private describeOne(effect: SkillEffect, fighters: TextFighters, hasHit: boolean): Clause[] {
    switch (effect.type) {
      case E.act: {
        const found = fighterOf(effect.target, fighters);
        const actor = fighterOf(effect.actor, fighters);
        // `subject` and `target` are the same object, so a mention through one also spends the
        // phrase for the other. `hasHit` is not passed on: hits are counted anew for these
        // targets.
        return this.describeAll(effect.effects, { subject: found, actor, target: found });
      }
      case E.ternary:
        return this.describeTernary(effect, fighters, hasHit);
      case E.trigger: {
        const event = describeEvent(effect.trigger, effect.effects, this.clauses);
        return this.describeConditional(event.conds, event.effects, event.fighters, false, event.when);
      }
      case E.anim: {
        const inner = this.describeAll(effect.effects, fighters);
        return effect.animType === CounterType.counterstrike
          ? [plainClause(this.clauses.effects.counterattack), ...inner]
          : inner;
      }
      case E.replaceBasic:
        return [
          fullSentence(
            fill(this.clauses.becomes, { what: this.join(this.describeAll(effect.effects, fighters)) }),
          ),
        ];
      default:
        return [plainClause(describeEffect(effect, fighters, this.clauses, hasHit))];
    }
  }

  private describeTernary(
    effect: SkillEffectOf<E.ternary>,
    fighters: TextFighters,
    hasHit: boolean,
  ): Clause[] {
    // If the effect adds the buff `soulHarm`, only name the buff: a note below the skill text explains its damage and
    // healing.
    const soulHarm = buffsToDescribe(effect.others ?? []).get(BuffType.soulHarm);
    if (soulHarm) return [plainClause(describeBuff(soulHarm, fighters.subject, this.clauses))];

    const [first] = effect.effects;
    // An attribute change in first place turns the whole effect into one clause. Its condition
    // gets fresh fighters, so describing it leaves the phrases of the current ones unspent.
    if (first?.type === E.attr) {
      const values = {
        percent: percentValue(first.delta.value),
        if: describeCondition(effect.cond, createFighters(), this.clauses),
      };
      return [plainClause(fill(this.clauses.conditions.moreDamage, values))];
    }
    return this.describeConditional(flatConds(effect.cond), effect.effects, fighters, hasHit);
  }

  private describeConditional(
    conds: readonly SkillCond[],
    effects: readonly SkillEffect[],
    fighters: TextFighters,
    hasHit: boolean,
    event = '',
  ): Clause[] {
    const { chance, consequence, effects: words } = this.clauses;
    const ifs = [event, ...conds.map((cond) => describeCondition(cond, fighters, this.clauses))].filter(
      Boolean,
    );
    const [first, ...rest] = effects;
    // After an earlier hit, a plain hit that depends on a buff is told as extra damage, by its
    // percentage alone. The remaining effects then follow a hit, hence `true` below.
    const dependsOnBuff = hasHit && conds.some((cond) => cond.type === C.hasBuff);
    let inner =
      dependsOnBuff && first?.type === E.damage && isPlainHit(first.request)
        ? [
            plainClause(fill(words.extraDamage, { percent: describePlainAmount(first.request) })),
            ...this.describeAll(rest, fighters, true),
          ]
        : this.describeAll(effects, fighters, hasHit);
    const probCond = conds.find((cond) => cond.type === C.prob);
    if (probCond) {
      // `END` has an empty text and is dropped here, as `chance` makes one clause of the rest. The
      // new `END`s on both sides keep neighbouring clauses out of the chance: a stun with a chance
      // of 30% after a hit becomes a sentence of its own.
      const texts = inner.flatMap(({ text }) => text || []);
      inner = [END, plainClause(chance(percentValue(probCond.prob), texts)), END];
    }
    // Without conditions the clauses stay separate, so that `join` can still connect them with
    // their neighbours.
    return ifs.length ? [fullSentence(consequence(ifs, this.join(inner)))] : inner;
  }
}
