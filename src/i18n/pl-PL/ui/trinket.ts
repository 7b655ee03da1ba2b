/*
 * Polish texts for browsing, dismantling, reverting and upgrading trinkets.
 */
import type * as english from '@/i18n/en-US/ui/trinket';

/**
 * Under upgrade, star and tier are separate upgrades with their own titles, so their wording
 * should stay distinct.
 */
export const trinket: typeof english.trinket = {
  codex: {
    empty: 'Żaden bibelot nie spełnia kryteriów',
    label: 'Kodeks',
    title: 'Kodeks bibelotów',
  },
  disassemble: {
    label: 'Rozłóż',
    title: 'Rozkładanie bibelotów',
  },
  maxTier: 'Osiągnięto maksymalną rangę',
  revert: {
    label: 'Cofnij',
    title: 'Cofnij bibelot',
  },
  select: 'Wybierz',
  upgrade: {
    star: 'Wzmocnij',
    starTitle: 'Wzmacnianie bibelotu',
    tierTitle: 'Ulepszanie bibelotu',
  },
};
