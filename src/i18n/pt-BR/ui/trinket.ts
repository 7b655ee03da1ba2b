import type * as english from '@/i18n/en-US/ui/trinket';

export const trinket: typeof english.trinket = {
  codex: {
    empty: 'Nenhum acessório atende aos critérios',
    label: 'Códice',
    title: 'Códice de Acessórios',
  },
  disassemble: {
    label: 'Desmontar',
    title: 'Desmontar acessórios',
  },
  maxTier: 'Grau máximo atingido',
  revert: {
    label: 'Reverter',
    title: 'Reverter acessório',
  },
  select: 'Selecionar',
  upgrade: {
    star: 'Reforçar',
    starTitle: 'Reforço de Acessório',
    tierTitle: 'Evolução de Acessório',
  },
};
