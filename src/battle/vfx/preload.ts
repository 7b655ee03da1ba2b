/*
 * Walks the animation script of each fighter's skills, collects the image URLs of the sprites it
 * uses, and starts to load them and a font without waiting for either.
 */
import { resolve } from '@/core/container';
import { SkillService } from '@/skills/skill-service';
import type { BattleRole } from '../model/battle-role';
import type { AnimStep } from '../script/anim-step';
import { SkillAnimConfig } from '../script/skill-anim-config';
import { VfxSpriteConfig } from './vfx-sprites';
import type { VfxType } from './vfx-type';

/**
 * One step can have several of these properties, so the checks don't exclude each other. Nested
 * steps are searched at any depth.
 */
function* spritesOf(step: AnimStep): Generator<VfxType> {
  if ('animType' in step) yield step.animType;
  if ('def' in step) yield* spritesOf(step.def);
  if ('animations' in step) for (const child of step.animations) yield* spritesOf(child);
}

/** Loads the sprites for all skills of the fighters and the font for numbers, before the first hit. */
export function preloadBattleArt(roles: readonly BattleRole[]) {
  // Sprites that borrow a sheet share its URL, so the set requests that image only once.
  const urls = new Set<string>();
  for (const skillId of new Set(roles.flatMap((role) => role.skillIds))) {
    const animSet = resolve(SkillService).tryCfg(skillId)?.animSet;
    if (animSet == null) continue;
    for (const type of spritesOf(resolve(SkillAnimConfig).cfg(animSet).def))
      urls.add(resolve(VfxSpriteConfig).cfg(type).spriteSheet.url);
  }
  for (const url of urls) new Image().src = url;
  void document.fonts.load('1rem Number');
}
