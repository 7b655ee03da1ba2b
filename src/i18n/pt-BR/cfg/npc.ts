/*
 * Gives the Portuguese name and spoken lines of each character or object on the map, keyed by a
 * numeric id, with an empty list for those that say nothing. The English table is imported as a
 * type only, so it shapes this one without being loaded.
 */
import type * as english from '@/i18n/en-US/cfg/npc';

/**
 * Quest texts refer to these ids with markers such as [npc:100010] and write the article
 * themselves, as in "um [npc:100010]", so a new name should keep the gender of the old one.
 */
export const npc: typeof english.npc = {
  100001: ['Despertar de um sonho', []],
  100002: ['Aldeão', []],
  100003: ['Ancião', []],
  100004: ['Pescador', []],
  100005: ['Investigar a caverna', []],
  100006: ['Comerciante de cavalos', []],
  100007: ['Capitão', ['O mar está calmo hoje, e eu não confio nisso. Suba a bordo quando quiser.']],
  100008: ['Pequena tartaruga marinha perdida', []],
  100009: ['Caranguejo da maré', []],
  100010: ['Caranguejo da caverna', []],
  100011: ['Caranguejo gigante vítreo', []],
  100012: ['Pirata', []],
  100013: ['Capitão pirata', []],
  100014: ['Gili', ['Você viu uma tartaruguinha? Ela tem uma mancha branca no casco e odeia despedidas.']],
  100015: ['Cartaz de procurado', []],
  100016: ['Hein, o Glutão', []],
  100020: [
    'Kane',
    ['Bem-vindos ao Orgulho do Alvorecer! Camas lá em cima, ensopado no fogo, notícias em cada mesa.'],
  ],
};
