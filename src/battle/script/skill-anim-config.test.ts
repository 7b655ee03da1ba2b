/*
 * Checks the animation table as a whole and pins the scripts of four sets. Both tests walk the
 * tree of steps recursively: one collects sounds and looks up sprites, the other flattens the tree
 * into names.
 */
import { expect, it } from 'vitest';
import { SOUND_TABLE } from '@/audio';
import { resolve } from '@/core/container';
import { AnimSet } from '@/skills/anim-set';
import { VfxSpriteConfig } from '../vfx/vfx-sprites';
import { VfxType } from '../vfx/vfx-type';
import type { AnimStep } from './anim-step';
import { SkillAnimConfig } from './skill-anim-config';

const table = resolve(SkillAnimConfig);

/**
 * Goes depth first: a group gives the names of its children, a step with a `def` those of its
 * inner step, and a leaf its sprite's enum name or else its own type. The nesting is lost, so the
 * lists below show order, not which steps run together.
 */
function stepNames(step: AnimStep): string[] {
  if ('animations' in step) return step.animations.flatMap(stepNames);
  if ('def' in step) return stepNames(step.def);
  return ['animType' in step ? VfxType[step.animType]! : step.type];
}

it('has a script for every animation set, with existing sounds and sprite sheets', () => {
  const sounds = new Set<string>();
  const visit = (step: AnimStep) => {
    if (step.type === 'audio') sounds.add(step.audio);
    // The result is dropped: the lookup itself is the check, and it fails the test by throwing.
    if ('animType' in step) resolve(VfxSpriteConfig).cfg(step.animType);
    if ('animations' in step) step.animations.forEach(visit);
    if ('def' in step) visit(step.def);
  };
  for (const { def } of table.cfgs) visit(def);
  // Comparing the missing names with an empty list makes a failure print them.
  expect([...sounds].filter((sound) => !SOUND_TABLE.has(sound))).toEqual([]);
});

// In `skillMeleeCrash`, the first `sleep` is part of the strike group, and the second is the one
// which that group races against.
it.each([
  ['buffStun', 0, ['buffStun']],
  [
    'skillMeleeCrash',
    1500,
    ['audio', 'moveTo', 'sleep', 'strike', 'meleeGoldStab', 'shake', 'sleep', 'effect', 'moveBack'],
  ],
  ['skillExplosiveScytheBlade', 1500, ['audio', 'scale', 'meleeGoldEdge', 'hitFootGold3', 'shake', 'effect']],
  [
    'skillFallThunder',
    1500,
    ['audio', 'scale', 'rayThunder2', 'sleep', 'hitFootThunder1', 'shake', 'effect'],
  ],
] as const)('the animation %s has the expected duration and steps', (name, duration, steps) => {
  const cfg = table.cfg(AnimSet[name]);
  expect(cfg.duration).toBe(duration);
  expect(stepNames(cfg.def)).toEqual(steps);
});
