import { lookup } from '@/i18n-shared/records';
export const theme = {
  color: lookup({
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
