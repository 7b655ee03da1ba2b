/*
 * Texts for wearing, identifying, forging, selling and unbinding gear.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/gear';

/**
 * In the identified descriptions {1} is the upper bound, so 4 reads 1–4條屬性. identifySigil.tier
 * takes a quality and then a count: 史詩 and 3 give 最低史詩（3個）. Unidentified gear is for heroes,
 * identified gear for the character.
 */
export const gear: typeof english.gear = {
  bound: '已綁定',
  capacitySubject: '裝備背包',
  equip: '裝備',
  equipAll: '一鍵裝備',
  forge: '合成',
  forgeTitle: '合成裝備',
  identifiedViewAttrsDesc: createTemplate('獲得時，已鑑定裝備隨機獲得1–{1}條屬性。'),
  identifiedViewDesc: createTemplate('獲得時，已鑑定裝備隨機獲得1–{1}條屬性，品質隨機。'),
  identify: '鑑定',
  identifyPreviewDesc: createTemplate('隨機生成 1～{1} 條屬性，品質隨機'),
  identifySigil: {
    label: '品質下限',
    none: '隨機',
    tier: createTemplate('最低{1}（{2}個）'),
  },
  identifyTips: '未鑑定裝備由英雄穿戴，鑑定後由角色穿戴。',
  select: '選擇',
  sell: {
    confirm: '確認出售史詩及以上裝備',
  },
  sellBatch: '批量出售',
  unbind: '解除綁定',
  unbindTip: '解除綁定後可上架[feat:auction]交易',
  unbound: '未綁定',
  unequip: '卸裝',
  unequipAll: '一鍵卸裝',
  loot: '什麼都沒找到',
};
