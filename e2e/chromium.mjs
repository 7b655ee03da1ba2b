// Finds Chromium for the browser tests. As root on Debian, installs it if it is missing.
import { spawnSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/**
 * `accessSync` reports a missing or non-executable file by throwing, which becomes false here.
 */
const isProgram = (path) => {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/**
 * Tries all names in one folder before the next folder, so the order of PATH counts more than the
 * order of `names`.
 */
export const findProgram = (names) =>
  process.env.PATH.split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .find(isProgram);

export function findChromium() {
  const found = process.env.CHROMIUM ?? findProgram(NAMES);
  if (found) return found;
  // `getuid` does not exist on Windows, hence the optional call.
  if (process.getuid?.() === 0 && findProgram(['apt-get'])) {
    console.log('Installing Chromium ...');
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    for (const args of [
      ['update', '-q'],
      ['install', '-y', '-q', 'chromium'],
    ])
      spawnSync('apt-get', args, { stdio: 'inherit', env });
    // `spawnSync` does not throw when a command fails, so a new search decides whether the
    // installation worked. If not, the message below appears.
    const installed = findProgram(NAMES);
    if (installed) return installed;
  }
  console.error(
    'The browser tests need Chromium: install it with your package manager (Debian: sudo apt-get install chromium) or set CHROMIUM to its path.',
  );
  process.exit(1);
}
