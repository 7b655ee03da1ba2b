import type * as english from '@/i18n/en-US/ui/item';
import { createTemplate } from '@/i18n-shared/template';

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
