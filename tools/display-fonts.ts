import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, readdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';
import subsetFont from 'subset-font';
import { normalizePath, type Plugin } from 'vite';

const ROOT = fileURLToPath(new URL('..', import.meta.url));
const CACHE = path.join(ROOT, '.cache/fonts');

/**
 * Fonts with thousands of characters, and their language. The build keeps only the characters that occur in the texts
 * of that language.
 */
const LANGUAGE_OF: Readonly<Record<string, string>> = {
  'noto-serif-sc': 'zh-CN',
  'noto-serif-tc': 'zh-TW',
  'zen-antique': 'ja-JP',
  hahmlet: 'ko-KR',
};
const WEIGHT = 600;

/**
 * Adapts the style sheets of font packages: removes files in the outdated WOFF format, and uses one file for all font
 * weights.
 */
export const displayFonts = (): Plugin => {
  let isBuild = false;
  return {
    name: 'display-fonts',
    enforce: 'pre',
    configResolved(config) {
      isBuild = config.command === 'build';
    },
    async transform(code, id) {
      const [, name] = /\/@fontsource(?:-variable)?\/([\w-]+)\/\w+\.css$/.exec(id) ?? [];
      if (!name) return null;
      const css = code
        .replace(/, url\([^)]*\.woff\) format\('woff'\)/g, '')
        .replace(/font-weight: \d+;/g, 'font-weight: 100 900;');
      const locale = LANGUAGE_OF[name];
      return isBuild && locale ? subsetFontFaces(css, path.dirname(id), charactersOf(locale)) : css;
    },
  };
};

function charactersOf(locale: string) {
  const folder = path.join(ROOT, 'src/i18n', locale);
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) =>
    file.endsWith('.ts'),
  );
  const texts = files.map((file) => readFileSync(path.join(folder, file), 'utf8'));
  return [...new Set(texts.join(''))].map((character) => character.codePointAt(0)!).sort((a, b) => a - b);
}

const hex = (code: number) => `U+${code.toString(16)}`;

async function subsetFontFaces(css: string, folder: string, characters: readonly number[]) {
  const faces = css.match(/@font-face \{[^}]*\}/g) ?? [];
  const subsets: string[] = [];
  for (const face of faces) {
    const ranges = /unicode-range: ([^;]+);/
      .exec(face)![1]!
      .split(',')
      .map((range) => {
        const [first, last] = range
          .slice(2)
          .split('-')
          .map((code) => Number.parseInt(code, 16));
        return [first!, last ?? first!] as const;
      });
    const used = characters.filter((code) => ranges.some(([first, last]) => code >= first && code <= last));
    if (!used.length) continue;
    const [, file] = /url\(([^)]+)\)/.exec(face)!;
    const subsetFile = await subsetFontFile(path.join(folder, file!), String.fromCodePoint(...used));
    const url = normalizePath(path.relative(folder, subsetFile));
    subsets.push(
      face
        .replace(file!, url)
        .replace(/unicode-range: [^;]+;/, `unicode-range: ${used.map(hex).join(',')};`)
        .replace(/font-weight: [^;]+;/, 'font-weight: 100 900;'),
    );
  }
  return subsets.join('\n');
}

async function subsetFontFile(file: string, text: string) {
  const font = readFileSync(file);
  const name = `${path.basename(file, '.woff2')}-${createHash('sha256').update(font).update(text).digest('hex').slice(0, 12)}.woff2`;
  const target = path.join(CACHE, name);
  if (!existsSync(target)) {
    mkdirSync(CACHE, { recursive: true });
    const axes = file.includes('-wght-') ? { variationAxes: { wght: WEIGHT } } : {};
    writeFileSync(target, await subsetFont(font, text, { targetFormat: 'woff2', ...axes }));
  }
  return target;
}
