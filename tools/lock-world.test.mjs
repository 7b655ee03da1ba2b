import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { expect, test } from 'vitest';

test('lets only one of several servers use a world, even if the previous server was killed', async () => {
  const folder = mkdtempSync(`${tmpdir()}/quarnveil-`);
  const code = `import { lockWorld } from '${new URL('lock-world.mjs', import.meta.url)}';
    console.log(await lockWorld(${JSON.stringify(folder)}, 'here'));`;
  // Puts the socket files into this folder, so that they are deleted with it.
  const env = { ...process.env, TMPDIR: folder };
  for (let round = 0; round < 2; round++) {
    const servers = [1, 2, 3].map(() =>
      spawn(process.execPath, ['--input-type=module', '-e', code], { env }),
    );
    const addresses = await Promise.all(servers.map(({ stdout }) => once(stdout, 'data')));
    expect(addresses.map((address) => String(address).trim()).sort()).toEqual(['here', 'here', 'undefined']);
    for (const server of servers) server.kill('SIGKILL');
    await Promise.all(servers.map((server) => server.exitCode ?? once(server, 'exit')));
  }
  rmSync(folder, { recursive: true });
});
