import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { expect, test } from 'vitest';

test('a world is open in one server at a time, and free again when that was killed', async () => {
  const folder = mkdtempSync(`${tmpdir()}/quarnveil-`);
  const holding = (then) => [
    '--input-type=module',
    '-e',
    `import { holdWorld } from '${new URL('hold-world.mjs', import.meta.url)}';
    console.log(await holdWorld('${folder}', 'here')); ${then}`,
  ];
  const first = spawn(process.execPath, holding(''));
  await once(first.stdout, 'data');
  const next = () => String(spawnSync(process.execPath, holding('process.exit()')).stdout).trim();
  expect(next()).toBe('here');
  first.kill('SIGKILL');
  await once(first, 'exit');
  expect(next()).toBe('undefined');
  rmSync(folder, { recursive: true });
});
