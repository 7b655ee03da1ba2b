import { fileURLToPath } from 'node:url';
import { normalizePath, type Plugin } from 'vite';

const CLIENT = normalizePath(fileURLToPath(new URL('../index.html', import.meta.url)));

/** Name of the chunk with the texts of the first screens. The bundler names it after its file, `start.ts`. */
const FIRST_TEXTS = 'start';

export interface NamedChunk {
  name: string;
  priority: number;
  files: readonly string[];
  /** Whether the game shows its first screens before this chunk has loaded. */
  lazy?: true;
}

export const chunkGroups = (chunks: readonly NamedChunk[]) =>
  chunks.map(({ name, priority, files }) => ({
    name,
    priority,
    test: new RegExp(`/src/(${files.join('|')})$`),
  }));

/**
 * Fails the build if a file isn't in the chunk that it is assigned to, for example because the file was renamed.
 * Otherwise, the game would start more slowly, and nobody would notice why.
 */
export const checkChunks = (chunks: readonly NamedChunk[]): Plugin => ({
  name: 'check-chunks',
  apply: 'build',
  generateBundle(_, bundle) {
    const built = Object.values(bundle).filter((file) => file.type === 'chunk');
    // Benchmarks build other pages, without these chunks.
    if (!built.some(({ facadeModuleId }) => facadeModuleId === CLIENT)) return;
    const texts = built.filter(({ name }) => name === FIRST_TEXTS).flatMap(({ imports }) => imports);
    for (const { name, files, lazy } of chunks) {
      if (lazy && built.some((chunk) => chunk.name === name && texts.includes(chunk.fileName)))
        this.error(`The texts of the first screens must not import the chunk ${name}`);
      const ids = built.filter((chunk) => chunk.name === name).flatMap(({ moduleIds }) => moduleIds);
      for (const file of files)
        if (!ids.some((id) => id.endsWith(`/src/${file}`)))
          this.error(`The chunk ${name} doesn't contain src/${file}`);
    }
  },
});
