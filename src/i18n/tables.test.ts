import { createElement } from 'react';
import { afterAll, beforeAll, describe, expect, it, vi } from 'vitest';
import { logger } from '@/core/logger';
import {
  LANGUAGES,
  type LocaleTable,
  RichText,
  currentTranslation,
  registerRichText,
  setTranslation,
  toPlainText,
} from '@/i18n-shared';
import { ENUM_OF_TABLE } from '@/i18n-shared/enum-tables';
import { loadTable } from '@/i18n-shared/languages';
import { RICH_TEXT_TAG_PATTERN } from '@/i18n-shared/rich-text';
import { RICH_TEXT_TAGS } from '@/i18n-shared/rich-text-tags';
import { enumValues } from '@/proto-enums';
import { checkOf } from './check/language-check';
import { leaves, placeOf, textOf } from './check/leaves';
import { hasOwnNames, nameFaults } from './check/name-faults';
import { hasOtherForm, mayStayEnglish } from './check/same-texts';
import { formFaults, textFaults } from './check/text-faults';
import { I18N_EN_US } from './en-US';

/** How many rows each table has. */
const ROWS: Record<keyof LocaleTable['cfg'], number> = {
  artifact: 5,
  bountyQuest: 74,
  buff: 99,
  campaignArea: 8,
  event: 20,
  gear: 190,
  gearSet: 11,
  gem: 20,
  guildBuff: 40,
  guildLog: 10,
  heroBase: 151,
  item: 69,
  mail: 11,
  map: 58,
  mount: 30,
  name: 2,
  npc: 17,
  payment: 17,
  quest: 16,
  skill: 1466,
  tile: 1767,
  trinket: 144,
  utils: 5,
  worldBoss: 2,
};

beforeAll(() => {
  vi.spyOn(logger, 'warn').mockImplementation(() => {});
  registerRichText({ ownName: () => 'Mira' });
});

describe('English', () => {
  it('has every row of every table', () => {
    const { cfg, ui, tpl, enum: enums } = I18N_EN_US;
    const rows = Object.fromEntries(
      Object.entries(cfg).map(([name, rows]) => [name, Object.keys(rows).length]),
    );
    expect(rows).toEqual(ROWS);
    expect([cfg.name.names.length, cfg.name.prefixes.length]).toEqual([77, 1585]);
    expect([Object.keys(ui).length, Object.keys(tpl).length]).toEqual([53, 13]);
    for (const [name, members] of Object.entries(ENUM_OF_TABLE)) {
      const keys = Object.keys(enums[name as keyof LocaleTable['enum']]).map(Number);
      const known = enumValues(members as Record<string, number>);
      if (name === 'cmdSource') expect(keys).toEqual([73, 76, 93, 95, 123]);
      else expect(keys, name).toEqual([...known].sort((a, b) => a - b));
    }
  });

  it('says something everywhere on the screens', () => {
    expect(leaves(I18N_EN_US.ui).filter(([, leaf]) => !textOf(leaf).trim())).toEqual([]);
  });
});

const english = new Map(leaves(I18N_EN_US));
/** Lists that a language may fill as it likes, or leave empty. */
const FREE_LISTS =
  /^(?:ui\.(?:teamArena\.helpTips|tower\.helpTips|travel\.flavors)|cfg\.skill\.\d+\.buffs)\.\d+$/;

/** LOCALE=de-DE checks one language alone. */
const chosen = LANGUAGES.filter(({ locale }) => !process.env.LOCALE || locale === process.env.LOCALE);
const stillEnglish: Record<string, string[]> = {};

describe.each(chosen.map((language) => [language.locale, language] as const))('%s', (locale, language) => {
  const check = checkOf(locale);
  let table: LocaleTable;
  beforeAll(async () => {
    table = await loadTable(language);
    setTranslation(table, language);
  });

  const leave = (line: string) => (stillEnglish[locale] ??= []).push(line);

  it('says soundly what English says', () => {
    const own = new Map(leaves(table));
    const faults = [...new Set([...english.keys(), ...own.keys()])].flatMap((path) => {
      const [there, here] = [english.get(path), own.get(path)];
      const place = placeOf(path);
      const tell = (fault: string) => `${place.file} ${place.key}: ${fault}`;
      if (there === undefined || here === undefined || typeof there !== typeof here) {
        if (FREE_LISTS.test(path)) return [];
        return tell(
          there === undefined
            ? 'has no English twin'
            : here === undefined
              ? 'is missing'
              : 'is of another kind',
        );
      }
      const text = textOf(here);
      if (text === textOf(there) && locale !== 'en-US') {
        if (!mayStayEnglish(place.key, text, check)) leave(tell(text));
        return [];
      }
      const unsound = textFaults(text, currentTranslation.intl);
      return [
        ...unsound,
        ...(unsound.length || hasOtherForm(place.key, check) ? [] : formFaults(textOf(there), text)),
        ...deadTags(text).map((tag) => `${tag} leads nowhere`),
      ].map(tell);
    });
    if (!hasOwnNames(locale)) leave('cfg/name.ts');
    report([...faults, ...nameFaults(locale, table.cfg.name)]);
  });

  it.runIf(check.done)('has nothing left in English', () => report(stillEnglish[locale] ?? []));
});

/** Fails with a line for each fault. */
function report(faults: readonly string[]) {
  if (faults.length) expect.fail(`${faults.length} faults\n${faults.join('\n')}`);
}

/** Tags that show nothing, or themselves. The name of deleted players stands in brackets without being a tag. */
const deadTags = (text: string) =>
  text.split(RICH_TEXT_TAG_PATTERN).filter((tag, i) => {
    if (i % 2 === 0 || tag === text) return false;
    if (!Object.hasOwn(RICH_TEXT_TAGS, /[A-Za-z]+/.exec(tag)![0])) return true;
    if (tag.includes('{')) return false;
    const shown = toPlainText(createElement(RichText, { tpl: tag }));
    return !shown || shown === tag;
  });

afterAll(() => {
  const left = Object.entries(stillEnglish);
  if (!left.length) return;
  const texts = left.map(([locale, lines]) => `${locale} ${lines.length} texts`).join(', ');
  process.stdout.write(`Still English: ${texts}\n`);
  if (!process.env.LOCALE) return;
  const files = new Map<string, number>();
  for (const line of left[0]![1]) {
    const file = line.split(' ')[0]!;
    files.set(file, (files.get(file) ?? 0) + 1);
  }
  process.stdout.write(`${[...files].map(([file, count]) => `  ${file} ${count}`).join('\n')}\n`);
});
