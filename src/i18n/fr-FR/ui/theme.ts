/*
 * Supplies the French labels of the theme settings; the type-only English import makes a missing
 * or misspelled key a compile error.
 */
import type * as english from '@/i18n/en-US/ui/theme';

export const theme: typeof english.theme = {
  color: {
    blue: 'Bleu',
    cyan: 'Cyan',
    green: 'Vert',
    label: 'Couleur',
    orange: 'Orange',
    red: 'Rouge',
    rose: 'Rose',
    violet: 'Violet',
    yellow: 'Jaune',
    zinc: 'Zinc',
  },
  radius: 'Arrondi des coins',
  title: {
    label: 'Couleurs et formes',
    sub: "Choisissez les couleurs et les coins de l'interface",
  },
};
