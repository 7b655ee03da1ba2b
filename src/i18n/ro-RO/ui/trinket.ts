/*
 * Supplies the Romanian trinket texts, mostly as a short `label` with a fuller `title`.
 */
import type * as english from '@/i18n/en-US/ui/trinket';

/**
 * Under `upgrade`, strengthening by star and improving by tier use different words, which keeps
 * the two apart.
 */
export const trinket: typeof english.trinket = {
  codex: {
    empty: 'Niciun accesoriu nu corespunde criteriilor',
    label: 'Codex',
    title: 'Codex accesorii',
  },
  disassemble: {
    label: 'Dezasamblează',
    title: 'Dezasamblează accesorii',
  },
  maxTier: 'Rang maxim atins',
  revert: {
    label: 'Restabilește',
    title: 'Restabilește accesoriul',
  },
  select: 'Alege',
  upgrade: {
    star: 'Întărește',
    starTitle: 'Întărire accesoriu',
    tierTitle: 'Îmbunătățire accesoriu',
  },
};
