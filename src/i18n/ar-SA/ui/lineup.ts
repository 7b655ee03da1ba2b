/*
 * Supplies the Arabic texts for editing lineups and for training.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/lineup';

/**
 * `copyTips` puts two lineup values into `lineupType` markers, source first and target second. The
 * level 40 in `expeditionTips` is fixed text.
 */
export const lineup: typeof english.lineup = {
  artifact: 'القطعة الأثرية',
  battleStart: 'بدء المعركة',
  copy: 'نسخ',
  copyTips: createTemplate('النسخ من [enum:lineupType.{1}] إلى [enum:lineupType.{2}] والحفظ'),
  edit: 'تعديل',
  expeditionTips: 'يلزم المستوى 40 فما فوق، وأبطال غير مهزومين.',
  selectArtifact: 'اختيار قطعة أثرية',
  training: 'التدريب',
  trainingDummy: 'دمية التدريب',
  trainingStart: 'بدء التدريب',
};
