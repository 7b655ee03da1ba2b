import { readFileSync, readdirSync } from 'node:fs';
import { expect, test } from 'vitest';
import { SOUND_TABLE } from '@/audio';

test('each sound in the table has an MP3 file with an Info header', () => {
  const folder = 'public/assets/sounds/';
  const files = readdirSync(folder, { recursive: true }).filter((file) => file.endsWith('.mp3'));
  expect(files.sort()).toEqual([...SOUND_TABLE.keys()].sort());
  // MP3 files start with silence. Browsers skip it only if the Info header contains its length.
  for (const { src } of SOUND_TABLE.values())
    expect([src, readFileSync(`public${src}`).toString('latin1', 21, 40)]).toEqual([
      src,
      expect.stringContaining('Info'),
    ]);
});
