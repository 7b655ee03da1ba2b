import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { realpathSync, rmSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { setTimeout as sleep } from 'node:timers/promises';

/**
 * Two servers on one world would overwrite each other's changes. The first one holds a socket, which the system closes
 * with the process however that ends; others hear from it where the world is open already.
 */
export async function holdWorld(folder, address) {
  const name = createHash('sha256').update(realpathSync(folder)).digest('hex').slice(0, 16);
  const path = `${tmpdir()}/quarnveil-${name}.sock`;
  const holder = await askHolder(path);
  if (holder) return holder;
  // A server that was killed leaves the file of its socket.
  rmSync(path, { force: true });
  await once(createServer((socket) => socket.end(address)).listen(path), 'listening');
  process.on('exit', () => rmSync(path, { force: true }));
}

async function askHolder(path) {
  const socket = connect(path);
  try {
    await once(socket, 'connect');
  } catch {
    return undefined;
  }
  const answer = once(socket, 'data').then(String);
  return Promise.race([answer, sleep(1000, 'an address that does not answer')]);
}
