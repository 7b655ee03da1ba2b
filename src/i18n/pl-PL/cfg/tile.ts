/*
 * Gives map tiles their Polish name and description as a pair, keyed by tile id, and passes the
 * table through tileTexts when the module loads. Stretches of coast that differ just in their
 * number share one description constant, while the other places have their own text. The English
 * tile table serves purely as the type of the result.
 */
import { tileTexts } from '@/i18n-shared/generated-names';
import type * as english from '@/i18n/en-US/cfg/tile';

/**
 * Shared by the seven rocky coast tiles, 90007 to 90013, so an edit here changes all of them.
 */
const SHORE =
  'Fale rozbijają się o czarną skałę, a bryzgi smakują solą i starymi wrakami. Piraci chętnie tu lądują, bo nie widać ich z wioski.';
/**
 * Shared by the twelve golden beach tiles, so it must fit each of them and can't mention a
 * particular spot.
 */
const BEACH = 'Ciepły złoty piasek aż po horyzont. Podczas odpływu wychodzą kraby, ostatnio o wiele za duże.';

/**
 * The number in a beach name doesn't follow the id: 90017 is beach 3, 90018 is beach 5, and
 * beaches 4 and 11 sit at 90026 and 90030. Don't renumber by position. Each pair is ordered name
 * first, description second.
 */
export const tile: typeof english.tile = tileTexts({
  40038: [
    'Wioska Rybacka Przylądkowa',
    'Między krzywymi domami na końcu lądu schną sieci. Zawijają tu statki z Wyspy Świtu.',
  ],
  90001: [
    'Chata starszego',
    'Książki, suszone zioła i ogień, który nigdy nie gaśnie. Kto szuka rady, przychodzi najpierw tutaj.',
  ],
  90002: [
    'Plac Świtu',
    'Serce wioski. Na tę starą studnię padają pierwsze promienie słońca w całym królestwie.',
  ],
  90003: ['Obskurna chata', 'Twoje własne cztery ściany. Dach przecieka, ale widok na morze jest bezcenny.'],
  90004: ['Chata rybaka', 'Pachnie tu dymem i śledziami. Lampa w oknie prowadzi spóźnione łodzie do domu.'],
  90005: ['Drewniana chata', 'Ktoś układa tu drewno na opał, jakby zima stała już u bram.'],
  90006: [
    'Wejście do wioski',
    'Dwa rzeźbione słupy i ścieżka w dzicz. Przed drogą wieśniacy dotykają drewna na szczęście.',
  ],
  90007: ['Skaliste wybrzeże 1', SHORE],
  90008: ['Skaliste wybrzeże 2', SHORE],
  90009: ['Skaliste wybrzeże 3', SHORE],
  90010: ['Skaliste wybrzeże 4', SHORE],
  90011: ['Skaliste wybrzeże 5', SHORE],
  90012: ['Skaliste wybrzeże 6', SHORE],
  90013: ['Skaliste wybrzeże 7', SHORE],
  90014: [
    'Obóz najeźdźców',
    'Kradzione beczki, podarte żagle i ogień, który płonie całą noc. Kapitan piratów czuje się tu jak u siebie.',
  ],
  90015: ['Złota plaża 1', BEACH],
  90016: ['Złota plaża 2', BEACH],
  90017: ['Złota plaża 3', BEACH],
  90018: ['Złota plaża 5', BEACH],
  90019: ['Złota plaża 6', BEACH],
  90020: ['Złota plaża 7', BEACH],
  90021: ['Złota plaża 8', BEACH],
  90022: ['Złota plaża 9', BEACH],
  90023: ['Złota plaża 10', BEACH],
  90024: ['Złota plaża 12', BEACH],
  90025: ['Opuszczony pomost', 'Brakuje połowy desek. Czasem ktoś tu jeszcze cumuje, ale nigdy za dnia.'],
  90026: ['Złota plaża 4', BEACH],
  90027: [
    'Grota Pływów',
    'Morze wydrążyło w klifie jaskinię. Coś stuka w ciemności, raz za razem, jak szczypce o kamień.',
  ],
  90028: [
    'Głęboka Grota Pływów',
    'Tak głęboko nie dociera słońce. Ściany lśnią jak szkło, a jedna z nich oddycha.',
  ],
  90029: [
    'Pomost Świtu',
    'Stąd odpływają statki do Aveonu. Niewielu z tych, którzy odpłynęli, chciało kiedykolwiek zawrócić.',
  ],
  90030: ['Złota plaża 11', BEACH],
});
