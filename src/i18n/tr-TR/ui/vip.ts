/*
 * Turkish VIP texts; only `title` takes an argument, so 5 for `{1}` gives "VIP 5 Avantajları".
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/vip';

export const vip: typeof english.vip = {
  bonus: 'VIP Avantajları',
  maxLevel: 'Maksimum VIP Seviyesine Ulaşıldı',
  next: 'Sonraki seviye',
  previous: 'Önceki seviye',
  title: createTemplate('VIP {1} Avantajları'),
  upgradeExp: 'Sonraki Seviyeye EXP',
};
