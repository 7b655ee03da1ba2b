import { expect, it } from 'vitest';
import { hasAllPackages } from './install.mjs';

const lock = {
  packages: {
    '': { version: '1.0.0' },
    'node_modules/vite': { version: '8.0.0' },
    'node_modules/binding-win32': { version: '2.0.0', optional: true },
  },
};

it.each([
  [true, { 'node_modules/vite': { version: '8.0.0' } }],
  [false, { 'node_modules/vite': { version: '7.0.0' } }],
  [false, { 'node_modules/vite': { version: '8.0.0' }, 'node_modules/binding-win32': { version: '1.0.0' } }],
  [false, {}],
])('finds out whether the installed packages match the lock file: %s for %j', (expected, packages) =>
  expect(hasAllPackages({ packages }, lock)).toBe(expected),
);
