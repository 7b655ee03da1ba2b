import {
  BuffClass,
  BuffType,
  CounterType,
  EffectType as E,
  SkillCondType as C,
  SkillType,
  ValueDeltaType,
} from '@/proto-enums';
import type { BuffCfg, SkillCond, SkillEffect } from '../effect-nodes';
import { LASTING } from '../effects';
import type { AttributeWord, EffectClause, SkillClauses } from './clauses';
import { type Cast, type Figure, SELF, figure, figureOf, fill, mention } from './people';
import { percentValue, plainValue, positionOf, roundsValue } from './positions';
import { isPlainBlow, tellAmount, tellPlainAmount } from './tell-amounts';
import { flatConds, tellCondition, tellEvent } from './tell-conditions';

/** `whole`: a sentence of its own, with its verb in place; `end`: a thought ends here. */
interface Clause {
  text: string;
  form: 'plain' | 'chance' | 'whole' | 'end';
}
const plain = (text: string): Clause => ({ text, form: 'plain' });

/** Buffs that are told by what they do; the others by their name. */
const OWN_CLAUSES: Partial<Record<BuffType, EffectClause>> = {
  [BuffType.stun]: 'stun',
  [BuffType.frozen]: 'frozen',
  [BuffType.petrify]: 'petrify',
  [BuffType.silence]: 'silence',
  [BuffType.lanternMark]: 'lanternMark',
};
const EACH_ROUND: Partial<Record<BuffType, EffectClause>> = {
  [BuffType.bleed]: 'bleed',
  [BuffType.burn]: 'burn',
  [BuffType.poison]: 'poison',
};

/** The requests anywhere within effects. */
const requestOf = (
  effects: readonly SkillEffect[] = [],
): Extract<SkillEffect, { type: E.damage | E.heal }>['request'] | undefined => {
  for (const effect of effects) {
    if (effect.type === E.damage || effect.type === E.heal) return effect.request;
    const inner = 'effects' in effect ? requestOf(effect.effects) : undefined;
    if (inner) return inner;
  }
  return undefined;
};

interface Change {
  word: AttributeWord;
  amount: string;
  falls: boolean;
}

/** What a buff changes of an attribute, when that is all it does. */
function changeOf({ type, effects = [] }: BuffCfg): Change | null {
  const name = BuffType[type];
  if (!/^(add|dec)[A-Z]/.test(name)) return null;
  const [first] = effects;
  const attr = first?.type === E.ternary ? first.effects[0] : first;
  if (attr?.type !== E.attr) return null;
  const { type: kind, value } = attr.delta;
  return {
    word: name.slice(3) as AttributeWord,
    amount: kind === ValueDeltaType.flat ? plainValue(Math.abs(value)) : percentValue(Math.abs(value)),
    falls: name.startsWith('dec'),
  };
}

const strikes = (effects: readonly SkillEffect[]) => effects.some(({ type }) => type === E.damage);

/** Tells what a skill does, in the words of one language. */
export class SkillTeller {
  constructor(private readonly clauses: SkillClauses) {}

  /** The body of a description, without its label. */
  tell(effects: readonly SkillEffect[]) {
    const cast = { subject: SELF, actor: SELF, target: figure('target') };
    return this.clauses.opening(this.sentence(this.tellAll(effects, cast)));
  }

  private sentence(all: readonly Clause[]): string {
    const { statement, list, next } = this.clauses;
    const thoughts: string[] = [];
    let plainOnes: string[] = [];
    const close = () => {
      if (plainOnes.length) thoughts.push(list(plainOnes));
      plainOnes = [];
    };
    for (const { text, form } of all) {
      if (form === 'plain') plainOnes.push(statement(text));
      else {
        close();
        if (form !== 'end') thoughts.push(form === 'chance' ? statement(text) : text);
      }
    }
    close();
    return thoughts.join(next);
  }

  private lasting(text: string, turn: number) {
    return turn === LASTING ? text : fill(this.clauses.lasting, { clause: text, rounds: roundsValue(turn) });
  }

  private tellAll(effects: readonly SkillEffect[], cast: Cast, struckBefore = false): Clause[] {
    const clauses: Clause[] = [];
    let struck = struckBefore;
    for (let index = 0; index < effects.length; index++) {
      const effect = effects[index]!;
      if (effect.type === E.addBuff) {
        const change = changeOf(effect.cfg);
        if (change) {
          const changes = [change];
          for (;;) {
            const following = effects[index + 1];
            const more = following?.type === E.addBuff ? changeOf(following.cfg) : null;
            if (
              !more ||
              more.falls !== change.falls ||
              (following as typeof effect).cfg.turn !== effect.cfg.turn
            )
              break;
            changes.push(more);
            index++;
          }
          clauses.push(plain(this.lasting(this.tellChanges(changes, cast.subject), effect.cfg.turn)));
          continue;
        }
      }
      clauses.push(...this.tellOne(effect, cast, struck));
      // A blow and what comes with it are one thought, what follows it another.
      if (effect.type === E.act && strikes(effect.effects)) clauses.push({ text: '', form: 'end' });
      struck ||= effect.type === E.damage;
    }
    return clauses;
  }

