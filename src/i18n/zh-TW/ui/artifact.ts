/*
 * Artifact texts covering unlocking, tiers and resets.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/artifact';

/**
 * Resetting returns materials but not gold, unlike the guild skill reset, which returns both.
 */
export const artifact: typeof english.artifact = {
  activate: '啟用',
  helpTips: ['神器屬性對陣型中的所有英雄生效。', '完成神器任務即可解鎖，升級與升階會讓它更強大。'],
  questList: '神器任務',
  resetTips: '重置返還除金幣外的全部材料',
  select: '選擇',
  tier: {
    attr: createTemplate('等階{1}屬性'),
    label: '等階',
    tips: '升階需達到要求等級',
    upgrade: '升階',
  },
};
