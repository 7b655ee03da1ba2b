/*
 * Builds skill scripts as trees of steps; nothing is played here. Each animation takes a sound
 * name without its extension and then sprites, whose role depends on their position. All of them
 * go through `withSkillSound`, which puts the audio step first in the sequence. They differ mainly
 * in how they nest the steps for each target and where they put `effectStep`.
 */
import type { VfxType } from '../vfx/vfx-type';
import {
  type AnimStep,
  allSteps,
  audioStep,
  effectStep,
  fallStep,
  foreachStep,
  moveBackStep,
  moveToStep,
  pillarStep,
  prefabStep,
  raceSteps,
  rayStep,
  scaleStep,
  sequenceSteps,
  shakeStep,
  sleepStep,
  strikeStep,
  travelStep,
} from './anim-step';

export type SkillAnimation = (sound: string, ...sprites: VfxType[]) => AnimStep;

const withSkillSound = (sound: string, ...steps: AnimStep[]) =>
  sequenceSteps(audioStep(`${sound}.mp3`), ...steps);

/**
 * One sprite becomes a plain step, several are shown one after another. Either way, they race with
 * a single shake.
 */
const hitOnTarget = (...sprites: VfxType[]) =>
  raceSteps(
    sprites.length === 1 ? prefabStep(sprites[0]!) : sequenceSteps(...sprites.map(prefabStep)),
    shakeStep(),
  );

/** Shows hits on all targets, without a projectile. */
export const burstAnim: SkillAnimation = (sound, ...hits) =>
  withSkillSound(sound, allSteps(scaleStep(), foreachStep(hitOnTarget(...hits)), effectStep()));

/**
 * `effectStep` comes after the whole group here, while `burstAnim` runs it beside the hits. The
 * `!` doesn't check anything, so the caller must pass both sprites.
 */
export const dropAnim: SkillAnimation = (sound, drop, hit) =>
  withSkillSound(
    sound,
    allSteps(scaleStep(), foreachStep(sequenceSteps(fallStep(drop!), hitOnTarget(hit!)))),
    effectStep(),
  );

/**
 * Like `dropAnim`, but the beam races with a sleep of 100 ms before the hit follows.
 */
export const pillarAnim: SkillAnimation = (sound, beam, hit) =>
  withSkillSound(
    sound,
    allSteps(
      scaleStep(),
      foreachStep(sequenceSteps(raceSteps(pillarStep(beam!), sleepStep(100)), hitOnTarget(hit!))),
    ),
    effectStep(),
  );

/**
 * Takes the step for the flight first, so that projectiles and rays share one script. The hits are
 * a second `foreachStep` after the first, not part of the same one, and `effectStep` starts along
 * with them.
 */
const rangedAnim =
  (flight: (sprite: VfxType) => AnimStep): SkillAnimation =>
  (sound, missile, hit) =>
    withSkillSound(
      sound,
      allSteps(
        scaleStep(),
        sequenceSteps(foreachStep(flight(missile!)), allSteps(foreachStep(hitOnTarget(hit!)), effectStep())),
      ),
    );

export const projectileAnim = rangedAnim(travelStep);
export const rayAnim = rangedAnim(rayStep);

const STRIKE_MS = 500;
const HIT_AFTER_SLASH_MS = 200;

/**
 * The hit sprite is optional. If given, it joins the strike group behind its own sleep of 200 ms.
 * The group also contains a sleep of 500 ms and races with another one of that length, before the
 * final `moveBackStep`.
 */
const closeCombatAnim =
  (slashStep: (sprite: VfxType) => AnimStep): SkillAnimation =>
  (sound, slash, hit) => {
    const steps = [sleepStep(STRIKE_MS), strikeStep(), slashStep(slash!), shakeStep()];
    if (hit !== undefined) steps.push(sequenceSteps(sleepStep(HIT_AFTER_SLASH_MS), prefabStep(hit)));
    return withSkillSound(
      sound,
      moveToStep(),
      allSteps(raceSteps(foreachStep(allSteps(...steps)), sleepStep(STRIKE_MS)), effectStep()),
      moveBackStep(),
    );
  };

export const meleeAnim = closeCombatAnim(prefabStep);
export const meleeDropAnim = closeCombatAnim(fallStep);
