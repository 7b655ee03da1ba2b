/*
 * Defines buffs that mostly harm their holder: damage over time, marks that wait for an event, and
 * curses. A buff usually wraps its effects in a trigger, and the trigger wraps an action whose
 * actor is the source, so that later damage comes from the fighter that applied the buff and not
 * from the holder. Marks that are used up clear themselves or their type in the same trigger that
 * deals the damage. The numbers are fixed when the skill is defined; `descValues` repeats some of
 * them, in an order that differs from buff to buff.
 */
import { Attribute, BuffType } from '@/proto-enums';
import type { SkillEffect } from '../effect-nodes';
import { type AddBuff, addBuffEffect } from './add-buff';
import { attackDamage, damageHeal, maxHpDamage } from './amounts';
import {
  condActive,
  condAllOf,
  condBuffCount,
  condBuffRound,
  condDead,
  condHasBuff,
  condIsHolder,
  condIsTarget,
} from './conditions';
import {
  actEffect,
  buffScriptEffect,
  clearBuffTypes,
  clearThisBuff,
  copyThisBuff,
  dmgCopyEffect,
  ifAlive,
  ifCond,
  ternaryEffect,
} from './general';
import {
  aliveActor,
  aliveHolder,
  aliveSource,
  enemiesByPosition,
  fewestBuffEnemies,
  selectActor,
  selectHolder,
  selectSource,
  selectTarget,
} from './selectors';
import { judgeSeal, twine } from './state-buffs';
import {
  onCritTaken,
  onDeath,
  onOwnDamage,
  onPostAddBuff,
  onRoundEnd,
  onRoundStart,
  onSourceDamage,
} from './triggers';
import { attackLimit, damageGettersWith, damageRequest, selectValue } from './values';

/** Applies effects to the holder of a buff. The actor of these effects is the fighter that added the buff. */
const fromSource = (...effects: SkillEffect[]) => actEffect([selectSource(), selectHolder()], ...effects);
/**
 * If the holder is dead, the target selection is empty. `fromSource` has no such filter, so use
 * this one where a dead holder must not be affected.
 */
const fromSourceIfHolderAlive = (...effects: SkillEffect[]) =>
  actEffect([selectSource(), aliveHolder()], ...effects);

/**
 * `effect` is put into the buff as it is, not copied. Create a new one for each call, because ids
 * are written into it. `bleed(2, attackDamage(0.5))` gives a buff with `turn` 2 whose damage runs
 * at the start of a round.
 */
const eachRound = (type: BuffType) => (rounds: number, effect: SkillEffect) =>
  addBuffEffect({ type, turn: rounds, effects: [onRoundStart(fromSource(effect))] });
export const bleed = eachRound(BuffType.bleed);
export const burn = eachRound(BuffType.burn);
export const poison = eachRound(BuffType.poison);

export const roundMark = (rounds: number, share: number) =>
  addBuffEffect({
    type: BuffType.roundMark,
    turn: rounds,
    effects: [onRoundStart(fromSourceIfHolderAlive(attackDamage(share)))],
    descValues: [rounds, share],
  });
/**
 * Needs several marks to do anything: with `stacks` 3, two marks have no effect, and the third
 * lets the condition hold at the next round start. The marks are cleared in the same action, after
 * the damage; without that, the condition could hold again in the next round. `ref` and `target`
 * are only passed on to `addBuffEffect`.
 */
export const deathMark = (
  rounds: number,
  stacks: number,
  share: number,
  ref?: AddBuff['ref'],
  target?: AddBuff['target'],
) =>
  addBuffEffect(
    {
      type: BuffType.deathMark,
      turn: rounds,
      effects: [
        onRoundStart(
          ifCond(
            condBuffCount(BuffType.deathMark, '>=', stacks),
            fromSource(attackDamage(share), clearBuffTypes([BuffType.deathMark])),
          ),
        ),
      ],
      descValues: [stacks, share],
    },
    ref,
    target,
  );
/**
 * Works for one critical hit: the buff clears itself right after its damage. Without
 * `clearThisBuff`, it would react to further critical hits until its rounds are over.
 */
export const critMark = (rounds: number, share: number) =>
  addBuffEffect({
    type: BuffType.critMark,
    turn: rounds,
    effects: [onCritTaken(fromSource(attackDamage(share), clearThisBuff()))],
    descValues: [share],
  });
/**
 * Reacts to damage that the holder deals, not to damage that it takes, and only while `condActive`
 * holds. The holder is then the target of the damage, and the source its actor.
 */
export const balanceMark = (rounds: number, share: number, limit: number) =>
  addBuffEffect({
    type: BuffType.balanceMark,
    turn: rounds,
    effects: [onOwnDamage([condActive()], fromSource(maxHpDamage(share, limit)))],
    descValues: [share, limit],
  });
/** At the end of each round, the holder takes extra damage: `share` times the damage that it has taken in the round. */
export const cobweb = (rounds: number, limit: number, share?: number) =>
  addBuffEffect({
    type: BuffType.cobweb,
    turn: rounds,
    ...(share !== undefined && { factor: share }),
    effects: [onRoundEnd(fromSource(buffScriptEffect()))],
    request: damageRequest({
      getters: damageGettersWith(selectValue(Attribute.attack, selectSource())),
      valueLimit: attackLimit(limit, selectActor()),
    }),
  });

