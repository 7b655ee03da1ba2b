import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/character';

export const character: typeof english.character = {
  attrAllocate: 'Dağıt',
  attrMappingFlat: createTemplate('Puan başına +{1} {2}'),
  attrMappingPercent: createTemplate('Puan başına +%{1} {2}'),
  character: 'Karakter',
  inheritSkill: 'Beceri Devral',
  inheritSkillConfirm:
    'Harcanan kahraman kaybolur, Karakter onun becerilerini ve beceri seviyelerini devralır.',
  inheritSkillStarTooHigh: createTemplate(
    'Bu kahramanın becerileri {1} yıldızda maksimum seviyeye ulaştı. Daha yüksek yıldızlı kahraman kullanmak kaynak israfıdır.',
  ),
};
