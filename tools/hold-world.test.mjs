import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { expect, test } from 'vitest';

test('of servers that start together one gets the world, which is free again when that was killed', async () => {
  const folder = mkdtempSync(`${tmpdir()}/quarnveil-`);
  const holding = (then) => [
    '--input-type=module',
    '-e',
    `import { holdWorld } from '${new URL('hold-world.mjs', import.meta.url)}';
    console.log(await holdWorld(${JSON.stringify(folder)}, 'here')); ${then}`,
  ];
  const starts = [1, 2, 3].map(() => spawn(process.execPath, holding('')));
  const answers = await Promise.all(starts.map(({ stdout }) => once(stdout, 'data')));
  expect(answers.map((answer) => String(answer).trim()).sort()).toEqual(['here', 'here', 'undefined']);
  for (const start of starts) start.kill('SIGKILL');
  await Promise.all(starts.map((start) => start.exitCode ?? once(start, 'exit')));
  const next = spawnSync(process.execPath, holding('process.exit()'));
  expect(String(next.stdout).trim()).toBe('undefined');
  rmSync(folder, { recursive: true });
});
