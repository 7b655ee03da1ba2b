/*
 * Russian texts for the tower; tables.test.ts lets helpTips differ from English in length.
 */
import type * as english from '@/i18n/en-US/ui/tower';

export const tower: typeof english.tower = {
  helpTips: [
    'Каждый пройденный этаж приносит награды, а каждый пятый — сокровище.',
    'Одна попытка восстанавливается за 30 минут.',
  ],
  regenTime: 'До попытки',
  replays: 'Повторы',
  replaysEmpty: 'Повторов этого этажа пока нет',
  watch: 'Смотреть',
  times: 'Попытки',
};
