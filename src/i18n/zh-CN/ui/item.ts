/*
 * Holds Simplified Chinese reward and item texts; heroShard.desc takes the shard count first, then
 * the hero.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/item';

export const item: typeof english.item = {
  gain: '奖励预览',
  heroShard: {
    desc: createTemplate('集齐{1}个碎片可召唤{2}'),
    name: createTemplate('{1}碎片'),
  },
  possibleGain: '可能获得',
  selectGain: '选择奖励',
  use: '去使用',
};
