import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/gear';

export const gear: typeof english.gear = {
  bound: 'バインド済み',
  capacitySubject: '装備バッグ枠',
  equip: '装備する',
  equipAll: 'すべて装備',
  forge: '合成',
  forgeTitle: '装備を合成',
  identifiedViewAttrsDesc: createTemplate('獲得時、鑑定済み装備はランダムに1～{1}個の属性を獲得します。'),
  identifiedViewDesc: createTemplate('獲得時、鑑定済み装備はランダムな品質で1～{1}個の属性を獲得します。'),
  identify: '鑑定',
  identifyPreviewDesc: createTemplate('ランダムに1～{1}個の属性を生成（品質はランダム）'),
  identifySigil: {
    label: '品質の下限',
    none: 'ランダム',
    tier: createTemplate('最低{1}（{2}個）'),
  },
  identifyTips: '未鑑定装備は英雄が、鑑定済み装備はキャラクターが装備します。',
  select: '選択',
  sell: {
    confirm: 'エピック以上の装備を売却しますか？',
  },
  sellBatch: '一括売却',
  unbind: 'バインド解除',
  unbindTip: 'バインド解除後、装備を[feat:auction]に出品して取引できます。',
  unbound: '未バインド',
  unequip: '外す',
  unequipAll: 'すべて外す',
  loot: '何も見つからなかった',
};
