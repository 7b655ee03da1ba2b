/*
 * Gives the Romanian name and story of each world boss as plain strings, keyed by boss number.
 */
import type * as english from '@/i18n/en-US/cfg/world-boss';

/**
 * The name joins an epithet and a proper name with a middle dot, and the story repeats the proper
 * name alone, so a rename must be made in both.
 */
export const worldBoss: typeof english.worldBoss = {
  1: {
    name: 'Țesător de Ceață · Morzar',
    desc: 'Morzar sălășluiește acolo unde mlaștina a înghițit drumul. Din suflare și glasuri înecate toarce o ceață în care oștiri întregi și-au pierdut calea. Când clopotele orașelor de graniță bat fără vânt, înseamnă că s-a apropiat.',
  },
  2: {
    name: 'Inimă Ofilită · Barluk',
    desc: 'Barluk a fost cândva paznicul celui mai vechi crâng, până când au venit topoarele și i s-a uscat inima. Acum uriașul umblă pe pământ la asfințit, și unde se odihnește nu mai crește nimic o sută de ani. Unii spun că încă mai caută sămânța pe care trebuia s-o apere.',
  },
};
