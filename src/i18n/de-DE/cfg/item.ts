/*
 * Builds the German names and descriptions of the game's items, keyed by numeric item id. Each
 * entry is a pair whose first element is the name and whose second is the description, and
 * toNameDescTable turns the whole record into the exported table. Descriptions refer to features,
 * shops, summon sources and other items through bracketed tags, so that wording can live in one
 * place. The English table is imported as a type alone: it constrains the shape of the result at
 * compile time and adds no runtime import.
 */
import { toNameDescTable } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/item';

/**
 * Shared by the six choice boxes 30001 to 30006, which differ in name but behave alike for the
 * player. Editing this text changes all six descriptions at once; a box that needs its own
 * explanation must get its own string in place of the constant.
 */
const CHOICE = 'Wähle bei jeder Nutzung eine Belohnung aus mehreren Optionen.';

/**
 * Order within a pair matters: both elements are strings, so swapping name and description would
 * still compile. Ids are the link to the rest of the game data and are not consecutive; 20027 is
 * followed by 20030, for example. Amounts such as 20 shards for a 3-star hero, 30 for a 4-star and
 * 50 for a 5-star are plain text, so they have to be edited by hand when the matching game rule
 * changes. Large numbers are typed with the German thousands point, as in "1.000 Kopfgeldpunkte".
 * Entry 20022 points at [item:10012] instead of spelling out "Seher-Siegel". Articles before tags
 * are fixed and must suit the inserted noun's gender.
 */
