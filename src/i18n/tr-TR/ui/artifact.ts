/*
 * Holds the Turkish texts for artifacts, their quests, reset and tiers.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/artifact';

/**
 * tier.attr forms an ordinal with a dot, so 2 gives "2. Kademe Özellikleri". resetTips promises a
 * refund of everything except gold and must match the actual reset rule.
 */
export const artifact: typeof english.artifact = {
  activate: 'Etkinleştir',
  helpTips: [
    'Eser değerleri dizilişteki her kahraman için geçerlidir.',
    'Açmak için eser görevlerini tamamlayın; güçlenmek için seviye ve kademe yükseltin.',
  ],
  questList: 'Eser Görevleri',
  resetTips: 'Sıfırlama, Altın dışındaki tüm malzemeleri iade eder',
  select: 'Seç',
  tier: {
    attr: createTemplate('{1}. Kademe Özellikleri'),
    label: 'Kademe',
    tips: 'Kademe yükseltmek için gerekli seviyeye ulaşılmalı',
    upgrade: 'Kademe Yükselt',
  },
};
