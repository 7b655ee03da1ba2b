// Installs the packages if they are missing or older than the lock file, so that `npm start` works in a fresh checkout.
// This file can only import modules of Node.js.
import { spawnSync } from 'node:child_process';
import { existsSync, lstatSync, statSync, utimesSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

export function installPackages() {
  // If `node_modules` is a link, it belongs to another checkout, and npm would delete its contents.
  if (lstatSync(`${root}node_modules`, { throwIfNoEntry: false })?.isSymbolicLink()) return;
  const marker = `${root}node_modules/.package-lock.json`;
  if (existsSync(marker) && statSync(marker).mtimeMs >= statSync(`${root}package-lock.json`).mtimeMs) return;
  console.log('Installing packages ...');
  // Without `--include=dev`, npm skips the build tools if NODE_ENV is "production".
  run('npm ci --include=dev --no-audit --no-fund');
  const now = new Date();
  if (existsSync(marker)) utimesSync(marker, now, now);
}

/** Runs a command in the project folder. If the command fails, this process exits with the same code. */
export function run(command) {
  // Windows needs a shell to find npm and npx.
  const { status } = spawnSync(command, { cwd: root, stdio: 'inherit', shell: true });
  if (status !== 0) process.exit(status ?? 1);
}
