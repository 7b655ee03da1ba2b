import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { expect, test } from 'vitest';

test('of servers that start together one gets the world, also after the last one was killed', async () => {
  const folder = mkdtempSync(`${tmpdir()}/quarnveil-`);
  const code = `import { holdWorld } from '${new URL('hold-world.mjs', import.meta.url)}';
    console.log(await holdWorld(${JSON.stringify(folder)}, 'here'));`;
  // What the killed one leaves goes with the folder.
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
