/*
 * Checks with real painter processes and a temporary folder that 50 icons with the same file end
 * up as one picture.
 */
import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { paintAll } from './painters.mjs';

it('paints identical icons only once', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'icons-'));
  const icon = { file: join(folder, 'a.png'), cell: [8, 8], scene: { width: 8, height: 8, layers: [] } };
  try {
    await paintAll(Array.from({ length: 50 }, () => icon));
    // An exact match also proves that no `.part` file is left.
    expect(readdirSync(folder)).toEqual(['a.png']);
  } finally {
    rmSync(folder, { recursive: true });
  }
});