  private tellChanges(changes: readonly Change[], one: Figure) {
    const { attributes, change, gain, loss, raise, lower, raiseFor, lowerFor, of, and } = this.clauses;
    const { falls } = changes[0]!;
    const join = (pattern: string) =>
      and(changes.map(({ word, amount }) => fill(pattern, { attribute: attributes[word], amount })));
    if (one.phrase) {
      return fill(falls ? lowerFor : raiseFor, {
        who: mention(one, this.clauses),
        changes: join(falls ? loss : gain),
      });
    }
    return fill(falls ? lower : raise, { changes: fill(of[one.person], { what: join(change) }) });
  }

  private tellBuff(cfg: BuffCfg, one: Figure): string {
    const { effects: words } = this.clauses;
    const each = EACH_ROUND[cfg.type];
    const who = () => mention(one, this.clauses);
    if (each) return fill(words[each], { amount: tellPlainAmount(requestOf(cfg.effects)!), who: who() });
    if (cfg.clazz === BuffClass.hot) {
      const cast = { subject: one, actor: SELF, target: one };
      const amount = tellAmount({ ...requestOf(cfg.effects)!, valueLimit: null }, cast, this.clauses, true);
      return fill(words.healEachRound, { who: who(), amount });
    }
    const own = OWN_CLAUSES[cfg.type];
    if (own) return fill(words[own], { who: who() });
    const buff = this.tellNamed(cfg);
    return one.person === 'self' ? fill(words.gain, { buff }) : fill(words.give, { buff, who: who() });
  }

  /** By its name; a shield also by what it withstands. */
  private tellNamed({ type, factor = 0 }: BuffCfg) {
    const { atkShare, damageShare, shieldOf } = this.clauses;
    const buff = `[buff:${BuffType[type]}]`;
    const share = type === BuffType.shield2 ? atkShare : type === BuffType.shield4 ? damageShare : null;
    return share ? fill(shieldOf, { buff, amount: fill(share, { percent: percentValue(factor) }) }) : buff;
  }

  private tellOne(effect: SkillEffect, cast: Cast, struck: boolean): Clause[] {
    const { effects: words } = this.clauses;
    const { subject } = cast;
    const say = (name: EffectClause, values: Record<string, string> = {}) => [
      plain(fill(words[name], { who: mention(subject, this.clauses), ...values })),
    ];
    switch (effect.type) {
      case E.act: {
        const actor = figureOf(effect.actor, cast);
        const found = figureOf(effect.target, cast);
        return this.tellAll(effect.effects, { subject: found, actor, target: found });
      }
      case E.damage: {
        const amount = tellAmount(effect.request, cast, this.clauses, false);
        return say(struck ? 'moreDamage' : 'damage', { amount });
      }
      case E.heal:
        return say('heal', { amount: tellAmount(effect.request, cast, this.clauses, true) });
      case E.addBuff: {
        if (effect.cfg.type === BuffType.stealAttr) {
          const steal = effect.cfg.effects?.[0];
          if (steal?.type !== E.stealAttr) return [];
          const share = percentValue(steal.sourceGetter.delta!.value);
          const [name] = say(steal.sourceGetter.attr === 0 ? 'stealAtk' : 'stealDef', { percent: share });
          return [plain(this.lasting(name!.text, effect.cfg.turn))];
        }
        return [plain(this.lasting(this.tellBuff(effect.cfg, subject), effect.cfg.turn))];
      }
      case E.ternary:
        return this.tellTernary(effect, cast, struck);
      case E.trigger: {
        const { when, cast: roles, conds, effects } = tellEvent(effect.trigger, effect.effects, this.clauses);
        const inner = conds.length
          ? this.tellGuarded(conds, effects, roles, false)
          : this.tellAll(effects, roles);
        return [
          { text: fill(this.clauses.consequence, { if: when, what: this.sentence(inner) }), form: 'whole' },
        ];
      }
      case E.anim: {
        const inner = this.tellAll(effect.effects, cast);
        return effect.animType === CounterType.counterstrike ? [plain(words.counterattack), ...inner] : inner;
      }
      case E.clearBuff: {
        const count = effect.count > 0 ? plainValue(effect.count) : undefined;
        if (effect.types) return say('spend', { buff: `[buff:${BuffType[effect.types[0]!]}]` });
        if (effect.classes?.includes(BuffClass.buff)) {
          return count ? say('dispelSome', { buffs: `<buffs:${positionOf(effect.count)}>` }) : say('dispel');
        }
        if (effect.classes?.length === 1) return say('cleanseControl');
        return count
          ? say('cleanseSome', { debuffs: `<debuffs:${positionOf(effect.count)}>` })
          : say('cleanse');
      }
      case E.energy: {
        const number = plainValue(Math.abs(effect.delta));
        if (subject.person === 'self') return [plain(fill(words.gainEnergy, { number }))];
        return say(effect.delta < 0 ? 'loseEnergy' : 'energy', { number });
      }
      case E.revive:
        return say(effect.energy ? 'reviveCharged' : 'revive', {
          percent: percentValue(effect.health),
          number: plainValue(effect.energy),
        });
      case E.replaceBasic: {
        const attack = this.sentence(this.tellAll(effect.effects, cast));
        return [{ text: `<basicAttackBecomes>: ${attack}`, form: 'whole' }];
      }
      case E.repeat: {
        const [layer] = effect.effects;
        if (layer?.type === E.addBuff) {
          const stacks = `<stacks:${positionOf(effect.max)}>`;
          const buff = fill(words.layers, { stacks, buff: `[buff:${BuffType[layer.cfg.type]}]` });
          return [plain(this.lasting(fill(words.gain, { buff }), layer.cfg.turn))];
        }
        return [
          plain(fill(words.repeat, { number: plainValue(effect.max) })),
          ...this.tellAll(effect.effects, cast),
        ];
      }
      case E.decHealth:
        return [plain(fill(words.sacrifice, { percent: percentValue(effect.delta.value) }))];
      case E.swapHp:
        return [plain(fill(words.swapHp, { who: mention(figureOf(effect.target, cast), this.clauses) }))];
      case E.moveBuff:
        return [
          plain(fill(words.moveControl, { who: mention(figureOf(effect.target, cast), this.clauses) })),
        ];
      case E.catalyze:
        return say('burst', { buff: `[buff:${BuffType[effect.types[0]!]}]` });
      default:
        throw new Error(`No clause tells an effect of type ${effect.type}`);
    }
  }

