/*
 * Holds the Italian name and background story of the world bosses, keyed by numeric id and checked
 * against the type of the English texts.
 */
import type * as english from '@/i18n/en-US/cfg/world-boss';

/**
 * Names join an epithet and a proper name with " · ", and the story uses the proper name alone, so
 * rename a boss in both places.
 */
export const worldBoss: typeof english.worldBoss = {
  1: {
    name: 'Tessitore di Nebbia · Morzar',
    desc: 'Morzar dimora dove la palude ha inghiottito la strada. Con il suo fiato e le voci degli annegati tesse una nebbia in cui interi eserciti hanno perso la via. Quando le campane delle città di confine suonano senza vento, vuol dire che si è avvicinato.',
  },
  2: {
    name: 'Cuore Appassito · Barluk',
    desc: "Barluk era un tempo il guardiano del bosco più antico, finché vennero le asce e il suo cuore inaridì. Ora il gigante vaga per la terra al crepuscolo, e dove riposa non cresce nulla per cent'anni. C'è chi dice che cerchi ancora il seme che doveva proteggere.",
  },
};
