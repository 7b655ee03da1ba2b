/*
 * Checks how texts become what the player reads: markup tags, templates with inserted values, the
 * choice of a language and its number formats. The tests share one module state, the current
 * translation and the registered rich text sources. The translation is therefore set to English
 * before each test, while registered sources stay for the tests that follow. Most expectations
 * compare plain text, either from static markup or from `toPlainText`.
 */
import { renderToStaticMarkup } from 'react-dom/server';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { logger } from '@/core/logger';
import { I18N_EN_US } from '@/i18n/en-US';
import { browserLanguage } from '@/platform/device';
import {
  AssetType,
  Attribute,
  BuffType,
  CondType,
  EffectType,
  MailType,
  ValueDeltaType,
} from '@/proto-enums';
import {
  RichText,
  createTemplate,
  currentTranslation,
  formatDurationUnits,
  formatPercent,
  registerRichText,
  resolveLanguage,
  setTranslation,
  toPlainText,
} from '.';
import { loadTable } from './languages';

/**
 * There is no provider around `RichText`, so it falls back to `currentTranslation`, which the
 * tests change with `setTranslation`.
 */
const render = (text: string) => renderToStaticMarkup(<RichText tpl={text} />);
const DAY = 86_400_000;

// Some tests switch the language, so English has to be restored each time. The mocked `warn` keeps
// the log quiet, because many cases contain tags that fail on purpose.
beforeEach(() => {
  setTranslation(I18N_EN_US);
  vi.spyOn(logger, 'warn').mockImplementation(() => {});
});

describe('markup', () => {
  // An output equal to the input means that the tag was rejected. `[constructor]` matches the tag
  // pattern but is only an inherited property of the tag table, and `[1]` doesn't match, since
  // names consist of letters. `[player:7]` fails because no component is registered here. In
  // `[percent:0.5?note]`, everything from the question mark on is dropped.
  it.each([
    ['[percent:0.25]', '25%'],
    ['[percent:0.5?note]', '50%'],
    ['[percent:abc]', '[percent:abc]'],
    ['[Deleted] [1] [constructor]', '[Deleted] [1] [constructor]'],
    ['[tpl:level:5]', 'Lv. 5'],
    ['[enum:shopType.arena] = [enum:shopType.3]', 'Arena Shop = Arena Shop'],
    ['[enum:cmdSource.SUMMON_BASIC]', 'Basic Summon'],
    ['[enum:featureType.arena]', '[enum:featureType.arena]'],
    ['[enum:difficulty.]|[enum:factionType.-1.name]|[cfg:heroBase.1]', '||'],
    ['Own [item:10017]!', 'Own Friendship Sigil!'],
    ['[item:9]', '[item:9]'],
    ['[npc:100013]|[npc:1]', 'Pirate Captain|'],
    ['[buff:addAtk] = [buff:0]', 'ATK Increase = ATK Increase'],
    ['[buff:nothing]', '[buff:nothing]'],
    ['[buffDesc:bleed]', ''],
    ['[feat:tower]', 'Forgotten Tower'],
    ['[readable:90000]', '1 minute 30 seconds'],
    ['[round:1] or [round:3]', '1 round or 3 rounds'],
    ['[skill:x]', '[skill:x]'],
    ['[player:7]', '[player:7]'],
  ])('%s is displayed as "%s"', (text, expected) => expect(render(text)).toBe(expected));

  it('lists the effects of a skill', async () => {
    const delta = (attr: Attribute, type: ValueDeltaType, value: number) =>
      ({ type: EffectType.attr, delta: { attr, type, value } }) as const;
    // The four effects cover a flat and a relative increase, a decrease, and a phrase that
    // contains a list of its own. The 0.1 appears as 10%, and the -5 as "reduced by 5".
    registerRichText({
      skillEffects: () => [
        delta(Attribute.speed, ValueDeltaType.flat, 1),
        delta(Attribute.attack, ValueDeltaType.bonus, 0.1),
        delta(Attribute.defense, ValueDeltaType.flat, -5),
        { type: EffectType.buffImmunity, types: [BuffType.stun, BuffType.silence], classes: [] },
      ],
    });
    expect(render('[skill:attrs:110021]')).toBe(
      'Speed increases by 1 point, Attack increased by 10%, Defense reduced by 5, and Immune to Stun and Silence',
    );
    // `loadTable` fetches the real Spanish texts. Passing `spanish` as well sets the matching list
    // format, which joins the two buffs with "y".
    const spanish = resolveLanguage('es');
    setTranslation(await loadTable(spanish), spanish);
    expect(render('[skill:attrs:110021]')).toContain('Aturdimiento y Silencio');
  });
});

