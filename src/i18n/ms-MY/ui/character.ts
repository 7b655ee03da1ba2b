import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/character';

export const character: typeof english.character = {
  attrAllocate: 'Agihkan',
  attrMappingFlat: createTemplate('Setiap mata +{1} {2}'),
  attrMappingPercent: createTemplate('Setiap mata +{1}% {2}'),
  character: 'Watak',
  inheritSkill: 'Warisi Kemahiran',
  inheritSkillConfirm: 'Wira yang digunakan akan hilang, dan Watak mewarisi kemahirannya berserta tahapnya.',
  inheritSkillStarTooHigh: createTemplate(
    'Kemahiran wira ini telah mencapai tahap maksimum pada {1} bintang. Menggunakan wira bintang lebih tinggi akan membazirkan sumber tambahan.',
  ),
};
