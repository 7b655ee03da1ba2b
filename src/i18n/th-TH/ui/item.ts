/*
 * Holds the Thai text for item rewards and hero shards.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/item';

/**
 * `desc` takes the shard count first, then what they summon.
 */
export const item: typeof english.item = {
  gain: 'ดูตัวอย่างรางวัล',
  heroShard: {
    desc: createTemplate('สะสมเศษ {1} ชิ้นเพื่ออัญเชิญ {2}'),
    name: createTemplate('เศษ{1}'),
  },
  possibleGain: 'รางวัลที่เป็นไปได้',
  selectGain: 'เลือกรางวัล',
  use: 'ใช้',
};
