import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { realpathSync, statSync } from 'node:fs';
import { unlink } from 'node:fs/promises';
import { connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { text } from 'node:stream/consumers';
import { setTimeout as sleep } from 'node:timers/promises';

/**
 * Prevents two servers from using the same world, because they would overwrite each other's changes. The first server
 * listens on a socket, which the operating system closes when the process ends, even after a crash. Returns undefined
 * to the first server, and the address of the first server to all others.
 */
export async function lockWorld(folder, address) {
  const name = createHash('sha256').update(realpathSync.native(folder)).digest('hex').slice(0, 16);
  const path = socketPath(`quarnveil-${name}`);
  // Ignore errors: another game server can disconnect before it receives the address.
  const server = createServer((socket) => socket.on('error', () => {}).end(address));
  let refusedSince;
  for (;;) {
    try {
      await once(server.listen(path), 'listening');
      // On macOS, the socket is a file. Closing the server deletes it.
      process.on('exit', () => server.close());
      return undefined;
    } catch (error) {
      if (error.code !== 'EADDRINUSE') throw error;
    }
    try {
      const ownerAddress = await text(connect({ path, signal: AbortSignal.timeout(1000) }));
      if (ownerAddress) return ownerAddress;
    } catch ({ code }) {
      if (code === 'ENOENT') continue;
      if (code !== 'ECONNREFUSED') return 'an address that does not respond';
      // On macOS, the socket file of a killed server remains and refuses connections. A server that is just starting
      // can also refuse them, so delete the file only after the second refusal. The random pause prevents servers that
      // start at the same time from deleting each other's files.
      const createdAt = path[0] !== '\0' && statSync(path, { throwIfNoEntry: false })?.mtimeMs;
      if (createdAt && createdAt === refusedSince) await unlink(path).catch(() => {});
      else await sleep(Math.random() * 200);
      refusedSince = createdAt;
    }
  }
}

/** On Linux and Windows, the socket has a name that disappears with the process. Other systems need a file. */
function socketPath(name) {
  if (process.platform === 'linux') return `\0${name}`;
  return process.platform === 'win32' ? `\\\\.\\pipe\\${name}` : `${tmpdir()}/${name}.sock`;
}
