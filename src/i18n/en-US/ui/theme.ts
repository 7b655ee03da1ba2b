/*
 * Names the theme colors and corner setting; in the color table, label is the heading and sits
 * beside the color names, so it isn't a color itself.
 */
import { allowAnyKey } from '@/i18n-shared/text-tables';
export const theme = {
  color: allowAnyKey({
    blue: 'Blue',
    cyan: 'Cyan',
    green: 'Green',
    label: 'Color',
    orange: 'Orange',
    red: 'Red',
    rose: 'Rose',
    violet: 'Violet',
    yellow: 'Yellow',
    zinc: 'Zinc',
  }),
  radius: 'Corner Radius',
  title: {
    label: 'Theme',
    sub: 'Choose the colors and corners of the interface',
  },
};
