import { EffectAddBuffResultPb, EffectClearBuffResultPb } from '@/alias/effect-results';
import { Attribute, BuffClass, BuffStackType, BuffType, EffectType, TriggerTiming } from '@/proto-enums';
import type { BuffCfg, SkillEffect } from '@/skills/effect-nodes';
import type { Fight } from './fight';
import type { Fighter } from './fighter';
import type { Hit, Scene } from './scene';

export interface Buff {
  readonly id: number;
  readonly cfg: BuffCfg;
  readonly holder: Fighter;
  /** Who has put it on. */
  readonly source: Fighter;
  readonly startRound: number;
  /** The holder's turn with which it ends. */
  endTurn: number;
  /** What a shield still takes, or how many blows a state still lasts. */
  left: number;
  /** What of it changes attributes all the time. */
  readonly attrEffects: readonly SkillEffect[];
}

/** Their attributes work on others; see where damage is worked out. */
const MARKS: ReadonlySet<BuffType> = new Set([BuffType.weak, BuffType.trollMark, BuffType.trollCurse]);
const SHIELDS: ReadonlySet<BuffType> = new Set([BuffType.shield, BuffType.shield2, BuffType.shield4]);
export const isShield = ({ cfg }: Buff) => SHIELDS.has(cfg.type);

function strengthOf({ cfg, holder, source }: Pick<Buff, 'cfg' | 'holder' | 'source'>, hit?: Hit) {
  if (cfg.type === BuffType.shield2) return (cfg.factor ?? 1) * source.attr(Attribute.attack) * 4;
  // The tiger's shield is made of the blows before it.
  if (cfg.type === BuffType.shield4) return Math.min((cfg.factor ?? 1) * (hit?.value ?? 0), holder.maxHealth);
  if (SHIELDS.has(cfg.type)) return (cfg.factor ?? 0.2) * holder.maxHealth;
  return cfg.count ?? 0;
}

function isImmune(holder: Fighter, { type, clazz }: BuffCfg) {
  for (const [effect] of holder.activeEffects())
    if (
      effect.type === EffectType.buffImmunity &&
      (effect.types.includes(type) || effect.classes.includes(clazz))
    )
      return true;
  return false;
}

/** Control misses sometimes, and some shields take it upon themselves. */
function isWardedOff(fight: Fight, source: Fighter, holder: Fighter, cfg: BuffCfg) {
  if (cfg.clazz !== BuffClass.control) return isImmune(holder, cfg);
  const ward = holder.buffs.find((buff) => buff.cfg.type === BuffType.resistShield);
  if (ward) {
    removeBuffs(fight, holder, [ward]);
    return true;
  }
  const chance = 1 + source.attr(Attribute.ctrl) - holder.attr(Attribute.ctrlImmunity);
  return isImmune(holder, cfg) || !fight.random.chance(chance);
}

export function addBuff(
  fight: Fight,
  scene: Scene,
  effectId: number,
  cfg: BuffCfg,
  source: Fighter,
  holder: Fighter,
) {
  if (!holder.alive && !cfg.always) return;
  if (holder.party !== source.party && isWardedOff(fight, source, holder, cfg)) return;
  const added = { ...scene, target: holder, newBuff: cfg };
  fight.fire(TriggerTiming.preAddBuff, added);

  const same = holder.buffs.filter((buff) => buff.cfg.type === cfg.type);
  const endTurn = holder.turn + cfg.turn;
  const [held] = same;
  const most = cfg.stack === BuffStackType.repeatable ? (cfg.limit?.count ?? Infinity) : 1;
  let buff = held;
  if (buff && same.length >= most && buff.cfg.id === cfg.id) {
    buff.endTurn = Math.max(buff.endTurn, endTurn);
  } else {
    if (held && same.length >= most) removeBuffs(fight, holder, [held]);
    const made = { cfg, holder, source };
    buff = {
      ...made,
      id: fight.nextBuffId++,
      startRound: fight.round,
      endTurn,
      left: strengthOf(made, scene.hit),
      attrEffects: MARKS.has(cfg.type)
        ? []
        : (cfg.effects ?? []).filter(({ type }) => type === EffectType.attr || type === EffectType.ternary),
    };
    holder.buffs = [...holder.buffs, buff];
  }
  fight.emit(
    EffectAddBuffResultPb.create({
      type: EffectType.addBuff,
      effectId,
      id: buff.id,
      roleId: holder.id,
      cfgId: cfg.id,
      endTurn: buff.endTurn,
    }),
  );
  fight.fire(TriggerTiming.postAddBuff, added);
}

export function removeBuffs(fight: Fight, holder: Fighter, buffs: readonly Buff[], effectId = 0) {
  if (!buffs.length) return;
  holder.buffs = holder.buffs.filter((buff) => !buffs.includes(buff));
  fight.emit(
    EffectClearBuffResultPb.create({
      type: EffectType.clearBuff,
      effectId,
      roleId: holder.id,
      buffIds: buffs.map(({ id }) => id),
    }),
  );
}
