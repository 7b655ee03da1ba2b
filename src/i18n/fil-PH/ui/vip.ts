import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/vip';

export const vip: typeof english.vip = {
  bonus: 'Mga Benepisyo ng VIP',
  maxLevel: 'Naabot na ang Max VIP Level',
  next: 'Susunod na level',
  previous: 'Nakaraang level',
  title: createTemplate('Mga Pribilehiyo ng VIP Level {1}'),
  upgradeExp: 'EXP Hanggang Susunod',
};
