/*
 * Finds the fighters that a skill selector matches. A selector for one specific fighter, such as
 * the target, is read from the effect context, while the others filter, sort or cut a list that
 * starts with all fighters of the fight. In a combined selector, the steps run in order and hand
 * the list on, so a sorting step must come before the limit that picks from it.
 */
import { Attribute, SkillSelectorType as S } from '@/proto-enums';
import type { SkillSelector } from '@/skills/effect-nodes';
import type { EffectContext } from './effect-context';
import type { Fight } from './fight';
import type { Fighter } from './fighter';

type Steps = Extract<SkillSelector, { type: S.and }>['selectors'];

/**
 * Equal values are ordered by ascending slot, whatever `asc` says. The result is a new array, so
 * the fight's own list keeps its order.
 */
const sorted = (list: readonly Fighter[], valueOf: (fighter: Fighter) => number, asc: boolean) =>
  list.toSorted(
    (a, b) => (asc ? valueOf(a) - valueOf(b) : valueOf(b) - valueOf(a)) || a.setup.pos - b.setup.pos,
  );

/** Horizontal position of each slot: first the two slots of the front row, then the four slots of the back row. */
const COLUMNS = [0.5, 2.5, 0, 1, 2, 3] as const;
/**
 * From slot 0 (front row, column 0.5) to slot 4 (back row, column 2), the distance is 1.5 + 0.5 =
 * 2. The party plays no part.
 */
const distance = (a: Fighter, b: Fighter) =>
  Math.abs(COLUMNS[a.setup.pos] - COLUMNS[b.setup.pos]) + (a.front === b.front ? 0 : 0.5);

/** Undefined if the selector can match several fighters, such as "enemy". */
export function findFighter(context: EffectContext, selector: SkillSelector): Fighter | undefined {
  switch (selector.type) {
    case S.actor:
      return context.actor;
    case S.target:
      return context.target;
    case S.subject:
      return context.subject;
    case S.holder:
      return context.holder ?? context.subject;
    case S.source:
      return context.source ?? context.actor;
    case S.and:
      // Only the first step counts here; later steps can't filter the fighter out.
      return findFighter(context, selector.selectors[0]!);
    default:
      return undefined;
  }
}

export function select(fight: Fight, context: EffectContext, selector: SkillSelector): readonly Fighter[] {
  if (selector.type === S.and) return applySteps(fight, context, selector.selectors);
  const fighter = findFighter(context, selector);
  return fighter ? [fighter] : applySteps(fight, context, [selector]);
}

function applySteps(fight: Fight, context: EffectContext, steps: Steps): readonly Fighter[] {
  let list: readonly Fighter[] = fight.fighters;
  for (const step of steps) {
    const fighter = findFighter(context, step);
    list = fighter ? [fighter] : apply(fight, context, step, list);
  }
  return list;
}

function apply(
  fight: Fight,
  context: EffectContext,
  step: SkillSelector,
  list: readonly Fighter[],
): readonly Fighter[] {
  switch (step.type) {
    case S.alive:
      return list.filter(({ alive }) => alive);
    case S.ally:
    case S.enemy: {
      const party = findFighter(context, step.ref)?.party;
      // For `ally`, the fighters of the same party stay, including the reference fighter itself;
      // for `enemy`, the rest stay.
      return list.filter((fighter) => (fighter.party === party) === (step.type === S.ally));
    }
    case S.others: {
      const ref = findFighter(context, step.ref);
      return list.filter((fighter) => fighter !== ref);
    }
    case S.front:
    case S.back: {
      const row = list.filter(({ front }) => front === (step.type === S.front));
      // An empty row gives an empty result unless the selector has a fallback, which keeps both
      // rows.
      return row.length || !step.fallback ? row : list;
    }
    case S.limit:
      return list.slice(0, step.limit);
    case S.sortAttr:
      return sorted(list, (fighter) => currentAttr(fighter, step.attr), step.asc);
    case S.sortBuffCnt:
      return sorted(
        list,
        ({ buffs }) => buffs.filter(({ cfg }) => cfg.type === step.buffType).length,
        step.asc,
      );
    case S.sortNear: {
      const ref = findFighter(context, step.ref);
      return ref ? sorted(list, (fighter) => distance(fighter, ref), step.asc) : list;
    }
    case S.sortPos:
      return sorted(list, ({ setup }) => setup.pos, step.asc);
    case S.sortRand:
      return fight.shuffle(list);
    default:
      return list;
  }
}

/**
 * Health means what the fighter has left at this moment, not its attribute.
 */
const currentAttr = (fighter: Fighter, attr: Attribute) =>
  attr === Attribute.health ? fighter.health : fighter.attr(attr);
