import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/item';

export const item: typeof english.item = {
  gain: '報酬プレビュー',
  heroShard: {
    desc: createTemplate('欠片を{1}個集めると{2}を召喚できます'),
    name: createTemplate('{1}の欠片'),
  },
  possibleGain: '獲得できる報酬',
  selectGain: '報酬を選択',
  use: '使用',
};
