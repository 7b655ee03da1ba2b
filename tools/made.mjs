// Generates files again only if their sources have changed.
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';

/** Changes to comments, imports and blank lines don't affect the result. */
const IGNORED = /^\s*(?:\/\*[^]*?\*\/|\/\/.*|import\s[^;]*;|)\n/gm;

/** Returns the code of a script and of all scripts that it imports by relative paths. */
export function sourcesOf(file) {
  const files = new Map();
  const add = (path) => {
    if (files.has(path)) return;
    const text = readFileSync(path, 'utf8');
    files.set(path, text.replace(IGNORED, ''));
    for (const [, name] of text.matchAll(/(?:from|import)\s+'(\.[^']+)'/g)) add(resolve(dirname(path), name));
  };
  add(file);
  return [...files]
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .map(([, code]) => code)
    .join('');
}

/**
 * Calls `make(job)` for each job `{ file, recipe }` if the text `recipe` has changed since the last time, or if the
 * file is missing. `ledger` is a JSON file with a hash of each recipe. `workers` is the number of jobs that run at the
 * same time.
 */
export async function makeChanged(ledger, jobs, workers, make) {
  const made = existsSync(ledger) ? JSON.parse(readFileSync(ledger, 'utf8')) : {};
  const hash = (text) => createHash('sha256').update(text).digest('hex').slice(0, 16);
  const due = jobs.filter(({ file, recipe }) => made[file] !== hash(recipe) || !existsSync(file));
  const queue = [...due];
  await Promise.all(
    Array.from({ length: Math.min(workers, due.length) }, async (_, worker) => {
      for (let job = queue.shift(); job; job = queue.shift()) {
        await make(job, worker);
        made[job.file] = hash(job.recipe);
        const sorted = Object.fromEntries(Object.entries(made).sort(([a], [b]) => (a < b ? -1 : 1)));
        writeFileSync(ledger, `${JSON.stringify(sorted, null, 2)}\n`);
      }
    }),
  );
  return due.length;
}
