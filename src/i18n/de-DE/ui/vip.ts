/*
 * Holds the German VIP texts; the title is a template, so level 5 gives "VIP-Vorteile auf Stufe
 * 5".
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/vip';

export const vip: typeof english.vip = {
  bonus: 'VIP-Vorteile',
  maxLevel: 'Höchste VIP-Stufe erreicht',
  next: 'Nächste Stufe',
  previous: 'Vorherige Stufe',
  title: createTemplate('VIP-Vorteile auf Stufe {1}'),
  upgradeExp: 'EP bis zur nächsten Stufe',
};
