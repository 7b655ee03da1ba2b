import { readFileSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';
import { expect, it } from 'vitest';
import { displayFonts } from './display-fonts.ts';

const ROOT = fileURLToPath(new URL('..', import.meta.url));

it('keeps only the characters that the texts of a language use', async () => {
  const { configResolved, transform } = displayFonts() as unknown as {
    configResolved(config: { command: string }): void;
    transform(code: string, id: string): Promise<string>;
  };
  configResolved({ command: 'build' });
  const id = path.join(ROOT, 'node_modules/@fontsource-variable/hahmlet/index.css');
  const css = await transform(readFileSync(id, 'utf8'), id);

  const characters = [...css.matchAll(/U\+([0-9a-f]+)/g)].map(([, code]) => Number.parseInt(code!, 16));
  const hours = readFileSync(path.join(ROOT, 'src/i18n/ko-KR/tpl.ts'), 'utf8').match(/[가-힣]/g)!;
  expect(characters).toEqual(expect.arrayContaining(hours.map((letter) => letter.codePointAt(0))));
  expect(characters).not.toContain('뷁'.codePointAt(0));

  const files = [...css.matchAll(/url\(([^)]+)\)/g)].map(([, file]) =>
    readFileSync(path.resolve(path.dirname(id), file!)),
  );
  expect(files.every((file) => file.subarray(0, 4).toString() === 'wOF2')).toBe(true);
});
