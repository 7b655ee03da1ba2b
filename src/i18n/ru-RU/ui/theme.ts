import type * as english from '@/i18n/en-US/ui/theme';

export const theme: typeof english.theme = {
  color: {
    blue: 'Синий',
    cyan: 'Голубой',
    green: 'Зелёный',
    label: 'Цвет',
    orange: 'Оранжевый',
    red: 'Красный',
    rose: 'Розовый',
    violet: 'Фиолетовый',
    yellow: 'Жёлтый',
    zinc: 'Серый',
  },
  radius: 'Скругление углов',
  title: {
    label: 'Тема',
    sub: 'Выберите цвета и углы интерфейса',
  },
};
