import { EffectAnimResultPb, EffectReviveResultPb, EffectSwapHpResultPb } from '@/alias/effect-results';
import { resolve } from '@/core/container';
import { BuffType, CounterType, EffectType as E, SkillType } from '@/proto-enums';
import type { SkillEffect } from '@/skills/effect-nodes';
import { SkillService } from '@/skills/skill-service';
import { type Buff, addBuff, removeBuffs } from './buffs';
import { holds } from './conditions';
import type { Scene } from './effect-context';
import type { Fight } from './fight';
import type { Fighter } from './fighter';
import { damageOf, healingOf, limitOf } from './formulas';
import { changeEnergy, drain, mend, strike } from './health';
import { roleOf, select } from './selectors';

export function runEffects(fight: Fight, scene: Scene, effects: readonly SkillEffect[]) {
  for (const effect of effects) runEffect(fight, scene, effect);
}

/** The buffs that an effect means, the newest first. */
const pickBuffs = (
  { buffs }: Fighter,
  {
    types = [],
    classes = [],
    count = -1,
  }: { types?: readonly unknown[]; classes?: readonly unknown[]; count?: number },
): Buff[] => {
  const fitting = buffs
    .filter(({ cfg }) => types.includes(cfg.type) || classes.includes(cfg.clazz))
    .toReversed();
  return count < 0 ? fitting : fitting.slice(0, count);
};

function runEffect(fight: Fight, scene: Scene, effect: SkillEffect): void {
  const { id = 0 } = effect;
  const { subject } = scene;
  switch (effect.type) {
    case E.act: {
      const actor = roleOf(scene, effect.actor) ?? scene.actor;
      // Friend and foe are those of the actor.
      const targets = select(fight, { ...scene, subject: actor }, effect.target);
      let dealt = 0;
      misled(fight, scene, actor, targets).forEach((target, index) => {
        const inner = { ...scene, actor, target, subject: target, index };
        runEffects(fight, inner, effect.effects);
        if (inner.hit && inner.hit !== scene.hit) dealt += inner.hit.value;
      });
      // Later acts may heal or shield by what this one has dealt in all.
      if (dealt) scene.hit = { value: dealt, crit: false, blocked: false };
      return;
    }
    case E.damage: {
      if (!scene.target.alive || isSpentWrath(scene)) return;
      const hit = damageOf(fight, scene, effect.request);
      hit.value *= burstingLayers(scene);
      strike(fight, scene, id, hit, effect.direct ?? false, effect.request.artifact);
      // Later effects of the act may build upon what was dealt.
      scene.hit = hit;
      return;
    }
    case E.heal:
      return mend(fight, scene, id, scene.target, healingOf(fight, scene, effect.request));
    case E.energy:
      return changeEnergy(fight, subject, effect.delta, id);
    case E.clearEnergy:
      return changeEnergy(fight, subject, -subject.energy, id);
    case E.decHealth: {
      const target = roleOf(scene, effect.target) ?? subject;
      const actor = roleOf(scene, effect.actor) ?? scene.actor;
      return drain(fight, { ...scene, actor, target }, id, Math.round(target.health * effect.delta.value));
    }
    case E.addBuff: {
      const source = roleOf(scene, effect.ref) ?? scene.actor;
      const holder = roleOf(scene, effect.target) ?? subject;
      return addBuff(fight, scene, id, effect.cfg, source, holder);
    }
    case E.clearBuff:
      return removeBuffs(fight, subject, pickBuffs(subject, effect), id);
    case E.clearThisBuff:
      return scene.buff && removeBuffs(fight, scene.buff.holder, [scene.buff], id);
    case E.copyThisBuff:
      return scene.buff && addBuff(fight, scene, id, scene.buff.cfg, scene.buff.source, subject);
    case E.copyBuff:
    case E.moveBuff: {
      const [target] = select(fight, scene, effect.target);
      if (!target) return;
      const { coming, newBuff, ...settled } = scene;
      if (effect.type === E.moveBuff && coming && newBuff && effect.classes?.includes(newBuff.clazz)) {
        coming.passedOn = true;
        return addBuff(fight, settled, id, newBuff, coming.source, target);
      }
      const buffs = pickBuffs(subject, effect);
      if (effect.type === E.moveBuff) removeBuffs(fight, subject, buffs, id);
      for (const { cfg, source } of buffs) addBuff(fight, scene, id, cfg, source, target);
      return;
    }
    case E.ternary:
      return runEffects(
        fight,
        scene,
        holds(fight, scene, effect.cond) ? effect.effects : (effect.others ?? []),
      );
    case E.repeat: {
      const times = fight.random.between(effect.min, effect.max);
      for (let time = 0; time < times; time++) runEffects(fight, scene, effect.effects);
      return;
    }
    case E.anim:
      return playAnim(fight, scene, roleOf(scene, effect.actor) ?? subject, effect.animType, effect.effects);
    case E.revive:
      return revive(fight, subject, id, effect.health, effect.energy);
    case E.swapHp: {
      const [other] = select(fight, scene, effect.target);
      if (other) swapHealth(fight, subject, other, id, limitOf(fight, scene, effect.limit));
      return;
    }
    case E.dmgCopy: {
      const value = Math.round((scene.hit?.value ?? 0) * effect.factor);
      return drain(fight, { ...scene, target: subject }, id, value);
    }
    case E.buffScript:
      return runBuffScript(fight, scene, id);
    case E.catalyze: {
      // What is left of the damage over time strikes at once.
      const buffs = pickBuffs(subject, { types: effect.types });
      if (!buffs.length) return;
      const hit = damageOf(fight, { ...scene, target: subject }, effect.request);
      return strike(fight, { ...scene, target: subject }, id, hit, false);
    }
    default:
      // Attributes, locks, immunities and triggers work by being held.
      return;
  }
}

