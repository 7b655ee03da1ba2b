import type { SpriteKind } from '../model/anim-layer';
import type { VfxType } from '../vfx/vfx-type';

/** The actor, or the role that the present effect reaches. */
export type StepSubject = 'actor' | 'target';

/** One node of the script by which a skill is shown. Scripts are shared and never change. */
export type AnimStep =
  | { readonly type: 'audio'; readonly audio: string }
  /** The skill's results take effect. */
  | { readonly type: 'effect' }
  /** Once for each role that the skill reaches, all at the same time. */
  | { readonly type: 'foreach'; readonly def: AnimStep }
  | { readonly type: 'moveTo' }
  | { readonly type: 'moveBack' | 'scale' | 'shake' | 'strike'; readonly subject: StepSubject }
  | { readonly type: 'parallel'; readonly animations: readonly AnimStep[]; readonly waitAll: boolean }
  | { readonly type: 'sequential'; readonly animations: readonly AnimStep[] }
  | { readonly type: 'sleep'; readonly duration: number }
  | { readonly type: SpriteKind; readonly animType: VfxType };

/** A file of the skill sounds. */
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
/** Done when all are. */
export const allSteps = (...animations: AnimStep[]): AnimStep => ({
  type: 'parallel',
  animations,
  waitAll: true,
});
/** Done with the first; the others run on. */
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
/** From the actor to its target. */
export const rayStep = spriteStep('ray');
export const travelStep = spriteStep('travel');
