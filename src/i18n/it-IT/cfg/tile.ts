/*
 * Gives map tiles their Italian name and flavour text, keyed by tile id. Entries are pairs in a
 * fixed order, name first and description second, which tileTexts turns into the shape that the
 * English module's type demands. Stretches of similar coast share one description constant and
 * differ in name alone.
 */
import { tileTexts } from '@/i18n-shared/generated-names';
import type * as english from '@/i18n/en-US/cfg/tile';

/**
 * Shared by the seven rocky coast tiles, 90007 to 90013, so an edit here changes them together. It
 * has to stand above the tile table, because the table reads it while the module loads and a const
 * cannot be read before its declaration has run.
 */
const SHORE =
  'Le onde si infrangono sulla roccia nera, e gli spruzzi sanno di sale e di vecchi relitti. I pirati amano sbarcare qui, lontano dagli occhi del villaggio.';
/**
 * Shared by the twelve golden beach tiles, so the wording must suit them equally and cannot
 * mention a landmark found on just one.
 */
const BEACH =
  "Sabbia dorata e calda a perdita d'occhio. Con la bassa marea escono i granchi, e ultimamente sono fin troppo grandi.";

/**
 * The number in a beach name is not derived from its id: 90018 is beach 5, while beach 4 is 90026
 * and beach 11 is 90030. Look tiles up by id and leave the apparent gaps alone.
 */
export const tile: typeof english.tile = tileTexts({
  40038: [
    'Villaggio di pescatori del Capo',
    "Reti stese ad asciugare tra case storte, alla fine della terra. Qui attraccano le navi dell'Isola dell'Alba.",
  ],
  90001: [
    "Capanna dell'Anziano",
    'Libri, erbe secche e un fuoco che non si spegne mai. Chi cerca consiglio viene prima qui.',
  ],
  90002: [
    "Piazza dell'Alba",
    'Il cuore del villaggio. La prima luce di tutto il regno cade su questo vecchio pozzo.',
  ],
  90003: [
    'Capanna fatiscente',
    'Quattro mura tutte tue. Il tetto perde, ma la vista sul mare non ha prezzo.',
  ],
  90004: [
    'Capanna del Pescatore',
    'Odora di fumo e di aringhe. Una lampada alla finestra guida a casa le barche in ritardo.',
  ],
  90005: ['Capanna di legno', "Qualcuno accatasta legna come se l'inverno fosse già alla porta."],
  90006: [
    'Ingresso del Villaggio',
    'Due pali intagliati e un sentiero nella natura selvaggia. Prima di partire, tutti toccano il legno perché porti fortuna.',
  ],
  90007: ['Costa rocciosa 1', SHORE],
  90008: ['Costa rocciosa 2', SHORE],
  90009: ['Costa rocciosa 3', SHORE],
  90010: ['Costa rocciosa 4', SHORE],
  90011: ['Costa rocciosa 5', SHORE],
  90012: ['Costa rocciosa 6', SHORE],
  90013: ['Costa rocciosa 7', SHORE],
  90014: [
    'Accampamento dei Predoni',
    'Barili rubati, vele strappate e un fuoco che arde tutta la notte. Il Capitano Pirata fa come se fosse a casa sua.',
  ],
  90015: ['Spiaggia dorata 1', BEACH],
  90016: ['Spiaggia dorata 2', BEACH],
  90017: ['Spiaggia dorata 3', BEACH],
  90018: ['Spiaggia dorata 5', BEACH],
  90019: ['Spiaggia dorata 6', BEACH],
  90020: ['Spiaggia dorata 7', BEACH],
  90021: ['Spiaggia dorata 8', BEACH],
  90022: ['Spiaggia dorata 9', BEACH],
  90023: ['Spiaggia dorata 10', BEACH],
  90024: ['Spiaggia dorata 12', BEACH],
  90025: [
    'Molo abbandonato',
    "Metà delle assi non c'è più. Ogni tanto qualche barca attracca ancora, ma mai alla luce del giorno.",
  ],
  90026: ['Spiaggia dorata 4', BEACH],
  90027: [
    'Grotta della Marea',
    'Il mare ha scavato la scogliera. Qualcosa ticchetta nel buio, ancora e ancora, come chele sulla pietra.',
  ],
  90028: [
    'Grotta della Marea Profonda',
    'La luce del sole non arriva fin qui. Le pareti luccicano come vetro, e una di loro respira.',
  ],
  90029: [
    "Molo dell'Alba",
    'Da qui salpano le navi per Aveon. Pochi di quelli che sono partiti hanno mai voluto tornare.',
  ],
  90030: ['Spiaggia dorata 11', BEACH],
});