describe('texts by players and administrators', () => {
  const { mail, guildLog } = I18N_EN_US.cfg;
  // The first text is too long for a title: its first 20 characters remain, followed by three
  // dots. It also contains a colon and a bracket, which must not be taken for parts of the tag
  // that shortens it.
  it.each([
    ['Hi: are you there? [see you]', 'Hi: are you there? [...'],
    ['[skill:x:1]', '[skill:x:1]'],
    ['[me]', '[me]'],
  ])('a mail with the text "%s" has the title "%s"', (content, title) => {
    const letter = mail[MailType.userSent];
    expect(renderToStaticMarkup(letter.title({ content }))).toBe(title);
    expect(renderToStaticMarkup(letter.content({ content }))).toBe(content);
  });

  it('does not treat texts by players as markup, even inside other texts', () => {
    // `notice` already contains a player's text when it is inserted into a second template, so the
    // protection has to survive nesting.
    const notice = I18N_EN_US.ui.worldBoss.killNotice('[skill:x:1]');
    expect(toPlainText(notice)).toBe('World Lord has been defeated by [skill:x:1]');
    expect(toPlainText(createTemplate('{1}: {2}')(notice, '[me]'))).toMatch(/by \[skill:x:1\]: \[me\]$/);
    // `[percent:1]` needs no registered feature and would become "100%" if it were rendered, so
    // the unchanged text proves that it wasn't.
    expect(toPlainText(guildLog[0]({ name: '[percent:1]' }))).toBe('Guild name changed to [percent:1]');
  });

  it('allows markup in texts by administrators', () => {
    expect(toPlainText(mail[MailType.adminSent].content({ content: 'Visit the [feat:arena]' }))).toBe(
      'Visit the Arena',
    );
  });
});

describe('a template', () => {
  const { condType } = I18N_EN_US.enum;
  const { tpl } = I18N_EN_US;
  // The calls are wrapped in functions because this table is built before `beforeEach` has set a
  // translation. A `star` of -1 leaves out the star rating, and the string "1" selects the
  // singular just as a number would.
  it.each([
    [() => tpl.percent(0.12345), '12.35%'],
    [() => tpl.usd(4.99), '$4.99'],
    [() => tpl.number(12345), '12,345'],
    [() => tpl.fraction(12000, 50000), '12000/50000'],
    [() => tpl.days(1000), '1,000 days'],
    [() => condType[CondType.combatPower]({ target: '150K' }), 'Reach 150K Combat Power'],
    [() => condType[CondType.heroTotal]({ target: 3, star: -1 }), 'Get 3 heroes'],
    [() => condType[CondType.heroTotal]({ target: 3, star: 6 }), 'Get 3 6-star heroes'],
    [() => condType[CondType.heroTotal]({ target: '1', star: 6 }), 'Get 1 6-star hero'],
    [() => condType[CondType.costDiamond]({ target: '150K' }), 'Spend 150K Diamonds'],
    [
      () => condType[CondType.solitaryStage]({ target: 30, daily: true }),
      'Reach Solitary Dungeon floor 30 (Daily)',
    ],
    [() => condType[CondType.time]({ target: 7 * DAY, timeType: 2 }), 'Play for 7 days'],
    [() => condType[CondType.regionOpen]({ cfgId: 1009 }), 'Dawn Isle not unlocked'],
    [() => I18N_EN_US.ui.expedition.supply[AssetType.expeditionHeal], 'Restore HP'],
  ])('%s returns "%s"', (call, expected) => expect(toPlainText(call())).toBe(expected));

  // `fraction` needs two values and gets one. The brackets in the message are empty because the
  // template is called directly; `renderLocaleRef` would have set its key.
  it('returns the original text if a value is missing', () => {
    const error = vi.spyOn(logger, 'error').mockImplementation(() => {});
    expect(tpl.fraction(1)).toBe('{1}/{2}');
    expect(error.mock.calls[0]![0]).toBe('[Intl] Format Error: [] {1}/{2}');
  });
});

