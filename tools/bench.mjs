// Runs all benchmarks in `bench/`. They are built like a production build, so they measure what players run.
import { readdirSync } from 'node:fs';
import { pathToFileURL } from 'node:url';
import { installPackages, root } from './install.mjs';

installPackages();
const { build } = await import('vite');

const outDir = `${root}.cache/bench`;
const names = readdirSync(`${root}bench`).filter((name) => name.endsWith('.bench.ts'));

await build({
  root,
  logLevel: 'warn',
  build: {
    ssr: true,
    outDir,
    emptyOutDir: true,
    rolldownOptions: { input: names.map((name) => `${root}bench/${name}`) },
  },
});
for (const name of names) await import(pathToFileURL(`${outDir}/${name.replace(/\.ts$/, '.js')}`).href);

// Run `.bench.mjs` files directly. They build the client themselves.
for (const name of readdirSync(`${root}bench`).filter((file) => file.endsWith('.bench.mjs')))
  await import(pathToFileURL(`${root}bench/${name}`).href);
