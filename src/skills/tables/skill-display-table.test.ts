import { expect, it } from 'vitest';
import { SkillType } from '@/proto-enums';
import { AnimSet } from '../anim-set';
import { SkillDisplayTable } from './skill-display-table';

const table = new SkillDisplayTable();
const { artifact, basic, active, passive } = SkillType;

it('contains every skill of heroes, artifacts and basic attacks', () => {
  expect([table.keys.length, table.minKey, table.maxKey]).toEqual([1466, 10_100, 650_243]);
  const count = (type: SkillType) => table.cfgs.filter((cfg) => cfg.type === type).length;
  expect([artifact, basic, active, passive].map(count)).toEqual([155, 54, 331, 926]);
  expect(new Set(table.cfgs.map(({ icon }) => icon)).size).toBe(505);
  const missing = [10_531, 20_000, 20_055, 120_241, 650_244];
  expect(missing.filter((id) => table.contains(id))).toEqual([]);
  for (const id of missing) expect(() => table.cfg(id)).toThrow(`${id}`);
});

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
])('%i', (id, type, energy, icon, animSet) => {
  expect(table.cfg(id)).toEqual({ id, type, energy, icon, animSet });
});
