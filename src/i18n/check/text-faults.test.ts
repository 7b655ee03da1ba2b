/*
 * Tests both fault finders with tables of short texts and the exact faults expected, where an
 * empty list means that a text is accepted.
 */
import { expect, it } from 'vitest';
import { createLocaleIntl } from '@/i18n-shared/locale-intl';
import { contentFaults, textFaults } from './text-faults';

const french = createLocaleIntl('fr-FR');

// The plural fails because it lacks the required "other" case. An apostrophe between letters is
// harmless, but before a brace it starts quoted text.
it.each([
  ["L'arène de {1}, d'un autre", []],
  ["L'arène d'{1}", ['has an apostrophe before a brace, which hides both']],
  ['Niveau\u00a0{1}', ['holds a hidden character or a blank that does not break']],
  ['e\u0301toile', ['has letters apart from their marks (not in form NFC)']],
  ['{1, plural, one {# jour}}', [expect.stringMatching("can't be read")]],
])('finds the mistakes in "%s"', (text, faults) => expect(textFaults(text, french)).toEqual(faults));

// Dropping a plural is fine as long as {1} remains. `[feat:arena]` may be added because it holds
// no placeholder, unlike `[percent:{1}]`.
it.each([
  ['Buy {1} for {2}', '{2} : {1}', []],
  ['Buy {1}', 'Acheter', ['lacks {1}']],
  ['Buy {1}', 'Acheter {1} {2}', ['has {2}, which English has not']],
  ['{1, plural, one {# hero} other {# heroes}}', '{1} héros', []],
  ['In the [enum:shopType.3]', 'Dans la [enum:shopType.arena] de [feat:arena]', []],
  ['By [percent:{1}]', 'De {1}%', ['lacks [percent:{1}]']],
  ['By {1}%', 'De [percent:{1}]', ['has [percent:{1}], which English has not']],
  ['', 'Roue', ['is empty in English']],
  ['Wheel', '', ['is empty']],
  ['Wheel', '=', ['has no letters']],
  ['{1, plural, =0 {all} other {#}}', '{1}', ['lacks a text for =0']],
])('finds missing and additional placeholders if "%s" is translated as "%s"', (english, own, faults) =>
  expect(contentFaults(english, own)).toEqual(faults),
);
