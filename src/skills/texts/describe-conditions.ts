import {
  BuffClass,
  BuffType,
  CompareOp,
  EffectType,
  SkillCondType as C,
  SkillSelectorType as S,
  TriggerTiming as T,
} from '@/proto-enums';
import type { SkillCond, SkillEffect, SkillSelector } from '../effect-nodes';
import type { EventName, SkillClauses } from './clauses';
import { type Mentions, SELF, createMention, mentionOf, nextWords } from './mentions';
import { percentValue, plainValue, argPosition } from './positions';
import { fill } from './words';

export const flatConds = (cond: SkillCond): SkillCond[] =>
  cond.type === C.and ? cond.conds.flatMap(flatConds) : [cond];

const atLeast = (op: CompareOp) => op === CompareOp.ge || op === CompareOp.gt;

/** Returns an empty string for conditions that the skill's text doesn't mention. */
export function describeCondition(cond: SkillCond, mentions: Mentions, clauses: SkillClauses): string {
  const { conditions, states } = clauses;
  const toText = (pattern: string, selector: SkillSelector, values: Record<string, string> = {}) =>
    fill(pattern, { who: nextWords(mentionOf(selector, mentions), clauses), ...values });
  switch (cond.type) {
    case C.alive:
    case C.not:
    case C.role:
    case C.prob:
      return '';
    case C.hasBuff: {
      const [type] = cond.types;
      const state = states[BuffType[type!] as keyof typeof BuffType];
      const buff = `[buff:${BuffType[type!]}]`;
      if (mentionOf(cond.selector, mentions).person === 'self') return fill(conditions.ownBuff, { buff });
      return state
        ? toText(conditions.state, cond.selector, { state })
        : toText(conditions.buff, cond.selector, { buff });
    }
    case C.classType:
      return fill(conditions.class, { class: `[enum:classType.${cond.classType}]` });
    case C.hpPct:
      return toText(atLeast(cond.op) ? conditions.hpAbove : conditions.hpBelow, cond.selector, {
        percent: percentValue(cond.target),
      });
    case C.hasEnergy:
      return toText(atLeast(cond.op) ? conditions.energyAtLeast : conditions.energyBelow, cond.selector, {
        number: plainValue(cond.target),
      });
    case C.round:
      return fill(atLeast(cond.op) ? conditions.fromRound : conditions.firstRounds, {
        number: plainValue(cond.target),
      });
    case C.trigCnt:
      return cond.perRound
        ? fill(conditions.timesARound, { number: plainValue(cond.target) })
        : conditions.once;
    case C.cmpHp:
      return toText(atLeast(cond.op) ? conditions.lessHp : conditions.moreHp, cond.right);
    default:
      throw new Error(`No clause describes a condition of type ${cond.type}`);
  }
}

/** Returns the word that the keys of `EVENTS` use for the condition, such as "crit", or an empty string. */
function eventWordOf(cond: SkillCond): string {
  switch (cond.type) {
    case C.role:
      return cond.ref.type === S.actor ? 'mine' : cond.ref.type === S.target ? 'suffered' : 'held';
    case C.ally:
      return cond.selector.type === S.actor ? 'allyActs' : 'allySuffers';
    case C.enemy:
      return cond.selector.type === S.target ? 'enemySuffers' : '';
    case C.basic:
      return 'basic';
    case C.active:
      return 'active';
    case C.crit:
      return 'crit';
    case C.block:
      return 'block';
    case C.trigCnt:
      return cond.op === CompareOp.mod ? 'every' : '';
    case C.buffClass:
      return cond.classes.includes(BuffClass.control) ? 'control' : '';
    default:
      return '';
  }
}

type Roles = Pick<Mentions, 'actor' | 'target'>;
const holderIsActor: Roles = { actor: SELF, target: createMention('target') };
const holderIsTarget: Roles = { actor: createMention('attacker'), target: SELF };

