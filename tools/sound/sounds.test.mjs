import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { SOUND_TABLE } from '@/audio';

test('every sound of the table has its file, which tells players where it starts', () => {
  expect(SOUND_TABLE.size).toBe(62);
  for (const { src } of SOUND_TABLE.values())
    expect([src, readFileSync(`public${src}`).toString('latin1', 21, 40)]).toEqual([
      src,
      expect.stringContaining('Info'),
    ]);
});
