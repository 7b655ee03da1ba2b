/** Everything that happens in a battle, as a tree of events in the order of playback. */

import { baseType, boolean, number, records, subtype, text, texts } from '@/net/record';
import { type BattleParty, EffectType } from '@/proto-enums';

/**
 * Shared fields of events that affect one fighter by an amount. They use `b` to `d`, so a type
 * that adds fields, such as `EffectDamageResultPb`, continues at `e`.
 */
const onRole = { effectId: number('b'), roleId: number('c'), value: number('d') };

/**
 * For events that only report which effect ran. Types that need more spread it and continue at
 * `c`. It is one object for all of them, so a change here affects each of these messages.
 */
const marker = { effectId: number('b') };

/**
 * Base type of the tree. Events with a `results` list are the inner nodes, and the others are
 * leaves. To play a battle, go through a list in order and finish the children of an event before
 * its next sibling. Sorting or grouping a list would change the course of the battle.
 */
export class EffectResultPb extends baseType('EffectResultPb', 'type', { type: number<EffectType>('a') }) {}

export class EffectActResultPb extends subtype(EffectResultPb, 'EffectActResultPb', EffectType.act, marker) {}

/**
 * The `id` belongs to one instance and `cfgId` to the kind of buff, so a fighter can have the same
 * kind twice under two ids. If a buff with `endTurn` 5 is reported again under its id with
 * `endTurn` 8, it isn't added twice but lasts until 8.
 */
export class EffectAddBuffResultPb extends subtype(
  EffectResultPb,
  'EffectAddBuffResultPb',
  EffectType.addBuff,
  {
    ...marker,
    /** Id of this buff instance. If the fighter already has it, only `endTurn` changes. */
    id: text('c'),
    roleId: number('d'),
    cfgId: number('e'),
    endTurn: number('f'),
  },
) {}

export class EffectAddHealthResultPb extends subtype(
  EffectResultPb,
  'EffectAddHealthResultPb',
  EffectType.addHealth,
  onRole,
) {}
/**
 * Has no `effectId`, so `b` is the acting fighter. Don't read `b` as an effect id without checking
 * the type.
 */
export class EffectAnimResultPb extends subtype(EffectResultPb, 'EffectAnimResultPb', EffectType.anim, {
  actorId: number('b'),
  cfgId: number('c'),
  results: records('d', () => EffectResultPb),
}) {}

/**
 * Uses `party` instead of a `roleId`, because the energy belongs to the artifact of a side and not
 * to a fighter. The value replaces the displayed one: after 40, an event with 60 means 60 and not
 * 100.
 */
export class EffectArtifactEnergyResultPb extends subtype(
  EffectResultPb,
  'EffectArtifactEnergyResultPb',
  EffectType.artifactEnergy,
  {
    ...marker,
    party: number<BattleParty>('c'),
    /** The new energy, not a change. */
    value: number('d'),
  },
) {}

/**
 * The counterpart of `EffectSkillResultPb` for artifacts. It has a side instead of an `actorId`,
 * so the events inside can't be credited to a single fighter.
 */
export class EffectArtifactSkillResultPb extends subtype(
  EffectResultPb,
  'EffectArtifactSkillResultPb',
  EffectType.artifactSkill,
  {
    ...marker,
    party: number<BattleParty>('c'),
    cfgId: number('d'),
    results: records('e', () => EffectResultPb),
  },
) {}
export class EffectAttrResultPb extends subtype(
  EffectResultPb,
  'EffectAttrResultPb',
  EffectType.attr,
  marker,
) {}
export class EffectBuffImmunityResultPb extends subtype(
  EffectResultPb,
  'EffectBuffImmunityResultPb',
  EffectType.buffImmunity,
  marker,
) {}
export class EffectBuffScriptResultPb extends subtype(
  EffectResultPb,
  'EffectBuffScriptResultPb',
  EffectType.buffScript,
  marker,
) {}
export class EffectCatalyzeResultPb extends subtype(
  EffectResultPb,
  'EffectCatalyzeResultPb',
  EffectType.catalyze,
  onRole,
) {}
/**
 * Has no `roleId`, so the buff must be found by its `id` alone. That works only if the client
 * keeps the ids from `EffectAddBuffResultPb`.
 */
