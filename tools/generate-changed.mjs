// Generates files again only if their sources have changed.
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';

const COMMENTS_AND_IMPORTS = /^\s*(?:\/\*[^]*?\*\/|\/\/.*|import\s[^;]*;|)\n/gm;

/** Removes comments and import lines, because changes to them are no reason to generate files again. */
export const codeOf = (script) => script.replace(COMMENTS_AND_IMPORTS, '');

/** Returns the code of a script and of all scripts that it imports by relative paths. */
export function readSources(file) {
  const files = new Map();
  const add = (path) => {
    if (files.has(path)) return;
    const text = readFileSync(path, 'utf8');
    files.set(path, codeOf(text));
    for (const [, name] of text.matchAll(/(?:from|import)\s+'(\.[^']+)'/g)) add(resolve(dirname(path), name));
  };
  add(file);
  return [...files]
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .map(([, code]) => code)
    .join('');
}

/**
 * Calls `generate(job, worker)` for each job `{ file, source }` whose file is missing or whose `source` has changed.
 * `hashFile` contains the hash of each source. Up to `workers` jobs run at the same time. `worker` is a number from 0:
 * jobs with the same number run one after another, so they can share a browser.
 */
export async function generateChanged(hashFile, jobs, workers, generate) {
  const hashes = existsSync(hashFile) ? JSON.parse(readFileSync(hashFile, 'utf8')) : {};
  const hash = (text) => createHash('sha256').update(text).digest('hex').slice(0, 16);
  const outdated = jobs.filter(({ file, source }) => hashes[file] !== hash(source) || !existsSync(file));
  const queue = [...outdated];
  await Promise.all(
    Array.from({ length: Math.min(workers, outdated.length) }, async (_, worker) => {
      for (let job = queue.shift(); job; job = queue.shift()) {
        await generate(job, worker);
        hashes[job.file] = hash(job.source);
        const sorted = Object.fromEntries(Object.entries(hashes).sort(([a], [b]) => (a < b ? -1 : 1)));
        writeFileSync(hashFile, `${JSON.stringify(sorted, null, 2)}\n`);
      }
    }),
  );
  return outdated.length;
}