/**
 * The events that skill texts can mention. For example, the key `${T.postDamage} basic mine` means "when the hero's own
 * basic attack hits". The words after the timing stand for conditions, in alphabetical order: see `eventWordOf`.
 */
const EVENTS: Readonly<Record<string, readonly [EventName, Roles]>> = {
  [`${T.preBattle}`]: ['battleStart', holderIsActor],
  [`${T.preRound}`]: ['roundStart', holderIsActor],
  [`${T.postRound}`]: ['roundEnd', holderIsActor],
  [`${T.postDamage} mine`]: ['hit', holderIsActor],
  [`${T.postDamage} basic mine`]: ['basicHit', holderIsActor],
  [`${T.postDamage} crit mine`]: ['crit', holderIsActor],
  [`${T.postDamage} suffered`]: ['struck', holderIsTarget],
  [`${T.postDamage} crit suffered`]: ['critTaken', holderIsTarget],
  [`${T.postDamage} block suffered`]: ['block', holderIsTarget],
  [`${T.postDamage} block every suffered`]: ['everyBlock', holderIsTarget],
  [`${T.postDamage} allyActs`]: [
    'allyHits',
    { actor: createMention('ally'), target: createMention('target') },
  ],
  [`${T.postDamage} allySuffers`]: [
    'allyStruck',
    { actor: createMention('attacker'), target: createMention('ally') },
  ],
  [`${T.postDeath}`]: ['anyDeath', { actor: createMention('attacker'), target: createMention('target') }],
  [`${T.postDeath} allySuffers`]: [
    'allyDeath',
    { actor: createMention('attacker'), target: createMention('target') },
  ],
  [`${T.postDeath} enemySuffers`]: [
    'enemyDeath',
    { actor: createMention('ally'), target: createMention('target') },
  ],
  [`${T.postDeath} suffered`]: ['ownDeath', holderIsTarget],
  [`${T.postSkill} basic mine`]: ['basic', holderIsActor],
  [`${T.postSkill} active mine`]: ['active', holderIsActor],
  [`${T.postSkill} allyActs`]: [
    'allySkill',
    { actor: createMention('ally'), target: createMention('target') },
  ],
  [`${T.hpLost} suffered`]: ['hpBelow', holderIsTarget],
  [`${T.preAddBuff} control held`]: ['controlled', holderIsTarget],
};

const numberOf = (cond?: SkillCond) => (cond && 'target' in cond ? cond.target : 0);

interface SkillEvent {
  when: string;
  mentions: Mentions;
  conds: SkillCond[];
  effects: readonly SkillEffect[];
}

/** Describes an event, such as "when attacked". Also returns the remaining conditions and effects. */
export function describeEvent(
  timing: T,
  effects: readonly SkillEffect[],
  { events }: SkillClauses,
): SkillEvent {
  const [only] = effects;
  const conditional = effects.length === 1 && only?.type === EffectType.ternary && !only.others ? only : null;
  const all = conditional ? flatConds(conditional.cond) : [];
  const parts = all.filter((cond) => eventWordOf(cond));
  const key = [timing, ...parts.map(eventWordOf).sort()].join(' ');
  const known = EVENTS[key];
  if (!known) throw new Error(`No clause describes the event "${key}"`);
  const [name, roles] = known;
  const health = timing === T.hpLost ? all.find((cond) => cond.type === C.hpPct) : undefined;
  const every = all.find((cond) => cond.type === C.trigCnt && cond.op === CompareOp.mod);
  return {
    when: fill(events[name], {
      percent: percentValue(numberOf(health)),
      blocks: `<blocks:${argPosition(numberOf(every))}>`,
    }),
    mentions: { subject: SELF, actor: { ...roles.actor }, target: { ...roles.target } },
    conds: all.filter(
      (cond) => !parts.includes(cond) && cond !== health && !(health && cond.type === C.trigCnt),
    ),
    effects: conditional ? conditional.effects : effects,
  };
}
