/*
 * Checks where names can break across lines in various languages. Each row has a locale, a name
 * and the expected result, with the invisible break characters written as visible signs. The
 * French row instead covers a spacing correction, a no-break space before the colon.
 */
import { expect, test } from 'vitest';
import { hyphenateName } from './hyphenate-name';
import { createLocaleIntl } from './locale-intl';

// `-` marks a possible line break, `+` prevents one.
test.each([
  ['fil-PH', 'Pananggalang na Bakal', 'Pa-nang-ga-lang na Bakal'],
  ['fil-PH', 'Tagapangalaga', 'Ta-ga-pa-nga-laga'],
  ['fil-PH', 'Salamangkerong Uwak', 'Sa-la-mang-ke-rong Uwak'],
  ['id-ID', 'Pelindung Pergelangan', 'Pe-lin-dung Per-ge-la-ngan'],
  ['fil-PH', 'Mabigat na Greatsword', 'Mabigat na Great-sword'],
  ['de-DE', 'Kräftiger Frostknochendrache', 'Kräftiger Frost-knochen-drache'],
  ['de-DE', 'Geschwindigkeit', 'Geschwin-dig-keit'],
  ['de-DE', 'Arena-Verteidigungsaufstellung', 'Arena-Vertei-digungs-aufstellung'],
  ['de-DE', 'Verstärkter Feuerphönix', 'Ver-stärkter Feuer-phönix'],
  ['fr-FR', 'Coffre au choix : arène', 'Coffre au choix\u00A0: arène'],
  // Without rules of its own, a language uses the English ones.
  ['nl-NL', 'Stormfeather', 'Storm-feather'],
  ['it-IT', 'equipaggiamento leggendario', 'equi-pag-gia-mento leg-gen-da-rio'],
  ['pl-PL', 'Podstawowe przyzwanie', 'Pod-sta-wowe przy-zwa-nie'],
  ['ru-RU', 'Очки экспедиции', 'Очки экс-пе-ди-ции'],
  ['ru-RU', 'Подтвердить восстановление', 'Под-твер-дить вос-ста-нов-ле-ние'],
  ['vi-VN', 'Nghiêng ngả', 'Nghiêng ngả'],
  ['zh-CN', '先知印记碎片', '先+知印+记碎+片'],
])('hyphenates names in %s: "%s" becomes "%s"', (locale, text, parts) => {
  // The locale and its `intl` are passed in, so the global translation doesn't matter. Real
  // hyphens look like soft ones here: the one after "Arena" is already in the input.
  expect(
    hyphenateName(text, { locale, intl: createLocaleIntl(locale) })
      .replaceAll('\u00AD', '-')
      .replaceAll('\u2060', '+'),
  ).toBe(parts);
});