export class EffectChangeBuffResultPb extends subtype(
  EffectResultPb,
  'EffectChangeBuffResultPb',
  EffectType.changeBuff,
  { ...marker, id: text('c'), endTurn: number('d') },
) {}

/**
 * An empty `buffIds` doesn't mean "nothing to do" but "remove everything", so don't skip the event
 * when the list is empty. With one id in the list, only that buff goes and the others stay.
 */
export class EffectClearBuffResultPb extends subtype(
  EffectResultPb,
  'EffectClearBuffResultPb',
  EffectType.clearBuff,
  {
    ...marker,
    roleId: number('c'),
    /** If empty, all buffs of the fighter are removed. */
    buffIds: texts('d'),
  },
) {}

export class EffectClearEnergyResultPb extends subtype(
  EffectResultPb,
  'EffectClearEnergyResultPb',
  EffectType.clearEnergy,
  { ...marker, roleId: number('c') },
) {}
/**
 * Says that the effect ran, but names neither the buff nor the fighter. A client can't remove a
 * buff on the basis of this event alone.
 */
export class EffectClearThisBuffResultPb extends subtype(
  EffectResultPb,
  'EffectClearThisBuffResultPb',
  EffectType.clearThisBuff,
  marker,
) {}
export class EffectCopyBuffResultPb extends subtype(
  EffectResultPb,
  'EffectCopyBuffResultPb',
  EffectType.copyBuff,
  marker,
) {}
export class EffectCopyThisBuffResultPb extends subtype(
  EffectResultPb,
  'EffectCopyThisBuffResultPb',
  EffectType.copyThisBuff,
  marker,
) {}

/**
 * The attacker is stored in the surrounding result, for example in `actorId` of `EffectSkillResultPb`. Damage outside of
 * skills has no attacker.
 */
export class EffectDamageResultPb extends subtype(EffectResultPb, 'EffectDamageResultPb', EffectType.damage, {
  ...onRole,
  /** True for a hit of the skill itself, false for additional damage, such as poison. */
  direct: boolean('e'),
  blocked: boolean('f'),
  crit: boolean('g'),
}) {}

export class EffectDecHealthResultPb extends subtype(
  EffectResultPb,
  'EffectDecHealthResultPb',
  EffectType.decHealth,
  onRole,
) {}
export class EffectDmgCopyResultPb extends subtype(
  EffectResultPb,
  'EffectDmgCopyResultPb',
  EffectType.dmgCopy,
  marker,
) {}
export class EffectDmgImmunityResultPb extends subtype(
  EffectResultPb,
  'EffectDmgImmunityResultPb',
  EffectType.dmgImmunity,
  marker,
) {}
export class EffectEnergyResultPb extends subtype(
  EffectResultPb,
  'EffectEnergyResultPb',
  EffectType.energy,
  onRole,
) {}
/**
 * Only holds events together. It has no actor and no effect id, so an attacker must be looked up
 * further out in the tree.
 */
export class EffectGroupResultPb extends subtype(EffectResultPb, 'EffectGroupResultPb', EffectType.group, {
  results: records('b', () => EffectResultPb),
}) {}
/**
 * `direct` has the same key as in `EffectDamageResultPb`, but there are no flags for blocked or
 * critical hits.
 */
