/*
 * Builds descriptions of which fighters an effect applies to; nobody is selected until the battle
 * runs. Small selectors name a role, a side, a filter, an order or a maximum number, and
 * `selectAnd` joins them into a sequence. The presets made with `preset` follow one pattern: side,
 * living fighters, steps, living fighters again, then the maximum. They take the number of
 * fighters first and then the fighter from whose view allies and enemies are determined, by
 * default the subject.
 */
import { Attribute, type BuffType, SkillSelectorType as S } from '@/proto-enums';
import type { SkillSelector } from '../effect-nodes';

export const selectActor = (): SkillSelector => ({ type: S.actor });
/** The fighter that has the buff. */
export const selectHolder = (): SkillSelector => ({ type: S.holder });
/** The fighter that applied the buff. */
export const selectSource = (): SkillSelector => ({ type: S.source });
/**
 * The fighter that effects apply to by default: the one that has the skill or buff. Inside an `actEffect`, it is the
 * target of that action instead.
 */
export const selectSubject = (): SkillSelector => ({ type: S.subject });
export const selectTarget = (): SkillSelector => ({ type: S.target });
export const selectAlive = (): SkillSelector => ({ type: S.alive });

/**
 * The order of the selectors counts. A maximum has to come after the sorting, or it would cut the
 * list before the wanted fighters are in front.
 */
export const selectAnd = (...selectors: SkillSelector[]): SkillSelector => ({ type: S.and, selectors });
export const selectAlly = (ref = selectSubject()): SkillSelector => ({ type: S.ally, ref });
export const selectEnemy = (ref = selectSubject()): SkillSelector => ({ type: S.enemy, ref });
export const selectOthers = (ref = selectSubject()): SkillSelector => ({ type: S.others, ref });
export const selectFront = (): SkillSelector => ({ type: S.front, fallback: true });
export const selectBack = (): SkillSelector => ({ type: S.back, fallback: true });
export const selectLimit = (limit: number): SkillSelector => ({ type: S.limit, limit });

export const sortPosition = (): SkillSelector => ({ type: S.sortPos, asc: true });
export const sortRandom = (): SkillSelector => ({ type: S.sortRand });
export const sortNearest = (ref = selectSubject()): SkillSelector => ({ type: S.sortNear, ref, asc: true });
export const sortBuffCountAsc = (buffType: BuffType): SkillSelector => ({
  type: S.sortBuffCnt,
  buffType,
  asc: true,
});
/**
 * Returns a function without parameters. `preset` calls its steps with `ref`, which is simply
 * ignored here, as the order by an attribute doesn't depend on it.
 */
const sortBy = (attr: Attribute, asc: boolean) => (): SkillSelector => ({ type: S.sortAttr, attr, asc });
export const sortHealthAsc = sortBy(Attribute.health, true);
export const sortHealthDesc = sortBy(Attribute.health, false);
export const sortAttackDesc = sortBy(Attribute.attack, false);
export const sortSpeedDesc = sortBy(Attribute.speed, false);

const SLOTS_PER_SIDE = 6;
/**
 * Returns a list so that the result can be spread: 2 gives one limit, while -1, 0, 6 and more give
 * none. Note that 0 thus means no limit, not an empty selection.
 */
const countLimit = (n: number) => (n <= 0 || n >= SLOTS_PER_SIDE ? [] : [selectLimit(n)]);

type Side = (ref?: SkillSelector) => SkillSelector;
/**
 * Unlike `Side`, a step is handed `ref` as a required argument. `selectOthers` and `sortNearest`
 * use it, so they refer to the same fighter as the side does.
 */
type Step = (ref: SkillSelector) => SkillSelector;

/** Selects at most `n` living fighters of one side, filtered and sorted by the steps. -1 selects all of them. */
const preset =
  (side: Side, ...steps: Step[]) =>
  (n = -1, ref = selectSubject()) =>
    selectAnd(side(ref), selectAlive(), ...steps.map((step) => step(ref)), selectAlive(), ...countLimit(n));

export const alliesByPosition = preset(selectAlly, sortPosition);
/**
 * `frontAllies(2)` becomes ally, alive, front, position order, alive, limit 2. The dead are thus
 * dropped before the front is determined.
 */
export const frontAllies = preset(selectAlly, selectFront, sortPosition);
export const backAllies = preset(selectAlly, selectBack, sortPosition);
export const lowestHpAllies = preset(selectAlly, sortHealthAsc);
/**
 * With another `ref`, both the side and the distances are taken from that fighter.
 */
export const nearestAllies = preset(selectAlly, sortNearest);
export const randomAllies = preset(selectAlly, sortRandom);
export const randomOtherAllies = preset(selectAlly, selectOthers, sortRandom);
export const enemiesByPosition = preset(selectEnemy, sortPosition);
export const frontEnemies = preset(selectEnemy, selectFront, sortPosition);
export const backEnemies = preset(selectEnemy, selectBack, sortPosition);
export const randomBackEnemies = preset(selectEnemy, selectBack, sortRandom);
export const lowestHpEnemies = preset(selectEnemy, sortHealthAsc);
export const highestHpEnemies = preset(selectEnemy, sortHealthDesc);
export const highestAttackEnemies = preset(selectEnemy, sortAttackDesc);
export const fastestEnemies = preset(selectEnemy, sortSpeedDesc);
export const randomEnemies = preset(selectEnemy, sortRandom);
/**
 * Builds the preset on each call, because the buff type isn't known earlier. The arrow function
 * around `sortBuffCountAsc` is needed: passed directly, it would receive `ref` as its buff type.
 */
export const fewestBuffEnemies = (buffType: BuffType, n = -1, ref = selectSubject()) =>
  preset(selectEnemy, () => sortBuffCountAsc(buffType))(n, ref);

/**
 * Takes the function for the role, not its result, so each call creates a new selector. If the
 * fighter is dead, nobody is left and the effect has no target.
 */
const ifAlive = (role: () => SkillSelector) => () => selectAnd(role(), selectAlive());
export const aliveActor = ifAlive(selectActor);
export const aliveHolder = ifAlive(selectHolder);
export const aliveSource = ifAlive(selectSource);
export const aliveSubject = ifAlive(selectSubject);
export const aliveTarget = ifAlive(selectTarget);
