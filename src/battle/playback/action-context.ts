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

/** Results that show a skill. */
export type CastResult = EffectAnimResultPb | EffectArtifactSkillResultPb | EffectSkillResultPb;

type Aimed = Partial<
  Pick<EffectDamageResultPb, 'roleId' | 'direct' | 'effectId'> & Pick<EffectArtifactSkillResultPb, 'party'>
>;
export const aimOf = (result: EffectResultPb) => result as Aimed;

/** What the script of one skill knows: the actor, and the role that the present effect reaches. */
export class BattleActionContext {
  constructor(
    readonly host: BattlePlaybackHost,
    readonly result: CastResult,
    readonly speed: SpeedFn,
    /** Lets the skill's results take effect. */
    readonly playNestedEffects: () => Promise<void>,
    /** The main one first; a branch for a role has one of its own. */
    private readonly effect = mainEffect(result),
  ) {}

  withEffect(effect: EffectResultPb) {
    return new BattleActionContext(this.host, this.result, this.speed, this.playNestedEffects, effect);
  }

  get effects(): readonly EffectResultPb[] {
    return this.result.results ?? [];
  }

  /** None when the fight has no figure of that id. */
  select(subject: StepSubject): BattleRole | BattleArtifact | undefined {
    const { host, result, effect } = this;
    if (subject === 'actor')
      return result instanceof EffectArtifactSkillResultPb
        ? host.findArtifact(result.party)
        : host.findRole(result.actorId);
    const { roleId, party } = aimOf(effect ?? {});
    if (roleId != null) return host.findRole(roleId);
    if (party != null) return host.findArtifact(party);
    throw new Error('roleId is not in effect');
  }
}

const mainEffect = ({ results }: CastResult): EffectResultPb | undefined =>
  results?.find((result) => aimOf(result).direct) ?? results?.[0];
