import type * as english from '@/i18n/en-US/ui/theme';

export const theme: typeof english.theme = {
  color: {
    blue: 'Azul',
    cyan: 'Cian',
    green: 'Verde',
    label: 'Color',
    orange: 'Naranja',
    red: 'Rojo',
    rose: 'Rosa',
    violet: 'Violeta',
    yellow: 'Amarillo',
    zinc: 'Zinc',
  },
  radius: 'Redondeo de esquinas',
  title: {
    label: 'Colores y formas',
    sub: 'Elige los colores y las esquinas de la interfaz',
  },
};
