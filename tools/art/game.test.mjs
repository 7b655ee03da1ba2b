/*
 * Compares the icons that the game uses with the generated style sheets on disk, and checks that
 * the game data has no errors.
 */
import { readFileSync, readdirSync } from 'node:fs';
import { expect, it } from 'vitest';
import { spriteGroup } from '@/kit/sprites';
import { findDataErrors, gameIcons } from './game.mjs';

const folder = new URL('../../src/assets/sprites/', import.meta.url);
const styles = Object.fromEntries(
  readdirSync(folder).map((file) => [file.replace('.css', ''), readFileSync(new URL(file, folder), 'utf8')]),
);

it('each icon has a picture in the group that the game loads for it', () => {
  // A group without a style sheet also counts as missing. The brace after the name keeps a longer
  // icon name from matching.
  const missing = [...gameIcons().keys()].filter(
    (icon) => !styles[spriteGroup(icon)]?.includes(`.${icon}{background-size`),
  );
  expect(missing).toEqual([]);
});

it('heroes, items and trinkets have all their names, skills and rewards', () =>
  expect(findDataErrors()).toEqual([]));
