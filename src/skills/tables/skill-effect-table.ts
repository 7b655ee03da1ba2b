import { ConfigTable } from '@/core/config-table';
import type { SkillEffect, SkillEffectCfg } from '../effect-nodes';
import { flattenSkillEffects } from '../effects/passes';
import { skillEffectRows } from './skill-effect-rows';

/** What a skill does with its numbers. Every call gives new nodes. */
export type SkillBuilder = (...args: number[]) => SkillEffect[];
/** The second is the id of a skill that does the same with other numbers. */
export type SkillEffectRow = readonly [args: readonly number[], builder: SkillBuilder | number];

/** What every skill does. */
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
