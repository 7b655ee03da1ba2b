/*
 * Checks the table of displayed skills: which ids exist, and which type, energy, icon and
 * animations they have. The cases sit mostly at the edges of the id ranges.
 */
import { expect, it } from 'vitest';
import { SkillType } from '@/proto-enums';
import { AnimSet } from '../anim-set';
import { skillIdWithoutLevel } from '../skill-ids';
import { SkillDisplayTable } from './skill-display-table';

const table = new SkillDisplayTable();
const { artifact, basic, active, passive } = SkillType;
/**
 * Dividing by 100 leaves the hero's base id: 510011 gives 5100, and 5100 % 1000 is 100, so it is a
 * dummy. Skill 110712 gives 1107 and then 107, so it isn't.
 */
const isTrainingDummy = (id: number) => Math.floor(id / 100) % 1000 === 100;

it('has an icon for each skill of a hero, the same at all levels', () => {
  // Leave out the training dummies: several of them have the same icons.
  const skills = table.cfgs.filter(({ id }) => id > 100_000 && !isTrainingDummy(id));
  // Skills 110711 and 110712 both become 11071 and count once.
  const slots = new Set(skills.map(({ id }) => skillIdWithoutLevel(id)));
  // An icon shared by two slots would lower the first count, and an icon that differs by level
  // would raise it.
  expect(new Set(skills.map(({ icon }) => icon)).size).toBe(slots.size);
});

// Artifact tiers end at 30, so 10531 is one too high. Skill 120242 exists, but its slot has no
// level 1.
it.each([10_531, 20_000, 120_241, 650_244])('has no skill %i', (id) => {
  expect(table.contains(id)).toBe(false);
  expect(() => table.cfg(id)).toThrow(`${id}`);
});

// Passive skills have null animations, and 510011 shares its icon with 110011.
it.each([
  [10_100, artifact, 100, 'skill-1001', AnimSet.skillRangedThunderOrb2],
  [10_530, artifact, 100, 'skill-1005', AnimSet.skillRangedThunderOrb2],
  [20_001, basic, 0, 'skill-basic', AnimSet.skillMeleeCrash],
  [110_011, active, 100, 'skill-11001', AnimSet.skillMeleeGoldSlab],
  [110_021, passive, 0, 'skill-11002', null],
  [110_712, active, 100, 'skill-11071', AnimSet.skillRangedIceOrb],
  [120_242, passive, 0, 'skill-12024', null],
  [510_011, active, 100, 'skill-11001', AnimSet.skillMeleeGoldSlab],
  [650_243, passive, 0, 'skill-65024', null],
])('skill %i has the expected type, energy, icon and animations', (id, type, energy, icon, animSet) => {
  expect(table.cfg(id)).toEqual({ id, type, energy, icon, animSet });
});
