import { ConfigTable } from '@/core/config-table';
import { enumValues } from '@/proto-enums/members';
import { AnimSet } from '@/skills/anim-set';
import { VfxType } from '../vfx/vfx-type';
import { type AnimStep, prefabStep } from './anim-step';
import { SKILL_ANIM_ROWS } from './skill-anim-rows';

interface SkillAnim {
  type: AnimSet;
  /** The minimum duration of the skill, in ms at normal speed. */
  duration: number;
  def: AnimStep;
}

const SKILL_MS = 1500;

/** The animation script for each `AnimSet`. The scripts for buffs only show one sprite. */
export class SkillAnimConfig extends ConfigTable<AnimSet, SkillAnim> {
  protected createKeys() {
    return [...enumValues(AnimSet)];
  }

  protected createConfig(type: AnimSet): SkillAnim {
    const name = AnimSet[type] as keyof typeof AnimSet;
    if (!(name in SKILL_ANIM_ROWS))
      return { type, duration: 0, def: prefabStep(VfxType[name as keyof typeof VfxType]) };
    const [animation, sound, ...sprites] = SKILL_ANIM_ROWS[name as keyof typeof SKILL_ANIM_ROWS];
    return { type, duration: SKILL_MS, def: animation(sound, ...sprites) };
  }
}
