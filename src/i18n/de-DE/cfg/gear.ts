/*
 * Passes the German gear names to `gearNames` as comma-separated lists, grouped by a numeric key
 * for each kind of gear, such as 2 for rings and 16 for shields. Each key has two lists, the first
 * with 8 names and the second with 11, which makes 19 names per kind. Unlike the event table, the
 * result has no annotation with the English type, so the keys aren't compared with English here.
 */
import { gearNames } from '@/i18n-shared/generated-names';

/**
 * A name has no key of its own, just its place in a list, so adding, removing or swapping one
 * shifts the meaning of others. A comma inside a name would look like a separator. The second
 * lists follow the same order of themes for all kinds: the fifth name is "Hammer der Hoffnung"
 * under 1, "Ring der Hoffnung" under 2 and "Helm der Hoffnung" under 3. Under 1 the kind of weapon
 * changes within the list, from swords to hammers, axes and longswords, so the theme and not the
 * noun shows which place a name has.
 */
export const gear = gearNames({
  1: [
    'Anfängerschwert, Eiserner Krummsäbel, Feines Eisenschwert, Wanderstab, Strahlender Stab, Kampfstab, Kristallstab, Manastab',
    'Runenschwert, Wächterschwert, Obsidianschwert, Zauberhammer, Hammer der Hoffnung, Schwarzlicht-Axt, Heiliglicht-Axt, Geistbund-Langschwert, Ehren-Langschwert, Violettes Langschwert, Abgrund-Langschwert',
  ],
  2: [
    'Anfängerring, Kupferring, Feiner Ring, Vergoldeter Ring, Magischer Ring, Saphirring, Manajade-Ring, Sigillenring',
    'Runen-Siegelring, Wächterring, Obsidianring, Zauberring, Ring der Hoffnung, Schwarzlicht-Ring, Heiliglicht-Ring, Geistbund-Ring, Ehrenring, Violetter Ring, Abgrund-Ring',
  ],
  3: [
    'Anfängerhelm, Eisenhelm, Feiner Helm, Duellantenhelm, Anführerhelm, Waldläuferhelm, Magischer Helm, Sigillenhelm',
    'Runen-Kampfhelm, Wächterhelm, Obsidianhelm, Zauberhelm, Helm der Hoffnung, Schwarzlicht-Helm, Heiliglicht-Helm, Geistbund-Helm, Ehrenhelm, Violetter Helm, Abgrund-Helm',
  ],
  4: [
    'Anfängerpanzer, Eisenpanzer, Feiner Panzer, Duellantenpanzer, Anführerpanzer, Waldläuferpanzer, Magischer Panzer, Sigillenpanzer',
    'Runen-Kampfpanzer, Wächterpanzer, Obsidianpanzer, Zauberpanzer, Panzer der Hoffnung, Schwarzlicht-Panzer, Heiliglicht-Panzer, Geistbund-Panzer, Ehrenpanzer, Violetter Panzer, Abgrund-Panzer',
  ],
  11: [
    'Anfängergürtel, Grober Ledergürtel, Gehärteter Gürtel, Eisengürtel, Silbergürtel, Goldgürtel, Smaragdgürtel, Soldatengürtel',
    'Runengürtel, Wächtergürtel, Obsidiangürtel, Zaubergürtel, Gürtel der Hoffnung, Schwarzlicht-Gürtel, Heiliglicht-Gürtel, Geistbund-Gürtel, Ehrengürtel, Violetter Gürtel, Abgrund-Gürtel',
  ],
  12: [
    'Abgenutzte Lederschuhe, Grobe Lederstiefel, Marschstiefel, Eisenstiefel, Leichte Lederstiefel, Silberstiefel, Goldstiefel, Kurze Waldläuferstiefel',
    'Runenstiefel, Wächterstiefel, Obsidianstiefel, Zauberstiefel, Stiefel der Hoffnung, Schwarzlicht-Stiefel, Heiliglicht-Stiefel, Geistbund-Stiefel, Ehrenstiefel, Violette Stiefel, Abgrund-Stiefel',
  ],
  13: [
    'Stoffumhang, Windfester Umhang, Dicker Lederumhang, Waldläuferumhang, Seidenumhang, Edler Umhang, Schattenumhang, Kampfumhang',
    'Runenumhang, Wächterumhang, Obsidianumhang, Zauberumhang, Umhang der Hoffnung, Schwarzlicht-Umhang, Heiliglicht-Umhang, Geistbund-Umhang, Ehrenumhang, Violetter Umhang, Abgrund-Umhang',
  ],
  14: [
    'Leinen-Armschienen, Grobe Armschienen, Gehärtete Armschienen, Eisen-Armschienen, Bronze-Armschienen, Silber-Armschienen, Gold-Armschienen, Standard-Armschienen',
    'Runen-Armschienen, Wächter-Armschienen, Obsidian-Armschienen, Zauber-Armschienen, Armschienen der Hoffnung, Schwarzlicht-Armschienen, Heiliglicht-Armschienen, Geistbund-Armschienen, Ehren-Armschienen, Violette Armschienen, Abgrund-Armschienen',
  ],
  15: [
    'Anfängerhandschuhe, Lederhandschuhe, Jägerhandschuhe, Stahlhandschuhe, Kämpferhandschuhe, Silberhandschuhe, Goldhandschuhe, Elitehandschuhe',
    'Runenhandschuhe, Wächterhandschuhe, Obsidianhandschuhe, Zauberhandschuhe, Handschuhe der Hoffnung, Schwarzlicht-Handschuhe, Heiliglicht-Handschuhe, Geistbund-Handschuhe, Ehrenhandschuhe, Violette Handschuhe, Abgrund-Handschuhe',
  ],
  16: [
    'Abgenutzter Holzschild, Runder Holzschild, Verstärkter Schild, Eisenschild, Großer Bronzeschild, Silberschild, Goldschild, Stachelschild',
    'Runenschild, Wächterschild, Obsidianschild, Zauberschild, Schild der Hoffnung, Schwarzlicht-Schild, Heiliglicht-Schild, Geistbund-Schild, Ehrenschild, Violetter Schild, Abgrund-Schild',
  ],
});
