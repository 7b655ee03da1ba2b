/*
 * Chinese texts for the artifact screen, where the tier number is the one value filled in at run
 * time.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/artifact';

export const artifact: typeof english.artifact = {
  activate: '激活',
  helpTips: ['神器属性对上阵的全部英雄生效。', '完成神器任务即可解锁神器，升级和升阶可增强其力量。'],
  questList: '神器任务',
  resetTips: '重置返还除金币外的全部材料',
  select: '选择',
  tier: {
    attr: createTemplate('等阶{1}属性'),
    label: '等阶',
    tips: '升阶需达到要求等级',
    upgrade: '升阶',
  },
};
