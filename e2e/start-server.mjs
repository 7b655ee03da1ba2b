// Starts a server with the built client on a free port. Its saved data is deleted when the server stops.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

export async function startServer(root) {
  const data = mkdtempSync(join(tmpdir(), 'quarnveil-'));
  const port = await freePort();
  const args = ['tools/start.mjs', '--dist', '--port', port, '--data', data, '--seed', '1'];
  // Output is piped because readiness is read from it, while errors go straight to this process.
  const server = spawn(process.execPath, args, { cwd: root, stdio: ['ignore', 'pipe', 'inherit'] });
  process.once('exit', () => server.kill());
  // A server that `stop` ends with a signal reports the code null, so only a non-zero exit code
  // throws.
  server.on('exit', (code) => {
    if (code) throw new Error(`The server has stopped with code ${code}`);
  });
  await new Promise((ready) => {
    server.stdout.on('data', (text) => String(text).includes('runs at') && ready());
  });
  const stop = async () => {
    // The listener is registered before the kill so that the event can't be missed. The directory
    // is deleted only after the process has ended and can't write to it.
    const ended = once(server, 'exit');
    server.kill();
    await ended;
    rmSync(data, { recursive: true, force: true });
  };
  return { url: `http://localhost:${port}`, stop };
}

function freePort() {
  return new Promise((found) => {
    // Port 0 lets the system pick a free port. The probe must close first, or the server couldn't
    // bind it.
    const probe = createServer().listen(0, () => {
      const { port } = probe.address();
      probe.close(() => found(port));
    });
  });
}
