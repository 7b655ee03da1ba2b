// Runs all checks. Stops at the first one that fails.
import { installPackages, run } from './install.mjs';

installPackages();
const steps = [
  ['types', 'npx tsc'],
  ['lint', 'npx oxlint'],
  ['format', 'npx oxfmt --check'],
  ['unit tests', 'npx vitest run'],
  ['build', 'npx vite build --logLevel warn'],
  ['browser flows', 'node e2e/run.mjs'],
];
for (const [name, command] of steps) {
  console.log(`\n=== ${name}`);
  const start = Date.now();
  run(command);
  console.log(`=== ${name}: ${((Date.now() - start) / 1000).toFixed(1)} s`);
}
