/*
 * Checks the text tables of the game in two stages. First the English table is compared with the
 * ids in the game's configuration and enums; then each chosen language is loaded and compared with
 * English, path by path. Loading a language also sets the global translation, which the checks of
 * tags and messages rely on. Texts that are still English are gathered in stillEnglish during the
 * first test of a language, read by its second test, and summed up after the whole run.
 */
import { createElement } from 'react';
import { afterAll, beforeAll, describe, expect, it, vi } from 'vitest';
import { REGION_MAP_IDS, WORLD_REGION_ID } from '@/adventure/map/map-ids';
import { TileConfigTable } from '@/adventure/map/tables/tile-table';
import { NpcConfigTable } from '@/adventure/npc/npc-table';
import { StoryQuestConfig } from '@/adventure/quest/tables/story-quests';
import { resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { GuildBuffConfig } from '@/guild/buff/guild-buff-table';
import { ArtifactConfig } from '@/hero/artifact/tables/artifact-table';
import { HeroBaseTable } from '@/hero/tables/hero-base';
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
import { GearConfig } from '@/inventory/gear/tables/gear-config';
import { GearSetConfig } from '@/inventory/gear/tables/gear-sets';
import { GemConfig } from '@/inventory/gem/gem-table';
import { ItemConfigService } from '@/inventory/item/tables/item-config';
import { MountConfig } from '@/inventory/mount/tables/mount-config';
import { TrinketConfigService, trinketBaseId } from '@/inventory/trinket/tables/trinket-config';
import { CampaignAreaIndex } from '@/modes/campaign/tables/campaign-areas';
import { WorldBossConfig } from '@/modes/world-boss/tables/world-boss-config';
import { BuffType, GuildLogType, MailType, enumValues } from '@/proto-enums';
import { BountyQuestConfig } from '@/quests/bounty/tables/bounty-quests';
import { EventConfig } from '@/quests/event/tables/event-config';
import { paymentIds } from '@/shops/payment/catalogue';
import { SkillDisplayTable } from '@/skills/tables/skill-display-table';
import { checkOf } from './check/language-check';
import { leaves, placeOf, textOf } from './check/leaves';
import { hasOwnNames, nameFaults } from './check/name-faults';
import { mayHaveOtherContent, mayStayEnglish } from './check/same-texts';
import { contentFaults, textFaults } from './check/text-faults';
import { I18N_EN_US } from './en-US';

/** Items from this id on are hero shards. Their names are generated from the names of the heroes. */
const FIRST_HERO_SHARD = 100_000;

/** For each table of texts, the ids that must have a text. */
const REQUIRED_IDS: { readonly [name in keyof LocaleTable['cfg']]?: readonly number[] } = {
  artifact: resolve(ArtifactConfig).keys,
  bountyQuest: resolve(BountyQuestConfig).keys,
  buff: enumValues(BuffType),
  campaignArea: [...new Set(new CampaignAreaIndex().areas.map(({ areaId }) => areaId))],
  event: resolve(EventConfig).keys,
  gear: resolve(GearConfig).keys,
  gearSet: resolve(GearSetConfig).keys,
  gem: resolve(GemConfig).keys,
  guildBuff: resolve(GuildBuffConfig).keys,
  guildLog: enumValues(GuildLogType),
  heroBase: resolve(HeroBaseTable).keys,
  item: resolve(ItemConfigService).keys.filter((id) => id < FIRST_HERO_SHARD),
  mail: enumValues(MailType),
  map: [WORLD_REGION_ID, ...REGION_MAP_IDS],
  mount: resolve(MountConfig).keys,
  npc: resolve(NpcConfigTable).keys,
  payment: paymentIds,
  quest: resolve(StoryQuestConfig).keys,
  skill: resolve(SkillDisplayTable).keys,
  tile: resolve(TileConfigTable).keys,
  trinket: [...new Set(resolve(TrinketConfigService).keys.map(trinketBaseId))],
  worldBoss: resolve(WorldBossConfig).keys,
};

// Rich text is rendered here outside the game, so it gets a fixed player name, and warnings logged
// along the way are kept out of the test output.
beforeAll(() => {
  vi.spyOn(logger, 'warn').mockImplementation(() => {});
  registerRichText({ ownName: () => 'Mira' });
});

describe('English', () => {
  // The sorted lists are compared whole, so a missing id, an extra id and a duplicate all fail.
  // This is why REQUIRED_IDS removes duplicates from campaignArea and trinket.
  it('has a text for each id of the game, and for no other id', () => {
    const { cfg, enum: enums } = I18N_EN_US;
    // Without the comparator, sort would compare the ids as strings and put 10 before 9. The copy
    // keeps the readonly input unchanged.
    const inOrder = (ids: readonly number[]) => [...ids].sort((a, b) => a - b);
    for (const [name, ids] of Object.entries(REQUIRED_IDS)) {
      const own = Object.keys(cfg[name as keyof typeof cfg]).map(Number);
      expect(inOrder(own), name).toEqual(inOrder(ids));
    }
    // Pins the lengths of the name lists, so adding or removing an English name means changing
    // these numbers too.
    expect([cfg.name.names.length, cfg.name.prefixes.length]).toEqual([77, 1585]);
    for (const [name, members] of Object.entries(ENUM_OF_TABLE)) {
      const keys = Object.keys(enums[name as keyof LocaleTable['enum']]).map(Number);
      const known = enumValues(members as Record<string, number>);
      // For cmdSource a fixed set of ids is expected instead of all enum members. The keys need no
      // sorting, because JavaScript lists integer keys in ascending order.
      if (name === 'cmdSource') expect(keys).toEqual([73, 76, 93, 95, 123]);
      else expect(keys, name).toEqual([...known].sort((a, b) => a - b));
    }
  });

  it('has no empty text in the user interface', () => {
    // Whitespace alone counts as empty. The filter keeps the path of each empty text, so a failure
    // shows where it is.
    expect(leaves(I18N_EN_US.ui).filter(([, leaf]) => !textOf(leaf).trim())).toEqual([]);
  });
});

const english = new Map(leaves(I18N_EN_US));
/** Lists that can have more or fewer texts than in English. */
const FREE_LISTS =
  /^(?:ui\.(?:teamArena\.helpTips|tower\.helpTips|travel\.flavors)|cfg\.skill\.\d+\.buffs)\.\d+$/;

/** With `LOCALE=de-DE`, only German is tested. */
const chosen = LANGUAGES.filter(({ locale }) => !process.env.LOCALE || locale === process.env.LOCALE);
/**
 * Lines of untranslated texts by locale. A locale gets an entry with its first line, so fully
 * translated languages do not appear in the summary.
 */
const stillEnglish: Record<string, string[]> = {};

describe.each(chosen)('translations', (language) => {
  const { locale } = language;
  // Read while the tests are being collected, because runIf below needs check.done before any test
  // runs.
  const check = checkOf(locale);
  let table: LocaleTable;
  // Loading is asynchronous, so it happens here and not in the body of describe. The translation
  // set here is global and must belong to the same language as the table.
  beforeAll(async () => {
    table = await loadTable(language);
    setTranslation(table, language);
  });

  const addUntranslated = (line: string) => (stillEnglish[locale] ??= []).push(line);

  // Vitest prints the names of slow tests without the name of their group, so they contain the language.
  it(`${locale} has a translation of every English text, with correct placeholders and tags`, () => {
    const own = new Map(leaves(table));
    // The union of both key sets finds texts missing from the translation as well as texts unknown
    // to English.
    const faults = [...new Set([...english.keys(), ...own.keys()])].flatMap((path) => {
      const [original, translation] = [english.get(path), own.get(path)];
      const place = placeOf(path);
      const withPlace = (fault: string) => `${place.file} ${place.key}: ${fault}`;
      // A third tip at ui.tower.helpTips.2 is accepted by FREE_LISTS even if English has two,
      // while an extra ui.wheel.helpTips.3 is reported.
      if (original === undefined || translation === undefined || typeof original !== typeof translation) {
        if (FREE_LISTS.test(path)) return [];
        return withPlace(
          original === undefined
            ? 'does not exist in English'
            : translation === undefined
              ? 'is missing'
              : 'has another type than in English',
        );
      }
      const text = textOf(translation);
      // A text equal to the English one is recorded, not reported as a fault, and skips the checks
      // below. English itself passes through them, since it would otherwise match on every path.
      if (text === textOf(original) && locale !== 'en-US') {
        if (!mayStayEnglish(place.key, text, check)) addUntranslated(withPlace(text));
        return [];
      }
      // A text with faults of its own is not compared with the English content as well, but its
      // tags are still checked.
      const ownFaults = textFaults(text, currentTranslation.intl);
      return [
        ...ownFaults,
        ...(ownFaults.length || mayHaveOtherContent(place.key, check)
          ? []
          : contentFaults(textOf(original), text)),
        ...deadTags(text).map((tag) => `${tag} is invalid`),
      ].map(withPlace);
    });
    if (!hasOwnNames(locale)) addUntranslated('cfg/name.ts');
    expectNoFaults([...faults, ...nameFaults(locale, table.cfg.name)]);
  });

  // Must run after the test above, which fills stillEnglish even when it fails. For a language not
  // marked as done, this test is skipped and its texts appear only in the summary.
  it.runIf(check.done)(`${locale} has no untranslated texts`, () =>
    expectNoFaults(
      stillEnglish[locale] ?? [],
      `Translate these texts, or add them to \`sameTexts\` in ${locale}/check.ts:`,
    ),
  );
});

function expectNoFaults(faults: readonly string[], title = `${faults.length} faults`) {
  if (faults.length) expect.fail(`${title}\n${faults.join('\n')}`);
}

/**
 * Returns invalid tags, which are displayed as plain text or not at all. Skips "[Deleted]", the name of deleted
 * players.
 */
const deadTags = (text: string) =>
  text.split(RICH_TEXT_TAG_PATTERN).filter((tag, i) => {
    // Splitting by a pattern with one capture group puts plain text at even indexes and tags at
    // odd ones: "a [x] b" gives "a ", the tag, " b".
    if (i % 2 === 0 || tag === text) return false;
    if (!Object.hasOwn(RICH_TEXT_TAGS, /[A-Za-z]+/.exec(tag)![0])) return true;
    // A tag such as [player:{leaderId}] cannot be rendered without its values, so only its name is
    // checked.
    if (tag.includes('{')) return false;
    const shown = toPlainText(createElement(RichText, { tpl: tag }));
    return !shown || shown === tag;
  });

afterAll(() => {
  const left = Object.entries(stillEnglish);
  if (!left.length) return;
  const texts = left.map(([locale, lines]) => `${locale} ${lines.length} texts`).join(', ');
  process.stdout.write(`Still English: ${texts}\n`);
  // With LOCALE set, at most one language was tested, so left[0] is that language and its texts
  // can be counted by file.
  if (!process.env.LOCALE) return;
  const files = new Map<string, number>();
  for (const line of left[0]![1]) {
    const file = line.split(' ')[0]!;
    files.set(file, (files.get(file) ?? 0) + 1);
  }
  process.stdout.write(`${[...files].map(([file, count]) => `  ${file} ${count}`).join('\n')}\n`);
});
