/*
 * Supplies Malay text for browsing, dismantling, reverting and upgrading trinkets.
 */
import type * as english from '@/i18n/en-US/ui/trinket';

/**
 * Within upgrade, the star keys speak of strengthening and tierTitle of raising the tier, so their
 * wording isn't interchangeable.
 */
export const trinket: typeof english.trinket = {
  codex: {
    empty: 'Tiada perhiasan memenuhi kriteria',
    label: 'Kodex',
    title: 'Kodex Perhiasan',
  },
  disassemble: {
    label: 'Bongkar',
    title: 'Bongkar Perhiasan',
  },
  maxTier: 'Peringkat maksimum dicapai',
  revert: {
    label: 'Kembalikan',
    title: 'Kembalikan Perhiasan',
  },
  select: 'Pilih',
  upgrade: {
    star: 'Kukuhkan',
    starTitle: 'Pengukuhan Perhiasan',
    tierTitle: 'Naik Taraf Perhiasan',
  },
};
