import type * as english from '@/i18n/en-US/ui/trinket';

export const trinket: typeof english.trinket = {
  codex: {
    empty: 'Walang tumutugmang alahas',
    label: 'Codex',
    title: 'Codex ng Alahas',
  },
  disassemble: {
    label: 'I-disassemble',
    title: 'I-disassemble ang Alahas',
  },
  maxTier: 'Naabot na ang max tier',
  revert: {
    label: 'Ibalik',
    title: 'Ibalik ang Alahas',
  },
  select: 'Piliin',
  upgrade: {
    star: 'Pahusayin',
    starTitle: 'Pagpapahusay ng Alahas',
    tierTitle: 'Pag-upgrade ng Alahas',
  },
};
