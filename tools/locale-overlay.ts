import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { normalizePath, type Plugin } from 'vite';

const LOCALES = normalizePath(fileURLToPath(new URL('../src/i18n/', import.meta.url)));
const ENGLISH = `${LOCALES}en-US/`;

/**
 * Loads the English file wherever a language has no translation. For example, `de-DE` has no `start.ts`, so
 * `locale:de-DE/start` loads `en-US/start.ts`. The files that `start.ts` imports are loaded from `de-DE` if they exist
 * there.
 */
export const localeOverlay = (): Plugin => ({
  name: 'locale-overlay',
  enforce: 'pre',
  async resolveId(source, importer) {
    const entry = /^locale:([\w-]+)\/(\w+)$/.exec(source);
    if (entry) return resolveTranslation(`${ENGLISH}${entry[2]}.ts`, entry[1]!);

    const [file, locale] = importer?.split('?locale=') ?? [];
    if (!file || !locale) return null;
    const found = await this.resolve(source, file, { skipSelf: true });
    if (!found?.id.startsWith(ENGLISH)) return found;
    // Imports of English files normally load their translation. But if a translation imports its own English original
    // to reuse texts, load the original: otherwise, the translation would import itself.
    const isOriginal = found.id.slice(ENGLISH.length) === file.slice(`${LOCALES}${locale}/`.length);
    return isOriginal ? withLocale(found.id, locale) : resolveTranslation(found.id, locale);
  },
});

function resolveTranslation(english: string, locale: string) {
  const folder = `${LOCALES}${locale}/`;
  // A language without files uses English.
  if (locale === 'en-US' || !existsSync(folder)) return english;
  const translation = folder + english.slice(ENGLISH.length);
  const file = existsSync(translation) ? translation : english;
  return withLocale(file, locale);
}

/** Adds the language to the path of a file, so that `resolveId` loads the imports of this file in the same language. */
const withLocale = (file: string, locale: string) => `${file}?locale=${locale}`;
