/*
 * Supplies the Thai texts for the VIP levels and their privileges.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/vip';

/**
 * Only title is a template: its {1} takes the level number, so 3 reads as "VIP privileges level
 * 3".
 */
export const vip: typeof english.vip = {
  bonus: 'สิทธิพิเศษ VIP',
  maxLevel: 'ถึงเลเวล VIP สูงสุดแล้ว',
  next: 'เลเวลถัดไป',
  previous: 'เลเวลก่อนหน้า',
  title: createTemplate('สิทธิพิเศษ VIP เลเวล {1}'),
  upgradeExp: 'EXP ถึงเลเวลถัดไป',
};
