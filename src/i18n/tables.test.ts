import { createElement } from 'react';
import { IntlMessageFormat } from 'intl-messageformat';
import { beforeAll, describe, expect, it, vi } from 'vitest';
import {
  LANGUAGES,
  type LocaleTable,
  type Template,
  setTranslation,
  RichText,
  createTemplate,
  provideRichText,
  toPlainText,
} from '@/i18n-shared';
import { loadTable } from '@/i18n-shared/languages';
import { ENUM_OF_TABLE } from '@/i18n-shared/enum-tables';
import { RICH_TEXT_TAG_PATTERN } from '@/i18n-shared/rich-text';
import { RICH_TEXT_TAGS } from '@/i18n-shared/rich-text-tags';
import { isTemplate } from '@/i18n-shared/template';
import { I18N_EN_US } from './en-US';
import { enumValues } from '@/proto-enums';
import { DISPLAY_NAME_PATTERN } from '@/core/texts';
import { logger } from '@/core/logger';

/** How many rows each table has, in every language. */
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

type Leaf = string | Template;
type Entry = [path: string, leaf: Leaf];

function leaves(value: unknown, path = ''): Entry[] {
  if (typeof value === 'string' || isTemplate(value)) return [[path, value]];
  if (typeof value !== 'object' || value === null) return [];
  return Object.entries(value).flatMap(([key, inner]) => leaves(inner, path ? `${path}.${key}` : key));
}

const textOf = (leaf: Leaf) => (typeof leaf === 'string' ? leaf : leaf.tpl);

/** Values for every placeholder of a text: numbers where it counts, the known choices where it selects. */
function valuesFor(text: string): Record<string, unknown>[] {
  const choices = new Map<string, unknown[]>();
  const walk = (elements: ReturnType<IntlMessageFormat['getAst']>) => {
    for (const element of elements) {
      if (!('value' in element) || element.type === 0) continue;
      const name = String(element.value);
      const known = choices.get(name) ?? [];
      if ('options' in element) {
        const selects = element.type === 5;
        choices.set(name, [...known, ...(selects ? Object.keys(element.options) : [-1, 0, 1, 2, 5, 6, 21])]);
        for (const option of Object.values(element.options)) walk(option.value);
      } else choices.set(name, known.length ? known : [3]);
    }
  };
  walk(new IntlMessageFormat(text, 'en', undefined, { ignoreTag: true }).getAst());
  const most = Math.max(1, ...[...choices.values()].map((values) => values.length));
  return Array.from({ length: most }, (_, i) =>
    Object.fromEntries([...choices].map(([name, values]) => [name, values[i % values.length]])),
  );
}

const english = new Map(leaves(I18N_EN_US).map(([path, leaf]) => [path, textOf(leaf)]));

const shown = (tag: string) => toPlainText(createElement(RichText, { tpl: tag }));
const hasTagName = (tag: string) => Object.hasOwn(RICH_TEXT_TAGS, /[A-Za-z]+/.exec(tag)![0]);

