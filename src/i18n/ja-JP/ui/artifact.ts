import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/artifact';

export const artifact: typeof english.artifact = {
  activate: '有効化',
  helpTips: [
    '神器の属性は、陣形にいるすべての英雄に効果があります。',
    '神器クエストを達成すると解放されます。レベルとランクを上げて強化しましょう。',
  ],
  questList: '神器クエスト',
  resetTips: 'リセットすると、コイン以外の素材がすべて戻ります',
  select: '選択',
  tier: {
    attr: createTemplate('ランク{1}属性'),
    label: 'ランク',
    tips: '必要なレベルに達するとランクアップできます',
    upgrade: 'ランクアップ',
  },
};
