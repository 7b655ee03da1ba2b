import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { expect, test } from 'vitest';

test('lets only one of several servers use a world, even after a killed server', async () => {
  const folder = mkdtempSync(`${tmpdir()}/quarnveil-`);
  const code = `import { holdWorld } from '${new URL('hold-world.mjs', import.meta.url)}';
    console.log(await holdWorld(${JSON.stringify(folder)}, 'here'));`;
  // Puts the socket files into this folder, so that they are deleted with it.
  const env = { ...process.env, TMPDIR: folder };
  for (let round = 0; round < 2; round++) {
    const starts = [1, 2, 3].map(() => spawn(process.execPath, ['--input-type=module', '-e', code], { env }));
    const answers = await Promise.all(starts.map(({ stdout }) => once(stdout, 'data')));
    expect(answers.map((answer) => String(answer).trim()).sort()).toEqual(['here', 'here', 'undefined']);
    for (const start of starts) start.kill('SIGKILL');
    await Promise.all(starts.map((start) => start.exitCode ?? once(start, 'exit')));
  }
  rmSync(folder, { recursive: true });
});
