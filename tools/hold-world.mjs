import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { realpathSync, statSync } from 'node:fs';
import { unlink } from 'node:fs/promises';
import { connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { text } from 'node:stream/consumers';
import { setTimeout as sleep } from 'node:timers/promises';

/**
 * Two servers on one world would overwrite each other's changes. The first one holds a socket, which the system closes
 * with the process however that ends; others hear from it where the world is open already.
 */
export async function holdWorld(folder, address) {
  const name = createHash('sha256').update(realpathSync.native(folder)).digest('hex').slice(0, 16);
  const path = socketPath(`quarnveil-${name}`);
  // Whoever asks may be gone before the answer.
  const server = createServer((socket) => socket.on('error', () => {}).end(address));
  let dead;
  for (;;) {
    try {
      await once(server.listen(path), 'listening');
      // Takes the file of the socket away.
      process.on('exit', () => server.close());
      return undefined;
    } catch (error) {
      if (error.code !== 'EADDRINUSE') throw error;
    }
    try {
      const holder = await text(connect({ path, signal: AbortSignal.timeout(1000) }));
      if (holder) return holder;
    } catch ({ code }) {
      if (code === 'ENOENT') continue;
      if (code !== 'ECONNREFUSED') return 'an address that does not answer';
      // Where a socket is a file, a server that was killed leaves it. Found dead twice, it is none that another start
      // has just made, nor makes just now: each start looks again at a moment of its own.
      const madeAt = path[0] !== '\0' && statSync(path, { throwIfNoEntry: false })?.mtimeMs;
      if (madeAt && madeAt === dead) await unlink(path).catch(() => {});
      else await sleep(Math.random() * 200);
      dead = madeAt;
    }
  }
}

/** Linux and Windows have names that go with the process, in place of files. */
function socketPath(name) {
  if (process.platform === 'linux') return `\0${name}`;
  return process.platform === 'win32' ? `\\\\.\\pipe\\${name}` : `${tmpdir()}/${name}.sock`;
}
