import type { AttrDelta } from '@/hero/attributes/attr-delta';
import { EffectType, SkillType } from '@/proto-enums';
import type { BuffCfg, SkillEffect } from './effect-nodes';
import { skillKindOf, splitEffectId } from './skill-ids';
import { SkillDisplayTable } from './tables/skill-display-table';
import { SkillEffectTable } from './tables/skill-effect-table';

export type { SkillCfg } from './tables/skill-display-table';

/** Finds skills, and the effects and buffs that battle records refer to. */
export class SkillService {
  private readonly config = new SkillDisplayTable();
  private readonly effectConfig = new SkillEffectTable();
  private readonly effects = new Map<number, SkillEffect>();
  private readonly permanentAttrsById = new Map<number, readonly AttrDelta[]>();

  get keys() {
    return this.config.keys;
  }

  exists(id: number) {
    return this.config.contains(id);
  }

  cfg(id: number) {
    return this.config.cfg(id);
  }

  /** Returns null for an unknown skill: opponents can have a newer client. */
  tryCfg(id: number | null | undefined) {
    return this.config.tryCfg(id);
  }

  effectCfg(id: number) {
    return this.effectConfig.cfg(id);
  }

  /** Only passive skills have permanent bonuses. Ignores skills that only a newer client knows. */
  permanentAttrs(id: number): readonly AttrDelta[] {
    let attrs = this.permanentAttrsById.get(id);
    if (!attrs) {
      const isPassive = skillKindOf(id) === SkillType.passive && this.exists(id);
      const effects = isPassive ? this.effectConfig.getEffects(id) : [];
      attrs = effects.flatMap((effect) => (effect.type === EffectType.attr ? effect.delta : []));
      this.permanentAttrsById.set(id, attrs);
    }
    return attrs;
  }

  /** Accepts the id of an effect or of a buff. For a buff, returns the effect that applies it. */
  findEffect(effectId: number): SkillEffect | undefined {
    const known = this.effects.get(effectId);
    if (known) return known;
    const [skillId] = splitEffectId(effectId);
    if (!this.effectConfig.contains(skillId)) return undefined;
    for (const effect of this.effectCfg(skillId).flatten) {
      this.effects.set(effect.id!, effect);
      if (effect.type === EffectType.addBuff) this.effects.set(effect.cfg.id!, effect);
    }
    return this.effects.get(effectId);
  }

  /**
   * Returns null for an unknown buff. If the server has another version of the skill, the id can also belong to an
   * effect that isn't a buff.
   */
  tryFindBuff(buffId: number): BuffCfg | null {
    const effect = this.findEffect(buffId);
    return effect?.type === EffectType.addBuff ? effect.cfg : null;
  }

  findBuff(buffId: number): BuffCfg {
    const buff = this.tryFindBuff(buffId);
    if (!buff) throw new Error(`Effect ${buffId} is not a buff`);
    return buff;
  }
}
