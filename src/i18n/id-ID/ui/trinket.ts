/*
 * Indonesian text for trinkets: codex, dismantling, reverting and upgrading.
 */
import type * as english from '@/i18n/en-US/ui/trinket';

/**
 * Star and tier upgrades use different words, "Penguatan" and "Peningkatan", so the two dialogs
 * stay distinguishable.
 */
export const trinket: typeof english.trinket = {
  codex: {
    empty: 'Tidak ada perhiasan yang memenuhi kriteria',
    label: 'Kodeks',
    title: 'Kodeks Perhiasan',
  },
  disassemble: {
    label: 'Bongkar',
    title: 'Bongkar Perhiasan',
  },
  maxTier: 'Tier maks tercapai',
  revert: {
    label: 'Kembalikan',
    title: 'Kembalikan Perhiasan',
  },
  select: 'Pilih',
  upgrade: {
    star: 'Perkuat',
    starTitle: 'Penguatan Perhiasan',
    tierTitle: 'Peningkatan Perhiasan',
  },
};
