/*
 * Plays the animation script of a skill by walking through its tree of steps. Simple steps play a
 * sound, apply the nested effects, wait, move a card or draw a sprite, while the others call
 * `runAnimScript` again for their children. The context is handed down on the way and supplies the
 * fighters, the speed and the check for an abort. For `foreach`, each hit gets its own context, so
 * that its steps find their own target.
 */
import { EffectDamageResultPb, type EffectResultPb } from '@/alias/effect-results';
import { playSound } from '@/audio';
import { resolve } from '@/core/container';
import { prefersLessMotion } from '@/core/device-class';
import { sleep } from '@/core/timing';
import { BattleParty, EffectType } from '@/proto-enums';
import { SkillService } from '@/skills/skill-service';
import { type SpriteKind, globalAnimLayer } from '../model/anim-layer';
import { BattleArtifact } from '../model/battle-artifact';
import type { BattleRole } from '../model/battle-role';
import { type BattleActionContext, asTargeted } from '../playback/action-context';
import type { VfxType } from '../vfx/vfx-type';
import type { AnimStep, StepSubject } from './anim-step';
import { approach } from './approach';
import { isMirrored, isRightToLeft, moveCard, shakeCard } from './move-card';

type Subject = BattleRole | BattleArtifact;

const ATTACK_MOVE_PX = 28;

function playAttackMove(subject: Subject, { host, speed }: BattleActionContext) {
  if (host.mode === 'decorative') {
    // Positive values move to the right. In left-to-right languages, defenders thus move by -28 px
    // and attackers by 28 px; right-to-left languages swap this.
    const distance =
      (subject.party === BattleParty.DEF) === isRightToLeft() ? ATTACK_MOVE_PX : -ATTACK_MOVE_PX;
    return moveCard(
      subject,
      speed,
      { x: [0, distance, 0] },
      { duration: 450, times: [0, 0.45, 1], easing: 'ease-in-out' },
    );
  }
  const scale = subject instanceof BattleArtifact ? 1.45 : 1.3;
  // Cards in the top formation dip down and the others rise, so both move towards the middle, and
  // the last frame puts them back.
  return moveCard(
    subject,
    speed,
    { scale: [1, scale, 1], y: [0, subject.top ? 20 : -20, 0] },
    { duration: 500, easing: 'ease-in-out' },
  );
}

function isAnimated(effectId: number) {
  // An effect that isn't found counts as not animated.
  const node = resolve(SkillService).findEffect(effectId);
  return node?.type === EffectType.damage && node.anim;
}

/** Returns only one hit per target, so that the animation isn't repeated on it. */
function firstAnimatedHits({ effects }: BattleActionContext): EffectResultPb[] {
  const first = new Map<number, EffectResultPb>();
  for (const effect of effects) {
    const { effectId, roleId, direct } = asTargeted(effect);
    // Compares `roleId` with null, because 0 would otherwise be skipped like a missing id.
    if (!effectId || roleId == null || first.has(roleId)) continue;
    // Don't look for direct hits in the skill table, because the server's ids can differ.
    const isDirectHit = effect instanceof EffectDamageResultPb && direct;
    // An effect without animation isn't remembered, so a later hit on the same target can still be
    // chosen.
    if (isDirectHit || isAnimated(effectId)) first.set(roleId, effect);
  }
  return [...first.values()];
}

function playSprite(type: SpriteKind, animType: VfxType, context: BattleActionContext) {
  const { speed } = context;
  const actor = context.select('actor');
  const target = find(context, 'target');
  if (type === 'prefab') {
    // Without an actor, the sprite is oriented as for a fighter without `flip`.
    const flip = isMirrored(actor?.flip ?? false);
    return target.anim.createAnim(type, speed, { animType, subject: target, flip }).done;
  }
  // Rays and travelling sprites need both ends, the other kinds only the target. All of them are
  // drawn on the global layer, whereas a prefab belongs to the layer of its target.
  const ends = type === 'ray' || type === 'travel' ? { actor, target } : { subject: target };
  return globalAnimLayer.createAnim(type, speed, { animType, ...ends }).done;
}

/**
 * For steps that can't run without their fighter: the error rejects the whole script.
 */
function find(context: BattleActionContext, subject: StepSubject) {
  const found = context.select(subject);
  if (!found) throw new Error(`The fight has no ${subject} for this effect`);
  return found;
}

/** These steps also run if the player wants less motion. */
const STEPS_WITHOUT_MOTION: ReadonlySet<AnimStep['type']> = new Set<AnimStep['type']>([
  'audio',
  'effect',
  'foreach',
  'parallel',
  'sequential',
  'sleep',
]);

export async function runAnimScript(context: BattleActionContext, step: AnimStep): Promise<void> {
  const { host, speed } = context;
  // Checked before each step, so after an abort the rest of a sequence returns at once. A step
  // that is already running isn't interrupted here.
  if (host.shouldAbortEffects()) return;
  // Containers pass this check, and their children are then checked one by one, so sounds and
  // results remain.
  if (prefersLessMotion() && !STEPS_WITHOUT_MOTION.has(step.type)) return;
  const run = (child: AnimStep) => runAnimScript(context, child);
  switch (step.type) {
    case 'audio':
      return playSound(step.audio);
    case 'effect':
      return context.playNestedEffects();
    case 'foreach':
      // Without any animated hit, this resolves immediately.
      await Promise.all(
        firstAnimatedHits(context).map((effect) => runAnimScript(context.withEffect(effect), step.def)),
      );
      return;
    case 'sequential':
      for (const child of step.animations) await run(child);
      return;
    case 'parallel': {
      // Starts all children before waiting for any.
      const running = step.animations.map(run);
      // The slower children of a race keep running while the script goes on. A race needs at least
      // one child, because `Promise.race([])` never settles.
      await (step.waitAll ? Promise.all(running) : Promise.race(running));
      return;
    }
    case 'sleep':
      // The speed is read once at the start: 300 ms at speed 2 become 150 ms, and a later change
      // doesn't affect this wait.
      return sleep(step.duration / speed());
    case 'moveTo':
      return approach(find(context, 'actor'), find(context, 'target'), speed);
    case 'moveBack':
      // Offsets are relative to the card's own place, so zeros bring it home and also undo the
      // raised `zIndex` from `approach`.
      return moveCard(
        find(context, step.subject),
        speed,
        { rotate: 0, x: 0, y: 0, zIndex: 0 },
        { duration: 250, easing: 'ease-out' },
      );
    case 'scale':
      return playAttackMove(find(context, step.subject), context);
    case 'shake':
      return shakeCard(find(context, step.subject), speed);
    case 'strike':
      return moveCard(
        find(context, step.subject),
        speed,
        { rotate: [0, 30, 0] },
        { duration: 400, easing: 'ease-in-out' },
      );
    default:
      return playSprite(step.type, step.animType, context);
  }
}
