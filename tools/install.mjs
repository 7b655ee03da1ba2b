// Installs the packages when they are missing or older than the lock file, so that a fresh
// checkout needs no step of its own. Uses nothing but Node itself.
import { spawnSync } from 'node:child_process';
import { existsSync, lstatSync, statSync, utimesSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

export function installPackages() {
  // A linked folder belongs to another checkout, which an install would empty.
  if (lstatSync(`${root}node_modules`, { throwIfNoEntry: false })?.isSymbolicLink()) return;
  const marker = `${root}node_modules/.package-lock.json`;
  if (existsSync(marker) && statSync(marker).mtimeMs >= statSync(`${root}package-lock.json`).mtimeMs) return;
  console.log('Installing packages ...');
  // Also where the environment says "production", in which npm would leave out what builds the client.
  run('npm ci --include=dev --no-audit --no-fund');
  const now = new Date();
  if (existsSync(marker)) utimesSync(marker, now, now);
}

/** Runs a command in the project folder; a failure ends this process with the command's own code. */
export function run(command) {
  // Windows finds npm and npx by a shell only.
  const { status } = spawnSync(command, { cwd: root, stdio: 'inherit', shell: true });
  if (status !== 0) process.exit(status ?? 1);
}
