import { readFileSync, readdirSync } from 'node:fs';
import { expect, test } from 'vitest';

const css = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.css'))
  .map((file) => readFileSync(`src/${file}`, 'utf8').replaceAll(/\/\*.*?\*\//gs, ''))
  .join('\n');

/** Browsers can animate these properties without painting the element again in each frame. */
const CHEAP = new Set(['opacity', 'rotate', 'scale', 'transform', 'translate']);

const endless = [...css.matchAll(/([\w-]+) [^,;:]*\binfinite\b/g)].map(([, name]) => name!);
const propertiesOf = (name: string) => {
  const keyframes = new RegExp(String.raw`@keyframes ${name} \{(.*?)\n\s*\}\n`, 's').exec(css)?.[1] ?? '';
  return [...keyframes.matchAll(/([\w-]+):/g)].map(([, property]) => property!);
};

test.each([...new Set(endless)])(
  '%s saves battery: it only changes properties that need no repainting',
  (name) => {
    expect(propertiesOf(name)).not.toEqual([]);
    expect(propertiesOf(name).filter((property) => !CHEAP.has(property))).toEqual([]);
  },
);
