import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { expect, test } from 'vitest';

test('of servers that start together one gets the world, which is free again when that was killed', async () => {
  const folder = mkdtempSync(`${tmpdir()}/quarnveil-`);
  const code = `import { holdWorld } from '${new URL('hold-world.mjs', import.meta.url)}';
    console.log(await holdWorld(${JSON.stringify(folder)}, 'here'));`;
  // What the killed one leaves goes with the folder.
  const env = { ...process.env, TMPDIR: folder };
  for (const refused of [2, 0]) {
    const starts = Array.from({ length: refused + 1 }, () =>
      spawn(process.execPath, ['--input-type=module', '-e', code], { env }),
    );
    const answers = await Promise.all(starts.map(({ stdout }) => once(stdout, 'data')));
    expect(answers.map((answer) => String(answer).trim()).sort()).toEqual([
      ...Array(refused).fill('here'),
      'undefined',
    ]);
    for (const start of starts) start.kill('SIGKILL');
    await Promise.all(starts.map((start) => start.exitCode ?? once(start, 'exit')));
  }
  rmSync(folder, { recursive: true });
});
