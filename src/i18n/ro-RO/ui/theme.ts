/*
 * Names the theme colours and options in Romanian.
 */
import type * as english from '@/i18n/en-US/ui/theme';

/**
 * `color.label` is the heading beside the colour names, so not every key of `color` is a colour.
 */
export const theme: typeof english.theme = {
  color: {
    blue: 'Albastru',
    cyan: 'Turcoaz',
    green: 'Verde',
    label: 'Culoare',
    orange: 'Portocaliu',
    red: 'Roșu',
    rose: 'Roz',
    violet: 'Violet',
    yellow: 'Galben',
    zinc: 'Zinc',
  },
  radius: 'Colțuri',
  title: {
    label: 'Temă',
    sub: 'Alege culorile și colțurile interfeței',
  },
};
