import { EffectAddBuffResultPb, EffectClearBuffResultPb } from '@/alias/effect-results';
import { Attribute, BuffClass, BuffStackType, BuffType, EffectType, TriggerTiming } from '@/proto-enums';
import type { BuffCfg, SkillEffect } from '@/skills/effect-nodes';
import type { Hit, EffectContext } from './effect-context';
import type { Fight } from './fight';
import type { Fighter } from './fighter';

export interface Buff {
  readonly id: string;
  readonly cfg: BuffCfg;
  readonly holder: Fighter;
  /** The fighter that added the buff. */
  readonly source: Fighter;
  readonly startRound: number;
  /** The number of the holder's turn after which the buff ends. */
  endTurn: number;
  /** Damage that a shield can still absorb, or the number of hits until a `polymorph` buff ends. Otherwise unused. */
  remaining: number;
  /** Direct damage to the holder in this round. Only `cobweb` buffs use it: they reset it at the end of each round. */
  damageTaken: number;
  /** The holder's turn in which the buff last dealt damage. */
  lastHitTurn?: number;
  readonly attrEffects: readonly SkillEffect[];
  /** Attribute points that the source has taken from the holder. */
  readonly moved?: { attr: Attribute; points: number };
}

/** These buffs change the damage of hits instead of the holder's attributes; see `markBonus`. */
const MARKS: ReadonlySet<BuffType> = new Set([BuffType.weak, BuffType.trollMark, BuffType.trollCurse]);
const SHIELDS: ReadonlySet<BuffType> = new Set([BuffType.shield, BuffType.shield2, BuffType.shield4]);
export const isShield = ({ cfg }: Buff) => SHIELDS.has(cfg.type);

function strengthOf({ cfg, holder, source }: Pick<Buff, 'cfg' | 'holder' | 'source'>, hit?: Hit) {
  if (cfg.type === BuffType.shield2) return (cfg.factor ?? 1) * source.attr(Attribute.attack) * 4;
  if (cfg.type === BuffType.shield4) return Math.min((cfg.factor ?? 1) * (hit?.value ?? 0), holder.maxHealth);
  if (SHIELDS.has(cfg.type)) return (cfg.factor ?? 0.2) * holder.maxHealth;
  return cfg.count ?? 0;
}

/** Returns the buff that a new buff replaces. A repeatable buff replaces the oldest one when the limit is reached. */
function findReplacedBuff({ buffs }: Fighter, { id, type, stack, limit }: BuffCfg): Buff | undefined {
  const same = buffs.filter(({ cfg }) => cfg.type === type);
  if (stack !== BuffStackType.repeatable) return same[0];
  const layers = limit?.byType ? same : same.filter(({ cfg }) => cfg.id === id);
  return limit && layers.length >= limit.count ? layers[0] : undefined;
}

/** When a buff is added again, the strengths of `shield4` add up. For other buffs, the greater strength counts. */
const combinedStrength = ({ remaining, cfg, holder }: Buff, incoming: number) =>
  cfg.type === BuffType.shield4
    ? Math.min(remaining + incoming, holder.maxHealth)
    : Math.max(remaining, incoming);

