import { EffectAnimResultPb, EffectReviveResultPb, EffectSwapHpResultPb } from '@/alias/effect-results';
import { resolve } from '@/core/container';
import { BuffType, CounterType, EffectType as E, SkillType } from '@/proto-enums';
import type { SkillEffect } from '@/skills/effect-nodes';
import { SkillService } from '@/skills/skill-service';
import { type Buff, addBuff, removeBuffs } from './buffs';
import { isCondMet } from './conditions';
import type { EffectContext } from './effect-context';
import type { Fight } from './fight';
import type { Fighter } from './fighter';
import { damageOf, healingOf, limitOf } from './formulas';
import { changeEnergy, applyHealthLoss, applyHealing, applyHit } from './health';
import { findFighter, select } from './selectors';

export function runEffects(fight: Fight, context: EffectContext, effects: readonly SkillEffect[]) {
  for (const effect of effects) runEffect(fight, context, effect);
}

/** Returns the `count` newest matching buffs, or all matching buffs if `count` is negative. */
const pickBuffs = (
  { buffs }: Fighter,
  {
    types = [],
    classes = [],
    count = -1,
  }: { types?: readonly unknown[]; classes?: readonly unknown[]; count?: number },
): Buff[] => {
  const matching = buffs
    .filter(({ cfg }) => types.includes(cfg.type) || classes.includes(cfg.clazz))
    .toReversed();
  return count < 0 ? matching : matching.slice(0, count);
};

function runEffect(fight: Fight, context: EffectContext, effect: SkillEffect): void {
  const { id = 0 } = effect;
  const { subject } = context;
  switch (effect.type) {
    case E.act: {
      const actor = findFighter(context, effect.actor) ?? context.actor;
      // Selectors such as "ally" and "enemy" are relative to the actor.
      const targets = select(fight, { ...context, subject: actor }, effect.target);
      // If another fighter acts, such as in a counterattack, this isn't part of the current skill.
      const skill = actor === context.actor ? context.skill : undefined;
      let dealt = 0;
      redirectTargets(fight, skill, actor, targets).forEach((target, index) => {
        const inner = { ...context, actor, target, subject: target, index, skill };
        runEffects(fight, inner, effect.effects);
        if (inner.hit && inner.hit !== context.hit) dealt += inner.hit.value;
      });
      // Later effects can use the total damage, e.g. to heal the attacker.
      if (dealt) context.hit = { value: dealt, crit: false, blocked: false };
      return;
    }
    case E.damage: {
      if (!context.target.alive || !tryUseBalanceMark(context)) return;
      const hit = damageOf(fight, context, effect.request);
      hit.value *= deathMarkFactor(context);
      applyHit(fight, context, id, hit, effect.direct ?? false, effect.request.artifact);
      // Later effects can use the damage of this hit.
      context.hit = hit;
      return;
    }
    case E.heal:
      return applyHealing(fight, context, id, context.target, healingOf(fight, context, effect.request));
    case E.energy:
      return changeEnergy(fight, subject, effect.delta, id);
    case E.clearEnergy:
      return changeEnergy(fight, subject, -subject.energy, id);
    case E.decHealth: {
      const target = findFighter(context, effect.target) ?? subject;
      const actor = findFighter(context, effect.actor) ?? context.actor;
      return applyHealthLoss(
        fight,
        { ...context, actor, target },
        id,
        Math.round(target.health * effect.delta.value),
      );
    }
    case E.addBuff: {
      const source = findFighter(context, effect.ref) ?? context.actor;
      const holder = findFighter(context, effect.target) ?? subject;
      return addBuff(fight, context, id, effect.cfg, source, holder);
    }
    case E.clearBuff:
      return removeBuffs(fight, subject, pickBuffs(subject, effect), id);
    case E.clearThisBuff:
      return context.buff && removeBuffs(fight, context.buff.holder, [context.buff], id);
    case E.copyThisBuff:
      return context.buff && addBuff(fight, context, id, context.buff.cfg, context.buff.source, subject);
    case E.copyBuff:
    case E.moveBuff: {
      const [target] = select(fight, context, effect.target);
      if (!target) return;
      const { incoming, newBuff, ...settled } = context;
      if (effect.type === E.moveBuff && incoming && newBuff && effect.classes?.includes(newBuff.clazz)) {
        incoming.redirected = true;
        return addBuff(fight, settled, id, newBuff, incoming.source, target);
      }
      const buffs = pickBuffs(subject, effect);
      if (effect.type === E.moveBuff) removeBuffs(fight, subject, buffs, id);
      for (const { cfg, source } of buffs) addBuff(fight, context, id, cfg, source, target);
      return;
    }
    case E.ternary:
      return runEffects(
        fight,
        context,
        isCondMet(fight, context, effect.cond) ? effect.effects : (effect.others ?? []),
      );
    case E.repeat: {
      const times = fight.random.between(effect.min, effect.max);
      for (let time = 0; time < times; time++) runEffects(fight, context, effect.effects);
      return;
    }
    case E.anim:
      return runWithAnim(
        fight,
        context,
        findFighter(context, effect.actor) ?? subject,
        effect.animType,
        effect.effects,
      );
    case E.revive:
      return revive(fight, subject, id, effect.health, effect.energy);
    case E.swapHp: {
      const [other] = select(fight, context, effect.target);
      if (other) swapHealth(fight, subject, other, id, limitOf(fight, context, effect.limit));
      return;
    }
    case E.dmgCopy: {
      const actor = findFighter(context, effect.attacker) ?? context.actor;
      const target = findFighter(context, effect.defender) ?? context.target;
      const value = Math.round((context.hit?.value ?? 0) * effect.factor);
      return applyHealthLoss(fight, { ...context, actor, target }, id, value);
    }
    case E.buffScript:
      return runCobwebScript(fight, context, id);
    case E.catalyze: {
      // Deal extra damage if the target has one of these buffs.
      const buffs = pickBuffs(subject, { types: effect.types });
      if (!buffs.length) return;
      const hit = damageOf(fight, { ...context, target: subject }, effect.request);
      return applyHit(fight, { ...context, target: subject }, id, hit, false);
    }
    default:
      // Effects of other types, such as attributes and locks, do nothing here. Other code reads them from the fighter.
      return;
  }
}

