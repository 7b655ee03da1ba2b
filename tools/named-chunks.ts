import { fileURLToPath } from 'node:url';
import type { Plugin } from 'vite';

const CLIENT = fileURLToPath(new URL('../index.html', import.meta.url));

export interface NamedChunk {
  name: string;
  priority: number;
  /** Where its code begins, below `src/`. */
  files: readonly string[];
}

/** The chunks as the bundler takes them: the files with everything that they import. */
export const chunkGroups = (chunks: readonly NamedChunk[]) =>
  chunks.map(({ name, priority, files }) => ({
    name,
    priority,
    test: new RegExp(`/src/(${files.join('|')})$`),
  }));

/** Fails the build when a chunk has lost one of its files: a moved file would only make the start slower. */
export const checkChunks = (chunks: readonly NamedChunk[]): Plugin => ({
  name: 'check-chunks',
  apply: 'build',
  generateBundle(_, bundle) {
    const built = Object.values(bundle).filter((file) => file.type === 'chunk');
    // The benchmarks build pages of their own.
    if (!built.some(({ facadeModuleId }) => facadeModuleId === CLIENT)) return;
    for (const { name, files } of chunks) {
      const ids = built.filter((chunk) => chunk.name === name).flatMap(({ moduleIds }) => moduleIds);
      for (const file of files)
        if (!ids.some((id) => id.endsWith(`/src/${file}`)))
          this.error(`The chunk ${name} has no src/${file}`);
    }
  },
});