function findMovedAttr({ cfg, holder, source }: Pick<Buff, 'cfg' | 'holder' | 'source'>): Buff['moved'] {
  for (const effect of cfg.effects ?? []) {
    if (effect.type !== EffectType.stealAttr && effect.type !== EffectType.swapAttr) continue;
    const { attr, delta } = effect.sourceGetter;
    const own = holder.attr(attr);
    const swapped = effect.type === EffectType.swapAttr;
    return { attr, points: swapped ? own - source.attr(attr) : own * (delta?.value ?? 0) };
  }
  return undefined;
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

function tryResist(fight: Fight, source: Fighter, holder: Fighter, cfg: BuffCfg) {
  if (cfg.clazz !== BuffClass.control) return isImmune(holder, cfg);
  const ward = holder.buffs.find((buff) => buff.cfg.type === BuffType.resistShield);
  if (ward) {
    removeBuffs(fight, holder, [ward]);
    return true;
  }
  const chance = 1 + source.attr(Attribute.ctrl) - holder.attr(Attribute.ctrlImmunity);
  return isImmune(holder, cfg) || !fight.random.chance(chance);
}

/** Returns the buff's duration, in turns of its holder. */
function durationOf(fight: Fight, holder: Fighter, { turn, effects = [] }: BuffCfg) {
  const worksAt = (timing: TriggerTiming) =>
    effects.some((effect) => effect.type === EffectType.trigger && effect.trigger === timing);
  const worksBetweenRounds =
    worksAt(TriggerTiming.postRound) || (worksAt(TriggerTiming.preRound) && fight.round > 0);
  // A buff loses a turn whenever its holder acts. If the holder still acts in this round, a buff that works between
  // rounds lasts one turn longer, so that it can't end before its first effect.
  const extraTurns = worksBetweenRounds && fight.waitingForTurn.has(holder) ? 1 : 0;
  return turn + extraTurns;
}

export function addBuff(
  fight: Fight,
  context: EffectContext,
  effectId: number,
  cfg: BuffCfg,
  source: Fighter,
  holder: Fighter,
) {
  if (!holder.alive && !cfg.always) return;
  if (holder.party !== source.party && tryResist(fight, source, holder, cfg)) return;
  const added = { ...context, target: holder, newBuff: cfg };
  const incoming = { source, redirected: false };
  fight.fireTriggers(TriggerTiming.preAddBuff, { ...added, incoming });
  if (incoming.redirected) return;

  const replaced = findReplacedBuff(holder, cfg);
  const endTurn = holder.turn + durationOf(fight, holder, cfg);
  const basics = { cfg, holder, source };
  const strength = strengthOf(basics, context.hit);
  const remaining = replaced ? combinedStrength(replaced, strength) : strength;
  let buff = replaced;
  if (buff && buff.cfg.id === cfg.id) {
    buff.endTurn = Math.max(buff.endTurn, endTurn);
    buff.remaining = remaining;
  } else {
    if (replaced) removeBuffs(fight, holder, [replaced]);
    buff = {
      ...basics,
      id: String(fight.nextBuffId++),
      startRound: fight.round,
      endTurn,
      remaining,
      damageTaken: 0,
      moved: findMovedAttr(basics),
      attrEffects: MARKS.has(cfg.type)
        ? []
        : (cfg.effects ?? []).filter(({ type }) => type === EffectType.attr || type === EffectType.ternary),
    };
    holder.buffs = [...holder.buffs, buff];
    if (buff.moved) source.attrGains = [...source.attrGains, buff];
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
  fight.fireTriggers(TriggerTiming.postAddBuff, added);
}

export function removeBuffs(fight: Fight, holder: Fighter, buffs: readonly Buff[], effectId = 0) {
  const removed = holder.buffs.filter((buff) => buffs.includes(buff));
  if (!removed.length) return;
  holder.buffs = holder.buffs.filter((buff) => !buffs.includes(buff));
  for (const buff of removed)
    if (buff.moved) buff.source.attrGains = buff.source.attrGains.filter((other) => other !== buff);
  fight.emit(
    EffectClearBuffResultPb.create({
      type: EffectType.clearBuff,
      effectId,
      roleId: holder.id,
      buffIds: removed.map(({ id }) => id),
    }),
  );
}

const isCurse = ({ cfg }: Buff) => cfg.type === BuffType.shadowCurse;

/** Moves the curses of dead fighters to other enemies of the caster. */
export function passOnCurses(fight: Fight) {
  for (const dead of fight.fighters) {
    if (dead.alive) continue;
    for (const curse of dead.buffs.filter(isCurse)) {
      const { cfg, source } = curse;
      removeBuffs(fight, dead, [curse]);
      const [next] = fight.shuffle(
        fight.fighters.filter(
          (fighter) => fighter.alive && fighter.party !== source.party && !fighter.buffs.some(isCurse),
        ),
      );
      const context = { actor: source, target: source, subject: source, index: 0 };
      if (next && source.alive) addBuff(fight, context, cfg.id ?? 0, cfg, source, next);
    }
  }
}