/** When the caster hits the holder, the damage is dealt twice and the caster is healed. */
export const flameMark = (rounds: number, healing: number) =>
  addBuffEffect({
    type: BuffType.flameMark,
    turn: rounds,
    effects: [
      onSourceDamage(
        [condIsTarget(selectHolder())],
        fromSourceIfHolderAlive(
          dmgCopyEffect(1),
          actEffect([selectSource(), aliveSource()], damageHeal(healing)),
        ),
      ),
    ],
    descValues: [healing],
  });

const JUDGED_AT = 2;
const SEALED_ROUNDS = 2;
/**
 * Checks the count whenever the trigger for an added buff fires. With a count of 1 nothing
 * happens; with 2, `judgeSeal` is applied for two rounds and the `judgePower` buffs are cleared,
 * so that collecting starts anew.
 */
export const judgePower = (rounds: number) =>
  addBuffEffect({
    type: BuffType.judgePower,
    turn: rounds,
    effects: [
      onPostAddBuff(
        ifCond(
          condBuffCount(BuffType.judgePower, '>=', JUDGED_AT),
          judgeSeal(SEALED_ROUNDS),
          clearBuffTypes([BuffType.judgePower]),
        ),
      ),
    ],
  });
/**
 * Has two separate outcomes: a living holder takes the damage at the end of a round, and when the
 * holder dies, its living allies or enemies as seen from the subject are hit through
 * `enemiesByPosition`. `condIsHolder` limits both triggers to events that concern the holder.
 */
export const revengeMark = (rounds: number, share: number, limit: number) => {
  // A function, because the damage is needed in two triggers and each needs its own node with its
  // own id.
  const hit = () => maxHpDamage(share, limit, selectSource());
  return addBuffEffect({
    type: BuffType.revengeMark,
    turn: rounds,
    effects: [
      onRoundEnd(ifCond(condIsHolder(), fromSourceIfHolderAlive(hit()))),
      onDeath(ifCond(condIsHolder(selectTarget()), actEffect([selectSource(), enemiesByPosition()], hit()))),
    ],
    descValues: [share, limit],
  });
};
/**
 * Waits until the round count of the buff equals `rounds`. With `seed(2, 1)`, the condition fails
 * in round 1 and holds in round 2, when `twine` is applied for one round. `clearThisBuff` stands
 * outside the action, so the buff goes even if the holder is dead and can't be entwined.
 */
export const seed = (rounds: number, twineRounds: number) =>
  addBuffEffect({
    type: BuffType.seed,
    turn: rounds,
    effects: [
      onRoundStart(
        ifCond(
          condAllOf(condIsHolder(), condBuffRound('==', rounds)),
          fromSourceIfHolderAlive(twine(twineRounds)),
          clearThisBuff(),
        ),
      ),
    ],
    descValues: [rounds, twineRounds],
  });
/**
 * Curses an enemy. When the caster takes damage, the cursed enemy takes a share of this damage, too. If the cursed
 * enemy dies, the curse moves to another enemy.
 */
export const shadowCurse = (rounds: number, share?: number) =>
  addBuffEffect({
    type: BuffType.shadowCurse,
    turn: rounds,
    effects: [
      onRoundStart(ifCond(condDead(), actEffect(fewestBuffEnemies(BuffType.shadowCurse, 1), copyThisBuff()))),
    ],
    ...(share !== undefined && { factor: share, descValues: [share] }),
  });

const STAND_FACTOR = 1.5;
/**
 * Deals damage based on the target's maximum health, now and each round, and heals the caster. If the caster has a
 * `soulStand` buff, the buff is removed, and damage and healing rise by 50 %.
 */
export const soulHarmStrike = (rounds: number, share: number, limit: number, healing: number) => {
  // The order matters: first the hit, then the healing of the caster, and the lasting buff only if
  // the target is still alive after the hit.
  const strike = (factor: number) => {
    // `factor` scales the cap along with the share. With `share` 0.1, `limit` 10 and factor 1.5,
    // the cap is 15; if only the share rose, a capped hit would gain nothing.
    const hit = () => maxHpDamage(share * factor, limit * factor);
    // A function like `hit`, since the healing occurs both now and in the buff, and one object
    // can't hold two ids.
    const healCaster = () => damageHeal(healing * factor);
    return [
      hit(),
      actEffect([selectActor(), aliveActor()], healCaster()),
      ifAlive(
        addBuffEffect({
          type: BuffType.soulHarm,
          turn: rounds,
          effects: [
            onRoundEnd(
              ifCond(
                condIsHolder(),
                fromSourceIfHolderAlive(hit(), actEffect([selectSource(), aliveActor()], healCaster())),
              ),
            ),
          ],
          descValues: [share * factor, limit * factor, healing * factor],
        }),
      ),
    ];
  };
  // Both branches are built in advance with their numbers already in them. Removing `soulStand`
  // first therefore doesn't weaken the strike, and the `soulHarm` buff from this branch keeps the
  // raised values in later rounds.
  return ternaryEffect(
    condHasBuff(BuffType.soulStand, selectActor()),
    [actEffect(aliveActor(), clearBuffTypes([BuffType.soulStand], 1)), ...strike(STAND_FACTOR)],
    strike(1),
  );
};
