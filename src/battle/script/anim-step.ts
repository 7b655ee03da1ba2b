import type { SpriteKind } from '../model/anim-layer';
import type { VfxType } from '../vfx/vfx-type';

/** The fighter or artifact that uses the skill, or the target of the current effect. */
export type StepSubject = 'actor' | 'target';

/** A step of the animation script of a skill. Skills share scripts, so steps are immutable. */
export type AnimStep =
  | { readonly type: 'audio'; readonly audio: string }
  /** Applies the results of the skill, such as damage. */
  | { readonly type: 'effect' }
  /** Plays `def` for all targets of the skill at the same time. */
  | { readonly type: 'foreach'; readonly def: AnimStep }
  | { readonly type: 'moveTo' }
  | { readonly type: 'moveBack' | 'scale' | 'shake' | 'strike'; readonly subject: StepSubject }
  | { readonly type: 'parallel'; readonly animations: readonly AnimStep[]; readonly waitAll: boolean }
  | { readonly type: 'sequential'; readonly animations: readonly AnimStep[] }
  | { readonly type: 'sleep'; readonly duration: number }
  | { readonly type: SpriteKind; readonly animType: VfxType };

export const audioStep = (file: string): AnimStep => ({ type: 'audio', audio: `skill/${file}` });
export const effectStep = (): AnimStep => ({ type: 'effect' });
export const foreachStep = (def: AnimStep): AnimStep => ({ type: 'foreach', def });
export const moveToStep = (): AnimStep => ({ type: 'moveTo' });
export const moveBackStep = (): AnimStep => ({ type: 'moveBack', subject: 'actor' });
export const scaleStep = (): AnimStep => ({ type: 'scale', subject: 'actor' });
export const strikeStep = (): AnimStep => ({ type: 'strike', subject: 'actor' });
export const shakeStep = (): AnimStep => ({ type: 'shake', subject: 'target' });
export const sleepStep = (duration: number): AnimStep => ({ type: 'sleep', duration });
export const sequenceSteps = (...animations: AnimStep[]): AnimStep => ({ type: 'sequential', animations });
export const allSteps = (...animations: AnimStep[]): AnimStep => ({
  type: 'parallel',
  animations,
  waitAll: true,
});
/** Runs the steps at the same time. The script continues as soon as one of them has finished. */
export const raceSteps = (...animations: AnimStep[]): AnimStep => ({
  type: 'parallel',
  animations,
  waitAll: false,
});

const spriteStep =
  (type: SpriteKind) =>
  (animType: VfxType): AnimStep => ({ type, animType });
export const fallStep = spriteStep('fall');
export const pillarStep = spriteStep('pillar');
export const prefabStep = spriteStep('prefab');
export const rayStep = spriteStep('ray');
export const travelStep = spriteStep('travel');