export class EffectHealResultPb extends subtype(EffectResultPb, 'EffectHealResultPb', EffectType.heal, {
  ...onRole,
  direct: boolean('e'),
}) {}
export class EffectLockActiveResultPb extends subtype(
  EffectResultPb,
  'EffectLockActiveResultPb',
  EffectType.lockActive,
  marker,
) {}
export class EffectLockBasicResultPb extends subtype(
  EffectResultPb,
  'EffectLockBasicResultPb',
  EffectType.lockBasic,
  marker,
) {}
export class EffectLockEnergyResultPb extends subtype(
  EffectResultPb,
  'EffectLockEnergyResultPb',
  EffectType.lockEnergy,
  marker,
) {}
export class EffectLockPassiveResultPb extends subtype(
  EffectResultPb,
  'EffectLockPassiveResultPb',
  EffectType.lockPassive,
  marker,
) {}
export class EffectMoveBuffResultPb extends subtype(
  EffectResultPb,
  'EffectMoveBuffResultPb',
  EffectType.moveBuff,
  marker,
) {}
/**
 * Reports the effect but not the outcome of the chance. It has no `results` list either, so
 * nothing can be nested below it.
 */
export class EffectProbResultPb extends subtype(
  EffectResultPb,
  'EffectProbResultPb',
  EffectType.prob,
  marker,
) {}
export class EffectRepeatResultPb extends subtype(
  EffectResultPb,
  'EffectRepeatResultPb',
  EffectType.repeat,
  marker,
) {}
export class EffectReplaceBasicResultPb extends subtype(
  EffectResultPb,
  'EffectReplaceBasicResultPb',
  EffectType.replaceBasic,
  marker,
) {}
/**
 * Carries health and energy together, so the fighter can be shown again with both from one event.
 */
export class EffectReviveResultPb extends subtype(EffectResultPb, 'EffectReviveResultPb', EffectType.revive, {
  ...marker,
  roleId: number('c'),
  health: number('d'),
  energy: number('e'),
}) {}
/**
 * `round` is at `b` and the children are at `c`, while skills have their children at `d`. Code
 * that walks the tree should use the field name `results`, which is the same in all container
 * events.
 */
export class EffectRoundResultPb extends subtype(EffectResultPb, 'EffectRoundResultPb', EffectType.round, {
  round: number('b'),
  results: records('c', () => EffectResultPb),
}) {}
/**
 * Supplies the attacker for the damage inside it, through `actorId`. When walking down the tree,
 * pass this id on to the children, because `EffectDamageResultPb` names only the fighter who is
 * hit.
 */
export class EffectSkillResultPb extends subtype(EffectResultPb, 'EffectSkillResultPb', EffectType.skill, {
  actorId: number('b'),
  cfgId: number('c'),
  results: records('d', () => EffectResultPb),
}) {}
export class EffectStealAttrResultPb extends subtype(
  EffectResultPb,
  'EffectStealAttrResultPb',
  EffectType.stealAttr,
  marker,
) {}
export class EffectSwapAttrResultPb extends subtype(
  EffectResultPb,
  'EffectSwapAttrResultPb',
  EffectType.swapAttr,
  marker,
) {}
/**
 * Covers both fighters in one event, each with an id and a health value. Both have to be updated
 * together, or the display briefly shows a state that never existed.
 */
export class EffectSwapHpResultPb extends subtype(EffectResultPb, 'EffectSwapHpResultPb', EffectType.swapHp, {
  ...marker,
  fromId: number('c'),
  fromHp: number('d'),
  toId: number('e'),
  toHp: number('f'),
}) {}
export class EffectTernaryResultPb extends subtype(
  EffectResultPb,
  'EffectTernaryResultPb',
  EffectType.ternary,
  marker,
) {}
export class EffectTriggerResultPb extends subtype(
  EffectResultPb,
  'EffectTriggerResultPb',
  EffectType.trigger,
  marker,
) {}
/**
 * `roleId` tells whose turn it is, and `turn` is its number. The round isn't repeated here but is
 * found in an enclosing `EffectRoundResultPb`, if there is one.
 */
export class EffectTurnResultPb extends subtype(EffectResultPb, 'EffectTurnResultPb', EffectType.turn, {
  roleId: number('b'),
  turn: number('c'),
  results: records('d', () => EffectResultPb),
}) {}
