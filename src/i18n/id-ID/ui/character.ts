/*
 * Indonesian text for the player's own character: spending attribute points and inheriting a skill
 * from a consumed hero.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/character';

/**
 * The percent template supplies its own plus and % signs, so {1} is a bare number: 5 reads "+5%".
 */
export const character: typeof english.character = {
  attrAllocate: 'Alokasikan',
  attrMappingFlat: createTemplate('Per poin +{1} {2}'),
  attrMappingPercent: createTemplate('Per poin +{1}% {2}'),
  character: 'Karakter',
  inheritSkill: 'Warisi Skill',
  inheritSkillConfirm: 'Hero yang dikonsumsi akan hilang, dan Karakter mewarisi skill beserta levelnya.',
  inheritSkillStarTooHigh: createTemplate(
    'Skill hero ini sudah mencapai level maks di bintang {1}. Menggunakan hero bintang lebih tinggi akan menyia-nyiakan sumber daya ekstra.',
  ),
};
