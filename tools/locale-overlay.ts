import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { normalizePath, type Plugin } from 'vite';

const LOCALES = normalizePath(fileURLToPath(new URL('../src/i18n/', import.meta.url)));
const ENGLISH = `${LOCALES}en-US/`;

/**
 * Lets a language use the English file wherever a translation is missing. `locale:de-DE/start` loads `en-US/start.ts`,
 * but each of its imports loads the file in `de-DE` if there is one. English files that a language uses become part of
 * its own chunks, so the browser loads only the selected language.
 */
export const localeOverlay = (): Plugin => ({
  name: 'locale-overlay',
  enforce: 'pre',
  configResolved(config) {
    isBuild = config.command === 'build';
  },
  async resolveId(source, importer) {
    const entry = /^locale:([\w-]+)\/(\w+)$/.exec(source);
    if (entry) return resolveTranslation(`${ENGLISH}${entry[2]}.ts`, entry[1]!);

    const [file, locale] = importer?.split('?locale=') ?? [];
    if (!file || !locale) return null;
    const found = await this.resolve(source, file, { skipSelf: true });
    if (!found?.id.startsWith(ENGLISH)) return found;
    // If a translation imports its English original, load the English file, not the translation itself.
    const original = found.id.slice(ENGLISH.length) === file.slice(`${LOCALES}${locale}/`.length);
    return original ? `${found.id}?locale=${locale}` : resolveTranslation(found.id, locale);
  },
});

let isBuild = false;

/**
 * Whether all languages can use the same copy of an English file. Builds need a copy in the chunks of each language.
 * Files with relative imports also need copies, because each language imports other files.
 */
const canShare = (file: string) => !isBuild && !/ from '\.\.?\//.test(readFileSync(file, 'utf8'));

function resolveTranslation(english: string, locale: string) {
  const folder = `${LOCALES}${locale}/`;
  // A language without files uses English.
  if (locale === 'en-US' || !existsSync(folder)) return english;
  const translation = folder + english.slice(ENGLISH.length);
  const file = existsSync(translation) ? translation : english;
  // `resolveId` later reads the language from `?locale=`, to find the imports of this file in the same language.
  return file === english && canShare(english) ? english : `${file}?locale=${locale}`;
}
