/*
 * Supplies the Arabic texts for item rewards and hero shards.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/item';

/**
 * In `heroShard.desc` {1} is the shard count and {2} the hero; in `heroShard.name` {1} is the
 * hero.
 */
export const item: typeof english.item = {
  gain: 'معاينة المكافآت',
  heroShard: {
    desc: createTemplate('اجمع {1} شظية لاستدعاء {2}'),
    name: createTemplate('شظية {1}'),
  },
  possibleGain: 'المكافآت المحتملة',
  selectGain: 'اختيار المكافأة',
  use: 'استخدام',
};
