import {
  type EffectAnimResultPb,
  EffectArtifactSkillResultPb,
  type EffectDamageResultPb,
  type EffectResultPb,
  type EffectSkillResultPb,
} from '@/alias/effect-results';
import type { SpeedFn } from '../model/anim-layer';
import type { BattleArtifact } from '../model/battle-artifact';
import type { BattleRole } from '../model/battle-role';
import type { StepSubject } from '../script/anim-step';
import type { BattlePlaybackHost } from './playback-host';

/** The results that are shown with a skill animation. */
export type CastResult = EffectAnimResultPb | EffectArtifactSkillResultPb | EffectSkillResultPb;

type Targeted = Partial<
  Pick<EffectDamageResultPb, 'roleId' | 'direct' | 'effectId'> & Pick<EffectArtifactSkillResultPb, 'party'>
>;
export const asTargeted = (result: EffectResultPb) => result as Targeted;

/** Gives an animation script access to its skill and the fighters. */
export class BattleActionContext {
  constructor(
    readonly host: BattlePlaybackHost,
    readonly result: CastResult,
    readonly speed: SpeedFn,
    /** Applies the nested results of the skill, such as damage and buffs. */
    readonly playNestedEffects: () => Promise<void>,
    /** The effect that determines the target. Default: the main effect of the skill. */
    private readonly effect = mainEffect(result),
  ) {}

  withEffect(effect: EffectResultPb) {
    return new BattleActionContext(this.host, this.result, this.speed, this.playNestedEffects, effect);
  }

  get effects(): readonly EffectResultPb[] {
    return this.result.results ?? [];
  }

  select(subject: StepSubject): BattleRole | BattleArtifact | undefined {
    const { host, result, effect } = this;
    if (subject === 'actor')
      return result instanceof EffectArtifactSkillResultPb
        ? host.findArtifact(result.party)
        : host.findRole(result.actorId);
    const { roleId, party } = asTargeted(effect ?? {});
    if (roleId != null) return host.findRole(roleId);
    if (party != null) return host.findArtifact(party);
    throw new Error('roleId is not in effect');
  }
}

const mainEffect = ({ results }: CastResult): EffectResultPb | undefined =>
  results?.find((result) => asTargeted(result).direct) ?? results?.[0];
