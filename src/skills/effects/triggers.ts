/*
 * Builds effect nodes that wait for a moment in battle and then apply other effects. All the
 * helpers end in triggerEffect, which flattens its arguments into one node. The plain ones fix
 * just the timing, while the conditional ones pass through triggerIf, which puts the effects
 * inside an ifCond, so the trigger node then holds a single guarded effect. The hero-related
 * variants come from createTrigger, which adds a ready-made condition about who acted, who was hit
 * or who died. The helpers return data and keep no state here, so the order of calls doesn't
 * matter.
 */
import { EffectType as E, TriggerTiming as T } from '@/proto-enums';
import type { SkillCond, SkillEffect } from '../effect-nodes';
import {
  condActive,
  condAllOf,
  condAlly,
  condBasic,
  condBlock,
  condCrit,
  condEnemy,
  condHpPct,
  condIsActor,
  condIsSource,
  condIsTarget,
  condTrigCount,
} from './conditions';
import { ifCond } from './general';
import { selectActor, selectTarget } from './selectors';

/** `effectOrAlways` is another effect, or true if the trigger also works after the hero's death. */
export const triggerEffect = (
  trigger: T,
  effects: SkillEffect | SkillEffect[],
  effectOrAlways?: SkillEffect | boolean,
  ...more: SkillEffect[]
): SkillEffect => ({
  type: E.trigger,
  trigger,
  effects: [
    ...(Array.isArray(effects) ? effects : [effects]),
    ...(typeof effectOrAlways === 'object' ? [effectOrAlways] : []),
    ...more,
  ],
  always: effectOrAlways === true,
});

/**
 * Narrower than triggerEffect: it accepts at most one extra effect, so a longer list has to go
 * into the first argument as an array. Passing true adds no effect and just sets `always` on the
 * node.
 */
const at = (timing: T) => (effects: SkillEffect | SkillEffect[], effectOrAlways?: SkillEffect | boolean) =>
  triggerEffect(timing, effects, effectOrAlways);
export const onHpLost = at(T.hpLost);
export const onPostAddBuff = at(T.postAddBuff);
export const onPostDamage = at(T.postDamage);
export const onPostDeath = at(T.postDeath);
/**
 * Has the same timing as onPostDeath and no test of who died. Use onOwnDeath, onAllyDeath or
 * onEnemyDeath when that matters.
 */
export const onDeath = at(T.postDeath);
export const onRoundEnd = at(T.postRound);
export const onPostSkill = at(T.postSkill);
export const onPreAddBuff = at(T.preAddBuff);
export const onBattleStart = at(T.preBattle);
export const onRoundStart = at(T.preRound);

/** An effect, or a list of additional conditions for the effects that follow. */
type EffectOrConds = SkillCond[] | SkillEffect;

/**
 * An array in `first` holds conditions, not effects: they are joined with `cond`, so all must
 * pass, and the effects then come from `rest` alone. For example, onOwnDeath([c], x) becomes
 * ifCond(condAllOf(condIsTarget(), c), x), while onOwnDeath(x, y) becomes ifCond(condIsTarget(),
 * x, y). With an array and an empty `rest` the guard has nothing to run.
 */
const triggerIf = (timing: T, cond: SkillCond, always: boolean, first: EffectOrConds, rest: SkillEffect[]) =>
  triggerEffect(
    timing,
    Array.isArray(first) ? ifCond(condAllOf(cond, ...first), ...rest) : ifCond(cond, first, ...rest),
    always,
  );
/**
 * The caller's condition is the whole guard. Neither this nor onPostSkillIf adds a test of who
 * acted or who was hit.
 */
export const onPostDamageIf = (cond: SkillCond, first: EffectOrConds, ...rest: SkillEffect[]) =>
  triggerIf(T.postDamage, cond, false, first, rest);
export const onPostSkillIf = (cond: SkillCond, first: EffectOrConds, ...rest: SkillEffect[]) =>
  triggerIf(T.postSkill, cond, false, first, rest);
/**
 * The further effects come as an array here, because `always` follows them and a rest parameter
 * has to be last.
 */
export const onPostDeathIf = (
  cond: SkillCond,
  first: EffectOrConds,
  rest: SkillEffect[] = [],
  always = false,
) => triggerIf(T.postDeath, cond, always, first, rest);

/**
 * The condition comes as a function and is called each time a trigger is built. Importing this
 * module therefore runs no condition or selector, and two triggers made by the same helper each
 * make their own call.
 */
const createTrigger =
  (timing: T, cond: () => SkillCond, always = false) =>
  (first: EffectOrConds, ...rest: SkillEffect[]) =>
    triggerIf(timing, cond(), always, first, rest);

export const onOwnDamage = createTrigger(T.postDamage, condIsActor);
export const onOwnBasicHit = createTrigger(T.postDamage, () => condAllOf(condIsActor(), condBasic()));
export const onOwnCrit = createTrigger(T.postDamage, () => condAllOf(condCrit(), condIsActor()));
export const onCritTaken = createTrigger(T.postDamage, () => condAllOf(condCrit(), condIsTarget()));
export const onBlock = createTrigger(T.postDamage, () => condAllOf(condBlock(), condIsTarget()));
/**
 * Goes through onPostDamageIf because the condition depends on `n`, and the condition function
 * given to createTrigger takes no arguments.
 */
export const onEveryNthBlock = (n: number, first: EffectOrConds, ...rest: SkillEffect[]) =>
  onPostDamageIf(condAllOf(condBlock(), condIsTarget(), condTrigCount('%', n)), first, ...rest);
/**
 * The test reads the block and the side of the target. Who attacked isn't part of it.
 */
export const onAttackBlocked = createTrigger(T.postDamage, () =>
  condAllOf(condBlock(), condEnemy(selectTarget())),
);
/**
 * In this trigger, onBlock and onCritTaken the hero is the target of the damage event, so effects
 * meant to hit back must select the actor, as in strike(aliveActor(), d). Effects for the hero use
 * `self` instead.
 */
export const onDamaged = createTrigger(T.postDamage, condIsTarget);
export const onSourceDamage = createTrigger(T.postDamage, () => condIsSource(selectActor()));
export const onAllyDealsDamage = createTrigger(T.postDamage, () => condAlly(selectActor()));
export const onAllyDamaged = createTrigger(T.postDamage, () => condAlly(selectTarget()));
export const onAllyDeath = createTrigger(T.postDeath, () => condAlly(selectTarget()));
export const onEnemyDeath = createTrigger(T.postDeath, () => condEnemy(selectTarget()));
/**
 * The one ready-made trigger here with `always` set. The hero is already dead when it should run,
 * so without the flag its effects would be lost.
 */
export const onOwnDeath = createTrigger(T.postDeath, condIsTarget, true);
export const afterOwnSkill = createTrigger(T.postSkill, condIsActor);
export const afterAllySkill = createTrigger(T.postSkill, () => condAlly(selectActor()));
export const afterOwnBasic = createTrigger(T.postSkill, () => condAllOf(condIsActor(), condBasic()));
/**
 * Shares its timing with afterOwnBasic and differs from it by testing condActive instead of
 * condBasic. afterOwnSkill tests neither, so it covers both cases.
 */
export const afterOwnActive = createTrigger(T.postSkill, () => condAllOf(condIsActor(), condActive()));
/** Runs the effects when the hero's health falls to `share` or less, but only once per battle. */
export const onHpAtMost = (share: number, ...effects: SkillEffect[]) =>
  triggerEffect(
    T.hpLost,
    ifCond(condAllOf(condIsTarget(), condHpPct('<=', share), condTrigCount('<', 1)), ...effects),
  );
