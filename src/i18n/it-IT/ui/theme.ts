/*
 * Supplies the Italian labels for choosing the interface colour and corner style; the English type
 * decides which keys must be here.
 */
import type * as english from '@/i18n/en-US/ui/theme';

export const theme: typeof english.theme = {
  color: {
    blue: 'Blu',
    cyan: 'Ciano',
    green: 'Verde',
    label: 'Colore',
    orange: 'Arancione',
    red: 'Rosso',
    rose: 'Rosa',
    violet: 'Viola',
    yellow: 'Giallo',
    zinc: 'Zinco',
  },
  radius: 'Angoli',
  title: {
    label: 'Tema',
    sub: "Scegli i colori e gli angoli dell'interfaccia",
  },
};
