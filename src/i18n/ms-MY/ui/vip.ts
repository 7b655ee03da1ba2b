/*
 * Supplies Malay text for VIP levels and benefits.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/vip';

/**
 * Passing 3 to title gives "Keistimewaan VIP Tahap 3".
 */
export const vip: typeof english.vip = {
  bonus: 'Faedah VIP',
  maxLevel: 'Tahap VIP Maksimum Dicapai',
  next: 'Tahap seterusnya',
  previous: 'Tahap sebelumnya',
  title: createTemplate('Keistimewaan VIP Tahap {1}'),
  upgradeExp: 'EXP ke Tahap Seterusnya',
};
