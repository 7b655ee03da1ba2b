/*
 * Supplies the Brazilian Portuguese name and description of map tiles, keyed by numeric tile id.
 * Rows go through tileTexts, and the result must fit the type of the English table, which is
 * imported as a type only and so adds no runtime dependency. Descriptions shared by several tiles
 * live in constants, while places with their own story carry their text inline.
 */
import { tileTexts } from '@/i18n-shared/generated-names';
import type * as english from '@/i18n/en-US/cfg/tile';

/**
 * Shared by the seven Costa Rochosa tiles, 90007 to 90013, so an edit here changes the description
 * of all seven at once.
 */
const SHORE =
  'As ondas quebram na rocha negra, e a espuma tem gosto de sal e de velhos naufrágios. Os piratas gostam de desembarcar aqui, longe dos olhos da aldeia.';
/**
 * Shared by the twelve Praia Dourada tiles. A beach that needs its own text must get an inline
 * string instead of a change here.
 */
const BEACH =
  'Areia dourada e quente até onde a vista alcança. Na maré baixa saem os caranguejos, e ultimamente estão grandes demais.';

/**
 * Each row is a pair in fixed order: name first, description second. The number in a name is part
 * of the text and does not follow from the id: 90017 is Praia Dourada 3, 90018 is 5, while 4 sits
 * at 90026 and 11 at 90030. Look tiles up by id, not by counting rows.
 */
export const tile: typeof english.tile = tileTexts({
  40038: [
    'Aldeia Pesqueira do Cabo',
    'Redes secam entre casas tortas no fim da terra. Os navios da Ilha do Alvorecer atracam aqui.',
  ],
  90001: [
    'Cabana do Ancião',
    'Livros, ervas secas e um fogo que nunca se apaga. Quem precisa de conselho vem aqui primeiro.',
  ],
  90002: [
    'Praça do Alvorecer',
    'O coração da aldeia. O primeiro raio de sol de todo o reino cai sobre este velho poço.',
  ],
  90003: [
    'Cabana Esfarrapada',
    'As suas quatro paredes. O telhado tem goteiras, mas a vista do mar não tem preço.',
  ],
  90004: [
    'Cabana do Pescador',
    'Cheira a fumaça e arenque. Uma lamparina na janela guia os barcos atrasados para casa.',
  ],
  90005: ['Cabana de Madeira', 'Alguém empilha lenha aqui como se o inverno já estivesse no portão.'],
  90006: [
    'Entrada da Aldeia',
    'Dois postes entalhados e uma trilha para o mato. Os aldeões tocam a madeira para dar sorte antes de partir.',
  ],
  90007: ['Costa Rochosa 1', SHORE],
  90008: ['Costa Rochosa 2', SHORE],
  90009: ['Costa Rochosa 3', SHORE],
  90010: ['Costa Rochosa 4', SHORE],
  90011: ['Costa Rochosa 5', SHORE],
  90012: ['Costa Rochosa 6', SHORE],
  90013: ['Costa Rochosa 7', SHORE],
  90014: [
    'Acampamento dos Saqueadores',
    'Barris roubados, velas rasgadas e um fogo que arde a noite toda. O Capitão pirata fez daqui a sua casa.',
  ],
  90015: ['Praia Dourada 1', BEACH],
  90016: ['Praia Dourada 2', BEACH],
  90017: ['Praia Dourada 3', BEACH],
  90018: ['Praia Dourada 5', BEACH],
  90019: ['Praia Dourada 6', BEACH],
  90020: ['Praia Dourada 7', BEACH],
  90021: ['Praia Dourada 8', BEACH],
  90022: ['Praia Dourada 9', BEACH],
  90023: ['Praia Dourada 10', BEACH],
  90024: ['Praia Dourada 12', BEACH],
  90025: [
    'Cais Abandonado',
    'Metade das tábuas se foi. Ainda atracam barcos aqui de vez em quando, mas nunca à luz do dia.',
  ],
  90026: ['Praia Dourada 4', BEACH],
  90027: [
    'Gruta da Maré',
    'O mar escavou o penhasco. Algo estala no escuro, de novo e de novo, como garras na pedra.',
  ],
  90028: [
    'Profundezas da Gruta da Maré',
    'Nenhuma luz do sol chega até aqui. As paredes brilham como vidro, e uma delas está respirando.',
  ],
  90029: ['Cais do Alvorecer', 'Daqui saem os navios para Aveon. Poucos dos que partiram quiseram voltar.'],
  90030: ['Praia Dourada 11', BEACH],
});