export const item: typeof english.item = toNameDescTable({
  10001: [
    'Ehrenpunkte',
    'Durch [feat:arena]-Herausforderungen erhalten. Kann im [enum:shopType.3] ausgegeben werden.',
  ],
  10002: [
    'Seelensplitter',
    'Durch das Zerlegen von Helden erhalten. Kann im [enum:shopType.6] ausgegeben werden.',
  ],
  10003: [
    'Expeditionsruf',
    'Auf der [feat:expedition] erhalten. Kann im [enum:shopType.4] ausgegeben werden.',
  ],
  10004: [
    'Gildenbeitrag',
    'Durch Aktivitäten der Gilde erhalten. Kann im [enum:shopType.5] ausgegeben werden.',
  ],
  10005: ['Mutabzeichen', 'Ein Abzeichen für Tapfere. Nötig für den Aufstieg von Helden.'],
  10006: ['Malachit', 'Ein tiefgrüner Stein. Nötig, um Helden-Edelsteine aufzuwerten.'],
  10007: ['Arena-Herausforderungsticket', 'Erlaubt eine Herausforderung in der [feat:arena].'],
  10008: ['Glückssilbermünze', 'Eine Silbermünze, die einmal am [feat:wheel] dreht.'],
  10009: ['Glücksgoldmünze', 'Eine Goldmünze, die einmal am Premium-[feat:wheel] dreht.'],
  10010: ['Beschwörungssiegel', 'Siegel mit einem mystischen Kreis, verwendet für [enum:cmdSource.93].'],
  10011: ['Beschwörungsrolle', 'Rolle mit uralten Beschwörungen, verwendet für [enum:cmdSource.95].'],
  10012: ['Seher-Siegel', 'Das Zeichen eines Sehers, verwendet für eine Seherbeschwörung.'],
  10013: [
    'Ersetzungsessenz',
    'Ersetzt einen 4- oder 5-Sterne-Helden durch einen anderen derselben Fraktion.',
  ],
  10014: [
    'Seherrelikt',
    'Durch Seherbeschwörungen erhalten. Kann im [enum:shopType.8] gegen Helden getauscht werden.',
  ],
  10015: ['Kopfgeld-Aktualisierungsticket', 'Aktualisiert Kopfgeldquests ohne Diamanten.'],
  10016: ['Radpunkte', 'Am [feat:wheel] erhalten. Kann im [enum:shopType.7] ausgegeben werden.'],
  10017: [
    'Freundschaftssiegel',
    'Ein Zeichen der Freundschaft. Beschwört bei der [feat:treasure] einen Schatz-Lord.',
  ],
  10018: ['Silberbarren', 'Schlichtes, schweres Silber. Nötig für höhere Artefaktstufen.'],
  10019: ['Goldbarren', 'Reines Gold. Nötig, um den Rang eines Artefakts zu erhöhen.'],
  10020: ['Ewige Ersetzungsessenz', 'Eine Essenz, die nie vergeht. Wandelt Helden ab 6 Sternen um.'],
  10021: ['Vierblättriges Kleeblatt', 'Ein Glücksfund. Kann bei Events gegen Belohnungen getauscht werden.'],
  10022: ['Blume', 'Noch ganz frisch. Kann bei Events gegen Belohnungen getauscht werden.'],
  10023: ['Feder', 'Leicht wie ein Seufzer. Kann bei Events gegen Belohnungen getauscht werden.'],
  10024: [
    'Glocke',
    'Um Mitternacht läutet sie von selbst. Kann bei Events gegen Belohnungen getauscht werden.',
  ],
  10025: ['Battle-Pass-Münze', 'Kann im [enum:shopType.9] ausgegeben werden.'],
  10026: [
    'Identifikationssiegel',
    'Wird bei der Ausrüstungsidentifikation verwendet, um die Mindestqualität des Ergebnisses zu erhöhen.',
  ],
  20001: ['3-Sterne-Heldensplitter', 'Sammle 20 Splitter, um einen 3-Sterne-Helden zu beschwören.'],
  20002: ['4-Sterne-Heldensplitter', 'Sammle 30 Splitter, um einen 4-Sterne-Helden zu beschwören.'],
  20003: ['4-Sterne-Untoten-Splitter', 'Sammle 30 Splitter, um einen 4-Sterne-Untoten-Helden zu beschwören.'],
  20004: ['4-Sterne-Arkan-Splitter', 'Sammle 30 Splitter, um einen 4-Sterne-Arkan-Helden zu beschwören.'],
  20005: ['4-Sterne-Abgrund-Splitter', 'Sammle 30 Splitter, um einen 4-Sterne-Abgrund-Helden zu beschwören.'],
  20006: ['4-Sterne-Natur-Splitter', 'Sammle 30 Splitter, um einen 4-Sterne-Natur-Helden zu beschwören.'],
  20007: [
    '4-Sterne-Schatten-Splitter',
    'Sammle 30 Splitter, um einen 4-Sterne-Schatten-Helden zu beschwören.',
  ],
  20008: ['4-Sterne-Licht-Splitter', 'Sammle 30 Splitter, um einen 4-Sterne-Licht-Helden zu beschwören.'],
  20009: ['5-Sterne-Heldensplitter', 'Sammle 50 Splitter, um einen 5-Sterne-Helden zu beschwören.'],
  20010: ['5-Sterne-Untoten-Splitter', 'Sammle 50 Splitter, um einen 5-Sterne-Untoten-Helden zu beschwören.'],
  20011: ['5-Sterne-Arkan-Splitter', 'Sammle 50 Splitter, um einen 5-Sterne-Arkan-Helden zu beschwören.'],
  20012: ['5-Sterne-Abgrund-Splitter', 'Sammle 50 Splitter, um einen 5-Sterne-Abgrund-Helden zu beschwören.'],
  20013: ['5-Sterne-Natur-Splitter', 'Sammle 50 Splitter, um einen 5-Sterne-Natur-Helden zu beschwören.'],
  20014: [
    '5-Sterne-Schatten-Splitter',
    'Sammle 50 Splitter, um einen 5-Sterne-Schatten-Helden zu beschwören.',
  ],
  20015: ['5-Sterne-Licht-Splitter', 'Sammle 50 Splitter, um einen 5-Sterne-Licht-Helden zu beschwören.'],
  20016: [
    '5-Sterne-Licht/Schatten-Splitter',
    'Sammle 50 Splitter, um zufällig einen Licht- oder Schatten-Helden zu beschwören.',
  ],
  20017: [
    'Untoten-Elite-Splitter',
    'Sammle 50 Splitter, um einen Untoten-Elite-5-Sterne-Helden zu beschwören.',
  ],
  20018: ['Arkan-Elite-Splitter', 'Sammle 50 Splitter, um einen Arkan-Elite-5-Sterne-Helden zu beschwören.'],
  20019: [
    'Abgrund-Elite-Splitter',
    'Sammle 50 Splitter, um einen Abgrund-Elite-5-Sterne-Helden zu beschwören.',
  ],
  20020: ['Natur-Elite-Splitter', 'Sammle 50 Splitter, um einen Natur-Elite-5-Sterne-Helden zu beschwören.'],
  20021: ['Kopfgeld-Rolle', 'Gewährt beim Einsatz 1.000 Kopfgeldpunkte.'],
  20022: ['Seher-Siegel-Splitter', 'Sammle 50 Splitter, um ein [item:10012] herzustellen.'],
  20023: ['Basis-Monatskarte', 'Gewährt sofort 500 Diamanten und 30 Tage lang jeden Tag eine Belohnung.'],
  20024: [
    'Premium-Monatskarte',
    'Gewährt sofort 2.000 Diamanten und 30 Tage lang jeden Tag eine bessere Belohnung.',
  ],
  20025: [
    'Anfänger-Ausrüstungstruhe I',
    'Enthält grüne identifizierte Ausrüstung, Beschwörungsmaterial und die nächste Truhe.',
  ],
  20026: [
    'Anfänger-Ausrüstungstruhe II',
    'Ab Stufe 30 nutzbar. Enthält blaue identifizierte Ausrüstung, Beschwörungsmaterial und die nächste Truhe.',
  ],
  20027: [
    'Anfänger-Ausrüstungstruhe III',
    'Ab Stufe 60 nutzbar. Enthält violette identifizierte Ausrüstung und Beschwörungsmaterial.',
  ],
  20030: [
    'Vier-Fraktionen-Elite-Splitter',
    'Sammle 50 Splitter, um einen Elite-5-Sterne-Helden einer der vier Grundfraktionen zu beschwören.',
  ],
  30001: ['Vier-Fraktionen-Wachstums-Wahlbox', CHOICE],
  30002: ['Licht/Schatten-Top-Wahlbox', CHOICE],
  30003: ['Licht/Schatten-Wahlbox', CHOICE],
  30004: ['Klassische Licht/Schatten-Wahlbox', CHOICE],
  30005: ['Arena-Kern-Wahlbox', CHOICE],
  30006: ['Glorreiche Licht/Schatten-Wahlbox', CHOICE],
  40001: [
    'Blauer Schmucksplitter',
    'Sammle 20 Splitter, um ein zufälliges blaues Schmuckstück herzustellen.',
  ],
  40002: [
    'Violetter Schmucksplitter',
    'Sammle 30 Splitter, um ein zufälliges violettes Schmuckstück herzustellen.',
  ],
  40003: [
    'Orangefarbener Schmucksplitter',
    'Sammle 50 Splitter, um ein zufälliges orangefarbenes Schmuckstück herzustellen.',
  ],
  40004: ['Roter Schmucksplitter', 'Sammle 100 Splitter, um ein zufälliges rotes Schmuckstück herzustellen.'],
  40005: [
    'Orangefarbener Exklusiv-Schmucksplitter',
    'Sammle 50 Splitter, um ein zufälliges orangefarbenes Schmuckstück für eine bestimmte Fraktion herzustellen.',
  ],
  40006: [
    'Roter Exklusiv-Schmucksplitter',
    'Sammle 100 Splitter, um ein zufälliges rotes Schmuckstück für eine bestimmte Fraktion herzustellen.',
  ],
  50001: ['Leckeres Krabbenfleisch', 'Süß, weiß und noch mit dem Duft des Meeres. Hein wartet schon darauf.'],
  50002: [
    'Brief des Ältesten',
    'Kane: Wer diesen Brief bringt, ist [me] und hat unser Dorf gerettet. Die Stadt ist groß, und die Zeiten sind finster. Gib ein Bett, eine warme Mahlzeit und deinen guten Rat. – Der Älteste der Morgendämmerungsinsel',
  ],
  50003: [
    'Verlorene Pferde',
    'Sie sind vor den Piraten geflohen und trauen niemandem mehr. Bring sie dem Pferdehändler zurück.',
  ],
});