  /** More damage to some. */
  private tellConditional(cond: SkillCond, value: number) {
    const { conditions } = this.clauses;
    const against = tellCondition(
      cond,
      { subject: SELF, actor: SELF, target: figure('target') },
      this.clauses,
    );
    return fill(conditions.moreDamage, { percent: percentValue(value), if: against });
  }

  private tellTernary(
    effect: Extract<SkillEffect, { type: E.ternary }>,
    cast: Cast,
    struck: boolean,
  ): Clause[] {
    // The strike of a void is told by what it leaves behind; its description says the rest.
    const left = effect.others?.at(-1);
    const harm = left?.type === E.ternary ? left.effects[0] : undefined;
    if (harm?.type === E.addBuff) return this.tellOne(harm, cast, struck);
    const [attr] = effect.effects;
    if (attr?.type === E.attr)
      return [plain(this.tellConditional(flatConds(effect.cond)[0]!, attr.delta.value))];
    const told = this.tellGuarded(flatConds(effect.cond), effect.effects, cast, struck);
    if (!effect.others) return told;
    const otherwise = this.sentence(this.tellAll(effect.others, cast));
    return [...told, { text: fill(this.clauses.otherwise, { clause: otherwise }), form: 'whole' }];
  }

  private tellGuarded(
    conds: Parameters<typeof tellCondition>[0][],
    effects: readonly SkillEffect[],
    cast: Cast,
    struck: boolean,
  ): Clause[] {
    const { chance, and, consequence } = this.clauses;
    const state = conds.find((cond) => cond.type === C.hasBuff);
    const ifs = conds
      .filter((cond) => cond.type !== C.prob)
      .map((cond) => tellCondition(cond, cast, this.clauses))
      .filter(Boolean);
    const [first] = effects;
    let inner =
      state && struck && first?.type === E.damage && isPlainBlow(first.request)
        ? [
            plain(fill(this.clauses.effects.extraDamage, { percent: tellPlainAmount(first.request) })),
            ...this.tellAll(effects.slice(1), cast, true),
          ]
        : this.tellAll(effects, cast, struck);
    const prob = conds.find((cond) => cond.type === C.prob);
    if (prob) {
      const clause = and(inner.flatMap(({ text }) => text || []));
      inner = [{ text: fill(chance, { percent: percentValue(prob.prob), clause }), form: 'chance' }];
    }
    return ifs.length
      ? [{ text: fill(consequence, { if: and(ifs), what: this.sentence(inner) }), form: 'whole' }]
      : inner;
  }
}

/** Passives that only change attributes are told by those. */
export const onlyAttributes = (kind: SkillType, effects: readonly SkillEffect[]): boolean =>
  kind === SkillType.passive &&
  effects.some(({ type }) => type === E.attr) &&
  effects.every(
    (effect) =>
      effect.type === E.attr ||
      effect.type === E.buffImmunity ||
      effect.type === E.dmgImmunity ||
      (effect.type === E.ternary && onlyAttributes(kind, effect.effects)),
  );
