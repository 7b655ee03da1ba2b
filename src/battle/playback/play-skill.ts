import { EffectAnimResultPb, EffectArtifactSkillResultPb } from '@/alias/effect-results';
import { resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { sleep } from '@/core/timing';
import { AnimSet } from '@/skills/anim-set';
import { SkillService } from '@/skills/skill-service';
import type { SpeedFn } from '../model/anim-layer';
import { runAnimScript } from '../script/run-anim-script';
import { SkillAnimConfig } from '../script/skill-anim-config';
import { BattleActionContext, type CastResult } from './action-context';
import type { BattlePlaybackHost } from './playback-host';

const ARTIFACT_SKILL_MS = 1800;
/** An additional action, such as a counterattack, starts this long after the skill that triggers it. */
const ANIM_EFFECT_DELAY_MS = 900;

const DURATION_AFTER_SKIP = { share: 0.3, min: 220, max: 700 };

/** Plays the animation script of a skill. The script also applies the results of the skill, such as damage. */
export async function playSkillResult(
  host: BattlePlaybackHost,
  result: CastResult,
  speed: SpeedFn,
  playNestedEffects: () => Promise<void>,
): Promise<void> {
  const animSet = resolve(SkillService).tryCfg(result.cfgId)?.animSet;
  if (animSet == null) return playNestedEffects();

  const { duration: setDuration, def } = resolve(SkillAnimConfig).cfg(animSet);
  const byArtifact = result instanceof EffectArtifactSkillResultPb;
  const hasAnimEffect = result.results?.some((child) => child instanceof EffectAnimResultPb);
  const duration =
    (byArtifact ? ARTIFACT_SKILL_MS : setDuration) + (hasAnimEffect ? ANIM_EFFECT_DELAY_MS : 0);

  if (!host.shouldPlayAnim()) {
    await playNestedEffects();
    const { share, min, max } = DURATION_AFTER_SKIP;
    return sleep(Math.min(Math.max(share * duration, min), max) / speed());
  }
  if (host.shouldAbortEffects()) return;
  try {
    if (result instanceof EffectAnimResultPb) await sleep(ANIM_EFFECT_DELAY_MS / speed());
    if (host.shouldAbortEffects()) return;
    host.setHighlightRoleId(byArtifact ? null : (result.actorId ?? null));
    const startedAt = performance.now();
    let nested: Promise<void> | undefined;
    const playNestedOnce = () => (nested ??= playNestedEffects());
    const context = new BattleActionContext(host, result, speed, playNestedOnce);
    try {
      if (context.effects.length) await runAnimScript(context, def);
    } catch (error) {
      // For example, the animation needs a target, but the server's skill has none. Continue the battle without it.
      logger.warn('The animation of a skill failed', error);
      await playNestedOnce();
    }
    if (host.shouldAbortEffects()) return;
    const remaining = duration / speed() - (performance.now() - startedAt);
    logger.debug(`Wait ${remaining}, animation: ${AnimSet[animSet]}`);
    if (remaining > 0) await sleep(remaining);
  } finally {
    host.setHighlightRoleId(null);
  }
}
