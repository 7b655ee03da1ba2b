/*
 * Supplies the Italian texts for the trinket codex and for dismantling, reverting and upgrading.
 */
import type * as english from '@/i18n/en-US/ui/trinket';

/**
 * Under upgrade, star is the short action label and starTitle the noun used as its heading.
 */
export const trinket: typeof english.trinket = {
  codex: {
    empty: 'Nessun accessorio soddisfa i criteri',
    label: 'Codex',
    title: 'Codex accessori',
  },
  disassemble: {
    label: 'Smonta',
    title: 'Smonta accessori',
  },
  maxTier: 'Grado massimo raggiunto',
  revert: {
    label: 'Ripristina',
    title: 'Ripristina accessorio',
  },
  select: 'Scegli',
  upgrade: {
    star: 'Rafforza',
    starTitle: 'Rafforzamento accessorio',
    tierTitle: 'Miglioramento accessorio',
  },
};
