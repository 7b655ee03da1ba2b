/*
 * Provides the Indonesian name and background story of each world boss, keyed by boss number.
 */
import type * as english from '@/i18n/en-US/cfg/world-boss';

/**
 * Each name puts the epithet first and the proper name after the middle dot, and the story then
 * uses the proper name alone, so a renamed boss needs both strings changed.
 */
export const worldBoss: typeof english.worldBoss = {
  1: {
    name: 'Penenun Kabut · Morzar',
    desc: 'Morzar berdiam di tempat rawa menelan jalan. Dari napas dan suara-suara yang tenggelam ia menenun kabut, tempat seluruh pasukan tersesat. Bila lonceng kota perbatasan berbunyi tanpa angin, ia telah mendekat.',
  },
  2: {
    name: 'Hati Layu · Barluk',
    desc: 'Barluk dulu penjaga hutan tertua, sampai kapak-kapak datang dan hatinya mengering. Kini raksasa itu berjalan di waktu senja, dan di tempat ia beristirahat tak ada yang tumbuh selama seratus tahun. Konon ia masih mencari benih yang seharusnya ia lindungi.',
  },
};
