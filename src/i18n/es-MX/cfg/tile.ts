/*
 * Holds the Spanish name and description of each listed map tile, as pairs keyed by tile id and
 * passed through tileTexts. Tiles that look alike share one description constant and differ in
 * their numbered names. Quest texts point at some of these ids through tile tokens, with articles
 * that fit the present names, so a change of gender in a name affects those sentences too.
 */
import { tileTexts } from '@/i18n-shared/generated-names';
import type * as english from '@/i18n/en-US/cfg/tile';

/**
 * Shared by the seven Costa Rocosa tiles, 90007 to 90013, so an edit here changes them all.
 */
const SHORE =
  'Las olas rompen contra la roca negra, y la espuma sabe a sal y a viejos naufragios. A los piratas les gusta desembarcar aquí, lejos de la vista de la aldea.';
/**
 * Shared by the twelve Playa Dorada tiles. Their ids are not one unbroken run, so check the table
 * before giving one of them a text of its own.
 */
const BEACH =
  'Arena dorada y tibia hasta donde alcanza la vista. Con la marea baja salen los cangrejos, y últimamente son demasiado grandes.';

/**
 * Each pair is name first, description second. The beach numbers do not follow the ids: 90018 is
 * Playa Dorada 5, while number 4 is 90026 and number 11 is 90030. A name therefore cannot be
 * worked out from its id.
 */
export const tile: typeof english.tile = tileTexts({
  40038: [
    'Aldea Pesquera del Cabo',
    'Las redes se secan entre casas torcidas en el fin de la tierra. Aquí atracan los barcos de la Isla del Alba.',
  ],
  90001: [
    'Cabaña del Anciano',
    'Libros, hierbas secas y un fuego que nunca se apaga. Quien necesita consejo viene aquí primero.',
  ],
  90002: [
    'Plaza del Alba',
    'El corazón de la aldea. El primer sol de todo el reino cae sobre este viejo pozo.',
  ],
  90003: [
    'Cabaña Decrépita',
    'Tus propias cuatro paredes. El techo gotea, pero la vista al mar no tiene precio.',
  ],
  90004: [
    'Cabaña del Pescador',
    'Huele a humo y a arenque. Una lámpara en la ventana guía de vuelta a las últimas barcas.',
  ],
  90005: ['Cabaña de Madera', 'Alguien apila leña aquí como si el invierno ya estuviera en la puerta.'],
  90006: [
    'Entrada de la Aldea',
    'Dos postes tallados y un sendero hacia lo salvaje. Los aldeanos tocan la madera para tener suerte antes de partir.',
  ],
  90007: ['Costa Rocosa 1', SHORE],
  90008: ['Costa Rocosa 2', SHORE],
  90009: ['Costa Rocosa 3', SHORE],
  90010: ['Costa Rocosa 4', SHORE],
  90011: ['Costa Rocosa 5', SHORE],
  90012: ['Costa Rocosa 6', SHORE],
  90013: ['Costa Rocosa 7', SHORE],
  90014: [
    'Campamento de Saqueadores',
    'Barriles robados, velas rotas y un fuego que arde toda la noche. El capitán pirata se ha instalado a sus anchas.',
  ],
  90015: ['Playa Dorada 1', BEACH],
  90016: ['Playa Dorada 2', BEACH],
  90017: ['Playa Dorada 3', BEACH],
  90018: ['Playa Dorada 5', BEACH],
  90019: ['Playa Dorada 6', BEACH],
  90020: ['Playa Dorada 7', BEACH],
  90021: ['Playa Dorada 8', BEACH],
  90022: ['Playa Dorada 9', BEACH],
  90023: ['Playa Dorada 10', BEACH],
  90024: ['Playa Dorada 12', BEACH],
  90025: [
    'Muelle Abandonado',
    'Faltan la mitad de las tablas. De vez en cuando aún atraca alguna barca, pero nunca de día.',
  ],
  90026: ['Playa Dorada 4', BEACH],
  90027: [
    'Gruta de las Mareas',
    'El mar ha ahuecado el acantilado. Algo chasquea en la oscuridad, una y otra vez, como pinzas contra la piedra.',
  ],
  90028: [
    'Profundidades de la Gruta de las Mareas',
    'Hasta aquí no llega el sol. Las paredes brillan como vidrio, y una de ellas respira.',
  ],
  90029: [
    'Muelle del Alba',
    'De aquí zarpan los barcos a Aveon. Pocos de los que se fueron han querido volver.',
  ],
  90030: ['Playa Dorada 11', BEACH],
});
