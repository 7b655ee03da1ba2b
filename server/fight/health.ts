/*
 * Changes the health and energy of fighters and emits a result for each change. Hits pass through
 * immunity, buffs and shields first, while plain health loss skips these steps. Both end in the
 * same subtraction, which handles death or fires the triggers for lost health. Damage and healing
 * can turn into each other through buffs. The result of a loss is emitted before its triggers run,
 * so consequences follow their cause in the list.
 */
import {
  EffectDamageResultPb,
  EffectDecHealthResultPb,
  EffectEnergyResultPb,
  EffectHealResultPb,
} from '@/alias/effect-results';
import { BuffType, EffectType, TriggerTiming } from '@/proto-enums';
import { isShield, removeBuffs } from './buffs';
import type { Hit, EffectContext } from './effect-context';
import type { Fight } from './fight';
import { type Fighter, MAX_ENERGY } from './fighter';

/** Energy that a fighter gains each time it takes a direct hit. */
const ENERGY_WHEN_HIT = 10;

const find = (fighter: Fighter, type: BuffType) => fighter.buffs.find(({ cfg }) => cfg.type === type);

/** Returns the damage that the shields don't absorb. */
function absorbWithShields(fight: Fight, target: Fighter, value: number) {
  let left = value;
  // `filter` makes a separate list, so removing a broken shield doesn't disturb the loop. A hit of
  // 500 on ordinary shields with 200 and 400 breaks the first, leaves 100 on the second and
  // returns 0.
  for (const shield of target.buffs.filter(isShield)) {
    if (left <= 0) break;
    const absorbed = Math.min(left, shield.remaining);
    shield.remaining -= absorbed;
    // A nature shield (`shield2`) absorbs the whole hit that breaks it.
    left = shield.cfg.type === BuffType.shield2 ? 0 : left - absorbed;
    if (shield.remaining <= 0) removeBuffs(fight, target, [shield]);
  }
  return Math.round(left);
}

/**
 * Also needed on its own, because `changeEnergy` emits nothing if the value stays the same.
 * `Fight` sets the energy to 0 directly and reports it later.
 */
export const emitEnergy = (fight: Fight, { id, energy }: Fighter, effectId = 0) =>
  fight.emit(EffectEnergyResultPb.create({ type: EffectType.energy, effectId, roleId: id, value: energy }));

export function changeEnergy(fight: Fight, fighter: Fighter, change: number, effectId = 0) {
  // The lock only stops gains; a fighter can still lose energy.
  if (!fighter.alive || (change > 0 && fighter.hasEffect(EffectType.lockEnergy))) return;
  const energy = Math.max(0, Math.min(MAX_ENERGY, fighter.energy + change));
  if (energy === fighter.energy) return;
  fighter.energy = energy;
  emitEnergy(fight, fighter, effectId);
}

function subtractHealth(fight: Fight, context: EffectContext, fighter: Fighter, value: number) {
  // Compared with the state after the loss, so that a death is handled only once, even if a dead
  // fighter loses more health.
  const wasAlive = fighter.alive;
  fighter.health -= value;
  if (wasAlive && !fighter.alive) fight.handleDeath(context, fighter);
  else if (wasAlive) fight.fireTriggers(TriggerTiming.hpLost, context);
}

