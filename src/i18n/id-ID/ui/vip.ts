/*
 * Indonesian text for the VIP benefits view, including level navigation and the level cap.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/vip';

export const vip: typeof english.vip = {
  bonus: 'Manfaat VIP',
  maxLevel: 'Level VIP Maks Tercapai',
  next: 'Level berikutnya',
  previous: 'Level sebelumnya',
  title: createTemplate('Hak VIP Level {1}'),
  upgradeExp: 'EXP ke Level Berikutnya',
};
