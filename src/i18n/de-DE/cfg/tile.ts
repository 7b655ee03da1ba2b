/*
 * Supplies the German name and description of map tiles, keyed by numeric tile id. Each entry is a
 * pair, name first and description second, and the whole table passes through tileTexts once when
 * the module loads. Stretches of coast that differ just in their number share one description
 * through a constant, while the other places have their own text.
 */
import { tileTexts } from '@/i18n-shared/generated-names';
import type * as english from '@/i18n/en-US/cfg/tile';

/**
 * Shared by the seven Felsküste tiles, 90007 to 90013, so an edit here changes all of them. It
 * must stay above the tileTexts call, which reads it during module load.
 */
const SHORE =
  'Wellen brechen an schwarzem Fels, und die Gischt schmeckt nach Salz und alten Wracks. Hier landen gern Piraten, denn vom Dorf aus sieht sie niemand.';
/**
 * Shared by the twelve Goldstrand tiles, whose ids are not one unbroken run.
 */
const BEACH =
  'Warmer goldener Sand, so weit das Auge reicht. Bei Ebbe kommen die Krabben heraus, und in letzter Zeit sind sie viel zu groß.';

/**
 * Ids and the numbers in the names do not advance together: 90018 is Goldstrand 5, while
 * Goldstrand 4 sits at 90026 and Goldstrand 11 at 90030. Look a tile up by id and don't derive its
 * name from its position.
 */
export const tile: typeof english.tile = tileTexts({
  40038: [
    'Kapfischerdorf',
    'Zwischen schiefen Häusern am Ende des Landes trocknen Netze. Hier legen die Schiffe von der Morgendämmerungsinsel an.',
  ],
  90001: [
    'Hütte des Ältesten',
    'Bücher, getrocknete Kräuter und ein Feuer, das nie ausgeht. Wer Rat braucht, kommt zuerst hierher.',
  ],
  90002: [
    'Morgenplatz',
    'Das Herz des Dorfes. Auf diesen alten Brunnen fällt das erste Sonnenlicht des ganzen Reiches.',
  ],
  90003: [
    'Schäbige Hütte',
    'Deine eigenen vier Wände. Das Dach ist undicht, aber der Blick aufs Meer ist unbezahlbar.',
  ],
  90004: ['Fischerhütte', 'Es riecht nach Rauch und Hering. Eine Lampe im Fenster führt späte Boote heim.'],
  90005: ['Holzhütte', 'Hier stapelt jemand Brennholz, als stünde der Winter schon vor der Tür.'],
  90006: [
    'Dorfeingang',
    'Zwei geschnitzte Pfosten und ein Pfad in die Wildnis. Vor dem Aufbruch berühren die Dorfbewohner das Holz, das bringt Glück.',
  ],
  90007: ['Felsküste 1', SHORE],
  90008: ['Felsküste 2', SHORE],
  90009: ['Felsküste 3', SHORE],
  90010: ['Felsküste 4', SHORE],
  90011: ['Felsküste 5', SHORE],
  90012: ['Felsküste 6', SHORE],
  90013: ['Felsküste 7', SHORE],
  90014: [
    'Räuberlager',
    'Gestohlene Fässer, zerrissene Segel und ein Feuer, das die ganze Nacht brennt. Der Piratenanführer hat es sich bequem gemacht.',
  ],
  90015: ['Goldstrand 1', BEACH],
  90016: ['Goldstrand 2', BEACH],
  90017: ['Goldstrand 3', BEACH],
  90018: ['Goldstrand 5', BEACH],
  90019: ['Goldstrand 6', BEACH],
  90020: ['Goldstrand 7', BEACH],
  90021: ['Goldstrand 8', BEACH],
  90022: ['Goldstrand 9', BEACH],
  90023: ['Goldstrand 10', BEACH],
  90024: ['Goldstrand 12', BEACH],
  90025: [
    'Verlassener Steg',
    'Die Hälfte der Planken fehlt. Ab und zu legt hier noch ein Boot an, aber nie bei Tageslicht.',
  ],
  90026: ['Goldstrand 4', BEACH],
  90027: [
    'Gezeitengrotte',
    'Das Meer hat die Klippe ausgehöhlt. Im Dunkeln klickt etwas, immer wieder, wie Scheren auf Stein.',
  ],
  90028: [
    'Tiefe Gezeitengrotte',
    'So weit reicht kein Sonnenlicht. Die Wände glitzern wie Glas, und eine von ihnen atmet.',
  ],
  90029: ['Morgenpier', 'Von hier fahren die Schiffe nach Aveon. Wer ging, wollte selten umkehren.'],
  90030: ['Goldstrand 11', BEACH],
});
