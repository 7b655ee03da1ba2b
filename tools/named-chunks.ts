import { fileURLToPath } from 'node:url';
import { normalizePath, type Plugin } from 'vite';

const CLIENT = normalizePath(fileURLToPath(new URL('../index.html', import.meta.url)));

/** What the bundler calls the texts that each language shows first, `start.ts`. */
const FIRST_TEXTS = 'start';

export interface NamedChunk {
  name: string;
  priority: number;
  /** Where its code begins, below `src/`. */
  files: readonly string[];
  /** No text of the first screens may import it. */
  late?: true;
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
    const texts = built.filter(({ name }) => name === FIRST_TEXTS).flatMap(({ imports }) => imports);
    for (const { name, files, late } of chunks) {
      if (late && built.some((chunk) => chunk.name === name && texts.includes(chunk.fileName)))
        this.error(`The first screens wait for ${name}, which their texts import`);
      const ids = built.filter((chunk) => chunk.name === name).flatMap(({ moduleIds }) => moduleIds);
      for (const file of files)
        if (!ids.some((id) => id.endsWith(`/src/${file}`)))
          this.error(`The chunk ${name} has no src/${file}`);
    }
  },
});