/** All death marks of a fighter explode together: the damage is multiplied by their number. */
const deathMarkFactor = ({ buff }: EffectContext) =>
  buff?.cfg.type === BuffType.deathMark
    ? buff.holder.buffs.filter(({ cfg }) => cfg.type === BuffType.deathMark).length
    : 1;

/**
 * Holy Wrath (`balanceMark`) damages its holder only once per turn. Returns false if that has already happened in this
 * turn. Returns true for all other buffs.
 */
function tryUseBalanceMark({ buff }: EffectContext) {
  if (buff?.cfg.type !== BuffType.balanceMark) return true;
  const { turn } = buff.holder;
  const isFirstUse = buff.lastHitTurn !== turn;
  buff.lastHitTurn = turn;
  return isFirstUse;
}

/** Applies the damage of a cobweb buff. For other buffs, see `health.ts`. */
function runCobwebScript(fight: Fight, context: EffectContext, effectId: number) {
  const { buff, subject } = context;
  if (buff?.cfg.type !== BuffType.cobweb) return;
  const value = Math.min(
    buff.damageTaken * (buff.cfg.factor ?? 0),
    limitOf(fight, context, buff.cfg.request?.valueLimit),
  );
  buff.damageTaken = 0;
  applyHealthLoss(fight, { ...context, target: subject }, effectId, Math.round(value));
}

/**
 * Taunted fighters attack the fighter that taunted them, dazzled fighters attack an ally. Only applies to skills, not to
 * reactions such as counterattacks.
 */
function redirectTargets(
  fight: Fight,
  skill: EffectContext['skill'],
  actor: Fighter,
  targets: readonly Fighter[],
) {
  if (!skill || !targets.some(({ party }) => party !== actor.party)) return targets;
  const taunt = actor.buffs.find(({ cfg }) => cfg.type === BuffType.taunt);
  if (taunt?.source.alive) return [taunt.source];
  if (!actor.buffs.some(({ cfg }) => cfg.type === BuffType.dazzling)) return targets;
  const allies = fight.fighters.filter(
    (fighter) => fighter.alive && fighter !== actor && fighter.party === actor.party,
  );
  return allies.length ? [fight.random.pick(allies)] : targets;
}

/** Runs effects, for example a counterattack, with the animation of the fighter's basic attack or active skill. */
function runWithAnim(
  fight: Fight,
  context: EffectContext,
  fighter: Fighter,
  animType: CounterType,
  effects: readonly SkillEffect[],
) {
  if (!fighter.alive) return;
  const wanted = animType === CounterType.skill ? SkillType.active : SkillType.basic;
  const skill = fighter.setup.skillIds
    .map((id) => resolve(SkillService).cfg(id))
    .find((cfg) => cfg.type === wanted);
  // Don't change `context.actor`: counterattacks use it as their target.
  const results = fight.collect(() => runEffects(fight, { ...context, subject: fighter }, effects));
  if (results.length && skill)
    fight.emit(EffectAnimResultPb.create({ type: E.anim, actorId: fighter.id, cfgId: skill.id, results }));
}

function revive(fight: Fight, fighter: Fighter, effectId: number, share: number, energy: number) {
  if (fighter.alive) return;
  fighter.health = Math.max(1, Math.round(fighter.maxHealth * share));
  fighter.energy = energy;
  fight.emit(
    EffectReviveResultPb.create({
      type: E.revive,
      effectId,
      roleId: fighter.id,
      health: fighter.health,
      energy,
    }),
  );
}

/** Swaps the health of both fighters if `other` has more. At most `limit` points move. */
function swapHealth(fight: Fight, fighter: Fighter, other: Fighter, effectId: number, limit: number) {
  const gain = Math.round(Math.min(other.health - fighter.health, fighter.maxHealth - fighter.health, limit));
  if (!fighter.alive || gain <= 0) return;
  const fromHp = (fighter.health += gain);
  const toHp = (other.health -= gain);
  fight.emit(
    EffectSwapHpResultPb.create({
      type: E.swapHp,
      effectId,
      fromId: fighter.id,
      fromHp,
      toId: other.id,
      toHp,
    }),
  );
}
