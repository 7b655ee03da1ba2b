/*
 * Russian names of the theme colours, some of them evocative rather than literal: green reads as
 * "grass".
 */
import type * as english from '@/i18n/en-US/ui/theme';

export const theme: typeof english.theme = {
  color: {
    blue: 'Синий',
    cyan: 'Циан',
    green: 'Трава',
    label: 'Цвет',
    orange: 'Огонь',
    red: 'Алый',
    rose: 'Роза',
    violet: 'Ирис',
    yellow: 'Лимон',
    zinc: 'Серый',
  },
  radius: 'Скругление углов',
  title: {
    label: 'Тема',
    sub: 'Выберите цвета и углы интерфейса',
  },
};
