// Installs the packages if they are missing or differ from the lock file, so that `npm start` works in a fresh checkout.
// This file can only import modules of Node.js.
import { spawnSync } from 'node:child_process';
import { existsSync, lstatSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

export function installPackages() {
  // If `node_modules` is a link, it belongs to another checkout, and npm would delete its contents.
  if (lstatSync(`${root}node_modules`, { throwIfNoEntry: false })?.isSymbolicLink()) return;
  // npm writes this list of the installed packages at the end of each installation.
  const installed = `${root}node_modules/.package-lock.json`;
  if (existsSync(installed) && hasAllPackages(readLock(installed), readLock(`${root}package-lock.json`)))
    return;
  console.log('Installing packages ...');
  // Without `--include=dev`, npm skips the build tools if NODE_ENV is "production".
  run('npm ci --include=dev --no-audit --no-fund');
}

const readLock = (file) => JSON.parse(readFileSync(file, 'utf8'));

/**
 * Whether each package in the lock file is installed in the right version. Optional packages can be missing, because
 * some of them are for other operating systems.
 */
export const hasAllPackages = (installed, lock) =>
  Object.entries(lock.packages).every(([path, { version, optional }]) => {
    // The empty path is the project itself.
    if (!path) return true;
    const own = installed.packages[path];
    return own ? own.version === version : optional;
  });

/** Runs a command in the project folder. If the command fails, this process exits with the same code. */
export function run(command) {
  // Windows needs a shell to find npm and npx.
  const { status } = spawnSync(command, { cwd: root, stdio: 'inherit', shell: true });
  if (status !== 0) process.exit(status ?? 1);
}