describe.each(LANGUAGES.map((language) => [language.locale, language] as const))('%s', (_, language) => {
  let table: LocaleTable;
  let all: Entry[];
  /** What the language says itself; the rest has been checked in English. */
  let own: Entry[];
  beforeAll(async () => {
    table = await loadTable(language);
    setTranslation(table, language);
    all = leaves(table);
    own =
      language.locale === 'en-US' ? all : all.filter(([path, leaf]) => english.get(path) !== textOf(leaf));
  });

  it('has every row of every table', () => {
    const rows = Object.fromEntries(
      Object.entries(table.cfg).map(([name, rows]) => [name, Object.keys(rows).length]),
    );
    expect(rows).toEqual(ROWS);

    const { cfg, ui } = table;
    const described = (name: 'event' | 'map' | 'payment' | 'tile' | 'buff') =>
      Object.values(cfg[name]).filter((row) => row?.desc && textOf(row.desc)).length;
    expect(['event', 'map', 'payment', 'tile', 'buff'].map((name) => described(name as 'map'))).toEqual([
      13, 4, 8, 31, 45,
    ]);
    const withValues = Object.values(cfg.buff).filter((buff) => buff?.desc.tpl.includes('{'));
    expect(withValues).toHaveLength(29);
    expect(cfg.name.names).toHaveLength(77);
    expect(cfg.name.prefixes).toHaveLength(1585);
    expect(Object.entries(cfg.npc).flatMap(([id, npc]) => (npc![1].length === 1 ? id : []))).toEqual([
      '100007',
      '100014',
      '100020',
    ]);
    const quests = Object.values(cfg.quest).map((quest) => quest!);
    const sum = (of: (quest: (typeof quests)[0]) => number) => quests.reduce((n, quest) => n + of(quest), 0);
    expect([
      sum((quest) => (quest.guide ? 1 : 0)),
      sum((quest) => quest.givenTexts.length),
      sum((quest) => quest.returnTexts?.length ?? 0),
      sum((quest) => Object.values(quest.talks ?? {}).flat().length),
    ]).toEqual([3, 29, 17, 1]);

    expect(Object.keys(ui)).toHaveLength(53);
    expect(Object.keys(table.tpl)).toHaveLength(13);
    for (const [name, members] of Object.entries(ENUM_OF_TABLE)) {
      const keys = Object.keys(table.enum[name as keyof LocaleTable['enum']]).map(Number);
      const known = enumValues(members as Record<string, number>);
      if (name === 'cmdSource') expect(keys).toEqual([73, 76, 93, 95, 123]);
      else expect(keys, name).toEqual([...known].sort((a, b) => a - b));
    }
  });

  it('has the keys, the kinds and the placeholders of the English table', () => {
    const form = ([path, leaf]: Entry) => `${path} ${typeof leaf}`;
    expect(all.map(form).sort()).toEqual(leaves(I18N_EN_US).map(form).sort());
    const names = (text = '') => Object.keys(valuesFor(text)[0]!);
    for (const [path, leaf] of own) {
      // A language tells a discount by either of its two values.
      if (!isTemplate(leaf) || path.startsWith('cfg.skill') || path === 'tpl.discount') continue;
      expect(names(english.get(path)), path).toEqual(expect.arrayContaining(names(leaf.tpl)));
    }
  });

  it('formats every template with its values', () => {
    const error = vi.spyOn(logger, 'error');
    for (const [path, leaf] of own) {
      if (!isTemplate(leaf) || !leaf.tpl.includes('{')) continue;
      leaf.key = path;
      for (const values of valuesFor(leaf.tpl)) leaf(values);
    }
    expect(error.mock.calls).toEqual([]);
    error.mockRestore();
  });

  it('formats the stories, which are templates only where they are told', () => {
    const error = vi.spyOn(logger, 'error');
    const story = { givenBy: 'A', returnTo: 'B', player: 'C' };
    for (const [, leaf] of leaves({ ...table.cfg.quest, ...table.cfg.npc, ...table.cfg.item })) {
      createTemplate(textOf(leaf))(story);
    }
    expect(error.mock.calls).toEqual([]);
    error.mockRestore();
  });

  it('has markup that leads somewhere', () => {
    provideRichText({ ownName: () => 'Mira' });
    const broken = own.flatMap(([path, leaf]) =>
      textOf(leaf)
        .split(RICH_TEXT_TAG_PATTERN)
        .filter(
          (tag, i) => i % 2 && (tag.includes('{') ? !hasTagName(tag) : shown(tag) === tag || !shown(tag)),
        )
        .map((tag) => `${path}: ${tag}`),
    );
    expect(broken.filter((found) => !found.startsWith('ui.player.deleted: '))).toEqual([]);
  });

  it('makes names that players may have', () => {
    const { names, prefixes } = table.cfg.name;
    expect([...names, ...prefixes].filter((word) => !DISPLAY_NAME_PATTERN.test(word))).toEqual([]);
  });
});

it('says everything in English', async () => {
  const { ui } = I18N_EN_US;
  const all = leaves(ui);
  expect(all.filter(([, leaf]) => !textOf(leaf).trim())).toEqual([]);
});
