import { EffectType as E, SkillType } from '@/proto-enums';
import type { SkillCond, SkillEffect, SkillEffectOf } from '../effect-nodes';
import { effectIdOf, skillKindOf } from '../skill-ids';

/** These effects only work at the top level of a skill or buff, not inside a condition. */
const LOOKUP_EFFECT_TYPES: ReadonlySet<E> = new Set([
  E.buffImmunity,
  E.dmgImmunity,
  E.lockActive,
  E.lockBasic,
  E.lockEnergy,
  E.lockPassive,
  E.replaceBasic,
  E.stealAttr,
  E.swapAttr,
]);

type Place = 'top' | 'buff' | 'condition' | 'inside';

/** Throws an error if one of the `LOOKUP_EFFECT_TYPES` is inside a condition or an action, where it doesn't work. */
export function checkLookupEffects(skillId: number, effects: readonly SkillEffect[]) {
  const walk = (nodes: readonly SkillEffect[], place: Place) => {
    for (const node of nodes) {
      if (LOOKUP_EFFECT_TYPES.has(node.type)) {
        if (place === 'condition') {
          throw new Error(
            `Lookup effect ${node.type} cannot be nested inside cond/ternary (skillId=${skillId})`,
          );
        }
        if (place === 'inside') {
          throw new Error(`Lookup effect ${node.type} must be a top-level skill effect (skillId=${skillId})`);
        }
      }
      if (node.type === E.addBuff) walk(node.cfg.effects ?? [], 'buff');
      else if (node.type === E.ternary) {
        walk(node.effects, 'condition');
        walk(node.others ?? [], 'condition');
      } else if ('effects' in node) walk(node.effects, place === 'top' ? 'inside' : place);
    }
  };
  walk(effects, 'top');
}

type Act = SkillEffectOf<E.act>;
type Visit = (damage: SkillEffectOf<E.damage>) => void;

/** Visits only immediate damage, not that of counterattacks, triggers and buffs. */
function visitDamage(effects: readonly SkillEffect[], visit: Visit) {
  for (const effect of effects) {
    if (effect.type === E.damage) visit(effect);
    else if (effect.type === E.repeat) visitDamage(effect.effects, visit);
    else if (effect.type === E.ternary) {
      visitDamage(effect.effects, visit);
      visitDamage(effect.others ?? [], visit);
    }
  }
}

function mainActOf(skillId: number | null, effects: readonly SkillEffect[]): Act {
  const [first] = effects;
  if (first?.type !== E.act) throw new Error(`Invalid active skill: ${skillId}`);
  return first;
}

/** Calls `visit` for each damage effect in the skill's main action, for example to set its flag `direct`. */
export function markMainActDamage(skillId: number | null, effects: readonly SkillEffect[], visit: Visit) {
  const kind = skillId === null ? null : skillKindOf(skillId);
  const attacks = effects.flatMap((effect) => (effect.type === E.replaceBasic ? [effect.effects] : []));
  if (kind === SkillType.passive) {
    if (attacks[0]) visitDamage(mainActOf(skillId, attacks[0]).effects, visit);
    return;
  }
  visitDamage(mainActOf(skillId, effects).effects, visit);
  if (kind !== SkillType.active) return;
  for (const act of attacks.flat()) if (act.type === E.act) visitDamage(act.effects, visit);
}

/** Sets the ids that battle records use for effects and buffs. Returns all effects, ordered by id. */
export function flattenSkillEffects(skillId: number, effects: readonly SkillEffect[], start = 0) {
  checkLookupEffects(skillId, effects);
  const flattened: SkillEffect[] = [];
  const artifact = skillKindOf(skillId) === SkillType.artifact;
  let count = start;

  const assignCond = (cond: SkillCond, buffCfgId?: number) => {
    Object.assign(cond, { skillId, buffCfgId });
    if ('conds' in cond) for (const inner of cond.conds) assignCond(inner, buffCfgId);
  };
  const walk = (nodes: readonly SkillEffect[], buffCfgId?: number) => {
    for (const node of nodes) {
      flattened.push(node);
      Object.assign(node, { id: effectIdOf(skillId, ++count), skillId, buffCfgId });
      if (node.type === E.damage) node.request.artifact = artifact;
      if (node.type === E.addBuff) {
        node.cfg.id = node.buffCfgId = effectIdOf(skillId, ++count);
        walk(node.cfg.effects ?? [], node.cfg.id);
      }
      if (node.type === E.ternary) {
        assignCond(node.cond, buffCfgId);
        walk(node.others ?? [], buffCfgId);
      }
      if ('effects' in node) walk(node.effects, buffCfgId);
    }
  };
  walk(effects);
  markMainActDamage(skillId, effects, (damage) => Object.assign(damage, { direct: true, anim: true }));
  return flattened;
}
