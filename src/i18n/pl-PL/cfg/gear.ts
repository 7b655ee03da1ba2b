/*
 * Builds the Polish gear names from compact comma-separated lists, which gearNames expands. Each
 * numeric key covers one kind of gear, such as rings under 2 or shields under 16, and the keys
 * jump from 4 to 11. Every key holds two strings, the first with 8 names and the second with 11,
 * making 19 per kind. No name carries an id, so its key, its string and its position are all that
 * identify it.
 */
import { gearNames } from '@/i18n-shared/generated-names';

/**
 * Order matters: inserting, removing or swapping a name shifts the meaning of those around it, and
 * a comma inside a name would read as a separator. The second strings follow one shared sequence
 * of themes, from runic through guardian and obsidian to abyss, so the third name there is the
 * obsidian piece for every key. Under key 1 the noun changes along the way between sword, hammer
 * and axe, yet the theme order holds. The first strings share no such sequence: their fourth name
 * is a wanderer's staff under 1 but a gilded ring under 2. Keep the 8 and 11 split when editing.
 */
export const gear = gearNames({
  1: [
    'Miecz nowicjusza, Krzywy tasak z czystego żelaza, Wykwintny żelazny miecz, Kostur wędrowca, Promienny kostur, Kostur bojowy, Kryształowy kostur, Magiczny kostur',
    'Runiczny miecz bojowy, Miecz strażnika, Miecz z obsydianu, Młot zaklęć, Młot nadziei, Topór czarnego światła, Topór świętego światła, Miecz duchowego połączenia, Miecz chwały, Miecz fioletowego światła, Miecz otchłani',
  ],
  2: [
    'Pierścień nowicjusza, Pierścień z czystej miedzi, Wykwintny pierścień, Pozłacany pierścień, Magiczny pierścień, Szafirowy pierścień, Pierścień z jadeitu many, Zaklęty pierścień',
    'Runiczny pierścień, Pierścień strażnika, Pierścień z obsydianu, Pierścień zaklęć, Pierścień nadziei, Pierścień czarnego światła, Pierścień świętego światła, Pierścień duchowego połączenia, Pierścień chwały, Pierścień fioletowego światła, Pierścień otchłani',
  ],
  3: [
    'Hełm nowicjusza, Hełm z czystego żelaza, Wykwintny hełm, Hełm szermierza, Hełm dowódcy, Hełm łowcy, Magiczny hełm, Zaklęty hełm',
    'Runiczny hełm, Hełm strażnika, Hełm z obsydianu, Hełm zaklęć, Hełm nadziei, Hełm czarnego światła, Hełm świętego światła, Hełm duchowego połączenia, Hełm chwały, Hełm fioletowego światła, Hełm otchłani',
  ],
  4: [
    'Napierśnik nowicjusza, Napierśnik z czystego żelaza, Wykwintny napierśnik, Napierśnik szermierza, Napierśnik dowódcy, Napierśnik łowcy, Magiczny napierśnik, Zaklęty napierśnik',
    'Runiczny napierśnik, Napierśnik strażnika, Napierśnik z obsydianu, Napierśnik zaklęć, Napierśnik nadziei, Napierśnik czarnego światła, Napierśnik świętego światła, Napierśnik duchowego połączenia, Napierśnik chwały, Napierśnik fioletowego światła, Napierśnik otchłani',
  ],
  11: [
    'Pas nowicjusza, Pas z surowej skóry, Utwardzany pas, Żelazny pas, Srebrny pas, Złoty pas, Pas ze szmaragdem, Pas żołnierza',
    'Runiczny pas, Pas strażnika, Pas z obsydianu, Pas zaklęć, Pas nadziei, Pas czarnego światła, Pas świętego światła, Pas duchowego połączenia, Pas chwały, Pas fioletowego światła, Pas otchłani',
  ],
  12: [
    'Znoszone skórzane trzewiki, Buty z surowej skóry, Buty marszowe, Żelazne buty, Lekkie skórzane buty, Srebrne buty, Złote buty, Trzewiki łowcy',
    'Runiczne buty, Buty strażnika, Buty z obsydianu, Buty zaklęć, Buty nadziei, Buty czarnego światła, Buty świętego światła, Buty duchowego połączenia, Buty chwały, Buty fioletowego światła, Buty otchłani',
  ],
  13: [
    'Płaszcz z juty, Płaszcz od wiatru, Płaszcz z grubej skóry, Płaszcz łowcy, Jedwabny płaszcz, Szlachecki płaszcz, Płaszcz cienia, Płaszcz bojowy',
    'Runiczny płaszcz, Płaszcz strażnika, Płaszcz z obsydianu, Płaszcz zaklęć, Płaszcz nadziei, Płaszcz czarnego światła, Płaszcz świętego światła, Płaszcz duchowego połączenia, Płaszcz chwały, Płaszcz fioletowego światła, Płaszcz otchłani',
  ],
  14: [
    'Lniane karwasze, Karwasze z surowej skóry, Utwardzane karwasze, Żelazne karwasze, Brązowe karwasze, Srebrne karwasze, Złote karwasze, Zwykłe karwasze',
    'Runiczne karwasze, Karwasze strażnika, Karwasze z obsydianu, Karwasze zaklęć, Karwasze nadziei, Karwasze czarnego światła, Karwasze świętego światła, Karwasze duchowego połączenia, Karwasze chwały, Karwasze fioletowego światła, Karwasze otchłani',
  ],
  15: [
    'Rękawice nowicjusza, Skórzane rękawice, Rękawice myśliwego, Stalowe rękawice, Rękawice wojownika, Srebrne rękawice, Złote rękawice, Elitarne rękawice',
    'Runiczne rękawice, Rękawice strażnika, Rękawice z obsydianu, Rękawice zaklęć, Rękawice nadziei, Rękawice czarnego światła, Rękawice świętego światła, Rękawice duchowego połączenia, Rękawice chwały, Rękawice fioletowego światła, Rękawice otchłani',
  ],
  16: [
    'Zużyta drewniana tarcza, Okrągła drewniana tarcza, Wzmocniona tarcza, Żelazna tarcza, Wielka tarcza z brązu, Srebrna tarcza, Złota tarcza, Kolczasta tarcza',
    'Runiczna tarcza, Tarcza strażnika, Tarcza z obsydianu, Tarcza zaklęć, Tarcza nadziei, Tarcza czarnego światła, Tarcza świętego światła, Tarcza duchowego połączenia, Tarcza chwały, Tarcza fioletowego światła, Tarcza otchłani',
  ],
});
