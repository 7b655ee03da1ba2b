import type * as english from '@/i18n/en-US/ui/trinket';

export const trinket: typeof english.trinket = {
  codex: {
    empty: 'Aucun accessoire ne correspond',
    label: 'Codex',
    title: 'Codex des accessoires',
  },
  disassemble: {
    label: 'Démonter',
    title: 'Désassembler les bijoux',
  },
  maxTier: 'Niveau maximum atteint',
  revert: {
    label: 'Restaurer',
    title: 'Restaurer un bijou',
  },
  select: 'Choisir',
  upgrade: {
    star: 'Renforcer',
    starTitle: 'Renforcer un bijou',
    tierTitle: 'Améliorer un bijou',
  },
};
