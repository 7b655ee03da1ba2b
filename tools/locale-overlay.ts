import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { normalizePath, type Plugin } from 'vite';

const LOCALES = normalizePath(fileURLToPath(new URL('../src/i18n/', import.meta.url)));
const ENGLISH = `${LOCALES}en-US/`;

/**
 * Puts each language together from its own files and, where it has none yet, the English ones:
 * `locale:de-DE/start` is `en-US/start.ts`, in which every import finds `de-DE/...` first. The English files
 * that a language borrows become part of its own chunks, so only the chosen language is ever fetched.
 */
export const localeOverlay = (): Plugin => ({
  name: 'locale-overlay',
  enforce: 'pre',
  configResolved(config) {
    bundling = config.command === 'build';
  },
  async resolveId(source, importer) {
    const entry = /^locale:([\w-]+)\/(\w+)$/.exec(source);
    if (entry) return overlaid(`${ENGLISH}${entry[2]}.ts`, entry[1]!);

    const [file, locale] = importer?.split('?locale=') ?? [];
    if (!file || !locale) return null;
    const found = await this.resolve(source, file, { skipSelf: true });
    if (!found?.id.startsWith(ENGLISH)) return found;
    // A file that extends its English original means that one, not itself.
    const original = found.id.slice(ENGLISH.length) === file.slice(`${LOCALES}${locale}/`.length);
    return original ? `${found.id}?locale=${locale}` : overlaid(found.id, locale);
  },
});

let bundling = false;

/** Without chunks to keep apart, languages share the English files that stand alone. */
const shareable = (file: string) => !bundling && !/ from '\.\.?\//.test(readFileSync(file, 'utf8'));

function overlaid(english: string, locale: string) {
  const folder = `${LOCALES}${locale}/`;
  // A language without any file is the English one.
  if (locale === 'en-US' || !existsSync(folder)) return english;
  const own = folder + english.slice(ENGLISH.length);
  const file = existsSync(own) ? own : english;
  // The mark stays on the language's own files too: what they borrow must join the same chunk.
  return file === english && shareable(english) ? english : `${file}?locale=${locale}`;
}
