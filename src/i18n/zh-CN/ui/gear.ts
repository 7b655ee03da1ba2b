/*
 * Supplies Simplified Chinese wording for handling gear: mostly fixed strings, plus templates
 * where a number or name is inserted.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/gear';

/**
 * The identify templates fix the lower bound at 1 and take only the upper one: {1} = 4 gives 1–4条.
 * In tier, {1} is the quality and {2} the count.
 */
export const gear: typeof english.gear = {
  bound: '已绑定',
  capacitySubject: '装备背包',
  equip: '装备',
  equipAll: '一键装备',
  forge: '合成',
  forgeTitle: '合成装备',
  identifiedViewAttrsDesc: createTemplate('获得时，已鉴定装备随机获得1–{1}条属性。'),
  identifiedViewDesc: createTemplate('获得时，已鉴定装备随机获得1–{1}条属性，品质随机。'),
  identify: '鉴定',
  identifyPreviewDesc: createTemplate('随机生成 1～{1} 条属性，品质随机'),
  identifySigil: {
    label: '品质下限',
    none: '随机',
    tier: createTemplate('最低{1}（{2}个）'),
  },
  identifyTips: '未鉴定装备由英雄穿戴，鉴定后由角色穿戴。',
  select: '选择',
  sell: {
    confirm: '确认出售史诗及以上装备',
  },
  sellBatch: '批量出售',
  unbind: '解除绑定',
  unbindTip: '解除绑定后可上架[feat:auction]交易',
  unbound: '未绑定',
  unequip: '卸装',
  unequipAll: '一键卸装',
  loot: '一无所获',
};
