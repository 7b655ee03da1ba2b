import { ConfigTable } from '@/core/config-table';
import type { SkillEffect, SkillEffectCfg } from '../effect-nodes';
import { flattenSkillEffects } from '../effects/flatten-skill-effects';
import { skillEffectRows } from './skill-effect-rows';

/** Creates the effects of a skill from its values. Each call must return new objects, because they get ids later. */
export type SkillBuilder = (...args: number[]) => SkillEffect[];
/** If `builder` is a number, it is the id of another skill, whose builder is used. */
export type SkillEffectRow = readonly [args: readonly number[], builder: SkillBuilder | number];

export class SkillEffectTable extends ConfigTable<number, SkillEffectCfg> {
  constructor(private readonly definitions: ReadonlyMap<number, SkillEffectRow> = skillEffectRows()) {
    super();
  }

  protected createKeys() {
    return [...this.definitions.keys()];
  }

  getEffects(id: number): SkillEffect[] {
    const row = this.definitions.get(id);
    if (!row) throw new Error(`skill effect config not found: ${id}`);
    const [args, builder] = row;
    if (typeof builder === 'function') return builder(...args);

    const refer = this.definitions.get(builder);
    if (!refer) throw new Error(`skill effect refer not found: ${builder} (from ${id})`);
    if (typeof refer[1] !== 'function') {
      throw new Error(`refer[1] is not a function: ${JSON.stringify(refer[1])}`);
    }
    return refer[1](...args);
  }

  protected createConfig(id: number): SkillEffectCfg {
    const effects = this.getEffects(id);
    return { id, args: this.definitions.get(id)![0], effects, flatten: flattenSkillEffects(id, effects) };
  }
}
