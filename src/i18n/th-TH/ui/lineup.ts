/*
 * Holds the Thai text for editing lineups and training.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/lineup';

/**
 * `copyTips` takes the source lineup as {1} and the target as {2}; swapping them reverses the
 * message. Level 40 is fixed text.
 */
export const lineup: typeof english.lineup = {
  artifact: 'อาร์ติแฟกต์',
  battleStart: 'เริ่มต่อสู้',
  copy: 'คัดลอก',
  copyTips: createTemplate('คัดลอกจาก[enum:lineupType.{1}]ไป[enum:lineupType.{2}]และบันทึก'),
  edit: 'แก้ไข',
  expeditionTips: 'ต้องเลเวล 40 ขึ้นไป ฮีโร่ต้องไม่ล้ม',
  selectArtifact: 'เลือกอาร์ติแฟกต์',
  training: 'ฝึกซ้อม',
  trainingDummy: 'หุ่นฝึกซ้อม',
  trainingStart: 'เริ่มฝึกซ้อม',
};