/** Death marks burst together, at the script of the first one. */
const burstingLayers = ({ buff }: Scene) =>
  buff?.cfg.type === BuffType.deathMark
    ? buff.holder.buffs.filter(({ cfg }) => cfg.type === BuffType.deathMark).length
    : 1;

/** Holy Wrath punishes the use of a skill, once, however many roles the skill strikes. */
function isSpentWrath({ buff }: Scene) {
  if (buff?.cfg.type !== BuffType.balanceMark) return false;
  const { turn } = buff.holder;
  const spent = buff.struckIn === turn;
  buff.struckIn = turn;
  return spent;
}

/** The script of a cobweb; those of other buffs run where blows land. */
function runBuffScript(fight: Fight, scene: Scene, effectId: number) {
  const { buff, subject } = scene;
  if (buff?.cfg.type !== BuffType.cobweb) return;
  const value = Math.min(
    buff.suffered * (buff.cfg.factor ?? 0),
    limitOf(fight, scene, buff.cfg.request?.valueLimit),
  );
  buff.suffered = 0;
  drain(fight, { ...scene, target: subject }, effectId, Math.round(value));
}

/** Some states choose the target of a fighter. */
function misled(fight: Fight, { skill }: Scene, actor: Fighter, targets: readonly Fighter[]) {
  if (!skill || !targets.some(({ party }) => party !== actor.party)) return targets;
  const taunt = actor.buffs.find(({ cfg }) => cfg.type === BuffType.taunt);
  if (taunt?.source.alive) return [taunt.source];
  if (!actor.buffs.some(({ cfg }) => cfg.type === BuffType.dazzling)) return targets;
  const allies = fight.fighters.filter((one) => one.alive && one !== actor && one.party === actor.party);
  return allies.length ? [fight.random.pick(allies)] : targets;
}

/** An answer with an animation of its own: that of the basic attack or of the active skill. */
function playAnim(
  fight: Fight,
  scene: Scene,
  actor: Fighter,
  type: CounterType,
  effects: readonly SkillEffect[],
) {
  if (!actor.alive) return;
  const wanted = type === CounterType.skill ? SkillType.active : SkillType.basic;
  const skill = actor.plan.skillIds
    .map((id) => resolve(SkillService).cfg(id))
    .find((one) => one.type === wanted);
  // The actor of the scene stays the one that is answered.
  const results = fight.collect(() =>
    runEffects(fight, { ...scene, subject: actor, skill: undefined }, effects),
  );
  if (results.length && skill)
    fight.emit(EffectAnimResultPb.create({ type: E.anim, actorId: actor.id, cfgId: skill.id, results }));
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

/** A fighter never swaps with one that is worse off. */
function swapHealth(fight: Fight, from: Fighter, to: Fighter, effectId: number, limit: number) {
  const gain = Math.round(Math.min(to.health - from.health, from.maxHealth - from.health, limit));
  if (!from.alive || gain <= 0) return;
  const fromHp = (from.health += gain);
  const toHp = (to.health -= gain);
  fight.emit(
    EffectSwapHpResultPb.create({ type: E.swapHp, effectId, fromId: from.id, fromHp, toId: to.id, toHp }),
  );
}
