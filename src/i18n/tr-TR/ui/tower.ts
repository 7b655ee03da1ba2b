/*
 * Turkish tower texts; the rules in `helpTips`, every fifth floor and 30 minutes, are plain prose,
 * not parameters.
 */
import type * as english from '@/i18n/en-US/ui/tower';

export const tower: typeof english.tower = {
  helpTips: ['Geçtiğiniz her kat ödül, her beşinci kat hazine verir.', 'Her 30 dakikada bir hak yenilenir.'],
  regenTime: 'Sonraki Hak',
  replays: 'Tekrarlar',
  replaysEmpty: 'Bu katın henüz tekrarı yok',
  watch: 'İzle',
  times: 'Haklar',
};
