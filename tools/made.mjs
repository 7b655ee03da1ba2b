// Makes generated files again only when what they are made from has changed.
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';

/** The text of a script and of every script it imports by a relative path. */
export function sourcesOf(file, seen = new Set()) {
  if (seen.has(file)) return '';
  seen.add(file);
  const text = readFileSync(file, 'utf8');
  const imports = [...text.matchAll(/(?:from|import)\s+'(\.[^']+)'/g)].map(([, path]) =>
    resolve(dirname(file), path),
  );
  return text + imports.map((path) => sourcesOf(path, seen)).join('');
}

/**
 * Runs `make(job)` for each job `{ file, recipe }` whose recipe (any text) differs from the one in the
 * ledger or whose file is missing, a few at a time, and keeps the ledger after each.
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
