import type * as english from '@/i18n/en-US/ui/trinket';

export const trinket: typeof english.trinket = {
  codex: {
    empty: 'Ningún accesorio cumple los criterios',
    label: 'Códice',
    title: 'Códice de accesorios',
  },
  disassemble: {
    label: 'Desmontar',
    title: 'Desmontar accesorios',
  },
  maxTier: 'Rango máximo alcanzado',
  revert: {
    label: 'Revertir',
    title: 'Revertir accesorio',
  },
  select: 'Seleccionar',
  upgrade: {
    star: 'Mejorar',
    starTitle: 'Mejora de accesorio',
    tierTitle: 'Ascenso de accesorio',
  },
};
