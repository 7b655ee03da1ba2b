/*
 * Supplies the French trinket texts, grouped by action.
 */
import type * as english from '@/i18n/en-US/ui/trinket';

/**
 * The codex, disassemble and revert groups pair a label with a title; upgrade instead names its
 * texts by star and tier.
 */
export const trinket: typeof english.trinket = {
  codex: {
    empty: 'Aucun accessoire ne correspond',
    label: 'Codex',
    title: 'Codex des accessoires',
  },
  disassemble: {
    label: 'Démonter',
    title: 'Démonter des accessoires',
  },
  maxTier: 'Palier maximum atteint',
  revert: {
    label: 'Restaurer',
    title: 'Restaurer un accessoire',
  },
  select: 'Choisir',
  upgrade: {
    star: 'Renforcer',
    starTitle: 'Renforcer un accessoire',
    tierTitle: 'Améliorer un accessoire',
  },
};
