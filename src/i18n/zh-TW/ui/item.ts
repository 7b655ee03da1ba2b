/*
 * Item texts; in heroShard, {1} is a count in desc but the hero's name in name.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/item';

export const item: typeof english.item = {
  gain: '獎勵預覽',
  heroShard: {
    desc: createTemplate('集齊{1}個碎片可召喚{2}'),
    name: createTemplate('{1}碎片'),
  },
  possibleGain: '可能獲得',
  selectGain: '選擇獎勵',
  use: '去使用',
};