/** Applies a hit and everything that follows from it: shields, energy, counterattacks and other triggers. */
export function applyHit(
  fight: Fight,
  context: EffectContext,
  effectId: number,
  hit: Hit,
  direct: boolean,
  byArtifact = false,
) {
  const { actor, target } = context;
  if (!target.alive) return;
  let { value } = hit;
  if (!byArtifact)
    for (const [effect] of target.activeEffects())
      if (effect.type === EffectType.dmgImmunity && fight.random.chance(effect.prob)) value = effect.damage;

  // Turns the hit into healing before shields are touched: a hit of 300 with factor 0.5 heals 150.
  // The early return also skips the energy gain and the damage triggers.
  const shelter = direct && !byArtifact && find(target, BuffType.shadowShelter);
  if (shelter) {
    removeBuffs(fight, target, [shelter]);
    return applyHealing(fight, context, effectId, target, Math.round(value * (shelter.cfg.factor ?? 0)));
  }
  value = absorbWithShields(fight, target, value);
  actor.statDmg += value;
  fight.emit(
    EffectDamageResultPb.create({
      type: EffectType.damage,
      effectId,
      roleId: target.id,
      value,
      ...(direct && { direct }),
      ...((hit.blocked || !value) && { blocked: true }),
      ...(hit.crit && { crit: true }),
    }),
  );
  // Triggers see the damage that is left after the shields, so effects based on the hit's damage
  // use this value.
  const dealt = { ...context, hit: { ...hit, value } };
  // Counted before the triggers below can add or remove buffs.
  if (direct) for (const buff of target.buffs) buff.damageTaken += value;
  subtractHealth(fight, dealt, target, value);
  spreadCurseDamage(fight, target, value);
  // Comes after the loss of health, so a fighter killed by the hit gains nothing.
  if (direct) changeEnergy(fight, target, ENERGY_WHEN_HIT);
  // `remaining` counts hits here, including indirect and fully absorbed ones: with 3, the third
  // hit removes the buff.
  const polymorph = find(target, BuffType.polymorph);
  if (polymorph && --polymorph.remaining <= 0) removeBuffs(fight, target, [polymorph]);
  reflect(fight, dealt, value, direct);
  fight.fireTriggers(TriggerTiming.postDamage, dealt);
}

function reflect(fight: Fight, { actor, target }: EffectContext, value: number, direct: boolean) {
  const mirror = direct && actor.alive && find(target, BuffType.reflectShield);
  if (!mirror) return;
  // Removed before the loss is applied, so triggers of that loss don't find it again. The
  // reflected part is a plain health loss, so it can't be reflected back.
  removeBuffs(fight, target, [mirror]);
  const reflected = Math.round(value * (mirror.cfg.factor ?? 0));
  if (reflected > 0)
    applyHealthLoss(
      fight,
      { actor: target, target: actor, subject: actor, index: 0 },
      mirror.cfg.id ?? 0,
      reflected,
    );
}

/** When a fighter takes damage, the enemies that it has cursed take a share, too. */
function spreadCurseDamage(fight: Fight, caster: Fighter, value: number) {
  for (const cursed of fight.fighters) {
    const curse = find(cursed, BuffType.shadowCurse);
    if (curse?.source !== caster) continue;
    const context = { actor: caster, target: cursed, subject: cursed, index: 0 };
    // Plain health loss doesn't spread further, so fighters that have cursed each other don't
    // cause an endless chain.
    applyHealthLoss(fight, context, curse.cfg.id ?? 0, Math.round(value * (curse.cfg.factor ?? 0)));
  }
}

/** Shields and `postDamage` triggers don't apply to this loss of health. */
export function applyHealthLoss(fight: Fight, context: EffectContext, effectId: number, value: number) {
  const { actor, target } = context;
  if (!target.alive || value <= 0) return;
  actor.statDmg += value;
  fight.emit(
    EffectDecHealthResultPb.create({ type: EffectType.decHealth, effectId, roleId: target.id, value }),
  );
  subtractHealth(fight, context, target, value);
}

export function applyHealing(
  fight: Fight,
  context: EffectContext,
  effectId: number,
  target: Fighter,
  value: number,
) {
  if (!target.alive) return;
  const absorption = find(target, BuffType.shadowAbsorb);
  // The healing becomes a loss of health, credited to the fighter that cast the buff. It is based
  // on the full amount, even if the target lacks less health.
  if (absorption) {
    removeBuffs(fight, target, [absorption]);
    const damage = Math.round(value * (absorption.cfg.factor ?? 1));
    return applyHealthLoss(fight, { ...context, actor: absorption.source, target }, effectId, damage);
  }
  // With 900 of 1000 health, healing of 300 counts as 100. At full health, nothing is emitted.
  const healed = Math.min(value, target.maxHealth - target.health);
  if (healed <= 0) return;
  target.health += healed;
  context.actor.statHeal += healed;
  fight.emit(
    EffectHealResultPb.create({ type: EffectType.heal, effectId, roleId: target.id, value: healed }),
  );
}