describe('languages', () => {
  // An unknown region falls back to another region of the same language. Spelling counts: `zh-cn`
  // in lower case and `zh-Hant-TW` with a script both select English, and `filly` isn't mistaken
  // for `fil`.
  it.each([
    ['en-GB', 'en-US'],
    ['pt-PT', 'pt-BR'],
    ['zh', 'zh-CN'],
    ['zh-MO', 'zh-TW'],
    ['zh-Hant-TW', 'en-US'],
    ['zh-cn', 'en-US'],
    ['filly', 'en-US'],
    ['', 'en-US'],
  ])('the tag "%s" selects %s', (tag, locale) => expect(resolveLanguage(tag).locale).toBe(locale));

  // Devices can report old codes, such as `in` for Indonesian and `tl` for Tagalog.
  // `browserLanguage` and `resolveLanguage` are tested together, as the provider uses them.
  it.each([
    ['in-ID', 'id-ID'],
    ['tl', 'fil-PH'],
    ['zh_TW', 'en-US'],
  ])('a device with the language "%s" uses %s', (language, locale) => {
    vi.stubGlobal('navigator', { language });
    expect(resolveLanguage(browserLanguage()).locale).toBe(locale);
    vi.unstubAllGlobals();
  });

  it('formats numbers and durations differently in each language', () => {
    // Combines the English texts with the formats of another language, so differences come from
    // the formats alone. Japanese has a single plural form, hence "1 days", and its list puts no
    // space between the units.
    const inLanguage = (tag: string) => {
      const { t } = setTranslation(I18N_EN_US, resolveLanguage(tag));
      return [toPlainText(t.tpl.number(1234)), formatDurationUnits(t, DAY + 3_600_000), formatPercent(t)];
    };
    expect(inLanguage('ar')[0]).toMatch(/^1.234$/);
    expect(inLanguage('ja')[1]).toBe('1 days1 hours');
    // Relies on the call just before, which left Japanese as the current language.
    expect(toPlainText(currentTranslation.t.tpl.usd(4.99))).toContain('ドル');
    expect(inLanguage('en')).toEqual(['1,234', '1 day 1 hour', '0%']);
    // Inherited properties must not be found as texts.
    expect(currentTranslation.t('constructor')).toBe('');
    expect(currentTranslation.t('ui.worldBoss.history')).toBe('Recent Records');
    expect(currentTranslation.tk.ui.sys.success).toBe('ui.sys.success');
  });

  // The value 3 is inserted everywhere. In Arabic, invisible isolates keep sign, number and
  // percent sign in order; in Korean, a word joiner prevents a line break after the percent sign.
  // In Italian, `8{1}%` becomes 83%, and the articles are shortened because the spoken numbers
  // start with a vowel.
  it.each([
    ['ar', 'لكل نقطة +{1}٪ {1}', 'لكل نقطة \u2066+3٪\u2069 3'],
    ['ar', 'لـ{1} لـ{1, plural, =3 {الأبطال} other {}} لـجميع', 'لـ3 للأبطال لجميع'],
    ['ko', '생명력의 [percent:{1}]에 해당', '생명력의 300%\u2060에 해당'],
    ['it', 'il [percent:0.08] del 8{1}%', "l'8% dell'83%"],
    ['ru', 'на [percent:0.5]', 'на 50%'],
  ])('adapts the text next to numbers in the language "%s": "%s" becomes "%s"', (tag, text, whole) => {
    setTranslation(I18N_EN_US, resolveLanguage(tag));
    expect(toPlainText(createTemplate(text)(3))).toBe(whole);
  });
});
